// What the foods of the deep fryer share: the basket is held down in the oil, the food goes into the bowl, and then the
// seasoning on it.
#pragma once
#include "stations/order.h"

namespace fryer {
enum { basket, bowl, first_seasoning };
enum : unsigned { in_the_bowl = 1 };
constexpr Item basket_item{.is = basket,
                           .key = Key::down,
                           .touch = {628, 160, 708, 240},
                           .swipe = {0, 80},
                           .held = true,
                           .below = {1, in_the_bowl}},
    bowl_item{.is = bowl,
              .key = 'P',
              .touch = {310, 280, 505, 475},
              .tool = true,
              .groups = in_the_bowl,
              .effect = {.sound = ingredientplacegood1SND}};

struct Heap {
  Sprite raw, fried;
};
constexpr Item seasoning(int item, Button button, int key, int star, Sound shake) {
  return {
      .is = item, .button = button, .key = key, .star = star, .after = {1, in_the_bowl}, .effect = {.sound = shake}};
}
constexpr Picture sugar_cloud{FwhitecloudsugS, {385, 220}};

struct Frying {
  const Dish& dish;
  double by_lever, by_key;      // how fast it fries
  std::span<const Heap> heaps;  // by star level
  double bowl_y = 360;
};
}  // namespace fryer

struct Fryer : Order {
  explicit Fryer(const fryer::Frying& frying) : Order(frying.dish), frying(frying) {}

  double LtimefryerCKvar = 0;  // done from 100 on, burnt from 150
  bool basket_is_down = false;
  double LTbasketYvar = 0;
  bool is_plated() const { return on(fryer::bowl) > 0; }

  void created() override;
  void step() override;
  void destroyed() override;
  void alarm1() override;  // smoke, in place of the tick of all orders: nothing cooks on the bar
  void entered() override;
  void grabbed(int item) override;
  bool takes(int item, By by) const override;
  int judge() const override;
  void draw_base(Canvas&) override;
  void draw_work(Canvas&) override;

 private:
  bool is_done() const { return LtimefryerCKvar > 100; }
  bool is_lowered() const { return held(fryer::basket, By::touch) || held(fryer::basket, By::key); }
  void lower(bool down);

  const fryer::Frying& frying;
  fryer::Heap heap_{};
  Bounce plated_;
};
