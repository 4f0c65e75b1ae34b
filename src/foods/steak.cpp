/*
 * Describes the steak order entirely as data: shakers, recipes, the plate and the grill's timing
 * are gathered in steaks, and Order does the rest. A recipe states amounts by repeating an item,
 * so the shakers have no upper limit and it is up to the player to stop in time. The star levels
 * of the shakers and the order of the recipes depend on each other through choices.
 */
#include "foods/steak.h"

namespace {
using namespace steak;

const Known<STKE_barO> known{"STKE_barO", station::steak};

// Each kind goes on as often as one likes.
constexpr Item shaker(int item, int key, int star, Button button) {
  // A most of 0 means no limit. Some recipes need that: Hickory Steak lists juice four times.
  return {.is = item, .button = button, .key = key, .star = star, .most = 0, .effect = {.sound = shaken}};
}
// A shaker's star must not be higher than that of the first recipe that uses it. Spicy opens at
// two stars and is first wanted by the third recipe; hickory opens at five and is first wanted by
// the ninth.
constexpr Item items[] = {
    shaker(seasoning, 'S', 1, {1, IGPsteakseasoningS, 889, 160}),
    shaker(juice, 'J', 1, {2, IGPsteakjuiceS, 889, 250}),
    shaker(bacon, 'B', 3, {3, IGPsteakbaconS, 889, 340}),
    shaker(citrus, 'C', 1, {4, IGPsteakcitrusS, 974, 160}),
    shaker(spicy, 'P', 2, {5, IGPsteakspicyS, 974, 250}),
    shaker(smokey, 'D', 4, {6, IGPsteaksmokeyS, 974, 340}),
    shaker(hickory, 'H', 5, {7, IGPsteakhickoryS, 974, 430}),
};

// clang-format off
constexpr Recipe recipes[] = {
    {"Classic Steak", "Seasoned three times, with one Juice", {seasoning, seasoning, seasoning, juice}},
    {"Citrus Steak", "Once Seasoned, twice Juicy and one serving of Citrus", {seasoning, juice, juice, citrus}},
    // from two stars on
    {"Spicy Steak", "Seasoning, four Spicy servings and two Juicy", {seasoning, juice, juice, spicy, spicy, spicy, spicy}},
    {"The Dry Spicy Steak", "Seasoning, with two kicks of Spice", {seasoning, spicy, spicy}},
    // from three stars on
    {"Baconesque", "Seasoning, Twice Juicy and Twice Bacony", {seasoning, juice, juice, bacon, bacon}},
    {"Spicy Baconesque", "Seasoning, Juicy, Twice Spicy and Twice Bacony", {seasoning, juice, spicy, spicy, bacon, bacon}},
    // from four stars on
    {"Spicy Smokey Steak", "Twice Seasoned, Smoked, three Spicy and two Juicy", {seasoning, seasoning, juice, juice, spicy, spicy, spicy, smokey}},
    {"Smokey Orange Steak", "Seasoning, Smokey, Juicy and two Citrus", {seasoning, juice, citrus, citrus, smokey}},
    // from five stars on
    {"Hickory Steak", "Twice Seasoned, with two Hickory and four Juice", {seasoning, seasoning, juice, juice, juice, juice, hickory, hickory}},
    {"West Texas Steak", "Give me everything you got, doubled, but no Citrus", {seasoning, seasoning, juice, juice, spicy, spicy, bacon, bacon, smokey, smokey, hickory, hickory}},
};
// clang-format on

constexpr Picture plate[] = {{FsteelbaseS, {520, 400, 1.3}}, {F_STKE_rawsteakS, {520, 355}}};
// The pictures of plate are listed from back to front, the base before the raw steak that lies on
// it.
constexpr Task tasks[] = {{.frame = Frame::small,
                           .hint = taptickettocookS,
                           .quiet = true,
                           .cloud = {FspicecloudS, {520, 200}},
                           .behind = plate}};
// Every star level opens two more recipes, from 2 up to all 10, so a new recipe has to go into its
// own group and the later bounds have to move with it. The sprite is the same at all five.
constexpr Choice choices[] = {{1, 2, BARsteak_STKE_S},
                              {1, 4, BARsteak_STKE_S},
                              {1, 6, BARsteak_STKE_S},
                              {1, 8, BARsteak_STKE_S},
                              {1, 10, BARsteak_STKE_S}};

// The cooking sound and times belong to the dish as a whole, so all ten recipes cook alike.
const Dish steaks{.number = food::steak,
                  .choices = choices,
                  .tasks = tasks,
                  .items = items,
                  .recipes = recipes,
                  .cooking = {.after = 1, .tick = 50, .done_tick = 12, .sound = SBARgrillcookSND},
                  .tip = Tip::big,
                  .trash = 1,
                  .dishes = 2.5,
                  .rats = 0.5,
                  .vip = Mark::booked,
                  .photos = &GSNAPsteakvar};
}  // namespace

STKE_barO::STKE_barO() : Order(steaks) {}
