// The window's renderer, shared by the files of the engine that draw. Only they include this.
#pragma once
#include <SDL.h>

struct Screen {
  SDL_Renderer* renderer = nullptr;
  SDL_BlendMode normal = SDL_BLENDMODE_BLEND,
                added = SDL_BLENDMODE_ADD;  // for colours that are already multiplied by their opacity
  float pixels = 1;  // of the window for one of the 1024 x 600 grid, the larger of both directions
  long frame = 0;
};
inline Screen screen;

void forget_pictures();       // all of them, before the renderer goes
void forget_idle_pictures();  // those that nobody has drawn for a while
