// What moves the buzz of the coming day, by the numbers that GTBDdisplayvar holds on the Daily Buzz page.
#pragma once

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
  vip_success = 23,  // this and the next but one aren't numbered like the property of a food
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
