/*
 * Runs the soda fountain, where one cup is resized and moved from tap to tap until something goes
 * into it. The tables above the methods describe items, recipes and cups, and drinks hands them to
 * Order. Input arrives in put(), which lets Order book the item and then changes the size, moves
 * the cup or starts an animation. step() winds these animations down frame by frame, while area()
 * and the drawing work out their places from the same size, tap and lift. judge() reads size and
 * tap as they stand at the end.
 */
#include "foods/soda.h"

#include <algorithm>

#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/effects.h"

namespace {
using namespace soda;

// The name is a string of its own, so renaming the struct does not change it.
const Known<SODA_barO> known{"SODA_barO", station::soda};

// These are bits, not counts: pour carries both as 1 | 2 = 3, so a further group would have to be
// 4.
enum : unsigned { settles_size = 1, settles_flavor = 2 };

// The taps hang in a row, to the right of the bars of the orders that wait.
constexpr double first_tap = 350, apart = 100;
// Cola hangs at 350, tea at 450 and diet, the fifth, at 750. Touch boxes, cup and drawing all take
// their x from here and so stay in line.
constexpr double tap_x(int tap) { return first_tap + apart * (tap - cola); }

constexpr Item flavor(int tap, Colour drink) {
  // Each box reaches half the spacing to either side, so neighbours meet without a gap: cola's
  // runs from 300 to 400, tea's from 400 to 500. A tap can be chosen again and again until pour
  // puts the one item into settles_flavor.
  return {.is = tap,
          .touch = {tap_x(tap) - apart / 2, 120, tap_x(tap) + apart / 2, 240},
          .most = 0,
          .tool = true,
          .clicks = false,
          .below = {1, settles_flavor},
          .effect = {.colour = drink}};
}
constexpr Item arrow(int way, int key) {
  return {.is = way, .key = key, .most = 0, .tool = true, .clicks = false, .below = {1, settles_flavor}};
}

// clang-format off
constexpr Item items[] = {
    {.is = cup, .key = Key::up, .most = 0, .tool = true, .clicks = false, .below = {1, settles_size},
     .effect = {.sound = SsodacupsizeSND}},
    flavor(cola, rgb(94, 46, 22)), flavor(tea, rgb(222, 140, 30)), flavor(grape, rgb(138, 78, 200)),
    flavor(water, rgb(110, 200, 240)), flavor(diet, rgb(126, 82, 60)),
    arrow(to_the_right, Key::right), arrow(to_the_left, Key::left),
    {.is = blast, .button = {1, IGPsodaflavorblastS, 889, 488}, .key = 'F', .star = 2, .clicks = false, .groups = settles_size, .effect = {.sound = SsodaflavorblstSND}},
    {.is = ice, .button = {2, IGPsodaiceS, 974, 488}, .key = 'I', .clicks = false, .groups = settles_size},
    {.is = pour, .button = {3, IGPpourdrinkS, 974, 578}, .key = Key::down, .clicks = false, .groups = settles_size | settles_flavor, .effect = {.sound = SsodapourSND}},
};

// The size is the number of times cup is listed: two make a medium, which judge() compares with
// LsodasizeCKvar. The order of the rows matters as well, since choices goes by position.
constexpr Recipe recipes[] = {
    {"Small Cola", "A Small Cola with Ice, please.", {cup, cola, ice, pour}},
    {"Small Grape", "A Small Grape with Ice, please.", {cup, grape, ice, pour}},
    {"Small Diet", "A Small Diet with Ice, please.", {cup, diet, ice, pour}},
    {"Small Cola (no ice)", "A Small Cola with no Ice, please.", {cup, cola, pour}},
    {"Small Water", "A Small Water with Ice, please.", {cup, water, ice, pour}},
    {"Small Tea", "A Small Tea with Ice, please.", {cup, tea, ice, pour}},
    {"Medium Cola", "A Medium Cola with Ice, please.", {cup, cup, cola, ice, pour}},
    {"Medium Grape", "A Medium Grape with Ice, please.", {cup, cup, grape, ice, pour}},
    {"Medium Diet", "A Medium Diet with Ice, please.", {cup, cup, diet, ice, pour}},
    {"Medium Cola (no ice)", "A Medium Cola with no Ice, please.", {cup, cup, cola, pour}},
    {"Medium Water", "A Medium Water with Ice, please.", {cup, cup, water, ice, pour}},
    {"Medium Tea", "A Medium Tea with Ice, please.", {cup, cup, tea, ice, pour}},
    {"Large Cola", "A Large Cola with Ice, please.", {cup, cup, cup, cola, ice, pour}},
    {"Large Grape", "A Large Grape with Ice, please.", {cup, cup, cup, grape, ice, pour}},
    {"Large Diet", "A Large Diet with Ice, please.", {cup, cup, cup, diet, ice, pour}},
    {"Large Cola (no ice)", "A Large Cola with no Ice, please.", {cup, cup, cup, cola, pour}},
    {"Large Water", "A Large Water with Ice, please.", {cup, cup, cup, water, ice, pour}},
    {"Large Tea", "A Large Tea with Ice, please.", {cup, cup, cup, tea, ice, pour}},
    // from two stars on
    {"Jumbo Cola", "A Jumbo Cola with Ice, please.", {cup, cup, cup, cup, cola, ice, pour}},
    {"Jumbo Grape", "A Jumbo Grape with Ice, please.", {cup, cup, cup, cup, grape, ice, pour}},
    {"Jumbo Diet", "A Jumbo Diet with Ice, please.", {cup, cup, cup, cup, diet, ice, pour}},
    {"Jumbo Cola (no ice)", "A Jumbo Cola with no Ice, please.", {cup, cup, cup, cup, cola, pour}},
    {"Jumbo Water", "A Jumbo Water with Ice, please.", {cup, cup, cup, cup, water, ice, pour}},
    {"Jumbo Tea", "A Jumbo Tea with Ice, please.", {cup, cup, cup, cup, tea, ice, pour}},
    {"Jumbo Cola w/Flavor Blast", "A Jumbo Cola with Ice and Flavor Blast, please.", {cup, cup, cup, cup, cola, blast, ice, pour}},
    {"Jumbo Grape w/Flavor Blast", "A Jumbo Grape with Ice and Flavor Blast, please.", {cup, cup, cup, cup, grape, blast, ice, pour}},
    {"Jumbo Diet w/Flavor Blast", "A Jumbo Diet with Ice and Flavor Blast, please.", {cup, cup, cup, cup, diet, blast, ice, pour}},
    {"Jumbo Cola (no ice) w/FB", "A Jumbo Cola with no Ice and Flavor Blast, please.", {cup, cup, cup, cup, cola, blast, pour}},
    {"Jumbo Water w/Flavor Blast", "A Jumbo Water with Ice and Flavor Blast, please.", {cup, cup, cup, cup, water, blast, ice, pour}},
    {"Jumbo Tea w/Flavor Blast", "A Jumbo Tea with Ice and Flavor Blast, please.", {cup, cup, cup, cup, tea, blast, ice, pour}},
    {"Small Cola w/Flavor Blast", "A Small Cola with Ice and Flavor Blast, please.", {cup, cola, blast, ice, pour}},
    {"Small Grape w/Flavor Blast", "A Small Grape with Ice and Flavor Blast, please.", {cup, grape, blast, ice, pour}},
    {"Small Diet w/Flavor Blast", "A Small Diet with Ice and Flavor Blast, please.", {cup, diet, blast, ice, pour}},
    {"Small Cola (no ice) w/FB", "A Small Cola with no Ice and Flavor Blast, please.", {cup, cola, blast, pour}},
    {"Small Water w/Flavor Blast", "A Small Water with Ice and Flavor Blast, please.", {cup, water, blast, ice, pour}},
    {"Small Tea w/Flavor Blast", "A Small Tea with Ice and Flavor Blast, please.", {cup, tea, blast, ice, pour}},
    {"Medium Cola w/Flavor Blast", "A Medium Cola with Ice and Flavor Blast, please.", {cup, cup, cola, blast, ice, pour}},
    {"Medium Grape w/FB", "A Medium Grape with Ice and Flavor Blast, please.", {cup, cup, grape, blast, ice, pour}},
    {"Medium Diet w/Flavor Blast", "A Medium Diet with Ice and Flavor Blast, please.", {cup, cup, diet, blast, ice, pour}},
    {"Large Cola w/Flavor Blast", "A Large Cola with Ice and Flavor Blast, please.", {cup, cup, cup, cola, blast, ice, pour}},
    {"Large Grape w/Flavor Blast", "A Large Grape with Ice and Flavor Blast, please.", {cup, cup, cup, grape, blast, ice, pour}},
    {"Large Diet w/Flavor Blast", "A Large Diet with Ice and Flavor Blast, please.", {cup, cup, cup, diet, blast, ice, pour}},
};
// clang-format on

constexpr Task tasks[] = {{.card = {INSTsodaboxS, {1015, 258}}, .ends = {1, settles_flavor}}};
// One star draws from the first 18 recipes, which need neither jumbo cup nor flavor blast; two
// stars open all 42. Adding or moving a recipe means checking these bounds.
constexpr Choice choices[] = {{1, 18, BARsoda1_SODA_S}, {1, 42, BARsoda2_SODA_S}};

// Looked up with LsodasizeCKvar - 1, so the rows have to run from small to jumbo.
constexpr struct {
  Sprite sprite;
  double brim, width;  // the brim counts from its foot
} cups[] = {{F_SODA_cupsmallS, 122, 98},
            {F_SODA_cupmediumS, 154, 114},
            {F_SODA_cuplargeS, 190, 132},
            {F_SODA_cupjumboS, 218, 154}};

const Dish drinks{.number = food::soda,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .judged = Judged::exact,
                  .trash = 2.5,
                  .rats = 0.5};
}  // namespace

