/*
 * Turns the number of a letter into the offers behind its two buttons, and carries out a press on
 * one of them. An offer points at a variable of the story, and that variable alone tells whether
 * it is open or accepted, so nothing is remembered per letter. A press looks the offers up again
 * from the number of the open letter instead of relying on what was drawn.
 */
#include "mail/offers.h"

#include "core/values/mail.h"
#include "engine/sound.h"
#include "mail/mails.h"
#include "menu/mail.h"
#include "menu/themainmenuO.h"

namespace {
constexpr Offer small_pledge(double price, const char* question) {
  using namespace funding;
  return {question, "Project funded, results will come in two days!", &pledge, is_offered, small, price};
}
constexpr Offer large_pledge(double price, const char* question) {
  using namespace funding;
  return {question, "Goal met! An update will arrive in two days.", &pledge, is_offered, large, price};
}
// Row 0 belongs to project 1. Both offers of a row write to the same pledge, so taking one closes
// the other. The amounts in the texts are separate from the prices charged and have to be changed
// together with them.
constexpr Offers pledges[] = {
    {small_pledge(500, "Fund $500, chance of successful funding 30%"),
     large_pledge(2000, "Fund $2,000, receive item in two days")},
    {small_pledge(250, "Fund $250, chance of successful funding 40%"),
     large_pledge(1500, "Fund $1,500, receive item in two days")},
    {small_pledge(500, "Fund $500, chance of successful funding 20%"),
     large_pledge(3000, "Fund $3,000, receive item in two days")},
    {small_pledge(750, "Fund $750, chance of successful funding 70%"),
     large_pledge(3000, "Fund $3,000, receive benefit in two days")},
    {small_pledge(500, "Fund $500, chance of successful funding 25%"),
     large_pledge(1200, "Fund $1,200, receive item in two days")},
};

constexpr int no_partner = 0;
constexpr Offer date{"Accept date from this person", "Date accepted! They will stop by today!", &dating::points,
                     dating::is_offered, dating::is_agreed};
// With `anything` as the open state, the choice not taken stays open, so the player can switch
// between 1 and 0 as often as they like.
constexpr Offers preferences{Offer{"I want to date women!", "I want to date women!", &dating::preference, anything, 1},
                             Offer{"I want to date men!", "I want to date men!", &dating::preference, anything, 0}};

constexpr Offer reservation{"Confirm the VIP Reservation", "Reservation Confirmed for 4-7pm!", &vip::reservation,
                            vip::invited, vip::confirmed};
}  // namespace

// Tried one by one because the numbers have a gap: bet 4 is mail 1554 and bet 5 is 1558. The three
// between them only report on bets and give no_bet.
int bet_in(double mail) {
  for (int bet = 0; bet <= 20; ++bet)
    if (mail == mail::bet(bet)) return bet;
  return no_bet;
}

int partner_in(double mail) {
  for (int partner = 1; partner <= 6; ++partner)
    if (mail::Range(mail::first_date(partner), mail::farewell(partner)).holds(mail)) return partner;
  return no_partner;
}

Offers offers_in(double mail) {
  if (const int bet = bet_in(mail); bet != no_bet)
    return {Offer{"Accept Today's Bet (-$300)", "Bet Accepted! Good Luck!", &GEMcrazydaveex(bet), gambler::is_offered,
                  gambler::is_accepted, 300}};
  if (mail::projects.holds(mail))  // whichever project it is about, the one on offer counts
    return funding::project >= 1 && funding::project <= 5 ? pledges[int(funding::project) - 1] : Offers();
  if (mail == mail::welcome_to_dating) return preferences;
  if (mail == mail::vip_invitation) return {reservation};
  // The letters of partner 2 are 924 to 926, but only 924 has a button, and only while partner 2
  // is the current one.
  if (const int partner = partner_in(mail); partner != no_partner && partner == dating::partner)
    if (mail == mail::first_date(partner)) return {date};
  return {};
}

// `button` has to be 1 or 2, as it becomes the index. Testing is_open before the price keeps a
// second press on an accepted offer from being charged again; a missing offer has no state and
// ends here too.
void press_mail_button(themainmenuO& menu, int button) {
  const Offer offer = offers_in(GTreadingmailvar)[std::size_t(button - 1)];
  if (!offer.is_open()) return;
  if (offer.price > 0 && !menu.can_pay(offer.price)) return menu.refuse();
  menu.charge(offer.price);
  *offer.state = offer.accepted;
  if (offer.state == &dating::points) dating::is_couple = 1;  // they are a couple now
  play(keysrtSND);
}
