/*
 * Numbers sugar as the first seasoning and declares a Fryer order.
 */
#pragma once
#include "stations/fryer.h"

namespace sopapillas {
enum { sugar = fryer::first_seasoning };
}

struct SOPA_barO : Fryer {
  SOPA_barO();
};
