/*
 * Declares the burger order and numbers the ingredients, counting from 0.
 */
#pragma once
#include "stations/order.h"

namespace burger {
enum { raw_meat, raw_chicken, meat, lettuce, bacon, cheese, chicken, pickles, onions, swiss, tomatoes };
}

struct BUGR_barO : Order {
  BUGR_barO();
};
