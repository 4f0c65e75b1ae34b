/*
 * Takes an order of food from the customer's arrival through its tasks and its cooking on the bar
 * to the verdict and the pay. created() draws recipe and price, tapped() moves the order on
 * according to its status, and task_done() either starts the cooking or sets alarm 11. Mistakes
 * from judge() and cooking_mistakes() gather in Lstrikecountvar, which alarm11() turns into a
 * verdict for conclude() and book(). Orders share the counter through Gfoodbeingpreppedvar, so an
 * order must set it back to 0 when it moves to the bar or leaves from the counter.
 */
#include "stations/order.h"

#include <algorithm>
#include <utility>

#include "core/foods.h"
#include "core/mode.h"
#include "core/values/equipment.h"
#include "core/values/mail.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/sound.h"
#include "stations/bursts.h"
#include "stations/effects.h"

namespace {
constexpr int first_tick = 120;  // frames from the start of the cooking
}

const Recipe* Dish::recipe(double wanted) const {
  // A row with number 0 takes the number after the row before it: rows with 0, 0, 10, 0 count as
  // 1, 2, 10, 11.
  int at = 0;
  for (const Recipe& row : recipes)
    if (at = row.number ? row.number : at + 1; at == wanted) return &row;
  return nullptr;
}

double Dish::after_recipe(double number) const {
  const Recipe* row = recipe(number);
  // An unknown number and the last one come back unchanged. This test also keeps row[1] inside the
  // table.
  if (!row || row == &recipes.back()) return number;
  return row[1].number ? row[1].number : number + 1;
}

Order::Order(const Dish& dish) : Station(dish.tasks, dish.items), dish(dish), food(*find_food(dish.number)) {}

int Order::star_level() const { return level_of(food); }

// Arriving

void Order::created() {
  Station::created();
  play(customerwalksinSND);
  // Each arrival walks further than the last by at least 60, so customers spread out, and past 960
  // the row begins again at 250.
  GThowfarwalkvar += 60 + pick(140);
  if (GThowfarwalkvar > 960) GThowfarwalkvar = 250;
  Lhowfarwalkvar = GThowfarwalkvar;

  const Choice& choice = dish.choices[star_level() - 1];
  const int recipes = choice.last - choice.first + 1, drawn = pick(recipes);
  sprite = choice.bar;
  Lmypricevar = is_for_real() ? food.level(star_level())->menu_price : 0;
  // A draw of 0 stands for the last recipe of the range. For recipes 4 to 6, a draw of 1 gives 3 +
  // 1 = 4 and a draw of 0 gives 3 + 3 = 6.
  Lrecipevar = is_festival() ? GHFrecipevar : choice.first - 1 + (drawn ? drawn : recipes);

  // The exchange uses the flag up, so one order alone becomes the date's. A dish without a date
  // mark doesn't get as far as the exchange and leaves the flag for a later order.
  if (dish.date != Mark::none && std::exchange(GTlovepointsvar, 0) == 1) {
    Llovepointsvar = true;
    alarm[3] = 15;
  }
  if (dish.vip != Mark::none) Lstarpointsvar = std::exchange(GTstarpointsvar, 0) == 1;
}

void Order::step() {
  Station::step();
  Lbeaconvar.step();
  if (LTbarbobvariablevar.step()) LTbarbobaddvar += LTbarbobvariablevar;
  for (Puff& puff : puffs_) {
    puff.x += puff.drift;
    puff.opacity -= puff.fade;
    // The puff starts over at the left. The first one loses 0.04 a frame, so 1.5 lasts 38 frames,
    // in which it drifts 76 to the right.
    if (puff.opacity <= 0) puff.x = -25, puff.opacity = 1.5;
  }
}

void Order::alarm3() {
  alarm[3] = 15;
  create<GFXheartfluttersO>(Lwalkinginvar - 30 + random(60), 620 + LTcustwalkaddvar);
}

// At the counter and on the bar