SODA_barO::SODA_barO() : Order(drinks) {}

void SODA_barO::step() {
  Order::step();
  // At half a pixel a frame the rise of 5 takes ten frames, and min() then holds the cup at its
  // top.
  lift_.height = std::min(lift_.height + 0.5, lift_.top);
  // After hold_under() has set it to 0, the cup is back in five frames.
  if (is_open() && LTcupalphavar < 1) LTcupalphavar += 0.2;
  if (ice_ > 0) ice_ -= 0.1;
  if (blast_ > 0) blast_ -= 0.1;
  if (on(pour) > 0) ++flow_;
}

// The cup has no fixed place, so its box follows size, tap and lift. A small cup at the first tap,
// not lifted, gives 301 to 399 across and 363 to 525 down.
Box SODA_barO::area(int item) const {
  if (item != cup) return Order::area(item);
  const auto& [sprite, brim, width] = cups[int(LsodasizeCKvar) - 1];
  const auto [x, foot] = cup_foot();
  return {x - width / 2, foot - brim - 15, x + width / 2, foot + 25};
}

// Height counts upward but y grows downward, hence the minus: a lift of 5 puts the foot at 495.
Point SODA_barO::cup_foot() const { return {tap_x(tap()), 500 - lift_.height}; }

void SODA_barO::put(int item, By by) {
  Order::put(item, by);
  const int flavor = int(LsodaflavorCKvar);
  // Goes on to the next size and wraps. With star_level() 1 the sizes run 1, 2, 3, 1; with 2 the
  // jumbo joins in, as 3 % 4 + 1 = 4 and 4 % 4 + 1 = 1.
  if (item == cup) LsodasizeCKvar = int(LsodasizeCKvar) % (star_level() + 2) + 1;
  if (item >= cola && item <= diet) hold_under(item - cola + 1);
  // Flavors count from 1, so the remainder is taken before the 1 is added: 4 goes to 5, and 5
  // comes round to 1.
  if (item == to_the_right) hold_under(flavor % 5 + 1, flavor == 5);
  // Adding 3 instead of taking away 2 keeps the remainder from turning negative: 1 gives 4 % 5 + 1
  // = 5, and 3 gives 6 % 5 + 1 = 2.
  if (item == to_the_left) hold_under((flavor + 3) % 5 + 1, flavor == 1);
  if (item == blast) blast_ = 1.5;
  if (item == ice) {
    ice_ = 1.5;
    play(on(pour) > 0 ? SsodaiceliquidSND : SsodaiceSND);
  }
  if (item == pour) fizz();
}

