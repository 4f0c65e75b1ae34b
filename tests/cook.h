// Somebody who runs the kitchen for a whole day, with no more to go by than a player has: the order bars, the recipe
// tickets, the buttons, the mug and the smoke.
//
//   Cook cook{kitchen, Cook::good};
//   cook.works();      until the report is shown
//   EXPECT_EQ(Gmoneyvar, before + cook.earned);
#pragma once
#include "core/foods.h"
#include "foods/beer.h"
#include "helper.h"
#include "kitchen.h"
#include "stations/effects.h"
#include "stations/fryer.h"

struct Cook {
  enum Skill { good, careless, absent };
  Kitchen& kitchen;
  Skill skill;
  bool does_chores = skill != absent;
  int served = 0;
  double earned = 0;  // what the menu says that the orders cost

  void works() {
    works_until([] { return GTdayfinishedvar >= 2; });
  }
  template <class Condition>
  void works_until(Condition condition) {
    for (const long last = stage.frames() + 20000; !condition() && stage.frames() < last;) {
      Order* order = skill == absent ? nullptr : most_urgent();
      Chore* chore = does_chores ? due_chore(!order) : nullptr;
      if (chore) Helper{kitchen}.does(*chore);
      else order ? prepares(*order) : kitchen.frames(3);
      if (skill == careless && order) kitchen.frames(100);
    }
  }

 private:
  static Order* most_urgent() {
    Order* best = nullptr;
    for (const auto& one : stage.instances()) {
      auto* order = dynamic_cast<Order*>(one.get());
      if (!order || !order->alive()) continue;
      const bool is_ready = order->Lstatusvar == Status::cooking && order->is_done();
      if (!is_ready && (order->Lstatusvar != Status::waiting || order->x < -250)) continue;
      if (is_ready) return order;
      if (!best || order->x < best->x) best = order;
    }
    return best;
  }

  // Chores have time, until they begin to drift away.
  static Chore* due_chore(bool nobody_waits) {
    for (const auto& one : stage.instances())
      if (auto* chore = dynamic_cast<Chore*>(one.get());
          chore && chore->alive() && chore->Lstatusvar == Status::waiting)
        if (chore->x < -25 ? chore->x > -250 : nobody_waits) return chore;
    return nullptr;
  }

  void prepares(Order& order) {
    kitchen.taps_bar(order);
    if (!order.is_open()) return kitchen.frames();
    follows_ticket(order);
  }

 public:
  void follows_ticket(Order& order) {
    const int forgotten = skill == careless ? served % 3 : 0;  // how much of the ticket
    pours(order);
    fries(order);
    int left_out = 0;
    for (int item = 0; item < int(order.items.size()); ++item) {
      const Item& one = order.items[std::size_t(item)];
      if (!order.offers(one) || one.held || one.tool) continue;
      for (int n = asked(order, item); n > 0; --n)
        if (left_out++ >= forgotten || order.tasks.size() > 1) adds(item);
    }
    serves(order);
  }

  // What the ticket says, and before the cooking what that takes
  static int asked(const Order& order, int item) {
    int count = order.wanted(item);
    for (int later = 0; later < int(order.items.size()); ++later)
      if (order.items[std::size_t(later)].uses == item) count += order.wanted(later);
    return count;
  }

 private:
  void adds(int item) {
    const bool is_there = kitchen.until([&] { return kitchen.button(item) && !kitchen.button(item)->Llockoutvar; }, 60);
    if (is_there) kitchen.adds(item);
  }

  void pours(Order& order) {
    const auto* mug = dynamic_cast<const BEER_barO*>(&order);
    if (!mug) return;
    const double full = skill == careless && served % 2 ? 95 : 82;
    kitchen.presses({522, 60});
    kitchen.until([=] { return mug->LfillbeerCKvar >= full; }, 100);
    kitchen.releases();
  }

  void fries(Order& order) {
    const auto* basket = dynamic_cast<const Fryer*>(&order);
    if (!basket) return;
    const Point lever{668, 146};
    kitchen.presses(lever);
    kitchen.drags({lever.x, lever.y + 90});
    kitchen.until([] { return exists<GFXfriarsmokewhiteO>(); }, 200);
    kitchen.releases();
    kitchen.until([=] { return !basket->Lkeypresseddownvar; }, 10);
    kitchen.taps({385, 266});
  }

  void serves(Order& order) {
    const bool is_last = order.Lstatusvar == order.tasks.back().status;
    kitchen.until(
        [&] {
          kitchen.taps({500, 540});
          return !order.is_open();
        },
        60);
    if (!is_last) return;
    ++served;
    if (order.Lstrikecountvar < order.dish.bad_from) earned += order.food.level(order.food.star_level)->menu_price;
  }
};
