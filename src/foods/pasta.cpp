/*
 * Describes the pasta dish in constant tables and passes them to the base order. Raw pasta goes
 * into a pot in the first task, and sauce, toppings and spices go onto a plate in the second. The
 * items table sets keys, buttons, limits and effects, the recipes name the items wanted, and the
 * choices cut the recipes into ranges by position. lay() steps in for the raw pasta alone, to tilt
 * it before the base takes the layer.
 */
#include "foods/pasta.h"

namespace {
using namespace pasta;

// Its constructor runs at program start and links the class with its name and the pasta station.
const Known<PSTA_barO> known{"PSTA_barO", station::pasta};

// Groups are bits, so a new one needs the next free power of two. Toppings and spices are in
// neither group and count towards no limit.
enum : unsigned { in_the_pot = 1, sauce = 2 };
// Used as .below by all four sauces, which share the group: the first finds a count of 0 and may
// go on, and after it each of the four is shut out, itself included. It sets no minimum, so a dry
// pasta stays possible.
constexpr Amount one_sauce{1, sauce};

// The sauces differ only in colour; sound, drops and area are shared, so a change here reaches all
// four.
constexpr Effect pour(Colour colour) { return {.sound = poured, .drops = 3, .colour = colour, .area = {500, 40, 350}}; }
// For toppings that shed a crumb as they fall. Spinach, tomatoes, chicken, red peppers and
// meatballs have no effect in the table and do not use it.
constexpr Effect drop(Crumb kind) { return {.bits = 1, .kind = kind, .area = {500, 40, 350}}; }
// plate carries the scale of the plate picture, while heap is where the sauces and toppings lie on
// it. The spices reuse heap's x and y but add a scale of 1.7, so moving heap moves them as well.
constexpr Place plate{520, 350, 1.25}, heap{520, 330};

// clang-format off
constexpr Item items[] = {
    {.is = raw, .button = {1, IGPpastarawS, 974, 160}, .key = 'R', .groups = in_the_pot, .layer = F_PSTA_rawS, .place = {610, 320, 1.3}, .effect = {.sound = splashed}},

    {.is = spices, .button = {12, IGPspicecloudS, 974, 370, 2}, .key = 'I', .task = 1, .star = 2, .layer = FspicedustS, .place = {heap.x, heap.y, 1.7}},
    {.is = cheese_sauce, .button = {1, IGPpastacheeseS, 974, 100}, .key = 'C', .task = 1, .groups = sauce, .below = one_sauce, .layer = F_PSTA_cheesesauceS, .place = heap, .effect = pour(orange)},
    {.is = white_sauce, .button = {2, IGPpastawhiteS, 974, 190}, .key = 'W', .task = 1, .star = 2, .groups = sauce, .below = one_sauce, .layer = F_PSTA_whitesauceS, .place = heap, .effect = pour(rgb(245, 245, 245))},
    {.is = red_sauce, .button = {3, IGPpastaredS, 974, 280}, .key = 'R', .task = 1, .groups = sauce, .below = one_sauce, .layer = F_PSTA_redsauceS, .place = heap, .effect = pour(maroon)},
    {.is = green_sauce, .button = {4, IGPpastagreenS, 974, 370}, .key = 'G', .task = 1, .star = 4, .groups = sauce, .below = one_sauce, .layer = F_PSTA_greensauceS, .place = heap, .effect = pour(rgb(161, 174, 50))},
    {.is = spinach, .button = {10, IGPpastaspinachS, 974, 190, 2}, .key = 'S', .task = 1, .layer = F_PSTA_spinachS, .place = heap},
    {.is = bacon, .button = {7, IGPbaconstripsS, 889, 280, 2}, .key = 'B', .task = 1, .layer = F_PSTA_baconS, .place = heap, .effect = drop(crumb::bacon)},
    {.is = onions, .button = {11, IGPpurpleonionsS, 974, 280, 2}, .key = 'O', .task = 1, .layer = F_PSTA_onionsS, .place = heap, .effect = drop(crumb::red_onion)},
    {.is = mushrooms, .button = {9, IGPmushroomsS, 974, 100, 2}, .key = 'U', .task = 1, .layer = F_PSTA_mushroomsS, .place = heap, .effect = drop(crumb::mushroom)},
    {.is = tomatoes, .button = {13, IGPburgertomatoesS, 974, 460, 2}, .key = 'T', .task = 1, .star = 3, .layer = F_PSTA_tomatoesS, .place = heap},
    {.is = chicken, .button = {6, IGPnachochickenS, 889, 190, 2}, .key = 'K', .task = 1, .layer = F_PSTA_chickenS, .place = heap},
    {.is = red_peppers, .button = {8, IGPredpepperS, 889, 370, 2}, .key = 'P', .task = 1, .layer = F_PSTA_redpeppersS, .place = heap},
    {.is = meatballs, .button = {5, IGPpastameatballS, 889, 100, 2}, .key = 'M', .task = 1, .layer = F_PSTA_meatballsS, .place = heap},
};

// Adds what all pasta recipes share, the raw pasta and the line for boiling it, so that the table
// lists only what goes on top.
constexpr Recipe noodles(const char* title, const char* line, Wants wants) {
  // wants is a copy, so the caller's list stays as it was. Cheese Pasta passes just cheese_sauce
  // and ends up wanting cheese_sauce and raw. Without this, the pasta boiled in the first task
  // would be missing from the recipe.
  wants.add(raw);
  return {title, line, wants, "Boil Raw Pasta..."};
}
// Kept in order of the stars its items need, since choices counts positions here. No recipe names
// two sauces, as one_sauce would make it impossible to fill; The Dry Tomato and Dry Veggie Pasta
// name none.
constexpr Recipe recipes[] = {
    noodles("Cheese Pasta", "Cheese Sauce, please.", {cheese_sauce}),
    noodles("Classic Spaghetti", "Red Sauce and Meatballs", {red_sauce, meatballs}),
    noodles("Red Veggie Pasta", "Red Sauce, Red Peppers, Mushrooms, Spinach and Onions", {red_sauce, red_peppers, mushrooms, spinach, onions}),
    noodles("The Meaty Pasta", "Red Sauce, Meatballs, Chicken and Bacon", {red_sauce, meatballs, chicken, bacon}),
    noodles("Hot Bacon Pasta", "Red Sauce, Bacon and Red Peppers", {red_sauce, bacon, red_peppers}),
    noodles("Cheesy Onion Pasta", "Cheese Sauce and Onions", {cheese_sauce, onions}),
    noodles("Cheesy Meaty Pasta", "Cheese Sauce, Meatballs, Chicken and Bacon", {cheese_sauce, meatballs, chicken, bacon}),
    noodles("Cheesy Deluxe Pasta", "Cheese Sauce, Meatballs, Chicken, Bacon, Red Peppers,#Mushrooms, Spinach and Onions", {cheese_sauce, meatballs, chicken, bacon, red_peppers, mushrooms, spinach, onions}),
    noodles("Red Deluxe Pasta", "Red Sauce, Meatballs, Chicken, Bacon, Red Peppers,#Mushrooms, Spinach and Onions", {red_sauce, meatballs, chicken, bacon, red_peppers, mushrooms, spinach, onions}),
    noodles("Cheesy Chicken Pasta", "Cheese Sauce, Chicken, Bacon", {cheese_sauce, chicken, bacon}),
    noodles("Spaghetti Deluxe", "Red Sauce, Meatballs, Bacon, Mushrooms and Spinach", {red_sauce, meatballs, bacon, mushrooms, spinach}),
    noodles("Cheesy Veggie Pasta", "Cheese Sauce, Red Peppers, Mushrooms, Spinach, Onions", {cheese_sauce, red_peppers, mushrooms, spinach, onions}),
    // from two stars on
    noodles("Creamy Alfredo", "White Sauce, Chicken, Spinach", {white_sauce, chicken, spinach}),
    noodles("The Carbonara", "White Sauce, Chicken, Bacon, Red Peppers, Mushrooms#and Spices", {white_sauce, chicken, bacon, red_peppers, mushrooms, spices}),
    noodles("Creamy Meat Pasta", "White Sauce, Meatballs, Chicken, Bacon and Mushrooms", {white_sauce, meatballs, chicken, bacon, mushrooms}),
    noodles("Creamy Veggie Pasta", "White Sauce, Red Peppers, Mushrooms, Spinach and#Onions", {white_sauce, red_peppers, mushrooms, spinach, onions}),
    noodles("Spicy Bacon Pasta", "Red Sauce, Bacon and Spices", {red_sauce, bacon, spices}),
    noodles("Spicy Spaghetti", "Red Sauce, Meatballs and Spices", {red_sauce, meatballs, spices}),
    // from three stars on
    noodles("The Dry Tomato", "Just Meatballs and Tomatoes, please.", {meatballs, tomatoes}),
    noodles("Red Pasta Rally", "Red Sauce, Red Peppers, Spices and Tomatoes", {red_sauce, red_peppers, spices, tomatoes}),
    noodles("Dry Veggie Pasta", "Red Peppers, Spinach, Spices and Tomatoes only.", {red_peppers, spinach, spices, tomatoes}),
    noodles("Cheesy Tomato", "Cheese Sauce, Spices and Tomatoes", {cheese_sauce, spices, tomatoes}),
    // from four stars on
    noodles("Spaghetti Pesto", "Green Sauce and Meatballs", {green_sauce, meatballs}),
    noodles("Manhattan Pesto", "Green Sauce, with all toppings and Spices.", {green_sauce, meatballs, chicken, bacon, red_peppers, mushrooms, spinach, onions, spices, tomatoes}),
    noodles("Chicken Pesto", "Green Sauce, Chicken, Mushrooms and Spices", {green_sauce, chicken, mushrooms, spices}),
    noodles("Verde Pesto", "Green Sauce, Spinach and Spices", {green_sauce, spinach, spices}),
};
// clang-format on

constexpr Picture pot[] = {{FboilingpotS, {520, 380, 1.3}}};
// The plate is part of the background and not an item, so no recipe has to ask for it.
constexpr Picture board[] = {{FwoodcuttingboardS, {520, 390, 1.25}}, {F_PSTA_plateS, plate}};
// Raw pasta has no .task and belongs to the first entry; the rest have .task = 1. Keys and buttons
// need to differ only within a task: R is raw pasta in the first and red sauce in the second. One
// portion in the pot is enough to end the first task.
constexpr Task tasks[] = {{.frame = Frame::small_right,
                           .hint = taptickettocookS,
                           .ends = {1, in_the_pot},
                           .quiet = true,
                           .steam = {460, 120, 360},
                           .boils_on = false,
                           .landing = Landing::rock,
                           .before = pot},
                          {.behind = board}};
// Each range starts at recipe 1 and reaches further down the table. 12 stops before white sauce
// and spices (star 2), 18 before tomatoes (star 3), 22 before green sauce (star 4), and 26 is the
// last recipe. Adding a recipe to a group means raising the bound of that group and those after
// it.
constexpr Choice choices[] = {
    {1, 12, BARpasta1_PSTA_S}, {1, 18, BARpasta2_PSTA_S}, {1, 22, BARpasta3_PSTA_S}, {1, 26, BARpasta4_PSTA_S}};

// Gathers the tables above, which have static storage and so last as long as the program. photos
// takes an address, not a value, so later changes to the variable can be seen through it.
const Dish plates{.number = food::pasta,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .cooking = {.after = 1, .tick = 25, .sound = SBARpotcookSND},
                  .tip = Tip::big,
                  .trash = 2.5,
                  .dishes = 2.5,
                  .rats = 0.5,
                  .vip = Mark::booked,
                  .photos = &GSNAPpastavar,
                  .arrival_number = true};
}  // namespace

// The dish holds all that sets pasta apart except the tilt in lay().
PSTA_barO::PSTA_barO() : Order(plates) {}

void PSTA_barO::lay(Layer layer) {
  // layer is a copy, so the turn marks this one layer and leaves the items table alone. Sauces and
  // toppings pass through unchanged.
  if (layer.item == raw) layer.turn = -25;  // it leans on the rim of the pot
  // The base takes the layer by value; a turn set after this call would be lost.
  Order::lay(layer);
}
