// What lies behind the windows of the restaurant: the sky and its weather, which follow the clock of a working day.
#pragma once
#include "day/pause.h"

namespace Rain {
constexpr double light = 0, heavy = 1, over = 2;  // GTrainsizevar
}

void light_torches();  // beside the counter of a festival

// Stands in the restaurant from beginning to end. The clock sets its alarms 0 to 4, one for each change of the sky, and
// alarm 7, with which the rain begins.
struct backgroundchangeO : PauseMenu {
  Background LbackgroundskyBvar = skynoonB, LbackgroundskyFvar = skymorningB;
  double LalphaFvar = 1;     // of the front sky
  bool Lsetbackvar = false;  // the skies of a change are set
  double Lthunderalphavar = 0;
  double LairplaneXvar = 100, LairplaneYvar = 130 + random(150);
  double LairplaneX2var = 1280, LairplaneY2var = random(250);
  enum Skyline { quiet = 0, dawn = 1, aeroplanes = 2, dusk = 4, night = 6 };
  Skyline LstageGFXvar = quiet;

  void created() override;
  void step() override;
  void alarm0() override { change_sky(0); }
  void alarm1() override { change_sky(1); }
  void alarm2() override { change_sky(2); }
  void alarm3() override { change_sky(3); }
  void alarm4() override { change_sky(4); }
  void alarm6() override;
  void alarm7() override;
  void draw(Canvas& canvas) override;

 private:
  void change_sky(int change);
  void draw_sky(Canvas& canvas) const;
};
