/*
 * Answers the two buttons below an open letter. The number of the letter decides which offer is
 * meant, and the answer is written into that offer's state, which also keeps most offers from
 * being taken twice. Offers that cost money go through pay(), which changes the state only after
 * the price was charged.
 */
#include "menu/mail_offers.h"

#include "core/career_names.h"
#include "engine/sound.h"

namespace {
constexpr int upper = 1;

void accept(double& state, double accepted) {
  state = accepted;
  play(keysrtSND);
}

void pay(themainmenuO& menu, double price, double& state, double paid) {
  // Refusing leaves the state as it was, so the offer can still be accepted later.
  if (!menu.can_pay(price)) return menu.refuse();
  menu.charge(price);
  accept(state, paid);
}

constexpr int no_bet = -1;
// Joins two ranges of letters into one row of bets: 1550 to 1554 give 0 to 4, and 1558 to 1573
// give 5 to 20.
int bet_in(double mail) {
  if (mail >= 1550 && mail <= 1554) return int(mail) - 1550;
  if (mail >= 1558 && mail <= 1573) return int(mail) - 1553;
  return no_bet;
}

struct Project {
  int number, small_pledge, large_pledge;
};
constexpr Project projects[] = {{1, 500, 2000}, {2, 250, 1500}, {3, 500, 3000}, {4, 750, 3000}, {5, 500, 1200}};

void pledge(themainmenuO& menu, int button) {
  for (const Project& project : projects)
    if (project.number == GEMclickstartvar && GEMclickstartexvar == 0)
      pay(menu, button == upper ? project.small_pledge : project.large_pledge, GEMclickstartexvar, button);
}

struct Date {
  int mail, partner;
};
constexpr Date dates[] = {{920, 1}, {924, 2}, {928, 3}, {931, 4}, {934, 5}, {937, 6}};

void accept_date(double mail) {
  for (const Date& date : dates) {
    // The letter must belong to the current partner, and -10 must still stand; accepting replaces
    // it with -1.
    if (date.mail != mail || date.partner != GEMwhoamidatingvar || GEMdatingpointsvar != -10) continue;
    GEMdatingexvar = 1;
    accept(GEMdatingpointsvar, -1);
  }
}

constexpr int dating_preference = 919, vip_reservation = 949;
}  // namespace

void press_mail_button(themainmenuO& menu, int button) {
  const double mail = GTreadingmailvar;
  if (mail >= 940 && mail <= 945) return pledge(menu, button);
  if (mail == dating_preference) return accept(GEMdatingprefvar, button == upper ? 1 : 0);
  // From here on the lower button does nothing.
  if (button != upper) return;

  if (const int bet = bet_in(mail); bet != no_bet && GEMcrazydaveex(bet) == 0) pay(menu, 300, GEMcrazydaveex(bet), 1);
  if (mail == vip_reservation && vip::reservation == 0) accept(vip::reservation, 1);
  accept_date(mail);
}
