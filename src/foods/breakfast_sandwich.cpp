/*
 * Describes a biscuit sandwich as data: five fillings, the recipes made of them and a single task
 * in which they are stacked between two halves of a bun. The class overrides nothing, so Order
 * does the work with the Dish it is given. Filling numbers from the header link items and recipes,
 * and positions in the recipe table link recipes and choices.
 */
#include "foods/breakfast_sandwich.h"

namespace {
using namespace breakfast_sandwich;

const Known<BSND_barO> known{"BSND_barO", station::breakfast_sandwich};

// All five items carry this bit, so the task's ending, which asks for one of the group, takes any
// of them.
enum : unsigned { filling = 1 };

// clang-format off
constexpr Item items[] = {
    {.is = egg, .button = {1, IGPbsndeggS, 889, 160}, .groups = filling, .layer = F_BSND_eggS},
    {.is = sausage, .button = {2, IGPbsndsausageS, 889, 250}, .groups = filling, .layer = F_BSND_sausageS},
    {.is = bacon, .button = {3, IGPbaconstripsS, 974, 160}, .groups = filling, .layer = F_BSND_baconS},
    {.is = cheese, .button = {4, IGPbsndcheeseS, 974, 250}, .star = 2, .groups = filling, .layer = F_BSND_cheeseS},
    {.is = ham, .button = {5, IGPbsndhamS, 974, 340}, .star = 3, .groups = filling, .layer = F_BSND_hamS},
};

// Sorted by the star that the fillings need: cheese first appears in the seventh recipe and ham in
// the eleventh. The choices below count on these positions, so a recipe put in between shifts
// their bounds.
constexpr Recipe recipes[] = {
    {"Egg Biscuit", "Just the egg, please.", {egg}},
    {"The Deluxe", "One Egg and Sausage", {egg, sausage}},
    {"Double AM", "One Egg, Sausage and Bacon", {egg, sausage, bacon}},
    {"Morning Fuel", "One Sausage and Bacon", {sausage, bacon}},
    {"Sunrise Sandwich", "Just the Sausage, please.", {sausage}},
    {"The Classic", "One Egg and Bacon", {egg, bacon}},
    {"Cheesy Deluxe", "One Egg, Sausage and Cheese", {egg, sausage, cheese}},
    {"Cheesy AM", "One Sausage and Cheese", {sausage, cheese}},
    {"The Early Bird", "One Egg, Sausage, Bacon and Cheese", {egg, sausage, bacon, cheese}},
    {"Tower Biscuit", "One Bacon and Cheese", {bacon, cheese}},
    {"My Hammy", "Just the Ham, please.", {ham}},
    {"Ham & Egg", "One Egg and Ham", {egg, ham}},
    {"MarroWick Special", "One Egg, Bacon, Cheese and Ham", {egg, bacon, cheese, ham}},
    {"Double Header", "One Egg, Sausage and Ham", {egg, sausage, ham}},
    {"The MegaBiscuit", "One of everything, please.", {egg, sausage, bacon, cheese, ham}},
};
// clang-format on

constexpr Picture board[] = {{FwoodcuttingboardS, {520, 400, 1.25}}, {F_BSND_bunbottomS, {520, 380, 1.3}}};
// Six places, each 25 pixels above the last, from y 355 up to 230. The five fillings of The
// MegaBiscuit reach 255.
constexpr auto stack = places_in_a_row<6>({520, 355, 1.3}, {0, -25});
constexpr Task tasks[] = {{.frame = Frame::small,
                           .hint = taptickettocookS,
                           .ends = {1, filling},
                           .closing = 15,
                           .landing = Landing::rock,
                           .behind = board,
                           .slots = stack,
                           .lid = F_BSND_buntopS}};
// One entry for each star, ending at the last recipe without cheese, the last without ham and the
// end of the table: 6, 10 and 15.
constexpr Choice choices[] = {
    {1, 6, BARbreaksand1_BSND_S}, {1, 10, BARbreaksand2_BSND_S}, {1, 15, BARbreaksand3_BSND_S}};

// Touch alone fits the items, none of which names a key. The fields have to follow the order of
// their declaration in Dish.
const Dish sandwiches{.number = food::breakfast_sandwich,
                      .choices = choices,
                      .tasks = tasks,
                      .items = items,
                      .recipes = recipes,
                      .cooking = {.after = 1, .tick = 10, .sound = SBARgrillcookSND},
                      .judged = Judged::exact,
                      .bad_from = 2,
                      .touch_only = true,
                      .trash = 2.5,
                      .dishes = 1,
                      .date = Mark::shown,
                      .vip = Mark::shown,
                      .arrival_number = true};
}  // namespace

BSND_barO::BSND_barO() : Order(sandwiches) {}
