// Somebody who runs the kitchen for a whole day, with no more to go by than a player has: the order bars, the recipe
// tickets, the buttons, the mug and the smoke.
//
//   Cook cook{kitchen, Cook::good};
//   cook.works();      until the report is shown
//   EXPECT_EQ(Gmoneyvar, before + cook.earned);
#pragma once
#include <random>

#include "core/foods.h"
#include "foods/bananas_foster.h"
#include "foods/beer.h"
#include "foods/enchiladas.h"
#include "foods/soda.h"
#include "foods/soup.h"
#include "foods/wine.h"
#include "helper.h"
#include "kitchen.h"
#include "stations/effects.h"
#include "stations/fryer.h"
#include "ticket.h"

inline std::vector<int> all_foods() {  // by number
  std::vector<int> numbers;
  for (const Food& food : foods) numbers.push_back(food.number);
  return numbers;
}

inline std::string test_name_of(int food) {
  std::string name = find_food(food)->name;
  std::erase_if(name, [](char letter) { return !std::isalpha(letter); });
  return name;
}

struct Cook {
  enum Skill { good, careless, absent, ordinary };  // an ordinary cook needs some seconds, and errs now and then
  Kitchen& kitchen;
  Skill skill = good;
  bool does_chores = skill != absent;
  By way = By::touch;  // some foods have no keys
  int served = 0;
  double earned = 0;  // what the menu says that the orders cost
  std::minstd_rand chance{unsigned(stage.frames())};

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

  // From the opening to the tap on the ticket.
  void follows_ticket(Order& order) {
    makes(order);
    serves(order);
  }
  void makes(Order& order) {  // and leaves the ticket alone
    const std::size_t forgotten = forgets();
    const std::vector<int> named = read_ticket(order);
    if (skill == ordinary) kitchen.frames(30);  // to read the ticket
    pours(order);
    fries(order);
    uncorks(order);
    holds_cup(order, named);
    constexpr int patience = 150;  // for long tickets, and for a pan to get hot
    for (int i = 0; i < patience; ++i) {
      const auto list = missing(order, named);
      if (list.size() <= forgotten && order.accepts(ticket, By::touch)) break;
      const int item = next(order, list);
      if (item >= 0) adds(order, item);
      kitchen.frames(item >= 0 && skill == ordinary ? 12 : 1);
    }
  }

