/*
 * Numbers the three toppings and declares the pretzel order.
 */
#pragma once
#include "stations/order.h"

namespace pretzel {
enum { cinnamon, salt, butter };
}

struct PRZL_barO : Order {
  PRZL_barO();
};
