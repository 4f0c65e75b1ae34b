/*
 * Holds the goals for each star and reckons how far they have come. A goal refers to an item of
 * the career: an evening that measures enough moves it through count_day, while goals without a
 * measure wait for other code to raise it. Whether a goal is met depends on the item alone, but
 * the page may show the live measure in its place. The measures read the values of the current
 * day, so an evening has to be counted before those are cleared.
 */
#include "core/checklist.h"

#include <array>
#include <cmath>

#include "core/buzz.h"
#include "core/values/buzz.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "engine/numbers.h"
#include "engine/texts.h"

namespace {
// Goals point to this very object, and shown() recognises the goal of days by its address. A copy
// of the measure would count alike but miss that special case.
constexpr Measure days{[] { return GDdaystarvar; }, true};
constexpr Measure foods{[] { return progress::foods_owned; }, true};
constexpr Measure tips{[] { return ever::tips; }, true};
constexpr Measure combo{[] { return today::best_combo; }};
// Rounded up, so half a percent helps: 19 perfect orders make 9.5, which counts as 10 and meets a
// goal of 10, while 18 make only 9.
constexpr Measure buzz{[] { return std::ceil(buzz_of_perfect_order * today::perfect_orders); }};
// Two missed chores fail it, however lenient the inspector has become.
constexpr Measure inspection{[] { return double(GDinspectionvar == 1 && GTBDbadchoresvar < 2); }};
// Counts the filled slots, whatever their order: slots holding 5, 0, 7 and 0 give 2.
constexpr Measure menu{[] {
  double foods = 0;
  for (int slot = 1; slot <= 4; ++slot) foods += GT_AMslot(slot) != 0;
  return foods;
}};

// clang-format off
const Goal twenty_days = {"Complete 20 Days of Service ({}/20)", checklist::days, 1, &days, 20};
// Shared by the last two checklists, so the page still has goals to show after the sixth star.
const std::vector<Goal> for_six_stars = {
    twenty_days,
    {"Purchase twenty foods/drinks ({}/20)", checklist::foods, 1, &foods, 20, true},
    {"Complete the Voviza Vozovovivod Tournament", checklist::festivals, 7},
    {"Buy at least forty-seven upgrades ({}\u00a0bought)", checklist::upgrades, 47},
};
// The position is the star already held, so a restaurant with 0 stars works on the first list and
// one with 2 on the third. Measures are compared with "at least", which is why tips of over $100
// ask for 101.
const std::array<Checklist, 7> checklists = {{
    {"One Star Restaurant Checklist", {
        twenty_days,
        {"Get a 12x perfect combo on three separate days ({}/3)", checklist::combos, 3, &combo, 12},
        {"Purchase six foods/drinks for your menu ({}\u00a0bought)", checklist::foods, 1, &foods, 6},
        {"Make over $100 in tips (Tip Jar required) (${}/100)", checklist::tips, 1, &tips, 101},
        {"Pass a safety inspection ({}/1)", checklist::inspections, 1, &inspection, 1},
        {"Serve four foods in one day ({}/1)", checklist::menu, 1, &menu, 4},
        {"Have at least 10% positive buzz from #customers ({}/1)", checklist::buzz, 1, &buzz, 10}}},
    {"Two Star Restaurant Checklist", {
        twenty_days,
        {"Upgrade five of your foods ({}/5)", checklist::upgrades, 5},
        {"Purchase eight foods/drinks for your menu ({}\u00a0bought)", checklist::foods, 1, &foods, 8},
        {"Purchase at least two stations (Fryer, Grill#or Stove) ({}/2)", checklist::cookers, 2},
        {"Pass two safety inspections ({}/2)", checklist::inspections, 2, &inspection, 1},
        {"Complete two Catering Services ({}/2)", checklist::catering, 2},
        {"Have at least 15% positive buzz from #customers ({}/1)", checklist::buzz, 1, &buzz, 15}}},
    {"Three Star Restaurant Checklist", {
        twenty_days,
        {"Get an 18x perfect combo on five separate days ({}/5)", checklist::combos, 5, &combo, 18},
        {"Purchase ten foods/drinks for your menu ({}\u00a0bought)", checklist::foods, 1, &foods, 10},
        {"Upgrade six more of your foods ({}/12)", checklist::upgrades, 12},
        {"Pass three safety inspections ({}/3)", checklist::inspections, 3, &inspection, 1},
        {"Complete all Catering Services ({}/7)", checklist::catering, 7},
        {"Have at least 20% positive buzz from #customers ({}/1)", checklist::buzz, 1, &buzz, 20}}},
    {"Four Star Restaurant Checklist", {
        twenty_days,
        {"Get a 22x perfect combo on five separate days ({}/5)", checklist::combos, 5, &combo, 22},
        {"Purchase twelve foods/drinks for your menu ({}/12)", checklist::foods, 1, &foods, 12},
        {"Upgrade seven more of your foods ({}/18)", checklist::upgrades, 18},
        {"Pass four safety inspections ({}/4)", checklist::inspections, 4, &inspection, 1},
        {"Complete four Deza Vari Challenges ({}/4)", checklist::challenges, 4},
        {"Have at least 25% positive buzz from #customers ({}/1)", checklist::buzz, 1, &buzz, 25}}},
    {"Five Star Restaurant Checklist", {
        twenty_days,
        {"Get a 25x perfect combo on five separate days ({}/5)", checklist::combos, 5, &combo, 25},
        {"Purchase fifteen foods/drinks for your menu ({}/15)", checklist::foods, 1, &foods, 15},
        {"Complete a Mysterious Tournament Challenge ", checklist::festivals},
        {"Pass four safety inspections ({}/4)", checklist::inspections, 4, &inspection, 1},
        {"Upgrade eight more of your foods ({}/26)", checklist::upgrades, 26},
        {"Win the Deza Vari Finale", checklist::challenges, 7}}},
    {"World Famous Restaurant Checklist", for_six_stars},
    {"Checklist Completed!", for_six_stars},
}};
// clang-format on
}  // namespace

// The star is held to 0 to 6 before it becomes an index, so a value beyond the last star gets the
// completed list.
const Checklist& checklist_of(double star) { return checklists[std::size_t(within(star, 0, 6))]; }

// Call it once an evening, since a second call would count the same day twice. A goal of 3 combo
// days goes up by one for each evening with a 12x combo, and a weak evening between them takes
// nothing away. A goal that needs only 1 is set to 1 rather than raised, so repeating it doesn't
// pile up. The item is a reference, which is how a const goal can change it.
void Goal::count_day() const {
  if (measure && measure->now() >= enough) item = least > 1 ? item + 1 : 1;
}

std::string Goal::shown() const {
  // Past four stars a met goal of days shows its full 20 instead of the current day count, which
  // could read 3 of 20 beside a goal that is already met.
  const bool days_began_again = measure == &days && Grestaurantstarvar > 4 && is_met();
  // Totals show the live measure, so 7 foods owned read as 7 though the item holds only 1. Other
  // goals show their item.
  const double number = days_began_again ? enough : measure && measure->is_total ? measure->now() : item;
  return fill_in(text, "", text_of(nearest(number)));
}
