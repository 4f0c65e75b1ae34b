// What a letter asks the player, on the buttons below it: bets, pledges, dates and reservations.
#pragma once
#include <array>

constexpr double anything = -1000;  // for an offer that is open as long as it isn't accepted

struct Offer {
  const char* question = "";
  const char* answer = "";  // in its place once it is accepted
  double* state = nullptr;  // of the story
  double open = 0, accepted = 1;
  double price = 0;

  bool is_open() const { return state && !is_accepted() && (open == anything || *state == open); }
  bool is_accepted() const { return state && *state == accepted; }
};
using Offers = std::array<Offer, 2>;  // the upper and the lower button; what is neither open nor accepted isn't there
Offers offers_in(double mail);

constexpr int no_bet = -1;
int bet_in(double mail);      // 0 to 20
int partner_in(double mail);  // who writes it to the dating service, 1 to 6; 0 for nobody
