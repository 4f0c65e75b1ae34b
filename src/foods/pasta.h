/*
 * Numbers the pasta items and declares their order, whose lay() adjusts a layer before the base
 * takes it.
 */
#pragma once
#include "stations/order.h"

namespace pasta {
enum {
  raw,
  spices,
  cheese_sauce,
  white_sauce,
  red_sauce,
  green_sauce,
  spinach,
  bacon,
  onions,
  mushrooms,
  tomatoes,
  chicken,
  red_peppers,
  meatballs
};
}

struct PSTA_barO : Order {
  PSTA_barO();

 protected:
  void lay(Layer) override;
};
