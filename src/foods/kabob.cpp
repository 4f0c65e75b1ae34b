/*
 * Describes the kabob orders, in which eight pieces go on a skewer and are then grilled. The
 * recipes are written as plain text, and pieces turns each line into the list of wanted items with
 * the help of the names in kinds. All tables meet in skewers, which the constructor gives to
 * Order. Only put is changed, to add a strike when two pieces of a kind come to lie side by side.
 */
#include "foods/kabob.h"

#include "stations/piece_list.h"

namespace {
using namespace kabob;

const Known<KBOB_barO> known{"KBOB_barO", station::kabob};

enum : unsigned { piece = 1 };
// Serves both as the limit for laying pieces and as the end of the task, so the skewer is finished
// exactly when nothing more fits.
constexpr Amount full{8, piece};

// Works out the button from the item number, in two columns of five. Squash is 7, so it gets
// button 8 at x 974 and y 190 + 90 * 2 = 370. The numbers in the enum therefore decide the layout,
// and an eleventh kind would land in the second column on top of the sixth, since 10 % 5 is 0. No
// kind has a limit of its own, as Chicken Kabob needs four of one; only the eight places set a
// bound.
constexpr Item kind(int item, int star, Sprite face, Sprite layer) {
  return {.is = item,
          .button = {item + 1, face, item < 5 ? 889. : 974., 190 + 90. * (item % 5)},
          .star = star,
          .most = 0,
          .groups = piece,
          .below = full,
          .layer = layer};
}
constexpr Item items[] = {
    kind(tomato, 1, IGPkbobtomatoS, F_KBOB_tomatoS),
    kind(beef, 1, IGPkbobbeefS, F_KBOB_beefS),
    kind(chicken, 1, IGPkbobchickenS, F_KBOB_chickenS),
    kind(green_pepper, 1, IGPkbobgreenpepS, F_KBOB_greenpepperS),
    kind(red_pepper, 1, IGPkbobredpepS, F_KBOB_redpepperS),
    kind(onion, 2, IGPkbobonionS, F_KBOB_onionS),
    kind(pineapple, 3, IGPkbobpineappleS, F_KBOB_pineappleS),
    kind(squash, 4, IGPkbobsquashS, F_KBOB_squashS),
    kind(zucchini, 5, IGPkbobzucchiniS, F_KBOB_zucchiniS),
    kind(mushroom, 5, IGPkbobmushroomS, F_KBOB_mushroomS),
};

// These names must be spelled as in the recipe lines, because that is how a line is matched to
// items.
constexpr Piece kinds[] = {
    {tomato, "Tomato"},         {beef, "Beef"},        {chicken, "Chicken"},     {green_pepper, "Green Pepper"},
    {red_pepper, "Red Pepper"}, {onion, "Onion"},      {pineapple, "Pineapple"}, {squash, "Squash"},
    {zucchini, "Zucchini"},     {mushroom, "Mushroom"}};
// The line is both what the customer says and the source of the wanted pieces, so changing a count
// in the text changes the recipe. Two rules hold for each line: the counts add up to eight, or the
// full skewer could never match, and no kind has more than four, or its pieces could not all be
// kept apart.
constexpr Recipe skewer(const char* title, const char* line) { return pieces(title, line, kinds); }
// clang-format off
constexpr Recipe recipes[] = {
    skewer("Classic Kabob", "(2) Tomato, (1) Beef, (1) Chicken, (2) Green Pepper,#(2) Red Pepper"),
    skewer("Meaty Kabob", "(1) Tomato, (3) Beef, (3) Chicken, (1) Green Pepper"),
    skewer("Pepper Kabob", "(1) Tomato, (1) Beef, (3) Green Pepper, (3) Red Pepper"),
    skewer("Red Kabob", "(3) Tomato, (1) Beef, (1) Green Pepper, (3) Red Pepper"),
    skewer("Kabobber", "(2) Tomato, (2) Beef, (2) Chicken, (1) Green Pepper,#(1) Red Pepper"),
    skewer("Chicken Kabob", "(2) Tomato, (4) Chicken, (1) Green Pepper, (1) Red Pepper"),
    skewer("Onion Kabob", "(1) Tomato, (1) Chicken, (1) Green Pepper, (1) Red Pepper,#(4) Onion"),
    skewer("Tower Kabob", "(1) Beef, (1) Chicken, (2) Green Pepper, (2) Red Pepper,#(2) Onion"),
    skewer("Tangy Kabob", "(1) Tomato, (2) Green Pepper, (2) Red Pepper, (3) Onion"),
    skewer("Juicy Kabob", "(2) Beef, (2) Chicken, (1) Green Pepper, (3) Onion"),
    skewer("Hawaiian Kabob", "(1) Tomato, (1) Beef, (2) Chicken, (2) Onion,#(2) Pineapple"),
    skewer("Pineapple Kabob", "(1) Tomato, (1) Beef, (1) Chicken, (1) Onion,#(4) Pineapple"),
    skewer("Kabomber", "(2) Beef, (1) Chicken, (1) Green Pepper, (1) Red Pepper,#(1) Onion, (2) Pineapple"),
    skewer("Kabob Sampler", "(1) Tomato, (1) Beef, (1) Chicken, (1) Green Pepper,#(1) Red Pepper, (1) Onion, (2) Pineapple"),
    skewer("Squash Kabob", "(1) Green Pepper, (1) Red Pepper, (1) Onion, (2) Pineapple,#(3) Squash"),
    skewer("Yellow Kabob", "(1) Beef, (1) Chicken, (3) Pineapple, (3) Squash"),
    skewer("Crazy Kabob", "(1) Tomato, (1) Chicken, (2) Green Pepper, (2) Onion,#(2) Squash"),
    skewer("Kabob Platter", "(1) Tomato, (2) Chicken, (1) Green Pepper, (1) Red Pepper,#(1) Onion, (1) Pineapple, (1) Squash"),
    skewer("Veggie Kabob", "(1) Tomato, (1) Green Pepper, (2) Onion, (2) Zucchini,#(2) Mushroom"),
    skewer("American Kabob", "(1) Beef, (1) Chicken, (1) Red Pepper, (1) Onion,#(2) Squash, (2) Mushroom"),
    skewer("Green Kabob", "(2) Chicken, (2) Green Pepper, (2) Zucchini, (2) Mushroom"),
    skewer("Odessa Kabob", "(3) Beef, (1) Squash, (3) Zucchini, (1) Mushroom"),
    skewer("Kabob Special", "(2) Tomato, (2) Green Pepper, (2) Pineapple, (2) Mushroom"),
    skewer("Tomato Kabob", "(3) Tomato, (1) Beef, (1) Chicken, (1) Zucchini,#(2) Mushroom"),
};
// clang-format on

constexpr Picture grill[] = {{F_KBOB_skewerS, {512, 300}}};
// Eight places, as many as full allows, from x 320 to 320 + 7 * 60 = 740.
constexpr auto on_the_skewer = places_in_a_row<8>({320, 300}, {60, 0}, -1);  // the first piece lies on top
constexpr Task tasks[] = {{.card = {INSTkabobboxS, {889, 100}},
                           .hint = taptickettocookS,
                           .ends = full,
                           .landing = Landing::slide,
                           .behind = grill,
                           .slots = on_the_skewer}};
// The ranges grow along with the items' stars: onion has star 2 and first appears in recipe 7,
// just past the first range, and pineapple with star 3 in recipe 11.
constexpr Choice choices[] = {{1, 6, BARkabob1_KBOB_S},
                              {1, 10, BARkabob2_KBOB_S},
                              {1, 14, BARkabob3_KBOB_S},
                              {1, 18, BARkabob4_KBOB_S},
                              {1, 24, BARkabob5_KBOB_S}};

// Exact judging fits here because the recipes carry true counts. The items are given no keys,
// which goes with touch_only.
const Dish skewers{.number = food::kabob,
                   .choices = choices,
                   .tasks = tasks,
                   .items = items,
                   .recipes = recipes,
                   .cooking = {.after = 1, .tick = 10, .sound = SBARgrillcookSND},
                   .judged = Judged::exact,
                   .bad_from = 2,
                   .touch_only = true,
                   .tip = Tip::big,
                   .date = Mark::shown,
                   .vip = Mark::shown,
                   .arrival_number = true};
}  // namespace

KBOB_barO::KBOB_barO() : Order(skewers) {}

// No piece may lie beside its like.
void KBOB_barO::put(int item, By by) {
  // Has to come before the base call, since once the piece is laid, back() would be the piece
  // itself and every one would count as a strike. The test for empty protects back() on the first
  // piece. Tomato, beef, beef gives one strike; three tomatoes in a row give two.
  if (!laid().empty() && laid().back() == item) ++Lstrikecountvar;
  Order::put(item, by);
}
