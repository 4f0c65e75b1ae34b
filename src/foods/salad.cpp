/*
 * Describes the salad dish in constant tables and passes them to the base order, with no steps of
 * its own. Everything goes into one bowl in a single task: at most one of three dressings, then
 * cheese and four mixed toppings in any number of combinations. Recipes list the items wanted, and
 * choices opens them in three ranges that follow the stars of the dressings.
 */
#include "foods/salad.h"

namespace {
using namespace salad;

// Constructed at program start to link the class with its name and the salad station.
const Known<SLAD_barO> known{"SLAD_barO", station::salad};

// The three dressings count towards this group and each has .below = {1, dressing}, so the first
// one laid shuts out all three. A new dressing needs both entries, or it could be poured over
// another.
enum : unsigned { dressing = 1 };

// Only the colour differs between dressings; ranch passes white and vinaigrette yellow.
constexpr Effect pour(Colour colour) {
  return {.sound = poured, .drops = 4, .colour = colour, .area = {500, 40, 235, 5}};
}
// Takes the number of bits as well as their kind, because the toppings differ in both: cheese,
// bacon and carrots drop 2, mushrooms and onions 1.
constexpr Effect drop(int bits, Crumb kind) { return {.bits = bits, .kind = kind, .area = {500, 40, 230}}; }

// clang-format off
constexpr Item items[] = {
    {.is = ranch, .button = {1, IGPranchS, 889, 95}, .key = 'R', .groups = dressing, .below = {1, dressing},
     .layer = F_SLAD_ranchS, .place = {520, 270}, .effect = pour(white)},
    {.is = thousand_island, .button = {2, IGPthousandislandS, 889, 185}, .key = 'T', .star = 2, .groups = dressing, .below = {1, dressing},
     .layer = F_SLAD_thousandS, .place = {520, 270}, .effect = pour(rgb(230, 177, 139))},
    {.is = vinaigrette, .button = {3, IGPvinegaretteS, 974, 95}, .key = 'V', .star = 3, .groups = dressing, .below = {1, dressing},
     .layer = F_SLAD_vinaigretteS, .place = {520, 270}, .effect = pour(yellow)},
    {.is = cheese, .button = {4, IGPshredcheeseS, 974, 185}, .key = 'C',
     .layer = F_SLAD_cheeseS, .place = {520, 270}, .effect = drop(2, crumb::cheese)},
    {.is = mushrooms, .button = {7, IGPsaladgrpmushtomS, 889, 455}, .key = 'M',
     .layer = F_SLAD_mushroomtomatoS, .key_layer = F_SLAD_mushroomtomatokeyS, .place = {520, 270, 1.3}, .effect = drop(1, crumb::mushroom)},
    {.is = bacon, .button = {5, IGPsaladbaconcruS, 889, 275}, .key = 'B',
     .layer = F_SLAD_baconcroutonS, .key_layer = F_SLAD_baconcroutonkeyS, .place = {520, 270, 1.3}, .effect = drop(2, crumb::bacon)},
    {.is = carrots, .button = {8, IGPsaladgrpcarcubrS, 889, 545}, .key = 'G',
     .layer = F_SLAD_carrotgreensS, .key_layer = F_SLAD_carrotgreenskeyS, .place = {520, 270, 1.3}, .effect = drop(2, crumb::broccoli)},
    {.is = onions, .button = {6, IGPsaladgrppeponionS, 889, 365}, .key = 'O',
     .layer = F_SLAD_onionpepperS, .key_layer = F_SLAD_onionpepperkeyS, .place = {520, 270, 1.3}, .effect = drop(1, crumb::red_onion)},
};

// Four items stand for two ingredients each: bacon brings croutons, onions bring peppers,
// mushrooms bring tomatoes and carrots bring greens. So Three Thousand names eight ingredients in
// its text but wants five items. Recipes are ordered by the star of their dressing, and none asks
// for two dressings, as the second could not be added.
constexpr Recipe recipes[] = {
    {"House Salad", "Ranch, Cheese, Bacon and Croutons", {ranch, cheese, bacon}},
    {"Cheesy Leaves", "Ranch and Cheese, please.", {ranch, cheese}},
    {"Pepper Ranch", "Ranch, Cheese, Onions and Peppers", {ranch, cheese, onions}},
    {"The Dry Greens", "Just Carrots and Greens, please.", {carrots}},
    {"The Dry Deluxe", "Mushrooms, Tomatoes, Carrots and Greens", {mushrooms, carrots}},
    {"Kids Delight", "Ranch and Cheese, please.", {ranch, cheese}},
    {"The Manhattan", "Ranch, Cheese, and everything on it.", {ranch, cheese, bacon, onions, mushrooms, carrots}},
    {"The Mix", "Ranch, Cheese, Bacon, Croutons, Onions and Peppers", {ranch, cheese, bacon, onions}},
    {"Tomato Ranch", "Ranch, Cheese, Mushrooms and Tomatoes", {ranch, cheese, mushrooms}},
    {"The Big Salad", "Cheese, Carrots and Greens", {cheese, carrots}},
    {"Cheesy Peppers", "Cheese, Onions and Peppers", {cheese, onions}},
    {"Salad Verde", "Ranch, Carrots and Greens", {ranch, carrots}},
    // from two stars on
    {"The Thousand Salad", "Thousand Island, Cheese, Carrots and Greens", {thousand_island, cheese, carrots}},
    {"The Thousand Peppers", "Thousand Island, Cheese, Onions and Peppers", {thousand_island, cheese, onions}},
    {"Thousand House", "Thousand Island, Cheese, Bacon and Croutons", {thousand_island, cheese, bacon}},
    {"Thousand Tomatoes", "Thousand Island, Cheese, Mushrooms and Tomatoes", {thousand_island, cheese, mushrooms}},
    {"Three Thousand", "Thousand Island, Cheese, Bacon, Croutons, Onions,#Peppers, Carrots and Greens", {thousand_island, cheese, bacon, onions, carrots}},
    {"A Thousand Flavors", "Thousand Island, Cheese, and everything on it.", {thousand_island, cheese, bacon, onions, mushrooms, carrots}},
    // from three stars on
    {"The Oily Pepper", "Vinaigrette, Cheese, Onions and Peppers", {vinaigrette, cheese, onions}},
    {"The Vorrel", "Vinaigrette, Cheese, and everything on it.", {vinaigrette, cheese, bacon, onions, mushrooms, carrots}},
    {"Vinaigrette House", "Vinaigrette, Cheese, Bacon and Croutons", {vinaigrette, cheese, bacon}},
    {"The Oily Greens", "Vinaigrette, Mushrooms, Tomatoes, Carrots and Greens", {vinaigrette, mushrooms, carrots}},
    {"Cheesy Vinaigrette", "Vinaigrette and Cheese, please.", {vinaigrette, cheese}},
    {"Vinaigrette Classic", "Vinaigrette, Cheese, Onions, Peppers, Bacon, Croutons,#Mushrooms and Tomatoes", {vinaigrette, cheese, onions, bacon, mushrooms}},
};
// clang-format on

constexpr Picture bowl[] = {{FwoodcuttingboardS, {520, 390, 1.3}}, {F_SLAD_saladbowlS, {520, 285, 1.3}}};
// No item names a .task, so this single entry serves them all. The bowl is part of the background
// and not wanted by any recipe.
constexpr Task tasks[] = {{.behind = bowl}};
// Recipes are counted from 1, last one included. 12 stops before Thousand Island (star 2), 18
// before vinaigrette (star 3), and 24 is the whole table. A recipe added for one star level moves
// its own bound and the later ones.
constexpr Choice choices[] = {{1, 12, BARsalad1_SLAD_S}, {1, 18, BARsalad2_SLAD_S}, {1, 24, BARsalad3_SLAD_S}};

// Refers to the tables above and is shared by all salad orders. No .cooking is given, unlike a
// dish that has to go on the heat. The address in photos lets the dish see the variable's current
// value.
const Dish salads{.number = food::salad,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .tip = Tip::small,
                  .trash = 2.5,
                  .dishes = 2.5,
                  .rats = 0.5,
                  .photos = &GSNAPsaladvar};
}  // namespace

// The dish supplies everything that makes this order a salad.
SLAD_barO::SLAD_barO() : Order(salads) {}
