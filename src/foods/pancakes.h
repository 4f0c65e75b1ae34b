/*
 * Numbers the pancake items and declares their order, which overrides lay().
 */
#pragma once
#include "stations/order.h"

namespace pancakes {
enum { batter, pancake, maple, strawberry, blueberry, pecan, butter };
}

struct PCKE_barO : Order {
  PCKE_barO();

 protected:
  void lay(Layer) override;
};
