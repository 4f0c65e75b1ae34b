/*
 * Throws bags into a dumpster one after the other, after which the place can be sanitized. put
 * starts a lift or a toss, step moves the bag through rise or fly, and land takes it off the count
 * and resets the offsets for the next. Drawing and touch share these offsets, so the box to grab
 * moves with the bag. A toss made while the bag rises is kept in is_thrown_early, and a new lift
 * during a throw ends that throw through hurry.
 */
#include "chores/trash.h"

#include <algorithm>

#include "core/values/equipment.h"
#include "core/values/records.h"
#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
using namespace trash;

const Known<W_TRSH_barO> known{"W_TRSH_barO", station::trash};

constexpr Box bag_at_rest{250, 400, 430, 610};
constexpr Item items[] = {
    {.is = lift,
     .key = Key::up,
     .touch = bag_at_rest,
     .swipe = {0, -80},
     .most = 0,
     .clicks = false,
     .effect = {.sound = SwooshSND}},
    {.is = toss, .key = Key::right, .touch = bag_at_rest, .swipe = {120, 0}, .most = 0, .clicks = false},
    sanitize_after(sanitize, {})};
constexpr Task tasks[] = {{.card = cleaning_card, .linger = 20}};

const Duty throwing{.title = "Work Ticket (Trash)",
                    .line = "The trash is piling up!",
                    .tasks = tasks,
                    .items = items,
                    .bars = {BARtrash1_TRSH_S, BARtrash1_TRSH_S, BARtrash3_TRSH_S},
                    .level = &Gtrashstarvar};

constexpr struct {
  int bags;
  Sprite bag;
  Sound lands;
} levels[] = {{5, W_TRSH_bagS, StrashbagSND}, {2, W_TRSH_bagS, StrashbagSND}, {2, W_TRSH_cubeS, StrashcubeSND}};

constexpr Point bag{340, 497};
constexpr struct {
  Point place;
  double tilt;
} pile[] = {{{300, 484}, 7}, {{372, 480}, -6}, {{268, 502}, -4}, {{330, 462}, 5}};
}  // namespace

W_TRSH_barO::W_TRSH_barO() : Cleaning(throwing), LtrashcountCKvar(levels[level - 1].bags) {}

void W_TRSH_barO::step() {
  Cleaning::step();
  if (!is_open()) return;
  LTalphashiftvar = std::min(LTalphashiftvar + 0.2, 1.0);
  if (is_flying) fly();
  if (is_rising) rise();
}

void W_TRSH_barO::rise() {
  // From -44 the speed changes by 4 a step, so eleven steps lift the bag by 264 and the twelfth,
  // at speed 0, ends the rise. is_rising must be false before put is called, or the toss would be
  // held back again.
  is_rising = lifting_speed < 0;
  lifted_y += lifting_speed;
  if (is_rising) lifting_speed += 4;
  else if (is_thrown_early) put(toss, By::touch);
}

void W_TRSH_barO::fly() {
  LTanglevar += 20;
  LTYrightXvar += 36;
  LTYdownYvar += 24;
  // At 24 a step, the eighth step reaches 192 and lands the bag.
  if (LTYdownYvar <= 180) return;
  land();
  LTalphashiftvar = 0;
}

void W_TRSH_barO::land() {
  --LtrashcountCKvar;
  is_flying = false;
  LTanglevar = LTYrightXvar = LTYdownYvar = lifted_y = 0;
}

// Nobody has to wait for a bag that is on its way: who takes the next one sees it no more.
void W_TRSH_barO::hurry() {
  is_rising = false;
  if (is_thrown_early) put(toss, By::touch);
  land();
}

bool W_TRSH_barO::takes(int item, By by) const {
  // An early toss leaves is_lifted true until the bag is up, so is_thrown() is asked as well. With
  // one bag left and that one thrown, has_bag() compares 1 > 1 and refuses.
  if (item == lift) return has_bag() && (!is_lifted || is_thrown());
  if (item == toss) return is_lifted && !is_thrown();
  return LtrashcountCKvar == 0 && Cleaning::takes(item, by);
}

// The hand may be quicker than the bag, and gone before it is up.
void W_TRSH_barO::put(int item, By by) {
  // Must come first: hurry ends in land, which puts lifted_y back to 0 for the new lift.
  if (item == lift && is_thrown()) hurry();
  is_thrown_early = item == toss && is_rising;
  // Cleaning::put and the count wait for the second call, from rise or hurry, so the toss counts
  // once.
  if (is_thrown_early) return;
  Cleaning::put(item, by);
  if (item == lift) {
    is_lifted = is_rising = true;
    lifting_speed = -44;
  } else if (item == toss) {
    is_lifted = false;
    is_flying = true;
    ++today::bags_thrown;
    play(levels[level - 1].lands);
  }
}

Box W_TRSH_barO::area(int item) const {
  const Box rest = Cleaning::area(item);
  if (is_thrown()) return rest;  // of the next one
  const double x = LTYrightXvar, y = lifted_y + LTYdownYvar;
  return {rest.left + x, rest.top + y, rest.right + x, rest.bottom + y};
}

// One touch may do both, and it may begin while the bag still rises.
bool W_TRSH_barO::may_grab(int item) const { return item == toss ? has_bag() : Cleaning::may_grab(item); }

// A finger may come late to a bag that moves.
bool W_TRSH_barO::wants(const Touch& touch) const {
  constexpr Box way_up{250, 130, 430, 555};
  return (moves() && way_up.holds(touch.room)) || Cleaning::wants(touch);
}

void W_TRSH_barO::grabbed(int item) {
  if (item == toss) play(ingredientbuttonSND);
}

void W_TRSH_barO::draw_base(Canvas& canvas) {
  // Leaves out the bag in hand: with 5 left, places 3 down to 0 are drawn, and place 0 ends up in
  // front.
  for (int i = int(LtrashcountCKvar) - 2; i >= 0; --i)
    canvas.draw(levels[level - 1].bag, pile[i].place, {.angle = pile[i].tilt, .opacity = LTalphashiftvar});
}

void W_TRSH_barO::draw_work(Canvas& canvas) {
  const Point place{bag.x + LTYrightXvar, bag.y + lifted_y + LTYdownYvar};
  if (LtrashcountCKvar > 0)
    canvas.draw(levels[level - 1].bag, place, {.angle = LTanglevar, .opacity = LTalphashiftvar});
  canvas.draw(W_TRSH_dumpsterS, {640, 422}, {.scale = 1.25});
  if (!moves() && takes(lift, By::touch)) draw_swipe_hint(canvas, place);
  if (!moves() && takes(toss, By::touch)) draw_swipe_hint(canvas, place, -90, 1.3);
  Cleaning::draw_work(canvas);
}
