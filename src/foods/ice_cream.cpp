/*
 * Describes the ice cream cups and adds what the general Order doesn't do. Items, recipes, slots
 * and choices go through cups to the base constructor, and the base then runs the order from them.
 * The overrides each call the base and add to it: put throws drops of sauce, lay doubles toppings
 * that belong on both scoops, and judge adds a penalty. Scoops come first, because every topping
 * waits for two of them.
 */
#include "foods/ice_cream.h"

#include "stations/effects.h"

namespace {
using namespace ice_cream;

// Not used by name again: it is there for what its construction does with the class, its name and
// its station number.
const Known<ICRM_barO> known{"ICRM_barO", station::ice_cream};

enum : unsigned { scoop = 1 };
// The number counts items of the whole group, not of one flavour. As a limit, full stops a fourth
// scoop even when the flavours differ; as a condition, two_scoops holds back the toppings.
constexpr Amount full{3, scoop}, two_scoops{2, scoop};

// Holds only the sound. The drops depend on whether there is whipped cream, which a constant can't
// know, so put throws them.
constexpr Effect sauce{.sound = poured};
// The last two lie 58 to either side of the middle at 520. The left one is also a signal: lay
// repeats whatever is placed exactly there, so an item meant for one side only needs another
// place.
constexpr Place over_both{520, 283}, left{462, 271}, right{578, 271};

// clang-format off
constexpr Item items[] = {
    {.is = vanilla, .button = {1, IGPicvanillaS, 889, 100}, .key = 'V', .most = 3, .groups = scoop, .below = full, .layer = F_ICRM_vanillaS},
    {.is = chocolate, .button = {2, IGPicchocS, 889, 190}, .key = 'C', .most = 3, .groups = scoop, .below = full, .layer = F_ICRM_chocolateS},
    {.is = mint, .button = {6, IGPicmintS, 974, 100}, .key = 'M', .star = 2, .most = 3, .groups = scoop, .below = full, .layer = F_ICRM_mintS},
    {.is = pecan, .button = {7, IGPicpecanS, 974, 190}, .key = 'B', .star = 3, .most = 3, .groups = scoop, .below = full, .layer = F_ICRM_pecanS},

    {.is = chocolate_sauce, .button = {9, IGPicchocsauceS, 974, 370}, .key = 'O', .star = 3, .after = two_scoops, .layer = F_ICRM_chocsauceS, .place = over_both, .effect = sauce},
    {.is = strawberry_sauce, .button = {10, IGPicstawsauceS, 974, 460}, .key = 'S', .star = 3, .after = two_scoops, .layer = F_ICRM_strawsauceS, .place = over_both, .effect = sauce},
    {.is = sprinkles, .button = {4, IGPicsprinklesS, 889, 370}, .key = 'P', .after = two_scoops, .layer = F_ICRM_sprinklesS, .place = left, .effect = {.sound = Ssaltshake2SND, .bits = 1, .kind = crumb::sprinkle, .area = {440, 40, 250}}},
    {.is = nuts, .button = {8, IGPicnutsS, 974, 280}, .key = 'N', .star = 2, .after = two_scoops, .layer = F_ICRM_nutsS, .place = left, .effect = {.bits = 1, .kind = crumb::nut, .area = {560, 40, 250}}},
    {.is = cherry, .button = {3, IGPiccherryS, 889, 280}, .key = 'H', .after = two_scoops, .layer = F_ICRM_cherryS, .place = {604, 228}},
    {.is = whip, .button = {5, IGPicwhipS, 889, 460}, .key = 'W', .star = 2, .after = two_scoops, .layer = F_ICRM_whipS, .place = {520, 212, 1, 2}, .effect = {.sound = SscoopdropSND}},
};

// A topping needs two scoops, so two of one kind needn't be asked for.
constexpr Recipe recipes[] = {
    {"Plain Vanilla", "Three Vanilla Scoops, please.", {vanilla, vanilla, vanilla}},
    {"Plain Chocolate", "Three Chocolate Scoops, please.", {chocolate, chocolate, chocolate}},
    {"Vanilla and Chocolate", "One scoop of Vanilla and Chocolate please.", {vanilla, chocolate}},
    {"The Yin and Yang", "One Vanilla, One Chocolate, Cherry and Sprinkles", {vanilla, chocolate, cherry, sprinkles}},
    {"Cherry Vanilla", "Two Vanilla Scoops with a Cherry, please.", {vanilla, cherry}},
    {"Chocolate Sprinkles", "Two Chocolate Scoops with Sprinkles", {chocolate, sprinkles}},
    // from two stars on
    {"Trio of Delicious", "One Vanilla, One Chocolate and One Mint Chocolate#Chip, please.", {vanilla, chocolate, mint}},
    {"Minty Deluxe", "Two Mint Chocolate Chips, Cherry, Whip and Nuts", {mint, cherry, whip, nuts}},
    {"Mint Cherry", "Two Mint Chocolate Chips with a Cherry, please.", {mint, cherry}},
    {"Nutty Mint", "Two Mint Chocolate Chips and Nuts", {mint, nuts}},
    {"Nutty Vanilla", "Two Vanilla Scoops with Nuts", {vanilla, nuts}},
    {"Nutty Chocolate", "Two Chocolate Scoops and Nuts", {chocolate, nuts}},
    // from three stars on
    {"Vanilla Dream", "Three Vanilla Scoops, with all toppings.", {vanilla, vanilla, vanilla, cherry, sprinkles, whip, nuts, chocolate_sauce, strawberry_sauce}},
    {"Chocolate Heaven", "One Chocolate, Two Mint Chocolate Chip, and all toppings.", {chocolate, mint, mint, cherry, sprinkles, whip, nuts, chocolate_sauce, strawberry_sauce}},
    {"Deluxe Butter Pecan", "Two Butter Pecan Scoops, with all toppings.", {pecan, cherry, sprinkles, whip, nuts, chocolate_sauce, strawberry_sauce}},
    {"Buttery Nuts", "Two Butter Pecans, Cherry, Whip and Nuts", {pecan, cherry, whip, nuts}},
    {"Birthday Surprise!", "One Vanilla, one Chocolate, one Butter Pecan, and all#toppings except for Nuts and Strawberry Sauce.", {vanilla, chocolate, pecan, cherry, whip, chocolate_sauce, sprinkles}},
    {"The Fiesta Bowl", "One Chocolate, one Mint Choc. Chip, one Butter Pecan,#and all toppings except for Nuts and Choc. Sauce.", {chocolate, mint, pecan, cherry, whip, strawberry_sauce, sprinkles}},
};
// clang-format on

constexpr Picture cup[] = {{FsteelbaseS, {520, 430, 1.3}}, {F_ICRM_bowlS, {520, 390, 1.3}}};
// One slot for each scoop that full allows, so raising that limit calls for more places here. The
// first two sit side by side and the third between them.
constexpr Place scoops[] = {{462, 302, 1.3}, {578, 302, 1.3}, {520, 326, 1.3, 1}};
constexpr Task tasks[] = {{.behind = cup, .slots = scoops}};
// Each range starts at 1, so a higher choice keeps the easier recipes and adds its own: 7 to 12
// with the second, 13 to 18 with the third. New recipes must go in at the right place, or these
// bounds shift.
constexpr Choice choices[] = {{1, 6, BARicecream1_ICRM_S}, {1, 12, BARicecream2_ICRM_S}, {1, 18, BARicecream3_ICRM_S}};

// Judging by Judged::listed suits recipes that name a doubled flavour once: Cherry Vanilla lists
// one vanilla though its line asks for two scoops.
const Dish cups{.number = food::ice_cream,
                .choices = choices,
                .tasks = tasks,
                .items = items,
                .recipes = recipes,
                .judged = Judged::listed,
                .trash = 1,
                .dishes = 2.5,
                .rats = 0.5};
}  // namespace

