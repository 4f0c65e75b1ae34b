/*
 * Numbers the fries' seasonings and declares their station on the fryer.
 */
#pragma once
#include "stations/fryer.h"

namespace fries {
enum { salt = fryer::first_seasoning, sea_salt, sugar };
}

struct FRYS_barO : Fryer {
  FRYS_barO();
};
