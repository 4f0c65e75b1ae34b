/*
 * Describes the baked potato as data and leaves the whole behaviour to Order, as the class
 * overrides nothing. The topping numbers from the header tie the tables together: an item carries
 * its number in .is, and a recipe lists the numbers it wants. Stars run through them as well,
 * since an item names the star it needs and the choices widen the range of recipes to match. The
 * Dish at the end gathers the tables, and the constructor hands it to the base.
 */
#include "foods/baked_potato.h"

namespace {
using namespace baked_potato;

// Nothing below refers to this object; it is there for its construction, which ties the class and
// its name to the station.
const Known<POTO_barO> known{"POTO_barO", station::baked_potato};

// Cheese and ham pass an x of their own, 590 and 500; the other crumbs fall with 410.
constexpr Effect drop(Crumb kind, double x = 410) { return {.bits = 1, .kind = kind, .area = {x, 40, 220}}; }
// Shared by butter and sour cream, which land in one piece and leave no crumbs.
constexpr Effect plop{.sound = SscoopdropSND};
constexpr Effect pour{.sound = poured, .drops = 3, .colour = orange, .area = {500, 40, 260, -5}};
// Nine of the eleven toppings share this place, so moving it moves them together. Butter and sour
// cream have their own and must be moved by hand.
constexpr Place opening{520, 230, 1.3};

// clang-format off
constexpr Item items[] = {
    {.is = cheese, .button = {1, IGPshredcheeseS, 889, 100}, .key = 'C', .layer = F_POTO_cheeseS, .place = opening, .effect = drop(crumb::cheese, 590)},
    {.is = queso, .button = {9, IGPquesoS, 974, 370}, .key = 'Q', .star = 3, .layer = F_POTO_quesoS, .place = opening, .effect = pour},
    {.is = spices, .button = {7, IGPspicecloudS, 974, 190}, .key = 'P', .star = 2, .layer = F_POTO_spicesS, .place = opening, .effect = {.sound = shaken}},
    {.is = onions, .button = {11, IGPwhiteonionsS, 974, 550}, .key = 'O', .layer = F_POTO_onionsS, .place = opening, .effect = drop(crumb::white_onion)},
    {.is = olives, .button = {6, IGPolivesS, 974, 100}, .key = 'V', .star = 2, .layer = F_POTO_olivesS, .place = opening, .effect = drop(crumb::olive)},
    {.is = chives, .button = {4, IGPchivesS, 889, 370}, .key = 'H', .layer = F_POTO_chivesS, .place = opening, .effect = drop(crumb::chive)},
    {.is = bacon, .button = {5, IGPbaconstripsS, 889, 460}, .key = 'B', .layer = F_POTO_baconS, .place = opening, .effect = drop(crumb::bacon)},
    {.is = meats, .button = {10, IGPhambitsS, 974, 460}, .key = 'M', .star = 4, .layer = F_POTO_meatsS, .place = opening, .effect = drop(crumb::ham, 500)},
    {.is = broccoli, .button = {8, IGPbroccoliS, 974, 280}, .key = 'R', .star = 3, .layer = F_POTO_broccoliS, .place = opening, .effect = drop(crumb::broccoli)},
    {.is = butter, .button = {3, IGPbutterS, 889, 280}, .key = 'Y', .layer = F_POTO_butterS, .place = {500, 210, 1.3}, .effect = plop},
    {.is = sour_cream, .button = {2, IGPsourcreamS, 889, 190}, .key = 'S', .layer = F_POTO_sourcreamS, .place = {550, 180, 1.3}, .effect = plop},
};

// The order matters, because the choices below refer to recipes by position, counted from 1. The
// groups end at 10, 14, 18 and 24; a recipe added to a group shifts each later bound by one. A
// recipe must not stand before the star of its toppings: olives need two stars and first appear in
// the eleventh. The wording and the list are kept in step by hand, so change both. A recipe
// without a list, like The Dry Potato, wants no topping.
constexpr Recipe recipes[] = {
    {"Classic Baked Potato", "Cheese, Sour Cream, Butter", {cheese, sour_cream, butter}},
    {"Classic Potato w/Bacon", "Cheese, Sour Cream, Butter and Bacon", {cheese, sour_cream, butter, bacon}},
    {"Deluxe Potato", "Cheese, Sour Cream, Butter, Chives, Bacon and Onions", {cheese, sour_cream, butter, chives, bacon, onions}},
    {"Plain Potato", "Just Butter, please.", {butter}},
    {"Sour Potato", "Sour Cream and Onions", {sour_cream, onions}},
    {"Lite Potato", "Sour Cream, Chives and Onions", {sour_cream, chives, onions}},
    {"The Dry Potato", "Nothing on it, please."},
    {"Sour Potato w/Bacon", "Sour Cream, Bacon and Onions", {sour_cream, bacon, onions}},
    {"Lite n Cheesy Potato", "Cheese and Sour Cream", {cheese, sour_cream}},
    {"Chives & Bacon Potato", "Butter, Chives and Bacon", {butter, chives, bacon}},
    // from two stars on
    {"Spicy Olive Potato", "Cheese, Sour Cream, Butter, Olives and Spices", {cheese, sour_cream, butter, olives, spices}},
    {"Spicy Classic Potato", "Cheese, Sour Cream, Butter and Spices", {cheese, sour_cream, butter, spices}},
    {"Spicy Bacon Potato", "Cheese, Sour Cream, Butter, Bacon, Onions and Spices", {cheese, sour_cream, butter, bacon, spices, onions}},
    {"Spicy Deluxe Potato", "Cheese, Butter, Chives, Bacon, Onions, Olives and Spices", {cheese, butter, chives, bacon, olives, spices, onions}},
    // from three stars on
    {"Broccoli & Cheesy Potato", "Broccoli and Queso, please.", {broccoli, queso}},
    {"Broccoli & Cheesy Surpreme", "Bacon, Onions, Broccoli and Queso", {bacon, broccoli, queso, onions}},
    {"Green Potato", "Cheese, Sour Cream, Chives, Onions, Olives, Spices#and Broccoli", {cheese, sour_cream, chives, olives, spices, broccoli, onions}},
    {"Cheesy Deluxe Potato", "Cheese, Butter, Bacon, Spices and Queso", {cheese, butter, bacon, spices, queso}},
    // from four stars on
    {"Meat Classic Potato", "Cheese, Sour Cream, Bacon and Meats", {cheese, sour_cream, bacon, meats}},
    {"Meaty Deluxe Potato", "Chives, Bacon, Spices, Queso and Meats", {chives, bacon, spices, queso, meats}},
    {"Simply Meat Potato", "Butter and Meat, please.", {butter, meats}},
    {"Meaty Broccoli Potato", "Spices, Broccoli, Queso and Meats", {spices, broccoli, queso, meats}},
    {"Fully Loaded Potato", "Everything but the Queso, please.", {cheese, sour_cream, butter, chives, bacon, olives, spices, broccoli, meats, onions}},
    {"Fully Loaded w/Queso", "Everything including Queso, except Cheese.", {sour_cream, butter, chives, bacon, olives, spices, broccoli, queso, meats, onions}},
};
// clang-format on

constexpr Picture board[] = {{FwoodcuttingboardS, {520, 370, 1.3}}, {F_POTO_bakedpotatoS, {520, 286, 1.3}}};
// The one task sets nothing but its background; hint, ending and slots keep their defaults.
constexpr Task tasks[] = {{.behind = board}};
// One entry for each star from one to four. With two stars the range is 1 to 14, which adds the
// four recipes with olives or spices.
constexpr Choice choices[] = {
    {1, 10, BARpotato1_POTO_S}, {1, 14, BARpotato2_POTO_S}, {1, 18, BARpotato3_POTO_S}, {1, 24, BARpotato4_POTO_S}};

// C++ wants designated fields in the order in which the struct declares them, so a new one can't
// simply go at the end. The photo counter is given by address, which makes the dish refer to the
// global itself and not to its value at start-up.
const Dish potatoes{.number = food::baked_potato,
                    .choices = choices,
                    .tasks = tasks,
                    .items = items,
                    .recipes = recipes,
                    .cooking = {.after = 0, .sound = SBARovencookSND},
                    .tip = Tip::big,
                    .trash = 2.5,
                    .dishes = 1,
                    .rats = 0.5,
                    .date = Mark::booked,
                    .photos = &GSNAPpotatovar};
}  // namespace

POTO_barO::POTO_barO() : Order(potatoes) {}
