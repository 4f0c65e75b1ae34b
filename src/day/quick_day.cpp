#include "day/quick_day.h"

#include <algorithm>
#include <cstdlib>
#include <sstream>
#include <string>

#include "core/career.h"
#include "core/foods.h"
#include "core/music_box.h"
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "day/theworkdayO.h"

void start(const QuickDay& day) {
  reset_career();
  Gwhichuservar = 0;  // the careers of the player stay as they are
  Grestaurantstarvar = day.star;
  for (int number : day.menu) {
    const Food* food = find_food(number);
    if (!food || GAMactivemenuitemsvar == menu_slots) continue;
    const int slot = int(++GAMactivemenuitemsvar);
    GT_AMslot(slot) = food->number;
    GAMslot(slot) = food->station;
    food->ownership = 1;
    food->star_level = std::clamp(day.star, 1, food->highest_level());
  }
  count_properties();
  apply_restaurant_look();
  stage.start(restaurantR);
  create<themusicboxO>();
  music(&themusicboxO::draw_the_days_tracks);
  create<theworkdayO>();
}

bool start_quick_day(int count, char** words) {
  QuickDay day;
  for (int i = 1; i + 1 < count; ++i) {
    const std::string option = words[i], value = words[i + 1];
    if (option == "--seed") seed_random(std::strtoull(value.c_str(), nullptr, 10));
    if (option == "--star") day.star = std::clamp(std::atoi(value.c_str()), 0, 6);
    if (option != "--day") continue;
    std::istringstream menu(value);
    for (std::string food; std::getline(menu, food, ',');) day.menu.push_back(std::atoi(food.c_str()));
  }
  if (day.menu.empty()) return false;
  start(day);
  return true;
}
