// The loudspeaker and, to its right, the note that switch sounds and music; struck out while they are off.
#pragma once
#include "engine/geometry.h"

class Canvas;

void draw_sound_switches(Canvas& canvas, Point loudspeaker);
void switch_sound_and_music();
