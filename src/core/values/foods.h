// The foods of the career, each with values of its own. core/foods.h knows which.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/foods.inc"
#undef VALUE
