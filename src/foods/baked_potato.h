/*
 * Numbers the toppings and declares the order that uses them.
 */
#pragma once
#include "stations/order.h"

namespace baked_potato {
enum { cheese, queso, spices, onions, olives, chives, bacon, meats, broccoli, butter, sour_cream };
}

struct POTO_barO : Order {
  POTO_barO();
};
