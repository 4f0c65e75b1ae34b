// The window's renderer, shared by the files of the engine that draw. Only they include this.
#pragma once
#include <SDL.h>

#include "engine/geometry.h"

struct Screen {
  SDL_Renderer* renderer = nullptr;
  SDL_BlendMode normal = SDL_BLENDMODE_BLEND, added = SDL_BLENDMODE_ADD;
  bool multiplied = false;  // by their opacity: the colours that these expect, unless there is no graphics driver
  float pixels = 1;         // of the window for one of the 1024 x 600 grid, the larger of both directions
  long frame = 0;

  bool on_its_side = false;  // its top at the right. Places run from 0 to 1 across and down:
  Point on_window(Point on_view) const { return on_its_side ? Point{1 - on_view.y, on_view.x} : on_view; }
  Point on_view(Point on_window) const { return on_its_side ? Point{on_window.y, 1 - on_window.x} : on_window; }
};
inline Screen screen;

void forget_pictures();       // all of them, before the renderer goes
void forget_idle_pictures();  // those that nobody has drawn for a while
