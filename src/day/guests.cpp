// The guests that the mail has announced: the inspector, the date and the VIP.
#include <algorithm>

#include "chores/texting.h"
#include "core/foods.h"
#include "core/values/mail.h"
#include "day/clock.h"
#include "day/theworkdayO.h"
#include "day/visitors.h"

namespace {
// Frames until an order that found no turn or no prep station is tried again.
constexpr int retry = 10;

constexpr int first_visit_hours[] = {10, 1, 4, 7};

// Lies beyond the hours of the clock, so an hour that has been dealt with cannot match again.
constexpr double has_come = 100;  // LTdatinghour and LTtextinghour
constexpr int favourite_foods[] = {food::burger, food::lasagna, food::nachos,
                                   food::soup,   food::fries,   food::baked_potato};  // of the six partners

// Any value from 3 up ends the orders, since look_for_vip goes on only below 3.
constexpr double will_not_come = 10;  // LTVIPprogressvar
constexpr int vip_orders_at[] = {at(16), at(17), at(18, 10)};
constexpr int vip_foods[][4] = {{food::pizza, food::soup, food::pasta, food::steak},
                                {food::burger, food::chicken_breast, food::nachos, food::fish}};

bool is_on_menu(int food) { return find_food(food)->ownership == 1; }
int food_of_date() { return favourite_foods[within(dating::partner, 1, 6) - 1]; }
const auto& foods_of_vip() { return vip_foods[vip::who == 1]; }
}  // namespace

void theworkdayO::expect_guests() {
  // Each visit is moved by 0 to 2 hours, so the four spans never overlap: 10 to 12, 1 to 3, 4 to 6
  // and 7 to 9.
  for (int i = 0; i < 4; ++i) LTvisithourvar[i] = first_visit_hours[i] + pick(3) % 3;
  if (dating::points == dating::is_agreed && dating::partner != 0) {
    LTdatinghour = 1 + pick(4);
    LTtextinghour = 7 + pick(2);
  }
  GTVIPleavevar = 0;
}

void theworkdayO::look_for_inspector() {
  const int visit = int(LTinspectcheckpointvar);
  // The test for 4 comes before the array is read, which has only four hours. Raising the
  // checkpoint at once keeps a second inspector from coming within the same hour.
  if (GDinspectionvar != 1 || visit == 4 || GDhourvar != LTvisithourvar[visit]) return;
  ++LTinspectcheckpointvar;
  create<INS_theinspectorO>();
}

void theworkdayO::look_for_date() {
  if (!is_pm()) return;
  for (double* hour : {&LTdatinghour, &LTtextinghour})
    if (*hour == GDhourvar) {
      *hour = has_come;
      alarm[8] = 60;
    }
}

// Serves both visits. Once the texting hour is marked as come it is the texting, which needs no
// dish; before that it is the meal, which is dropped without another try if the favourite food is
// off the menu.
void theworkdayO::alarm8() {
  if (!take_turn()) {
    alarm[8] = retry;
    return;
  }
  const int partner = within(dating::partner, 1, 6) - 1, food = food_of_date();
  const bool is_texting = LTtextinghour == has_come;
  if (!is_texting && !is_on_menu(food)) return;
  const bool is_woman = dating::preference == 1;
  const Sprite first = is_woman ? customerdateF1S : customerdateM1S;
  const Customer date{.look = first.number + partner, .voice = is_woman, .is_date = true};
  // The turn just taken still runs for 30 frames, so the first retries, 10 frames apart, find it
  // occupied.
  if (!seat(date, is_texting ? station::texting : find_food(food)->station)) alarm[8] = retry;
}

bool misses_favourite_food() { return !is_on_menu(food_of_date()); }

void theworkdayO::look_for_vip() {
  if (vip::reservation != vip::confirmed || !is_pm()) return;
  const int orders = int(LTVIPprogressvar);
  // The minute must match exactly, so a minute in which this is not called loses its order.
  // Counting up at once keeps it from being placed twice.
  if (orders < 3 && time_now() == vip_orders_at[orders]) {
    // The menu is checked only before the first order, and all four dishes must be on it.
    if (orders == 0 && !std::ranges::all_of(foods_of_vip(), is_on_menu)) {
      vip::reservation = vip::cancelled;
      LTVIPprogressvar = will_not_come;
      return;
    }
    if (orders == 0) create<TST_thetasterO>();
    alarm[9] = 10;
    ++LTVIPprogressvar;
  }
  see_off_vip();
}

// Resetting the 3 makes this happen once, even though both the clock and the closing call it.
void theworkdayO::see_off_vip() {
  if (GTVIPleavevar != 3) return;
  GTVIPleavevar = 0;
  every<TST_thetasterO>([](auto& vip) { vip.alarm[0] = 1; });
}

void theworkdayO::alarm9() {
  const Customer vip{.look = customerhiddenS.number, .voice = vip::who == 1, .is_vip = true};  // he stands by
  // No station is sought without a turn. The dish is drawn anew at each try.
  if (!take_turn() || !seat(vip, find_food(foods_of_vip()[pick(4) % 4])->station)) alarm[9] = retry;
}
