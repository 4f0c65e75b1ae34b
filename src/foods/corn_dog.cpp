/*
 * Describes the corn dog, which needs no cooking, just ketchup, mustard or both. The tables go to
 * Order through one Dish, and Order does the work; only the ticket's title is sometimes changed
 * here.
 */
#include "foods/corn_dog.h"

namespace {
using namespace corn_dog;

const Known<CDOG_barO> known{"CDOG_barO", station::corn_dog};

// Both sauces share this effect and differ only in the colour of the drops.
constexpr Effect squeeze(Colour colour) {
  return {.sound = {Ssqueezebot1SND, Ssqueezebot2SND}, .drops = 3, .colour = colour, .area = {540, 20, 270, 10}};
}

// clang-format off
constexpr Item items[] = {
    {.is = ketchup, .button = {1, IGPketchupS, 974, 160}, .key = 'K',
     .layer = F_CDOG_ketchupS, .place = {550, 270}, .effect = squeeze(red)},
    {.is = mustard, .button = {2, IGPmustardS, 974, 250}, .key = 'M',
     .layer = F_CDOG_mustardS, .place = {550, 270}, .effect = squeeze(yellow)},
};
// clang-format on

constexpr Recipe recipes[] = {
    {"The Classic Corn Dog", "Ketchup and Mustard, please.", {ketchup, mustard}},
    {"The Red Dog", "Just Ketchup, please.", {ketchup}},
    {"The Yellow Dog", "Just Mustard, please.", {mustard}},
};

constexpr Picture basket[] = {
    {FsteelbaseS, {520, 400, 1.3}}, {FpapertrayS, {520, 325, 1.3}}, {F_CDOG_corndogS, {568, 280, 1.33}}};
constexpr Task tasks[] = {{.frame = Frame::small_right, .quiet = true, .behind = basket}};
// A single row covers recipes 1 to 3, the whole list, counted from 1 as in the header.
constexpr Choice choices[] = {{1, 3, BARcorndog_CDOG_S}};

const Dish corn_dogs{.number = food::corn_dog,
                     .choices = choices,
                     .tasks = tasks,
                     .items = items,
                     .recipes = recipes,
                     .trash = 1,
                     .rats = 0.5};
}  // namespace

CDOG_barO::CDOG_barO() : Order(corn_dogs) {}

Order::Ticket CDOG_barO::texts() const {
  auto ticket = Order::texts();
  // Only the title changes; the text and the wanted ketchup stay those of the recipe. The chance
  // was drawn when the order was made, so repeated calls give the same title.
  if (Lrecipevar == the_red_dog && has_rare_title) ticket.title = "The Vellmark";
  return ticket;
}
