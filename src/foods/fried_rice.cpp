/*
 * Describes fried rice: one of three kinds of rice goes into the wok first, then the other
 * ingredients, and then it is cooked. Nearly everything is in the tables, which reach Order
 * through one Dish. The only behaviour added is in lay(), which keeps the rice from bouncing and
 * knows it by its place in the wok.
 */
#include "foods/fried_rice.h"

namespace {
using namespace fried_rice;

const Known<RICE_barO> known{"RICE_barO", station::fried_rice};

enum : unsigned { rice = 1 };
// Works in both directions. As an upper limit it refuses a second rice, whatever its kind; as a
// condition it holds back every other ingredient until there is rice. It also ends the task.
constexpr Amount in_the_wok{1, rice};

// For the rice, which sizzles as it lands and throws up three crumbs of its own kind.
constexpr Effect fry(Crumb kind) {
  return {.sound = SBARgrillfadeSND, .bits = 3, .kind = kind, .area = {480, 60, 330, 15}};
}
// For the lighter things thrown on the rice: a single crumb, and no sound set here. Eggs, baby
// corn, shrimp, beef and chicken go without an effect.
constexpr Effect drop(Crumb kind) { return {.bits = 1, .kind = kind, .area = {500, 40, 315}}; }
// bottom is more than a position, as lay() takes whatever lies exactly there for rice. An
// ingredient given the same place would stop bouncing, and a rice given another would start.
constexpr Place bottom{518, 319, 1.33}, over_it{515, 316, 1.33}, beside_it{528, 326, 1.33};

// clang-format off
constexpr Item items[] = {
    {.is = golden, .button = {1, IGPfricefriedrS, 889, 100}, .groups = rice, .below = in_the_wok, .layer = F_RICE_friedriceS, .place = bottom, .effect = fry(crumb::fried_rice)},
    {.is = steamed, .button = {2, IGPfricewhiterS, 889, 190}, .star = 2, .groups = rice, .below = in_the_wok, .layer = F_RICE_whitericeS, .place = bottom, .effect = fry(crumb::white_rice)},
    {.is = whole, .button = {8, IGPfricebrownrS, 974, 100}, .star = 3, .groups = rice, .below = in_the_wok, .layer = F_RICE_brownriceS, .place = bottom, .effect = fry(crumb::brown_rice)},
    {.is = broccoli, .button = {9, IGPbroccoliS, 974, 280}, .star = 3, .after = in_the_wok, .layer = F_RICE_broccoliS, .place = over_it, .effect = drop(crumb::broccoli)},
    {.is = peas, .button = {3, IGPfricepeasS, 889, 280}, .after = in_the_wok, .layer = F_RICE_peasS, .place = over_it, .effect = drop(crumb::pea)},
    {.is = carrots, .button = {4, IGPfricecarrotsS, 889, 370}, .after = in_the_wok, .layer = F_RICE_carrotsS, .place = over_it, .effect = drop(crumb::carrot)},
    {.is = eggs, .button = {5, IGPeggsS, 889, 460}, .after = in_the_wok, .layer = F_RICE_eggsS, .place = beside_it},
    {.is = onions, .button = {6, IGPfriceonionsS, 889, 550}, .after = in_the_wok, .layer = F_RICE_onionsS, .place = over_it, .effect = drop(crumb::white_onion)},
    {.is = baby_corn, .button = {7, IGPfricebabycornS, 974, 190}, .star = 2, .after = in_the_wok, .layer = F_RICE_babycornS, .place = over_it},
    {.is = shrimp, .button = {10, IGPfriceshrimpS, 974, 370}, .star = 4, .after = in_the_wok, .layer = F_RICE_shrimpS, .place = over_it},
    {.is = beef, .button = {11, IGPfricebeefS, 974, 460}, .star = 4, .after = in_the_wok, .layer = F_RICE_beefS, .place = over_it},
    {.is = chicken, .button = {12, IGPfricechickenS, 974, 550}, .star = 4, .after = in_the_wok, .layer = F_RICE_chickenS, .place = over_it},
};

// Each recipe names exactly one rice, since the wok takes no second. The order of the list matters
// too: choices cuts it off by number, so a new recipe has to go in among those that need the same
// stars, and the limits there have to move with it.
constexpr Recipe recipes[] = {
    {"Classic Fried Rice", "Fried Rice, Peas, Carrots, Eggs and Onions", {golden, peas, carrots, eggs, onions}},
    {"Lite Fried Rice", "Fried Rice, Peas, Carrots", {golden, peas, carrots}},
    {"Sour Fried Rice", "Fried Rice, Eggs and Onions", {golden, eggs, onions}},
    {"Sweet Fried Rice", "Fried Rice, Peas, Carrots and Eggs", {golden, peas, carrots, eggs}},
    {"Classic White Rice", "White Rice, Peas, Carrots, Eggs, Onions", {steamed, peas, carrots, eggs, onions}},
    {"Yellow White Rice", "White Rice, Eggs and Baby Corn", {steamed, eggs, baby_corn}},
    {"Crunchy White Rice", "White Rice, Eggs, Onions and Baby Corn", {steamed, eggs, onions, baby_corn}},
    {"Special White Rice", "White Rice, Peas, Carrots, Eggs, Onions and Baby Corn", {steamed, peas, carrots, eggs, onions, baby_corn}},
    {"Classic Brown Rice", "Brown Rice, Peas, Carrots, Eggs and Onions", {whole, peas, carrots, eggs, onions}},
    {"Deluxe Brown Rice", "Brown Rice, Peas, Carrots, Eggs, Onions, Baby Corn and#Broccoli", {whole, peas, carrots, eggs, onions, baby_corn, broccoli}},
    {"Delight White Rice", "White Rice, Peas, Carrots, Eggs, Onions, Baby Corn and#Broccoli", {steamed, peas, carrots, eggs, onions, baby_corn, broccoli}},
    {"Lite Rice", "White Rice, Baby Corn and Broccoli", {steamed, baby_corn, broccoli}},
    {"Brown Sour Rice", "Brown Rice, Eggs and Onions", {whole, eggs, onions}},
    {"Oriental Shrimp Rice", "Fried Rice, Peas, Carrots, Eggs, Broccoli and Shrimp", {golden, peas, carrots, eggs, broccoli, shrimp}},
    {"Oriental Chicken Rice", "Fried Rice, Peas, Carrots, Eggs, Broccoli and Chicken", {golden, peas, carrots, eggs, broccoli, chicken}},
    {"Oriental Beef Rice", "Fried Rice, Peas, Carrots, Eggs and Beef", {golden, peas, carrots, eggs, beef}},
    {"Gourmet Rice", "Fried Rice, with everything but Shrimp.", {golden, peas, carrots, eggs, onions, baby_corn, broccoli, beef, chicken}},
    {"Emperor Fried Rice", "Fried Rice, with everything on it.", {golden, peas, carrots, eggs, onions, baby_corn, broccoli, shrimp, beef, chicken}},
    {"Emperor White Rice", "White Rice, with everything on it.", {steamed, peas, carrots, eggs, onions, baby_corn, broccoli, shrimp, beef, chicken}},
    {"Emperor Brown Rice", "Brown Rice, with everything on it.", {whole, peas, carrots, eggs, onions, baby_corn, broccoli, shrimp, beef, chicken}},
};
// clang-format on

constexpr Picture wok[] = {{FwokS, {515, 350, 1.33}}}, handle[] = {{FwokhandleS, {380, 415, 1.33}}};
// The handle is drawn in front and the wok behind, so the food lies between them.
constexpr Task tasks[] = {{.hint = taptickettocookS, .ends = in_the_wok, .behind = wok, .before = handle}};
// Each row reaches further down the list, in step with the stars of the ingredients. Recipes 1 to
// 4 need none, those up to 8 add white rice and baby corn at two stars, those up to 13 add brown
// rice and broccoli at three, and the rest add shrimp, beef and chicken at four.
constexpr Choice choices[] = {{1, 4, BARfriedrice1_RICE_S},
                              {1, 8, BARfriedrice2_RICE_S},
                              {1, 13, BARfriedrice3_RICE_S},
                              {1, 20, BARfriedrice4_RICE_S}};

const Dish woks{.number = food::fried_rice,
                .choices = choices,
                .tasks = tasks,
                .items = items,
                .recipes = recipes,
                .cooking = {.after = 1, .tick = 8, .penalty = 10, .sound = SBARpancookSND},
                .judged = Judged::listed,
                .touch_only = true,
                .trash = 1,
                .dishes = 2.5,
                .rats = 1,
                .vip = Mark::shown,
                .counted_at_bar = true,
                .empty_page = true};
}  // namespace

// Hands over the same constant tables for each order of fried rice; what differs between orders is
// kept in the order itself.
RICE_barO::RICE_barO() : Order(woks) {}

// The rice lies still; what is thrown on it bounces.
void RICE_barO::lay(Layer layer) {
  // Has to happen before Order::lay() receives the layer. Golden rice at 518, 319 matches bottom
  // and gets no bounce, while peas at 515, 316 do not match and keep theirs. The layer is this
  // method's own copy, so the change touches no other.
  if (layer.place == bottom) layer.bounce.offset = 0;
  Order::lay(layer);
}
