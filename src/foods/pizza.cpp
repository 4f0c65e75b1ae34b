/*
 * Describes the pizza dish in constant tables and passes them to the base order; no step needs
 * code of its own. All items belong to a single task and are laid on one crust at the same place.
 * The two sauces share a group that admits one of them, while the toppings are free of limits
 * between them. Recipes name the items wanted, and choices opens the recipe table in growing
 * ranges, which have to agree with the stars set on the items.
 */
#include "foods/pizza.h"

namespace {
using namespace pizza;

// Made at program start, this object connects the class with its name and the pizza station.
const Known<PZZA_barO> known{"PZZA_barO", station::pizza};

// The only group here. Cheese and the toppings set no .groups, so however many lie on the crust,
// they do not use up the place for a sauce.
enum : unsigned { sauce = 1 };
// Both sauces have this as their .below, so they are allowed while no sauce is on the pizza. Once
// tomato sauce is on, the count is 1 and pesto is refused as well, and the other way round.
// Nothing demands a sauce: Cheesy Bread wants cheese alone.
constexpr Amount one_sauce{1, sauce};

// Tomato and pesto sauce share the sound, the number of drops and the area, and pass only their
// colour. The function is constexpr because the items table calls it in a constant expression.
constexpr Effect spread(Colour colour) {
  return {.sound = poured, .drops = 4, .colour = colour, .area = {500, 40, 336, 10}};
}
// One bit for each topping that uses it, with only the kind left to choose. The kind need not bear
// the topping's name: onions pass crumb::chive and olives crumb::pea. Cheese, pepperoni, ham,
// pineapple and anchovies go without an effect.
constexpr Effect drop(Crumb kind) { return {.bits = 1, .kind = kind, .area = {500, 40, 330}}; }
// Shared by the crust picture and the layer of every item. The layers line up with the crust
// because they use this one position and scale; giving an item numbers of its own would let it
// drift when the crust is moved.
constexpr Place dough{520, 352, 1.3};

// clang-format off
constexpr Item items[] = {
    {.is = tomato_sauce, .button = {1, IGPpizzaredS, 889, 100}, .key = 'T', .groups = sauce, .below = one_sauce, .layer = F_PZZA_tomatosauceS, .place = dough, .effect = spread(rgb(173, 39, 8))},
    {.is = pesto_sauce, .button = {5, IGPpizzagreenS, 974, 100}, .key = 'G', .star = 5, .groups = sauce, .below = one_sauce, .layer = F_PZZA_pestosauceS, .place = dough, .effect = spread(rgb(89, 94, 26))},
    {.is = cheese, .button = {2, IGPpizzacheeseS, 889, 190}, .key = 'C', .layer = F_PZZA_cheeseS, .place = dough},
    {.is = pepperoni, .button = {3, IGPpizzapepperoniS, 889, 280}, .key = 'P', .layer = F_PZZA_pepperoniS, .place = dough},
    {.is = mushrooms, .button = {9, IGPmushroomsS, 974, 100, 2}, .key = 'U', .layer = F_PZZA_mushroomsS, .place = dough, .effect = drop(crumb::mushroom)},
    {.is = ham, .button = {8, IGPpizzahamS, 974, 370}, .key = 'H', .star = 3, .layer = F_PZZA_hamS, .place = dough},
    {.is = bacon, .button = {6, IGPbaconstripsS, 974, 190}, .key = 'B', .layer = F_PZZA_baconS, .place = dough, .effect = drop(crumb::bacon)},
    {.is = onions, .button = {11, IGPpizzaonionsS, 974, 280, 2}, .key = 'N', .layer = F_PZZA_onionsS, .place = dough, .effect = drop(crumb::chive)},
    {.is = olives, .button = {10, IGPolivesS, 974, 190, 2}, .key = 'V', .layer = F_PZZA_olivesS, .place = dough, .effect = drop(crumb::pea)},
    {.is = tomatoes, .button = {13, IGPpizzatomatoesS, 974, 460, 2}, .key = 'O', .star = 4, .layer = F_PZZA_tomatoesS, .place = dough, .effect = drop(crumb::tomato)},
    {.is = pineapple, .button = {12, IGPpizzapineappleS, 974, 370, 2}, .key = 'I', .star = 3, .layer = F_PZZA_pineappleS, .place = dough},
    {.is = sausage, .button = {4, IGPpizzasausageS, 889, 370}, .key = 'M', .layer = F_PZZA_sausageS, .place = dough, .effect = drop(crumb::sausage)},
    {.is = anchovies, .button = {7, IGPpizzaanchoviesS, 974, 280}, .key = 'A', .star = 2, .layer = F_PZZA_anchoviesS, .place = dough},
};

// Sorted by the highest star among a recipe's items, as choices addresses recipes by position.
// Anchovies first appear in the 13th, ham and pineapple in the 17th, tomatoes in the 23rd and
// pesto in the 27th. The wants must agree with the text beside them, which is written by hand:
// "everything but Diced Tomatoes" is 11 of the 13 items, without tomatoes and without pesto, since
// a second sauce could not be added. In the same way, pesto "with everything on it" is 12 items
// and leaves out tomato sauce.
constexpr Recipe recipes[] = {
    {"Pepperoni Pizza", "Tomato Sauce, Cheese and Pepperoni", {tomato_sauce, cheese, pepperoni}},
    {"Cheese Pizza", "Tomato Sauce and Cheese, please.", {tomato_sauce, cheese}},
    {"Meat Pizza", "Tomato Sauce, Cheese and Sausage", {tomato_sauce, cheese, sausage}},
    {"P&M Pizza", "Tomato Sauce, Cheese, Pepperoni and Sausage", {tomato_sauce, cheese, pepperoni, sausage}},
    {"Cheesy Bread", "Just the Cheese, please.", {cheese}},
    {"Meatlovers Pizza", "Tomato Sauce, Cheese, Pepperoni, Sausage and Bacon", {tomato_sauce, cheese, pepperoni, sausage, bacon}},
    {"Veggie Pizza", "Tomato Sauce, Cheese, Mushrooms, Olives and Onions", {tomato_sauce, cheese, mushrooms, olives, onions}},
    {"Deluxe Pizza", "Tomato Sauce, Cheese, Pepperoni, Sausage, Bacon,#Mushrooms, Olives and Onions", {tomato_sauce, cheese, pepperoni, sausage, bacon, mushrooms, olives, onions}},
    {"Italian Pizza", "Tomato Sauce, Cheese, Sausage, Mushrooms, Olives and#Onions", {tomato_sauce, cheese, sausage, mushrooms, olives, onions}},
    {"Bacon and Mushroom Pizza", "Tomato Sauce, Cheese, Bacon and Mushrooms", {tomato_sauce, cheese, bacon, mushrooms}},
    {"Olives and Onions Pizza", "Tomato Sauce, Cheese, Olives and Onions", {tomato_sauce, cheese, olives, onions}},
    {"The PCGB Pizza", "Tomato Sauce, Cheese, Pepperoni, Bacon and Onions", {tomato_sauce, cheese, pepperoni, bacon, onions}},
    // from two stars on
    {"Anchovy Pizza", "Tomato Sauce, Cheese and Anchovies", {tomato_sauce, cheese, anchovies}},
    {"Deluxe Anchovy Pizza", "Tomato Sauce, Cheese, Anchovies, Mushrooms, Olives,#Onions", {tomato_sauce, cheese, anchovies, mushrooms, olives, onions}},
    {"Meaty Anchovy Pizza", "Tomato Sauce, Cheese, Pepperoni, Sausage, Bacon and#Anchovies", {tomato_sauce, cheese, pepperoni, sausage, bacon, anchovies}},
    {"Dairy-Lite Pizza", "Tomato Sauce, Anchovies and Mushrooms", {tomato_sauce, anchovies, mushrooms}},
    // from three stars on
    {"Pineapple and Ham Pizza", "Tomato Sauce, Cheese, Ham and Pineapple", {tomato_sauce, cheese, ham, pineapple}},
    {"The Hawaiian Pizza", "Tomato Sauce, Cheese, Pepperoni, Bacon, Ham, Onions#and Pineapple", {tomato_sauce, cheese, pepperoni, bacon, ham, onions, pineapple}},
    {"Sweet Veggie P.", "Tomato Sauce, Cheese, Mushrooms, Olives and Pineapple", {tomato_sauce, cheese, mushrooms, olives, pineapple}},
    {"Extra Meat Lovers Pizza", "Tomato Sauce, Cheese, Pepperoni, Sausage, Bacon and#Ham", {tomato_sauce, cheese, pepperoni, sausage, bacon, ham}},
    {"Super Surpreme Pizza", "Tomato Sauce, and everything but Diced Tomatoes", {tomato_sauce, cheese, pepperoni, sausage, bacon, ham, anchovies, mushrooms, olives, onions, pineapple}},
    {"The H.A.M. Pizza", "Tomato Sauce, Cheese, Anchovies, Ham and Mushrooms", {tomato_sauce, cheese, ham, anchovies, mushrooms}},
    // from four stars on
    {"Tomato Lovers Pizza", "Tomato Sauce, Cheese, Pepperoni and Tomatoes", {tomato_sauce, cheese, pepperoni, tomatoes}},
    {"Tomato & Anchovy Pizza", "Tomato Sauce, Cheese, Anchovies and Tomatoes", {tomato_sauce, cheese, anchovies, tomatoes}},
    {"Tomato & Pineapple Pizza", "Tomato Sauce, Cheese, Pineapple and Tomatoes", {tomato_sauce, cheese, tomatoes, pineapple}},
    {"The All-Meat-Tomato Pizza", "Tomato Sauce, Cheese, Pepperoni, Sausage, Bacon,#Anchovies, Ham and Tomatoes", {tomato_sauce, cheese, pepperoni, sausage, bacon, ham, anchovies, tomatoes}},
    // from five stars on
    {"Pesto Pepperoni Pizza", "Pesto Sauce, Cheese, Pepperoni", {pesto_sauce, cheese, pepperoni}},
    {"All Veggie Pesto Pizza", "Pesto Sauce, Cheese, Mushrooms, Olives, Onions,#Pineapple and Tomatoes", {pesto_sauce, cheese, mushrooms, olives, onions, tomatoes, pineapple}},
    {"Super Deluxe Pesto Pizza", "Pesto Sauce, with everything on it", {pesto_sauce, cheese, pepperoni, sausage, bacon, ham, anchovies, mushrooms, olives, onions, tomatoes, pineapple}},
    {"Anchovy Pesto Pizza", "Pesto Sauce, Cheese, Anchovies and Mushrooms", {pesto_sauce, cheese, anchovies, mushrooms}},
    {"Meat Lovers Pesto Pizza", "Pesto Sauce, Cheese, Pepperoni, Sausage, Bacon and Ham", {pesto_sauce, cheese, pepperoni, sausage, bacon, ham}},
    {"Pineapple and Ham Pesto", "Pesto Sauce, Cheese, Ham and Pineapple", {pesto_sauce, cheese, ham, pineapple}},
    {"Sweet Veggie Pesto P.", "Pesto Sauce, Cheese, Mushrooms, Olives and Pineapple", {pesto_sauce, cheese, mushrooms, olives, pineapple}},
    {"Cheesy Pesto Pizza", "Pesto Sauce and Cheese, please.", {pesto_sauce, cheese}},
    {"Piggy Pesto Pizza", "Pesto Sauce, Cheese, Bacon, Ham, Mushrooms and Onions", {pesto_sauce, cheese, bacon, ham, mushrooms, onions}},
    {"Italian Pesto Pizza", "Pesto Sauce, Cheese, Pepperoni, Mushrooms, Olives,#Onions and Tomatoes", {pesto_sauce, cheese, pepperoni, mushrooms, olives, onions, tomatoes}},
};
// clang-format on

constexpr Picture pan[] = {{FsteelbaseS, {520, 400, 1.3}}, {F_PZZA_crustS, dough}};
// One entry is enough, as no item names a .task. The crust lies in the background picture, so it
// is there from the start and is not something a recipe wants.
constexpr Task tasks[] = {{.hint = taptickettocookS, .behind = pan}};
// Bounds are counted from 1 and include the last recipe. 12 stops before anchovies (star 2), 16
// before ham and pineapple (star 3), 22 before tomatoes (star 4), 26 before pesto (star 5), and 36
// is the end of the table. A bound set one too high would offer a recipe with an item whose star
// is not yet reached: 13 in the first row would bring in Anchovy Pizza.
constexpr Choice choices[] = {{1, 12, BARpizza1_PZZA_S},
                              {1, 16, BARpizza2_PZZA_S},
                              {1, 22, BARpizza3_PZZA_S},
                              {1, 26, BARpizza4_PZZA_S},
                              {1, 36, BARpizza5_PZZA_S}};

// Joins the tables into the one object that the constructor passes on. It is const and lives as
// long as the program, so all pizza orders can share it. photos is given the variable's address,
// so the dish follows its current value and not the one it had at start.
const Dish pizzas{.number = food::pizza,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .cooking = {.after = 1, .penalty = 10, .sound = SBARovencookSND},
                  .tip = Tip::big,
                  .trash = 1,
                  .dishes = 1,
                  .rats = 2.5,
                  .vip = Mark::booked,
                  .photos = &GSNAPpizzavar,
                  .counted_at_bar = true};
}  // namespace

// Only the dish is passed; an order of this type adds no state and overrides nothing.
PZZA_barO::PZZA_barO() : Order(pizzas) {}
