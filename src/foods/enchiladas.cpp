/*
 * Runs the enchilada stack, where each tortilla is warmed in the skillet, moved to the plate and
 * topped, up to three times, before the garnishes go on. Putting a tortilla in the skillet clears
 * LtortcookedCKvar and sets alarm 2, which marks it as done. put(), lay() and the smoke all read
 * that flag, so a tortilla moved too early costs a strike and looks raw. Alarm 4 keeps itself
 * going and makes the smoke.
 */
#include "foods/enchiladas.h"

#include "stations/effects.h"

namespace {
using namespace enchiladas;

const Known<ENCH_barO> known{"ENCH_barO", station::enchiladas};

enum : unsigned { stacked = 1, garnish = 2 };
// The first garnish closes the skillet: no more warming, tortillas or toppings after it. In turn,
// garnishes and toppings wait for the first tortilla on the plate.
constexpr Amount open_skillet{1, garnish}, begun{1, stacked};
// The depth of -1 also keeps the warming tortilla first in layers, where alarm2() changes its
// picture, and leaves the top of the stack last, where takes() looks for it.
constexpr Place skillet{420, 295, 1, -1}, plate{605, 445};  // what warms lies under the stack
constexpr int most_tortillas = 3;

// clang-format off
constexpr Item items[] = {
    {.is = warming, .touch = {305, 255, 535, 345}, .tool = true, .below = open_skillet, .layer = F_ENCH_rawS, .place = skillet, .effect = {.sound = SBARgrillfadeSND}},
    {.is = tortilla, .touch = {472, 350, 738, 497}, .most = most_tortillas, .groups = stacked, .below = open_skillet, .uses = warming, .layer = F_ENCH_cookedplateS},
    {.is = toppings, .button = {1, IGPenchiladatopS, 889, 390}, .most = most_tortillas, .below = open_skillet, .after = begun, .layer = F_ENCH_toppingsS},
    {.is = chives, .button = {2, IGPchivesS, 889, 480}, .groups = garnish, .after = begun, .layer = F_ENCH_chivesS},
    {.is = egg, .button = {3, IGPeggsS, 974, 390}, .groups = garnish, .after = begun, .layer = F_ENCH_eggS},
    {.is = onions, .button = {4, IGPwhiteonionsS, 974, 480}, .star = 2, .groups = garnish, .after = begun, .layer = F_ENCH_onionsS},
};

// Each tortilla brings its own toppings: stack(2, {chives}) wants tortilla, toppings, tortilla,
// toppings and chives, two of each but the chives.
constexpr Wants stack(int tortillas, std::initializer_list<int> garnishes) {
  Wants wants;
  for (int i = 0; i < tortillas; ++i) wants.add(tortilla), wants.add(toppings);
  for (int item : garnishes) wants.add(item);
  return wants;
}
constexpr Recipe recipes[] = {
    {"Junior Stack", "A Single Stack with Chives on top#(Be sure to add toppings to each tortilla!)", stack(1, {chives})},
    {"Double Stack", "Two Stacks with Chives on top#(Be sure to add toppings to each tortilla!)", stack(2, {chives})},
    {"Triple w/Egg", "Triple Stack with Chives and an Egg on top#(Be sure to add toppings to each tortilla!)", stack(3, {chives, egg})},
    {"Triple Stack", "Three Stacks with Chives on top#(Be sure to add toppings to each tortilla!)", stack(3, {chives})},
    {"Triple w/Onion", "Triple Stack with Chives and Onions on top#(Be sure to add toppings to each tortilla!)", stack(3, {chives, onions})},
    {"Triple Works", "Triple Stack with everything on it, please.#(Be sure to add toppings to each tortilla!)", stack(3, {chives, egg, onions})},
    {"Junior w/Onion", "Single Stack with Chives and Onions on top#(Be sure to add toppings to each tortilla!)", stack(1, {chives, onions})},
    {"Double Onion", "Double Stack with Chives and Onions on top#(Be sure to add toppings to each tortilla!)", stack(2, {chives, onions})},
    {"Double Works", "Double Stack with everything on it, please.#(Be sure to add toppings to each tortilla!)", stack(2, {chives, egg, onions})},
};
// clang-format on

constexpr Picture counter[] = {{F_ENCH_tortskilletS, {420, 300, 1.33}}, {F_ENCH_plateS, {605, 445, 1.25}}};
// Nine places, each 12 higher than the one before, from 444 up to 348. That is enough for the
// fullest recipe: three tortillas, three toppings and three garnishes.
constexpr auto layers_of_the_stack = places_in_a_row<9>({605, 444}, {0, -12});
constexpr Task tasks[] = {{.frame = Frame::small,
                           .card = {INSTenchiladaboxS, {1015, 310}},
                           .ends = begun,
                           .behind = counter,
                           .slots = layers_of_the_stack}};
// Onions need two stars, and the first four recipes do without them; the fifth is the first to ask
// for them.
constexpr Choice choices[] = {{1, 4, BARenchilada_ENCH_S}, {1, 7, BARenchilada_ENCH_S}, {1, 9, BARenchilada_ENCH_S}};

const Dish stacks{.number = food::enchiladas,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .judged = Judged::exact,
                  .touch_only = true,
                  .tip = Tip::small,
                  .trash = 2.5,
                  .dishes = 2.5,
                  .rats = 2.5};
}  // namespace