// An order that wants nothing of what the first task makes goes straight to the second.
bool Order::needs_first_task() const {
  const auto made_first = [&](int item) { return items[item].uses >= 0; };
  // Without a recipe, or without items made in the first task, there is nothing to decide by, and
  // the first task stays.
  return !recipe() || std::ranges::none_of(item_numbers(), made_first) ||
         std::ranges::any_of(item_numbers(), [&](int item) { return made_first(item) && wanted(item) > 0; });
}

void Order::open(int task) {
  if (task == 0 && tasks.size() > 1 && !needs_first_task()) task = 1;
  Lcookingvar = 0;
  Station::open(task);
  // Counted once per order: here when the last task opens, or in tapped() for dishes that count at
  // the bar.
  if (!has_more_tasks() && !dish.counted_at_bar) ++Gnumberservedvar;
}

// The press that puts a dish on the fire, or a second one right after it, doesn't take it off again.
void Order::tapped() {
  constexpr int moment = 10;  // frames
  // alarm[1] runs down from 120, so presses are ignored while it is above 110.
  if (Lstatusvar == Status::cooking && alarm[1] > first_tick - moment) return;
  const bool counter_is_free = Gfoodbeingpreppedvar == 0;
  if (Lstatusvar == Status::waiting && dish.cooking.after == 0 && counter_is_free) {
    take_place();
    cook();
  } else if (Lstatusvar == Status::cooking && has_more_tasks() && counter_is_free) {
    // This has to come before open(), which sets Lcookingvar to 0. After that is_done() would be
    // false and the penalty would fall due even for well-timed food.
    Lstrikecountvar = cooking_mistakes();
    open(task_ + 1);
  } else if (Lstatusvar == Status::cooking && !has_more_tasks() && alarm[11] == 0) {
    // Reached only while alarm[11] is idle; otherwise a second press before the order leaves would
    // add the mistakes again.
    Lalphaupvar = 0;
    Lstrikecountvar += cooking_mistakes();
    if (dish.counted_at_bar) ++Gnumberservedvar;
    alarm[11] = 1;
  } else {
    Station::tapped();
  }
}

void Order::task_done() {
  if (!has_more_tasks()) Lstrikecountvar += judge();
  // cooking.after counts tasks from 1 and task_ from 0; an after of 0 means cooking before the
  // first task, which tapped() starts.
  if (dish.cooking.after == task_ + 1) cook();
  else alarm[11] = task().linger;
}

void Order::cook() {
  // Frees the counter, so that another order can be opened while this one cooks.
  Gfoodbeingpreppedvar = 0;
  layers.clear();
  alarm[1] = first_tick;
  play_at(dish.cooking.sound, 100);
  enter(Status::cooking);
}

void Order::alarm1() {
  if (Lstatusvar != Status::cooking) return;
  alarm[1] = dish.cooking.tick;
  Lhandrotatevar -= 40;
  ++Lcookingvar;
  // From the ninth tick on the dish may run at another pace. With a tick of 15 frames, food is
  // done about 120 + 8 * 15 = 240 frames after cook().
  if (Lcookingvar >= 9 && dish.cooking.done_tick > 0) alarm[1] = dish.cooking.done_tick;
  // Only two ticks make a sound: at 9 is_done() has just become true, at 35 it has just become
  // false and the food burns.
  if (Lcookingvar != 9 && Lcookingvar != 35) return;
  play(is_done() ? bellnotdoneSND : SflamefireSND);
  play_at(dish.cooking.sound, 100);
}

int Order::judge() const {
  if (!recipe()) return 0;
  int mistakes = 0;
  for (int i : item_numbers()) {
    if (!offers(items[i]) || items[i].tool) continue;
    // With 2 wanted and 4 there, exact judging gives 1 mistake, counted judging 2, and otherwise
    // none. Too few is 1 mistake however many are missing. Of something not wanted at all each
    // piece counts, except under exact judging, where it is 1 in all.
    const int too_many = on(i) - wanted(i);
    if (too_many < 0 || (too_many > 0 && dish.judged == Judged::exact)) ++mistakes;
    else if (dish.judged == Judged::counted || wanted(i) == 0) mistakes += too_many;
  }
  return mistakes * dish.weight;
}

