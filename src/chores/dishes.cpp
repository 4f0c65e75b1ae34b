/*
 * Turns the strokes of a finger into washed dishes. A press starts a gesture, held_anywhere
 * measures its way and hands left, right or rack to act, and put counts the wipes and the dishes.
 * takes reads those two counts to decide which move is due, and the turning point of a stroke and
 * the swipe hints both ask it, so they agree with what is accepted. The last dish calls finish.
 */
#include "chores/dishes.h"

#include <algorithm>
#include <cmath>

#include "core/values/equipment.h"
#include "core/values/records.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/effects.h"

namespace {
using namespace dishes;

const Known<W_DISH_barO> known{"W_DISH_barO", station::dishes};

constexpr Item items[] = {
    {.is = left, .key = Key::left, .most = 0, .clicks = false, .effect = {.sound = SwooshSND}},
    {.is = right, .key = Key::right, .most = 0, .clicks = false, .effect = {.sound = SwooshSND}},
    {.is = rack, .key = Key::up, .most = 0, .clicks = false, .effect = {.sound = SdishplacedownSND}}};
constexpr Task tasks[] = {{.frame = Frame::small, .card = {INSTchoredishboxS, {1015, 320}}, .linger = 20}};

const Duty washing{.title = "Work Ticket (Dishes)",
                   .line = "The dishes need cleaning...",
                   .tasks = tasks,
                   .items = items,
                   .bars = {BARdishes1_DISH_S, BARdishes1_DISH_S, BARdishes3_DISH_S},
                   .level = &Gdishesstarvar};

// A row for each level. Level 1 asks for 5 dishes of 4 wipes and a lift each, 25 moves; level 3
// for 3 dishes of 2 wipes, 9 moves.
constexpr struct {
  int dishes, wipes;
  Sprite dish, sponge;
} levels[] = {{5, 4, W_DISH_dirtydish1S, W_DISH_sponge1S},
              {3, 4, W_DISH_dirtydish1S, W_DISH_sponge1S},
              {3, 2, W_DISH_dirtydish2S, W_DISH_sponge3S}};

constexpr Box left_of_dish{300, 150, 460, 320}, right_of_dish{580, 150, 740, 320}, on_dish{460, 150, 580, 400};
constexpr Point dish{520, 262};
constexpr double wipe = 80, lift = 12;  // how far the finger has to go
}  // namespace

// The base class has already held level to 1 to 3, so it can pick the row here.
W_DISH_barO::W_DISH_barO() : Cleaning(washing), LdishcountCKvar(levels[level - 1].dishes) {}

void W_DISH_barO::created() {
  Cleaning::created();
  alarm[5] = 15;
}

void W_DISH_barO::step() {
  Cleaning::step();
  if (gesture_ && !stage.finger_down(gesture_->finger)) gesture_.reset();
  if (LTspongealphavar > 0) LTspongealphavar -= 0.2;
  if (LTdishalphavar > 0) LTdishalphavar -= 0.1, LTdishYvar -= 15;
}

void W_DISH_barO::alarm5() {
  // Set again before the test, so that the bubbles go on once the station is open.
  alarm[5] = 2 + pick(7);
  if (is_open()) create<GFXtoiletbubblesO>(330 + random(390), 320);
}

void W_DISH_barO::entered() {
  if (Lstatusvar == Status::finishing) play_looped(SsinkloopSND);
  if (Lstatusvar == Status::leaving) stop(SsinkloopSND);
}

void W_DISH_barO::destroyed() {
  // Leaving stops the loop in entered; this covers a station that goes while it is open.
  if (is_open()) stop(SsinkloopSND);
  Cleaning::destroyed();
}

// Washing

bool W_DISH_barO::takes(int item, By) const {
  // With 4 wipes the order is left, right, left, right, then rack alone. After the last dish
  // nothing is taken while the task lingers.
  const int wipes = int(LwipesCKvar), all = levels[level - 1].wipes;
  if (LdishcountCKvar == 0 || item == ticket) return false;
  return item == rack ? wipes == all : wipes < all && item == (wipes % 2 == 0 ? left : right);
}