ENCH_barO::ENCH_barO() : Order(stacks) {}

void ENCH_barO::created() {
  Order::created();
  // Starts the chain of alarm 4, which afterwards sets itself again.
  alarm[4] = 5;
}

// Toppings lie straight on a tortilla, and three tortillas are enough for everybody.
bool ENCH_barO::takes(int item, By by) const {
  // Has to come first: it holds toppings back until a tortilla is on the plate, so that
  // layers.back() below has a layer to read.
  if (!Order::takes(item, by)) return false;
  if (item == warming) return on(tortilla) < most_tortillas;
  // Toppings on toppings are refused, because the last layer is then no longer a tortilla.
  return item != toppings || layers.back().item == tortilla;
}

void ENCH_barO::put(int item, By by) {
  // Moving a tortilla before alarm 2 has gone off costs a strike, but it still goes on the plate.
  if (item == tortilla && !LtortcookedCKvar) ++Lstrikecountvar;
  Order::put(item, by);
  if (item != warming) return;
  // The tortilla before may have left this true; without the reset the new one would count as done
  // at once.
  LtortcookedCKvar = false;
  alarm[2] = 22;
}

void ENCH_barO::lay(Layer layer) {
  // Keeps an underdone tortilla looking raw on the plate too, matching the strike from put().
  if (layer.item == tortilla && !LtortcookedCKvar) layer.picture = F_ENCH_rawS;
  Order::lay(layer);
}

void ENCH_barO::alarm2() {
  // Set even if the skillet is empty by now. That does no harm to the smoke, as is_warm() also
  // asks whether a tortilla can be taken.
  LtortcookedCKvar = true;
  if (!accepts(tortilla, By::touch)) return;  // it has been taken out, or is not wanted any more
  layers.front().picture = F_ENCH_cookedskilletS;
  smoke(4);
}

void ENCH_barO::alarm4() {
  // Set again before the test, so the chain goes on while nothing is warm, and smoke starts by
  // itself when a tortilla is done.
  alarm[4] = 4 + random(6);
  if (is_warm()) smoke(1);
}

void ENCH_barO::smoke(int puffs) const {
  // Spreads the puffs from 370 to 470 across, around the middle of the skillet at 420.
  for (int i = 0; i < puffs; ++i) create<GFXflambesmokeO>(370 + random(100), 280);
}

void ENCH_barO::draw_work(Canvas& canvas) {
  Order::draw_work(canvas);
  // The hints follow the work: first to the skillet while a tortilla can go in, then to the plate
  // when one is done.
  if (accepts(warming, By::touch)) draw_tap_hint(canvas, {420, 300});
  if (is_warm()) draw_tap_hint(canvas, {plate.x, plate.y});
}