// The bubbles start level with the brim and keep clear of the cup's sides: for a small cup they
// spread over 98 - 40 = 58.
void SODA_barO::fizz() const {
  const auto& [sprite, brim, width] = cups[int(LsodasizeCKvar) - 1];
  const auto [x, foot] = cup_foot();
  const double inside = width - 40;
  for (int i = 0; i < 4; ++i) create<GFXsodabubblesO>(x - inside / 2 + random(inside), foot - brim);
}

// Choosing the tap already in use makes no sound, yet fade and lift start afresh. After a wrap the
// cup begins 5 below its normal height and ends on it; otherwise it begins there and ends 5 above.
void SODA_barO::hold_under(double flavor, bool comes_round) {
  if (flavor != LsodaflavorCKvar) play(SsodaslideSND);
  LsodaflavorCKvar = flavor;
  LTcupalphavar = 0;
  lift_ = comes_round ? Lift{-5, 0} : Lift{0, 5};
}

// Size and tap add one fault each to those Order finds. If a medium tea is wanted, a small cup
// under the cola tap adds 2.
int SODA_barO::judge() const {
  return Order::judge() + (wanted(cup) == LsodasizeCKvar ? 0 : 1) + (wanted(tap()) ? 0 : 1);
}

void SODA_barO::draw_base(Canvas& canvas) { canvas.draw(F_SODA_sodafountainS, {562, 322}); }

