/*
 * Sets up the hash brown station as data for the shared Fryer: two kinds of patty, each salted or
 * plain. The tables meet in orders, which goes with the raw and fried heaps into basketful and
 * from there to the base constructor.
 */
#include "foods/hash_browns.h"

namespace {
using namespace fryer;
using namespace hash_browns;

const Known<HASH_barO> known{"HASH_barO", station::hash_browns};

constexpr Item items[] = {
    basket_item,
    bowl_item,
    seasoning(salt, {1, IGPsaltS, 974, 488}, 'S', 1, Ssaltshake1SND),
};

constexpr const char *salted = "One hash brown order with salt, please.",
                     *plain = "One hash brown order but no salt, please.";
constexpr Recipe recipes[] = {{"Hash Patties", salted, {salt}},
                              {"Lite Hash Patties", plain},
                              {"Golden Hash Browns", salted, {salt}},
                              {"Lite Golden Hash Browns", plain}};

constexpr Task tasks[] = {
    {.card = {INSTfriedboxS, {1015, 258}}, .ends = {1, in_the_bowl}, .quiet = true, .cloud = sugar_cloud}};
// Recipes count from 1 in the order above, so each kind's salted and plain recipe must stay side
// by side.
constexpr Choice choices[] = {{1, 2, BARhash1_HASH_S}, {3, 4, BARhash2_HASH_S}};
constexpr Heap heaps[] = {{F_HASH_raw1S, F_HASH_fried1S}, {F_HASH_raw2S, F_HASH_fried2S}};

const Dish orders{.number = food::hash_browns, .choices = choices, .tasks = tasks, .items = items, .recipes = recipes};
const Frying basketful{orders, 2.2, 3.5, heaps, 370};
}  // namespace

HASH_barO::HASH_barO() : Fryer(basketful) {}
