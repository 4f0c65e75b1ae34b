// After 10:00 PM: once the last customer has gone the day is booked.
#include <algorithm>

#include "core/buzz.h"
#include "core/foods.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/mail.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "core/ways.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"
#include "stations/tally.h"

namespace {
// The running combo is ended before the comparison, so that whatever its end adds to today's best
// still counts for the best ever.
void book_combo() {
  end_combo();
  ever::best_combo = std::max(ever::best_combo, today::best_combo);
}

void turn_calendar() {
  ++GDdaytotalvar;
  ++GDdaystarvar;
  ++progress::days_since_inspection;
  GDrainvar = pick(4) == 2;
  if (attached::tower_news == attached::news_was_read) attached::tower_news = 0;
}

// Missed chores are set for the closing but added to the day's total, which may already hold some.
void book_tallies() {
  today::chores_missed_at_closing = GTBDbadchoresvar;
  for (int tally = 3; tally <= 14; ++tally) GEXextra(tally) += GT_GEXextra(tally);
  today::chores_missed += GTBDbadchoresvar;
  today::robbery = GTBDrobberyvar;
  if (GTBDrobberyvar == 1) today::robbers_caught = -1;
}

// What people say of this day decides how the next one begins.
void book_buzz() {
  const auto [praise, blame] = talk_of_last_day();
  Gbuzzvar = std::clamp(praise + blame, 0.0, 100.0);
}

void book_visits() {
  // More than one missed chore fails the inspection with -1. Where inspector_is_lenient is 1 the
  // limit rises by one: two chores still pass, three fail.
  if (GDinspectionvar == 1) today::inspection = GTBDbadchoresvar > 1 + progress::inspector_is_lenient ? -1 : 1;
  if (vip::reservation == vip::confirmed) GTBDbadvipvar = vip::perfect_orders == 3 ? -1 : 1;
}

// People tire of a food that stays on the menu.
void book_menu_rot() {
  for (const Food& food : foods) {
    if (!food.menu_rot) continue;
    double& days = *food.menu_rot;
    if (food.ownership == 1) {
      // The count goes 0, 1, 2 and stays at 2. Ownership 0 starts it afresh, and other values
      // leave it as it is.
      days = std::min(days + 1, 2.0);
      if (days == 2) progress::menu_rot_is_news = 1;
    } else if (food.ownership == 0) {
      days = 0;
    }
  }
}
}  // namespace

// While guests remain this looks again every 15 frames. Then the order matters: talk_of_last_day
// takes no arguments and can go only by what is already stored, so tallies and visits are booked
// before the buzz.
void theworkdayO::alarm7() {
  GTdepthtempvar = 100;
  if (anybody_left()) {
    alarm[7] = 15;
    return;
  }
  if (option::memory == 0) flush_pictures();
  GTdayfinishedvar = DayState::report;
  book_combo();
  turn_calendar();
  see_off_vip();
  book_tallies();
  book_visits();
  book_buzz();
  book_menu_rot();
  begin_evening();
}
