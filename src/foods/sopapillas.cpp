/*
 * Describes the sopapilla order as data and leaves the frying to Fryer, which the constructor
 * gives basketful.
 */
#include "foods/sopapillas.h"

namespace {
using namespace fryer;
using namespace sopapillas;

const Known<SOPA_barO> known{"SOPA_barO", station::sopapillas};

constexpr Item items[] = {
    basket_item,
    bowl_item,
    seasoning(sugar, {1, IGPsugarS, 974, 488}, 'S', 1, Ssaltshake1SND),
};

// The first and third recipes are the same, so two of the three positions in choices ask for
// sugar. The lite one lists nothing, so sugar on it is not wanted.
constexpr Recipe recipes[] = {
    {"Delicious Sopapillas", "One Sopapilla order with sugar, please.", {sugar}},
    {"Delicious Lite Sopapillas", "One Sopapilla order but no sugar on top, please."},
    {"Delicious Sopapillas", "One Sopapilla order with sugar, please.", {sugar}},
};
constexpr Task tasks[] = {
    {.card = {INSTfriedboxS, {1015, 258}}, .ends = {1, in_the_bowl}, .quiet = true, .cloud = sugar_cloud}};
constexpr Choice choices[] = {{1, 3, BARsopafry_SOPA_S}};
constexpr Heap heaps[] = {{F_SOPA_itemrawS, F_SOPA_itemdoneS}};

const Dish orders{.number = food::sopapillas, .choices = choices, .tasks = tasks, .items = items, .recipes = recipes};
const Frying basketful{orders, 1.1, 1.5, heaps, 370};
}  // namespace

SOPA_barO::SOPA_barO() : Fryer(basketful) {}
