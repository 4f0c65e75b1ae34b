/*
 * Describes the lasagna orders, where layers are stacked in a glass tray from the bottom up and
 * then baked. The tables go through trays to Order, which handles the laying. After each layer put
 * shades the whole stack anew, and judge compares what was laid with the recipe place by place,
 * without the base's judging. Order matters here as much as choice.
 */
#include "foods/lasagna.h"

#include <algorithm>

namespace {
using namespace lasagna;

const Known<LSGA_barO> known{"LSGA_barO", station::lasagna};

enum : unsigned { layer = 1 };
constexpr int most_layers = 14;
// Two heights are needed because recipes differ in length: Classic Italian has 12 layers and the
// others 14. If the task ended only at full, a correct Classic could never go to the oven.
constexpr Amount full{most_layers, layer}, high_enough{10, layer};

// The pieces argument limits one ingredient, full the whole stack. The single limits add up to 16,
// so the limit of 14 is still needed.
constexpr Item stock(int item, int pieces, int key, int star, Button button, Sprite picture) {
  return {.is = item,
          .button = button,
          .key = key,
          .star = star,
          .most = pieces,
          .groups = layer,
          .below = full,
          .layer = picture};
}
constexpr Item items[] = {
    stock(sheets, 3, 'P', 1, {1, IGPlasagnapastaS, 889, 338}, F_LSGA_pastaS),
    stock(sauce, 3, 'S', 1, {2, IGPlasagnasauceS, 889, 428}, F_LSGA_sauceS),
    stock(cheese, 3, 'C', 1, {3, IGPlasagnacheeseS, 889, 518}, F_LSGA_cheeseS),
    stock(parmesan, 3, 'R', 1, {4, IGPlasagnaparmesanS, 974, 338}, F_LSGA_parmesanS),
    stock(meat, 2, 'M', 2, {5, IGPlasagnameatS, 974, 428}, F_LSGA_meatS),
    stock(veggies, 2, 'V', 3, {6, IGPlasagnaveggiesS, 974, 518}, F_LSGA_veggiesS),
};

// From the bottom up.
constexpr Recipe recipes[] = {
    {"Classic Italian Lasagna",
     "Layer 1: Pasta, Sauce, Cheese, Parmesan#Repeat that layer two more times, then cook!",
     {sheets, sauce, cheese, parmesan, sheets, sauce, cheese, parmesan, sheets, sauce, cheese, parmesan}},
    {"Meaty Rome Lasagna",
     "Layer 1: Pasta, Sauce, Meat, Cheese, Parmesan.#Repeat that sequence one more time for Layer 2.#"
     "Layer 3: Pasta, Sauce, Cheese, Parmesan. Then cook! ",
     {sheets, sauce, meat, cheese, parmesan, sheets, sauce, meat, cheese, parmesan, sheets, sauce, cheese, parmesan}},
    {"Vegetable Lasagna",
     "Layer 1: Pasta, Sauce, Veggies, Cheese, Parmesan.#Repeat that sequence one more time for Layer 2.#"
     "Layer 3: Pasta, Sauce, Cheese, Parmesan. Then cook! ",
     {sheets, sauce, veggies, cheese, parmesan, sheets, sauce, veggies, cheese, parmesan, sheets, sauce, cheese,
      parmesan}},
    {"Stuffed Piza Lasagna",
     "Layer 1: Pasta, Sauce, Meat, Cheese, Parmesan.#Layer 2: Pasta, Sauce, Veggies, Cheese, Parmesan.#"
     "Layer 3: Pasta, Sauce, Cheese, Parmesan. Then cook! ",
     {sheets, sauce, meat, cheese, parmesan, sheets, sauce, veggies, cheese, parmesan, sheets, sauce, cheese,
      parmesan}},
};

constexpr Picture tray[] = {{F_LSGA_traybackS, {520, 461}}};
// Drawn in front of the layers while tray is drawn behind them, so the food appears to be inside.
constexpr Picture glass[] = {{F_LSGA_trayfrontS, {520, 450}}, {F_LSGA_trayfront2S, {520, 450}}};
// One place for each possible layer, going up by 12: the first is at y 468, the fourteenth at 468
// - 13 * 12 = 312.
constexpr auto stack = places_in_a_row<most_layers>({520, 468}, {0, -12});

// The deeper a layer lies, the darker it is.
constexpr Colour shades[] = {rgb(248, 238, 240), rgb(245, 231, 218), rgb(235, 220, 206), rgb(229, 211, 195),
                             rgb(226, 202, 181), rgb(220, 191, 166), rgb(213, 180, 151), rgb(207, 169, 135),
                             rgb(200, 156, 118), rgb(194, 147, 105), rgb(186, 135, 89),  rgb(181, 126, 77)};

constexpr Task tasks[] = {{.card = {INSTlasagnaboxS, {1015, 258}},
                           .hint = taptickettocookS,
                           .hint_y = 545,
                           .ends = high_enough,
                           .behind = tray,
                           .before = glass,
                           .slots = stack}};
constexpr Choice choices[] = {
    {1, 1, BARlasagna1_LSGA_S}, {1, 2, BARlasagna2_LSGA_S}, {1, 3, BARlasagna3_LSGA_S}, {1, 4, BARlasagna4_LSGA_S}};

const Dish trays{.number = food::lasagna,
                 .choices = choices,
                 .tasks = tasks,
                 .items = items,
                 .recipes = recipes,
                 .cooking = {.after = 1, .sound = SBARovencookSND},
                 .bad_from = 6,
                 .tip = Tip::big,
                 .trash = 2.5,
                 .dishes = 2.5,
                 .rats = 0.5,
                 .date = Mark::booked};
}  // namespace

LSGA_barO::LSGA_barO() : Order(trays) {}

void LSGA_barO::put(int item, By by) {
  Order::put(item, by);
  // Capped at the last index of shades so that a tall stack doesn't read past the table. With
  // three layers newest is 3, and from the bottom up they get shades 3, 2 and 1. From twelve
  // layers on it stays 11, so the bottom layer keeps the darkest shade and layers above the
  // twelfth aren't recoloured.
  const std::size_t newest = std::min(layers.size(), std::size(shades) - 1);
  for (std::size_t i = 0; i <= newest && i < layers.size(); ++i) layers[i].colour = shades[newest - i];
}

// Layer by layer: a wrong one counts twice, a missing one once.
int LSGA_barO::judge() const {
  // Without a recipe there is nothing to compare with, and wants must not be read.
  if (!recipe()) return 0;
  int mistakes = 0;
  for (std::size_t i = 0; i < most_layers; ++i) {
    const bool is_laid = i < laid().size();
    // A place with nothing laid counts as -1, which relies on the recipe's list holding -1 past
    // its end; only so do the last two places of a 12-layer recipe cost nothing. Since places are
    // compared, one slip can be dear: leave the first sauce out of Classic and lay the rest in
    // order, and ten shifted layers cost 20 and the missing last one 1, so 21.
    if ((is_laid ? laid()[i] : -1) != recipe()->wants.order[i]) mistakes += is_laid ? 2 : 1;
  }
  return mistakes;
}
