// A day in the restaurant: clock and guests, what is cooked, and what a new order is told.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/day.inc"
#undef VALUE
