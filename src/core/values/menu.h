// What the pages of the management room show.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/menu.inc"
#undef VALUE
