// The ten specialty dishes at the counter, from the first piece to the last, and spoilt.
#include "core/foods.h"
#include "foods/bananas_foster.h"
#include "foods/breakfast_sandwich.h"
#include "foods/coffee.h"
#include "foods/enchiladas.h"
#include "foods/fried_rice.h"
#include "foods/hash_browns.h"
#include "foods/kabob.h"
#include "foods/lobster.h"
#include "foods/pancakes.h"
#include "foods/sushi.h"
#include "restaurant_scenes.h"
#include "steps.h"

namespace {
// Builds one screen: two customers are there, an order for the given food, stars and recipe is
// placed, and the steps are carried out on it. The lambda captures by value, because it runs long
// after this call has returned and its parameters are gone.
ScreenOf<Kitchen> dish(const char* name, int food, int stars, int recipe, const Steps& steps) {
  return {name, [=](Kitchen& play) {
            has_two_customers(play);
            // The order is made first, being an argument, and makes then works on what orders
            // returns.
            makes(play, orders(play, food, stars, recipe, 2), steps);
          }};
}

namespace on_the_board {
using namespace sushi;
// Each dish has a namespace of its own, since names such as butter, beef and chicken belong to
// several foods and would be ambiguous side by side. It also lets every list be called screens.
// Here the board is shown empty, with five pieces, and with all eight of recipe 29.
const ScreenOf<Kitchen> screens[] = {
    dish("sushi-board", food::sushi, 1, 4, {}),
    dish("sushi-half", food::sushi, 2, 9, {ebi, roe, tuna, salmon, salmon, wait(3)}),
    dish("sushi", food::sushi, 5, 29, {ebi, roe, toro, tuna, salmon, mackerel, yellowtail, unagi, wait(15)}),
};
}  // namespace on_the_board

namespace in_the_wok {
using namespace fried_rice;
// The first step settles the rice: golden, steamed or whole. The last screen holds the most,
// golden rice with nine additions.
const ScreenOf<Kitchen> screens[] = {
    dish("rice-wok", food::fried_rice, 1, 1, {}),
    dish("rice-golden", food::fried_rice, 1, 1, {golden, peas, wait(6)}),
    dish("rice-steamed", food::fried_rice, 2, 7, {steamed, eggs, onions, baby_corn, wait(15)}),
    dish("rice-whole", food::fried_rice, 3, 10, {whole, peas, carrots, wait(15)}),
    dish("rice", food::fried_rice, 4, 18,
         {golden, peas, carrots, eggs, onions, baby_corn, broccoli, shrimp, beef, chicken, wait(15)}),
};
}  // namespace in_the_wok

namespace in_the_cup {
using namespace coffee;
// Sugar and creamer follow a wait of 15 after the pour, while the second screen stops after 6.
const ScreenOf<Kitchen> screens[] = {
    dish("coffee-cup", food::coffee, 1, 1, {}),
    dish("coffee-poured", food::coffee, 1, 1, {pour, wait(6)}),
    dish("coffee-sugars", food::coffee, 2, 3, {pour, wait(15), sugar, sugar, sugar}),
    dish("coffee", food::coffee, 2, 4, {pour, wait(15), sugar, creamer}),
};
}  // namespace in_the_cup

namespace in_the_fryer {
using fryer::basket, fryer::bowl;
// The wait between basket and bowl decides how the patties turn out: 32 gives good ones and 60
// burnt ones. Without a bowl step they are still in the basket. Only two names are taken from
// fryer, so salt is written with its own namespace.
const ScreenOf<Kitchen> screens[] = {
    dish("hash-raw", food::hash_browns, 1, 1, {}),
    dish("hash-frying", food::hash_browns, 1, 1, {basket, wait(32)}),
    dish("hash-patties", food::hash_browns, 1, 2, {basket, wait(32), bowl, wait(15)}),
    dish("hash-burnt", food::hash_browns, 2, 3, {basket, wait(60), bowl, wait(15)}),
    dish("hash-browns", food::hash_browns, 2, 3, {basket, wait(32), bowl, wait(15), hash_browns::salt}),
};
}  // namespace in_the_fryer

namespace on_the_bun {
using namespace breakfast_sandwich;
// An egg alone, then all five pieces of recipe 15, first open and then closed.
const ScreenOf<Kitchen> screens[] = {
    dish("sandwich-bun", food::breakfast_sandwich, 1, 1, {}),
    dish("sandwich-egg", food::breakfast_sandwich, 1, 1, {egg, wait(15)}),
    dish("sandwich", food::breakfast_sandwich, 3, 15, {egg, sausage, bacon, cheese, ham, wait(15)}),
    {"sandwich-closed",
     [](Kitchen& play) {
       // Written out instead of using dish, because this screen ends with a tap at a point after
       // the pieces are on. Stars, recipe and pieces are those of the open sandwich above, so the
       // two can be compared.
       has_two_customers(play);
       makes(play, orders(play, food::breakfast_sandwich, 3, 15, 2), {egg, sausage, bacon, cheese, ham});
       play.taps({500, 540});
       play.frames(12);
     }},
};
}  // namespace on_the_bun

namespace on_the_griddle {
using namespace pancakes;
// The ticket moves the work from the griddle to the plate, so batter comes before it and pancake,
// syrup and butter after. The number of pancake steps matches the batter steps: the maple screen
// pours three and stacks three. The dry one has butter but no syrup, and the plate screen stops
// right after the ticket with nothing stacked.
const ScreenOf<Kitchen> screens[] = {
    dish("pancakes-griddle", food::pancakes, 1, 2, {batter, batter, batter, wait(20)}),
    dish("pancakes-plate", food::pancakes, 3, 2, {batter, batter, ticket}),
    dish("pancakes-dry", food::pancakes, 1, 7, {batter, ticket, pancake, butter, wait(15)}),
    dish("pancakes-maple", food::pancakes, 1, 2,
         {batter, batter, batter, ticket, pancake, pancake, pancake, maple, butter, wait(15)}),
    dish("pancakes-strawberry", food::pancakes, 1, 5,
         {batter, batter, batter, ticket, pancake, pancake, pancake, butter, strawberry, wait(15)}),
    dish("pancakes-blueberry", food::pancakes, 2, 11, {batter, batter, ticket, pancake, pancake, blueberry, butter}),
    dish("pancakes-pecan", food::pancakes, 3, 14, {batter, ticket, pancake, pecan, wait(15)}),
};
}  // namespace on_the_griddle

namespace in_the_pot {
using namespace lobsters;
// The ticket takes the lobster from the pot to the plate, so sauces come after it. The second and
// third screens differ in nothing but the stars, 1 and 5, and so show the plain and the fine pot
// side by side.
const ScreenOf<Kitchen> screens[] = {
    dish("lobster-empty-pot", food::lobster, 1, 2, {wait(20)}),
    dish("lobster-pot", food::lobster, 1, 2, {lobster, wait(20)}),
    dish("lobster-fine-pot", food::lobster, 5, 2, {lobster, wait(20)}),
    dish("lobster-plate", food::lobster, 3, 8, {lobster, ticket, garlic}),
    dish("lobster-ginger", food::lobster, 4, 11, {lobster, ticket, garlic, ginger}),
    dish("lobster", food::lobster, 5, 16, {lobster, ticket, cocktail, spicy, wait(15)}),
};
}  // namespace in_the_pot

namespace in_the_skillet {
using namespace bananas_foster;
// The wait after the sugar is the time to heat up. With none the bananas go in cold, with 70 they
// go in hot, and the heating screen stops at 62, shortly before that. Rum goes in after the
// bananas and flambe after the rum.
const ScreenOf<Kitchen> screens[] = {
    dish("bananas-skillet", food::bananas_foster, 1, 1, {butter, wait(15)}),
    dish("bananas-heating", food::bananas_foster, 3, 2, {butter, brown_sugar, wait(62)}),
    dish("bananas-cold", food::bananas_foster, 1, 1, {butter, brown_sugar, bananas, wait(10)}),
    dish("bananas-hot", food::bananas_foster, 1, 1, {butter, brown_sugar, wait(70), bananas, wait(10)}),
    dish("bananas-rum", food::bananas_foster, 3, 2, {butter, brown_sugar, wait(70), bananas, rum, wait(10)}),
    dish("bananas-flambe", food::bananas_foster, 3, 2, {butter, brown_sugar, wait(70), bananas, rum, flambe, wait(30)}),
};
}  // namespace in_the_skillet

namespace on_the_skewer {
using namespace kabob;
// A full skewer holds eight pieces, as in the last two lists, and the half one shows four. The
// veggie kabob repeats mushroom, zucchini and onion, so a piece may be used twice.
const ScreenOf<Kitchen> screens[] = {
    dish("kabob-skewer", food::kabob, 1, 1, {}),
    dish("kabob-half", food::kabob, 2, 8, {beef, onion, chicken, green_pepper, wait(3)}),
    dish("kabob-veggie", food::kabob, 5, 19,
         {zucchini, mushroom, tomato, onion, mushroom, zucchini, onion, green_pepper, wait(15)}),
    dish("kabob", food::kabob, 4, 18,
         {chicken, tomato, green_pepper, red_pepper, onion, pineapple, squash, chicken, wait(15)}),
};
}  // namespace on_the_skewer

namespace on_the_stack {
using namespace enchiladas;
// A layer takes four steps: warming, a wait of 20, tortilla, toppings. The junior has one layer
// and recipe 6 has three, with chives, egg and onions added once at the end. The raw screen puts
// the tortilla on without the wait, and the half one stops with one layer done while the second is
// still warming.
const ScreenOf<Kitchen> screens[] = {
    dish("enchiladas-skillet", food::enchiladas, 1, 2, {}),
    dish("enchiladas-raw", food::enchiladas, 1, 1, {warming, tortilla, wait(10)}),
    dish("enchiladas-half", food::enchiladas, 1, 2, {warming, wait(20), tortilla, toppings, warming, wait(25)}),
    dish("enchiladas-junior", food::enchiladas, 1, 1, {warming, wait(20), tortilla, toppings, chives, wait(15)}),
    dish("enchiladas", food::enchiladas, 2, 6,
         {warming, wait(20), tortilla, toppings, warming, wait(20), tortilla, toppings, warming, wait(20), tortilla,
          toppings, chives, egg, onions, wait(15)}),
};
}  // namespace on_the_stack
}  // namespace
