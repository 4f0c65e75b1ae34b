// The thirty foods: who they are, what they cost and bring, what is good and bad about them, and which career values
// belong to them.
#pragma once

#include <algorithm>
#include <array>
#include <span>
#include <vector>

#include "core/object_numbers.h"
#include "core/values/restaurant.h"
#include "engine/assets.h"

// What helps or hurts a restaurant that serves the food: its "Boosters & Detractors".
enum class Property {
  munchies = 1,
  menu_rot,
  staple_food,
  big_tipper,
  unappreciated,
  peasant_food,
  catering,
  slow_cooker,
  complex_bits,
  rainy_companion,
  late_night_chow,
  fatty_mcfats,
  health_nuts,
  work_liquor,
  simply_food,
  competition,
  to_go,
  morning_aroma,
  trashy_food,
  plate_spinner,
  ah_rats,
  green_tech,
  vip_allure,
  afternoon_delight,
  breakfast,
  rich_dish,
  fast_cooker,
  perfection,
};

// The Daily Buzz page and the counts of the active menu know them by the same numbers, but for two that have changed
// places.
constexpr int buzz_number(Property property) {
  using enum Property;
  return int(property == breakfast ? fast_cooker : property == fast_cooker ? breakfast : property);
}

// The cooking station that a food needs. The shop sorts by it.
enum class Cooker { none, fryer, grill, stove };
bool is_bought(Cooker);

struct Level {
  int menu_price;              // that a customer pays
  int upgrade_price = 0;       // to reach it
  const char* brings = "";     // besides the price; '#' breaks the line
  const char* offer = brings;  // the same, as the Upgrades page puts it
};

struct Food {
  int number;  // 1 to 20 standard, 1001 to 1010 specialty
  const char* name;
  int station;  // object number of its station
  Sprite picture;
  Sprite grey_picture{};  // from two stars on, for the foods that a good restaurant doesn't serve

  double& star_level;
  double& ownership;           // -1 not owned, 0 owned, 1 on the active menu
  double* menu_rot = nullptr;  // days in a row on the active menu; staple foods never rot
  double& track_record;
  double* announced_level = nullptr;  // by mail; null if nobody writes about it

  int price;  // to buy it
  Cooker needs = Cooker::none;
  int stars = 0;  // that the restaurant needs to buy it

  // Upgrades are offered star by star: at n stars up to level n + `ahead`, and one more after so many days at that
  // star.
  int ahead = 1;
  std::array<int, 4> days{};  // at no, one, two and three stars
  std::vector<Level> levels;  // up to five

  // Up to nine. Boosters first, each group in the order of its markers on the food's picture.
  std::vector<Property> properties;

  int highest_level() const { return int(levels.size()); }
  bool is_specialty() const { return number > 1000; }
  bool is_owned() const { return ownership > -1; }
  bool is_refused() const { return grey_picture && Grestaurantstarvar > 1; }  // by the customers of a good restaurant
  bool has(Property property) const { return std::ranges::count(properties, property) > 0; }
  const Level* level(double number) const;  // from 1 on; null for a level that it doesn't have
};

extern const std::span<const Food> foods;

int level_of(const Food&);  // its star level; always one that it has

// None for 0, the empty slot, and for any other number that is no food.
const Food* find_food(double number);

int menu_slot_of(const Food&);  // 0 if it isn't on the active menu
inline bool is_on_active_menu(const Food& food) { return menu_slot_of(food) != 0; }
void find_stations_of_active_menu();  // for its slots, from their foods

// Counts the foods of the active menu that have each property now: some foods rot, some properties come with the stars.
void count_properties();
double& count_of(Property);  // as counted last

// Whether the next level can be had at the current star and day. Doesn't ask whether the food is owned.
bool is_upgrade_offered(const Food&);

// How the shop answers for a food.
enum class Sale { owned, open, needs_fryer, needs_stove, needs_grill, refused, needs_two_stars, needs_one_star };
Sale sale_of(const Food&);

// The foods of a tab of the shop. The sort order is for the standard tab: 0 by unlock, 1 by price, 2 by equipment.
enum class Tab { standard = 1, specialty = 2 };
std::vector<const Food*> foods_for_sale(Tab, int sort_order);
