// The screens of the gallery. Each area of the game adds its own in a file tests/NAME_gallery.cpp:
//
//   static const Screen title{"title", [](Play& play) { ... }};   // the picture is taken afterwards
//   static const ScreenOf<Kitchen> corn_dog{"station-corn-dog", [](Kitchen& play) { ... }};
#pragma once
#include <functional>
#include <vector>

#include "play.h"

struct Shown {
  const char* name;
  std::function<void()> draw;
};
std::vector<Shown>& gallery();

template <class Player>
struct ScreenOf {
  ScreenOf(const char* name, std::function<void(Player&)> prepare) {
    gallery().push_back({name, [name, prepare = std::move(prepare)] {
                           Player play;
                           prepare(play);
                           play.looks(name);
                         }});
  }
};
using Screen = ScreenOf<Play>;
