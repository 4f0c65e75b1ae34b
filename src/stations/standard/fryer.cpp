/*
 * Keeps a basket down while its lever or key is held and adds up frying time, which decides the
 * smoke, the look of the food and what judge() adds. step() drives this, and takes() reads the
 * basket state that it leaves behind. The foods at the end are tables of items, recipes and heaps
 * that their constructors pass to the shared Fryer.
 */
#include "stations/standard/fryer.h"

#include <algorithm>
#include <utility>

#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/common/effects.h"

using namespace fryer;

void Fryer::created() {
  Order::created();
  // Star levels count from 1 and heaps from 0, so level 3 reads heaps[2]; a food needs an entry
  // for each level it can reach.
  heap_ = frying.heaps[star_level() - 1];
  alarm[1] = 5;
}

void Fryer::step() {
  Order::step();
  // Finger and key are asked separately because each has its own rate; with both held the rates
  // add up, so 1.1 and 1.1 give 2.2 a step.
  const bool by_lever = held(basket, By::touch), by_key = held(basket, By::key);
  lower(by_lever || by_key);
  if (by_lever) LtimefryerCKvar += frying.by_lever;
  if (by_key) LtimefryerCKvar += frying.by_key;
  // At 25 a step the basket needs five steps from 0 to 125, while frying time already counts from
  // the first.
  LTbasketYvar = std::clamp(LTbasketYvar + (Lkeypresseddownvar ? 25 : -25), 0.0, 125.0);
  if (is_plated()) plated_.step();
}

void Fryer::lower(bool down) {
  // step() calls this each time, so only a change may get past here; otherwise the sounds and
  // grease drops would start anew in every step.
  if (std::exchange(Lkeypresseddownvar, down) == down) return;
  play(SleverSND);
  if (!down) {
    stop(SfryingintroSND);
    return;
  }
  play(SfryingintroSND);
  for (int i = 0; i < 6; ++i) create<GFXgreasedropsO>(550 + random(250), i % 2 ? 365 : 375);
  create<GFXlitupbuttonO>(875, 110);
}

void Fryer::alarm1() {
  // Returning before the alarm is set again ends the smoke for good once the food is plated or the
  // order leaves.
  if (Lstatusvar == Status::leaving || is_plated()) return;
  alarm[1] = 5;
  if (LtimefryerCKvar > 100 && LtimefryerCKvar < 151) create<GFXfriarsmokewhiteO>(600 + random(150), 335);
  if (LtimefryerCKvar > 150) create<GFXfriarsmokeblackO>(600 + random(150), 335);
}

void Fryer::entered() {
  if (Lstatusvar == Status::finishing) play_looped(SfryingloopSND);
  if (Lstatusvar == Status::leaving) stop(SfryingloopSND);
}

void Fryer::destroyed() {
  // An order destroyed while still open has not entered leaving, so entered() has not stopped the
  // loop.
  if (is_open()) stop(SfryingloopSND);
  Order::destroyed();
}

void Fryer::grabbed(int item) {
  if (item == basket) play(SleverSND);
}

// Lkeypresseddownvar is set by touch as well as by key, so either way the bowl has to wait until
// the basket is released.
bool Fryer::takes(int item, By by) const { return Order::takes(item, by) && !(item == bowl && Lkeypresseddownvar); }

// On top of what Order finds, a time of 20 adds 5, 70 adds 1, 120 adds nothing and 160 adds 10.
int Fryer::judge() const {
  const double time = LtimefryerCKvar;
  return Order::judge() + (time < 40 ? 5 : 0) + (time > 39 && time < 100 ? 1 : 0) + (time > 149 ? 10 : 0);
}

void Fryer::draw_work(Canvas& canvas) {
  const Sprite food = LtimefryerCKvar > 100 ? heap_.fried : heap_.raw;
  const Colour colour = LtimefryerCKvar < 150 ? white : dark_gray;
  canvas.draw(FfryerbackS, {530, 220}, {.scale = 1.3});
  canvas.draw(food, is_plated() ? Point{385, frying.bowl_y + plated_.offset} : Point{675, 340 + LTbasketYvar},
              {.colour = colour});
  canvas.draw(FmetalbowlS, {385, 400}, {.scale = 1.33});
  draw_cloud(canvas);
  canvas.draw(FfryerbasketS, {675, 325 + LTbasketYvar});
  canvas.draw(FfryerfrontS, {530, 480}, {.scale = 1.3});
  if (is_plated()) return;
  if (!held(basket, By::touch)) canvas.draw(TPswipearrowS, {668, 200}, {.angle = 180, .opacity = Lbeacon2var + 0.25});
  draw_tap_hint(canvas, {385, 320});
}

// The three foods

namespace {
// Station::put() shows the cloud at full opacity for any numbered button, salt included; it then
// sinks from 220 towards 320 as it fades.
constexpr Picture sugar_cloud{FwhitecloudsugS, {385, 220}};

const Known<SOPA_barO> known_sopapillas{"SOPA_barO", 76};
const Known<FRYS_barO> known_fries{"FRYS_barO", 77};
const Known<FCHK_barO> known_chicken{"FCHK_barO", 78};
}  // namespace

