/*
 * Numbers the nacho ingredients and declares their order type, which overrides the base order's
 * stepping, answering and base drawing and holds a burst's opacity between steps.
 */
#pragma once
#include "stations/order.h"

namespace nachos {
enum {
  raw_meat,
  raw_shrimp,
  raw_chicken,
  raw_beef,
  queso,
  tomatoes,
  rice,
  onions,
  olives,
  jalapenos,
  beans,
  meat,
  shrimp,
  chicken,
  beef,
  sour_cream,
  guacamole
};
}

struct NCHO_barO : Order {
  NCHO_barO();

  double LTgoodburstvar = 0;  // opacity of the burst behind the dish
  double LTletsrotatevar = 0;

  void step() override;
  void answer(int item, By by) override;
  void draw_base(Canvas&) override;

 private:
  bool is_wanted(int item) const;
};