// Leaving

void Order::alarm11() {
  // An order served from the bar must leave the flag alone, since another one may be open at the
  // counter.
  if (is_open()) Gfoodbeingpreppedvar = 0;
  enter(Status::leaving);
  // With bad_from at 3, one or two mistakes are average and three are bad.
  const Verdict verdict = Lstrikecountvar == 0              ? Verdict::perfect
                          : Lstrikecountvar < dish.bad_from ? Verdict::average
                                                            : Verdict::bad;
  conclude(verdict, position());
  book(verdict);
  walk_off();
}

// The one place where an order ends with a verdict, served or not.
void Order::conclude(Verdict verdict, Point badge) {
  if (verdict == Verdict::perfect) create<GFXperfectfoodO>(badge.x, badge.y, Lmaleorfemalevar);
  if (verdict == Verdict::average) create<GFXaveragefoodO>(badge.x, badge.y, Lmaleorfemalevar);
  if (verdict == Verdict::bad) create<GFXbadfoodO>(badge.x, badge.y, Lmaleorfemalevar);
  count_order(verdict);
}

void Order::book(Verdict verdict) {
  const bool perfect = verdict == Verdict::perfect;
  // An average dish still earns the full price.
  if (verdict != Verdict::bad) GTmoneyaddvar += Lmypricevar;
  if (perfect && dish.photos) ++*dish.photos;
  if (Llovepointsvar && dish.date == Mark::booked) dating::points = perfect ? 6 : verdict == Verdict::average ? 4 : 2;
  if (Lstarpointsvar && dish.vip == Mark::booked) {
    vip::perfect_orders += perfect;
    ++GTVIPleavevar;
  }
  GTtrashnumbvar += dish.trash;
  GTdishnumbvar += dish.dishes;
  GTratsnumbvar += dish.rats;
  // Trash, dishes and rats count on every kind of day, but the track record and tips only on
  // working days.
  if (!is_working_day()) return;
  ++food.track_record;
  if (perfect && GEQtipjarvar > 0) tip();
}

void Order::tip() {
  constexpr double small[] = {2, 5, 10}, big[] = {8, 12, 25};
  if (dish.tip == Tip::none || pick(dish.tip == Tip::small ? 8 : 10) != 6) return;
  // The level is an index into the lists above, so it has to stay within 1 to 3: level 2 gives 5
  // for a small tip and 12 for a big one.
  const int level = within(GEQtipjarvar, 1, 3);
  if (dish.tip == Tip::big && level == 3 && pick(20) == 10) {
    GTtipdisplayvar = mysterious_ticket;
    ++Gmysteryticketsvar;
  } else {
    GTtipdisplayvar = (dish.tip == Tip::small ? small : big)[level - 1];
    GTmoneyaddvar += GTtipdisplayvar;
  }
  show_tip();
}

void Order::lost() {
  conclude(Verdict::bad, {x + 260, y});
  // A lost order doesn't pass through book(), so its departure is counted here.
  if (Lstarpointsvar && dish.vip == Mark::booked) ++GTVIPleavevar;
}

// Pages turn silently, but for a key that goes on past the last one, or back past the first.
void Order::turn_page(int key) {
  const bool forward = key == Key::right, back = key == Key::left || key == Key::space;
  if (!forward && !back) return;
  // page_by_key_ decides only about the sound. From page 1, the first press of right is silent;
  // the second plays it and goes round to page 1.
  if (page_by_key_ == (forward ? 2 : 1)) play(ingredientpageturnSND);
  page_by_key_ = 3 - page_by_key_;
}

// For testing: another recipe, or the next star level.
void Order::key_pressed(int key) {
  if (!dish.touch_only) Station::key_pressed(key);
  if ((has_pages() || dish.empty_page) && is_open()) turn_page(key);
  if (!developer()) return;
  if (key == Key::pad_minus) Lrecipevar = 1;
  if (key == Key::pad_plus) Lrecipevar = dish.after_recipe(Lrecipevar);
  if (key == Key::pad_times || key == Key::pad_point)
    food.star_level = std::min(food.star_level + 1, double(food.highest_level()));
}

