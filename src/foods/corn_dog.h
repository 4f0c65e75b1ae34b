/*
 * Declares the corn dog order, its two sauces and its recipe numbers, counted from 1.
 */
#pragma once
#include "stations/order.h"

namespace corn_dog {
enum { ketchup, mustard };
constexpr int the_classic = 1, the_red_dog = 2, the_yellow_dog = 3;
}  // namespace corn_dog

struct CDOG_barO : Order {
  CDOG_barO();
  bool has_rare_title = pick(18) == 12;
  Ticket texts() const override;
};
