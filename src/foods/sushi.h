/*
 * Numbers eight sushi items from 0 and declares their order type.
 */
#pragma once
#include "stations/order.h"

namespace sushi {
enum { ebi, roe, toro, tuna, salmon, mackerel, yellowtail, unagi };
}

struct SUSHI_barO : Order {
  SUSHI_barO();
};
