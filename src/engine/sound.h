// Sounds and music by name.
#pragma once
#include <functional>
#include <vector>

#include "engine/assets.h"

void play(Sound);               // heard once, however often a frame asks for it
void play_at(Sound, double x);  // placed left or right of the middle, softer with the distance, never silent
void play_looped(Sound);
void stop(Sound);
void stop_all_sounds();
bool is_playing(Sound);
std::vector<Sound> steady_sounds();  // those that are looped, but no music
void set_loudness(double gain);      // of everything; 0 mutes without stopping

extern bool sound_device;                       // whether to use one; the game turns it on, tests stay silent
void listen(std::function<void(Sound)> heard);  // is told of every sound that starts
