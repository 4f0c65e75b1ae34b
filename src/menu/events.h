// The three families of Extra Events, seven in each, as the management room offers them.
#pragma once

#include <array>
#include <vector>

#include "menu/pages.h"

constexpr int events_in_a_family = 7;

struct EventOffer {
  const char* title;
  std::vector<int> foods{};  // that must be owned
};

struct EventFamily {
  int mode;
  double& (*record)(int);  // -1 hidden, 0 available or locked, 0.5 unlocked, 100 being played, 1 won
  std::array<EventOffer, events_in_a_family> offers;
};
extern const EventFamily catering_family, deza_vari_family, festival_family;

bool is_ready(const EventFamily&, int event);  // as far as it depends on foods, earlier wins and tickets
bool can_start(const EventFamily&, int event);
double themainmenuO::*event_light(int event);  // of its row under the pointer

inline constexpr int tickets_for_a_festival = 8;

void choose_events_picture();  // of the Extra Events page: are the festivals known?
void enter_events(themainmenuO&, int mode);
