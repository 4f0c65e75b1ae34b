// How the restaurant wins its stars, and what a new star brings. The goals stand in core/checklist.cpp.
#include <vector>

#include "core/checklist.h"
#include "core/extra_events.h"
#include "core/foods.h"
#include "core/menu_pages.h"
#include "core/restaurant_look.h"
#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "mail/evening.h"
#include "menu/mail.h"

namespace {
// The clamp lets the result serve as an index into tables with a row for each of 0 to 6 stars.
int star() { return within(Grestaurantstarvar, 0, 6); }

void count_cookers() {
  if (star() == 1) checklist::cookers = (GEQgrillvar == 1) + (GEQstovevar == 1) + (GEQdeepfryervar == 1);
}

void count_day() {
  if (star() == 6) return;  // there is nothing left to reach
  for (const Goal& goal : checklist_of(star()).goals) goal.count_day();
  if (star() == 5 && count_won(GSChungryfest) == events_in_a_family) checklist::festivals = events_in_a_family;
  count_cookers();
}

// At six stars it is false without a look at the goals, which is what ends the loop in judge_day
// at the latest.
bool is_complete() { return star() < 6 && std::ranges::all_of(checklist_of(star()).goals, &Goal::is_met); }

// Only a food that stands at -1 is handed over and counted, so one the player has already bought
// isn't counted twice in foods_owned.
void receive(int food) {
  double& ownership = find_food(food)->ownership;
  if (ownership != -1) return;
  ownership = 0;
  ++progress::foods_owned;
}

void start_items_again() {
  using checklist::days, checklist::combos, checklist::foods, checklist::tips, checklist::inspections, checklist::menu,
      checklist::buzz;
  // One row for each star from 0 to 5, naming the counters that begin again when that star is
  // left. There is none for 6, so this may only run while is_complete holds.
  static const std::vector<double*> items[] = {
      {&days, &combos, &foods, &tips, &inspections, &menu, &buzz},
      {&days, &foods, &inspections, &buzz},
      {&days, &combos, &foods, &inspections, &buzz},
      {&days, &combos, &foods, &inspections, &buzz},
      {&days, &foods, &inspections, &buzz},
      {},
  };
  for (double* item : items[star()]) *item = 0;
}

void award_star() {
  // Comes before the star is raised, because the row is chosen by the old one.
  start_items_again();
  Grestaurantstarvar = star() + 1;
  GTfanfarevar = Fanfare::new_star;
  GDdaystarvar = 1;
  progress::days_since_inspection = 0;
  if (star() < 6) Gcustomerwaitvar += 60;
  if (star() == 2) {
    // The tip jar only grows if the restaurant has it: from 1 to 2 with the second star, from 2 to
    // 3 with the fifth.
    if (GEQtipjarvar == 1) GEQtipjarvar = 2;
    receive(food::corn_dog);
    receive(food::pretzel);
  }
  if (star() == 5 && GEQtipjarvar == 2) GEQtipjarvar = 3;
}

void plan_inspection() {
  // The inspection is set for the next day when the count stands at 4; on the evening when it has
  // passed 4 it goes back to 0. A star won today has set it to 0 as well, so no inspection follows
  // that evening.
  GDinspectionvar = progress::days_since_inspection == 4;
  if (progress::days_since_inspection > 4) progress::days_since_inspection = 0;
}
}  // namespace

void judge_day() {
  for (count_day(); is_complete(); count_day()) {  // the day that wins a star counts for the next one as well
    award_star();
    GOPex6var = 0;  // nobody reads it
    if (star() == 6) reopen_events();
  }
  plan_inspection();
  // At five stars the day counter runs from 20 back to 2 and doesn't pass through 1, the value
  // that award_star gives.
  if (star() == 5 && GDdaystarvar > 20) GDdaystarvar = 2;
}

// Events that were won since the last evening may complete the checklist.
void judge_events() {
  // Only the cookers are counted again: a full count_day would add the same day to the goals
  // twice.
  count_cookers();
  if (!is_complete()) return;
  award_star();
  apply_restaurant_look();
  Gwhichmenuvar = menu_page::checklist;
  if (star() == 3) list_events(GSCironcook, 1);
  if (star() == 4) list_events(GSChungryfest, 1);

  using namespace mail;
  constexpr std::array<int, 5> news[] = {{},
                                         {new_look, new_prep_station, more_about_prep_stations},
                                         {new_look, new_prep_station, fewer_snacks},
                                         {welcome_to_deza_vari, new_look, new_prep_station},
                                         {new_look, new_prep_station, welcome_to_festivals},
                                         {five_stars},
                                         {}};
  // Chosen by the star just won, and sent before put_up_mail, so that the list it builds already
  // has these letters.
  send_mails(news[star()]);
  put_up_mail();
}
