// What moves the buzz of a working day: a table of boosters and detractors. The forecast, the day itself, its closing,
// the Daily Buzz page and what that page explains all reckon by it.
#pragma once

#include <span>

#include "core/foods.h"

// By the numbers that GTBDdisplayvar holds on the Daily Buzz page.
enum class BuzzEffect {
  none,

  munchies = buzz_number(Property::munchies),
  menu_rot = buzz_number(Property::menu_rot),
  staple_food = buzz_number(Property::staple_food),
  peasant_food = buzz_number(Property::peasant_food),
  rainy_companion = buzz_number(Property::rainy_companion),
  late_night_chow = buzz_number(Property::late_night_chow),
  fatty_mcfats = buzz_number(Property::fatty_mcfats),
  health_nuts = buzz_number(Property::health_nuts),
  work_liquor = buzz_number(Property::work_liquor),
  to_go = buzz_number(Property::to_go),
  morning_aroma = buzz_number(Property::morning_aroma),
  afternoon_delight = buzz_number(Property::afternoon_delight),
  rich_dish = buzz_number(Property::rich_dish),
  breakfast = buzz_number(Property::breakfast),

  vip_success = 23,  // the numbers of two properties that move no buzz
  email_buzz = 25,

  perfect_orders = 101,
  new_restaurant = 102,
  passed_inspection = 103,
  daily_special = 105,

  bad_orders = 201,
  missed_chores = 202,
  failed_inspection = 203,
  vip_disaster = 206,
  stale_special = 207,
};
constexpr BuzzEffect effect_of(Property property) { return BuzzEffect(buzz_number(property)); }

constexpr double buzz_of_perfect_order = 0.5, buzz_of_bad_order = -0.5;  // percent

struct BuzzSource {
  enum When {
    all_day,
    by_the_hour,  // comes and goes, as the clock of the day says
    yesterday,    // the buzz of the last closing
  };

  BuzzEffect effect;
  Sprite picture;
  double each;  // percent of buzz for one food, order or whatever it counts
  When when;
  double (*count)();
  int free = 0;  // so many move nothing

  bool is_felt() const { return count() > free; }
  double percent() const;  // all of them together, rounded
};

std::span<const BuzzSource> buzz_sources();         // in the order in which they are told
const BuzzSource* find_buzz_source(double effect);  // null for a number that is none
double percent_of(BuzzEffect);

// What people say of the last working day. Its closing has made the buzz of it.
struct Talk {
  double praise, blame;  // in percent, blame is 0 or less
};
Talk talk_of_last_day();

double expected_buzz();  // of the coming day, by the forecast
