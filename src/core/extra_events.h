// The Extra Events: three families of seven each.
#pragma once
#include <array>
#include <span>
#include <vector>

#include "core/career.h"
#include "engine/assets.h"

constexpr int events_in_a_family = 7;

struct ExtraEvent {
  const char* title;
  std::vector<int> foods{};  // that the restaurant must own
};

namespace EventRecord {
constexpr double hidden = -1, locked = 0, playing = 100, won = 1;
}

struct EventFamily {
  double mode;                   // Gspecialeventvar
  double& (*record)(int event);  // of the career
  double open;                   // a record that says that the event can be played
  double page;                   // its list in the management room
  double price = 0;              // of an event that is locked, in Mysterious Tickets

  Sprite logo, grey_logo;
  Sprite host{};  // stands by; no other guests are seen then
  Background counter, interior, outside{};
  Sound menu_music, music;
  std::span<const Sound> lost, won;

  std::array<ExtraEvent, events_in_a_family> events;
};
extern const std::array<EventFamily, 3> event_families;

const EventFamily* event_family();  // the one that the game is in; null outside the Extra Events

void leave_event();  // the one that is being played: it waits to be played again
