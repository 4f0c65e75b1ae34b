// Very important people, who come when they have been invited, and say afterwards what they thought.
#include "mail/evening.h"

namespace {
struct Invitation {
  int star, day, who;
};
// clang-format off
constexpr Invitation invitations[] = {
    {4,  7, 0},
    {4, 11, 1},
    {4, 13, 1},
    {4, 17, 0},
    {4, 18, 1},
    {4, 19, 0},
    {5,  4, 0},
    {5,  8, 1},
    {5, 12, 0},
    {5, 17, 1},
};
// clang-format on
}  // namespace

void settle_reservation() {
  int news = 0;
  const double last = std::exchange(vip::reservation, vip::none);
  if (last == vip::cancelled) news = mail::vip_cancelled;
  if (last == vip::confirmed) news = vip::perfect_orders == 3 ? mail::vip_delighted : mail::vip_disappointed;
  for (const Invitation& one : invitations) {
    if (!is_day(one.star, one.day)) continue;
    vip::who = one.who;
    vip::reservation = vip::invited;
    vip::perfect_orders = 0;
    news = mail::vip_invitation;
  }
  if (news != 0) send_mail(news);
}
