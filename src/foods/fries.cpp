/*
 * Describes the fries orders in constant tables and leaves the work to the shared Fryer. Items,
 * recipes, task and choices are gathered in orders, orders joins the heaps in basketful, and the
 * constructor hands basketful to the base.
 */
#include "foods/fries.h"

namespace {
using namespace fryer;
using namespace fries;

const Known<FRYS_barO> known{"FRYS_barO", station::fries};

constexpr Item items[] = {
    basket_item,
    bowl_item,
    seasoning(salt, {1, IGPsaltS, 889, 488}, 'A', 1, Ssaltshake2SND),
    seasoning(sea_salt, {2, IGPseasaltS, 974, 488}, 'E', 2, Ssaltshake2SND),
    seasoning(sugar, {3, IGPsugarS, 974, 578}, 'S', 3, Ssaltshake1SND),
};

// clang-format off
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
    {.card = {INSTfriedboxS, {1015, 258}}, .ends = {1, in_the_bowl}, .quiet = true, .cloud = sugar_cloud}};
// First and last recipe number of each choice. Numbering runs on from a recipe that sets its own,
// so Thick Cut Fries at 11 leads to 13 and Sweet Potato Fries at 21 leads to 24; a recipe added to
// a group needs its range widened.
constexpr Choice choices[] = {{1, 3, BARfries1_FRYS_S}, {11, 13, BARfries2_FRYS_S}, {21, 24, BARfries3_FRYS_S}};
constexpr Heap heaps[] = {{F_FRYS_item1rawS, F_FRYS_item1doneS},
                          {F_FRYS_item2rawS, F_FRYS_item2doneS},
                          {F_FRYS_item3rawS, F_FRYS_item3doneS}};

const Dish orders{.number = food::fries,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .date = Mark::booked};
// Has to stay below orders, since objects in one file are built in the order they are written.
const Frying basketful{orders, 1.3, 1.3, heaps};
}  // namespace

FRYS_barO::FRYS_barO() : Fryer(basketful) {}
