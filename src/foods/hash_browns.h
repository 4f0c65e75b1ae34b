/*
 * Numbers the only seasoning and declares the hash brown station.
 */
#pragma once
#include "stations/fryer.h"

namespace hash_browns {
enum { salt = fryer::first_seasoning };
}

struct HASH_barO : Fryer {
  HASH_barO();
};
