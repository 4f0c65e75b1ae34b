/*
 * Numbers the scoops and toppings and declares the ice cream station with its own putting, laying
 * and judging.
 */
#pragma once
#include "stations/order.h"

namespace ice_cream {
enum { vanilla, chocolate, mint, pecan, chocolate_sauce, strawberry_sauce, sprinkles, nuts, cherry, whip };
}

struct ICRM_barO : Order {
  ICRM_barO();

  void put(int item, By by) override;
  int judge() const override;

 protected:
  void lay(Layer) override;
};
