/*
 * Numbers the five fillings and declares the order using them.
 */
#pragma once
#include "stations/order.h"

namespace breakfast_sandwich {
enum { egg, sausage, bacon, cheese, ham };
}

struct BSND_barO : Order {
  BSND_barO();
};
