// What makes the buzz of the coming day.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/buzz.inc"
#undef VALUE

double& GTBDfoodcount(int property);  // how many foods of the active menu carry a booster or detractor
