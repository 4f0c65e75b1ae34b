/*
 * Cooks bananas in a skillet where the time of each step counts. put() sets the alarms going:
 * butter and sugar together start the heat, and the flambe starts the flames. alarm6() marks the
 * pan as hot through LsmokeCKvar, which put() and lay() read to tell whether the bananas came too
 * early. Both alarms set themselves again until the order is no longer open.
 */
#include "foods/bananas_foster.h"

#include "engine/sound.h"
#include "stations/effects.h"

namespace {
using namespace bananas_foster;

const Known<BFOS_barO> known{"BFOS_barO", station::bananas_foster};

// Bits for the rules that count by group: one item of the fruit group for the task's ending, one
// of the spirit group before the flambe.
enum : unsigned { fruit = 1, spirit = 2 };
constexpr Effect hiss{.sound = SBARgrillfadeSND};

// clang-format off
constexpr Item items[] = {
    {.is = rum, .button = {4, IGPbananasrumS, 974, 250}, .star = 3, .clicks = false, .groups = spirit, .layer = F_BFOS_rumS, .place = {518, 328, 1.33}, .effect = hiss},
    {.is = brown_sugar, .button = {2, IGPbananassugarS, 889, 250}, .layer = F_BFOS_brownsugarS, .place = {515, 346, 1.33}, .effect = hiss},
    {.is = butter, .button = {1, IGPbutterS, 889, 160}, .layer = F_BFOS_butterS, .place = {515, 346}, .effect = hiss},
    {.is = bananas, .button = {3, IGPbananasS, 974, 160}, .groups = fruit, .layer = F_BFOS_bananasS, .place = {515, 338, 1.33}, .effect = hiss},
    {.is = flambe, .button = {5, IGPbananaflambeS, 974, 340}, .star = 3, .clicks = false, .after = {1, spirit}, .effect = hiss},
};

// The second recipe needs rum and flambe, both from three stars on, so the choices reach it from
// the third entry.
constexpr Recipe recipes[] = {
    {"Bananas Foster", "One delicious dish, please. Be sure to wait for the pan to#get hot w/butter and sugar before placing the bananas!", {butter, brown_sugar, bananas}},
    {"Bananas Foster Flambe", "One delicious dish flambe, please. Be sure to wait for the pan#to get hot w/butter and sugar before placing the bananas!", {butter, brown_sugar, bananas, rum, flambe}},
};
// clang-format on

constexpr Picture stove[] = {{FsteelbaseS, {520, 430, 1.3}}, {F_BFOS_skilletS, {515, 350, 1.33}}};
constexpr Task tasks[] = {{.frame = Frame::small, .hint = taptickettocookS, .ends = {1, fruit}, .behind = stove}};
constexpr Choice choices[] = {
    {1, 1, BARbananaf_BFOS_S}, {1, 1, BARbananaf_BFOS_S}, {1, 2, BARbananaf_BFOS_S}, {1, 2, BARbananaf_BFOS_S}};

const Dish skillets{.number = food::bananas_foster,
                    .choices = choices,
                    .tasks = tasks,
                    .items = items,
                    .recipes = recipes,
                    .cooking = {.after = 1, .tick = 10, .penalty = 10, .sound = SBARpancookSND},
                    .judged = Judged::exact,
                    .weight = 5,
                    .touch_only = true,
                    .tip = Tip::big,
                    .trash = 1,
                    .dishes = 1,
                    .rats = 1,
                    .vip = Mark::shown,
                    .counted_at_bar = true,
                    .empty_page = true};

template <class Puff>
void rise_from_the_pan(int count) {
  // Spread at random over 200 pixels from x 420, all at the same height.
  for (int i = 0; i < count; ++i) create<Puff>(420 + random(200), 335);
}
}  // namespace

BFOS_barO::BFOS_barO() : Order(skillets) {}

// Butter and sugar need a moment before the pan is hot enough for the bananas.
void BFOS_barO::put(int item, By by) {
  Order::put(item, by);
  const bool heats = on(butter) && on(brown_sugar);
  // True with whichever of the two comes second; the pan is then hot after 60 frames.
  if ((item == butter || item == brown_sugar) && heats) alarm[6] = 60;
  // Bananas in a cold pan cost the full weight of 5 at once, as judge() doesn't look at them.
  if (item == bananas && !LsmokeCKvar) Lstrikecountvar = dish.weight;
  if (item == rum) play(SwineshakeSND);
  if (item == flambe) {
    play(SflamefireSND);
    alarm[4] = 1;
  }
}

// Butter and sugar are judged by the heat of the pan.
int BFOS_barO::judge() const {
  // Without a recipe nothing counts as wrong.
  const auto is_wrong = [this](int item) { return recipe() && on(item) != wanted(item); };
  // Each mistake costs the weight: rum without the wanted flame gives 5, both missing gives 10.
  return dish.weight * (is_wrong(rum) + is_wrong(flambe));
}

void BFOS_barO::lay(Layer layer) {
  // The layer came by value, so the raw picture changes this copy and not the item table.
  if (layer.item == bananas && !LsmokeCKvar) layer.picture = F_BFOS_rawbananasS;
  if (layer.item == rum) layer.bounce.offset = 0;
  Order::lay(layer);
}

void BFOS_barO::alarm6() {
  // Returning before the alarm is set again is what ends the smoke.
  if (!is_open()) return;
  LsmokeCKvar = true;
  // The first call heats the pan; later ones just repeat the smoke, at least 6 frames apart.
  alarm[6] = 6 + random(6);
  rise_from_the_pan<GFXflambesmokeO>(2);
  if (on(flambe)) rise_from_the_pan<GFXflambeflameO>(1);
}

void BFOS_barO::alarm4() {
  if (!is_open()) return;
  // Two flames every four frames, on top of the single one that comes with the smoke.
  alarm[4] = 4;
  rise_from_the_pan<GFXflambeflameO>(2);
}
