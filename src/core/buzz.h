// What moves the buzz of a working day: a table of boosters and detractors. The forecast, the day itself, its closing,
// the Daily Buzz page and what that page explains all reckon by it.
#pragma once

#include <span>

#include "engine/assets.h"

// By the numbers that GTBDdisplayvar holds on the Daily Buzz page.
enum class BuzzEffect {
  none,
  munchies = 1,
  menu_rot = 2,
  staple_food = 3,
  peasant_food = 6,
  rainy_companion = 10,
  late_night_chow = 11,
  fatty_mcfats = 12,
  health_nuts = 13,
  work_liquor = 14,
  to_go = 17,
  morning_aroma = 18,
  vip_success = 23,  // 23, 25 and 27 mean something else among the properties of a food
  afternoon_delight = 24,
  email_buzz = 25,
  rich_dish = 26,
  breakfast = 27,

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

double expected_buzz();  // of the coming day, by the forecast
