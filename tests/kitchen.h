// A player at the counter of the restaurant.
//
//   Kitchen play;
//   auto& order = play.arrives<CDOG_barO>(the_red_dog);
//   play.opens(order);
//   play.adds(ketchup);
//   play.taps_ticket();
//   EXPECT_EQ(play.verdict(), Verdict::perfect);
#pragma once
#include <optional>
#include <ostream>

#include "core/mode.h"
#include "core/rooms.h"
#include "play.h"
#include "stations/bursts.h"
#include "stations/order.h"
#include "stations/panel.h"

struct Kitchen : Play {
  explicit Kitchen(std::uint64_t seed = 1) : Play(seed) { enter(restaurantR); }

  // A customer has come in, and the bar lies in its prep station.
  template <class T>
  T& arrives(std::optional<int> recipe = {}, int prep_station = 1) {
    return static_cast<T&>(arrives(kind_of<T>(), recipe, prep_station));
  }
  Instance& arrives(const Kind& kind, std::optional<int> recipe = {}, int prep_station = 1) {
    GTapplyprepstvar = prep_station;
    Gprepstation(prep_station) = 1;
    const double mode = Gspecialeventvar;
    if (recipe) Gspecialeventvar = Mode::festival, GHFrecipevar = *recipe;  // there the customers are told what to ask
    auto& station = kind.create(-200, 100 + 60 * (prep_station - 1));
    Gspecialeventvar = mode;
    if (auto* order = dynamic_cast<Order*>(&station); order && !is_for_real()) order->Lmypricevar = 0;
    frames(30);
    return station;
  }

  void taps_bar(const Station& station) { taps(room_to_grid({station.x + 120, station.y})); }
  void opens(const Station& station) {  // and waits until the panel is ready
    taps_bar(station);
    frames(40);
  }
  void types_row_of(const Station& station) { types(int('0' + station.Lwhichprepstationvar)); }
  void calls(const Station& station, By by) {  // and waits while the last order takes its leave
    const double before = station.Lstatusvar;
    by == By::touch ? taps_bar(station) : types_row_of(station);
    until([&] { return station.Lstatusvar != before; }, 30);
  }

  // Whatever it takes: a button, also one of the other page, a tap or a swipe at the counter.
  template <class... Items>
  void adds(Items... some) {
    (does(int(some)), ...);
  }
  IBUTTON_allfoodsO* button(int item) const {  // null if the panel doesn't have it
    IBUTTON_allfoodsO* found = nullptr;
    every<IBUTTON_allfoodsO>([&](auto& one) {
      if (one.item == item) found = &one;
    });
    return found;
  }
  bool is_lit(int item) const { return button(item) && !button(item)->Lusedbuttonvar; }

  void taps_ticket() {
    taps({500, 540});
    frames(20);
  }
  void types_enter() {
    types(Key::enter);
    frames(20);
  }

  // What the last customer thought; nothing while the badge doesn't show.
  std::optional<Verdict> verdict() const {
    if (exists<GFXperfectfoodO>()) return Verdict::perfect;
    if (exists<GFXaveragefoodO>()) return Verdict::average;
    if (exists<GFXbadfoodO>()) return Verdict::bad;
    return {};
  }

 private:
  void does(int item) {
    const Station* station = open_station();
    if (!station) return;
    if (station->items[item].button.number > 0) return presses_button(item);
    const Box area = station->area(item);
    const Point middle = room_to_grid({(area.left + area.right) / 2, (area.top + area.bottom) / 2});
    const Point swipe = station->items[item].swipe;
    swipe == Point{} ? taps(middle) : swipes(middle, middle + Point{1.2 * swipe.x, 1.2 * swipe.y});
  }
  void presses_button(int item) {
    const auto* one = button(item);
    if (one && one->x > 1024) taps(room_to_grid({940, 627}));  // Next Page
    if (one && one->x < 1024) taps(room_to_grid(one->position()));
  }
};

inline std::ostream& operator<<(std::ostream& out, Verdict verdict) {
  return out << (verdict == Verdict::perfect ? "perfect" : verdict == Verdict::average ? "average" : "bad");
}
