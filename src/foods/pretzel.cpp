/*
 * Describes the pretzel dish in constant tables for the base order: one task, three toppings
 * without limits between them, and six recipes open from the start.
 */
#include "foods/pretzel.h"

namespace {
using namespace pretzel;

const Known<PRZL_barO> known{"PRZL_barO", station::pretzel};

// Shared by both kinds of effect, so shaken and poured toppings fall over the same part of the
// pretzel.
constexpr Area over_it{450, 150, 270, 10};
// Cinnamon takes the default of 0 bits and so has just the sound; salt asks for 4.
constexpr Effect shake(int bits = 0) { return {.sound = shaken, .bits = bits, .kind = crumb::salt, .area = over_it}; }
constexpr Effect spread{.sound = poured, .drops = 4, .area = over_it};

// clang-format off
constexpr Item items[] = {
    {.is = cinnamon, .button = {3, IGPcinnamonS, 974, 340}, .key = 'C',
     .layer = F_PRZL_cinnamonS, .place = {498, 270, 1.33}, .effect = shake()},
    {.is = salt, .button = {1, IGPsaltS, 974, 160}, .key = 'S',
     .layer = F_PRZL_saltS, .place = {498, 270, 1.33}, .effect = shake(4)},
    {.is = butter, .button = {2, IGPbutterS, 974, 250}, .key = 'B',
     .layer = F_PRZL_butterS, .place = {505, 272, 1.33}, .effect = spread},
};
// clang-format on

constexpr Recipe recipes[] = {
    {"The Classic Pretzel", "Salt and Butter, please.", {salt, butter}},
    {"The Salty Knot", "Just Salt, please.", {salt}},
    {"The Buttery Curves", "Just Butter, please.", {butter}},
    {"The Dry Twister", "Nothing on it, please.", {}},
    {"Cinnamon Pretzel", "Just the Cinnamon, please.", {cinnamon}},
    {"The Sweet Twist", "Butter and Cinnamon, please.", {butter, cinnamon}},
};

// The pretzel itself is a picture and not an item, which is why The Dry Twister can have an empty
// list of wants. Butter uses the same place as this picture, so move the two together.
constexpr Picture basket[] = {
    {FsteelbaseS, {520, 400, 1.3}}, {FpapertrayS, {520, 325, 1.3}}, {F_PRZL_pretzelS, {505, 272, 1.33}}};
constexpr Task tasks[] = {{.frame = Frame::small_right, .quiet = true, .behind = basket}};
// Covers all six recipes; raise the 6 when adding one.
constexpr Choice choices[] = {{1, 6, BARpretzel_PRZL_S}};

const Dish pretzels{.number = food::pretzel,
                    .choices = choices,
                    .tasks = tasks,
                    .items = items,
                    .recipes = recipes,
                    .trash = 1,
                    .rats = 0.5};
}  // namespace

PRZL_barO::PRZL_barO() : Order(pretzels) {}