namespace sopapillas {
// An item's place in this table is its number, which recipes, basket and bowl rely on, so the
// order must not change.
constexpr Item items[] = {basket_item,
                          bowl_item,
                          {.button = {1, IGPsugarS, 974, 488},
                           .key = 'S',
                           .after = {1, in_the_bowl},
                           .effect = {.sound = Ssaltshake1SND},
                           .flash = {1075, 170}}};

constexpr Recipe recipes[] = {
    {"Delicious Sopapillas", "One Sopapilla order with sugar, please.", {sugar}},
    {"Delicious Lite Sopapillas", "One Sopapilla order but no sugar on top, please."},
    {"Delicious Sopapillas", "One Sopapilla order with sugar, please.", {sugar}},
};
constexpr Task tasks[] = {
    {.type = 1, .card = {INSTfriedboxS, {1015, 258}}, .ends = {1, in_the_bowl}, .quiet = true, .cloud = sugar_cloud}};
constexpr Choice choices[] = {{1, 3, BARsopafry_SOPA_S}};
constexpr Heap heaps[] = {{F_SOPA_itemrawS, F_SOPA_itemdoneS}};

const Dish dish{.number = 1, .choices = choices, .tasks = tasks, .items = items, .recipes = recipes};
const Frying frying{dish, 1.1, 1.5, heaps, 370};
}  // namespace sopapillas

SOPA_barO::SOPA_barO() : Fryer(sopapillas::frying) {}

namespace fries {
// clang-format off
constexpr Item items[] = {
    basket_item,
    bowl_item,
    {.button = {1, IGPsaltS, 889, 488}, .key = 'A', .after = {1, in_the_bowl}, .effect = {.sound = Ssaltshake2SND}, .flash = {1075, 170}},
    {.button = {2, IGPseasaltS, 974, 488}, .key = 'E', .star = 2, .after = {1, in_the_bowl}, .effect = {.sound = Ssaltshake2SND}, .flash = {875, 230}},
    {.button = {3, IGPsugarS, 974, 578}, .key = 'S', .star = 3, .after = {1, in_the_bowl}, .effect = {.sound = Ssaltshake1SND}, .flash = {1075, 230}},
};

// Sea salt is locked below star level 2 and sugar below 3, so they are first wanted in the groups
// that start at 11 and 21.
constexpr Recipe recipes[] = {
    {"Fast Fries", "One Fries order with salt, please.", {salt}},
    {"Lite Fast Fries", "One Fries order but no salt, please."},
    {"Fast Fries", "One Fries order with salt, please.", {salt}},
    {.title = "Thick Cut Fries", .line = "One Fries order with normal salt, please.", .wants = {salt}, .number = 11},
    {"Thick Cut Sea Fries", "One Fries order with sea salt, please.", {sea_salt}},
    {"Thick Cut Lite Fries", "One Fries order with no salt, please."},
    {.title = "Sweet Potato Fries", .line = "One Sweet Potato Fries with salt, please.", .wants = {salt}, .number = 21},
    {"Sweet Potato Sea Fries", "One Sweet Potato Fries with sea salt, please.", {sea_salt}},
    {"Sweet Potato Mix Fries", "One Sweet Potato Fries with salt and sugar, please.", {salt, sugar}},
    {"Sweetest Potato Fries", "One Sweet Potato Fries with just sugar, please.", {sugar}},
};
// clang-format on

constexpr Task tasks[] = {
    {.type = 7, .card = {INSTfriedboxS, {1015, 258}}, .ends = {1, in_the_bowl}, .quiet = true, .cloud = sugar_cloud}};
constexpr Choice choices[] = {{1, 3, BARfries1_FRYS_S}, {11, 13, BARfries2_FRYS_S}, {21, 24, BARfries3_FRYS_S}};
constexpr Heap heaps[] = {{F_FRYS_item1rawS, F_FRYS_item1doneS},
                          {F_FRYS_item2rawS, F_FRYS_item2doneS},
                          {F_FRYS_item3rawS, F_FRYS_item3doneS}};

const Dish dish{
    .number = 7, .choices = choices, .tasks = tasks, .items = items, .recipes = recipes, .date = Mark::booked};
const Frying frying{dish, 1.3, 1.3, heaps};
}  // namespace fries

FRYS_barO::FRYS_barO() : Fryer(fries::frying) {}

namespace fried_chicken {
constexpr Item items[] = {basket_item, bowl_item};
constexpr Recipe recipes[] = {
    {"Greasy Fried Chicken", "One Fried Chicken order, please."},
    {"Delicious Golden Chicken", "One Fried Chicken order, please."},
};
constexpr Task tasks[] = {
    {.type = 5, .frame = Frame::small, .card = {INSTfriedboxS, {1015, 320}}, .ends = {1, in_the_bowl}, .quiet = true}};
constexpr Choice choices[] = {{1, 1, BARfriedchk_FCHK_S}, {2, 2, BARfriedchk_FCHK_S}};
// Both levels look alike, but level 2 reads heaps[1], so the pair has to stand here twice.
constexpr Heap heaps[] = {{F_FCHK_itemrawS, F_FCHK_itemdoneS}, {F_FCHK_itemrawS, F_FCHK_itemdoneS}};

const Dish dish{.number = 5, .choices = choices, .tasks = tasks, .items = items, .recipes = recipes};
// At 1.1 a step, 91 steps give 100.1, for which judge() adds nothing, and 136 give 149.6, for
// which it adds 10.
const Frying frying{dish, 1.1, 1.1, heaps};
}  // namespace fried_chicken

FCHK_barO::FCHK_barO() : Fryer(fried_chicken::frying) {}
