/*
 * Supplies the tables for fried chicken and leaves the frying itself to Fryer. Both recipes have
 * the same text and list no wanted items, and the task ends with one portion in the bowl.
 */
#include "foods/fried_chicken.h"

namespace {
using namespace fryer;

const Known<FCHK_barO> known{"FCHK_barO", station::fried_chicken};

constexpr Item items[] = {basket_item, bowl_item};
constexpr Recipe recipes[] = {
    {"Greasy Fried Chicken", "One Fried Chicken order, please."},
    {"Delicious Golden Chicken", "One Fried Chicken order, please."},
};
constexpr Task tasks[] = {
    {.frame = Frame::small, .card = {INSTfriedboxS, {1015, 320}}, .ends = {1, in_the_bowl}, .quiet = true}};
constexpr Choice choices[] = {{1, 1, BARfriedchk_FCHK_S}, {2, 2, BARfriedchk_FCHK_S}};
constexpr Heap heaps[] = {{F_FCHK_itemrawS, F_FCHK_itemdoneS}, {F_FCHK_itemrawS, F_FCHK_itemdoneS}};

const Dish orders{
    .number = food::fried_chicken, .choices = choices, .tasks = tasks, .items = items, .recipes = recipes};
// Has to stand below orders, since constants built at run time are set up from top to bottom.
const Frying basketful{orders, 1.1, 1.1, heaps};
}  // namespace

FCHK_barO::FCHK_barO() : Fryer(basketful) {}
