// What the shop says about the foods and their upgrades. '#' breaks a line.
#pragma once

#include "core/foods.h"

const char* description_of(const Food&);

// The supplier's offer for the step from this level to the next; empty at the highest.
const char* upgrade_offer(const Food&, double level);
