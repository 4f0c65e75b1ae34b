// The thirty foods: who they are, and which career values belong to them.
#pragma once

#include <array>

#include "core/career.h"

struct Food {
  int number;         // 1 to 20 standard, 1001 to 1010 specialty
  const char* name;
  const char* code;   // names its station object (CDOG_barO) and its pictures
  int highest_level;
  int station;        // object number of its station
  double& star_level;
  double& ownership;  // -1 not owned, 0 owned, 1 on the active menu
  double* menu_rot;   // days in a row on the active menu; some foods never rot
  double& track_record;
  double* announced_level;  // by mail; standard foods only

  bool is_specialty() const { return number > 1000; }
};

extern const std::array<Food, 30> foods;

// None for 0, the empty slot, and for any other number that is no food.
const Food* find_food(double number);

// The object that serves an empty slot of the active menu.
inline constexpr int empty_station = 62;
