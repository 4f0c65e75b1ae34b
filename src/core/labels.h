// The words of a button, white on a dark plate, the same all over the game.
#pragma once
#include <string>

#include "engine/canvas.h"

namespace label_opacity {
constexpr double ready = 0.85, idle = 0.45;  // paler ones look switched off, and those that are can still be read
}

inline void write_label(Canvas& canvas, const std::string& text, Point middle, double scale = 0.5,
                        double opacity = label_opacity::ready) {
  canvas.text(text, middle,
              {.font = menufontF,
               .scale = scale,
               .align = Align::middle,
               .centred = true,
               .colour = white,
               .opacity = opacity});
}
