/*
 * Holds the state of a rat trap whose snapper and lock turn step by step when worked.
 */
#pragma once
#include "chores/chore.h"

namespace rodents {
enum { snapper, lock, bait, sanitize };
}

struct W_RDNT_barO : Cleaning {
  W_RDNT_barO();

  double LTanglebarvar = 0, LTanglelockvar = -50;

  void step() override;
  void grabbed(int item) override;
  void refused(int item, By by) override;
  void draw_work(Canvas&) override;
};
