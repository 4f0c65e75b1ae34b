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
    GTapplyprepstvar = prep_station;
    Gprepstation(prep_station) = 1;
    auto& station = create<T>(-200, 100 + 60 * (prep_station - 1));
    if constexpr (std::is_base_of_v<Order, T>)
      if (recipe) station.Lrecipevar = *recipe;
    frames(30);
    return station;
  }

  void taps_bar(const Station& station) { taps(room_to_grid({station.x + 120, station.y})); }
  void opens(const Station& station) {  // and waits until the panel is ready
    taps_bar(station);
    frames(40);
  }
  void types_row_of(const Station& station) { types(int('0' + station.Lwhichprepstationvar)); }

  template <class... Items>
  void adds(Items... some) {
    (presses_button(int(some)), ...);
  }
  IBUTTON_allfoodsO* button(int item) const {  // null if the panel doesn't have it
    const auto* panel = oldest<MENUBUTTON_creatorO>();
    IBUTTON_allfoodsO* found = nullptr;
    every<IBUTTON_allfoodsO>([&](auto& one) {
      if (one.LTIbuttonvar == panel->station->items[item].button.number) found = &one;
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
  void presses_button(int item) {
    if (auto* one = button(item)) taps(room_to_grid(one->position()));
  }
};

inline std::ostream& operator<<(std::ostream& out, Verdict verdict) {
  return out << (verdict == Verdict::perfect ? "perfect" : verdict == Verdict::average ? "average" : "bad");
}
