// A dish, step by step: what goes on, how long the cook waits, and the taps on the ticket.
//
//   makes(play, order, {batter, batter, ticket, pancake, pancake, maple, wait(15)});
#pragma once
#include <utility>

#include "kitchen.h"

using Steps = std::vector<int>;
constexpr int wait(int frames) { return -frames; }

// One that asks for this recipe, at this star level of the food.
inline Order& orders(Kitchen& play, int food, int stars, int recipe, int prep_station = 1) {
  find_food(food)->star_level = stars;
  return dynamic_cast<Order&>(play.arrives(*find_kind(find_food(food)->station), recipe, prep_station));
}

// Opens the order, and takes it from the fire as soon as it is done. What works only as long as it is held, like the
// basket of a fryer, is held while the cook waits.
inline void makes(Kitchen& play, Order& order, const Steps& steps) {
  play.opens(order);
  int held = 0;
  for (int step : steps) {
    if (step < 0) {
      play.frames(-step);
      continue;
    }
    if (std::exchange(held, 0)) play.lets_go(Key::down), play.frames(6);
    if (step == ticket) {
      play.taps_ticket();
      if (order.Lstatusvar != Status::cooking) continue;
      play.until([&] { return order.is_done(); });
      play.opens(order);
    } else if (held = order.items[std::size_t(step)].held; held) {
      play.holds(Key::down);
    } else {
      play.adds(step);
      play.frames(6);
    }
  }
}
