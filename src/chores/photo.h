#pragma once
#include "chores/chore.h"

namespace photo {
enum { thumbs_up };
}

struct W_SNAP_barO : Surprise {
  W_SNAP_barO();

  double LSNAPwhichonevar = GSNAPwhichonevar;  // the food, 1 to 9
  double Lusernamevar, Lquotevar, Lfiltervar;  // a quote of 0: no words
  double Lthumbsupvar;

  void put(int item, By by) override;
  void draw_base(Canvas&) override;
};

void earn_buzz(double percent);  // day/clock.cpp
