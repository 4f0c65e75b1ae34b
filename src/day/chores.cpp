// When a chore or a situation comes instead of a customer.
#include "chores/photo.h"
#include "core/values/day.h"
#include "core/values/equipment.h"
#include "day/clock.h"
#include "day/theworkdayO.h"

namespace {
// The same variable first holds the number picked for the day, where only a 5 means a robbery, and
// later the mark that its hour has come.
constexpr double drawn = 5, due = 10000;  // Lletsrobberyvar

// What piles up brings its chore once it is more than the restaurant can bear; placing the chore clears it. The first
// that is due comes first.
struct Pile {
  int chore;
  // Gives a reference, because the same function serves to compare the pile and to clear it.
  double& (*height)(theworkdayO&);
  double (*bearable)();
};
// clang-format off
constexpr Pile piles[] = {
    {station::robbery, [](theworkdayO& day) -> double& { return day.Lletsrobberyvar; }, [] { return due - 1; }},
    {station::trash, [](theworkdayO&) -> double& { return GTtrashnumbvar; }, [] { return Gtrashstarvar == 3 ? 50. : 25.; }},
    {station::dishes, [](theworkdayO&) -> double& { return GTdishnumbvar; }, [] { return 20.; }},
    {station::rodents, [](theworkdayO&) -> double& { return GTratsnumbvar; }, [] { return GEQrathotelvar == 1 ? 50. : 20.; }},
    {station::restroom, [](theworkdayO& day) -> double& { return day.Lflushcountdownvar; },
     [] { return Gdisposalstarvar == 3 ? 150. : Gdisposalstarvar == 2 ? 100. : 65.; }},
};
// clang-format on

constexpr int most_photos = 3;  // a day

// A subject's number is its place in the list, counted from 1, so those that are passed over count
// too. Only the chosen subject loses its perfect orders; the others keep theirs for a later photo.
int choose_photo() {
  if (GSNAPlimitvar >= most_photos) return station::none;
  int number = 0;
  for (const photo::Subject& one : photo::subjects) {
    ++number;
    if (one.perfect_orders <= one.bearable) continue;
    one.perfect_orders = 0;
    GSNAPwhichonevar = number;
    ++GSNAPlimitvar;
    return station::photo;
  }
  return station::none;
}
}  // namespace

// Runs every 15 frames while the day is open and isn't set again after closing. A chosen chore
// stays in Lrandomchoreobjvar until a prep station is free, and no other is chosen meanwhile. The
// restroom's countdown is a count of these rounds: with a limit of 65, it is due at the 66th.
void theworkdayO::alarm4() {
  if (Ghaltvar == 1) {
    alarm[4] = 5;
    return;
  }
  if (GTdayfinishedvar != DayState::open) return;
  alarm[4] = 15;
  ++Lflushcountdownvar;
  if (Lrandomchoreobjvar == station::none) Lrandomchoreobjvar = choose_chore();
  if (Lrandomchoreobjvar == station::none) return;

  hold_others();
  const int prep_station = free_prep_station();
  if (prep_station == PrepStation::none) return;
  hand_over(prep_station, int(Lrandomchoreobjvar));
  // The pile is cleared only now that the chore has its place. A photo matches no pile, as
  // choose_photo has already reset its count.
  for (const Pile& one : piles)
    if (one.chore == Lrandomchoreobjvar) one.height(*this) = 0;
  Lrandomchoreobjvar = station::none;
}

int theworkdayO::choose_chore() {
  for (const Pile& one : piles)
    if (one.height(*this) > one.bearable()) return one.chore;
  return choose_photo();
}

void theworkdayO::expect_chores() {
  for (const photo::Subject& one : photo::subjects) one.perfect_orders = 0;
  GSNAPlimitvar = GSNAPwhichonevar = 0;
  Lletsrobberyhrvar = pick(3);
  const bool worth_it = Grestaurantstarvar >= 1 || GDdaystarvar > 13;
  // Picking from 20 numbers instead of 8 makes the 5 rarer for an owner of the weapon. A 0 rules
  // the robbery out for the day.
  Lletsrobberyvar = worth_it ? pick(GEQweaponvar == 1 ? 20 : 8) : 0;
}

// Asked once for each minute of the clock, so money that passes 1000 while the hour lasts still
// brings the robber. The mark is above the limit of the robbery's pile, and alarm 4 then places it
// like any other chore.
void theworkdayO::look_for_robber() {
  if (Lletsrobberyvar != drawn || Gmoneyvar <= 1000) return;
  const bool is_time = Lletsrobberyhrvar == 1   ? GDhourvar == 10 && !is_pm()
                       : Lletsrobberyhrvar == 3 ? GDhourvar == 9 && GDminutevar > 30
                                                : GDhourvar == 11;
  if (is_time) Lletsrobberyvar = due;
}