// Looks

void Order::draw(Canvas& canvas) {
  if (is_working_day() || is_catering()) canvas.draw(LcustomerimageS, feet());
  Station::draw(canvas);
}

void Order::draw_bar(Canvas& canvas) {
  const Point bar{x, Lstatusvar == Status::cooking ? y + LTbarbobaddvar : y};
  canvas.draw(sprite, bar, {.opacity = Lalphaupvar});
  if (Llovepointsvar) canvas.draw(PheartbarS, bar, {.opacity = Lalphaupvar});
  if (Lstarpointsvar) canvas.draw(PstarbarS, position(), {.opacity = Lalphaupvar});
  if (Lstatusvar == Status::cooking) draw_cooking(canvas, bar);
}

// Darker with every tick.
Colour Order::smoke_colour() const {
  // Black is reached at tick 51, and the limit keeps later ticks from going below 0.
  const int grey = int(std::max(0.0, 255 - 5 * Lcookingvar));
  return rgb(grey, grey, grey);
}

void Order::draw_cooking(Canvas& canvas, Point bar) const {
  const double ticks = Lcookingvar;
  if (ticks < 9) {
    canvas.draw(BARwaitcooking_S, bar, {.opacity = Lalphaupvar});
    canvas.draw(BARwaithand_S, {bar.x + 180, bar.y},
                {.angle = Lhandrotatevar, .opacity = ticks == 0 ? Lbeaconvar : Lalphaupvar});
  }
  constexpr Sprite smoke[] = {smokepuff1S, smokepuff2S, smokepuff3S};
  for (int i = 0; i < 3; ++i)
    canvas.draw(smoke[i], {bar.x + puffs_[i].x, bar.y}, {.colour = smoke_colour(), .opacity = puffs_[i].opacity});
  if (is_done()) {
    // Aqua says that another task follows, yellow that the dish can be served.
    canvas.draw(has_more_tasks() ? aquahighbarS : yellowhighbarS, bar, {.opacity = Lbeaconvar + 0.4});
    canvas.draw(has_more_tasks() ? aquabeaconS : yellowbeaconS, position(), {.opacity = Lbeaconvar});
    const Sprite heat = ticks < 15   ? BARtempbar1_S
                        : ticks < 21 ? BARtempbar2_S
                        : ticks < 27 ? BARtempbar3_S
                                     : BARtempbar4_S;
    // From tick 27 on the heat pulses, as a warning before the food burns at 35.
    canvas.draw(heat, bar, {.opacity = ticks < 27 ? Lalphaupvar : Lbeaconvar + 0.4});
  }
  if (ticks >= 35) {
    canvas.draw(redhighbarS, bar);
    // The flames take place and opacity from the first and third puffs, so they drift along with
    // the smoke.
    canvas.draw(firepuff1S, {bar.x + puffs_[0].x, bar.y},
                {.opacity = puffs_[0].opacity, .blend = Blend::added, .picture = 1});
    canvas.draw(firepuff2S, {bar.x + puffs_[2].x, bar.y}, {.opacity = puffs_[2].opacity, .blend = Blend::added});
  }
}

Order::Ticket Order::texts() const {
  if (!recipe()) return {};
  return {recipe()->title, has_more_tasks() ? recipe()->first_line : recipe()->line};
}

void Order::draw_ticket(Canvas& canvas) {
  const auto [title, line] = texts();
  draw_paper(canvas, guestcheckbackS, title.empty() ? title : '"' + title + '"', line);
  canvas.text(
      text_of(dish.arrival_number ? LTnumberservedvar : Gnumberservedvar), {790, 560},
      {.font = instructionsfontF, .scale = 0.8, .align = Align::right, .angle = 1, .colour = fuchsia, .opacity = 0.6});
}
