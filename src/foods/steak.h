/*
 * Numbers the steak's seasonings from zero and declares its order.
 */
#pragma once
#include "stations/order.h"

namespace steak {
enum { seasoning, juice, bacon, citrus, spicy, smokey, hickory };
}

struct STKE_barO : Order {
  STKE_barO();
};
