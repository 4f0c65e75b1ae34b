// How the restaurant wins its stars: what a day adds to the checklist, and what a new star brings.
#include <limits>
#include <vector>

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
#include "menu/texts/checklist_texts.h"
#include "menu/themainmenuO.h"

namespace {
// The day

double passed_inspections() { return GDinspectionvar == 1 && GTBDbadchoresvar < 2; }
double foods_on_menu() {
  int foods = 0;
  for (int slot = 1; slot <= 4; ++slot) foods += GT_AMslot(slot) != 0;
  return foods;
}

constexpr double no = std::numeric_limits<double>::infinity();
struct Ambition {
  double& item;  // of the checklist
  double (*result)();
  std::array<double, 6> more_than;  // at each star; no: not asked for
  int counts_from = 6;              // from this star on every such day counts, before one is enough
};
// clang-format off
const Ambition ambitions[] = {
    {checklist::days,        [] { return GDdaystarvar; },              { 19, 19, 19, 19, 19, 19}},
    {checklist::combos,      [] { return today::best_combo; },         { 11, no, 17, 21, 24, no}, 0},
    {checklist::foods,       [] { return progress::foods_owned; },     {  5,  7,  9, 11, 14, 19}},
    {checklist::tips,        [] { return ever::tips; },                {100, no, no, no, no, no}},
    {checklist::inspections, passed_inspections,                       {  0,  0,  0,  0,  0, no}, 1},
    {checklist::menu,        foods_on_menu,                            {  3, no, no, no, no, no}},
    {checklist::buzz,        [] { return today::perfect_orders / 2; }, {  9, 14, 19, 24, no, no}},
};
// clang-format on

int star() { return within(Grestaurantstarvar, 0, 6); }

void count_day() {
  if (star() == 6) return;  // there is nothing left to reach
  for (const Ambition& one : ambitions)
    if (one.result() > one.more_than[std::size_t(star())]) one.item = star() < one.counts_from ? 1 : one.item + 1;
  if (star() == 5 && count_won(GSChungryfest) == events_in_a_family) checklist::festivals = events_in_a_family;
}

// The star

bool is_complete() {
  if (star() == 1) checklist::cookers = (GEQgrillvar == 1) + (GEQstovevar == 1) + (GEQdeepfryervar == 1);
  const Checklist list = checklist_of(star());
  return star() < 6 && checklist::foods != 0 &&  // they are counted in the evening
         std::ranges::all_of(list.left, &Goal::is_met) && std::ranges::all_of(list.right, &Goal::is_met);
}

void receive(int food) {
  double& ownership = find_food(food)->ownership;
  if (ownership != -1) return;
  ownership = 0;
  ++progress::foods_owned;
}

void award_star() {
  static const std::vector<int> items_that_start_again[] = {{1, 2, 3, 4, 5, 6, 7}, {1, 3, 5, 7}, {1, 2, 3, 5, 7},
                                                            {1, 2, 3, 5, 7},       {1, 3, 5, 7}, {}};
  for (int item : items_that_start_again[star()]) GCLchecklist(item) = 0;
  Grestaurantstarvar = star() + 1;
  GTfanfarevar = GDdaystarvar = 1;
  progress::days_since_inspection = 0;
  if (star() < 6) Gcustomerwaitvar += 60;
  if (star() == 2) {
    if (GEQtipjarvar == 1) GEQtipjarvar = 2;
    receive(food::corn_dog);
    receive(food::pretzel);
  }
  if (star() == 5 && GEQtipjarvar == 2) GEQtipjarvar = 3;
}

void plan_inspection() {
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
  if (star() == 5 && GDdaystarvar > 20) GDdaystarvar = 2;
}

// Events that were won since the last evening may complete the checklist.
void themainmenuO::judge_events() {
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
  send_mails(news[star()]);
  put_up_mail();
}
