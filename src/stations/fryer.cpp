/*
 * Runs an order at the deep fryer. Each frame step() adds frying time while the basket is held
 * down and moves the basket, alarm1() puffs smoke once the food is done or burnt, and judge()
 * turns the time into mistakes. LtimefryerCKvar drives all of these; using the bowl ends the smoke
 * and moves the food out of the basket.
 */
#include "stations/fryer.h"

#include <algorithm>
#include <utility>

#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/effects.h"

using namespace fryer;

void Fryer::created() {
  Order::created();
  heap_ = frying.heaps[star_level() - 1];
  alarm[1] = 5;
}

void Fryer::step() {
  Order::step();
  if (is_open() && !is_playing(SfryingloopSND)) play_looped(SfryingloopSND);  // new music silences it
  const bool by_lever = held(basket, By::touch), by_key = held(basket, By::key);
  lower(is_lowered());
  // Lever and key held together add both rates.
  if (by_lever) LtimefryerCKvar += frying.by_lever;
  if (by_key) LtimefryerCKvar += frying.by_key;
  // At 25 a frame the basket needs five frames for its way of 125.
  LTbasketYvar = std::clamp(LTbasketYvar + (basket_is_down ? 25 : -25), 0.0, 125.0);
  if (is_plated()) plated_.step();
}

void Fryer::lower(bool down) {
  if (std::exchange(basket_is_down, down) == down) return;
  play(SleverSND);
  if (!down) {
    stop(SfryingintroSND);
    // takes() turns the bowl away while the basket is down, so a hand already resting on it gets
    // its turn only now.
    for (By by : {By::touch, By::key})
      if (held(bowl, by)) act(bowl, by);  // the other hand is there already
    return;
  }
  play(SfryingintroSND);
  for (int i = 0; i < 6; ++i) create<GFXgreasedropsO>(550 + random(250), i % 2 ? 365 : 375);
}

void Fryer::alarm1() {
  if (Lstatusvar == Status::leaving || is_plated()) return;
  alarm[1] = 5;
  if (LtimefryerCKvar > 100 && LtimefryerCKvar < 151) create<GFXfriarsmokewhiteO>(600 + random(150), 335);
  if (LtimefryerCKvar > 150) create<GFXfriarsmokeblackO>(600 + random(150), 335);
}

void Fryer::entered() {
  if (Lstatusvar == Status::leaving) stop(SfryingloopSND);
}

void Fryer::destroyed() {
  if (is_open()) stop(SfryingloopSND);
  Order::destroyed();
}

void Fryer::grabbed(int item) {
  if (item == basket) play(SleverSND);
}

bool Fryer::takes(int item, By by) const { return Order::takes(item, by) && !(item == bowl && is_lowered()); }

int Fryer::judge() const {
  const double time = LtimefryerCKvar;
  // These come on top of the weighted mistakes: a time of 70 costs 1, 120 nothing and 160 costs
  // 10.
  return Order::judge() + (time < 40 ? 5 : 0) + (time > 39 && time < 100 ? 1 : 0) + (time > 149 ? 10 : 0);
}

void Fryer::draw_base(Canvas& canvas) {
  const Sprite food = is_done() ? heap_.fried : heap_.raw;
  const Colour colour = LtimefryerCKvar < 150 ? white : dark_grey;
  canvas.draw(FfryerbackS, {530, 220}, {.scale = 1.3});
  // Painted before the bowl and the basket, so that they lie over the food.
  canvas.draw(food, is_plated() ? Point{385, frying.bowl_y + plated_.offset} : Point{675, 340 + LTbasketYvar},
              {.colour = colour});
  canvas.draw(FmetalbowlS, {385, 400}, {.scale = 1.33});
  draw_cloud(canvas);
  canvas.draw(FfryerbasketS, {675, 325 + LTbasketYvar});
  canvas.draw(FfryerfrontS, {530, 480}, {.scale = 1.3});
}

// The hand is led to the lever until the food is done, and then to the bowl.
void Fryer::draw_work(Canvas& canvas) {
  if (is_plated()) return;
  if (is_done()) draw_tap_hint(canvas, {385, 320});
  else if (!is_lowered()) draw_swipe_hint(canvas, {668, 200}, 180);
}
