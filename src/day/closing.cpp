// After 10:00 PM: once the last customer has gone the day is booked.
#include <algorithm>

#include "day/theworkdayO.h"
#include "engine/canvas.h"
#include "stations/common/bursts.h"

namespace {
bool anybody_left() {
  for (int number = 1; number <= 10; ++number)
    if (Gprepstation(number) > PrepStation::free) return true;
  return false;
}

void book_combo() {
  end_combo();
  GEXextra23var = std::max(GEXextra23var, GEXextra1var);
}

void turn_calendar() {
  ++GDdaytotalvar;
  ++GDdaystarvar;
  ++GEXextra20var;
  GDrainvar = pick(4) == 2;
  if (GEMbankEX2var == 300) GEMbankEX2var = 0;
}

void book_tallies() {
  GT_GEXextra101var = GTBDbadchoresvar;
  for (int tally = 3; tally <= 14; ++tally) GEXextra(tally) += GT_GEXextra(tally);
  GT_GEXextra20var += GTBDbadchoresvar;
  if (GTBDrobberyvar == 1) GT_GEXextra14var = -1;
}

// What people say of this day decides how the next one begins. Each part is rounded for itself.
void book_buzz() {
  const double perfect_orders = GT_GEXextra3var, bad_orders = GT_GEXextra5var;
  double buzz = nearest(perfect_orders / 2) - nearest(bad_orders / 2) - 15 * GTBDrobberyvar;
  if (GDinspectionvar != 1) buzz -= nearest(2.5 * GTBDbadchoresvar);
  Gbuzzvar = std::clamp(buzz, 0.0, 100.0);
}

void book_visits() {
  if (GDinspectionvar == 1) GT_GEXextra19var = GTBDbadchoresvar > 1 + GEXextra25var ? -1 : 1;
  if (GEMemailex2var == 1) GTBDbadvipvar = GEMemailex3var == 3 ? -1 : 1;
}

// People tire of a food that stays on the menu.
void book_menu_rot() {
  for (const Food& food : foods) {
    if (!food.menu_rot) continue;
    double& days = *food.menu_rot;
    if (food.ownership == 1) {
      days = std::min(days + 1, 2.0);
      if (days == 2) GEXextra22var = 1;
    } else if (food.ownership == 0) {
      days = 0;
    }
  }
}
}  // namespace

void theworkdayO::alarm7() {
  GTdepthtempvar = 100;
  if (anybody_left()) {
    alarm[7] = 15;
    return;
  }
  if (GOPex5var == 0) flush_pictures();
  GTdayfinishedvar = DayState::report;
  book_combo();
  turn_calendar();
  see_off_vip();
  book_tallies();
  book_buzz();
  book_visits();
  book_menu_rot();
  create("makeemailandCHKlistO");
}
