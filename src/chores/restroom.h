#pragma once
#include "chores/chore.h"

namespace restroom {
enum { flush, sanitize };
}

struct W_DISP_barO : Cleaning {
  W_DISP_barO();

  double afloat = 1;  // how much of what lies in the bowl; the flush whirls it down

  void step() override;
  void put(int item, By by) override;
  void answer(int item, By by) override;
  void draw_base(Canvas&) override;
  void draw_work(Canvas&) override;
};
