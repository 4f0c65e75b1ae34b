/*
 * Plays the wine order: the player changes the bottle until it matches the recipe, then pulls the
 * cork in jerks. Two numbers carry the state: LwineCKvar, counted from 1, and LcorkforceCKvar,
 * which starts at 0 and means an open bottle above 350. put() moves both, takes() allows a new
 * bottle only before the first pull, and judge() compares the bottle with the recipe.
 */
#include "foods/wine.h"

#include "core/foods.h"
#include "core/mode.h"
#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
using namespace wine;

const Known<WINE_barO> known{"WINE_barO", station::wine};

constexpr Item items[] = {
    {.is = bottle,
     .key = 'W',
     .touch = {400, 225, 570, 512},
     .star = 2,
     .most = 0,
     .tool = true,
     .clicks = false,
     .effect = {.sound = SwineshakeSND}},
    {.is = cork, .key = Key::up, .touch = {455, 54, 585, 180}, .most = 0, .tool = true, .clicks = false}};

constexpr Recipe recipes[] = {{"Le Cheap Valu-Wine", "A bottle of your cheapest wine, please."},
                              {"Casu Marzu", "A bottle of Casu Marzu Aged Cheese wine, please."},
                              {"Serpent Beard", "A bottle of Serpent Beard, please."},
                              {"Elk", "A bottle of Elk wine, please."},
                              {"Deckard Vineyards", "A bottle of Deckard Vineyards wine, please."}};
constexpr Choice choices[] = {{1, 1, BARwine1_WINE_S},
                              {1, 2, BARwine2_WINE_S},
                              {1, 3, BARwine3_WINE_S},
                              {1, 4, BARwine4_WINE_S},
                              {1, 5, BARwine5_WINE_S}};
// Looked up with LwineCKvar - 1, so the rows must stay in the order of the recipes.
constexpr struct {
  Sprite label;
  Colour glass;
} bottles[] = {{F_WINE_label1S, white},
               {F_WINE_label2S, rgb(128, 0, 255)},
               {F_WINE_label3S, rgb(70, 70, 255)},
               {F_WINE_label4S, rgb(192, 192, 192)},
               {F_WINE_label5S, rgb(0, 195, 0)}};

// What is heard once the cork is further out than this.
constexpr struct {
  double force;
  Sound sound;
} squeaks[] = {{0, Scork1SND}, {100, Scork2SND}, {200, Scork1SND}, {300, Scork2SND}, {350, ScorkpopSND}};

constexpr Task tasks[] = {{.frame = Frame::small, .card = {INSTwineboxS, {1015, 320}}}};

const Dish wines{
    .number = food::wine, .choices = choices, .tasks = tasks, .items = items, .recipes = recipes, .tip = Tip::small};
}  // namespace

WINE_barO::WINE_barO() : Order(wines) {}

// It costs what that wine does, whatever else the cellar holds.
void WINE_barO::created() {
  Order::created();
  if (is_for_real()) Lmypricevar = food.level(int(Lrecipevar))->menu_price;
}

void WINE_barO::step() {
  Order::step();
  // Once out, the cork flies on by itself: 400 more force lifts it 40 pixels in draw_work(). It
  // stops growing at 80000.
  if (is_open() && is_uncorked() && LcorkforceCKvar < 80000) LcorkforceCKvar += 400;
}

bool WINE_barO::takes(int item, By by) const {
  // By key the ticket also goes with the cork still in, which judge() then counts with 10.
  if (item == ticket) return is_uncorked() || by == By::key;
  return Order::takes(item, by) && (item == bottle ? LcorkforceCKvar == 0 : !is_uncorked());
}

void WINE_barO::put(int item, By by) {
  Order::put(item, by);
  // Goes round from 1 to star_level(): at 3 the bottles come as 1, 2, 3, 1.
  if (item == bottle) LwineCKvar = int(LwineCKvar) % star_level() + 1;
  if (item == cork) pull(by == By::touch ? 25 + pick(15) : 10 + pick(10));
}

void WINE_barO::pull(double force) {
  const double before = LcorkforceCKvar;
  LcorkforceCKvar += force;
  // A sound is heard once, when the force passes its mark. A pull from 90 to 120 passes 100 and
  // plays Scork2SND; the first pull starts at 0 and so passes the mark 0.
  for (const auto& squeak : squeaks)
    if (before <= squeak.force && LcorkforceCKvar > squeak.force) play(squeak.sound);
}

int WINE_barO::judge() const { return (is_uncorked() ? 0 : 10) + (LwineCKvar == Lrecipevar ? 0 : 10); }

// The bottle leans in the cooler: places on it count from the cork.
void WINE_barO::draw_work(Canvas& canvas) {
  const auto& [label, glass] = bottles[int(LwineCKvar) - 1];
  // The sideways step of 0.13 for each pixel down follows the lean of 7.4 degrees. The label, 288
  // down, comes to x 482.56 and y 416.
  const auto draw = [&](Sprite sprite, double down, Colour colour = white) {
    canvas.draw(sprite, {520 - 0.13 * down, 128 + down}, {.scale = 1.1, .angle = -7.4, .colour = colour});
  };
  if (accepts(cork, By::touch)) draw_tap_hint(canvas, {522, 94});
  draw(F_WINE_corkS, -0.1 * LcorkforceCKvar);
  draw(F_WINE_winebottleS, 213, glass);
  draw(F_WINE_shineS, 213);
  draw(label, 288);
  canvas.draw(F_WINE_coolerS, {485, 568});
  if (accepts(bottle, By::touch)) draw_tap_hint(canvas, {499, 268});
}