ICRM_barO::ICRM_barO() : Order(cups) {}

// Whipped cream keeps the sauce from splashing.
void ICRM_barO::put(int item, By by) {
  Order::put(item, by);
  // The order of toppings matters: sauce put on after the cream throws nothing, while sauce put on
  // before it has already splashed.
  if (on(whip) > 0 || (item != chocolate_sauce && item != strawberry_sauce)) return;
  throw_drops(3, item == strawberry_sauce ? red : rgb(121, 49, 44), {500, 40, 260});
}

// Sprinkles and nuts fall on both scoops.
void ICRM_barO::lay(Layer layer) {
  Order::lay(layer);
  // The whole place is compared, not just its x. The first scoop's slot also has x 462 but y 302
  // instead of 271, so scoops are laid once.
  if (layer.place != left) return;
  layer.place = right;
  // The second heap uses the same picture, and the turn keeps the two from looking alike. The
  // layer came by value, so these changes stay in this call.
  layer.turn = 180;
  Order::lay(layer);
}

// The penalty comes on top of the base's mistakes and doesn't replace them: with 3 mistakes and
// on(full) at zero the result is 23.
int ICRM_barO::judge() const {
  constexpr int empty_cup = 20;
  return Order::judge() + (on(full) > 0 ? 0 : empty_cup);
}
