/*
 * Serves coffee, with creamer and up to five sugar cubes that can go in only after the pour.
 * created() draws the number of cubes once, and both wanted() and texts() read it, so the ticket
 * and the judging agree. put() starts the animation of what was added, step() moves it on by the
 * frame, and draw_work() shows it.
 */
#include "foods/coffee.h"

#include "engine/canvas.h"
#include "engine/numbers.h"
#include "stations/effects.h"

namespace {
using namespace coffee;

const Known<COFE_barO> known{"COFE_barO", station::coffee};

enum : unsigned { in_the_cup = 1 };
// One pour opens the creamer and the sugar, and also ends the task.
constexpr Amount poured{1, in_the_cup};

constexpr Effect dissolve{.sound = SsodaiceliquidSND};

constexpr Item items[] = {
    {.is = pour, .button = {1, IGPcoffeepourS, 974, 160}, .groups = in_the_cup, .effect = {.sound = ScoffeepourSND}},
    {.is = creamer, .button = {2, IGPcofcreamerS, 974, 250}, .after = poured, .effect = dissolve},
    {.is = sugar, .button = {3, IGPcofsugarsS, 974, 340}, .most = 5, .after = poured, .effect = dissolve},
};

// Sugar stands here once, only to say that some is wanted; wanted() puts in the number. The two
// texts that end in "with " are completed by texts().
constexpr Recipe recipes[] = {{"Black Coffee", "Just the coffee, please.", {pour}},
                              {"Coffee with Cream", "Coffee with some creamer, please.", {pour, creamer}},
                              {"Coffee with Sugar", "Coffee with ", {pour, sugar}},
                              {"Fully Loaded", "Coffee and creamer with ", {pour, creamer, sugar}}};

constexpr Picture machine[] = {{F_COFE_potS, {520, 280, 1.25}}}, cup[] = {{F_COFE_cupS, {525, 478}}};
constexpr Task tasks[] = {
    {.frame = Frame::small_right, .ends = poured, .quiet = true, .behind = machine, .before = cup}};
constexpr Choice choices[] = {{1, 4, BARcoffee_COFE_S}, {1, 4, BARcoffee_COFE_S}};

const Dish cups{.number = food::coffee,
                .choices = choices,
                .tasks = tasks,
                .items = items,
                .recipes = recipes,
                .judged = Judged::exact,
                .bad_from = 2,
                .touch_only = true,
                .tip = Tip::small,
                .dishes = 1};

// One cube for each place in Ldropvar, which draw_work() reads with the same index. Five is also
// the most sugar an order takes, so the three have to change together.
constexpr struct {
  Sprite cube;
  double angle;
} cubes[] = {
    {F_COFE_sugar1S, 0}, {F_COFE_sugar2S, 0}, {F_COFE_sugar1S, 90}, {F_COFE_sugar2S, 45}, {F_COFE_sugar1S, 270}};
}  // namespace

COFE_barO::COFE_barO() : Order(cups) {}

void COFE_barO::created() {
  Order::created();
  const int drawn = pick(5);
  // A draw of 0 becomes 3, so an order with sugar never asks for none.
  Lrecipesugarvar = drawn ? drawn : 3;
}

int COFE_barO::wanted(int item) const {
  const int wanted = Order::wanted(item);
  // With 4 drawn, a recipe with sugar wants 4 cubes, while a black coffee still wants 0.
  return item == sugar && wanted ? int(Lrecipesugarvar) : wanted;
}

Order::Ticket COFE_barO::texts() const {
  auto ticket = Order::texts();
  // With 3 drawn, "Coffee with " becomes "Coffee with 3 sugars."; with 1 it ends in " sugar."
  if (wanted(sugar)) ticket.line += text_of(Lrecipesugarvar) + (Lrecipesugarvar == 1 ? " sugar." : " sugars.");
  return ticket;
}

void COFE_barO::put(int item, By by) {
  Order::put(item, by);
  if (item == pour) create<GFXgrillsmokewhiteO>(520, 420);
  if (item == creamer) jug_tilt = 0.2, jug_opacity = 2;
  // Order::put() has to come first, as on(sugar) must already count this cube: the first gives
  // index 0, the fifth index 4. The 1 sets the cube falling, because step() leaves those at 0
  // alone.
  if (item == sugar) Ldropvar[std::size_t(on(sugar) - 1)] = 1;
}

void COFE_barO::step() {
  Order::step();
  if (is_open()) jug_tilt += 2;
  if (on(pour) > 0) ++flow_;
  if (jug_opacity > 0) jug_opacity -= 0.1;
  for (double& way : Ldropvar)
    if (way > 0 && way < 190) way += 15;
}

void COFE_barO::draw_work(Canvas& canvas) {
  // Drawn before Order::draw_work(), so that the cubes fall behind the cup. The distance doubles
  // as opacity: 0 hides a cube that is not in yet, and 1 or more shows it.
  for (std::size_t i = 0; i < std::size(cubes); ++i)
    canvas.draw(cubes[i].cube, {525, 298 + Ldropvar[i]}, {.angle = cubes[i].angle, .opacity = Ldropvar[i]});
  Order::draw_work(canvas);
  // The coffee turns light only when the jug has faded out. Its opacity starts at 2 and loses 0.1
  // a frame, which takes about 20 frames.
  const bool has_cream = on(creamer) > 0 && jug_opacity <= 0;
  draw_drink(canvas, {578, 308}, {525, 414}, {148, 11}, flow_, has_cream ? rgb(176, 122, 76) : rgb(92, 50, 28));
  canvas.draw(F_COFE_creamerS, {565, 426}, {.angle = 45 + jug_tilt, .opacity = jug_opacity});
}
