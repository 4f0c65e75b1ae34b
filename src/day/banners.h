// The banners that fly in at the turns of a day.
#pragma once
#include "engine/stage.h"

namespace Banner {
constexpr double open = 1, closed = 2, rush_hour = 5, rush_over = 6;
}
void raise_banner(double kind);

struct GFXflashingwordsO : Instance {
  explicit GFXflashingwordsO(double kind) : Lwordsvar(kind) {}

  const double Lwordsvar;
  double Lalphatextvar = 2.25;
  double Lalphaspacevar = 0;  // of the white flash
  double LtextXmovevar = 0;   // how far it has come
  bool Lswvar = false;        // it has flashed

  void created() override;
  void step() override;
  void draw(Canvas& canvas) override;
};
