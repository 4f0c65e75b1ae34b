// The dating service: six partners, and three dates with each.
#include "core/values/records.h"
#include "mail/evening.h"

using namespace dating;

namespace {
constexpr double good_date = 6;
constexpr int nobody = 0;

struct Romance {
  int star, partner;                                  // nobody: whoever is left
  int first_date, second_date, third_date, farewell;  // days on which they write
};
// clang-format off
constexpr Romance romances[] = {
    {2, 1,       4,  6,  8, 10},
    {2, 2,      12, 14, 16, 18},
    {3, 3,       2,  4,  6,  8},
    {3, 4,      11, 13, 16, 18},
    {4, 5,       2,  4,  6,  8},
    {4, 6,      12, 14, 16, 18},
    {5, nobody,  3,  7, 11, 13},
};
// clang-format on

int whoever_is_left() {
  // A partner counts as left until the farewell sets the value to 1. So at five stars the same one
  // is found for all the dates of a round, and the next one in the round after.
  for (int who = 1; who <= 6; ++who)
    if (GEMdate(who) != 1) return who;
  return nobody;
}

void part() { partner = is_couple = 0; }

int offer_date(int who) {
  // The exchange gives back the old value, so this mail is sent once and later calls give 0.
  if (who == nobody) return std::exchange(progress::dated_everybody, 1) == 0 ? mail::everybody_dated : 0;
  partner = who;
  // Points also hold the state of an offer. If this value is still there the next evening,
  // go_on_dating() drops the offer.
  points = is_offered;
  return mail::first_date(who);
}

int meet_again(int who) {
  points = is_agreed;
  return mail::second_date(who);
}

int say_farewell(int who) {
  points = 0;
  part();
  GEMdate(who) = 1;
  // They wait until the farewell mail is opened.
  attached::tickets += 4;
  return mail::farewell(who);
}

int go_on_with(const Romance& romance) {
  const int who = romance.partner == nobody ? whoever_is_left() : romance.partner;
  const auto is_today = [&](int day) { return is_day(romance.star, day); };
  if (is_today(romance.first_date)) return offer_date(who);
  if (is_couple != 1 || who == nobody) return 0;
  if (is_today(romance.second_date) || is_today(romance.third_date)) return meet_again(who);
  return is_today(romance.farewell) ? say_farewell(who) : 0;
}
}  // namespace

void go_on_dating() {
  int news = 0;
  if (preference != 0) preference = 1;
  // Must come before the loop, where meet_again() would overwrite the points of the last date.
  if (is_couple == 1 && partner != nobody && points < good_date) {
    part();
    news = mail::rejection;
  }
  if (points == is_offered) {  // in vain
    points = 0;
    part();
  }
  for (const Romance& romance : romances)
    if (const int mail = go_on_with(romance); mail != 0) news = mail;
  if (news != 0) send_mail(news);
}
