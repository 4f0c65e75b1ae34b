/*
 * Reckons the buzz from one table, in which each row pairs a counting function with the percent
 * that one counted thing is worth. Counts are read from the career values at the moment of the
 * call and nothing is cached, so the same row can answer differently later in the day. Single
 * effects are looked up by number, and the talk of the last day adds up the rows for orders and
 * chores together with a robbery that has no row.
 */
#include "core/buzz.h"

#include <algorithm>

#include "core/foods.h"
#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/records.h"
#include "engine/numbers.h"

namespace {
// Turns a property into a plain function without arguments, which is what the count pointer of a
// row can hold.
template <Property property>
double foods() {
  return count_of(property);
}

// The inspector has judged those of his day.
double chores_that_count() { return today::inspection == 0 ? today::chores_missed : 0; }
// Splits the running special between two rows: while Gdailyspecialvar is 2, exactly one of
// daily_special and stale_special counts 1 and the other 0.
bool special_is_yesterdays() { return progress::last_special == GT_AMslot1var; }

// clang-format off
const BuzzSource sources[] = {
    {BuzzEffect::rich_dish, BDrichdishS, +5, BuzzSource::all_day, foods<Property::rich_dish>},
    {BuzzEffect::breakfast, BDbreakfastS, +5, BuzzSource::by_the_hour, foods<Property::breakfast>},
    {BuzzEffect::staple_food, BDstapleS, 0, BuzzSource::all_day, foods<Property::staple_food>},
    {BuzzEffect::rainy_companion, BDrainS, +5, BuzzSource::by_the_hour, [] { return GDrainvar == 1 ? count_of(Property::rainy_companion) : 0; }},
    {BuzzEffect::late_night_chow, BDnightsS, +5, BuzzSource::by_the_hour, foods<Property::late_night_chow>},
    {BuzzEffect::health_nuts, BDhealthyS, +5, BuzzSource::all_day, foods<Property::health_nuts>, 1},
    {BuzzEffect::to_go, BDcarryoutS, +2.5, BuzzSource::all_day, [] { return GEQcarryoutvar == 1 ? count_of(Property::to_go) : 0; }},
    {BuzzEffect::vip_success, BDvipS, +15, BuzzSource::all_day, [] { return double(GTBDbadvipvar == -1); }},
    {BuzzEffect::afternoon_delight, BDsunS, +5, BuzzSource::by_the_hour, foods<Property::afternoon_delight>},
    {BuzzEffect::perfect_orders, BDheartS, buzz_of_perfect_order, BuzzSource::yesterday, [] { return today::perfect_orders; }},
    {BuzzEffect::new_restaurant, BDremodelS, +30, BuzzSource::all_day, [] { return double(GDdaystarvar < 4); }},
    {BuzzEffect::passed_inspection, BDinspectorgoodS, +10, BuzzSource::all_day, [] { return double(today::inspection == 1); }},
    {BuzzEffect::daily_special, BDspecialgoodS, +5, BuzzSource::all_day, [] { return double(Gdailyspecialvar == 2 && !special_is_yesterdays()); }},
    {BuzzEffect::email_buzz, BDemailS, +10, BuzzSource::all_day, [] { return double(progress::mail_makes_buzz == 1); }},

    {BuzzEffect::menu_rot, BDmenurotS, -5, BuzzSource::all_day, foods<Property::menu_rot>},
    {BuzzEffect::peasant_food, BDstarbreakS, 0, BuzzSource::all_day, foods<Property::peasant_food>},
    {BuzzEffect::fatty_mcfats, BDfatsS, -5, BuzzSource::all_day, foods<Property::fatty_mcfats>, 2},
    {BuzzEffect::work_liquor, BDalcoholS, -5, BuzzSource::all_day, foods<Property::work_liquor>},
    {BuzzEffect::morning_aroma, BDaromaS, -5, BuzzSource::by_the_hour, foods<Property::morning_aroma>},
    {BuzzEffect::bad_orders, BDheartbrokeS, buzz_of_bad_order, BuzzSource::yesterday, [] { return today::bad_orders; }},
    {BuzzEffect::missed_chores, BDchoresS, -2.5, BuzzSource::yesterday, chores_that_count},
    {BuzzEffect::stale_special, BDspecialbadS, -5, BuzzSource::all_day, [] { return double(Gdailyspecialvar == 2 && special_is_yesterdays()); }},
    {BuzzEffect::failed_inspection, BDinspectorbadS, -10, BuzzSource::all_day, [] { return double(today::inspection == -1); }},
    {BuzzEffect::vip_disaster, BDvipbadS, -15, BuzzSource::all_day, [] { return double(GTBDbadvipvar == 1); }},
    {BuzzEffect::munchies, BDmuncherS, 0, BuzzSource::all_day, foods<Property::munchies>},
};
// clang-format on
}  // namespace

std::span<const BuzzSource> buzz_sources() { return sources; }

// Only what goes beyond the free ones is charged: three health_nuts foods with one free give (3 -
// 1) * 5 = 10, and a single one gives 0. Rows worth 0 each can be felt and still yield 0 percent.
// The When of the row isn't looked at here, so a caller who cares about the hour must check it.
double BuzzSource::percent() const { return is_felt() ? nearest((count() - free) * each) : 0; }

// Compares as double because the number comes from a career value. A number between two effects
// matches no row and gives null.
const BuzzSource* find_buzz_source(double effect) {
  const auto* found = std::ranges::find(sources, effect, [](const BuzzSource& one) { return double(one.effect); });
  return found == std::end(sources) ? nullptr : found;
}

// Relies on the table having a row for the effect, as the pointer isn't checked. That holds for
// each enumerator except none, so a new effect needs its row before it is asked for here.
double percent_of(BuzzEffect effect) { return find_buzz_source(double(effect))->percent(); }

Talk talk_of_last_day() {
  using enum BuzzEffect;
  // The sign decides the side: a robbery value of 1 adds -15 to the blame, and -1 adds 15 to the
  // praise.
  const double robbery = -15 * today::robbery;  // told without a picture
  const double praise = percent_of(perfect_orders) + std::max(0.0, robbery),
               blame = percent_of(bad_orders) + percent_of(missed_chores) + std::min(0.0, robbery);
  // With 12 perfect orders, 10 bad ones and 2 missed chores that count, praise is 6 and blame -5 -
  // 5 = -10. The blame is cut to -6, so that the two add up to 0.
  return {praise, std::max(blame, -praise)};  // there is no buzz below 0
}

// All three parts are added, so what lowers the buzz must be stored with its minus sign.
double expected_buzz() { return Gbuzzvar + GTpositivebuzzvar + GTnegativebuzzvar; }
