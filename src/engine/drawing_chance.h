// While one of these lives, chance is drawn from the source of the drawing, so that looking never changes play.
#pragma once

struct DrawingChance {
  DrawingChance();
  ~DrawingChance();
};
