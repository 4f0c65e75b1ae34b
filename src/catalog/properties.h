// What the boosters and detractors of the foods look like.
#pragma once

#include "core/foods.h"

struct PropertyLook {
  bool is_booster;
  Sprite bubble;  // on the card of a food and the Daily Buzz page
  Sprite marker;  // on the picture of a food
};

const PropertyLook& look_of(Property);
inline bool is_booster(Property property) { return look_of(property).is_booster; }
