/*
 * Declares an Order for pretzels and numbers cinnamon, salt and butter from 0 to 2.
 */
#pragma once
#include "stations/common/order.h"

namespace pretzel {
enum { cinnamon, salt, butter };
}

struct PRZL_barO : Order {
  PRZL_barO();
};