void SODA_barO::draw_work(Canvas& canvas) {
  const auto& [sprite, brim, width] = cups[int(LsodasizeCKvar) - 1];
  const auto [x, foot] = cup_foot();
  // The flavor blast stands to the right of the cup, except at the last tap, where it goes left,
  // to 750 - 86 = 664.
  const double beside = LsodaflavorCKvar < 5 ? 86 : -86;
  for (int one = cola; one <= diet; ++one) {
    canvas.draw(F_SODA_tapS, {tap_x(one), 183}, {.picture = one - cola});
    if (one != tap() && accepts(one, By::touch)) draw_tap_hint(canvas, {tap_x(one), 226}, 0.6);
  }
  // The ice falls as it fades, from 268 at 1.5 to 418 at 0, and the cup, drawn later, goes over
  // it.
  canvas.draw(F_SODA_iceS, {x, 268 + 100 * (1.5 - ice_)}, {.opacity = ice_});
  // The pump sinks from 472 to 522 while blast_ drops from 1.5 to 1; below that max() keeps it in
  // place and it just fades.
  canvas.draw(F_SODA_pumpS, {x, 522 - std::max(0.0, 100 * (blast_ - 1))}, {.opacity = blast_});
  canvas.draw(F_SODA_flvblastS, {x + beside, 380}, {.opacity = blast_});
  canvas.draw(sprite, {x, foot}, {.opacity = LTcupalphavar});
  const double inside = width - 20;
  draw_drink(canvas, {x, 234}, {x, foot - brim + 1}, {inside, 0.13 * inside}, flow_, items[tap()].effect.colour);
  if (accepts(cup, By::touch)) draw_tap_hint(canvas, {x, foot - 6}, 0.6);
}
