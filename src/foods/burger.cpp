/*
 * Describes the burger as data for Order, in two tasks: patties are first laid on the grill, then
 * the burger is stacked on the board. Raw and cooked patties are separate items, joined by .uses,
 * so a cooked one on the board draws on the raw ones from the grill. Recipes name cooked patties
 * and the other layers but no raw meat; what belongs on the grill is told by their fourth field.
 * The class itself adds no behaviour and passes the finished Dish to its base.
 */
#include "foods/burger.h"

namespace {
using namespace burger;

// Made for the sake of its construction, which links the class and its name to the station; no
// other line refers to it.
const Known<BUGR_barO> known{"BUGR_barO", station::burger};

// Puts both raw kinds into one group, so that they share a limit: with three meat and two chicken
// patties on the grill, .below = {5, patty} lets no sixth follow. Their .most of 0 therefore sets
// no limit of its own, just as for the cooked ones, which The Triple wants three times. Buttons
// and keys such as M and K occur twice without a clash, because the raw item belongs to task 0 and
// the cooked one to task 1.
enum : unsigned { patty = 1 };

// clang-format off
constexpr Item items[] = {
    {.is = raw_meat, .button = {1, IGPburgermeatS, 974, 160}, .key = 'M', .most = 0, .groups = patty, .below = {5, patty}, .layer = F_BUGR_rawmeatS},
    {.is = raw_chicken, .button = {2, IGPburgerchickenS, 974, 250}, .key = 'K', .star = 5, .most = 0, .groups = patty, .below = {5, patty}, .layer = F_BUGR_rawchickenS},

    {.is = meat, .button = {1, IGPburgermeatS, 889, 100}, .key = 'M', .task = 1, .most = 0, .uses = raw_meat, .layer = F_BUGR_meatS},
    {.is = lettuce, .button = {2, IGPburgerlettuceS, 889, 190}, .key = 'L', .task = 1, .layer = F_BUGR_lettuceS},
    {.is = bacon, .button = {3, IGPbaconstripsS, 889, 280}, .key = 'B', .task = 1, .most = 2, .layer = F_BUGR_baconS},
    {.is = cheese, .button = {4, IGPburgercheeseS, 889, 370}, .key = 'C', .task = 1, .most = 2, .layer = F_BUGR_cheeseS},
    {.is = chicken, .button = {5, IGPburgerchickenS, 974, 100}, .key = 'K', .task = 1, .star = 5, .most = 0, .uses = raw_chicken, .layer = F_BUGR_chickenS},
    {.is = pickles, .button = {6, IGPburgerpicklesS, 974, 190}, .key = 'P', .task = 1, .star = 2, .layer = F_BUGR_picklesS},
    {.is = onions, .button = {7, IGPburgeronionsS, 974, 280}, .key = 'O', .task = 1, .star = 3, .layer = F_BUGR_onionsS},
    {.is = swiss, .button = {8, IGPburgerswissS, 974, 370}, .key = 'S', .task = 1, .star = 4, .layer = F_BUGR_swissS},
    {.is = tomatoes, .button = {9, IGPburgertomatoesS, 974, 460}, .key = 'T', .task = 1, .layer = F_BUGR_tomatoesS},
};

// Positions count from 1 and are used by the choices below, so the groups must stay in this order.
// Each new star brings one item into play: pickles from recipe 13, onions from 19, swiss from 25
// and chicken from 31. An item listed twice is wanted twice, as the bacon in The HEARTSTOPPER!,
// and may not be listed more often than its .most allows. The fourth field names the patties to
// grill and has to agree with the list; recipes without a patty, like BLT, leave it out.
constexpr Recipe recipes[] = {
    {"The Original", "Meat, Lettuce, Bacon, Cheese and Tomatoes", {meat, lettuce, bacon, cheese, tomatoes}, "One meat patty..."},
    {"The Double", "Meat (2x), Lettuce, Bacon, Cheese and Tomatoes", {meat, meat, lettuce, bacon, cheese, tomatoes}, "Two meat patties..."},
    {"BLT", "Bacon, Lettuce and Tomatoes", {lettuce, bacon, tomatoes}},
    {"BLT and C", "Bacon, Lettuce, Tomatoes and Cheese", {lettuce, bacon, cheese, tomatoes}},
    {"The HEARTSTOPPER!", "Meat (2x), Bacon (2x), Cheese", {meat, meat, bacon, bacon, cheese}, "Two meat patties..."},
    {"The Lite Delight", "Meat and Lettuce only", {meat, lettuce}, "One meat patty..."},
    {"The Quillbrook", "Meat, Bacon, Cheese (2x) and Tomatoes", {meat, bacon, cheese, cheese, tomatoes}, "One meat patty..."},
    {"The Tumbleweed", "Bacon and Cheese only, please.", {bacon, cheese}},
    {"The Lonely Paddy", "Meat only, please.", {meat}, "One meat patty..."},
    {"The Triple", "Meat (3x) and Cheese", {meat, meat, meat, cheese}, "Three meat patties..."},
    {"The Triple w/Bacon", "Meat (3x), Bacon and Cheese", {meat, meat, meat, bacon, cheese}, "Three meat patties..."},
    {"The RED", "Meat and Tomatoes only, please.", {meat, tomatoes}, "One meat patty..."},
    // from two stars on
    {"The Veggie", "Lettuce, Tomatoes and Pickles", {lettuce, tomatoes, pickles}},
    {"The Pickler", "Meat, Cheese and Pickles", {meat, cheese, pickles}, "One meat patty..."},
    {"The Trio", "Meat, Tomatoes and Pickles", {meat, tomatoes, pickles}, "One meat patty..."},
    {"The P-D", "Meat (2x), Bacon and Pickles", {meat, meat, bacon, pickles}, "Two meat patties..."},
    {"The Stacked", "Meat, Lettuce, Bacon, Cheese, Tomatoes and Pickles", {meat, lettuce, bacon, cheese, tomatoes, pickles}, "One meat patty..."},
    {"The Greens", "Meat, Lettuce and Pickles", {meat, lettuce, pickles}, "One meat patty..."},
    // from three stars on
    {"The Super Sour", "Meat, Tomatoes, Pickles and Onions", {meat, tomatoes, pickles, onions}, "One meat patty..."},
    {"The Aroma!!!", "Meat and Onions only, please.", {meat, onions}, "One meat patty..."},
    {"The Extra Veggies", "Lettuce, Tomatoes, Pickles and Onions", {lettuce, tomatoes, pickles, onions}},
    {"The POWER!", "Meat (2x), Bacon, Cheese and Onions", {meat, meat, bacon, cheese, onions}, "Two meat patties..."},
    {"The BLOT", "Bacon, Lettuce, Onions and Tomatoes", {lettuce, bacon, tomatoes, onions}},
    {"The C-BLOT", "Cheese, Bacon, Lettuce, Onions and Tomatoes", {lettuce, bacon, cheese, tomatoes, onions}},
    // from four stars on
    {"The Cheesy Bread", "Bacon, Cheese and Swiss Cheese", {bacon, cheese, swiss}},
    {"The MELT!", "Meat, Cheese and Swiss Cheese", {meat, cheese, swiss}, "One meat patty..."},
    {"The Swiss", "Meat, Lettuce, Tomatoes and Swiss Cheese", {meat, lettuce, tomatoes, swiss}, "One meat patty..."},
    {"The Holy Burger", "Meat, Lettuce, Onions and Swiss Cheese", {meat, lettuce, onions, swiss}, "One meat patty..."},
    {"Tollwick Special", "Meat, Lettuce, Bacon, Cheese and Swiss Cheese", {meat, lettuce, bacon, cheese, swiss}, "One meat patty..."},
    {"The Double Melt", "Meat (2x), Cheese and Swiss Cheese", {meat, meat, cheese, swiss}, "Two meat patties..."},
    // from five stars on
    {"The Chick-a", "Chicken and Pickles only, please.", {chicken, pickles}, "One chicken patty..."},
    {"The Chick-a Deluxe", "Chicken, Lettuce, Tomatoes and Pickles", {chicken, lettuce, tomatoes, pickles}, "One chicken patty..."},
    {"The Chick-a Surpreme", "Chicken, Lettuce, Bacon, Cheese, Tomatoes and Pickles", {chicken, lettuce, bacon, cheese, tomatoes, pickles}, "One chicken patty..."},
    {"The Chick-a Melt", "Chicken, Bacon, Cheese, Pickles and Swiss Cheese", {chicken, bacon, cheese, pickles, swiss}, "One chicken patty..."},
    {"The Three Cs", "Chicken, Cheese and Swiss Cheese", {chicken, cheese, swiss}, "One chicken patty..."},
    {"The Double Cs", "Chicken (2x), Lettuce and Pickles", {chicken, chicken, lettuce, pickles}, "Two chicken patties..."},
    {"The Meat Lovers", "Chicken, Meat and Bacon", {meat, chicken, bacon}, "One chicken and one meat patty..."},
    {"The MIX", "Chicken, Meat, Lettuce, Cheese and Tomatoes", {meat, chicken, lettuce, cheese, tomatoes}, "One chicken and one meat patty..."},
    {"The American", "Chicken, Meat, Bacon, Cheese, Onions and Swiss Cheese", {meat, chicken, bacon, cheese, onions, swiss}, "One chicken and one meat patty..."},
    {"The EVERYTHING", "One of everything on it, please.", {meat, chicken, lettuce, bacon, cheese, tomatoes, pickles, onions, swiss}, "One chicken and one meat patty..."},
    // only ordered at the festival
    {"The Special", "Chicken, Lettuce, Bacon, Pickles and Swiss Cheese", {chicken, lettuce, bacon, pickles, swiss}, "One chicken patty..."},
};
// clang-format on

constexpr Picture grill[] = {{FgrillbaseS, {520, 350, 1.3}}};
// Five spots for the five patties that the group limit allows. Raising that limit calls for more
// spots here.
constexpr Place spots[] = {{420, 300}, {620, 300}, {350, 390}, {520, 390}, {690, 390}};

// Used by the picture of the lower half and by the stack on top of it, so moving the bun moves the
// whole burger.
constexpr Place bun{520, 420, 1.25};
constexpr Picture board[] = {{FwoodcuttingboardS, {520, 460, 1.3}}, {F_BUGR_bunbottomS, bun}};
// Thirteen places, starting 40 pixels above the bun at y 380 and going up by 25 to y 80. The
// EVERYTHING has nine layers, which brings its top one to 380 - 8 * 25 = 180.
constexpr auto stack = places_in_a_row<13>({bun.x, bun.y - 40, bun.scale}, {0, -25});

// The position in this list is the number that items give in .task: 0 is the grill, which raw
// patties get by default, and 1 is the board. Swapping the two would put the lettuce on the grill.
// The grill's ending counts the patty group, which cooked patties don't belong to.
constexpr Task tasks[] = {
    {.frame = Frame::small_right,
     .hint = taptickettocookS,
     .ends = {1, patty},
     .grill = true,
     .landing = Landing::rock,
     .behind = grill,
     .slots = spots},
    {.linger = 15, .landing = Landing::rock, .behind = board, .slots = stack, .lid = F_BUGR_buntopS},
};
// One entry for each star from one to five, with the upper bound at the end of that star's group:
// 12, 18, 24, 30 and 40. The festival's recipe is number 41 and lies beyond them all, so a recipe
// for five stars has to go before it, with the last bound raised to 41.
constexpr Choice choices[] = {{1, 12, BARburger1_BUGR_S},
                              {1, 18, BARburger2_BUGR_S},
                              {1, 24, BARburger3_BUGR_S},
                              {1, 30, BARburger4_BUGR_S},
                              {1, 40, BARburger5_BUGR_S}};

// Shared by all burger orders and never changed, so nothing that belongs to a single order may be
// kept here. The photo counter is passed as an address, because its value changes after the dish
// has been made.
const Dish burgers{.number = food::burger,
                   .choices = choices,
                   .tasks = tasks,
                   .items = items,
                   .recipes = recipes,
                   .cooking = {.after = 1, .sound = SBARpancookSND},
                   .tip = Tip::big,
                   .trash = 2.5,
                   .dishes = 1,
                   .rats = 2.5,
                   .date = Mark::booked,
                   .vip = Mark::booked,
                   .photos = &GSNAPburgervar,
                   .arrival_number = true};
}  // namespace

// The dish is all that sets a burger apart from other orders.
BUGR_barO::BUGR_barO() : Order(burgers) {}
