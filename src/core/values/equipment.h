// The equipment of the restaurant. core/equipment.h knows more.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/equipment.inc"
#undef VALUE
