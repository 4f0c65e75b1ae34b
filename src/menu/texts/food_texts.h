// What the shop says about the foods and their upgrades. '#' breaks a line.
#pragma once

#include <string>

#include "core/foods.h"

const char* description_of(const Food&);

// The supplier's offer for the step from this level to the next; empty at the highest.
const char* upgrade_offer(const Food&, double level);

// "$1200 - $6 Menu Price (Upgradeable Item)"
std::string shop_price(const Food&);
// "$800 Upgrade - $6 > $8 Increased Menu Price"
std::string upgrade_price(const Food&);
// "$6>8 Menu Price, new ingredients & four new recipes."
std::string news_of(const Food&, int level, const char* Level::*brings = &Level::brings);
