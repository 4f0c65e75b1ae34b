// The screens of the gallery. Each area of the game adds its own in a file tests/NAME_gallery.cpp:
//
//   static const Screen corn_dog{"station-corn-dog", [](Play& play) { ... }};   // the picture is taken afterwards
#pragma once
#include <functional>
#include <vector>

#include "play.h"

struct Shown {
  const char* name;
  std::function<void(Play&)> prepare;
};
std::vector<Shown>& gallery();

struct Screen {
  Screen(const char* name, std::function<void(Play&)> prepare) { gallery().push_back({name, std::move(prepare)}); }
};