void W_DISH_barO::put(int item, By by) {
  Cleaning::put(item, by);
  if (item != rack) {
    ++LwipesCKvar;
    sponge_x = item == left ? -100 : 100;
    LTspongealphavar = 1;
    return;
  }
  LwipesCKvar = LTdishYvar = 0;
  // Sends the washed dish on its way: ten steps up by 15 while it fades, well within the 20 frames
  // that the task lingers.
  LTdishalphavar = 1;
  ++today::dishes_washed;
  if (--LdishcountCKvar == 0) finish();
}

bool W_DISH_barO::wants(const Touch& touch) const {
  return std::ranges::any_of(std::array{left_of_dish, right_of_dish, on_dish},
                             [&](const Box& area) { return area.holds(touch.room); });
}

void W_DISH_barO::pressed_anywhere(const Touch& touch) {
  Cleaning::pressed_anywhere(touch);
  gesture_.reset();
  // The press that opened the station must not begin a wipe as well.
  if (!is_open() || just_opened() || !wants(touch)) return;
  gesture_ = {touch.finger, touch.room, on_dish.holds(touch.room)};
  play(ingredientbuttonSND);
}

// A wipe counts from where the finger turned.
void W_DISH_barO::held_anywhere(const Touch& touch) {
  if (!gesture_ || touch.finger != gesture_->finger) return;
  Point& from = gesture_->from;
  // While left is due, the start follows the finger to the right. Pressed at 500 and moved to 560,
  // the finger has wiped left at 479, as 81 is more than 80; the right wipe is then measured from
  // the leftmost point.
  if (takes(left, By::touch)) from.x = std::max(from.x, touch.room.x);
  if (takes(right, By::touch)) from.x = std::min(from.x, touch.room.x);
  // The start moves only sideways, so a lift is measured from the height where the finger came
  // down.
  const Point way = touch.room - from;
  if (std::abs(way.x) > wipe) {
    from.x = touch.room.x;
    act(way.x < 0 ? left : right, By::touch);
  } else if (way.y < -lift && gesture_->may_rack) {
    act(rack, By::touch);
  }
}

// Looks

void W_DISH_barO::draw_base(Canvas& canvas) { canvas.draw(W_DISH_faucetS, {532, 208}, {.scale = 1.2}); }

void W_DISH_barO::draw_work(Canvas& canvas) {
  if (LdishcountCKvar > 0) canvas.draw(levels[level - 1].dish, dish, {.picture = int(LwipesCKvar)});
  canvas.draw(W_DISH_dirtydish2S, {dish.x, dish.y + LTdishYvar}, {.opacity = LTdishalphavar, .picture = 2});
  draw_sponge(canvas);
  canvas.draw(W_DISH_sinkS, {520, 448});
  draw_hint(canvas);
}

// It comes along with the finger, and slips to the other side with the wipe.
void W_DISH_barO::draw_sponge(Canvas& canvas) const {
  const Sprite sponge = levels[level - 1].sponge;
  const double back = sponge_x < 0 ? 40 : -40;  // the way that it came
  // Faintest first: after a wipe to the left the copies reach from 140 right of the dish at 0.1 to
  // 60 left of it at 0.85, and are gone within five steps.
  for (int i = 6; i > 0; --i)
    canvas.draw(sponge, {dish.x + sponge_x + i * back, dish.y}, {.opacity = LTspongealphavar - 0.15 * i});
  const double drawn = gesture_ ? stage.pointer().room.x - gesture_->from.x : 0;
  canvas.draw(sponge, {dish.x + std::clamp(sponge_x + drawn, -100.0, 100.0), dish.y});
}

void W_DISH_barO::draw_hint(Canvas& canvas) const {
  if (takes(left, By::touch)) draw_swipe_hint(canvas, {dish.x + 100, dish.y}, 90);
  if (takes(right, By::touch)) draw_swipe_hint(canvas, {dish.x - 100, dish.y}, -90);
  if (takes(rack, By::touch)) draw_swipe_hint(canvas, dish);
}
