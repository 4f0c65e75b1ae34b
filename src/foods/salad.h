/*
 * Numbers the salad's ingredients from zero and declares its order.
 */
#pragma once
#include "stations/order.h"

namespace salad {
enum { ranch, thousand_island, vinaigrette, cheese, mushrooms, bacon, carrots, onions };
}

struct SLAD_barO : Order {
  SLAD_barO();
};
