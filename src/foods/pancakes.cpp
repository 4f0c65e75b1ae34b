/*
 * Describes the pancake dish in constant tables and hands them to the base order. Batter goes on
 * the griddle in the first task; in the second, pancakes use that batter to build a stack, which
 * may take one syrup and butter. Items name the groups they count towards and the limits they
 * obey, recipes list wanted items, and choices pick recipes by their position in the table. Only
 * the placing of butter needs code of its own, in lay().
 */
#include "foods/pancakes.h"

namespace {
using namespace pancakes;

// Ties the type, its name and its station together at program start; the construction itself does
// the work.
const Known<PCKE_barO> known{"PCKE_barO", station::pancakes};

// Each group is a bit of its own, so an item can count towards several. Maple is topping | syrup =
// 12 and butter only 4: with both on the stack there are two toppings but one syrup.
enum : unsigned { poured = 1, stacked = 2, topping = 4, syrup = 8 };
// Each pair is a number and the group it counts. As .after, begun asks for a pancake on the stack
// first; as .below, the other two hold only while their group is empty. So any topping ends the
// stacking, while butter does not stop a syrup.
constexpr Amount begun{1, stacked}, no_topping{1, topping}, no_syrup{1, syrup};

constexpr Effect drip{.bits = 2, .kind = crumb::batter, .area = {0, 40, 0, 0, true}};
constexpr Effect spread(Colour colour) {
  return {.sound = Sliquidspread1SND, .drops = 2, .colour = colour, .area = {500, 40, 270, 10}};
}

// clang-format off
constexpr Item items[] = {
    {.is = batter, .button = {1, IGPpancakeS, 974, 160}, .most = 0, .groups = poured, .below = {3, poured}, .layer = F_PCKE_rawS, .effect = drip},

    {.is = pancake, .button = {1, IGPpancakeS, 889, 160}, .task = 1, .most = 0, .groups = stacked, .below = no_topping, .uses = batter, .layer = F_PCKE_stackedS},
    {.is = maple, .button = {3, IGPpanmapleS, 974, 160}, .task = 1, .groups = topping | syrup, .below = no_syrup, .after = begun, .layer = F_PCKE_maplesyrupS, .effect = spread(rgb(154, 49, 20))},
    {.is = strawberry, .button = {4, IGPpanstrawS, 974, 250}, .task = 1, .groups = topping | syrup, .below = no_syrup, .after = begun, .layer = F_PCKE_strawberrysyrupS, .effect = spread(rgb(198, 19, 23))},
    {.is = blueberry, .button = {5, IGPpanblueS, 974, 340}, .task = 1, .star = 2, .groups = topping | syrup, .below = no_syrup, .after = begun, .layer = F_PCKE_blueberrysyrupS, .effect = spread(rgb(80, 14, 83))},
    {.is = pecan, .button = {6, IGPpanpecanS, 974, 430}, .task = 1, .star = 3, .groups = topping | syrup, .below = no_syrup, .after = begun, .layer = F_PCKE_pecansyrupS, .effect = spread(rgb(205, 103, 40))},
    {.is = butter, .button = {2, IGPbutterS, 889, 250}, .task = 1, .groups = topping, .after = begun, .layer = F_PCKE_butterpatS},
};

// Builds a recipe from the height of its stack, so that the pancakes wanted and the batter line
// cannot disagree. high must be 1 to 3, the size of batter_for; as the table is constexpr, any
// other height fails to compile.
constexpr Recipe stack_of(int high, const char* title, const char* line, std::initializer_list<int> toppings) {
  constexpr const char* batter_for[] = {"One Pancake...", "Two Pancakes...", "Three Pancakes..."};
  Recipe recipe{title, line, {}, batter_for[high - 1]};
  // The same item is added once per pancake: for high = 2 and {butter}, the wants are pancake,
  // pancake, butter.
  for (int i = 0; i < high; ++i) recipe.wants.add(pancake);
  for (int item : toppings) recipe.wants.add(item);
  return recipe;
}
// The order matters, because choices refers to recipes by position. Blueberry first appears in the
// 10th and pecan in the 14th, so a recipe put in the middle shifts the bounds after it.
constexpr Recipe recipes[] = {
    stack_of(1, "Junior Classic", "One Pancake with Maple Syrup and Butter", {maple, butter}),
    stack_of(3, "Triple Maple", "Three Pancakes with Maple Syrup and Butter", {maple, butter}),
    stack_of(2, "Dual Maple Stack", "Two Pancakes with Maple Syrup and Butter", {maple, butter}),
    stack_of(1, "Junior Redberry", "One Pancake with Strawberry Syrup and Butter", {strawberry, butter}),
    stack_of(3, "Triple Red Stack", "Three Pancakes with Strawberry Syrup and Butter", {strawberry, butter}),
    stack_of(2, "Double Strawberry", "Two Pancakes with Strawberry Syrup and Butter", {strawberry, butter}),
    stack_of(1, "Dry Single", "One Pancake with Butter", {butter}),
    stack_of(3, "Triple Dry", "Three Pancakes with Butter", {butter}),
    stack_of(2, "Double Desert", "Two Pancakes with Butter", {butter}),
    stack_of(1, "Junior Blueberry", "One Pancake with Blueberry Syrup and Butter", {blueberry, butter}),
    stack_of(2, "Blue Double Stack", "Two Pancakes with Blueberry Syrup and Butter", {blueberry, butter}),
    stack_of(3, "Triple Berry Blue", "Three Pancakes with Blueberry Syrup and Butter", {blueberry, butter}),
    stack_of(1, "The Lonely Pancake", "One Pancake with nothing on it.", {}),
    stack_of(1, "Junior Pecan", "One Pancake with Pecan Syrup and Butter", {pecan, butter}),
    stack_of(2, "Double Pecan Stack", "Two Pancakes with Pecan Syrup and Butter", {pecan, butter}),
    stack_of(3, "Triple Pecan Stack", "Three Pancakes with Pecan Syrup and Butter", {pecan, butter}),
    stack_of(2, "Lite Double Pecan", "Two Pancakes with Pecan Syrup, but no Butter.", {pecan}),
    stack_of(2, "Lite Maple Classic", "Two Pancakes with Maple Syrup, but no Butter.", {maple}),
};
// clang-format on

constexpr Picture griddle[] = {{FgrillbaseS, {520, 352, 1.25}}},
                  plate[] = {{FsteelbaseS, {520, 400, 1.3}}, {F_PCKE_plateS, {520, 350, 1.25}}};
// Three spots match the batter's limit of three: two side by side and one centred below them.
constexpr Place spots[] = {{420, 300, 0.6}, {620, 300, 0.6}, {520, 390, 0.6}};
// Five places, each 25 above the last: y runs 330, 305, 280, 255, 230. Three pancakes and a syrup
// fill four, which leaves the fifth for butter.
constexpr auto stack = places_in_a_row<5>({520, 330}, {0, -25});

// Items without a .task belong to the first entry, those with .task = 1 to the second. Both tasks
// need just one item of their group to end, since some recipes want a single pancake.
constexpr Task tasks[] = {{.frame = Frame::small_right,
                           .hint = taptickettocookS,
                           .ends = {1, poured},
                           .grill = true,
                           .landing = Landing::shake,
                           .behind = griddle,
                           .slots = spots},
                          {.frame = Frame::small, .ends = begun, .linger = 5, .behind = plate, .slots = stack}};
// First and last recipe, counted from 1. The bounds follow the items' stars: 9 stops before
// blueberry (star 2), 13 before pecan (star 3), and 18 takes in the whole table.
constexpr Choice choices[] = {{1, 9, BARpancakes1_PCKE_S}, {1, 13, BARpancakes2_PCKE_S}, {1, 18, BARpancakes3_PCKE_S}};

const Dish stacks{.number = food::pancakes,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .cooking = {.after = 1, .tick = 10, .sound = SBARpancookSND},
                  .judged = Judged::exact,
                  .bad_from = 2,
                  .touch_only = true,
                  .tip = Tip::small,
                  .trash = 1,
                  .dishes = 2.5,
                  .rats = 1,
                  .date = Mark::shown,
                  .vip = Mark::shown,
                  .arrival_number = true};
}  // namespace

PCKE_barO::PCKE_barO() : Order(stacks) {}

// Butter lies on top of all, and takes no place: syrup may still run over the same pancake. It trembles, where the rest
// bounces.
void PCKE_barO::lay(Layer layer) {
  if (layer.item == butter) {
    // The count of stacked layers is the index of the next free place: on two bare pancakes it is
    // 2, which gives y = 280. It must stay below 5, the length of stack.
    layer.place = stack[std::ranges::count_if(layers, &Layer::stacked)];
    // Set after the place is copied in, as that copy overwrites the height too.
    layer.place.height = 1;
    layer.landing = Landing::shake;
  }
  // The base receives its own copy of the layer, so changes have to be made before this call.
  Order::lay(layer);
}
