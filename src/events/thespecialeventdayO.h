// The controller of a day of the Extra Events.
#pragma once
#include "engine/stage.h"

struct thespecialeventdayO : Instance {
  double LTloseorwinvar = 0;  // 1 won, 0 too few good orders, -1 too many bad ones
};
