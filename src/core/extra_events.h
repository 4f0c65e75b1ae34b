// The Extra Events: three families of seven each, and all that one event differs in from another.
#pragma once
#include <array>
#include <span>
#include <vector>

#include "engine/assets.h"

constexpr int events_in_a_family = 7;

struct ExtraEvent {
  const char* title;         // on its list
  std::vector<int> foods;    // each guest of a party orders one of them
  std::vector<int> after{};  // events of the family that must be won before
  double patience = 0;       // frames that an order waits
  double interval = 0;       // frames from one order to the next

  // Parties
  int clock = 0;              // seconds
  int goal = 0;               // good orders
  bool only_perfect = false;  // are good; elsewhere Average ones count as well

  // Festivals ask for every recipe of their foods, from the first to these.
  struct Change {
    int orders_left;
    double interval;
  };
  std::vector<int> recipes{};
  double hurry = 0;               // frames that each order shortens the interval by
  std::vector<Change> changes{};  // of the interval

  double money = 0, tickets = 0;  // the prize, besides what a party pays for each plate
};

namespace EventRecord {
constexpr double hidden = -1, locked = 0, playing = 100, won = 1;
}

struct EventFamily {
  const char* name;              // in the tables of its texts
  double mode;                   // Gspecialeventvar
  double& (*record)(int event);  // of the career
  double open;                   // a record that says that the event can be played
  double& wins;                  // on the checklist
  double page;                   // its list in the management room
  double price = 0;              // of an event that is locked, in Mysterious Tickets
  bool lends_foods = true;       // the restaurant needn't own what is cooked there

  Sprite logo, grey_logo, banner;
  Sprite host{};  // stands by; no other guests are seen then
  Background counter, interior, outside{};
  Sound menu_music, music;
  std::span<const Sound> lost_music, won_music;

  int prep_stations;
  int most_bad;                // orders; one more, and the event is lost
  bool average_is_bad = true;  // at a party it may be good enough
  double plate = 0;            // dollars for each good order, once the event is won

  std::array<ExtraEvent, events_in_a_family> events;
  int number_of(const ExtraEvent& event) const { return int(&event - events.data()) + 1; }
};
extern const std::array<EventFamily, 3> event_families;

const EventFamily* event_family();  // the one that the game is in; null outside the Extra Events

const ExtraEvent* event_being_played();  // of that family; null if none is
void leave_event();                      // it waits to be played again

// For the records of one family
using EventRecords = double& (*)(int event);
void list_events(EventRecords, int up_to);  // those that are still hidden
int count_won(EventRecords);

void reopen_events();  // every one can be played, whether it was won or not