 private:
  std::size_t forgets() {  // how much of the ticket
    const unsigned one_in = skill == careless ? 4 : skill == ordinary ? 15 : 0;
    return one_in > 0 && chance() % one_in == 0 ? 1 + chance() % 2 : 0;
  }
  // What is ready, then whoever is about to leave, then who came first
  static Order* most_urgent() {
    Order* best = nullptr;
    const auto patience = [](const Order& order) { return order.gravity > 0 ? order.x : Order::furthest_x; };
    for (const auto& one : stage.instances()) {
      auto* order = dynamic_cast<Order*>(one.get());
      if (!order || !order->alive()) continue;
      const bool is_ready = order->Lstatusvar == Status::cooking && order->Lcookingvar >= 9;  // or burnt
      if (!is_ready && (order->Lstatusvar != Status::waiting || order->x < -250)) continue;
      if (is_ready) return order;
      if (!best || patience(*order) < patience(*best)) best = order;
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
    kitchen.calls(order, by_key(order) ? By::key : By::touch);
    if (order.is_open()) follows_ticket(order);
    kitchen.frames(2);
    if (order.Lstatusvar != Status::leaving) return;
    ++served;
    if (order.Lstrikecountvar < order.dish.bad_from) earned += price(order);
  }
  static double price(const Order& order) {
    const bool is_wine = order.food.number == food::wine;  // the price is that of the bottle
    return order.food.level(is_wine ? order.Lrecipevar : order.food.star_level)->menu_price;
  }
  bool by_key(const Order& order) const { return way == By::key && !order.dish.touch_only; }

  // What the order still lacks of its ticket. What must be warmed first comes after what it is for.
  static std::vector<int> missing(const Order& order, const std::vector<int>& named) {
    std::vector<int> list, counted(order.items.size());
    const auto lacks = [&](int item) {
      const bool is_missing = ++counted[std::size_t(item)] > order.on(item);
      if (is_missing) list.push_back(item);
      return is_missing;
    };
    for (int item : named) {
      const Item& one = order.items[std::size_t(item)];
      if (!one.tool && lacks(item) && one.uses >= 0 && order.offers(order.items[std::size_t(one.uses)]))
        lacks(one.uses);
    }
    return list;
  }

  // A ticket that only counts its pieces leaves their order to the cook, who takes no two alike in a row.
  static std::vector<int> in_turn(const Order& order, std::vector<int> list) {
    if (order.texts().line[0] != '(') return list;
    const int last = order.laid().empty() ? -1 : order.laid().back();
    const auto all = list;
    std::ranges::stable_sort(list, std::greater{}, [&](int item) {
      return std::pair{item != last, std::ranges::count(all, item)};
    });
    return list;
  }

  // What the ticket names next, or the work of the hands that opens the way to it: the fillet before the lemon.
  static int next(const Order& order, const std::vector<int>& list) {
    for (int item : in_turn(order, list))
      if (order.accepts(item, By::touch)) return item;
    unsigned needed = order.task().ends.groups;
    for (int item : list) needed |= order.items[std::size_t(item)].after.groups;
    for (int item : order.item_numbers()) {
      const Item& one = order.items[std::size_t(item)];
      if (one.groups & needed && one.tool && order.accepts(item, By::touch)) return item;
    }
    return -1;
  }

  void adds(const Order& order, int item) {
    const auto* pot = dynamic_cast<const SOUP_barO*>(&order);
    if (pot && pot->on_board == item) item = soup::chop;  // it lies on the board
    heats(order, item);
    const Item& one = order.items[std::size_t(item)];
    if (by_key(order)) return kitchen.types(one.key);
    const auto is_ready = [&] { return kitchen.button(item) && !kitchen.button(item)->Llockoutvar; };
    if (one.button.number > 0) kitchen.until(is_ready, 60);
    kitchen.adds(item);
  }

  // Bananas want a hot pan, and a tortilla stays in it until it is done.
  void heats(const Order& order, int item) {
    const auto* pan = dynamic_cast<const BFOS_barO*>(&order);
    const auto* skillet = dynamic_cast<const ENCH_barO*>(&order);
    if (pan && item == bananas_foster::bananas) kitchen.until([=] { return pan->LsmokeCKvar; }, 100);
    if (skillet && item == enchiladas::tortilla) kitchen.until([=] { return skillet->LtortcookedCKvar; }, 100);
  }

  void pours(const Order& order) {
    const auto* mug = dynamic_cast<const BEER_barO*>(&order);
    if (!mug) return;
    const double full = skill == careless && served % 2 ? 95 : 82;
    by_key(order) ? kitchen.holds(Key::down) : kitchen.presses({522, 60});
    kitchen.until([=] { return mug->LfillbeerCKvar >= full; }, 100);
    by_key(order) ? kitchen.lets_go(Key::down) : kitchen.releases();
  }

  void fries(const Order& order) {
    const auto* basket = dynamic_cast<const Fryer*>(&order);
    if (!basket) return;
    const Point lever{668, 146};
    if (by_key(order)) kitchen.holds(Key::down);
    else kitchen.presses(lever), kitchen.drags({lever.x, lever.y + 90});
    kitchen.until([] { return exists<GFXfriarsmokewhiteO>(); }, 200);
    by_key(order) ? kitchen.lets_go(Key::down) : kitchen.releases();
    kitchen.until([=] { return !basket->basket_is_down; }, 10);
    by_key(order) ? kitchen.types('P') : kitchen.taps({385, 266});
  }

  void uncorks(const Order& order) {
    const auto* wine = dynamic_cast<const WINE_barO*>(&order);
    if (!wine) return;
    for (int i = 0; i < 5 && wine->LwineCKvar != wine->Lrecipevar; ++i) adds(order, wine::bottle);
    for (int i = 0; i < 50 && !wine->is_uncorked(); ++i) adds(order, wine::cork);
  }

  void holds_cup(const Order& order, const std::vector<int>& named) {
    const auto* drink = dynamic_cast<const SODA_barO*>(&order);
    if (!drink) return;
    const auto count = [&](double item) { return int(std::ranges::count(named, int(item))); };
    for (int i = 0; i < 4 && drink->LsodasizeCKvar != count(soda::cup); ++i) adds(order, soda::cup);
    const auto is_there = [&] { return count(soda::cola - 1 + drink->LsodaflavorCKvar) > 0; };
    for (int tap = soda::cola; tap <= soda::diet && !is_there(); ++tap)
      adds(order, by_key(order) ? int(soda::to_the_right) : tap);
  }

  void serves(const Order& order) {
    for (int i = 0; i < 60 && order.is_open(); ++i)
      by_key(order) ? kitchen.types(Key::enter) : kitchen.taps({500, 540});
  }
};
