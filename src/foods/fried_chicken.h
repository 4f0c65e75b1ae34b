/*
 * Declares fried chicken as a Fryer that overrides nothing.
 */
#pragma once
#include "stations/fryer.h"

struct FCHK_barO : Fryer {
  FCHK_barO();
};
