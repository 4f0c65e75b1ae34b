/*
 * Numbers the pizza items and declares an order that adds only a constructor.
 */
#pragma once
#include "stations/order.h"

namespace pizza {
enum {
  tomato_sauce,
  pesto_sauce,
  cheese,
  pepperoni,
  mushrooms,
  ham,
  bacon,
  onions,
  olives,
  tomatoes,
  pineapple,
  sausage,
  anchovies
};
}

struct PZZA_barO : Order {
  PZZA_barO();
};
