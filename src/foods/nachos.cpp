/*
 * Describes the nacho orders, which run in two tasks: meat is cooked on the grill, then the chips
 * are topped, also with that meat. Each meat therefore exists twice, as a raw item in the first
 * task and as a cooked one in the second that names the raw one in uses. The tables reach Order
 * through bowls. The overrides add an answer to key presses: answer checks is_wanted and lights a
 * starburst, step turns and fades it, and draw_base paints it.
 */
#include "foods/nachos.h"

#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
using namespace nachos;

const Known<NCHO_barO> known{"NCHO_barO", station::nachos};

// Marks the raw meats alone, so that the end of the grill task can be counted without the
// toppings.
enum : unsigned { protein = 1 };

// Makes the effect for toppings that fall as crumbs; only the kind of crumb differs between them.
constexpr Effect drop(Crumb kind) { return {.bits = 1, .kind = kind, .area = {500, 40, 300}}; }
constexpr Effect plop{.sound = SscoopdropSND};
constexpr Effect pour{.sound = poured, .drops = 3, .colour = orange, .area = {500, 40, 320}};
// The toppings share chips so that their pictures line up on the heap, and the bottom of the bowl
// has its own place lower down. Sour cream and guacamole are the exceptions, set side by side at
// 460 and 580, 60 to either side of the middle.
constexpr Place bowl{520, 360, 1.3}, chips{520, 308, 1.3};

// clang-format off
constexpr Item items[] = {
    {.is = raw_meat, .button = {1, IGPnachobeefS, 974, 160}, .key = 'G', .groups = protein, .layer = F_NCHO_rawbeefS, .place = {380, 320, 1.3}},
    {.is = raw_shrimp, .button = {2, IGPnachoshrimpS, 974, 250}, .key = 'S', .star = 3, .groups = protein, .layer = F_NCHO_rawshrimpS, .place = {620, 310, 1.3}},
    {.is = raw_chicken, .button = {3, IGPnachochickenS, 974, 340}, .key = 'K', .star = 4, .groups = protein, .layer = F_NCHO_rawchickenS, .place = {380, 400, 1.3}},
    {.is = raw_beef, .button = {4, IGPnachosteakS, 974, 430}, .key = 'F', .star = 4, .groups = protein, .layer = F_NCHO_rawsteakS, .place = {625, 395, 1.3}},

    {.is = queso, .button = {1, IGPquesoS, 889, 100}, .key = 'Q', .task = 1, .layer = F_NCHO_quesoS, .place = chips, .effect = pour},
    {.is = tomatoes, .button = {6, IGPpizzatomatoesS, 974, 190}, .key = 'T', .task = 1, .layer = F_NCHO_tomatoesS, .place = chips, .effect = drop(crumb::tomato)},
    {.is = rice, .button = {9, IGPriceS, 974, 460}, .key = 'R', .task = 1, .star = 2, .layer = F_NCHO_riceS, .place = chips},
    {.is = onions, .button = {7, IGPwhiteonionsS, 974, 280}, .key = 'O', .task = 1, .layer = F_NCHO_onionsS, .place = chips, .effect = drop(crumb::white_onion)},
    {.is = olives, .button = {4, IGPolivesS, 889, 370}, .key = 'V', .task = 1, .layer = F_NCHO_olivesS, .place = chips, .effect = drop(crumb::olive)},
    {.is = jalapenos, .button = {5, IGPnachojalapenoS, 974, 100}, .key = 'J', .task = 1, .layer = F_NCHO_jalapenosS, .place = chips, .effect = drop(crumb::jalapeno)},
    {.is = beans, .button = {8, IGPbeansS, 974, 370}, .key = 'B', .task = 1, .star = 2, .layer = F_NCHO_beansS, .place = chips, .effect = drop(crumb::bean)},
    {.is = meat, .button = {11, IGPnachobeefS, 974, 100, 2}, .key = 'G', .task = 1, .uses = raw_meat, .layer = F_NCHO_beefS, .place = chips, .effect = drop(crumb::sausage)},
    {.is = shrimp, .button = {12, IGPnachoshrimpS, 974, 190, 2}, .key = 'S', .task = 1, .star = 3, .uses = raw_shrimp, .layer = F_NCHO_shrimpS, .place = chips},
    {.is = chicken, .button = {13, IGPnachochickenS, 974, 280, 2}, .key = 'K', .task = 1, .star = 4, .uses = raw_chicken, .layer = F_NCHO_chickenS, .place = chips},
    {.is = beef, .button = {14, IGPnachosteakS, 974, 370, 2}, .key = 'F', .task = 1, .star = 4, .uses = raw_beef, .layer = F_NCHO_steakS, .place = chips},
    {.is = sour_cream, .button = {2, IGPsourcreamS, 889, 190}, .key = 'C', .task = 1, .layer = F_NCHO_sourcreamS, .place = {460, 256, 1.3}, .effect = plop},
    {.is = guacamole, .button = {3, IGPnachoguacS, 889, 280}, .key = 'U', .task = 1, .layer = F_NCHO_guacamoleS, .place = {580, 256, 1.3}, .effect = plop},
};

// The wants name cooked meats, never raw ones; is_wanted finds the way back to the raw item. The
// last text of a recipe tells the cook what to grill and is written by hand, so it must be changed
// together with the meats in the list. Recipes without meat leave it out. The order counts as
// well, since the choices below refer to recipes by position.
constexpr Recipe recipes[] = {
    {"Classic Nachos", "Queso and Ground Meat", {meat, queso}, "Ground Meat..."},
    {"Surpreme Nachos", "Queso, Sour Cream, Jalapenos, Tomatoes and Ground Meat", {meat, queso, sour_cream, jalapenos, tomatoes}, "Ground Meat..."},
    {"Royal Nachos", "Queso, Sour Cream, Guacamole, Olives, Jalapenos, Tomatoes,#Onions and Ground Meat", {meat, queso, sour_cream, guacamole, olives, jalapenos, tomatoes, onions}, "Ground Meat..."},
    {"Veggie Nachos", "Queso, Olives, Jalapenos, Tomatoes and Onions", {queso, olives, jalapenos, tomatoes, onions}},
    {"Sour Veggie Nachos", "Queso, Sour Cream, Olives, Jalapenos, Tomatoes and#Onions", {queso, sour_cream, olives, jalapenos, tomatoes, onions}},
    {"Guac a Nachos", "Queso and Guacamole", {queso, guacamole}},
    {"Fiesty Nachos", "Queso, Sour Cream, Guacamole, Jalapenos and Onions", {queso, sour_cream, guacamole, jalapenos, onions}},
    {"Guac and Chips", "Guacamole, Jalapenos and Tomatoes", {guacamole, jalapenos, tomatoes}},
    {"Jalanacho", "Queso and Jalapenos", {queso, jalapenos}},
    {"Bowl of Chips", "Just a bowl of chips, nothing on it please!"},
    {"Italian Style Nachos", "Queso, Olives, Onions and Ground Meat", {meat, queso, olives, onions}, "Ground Meat..."},
    {"Scoops of Plenty", "Queso, Sour Cream, Guacamole and Onions", {queso, sour_cream, guacamole, onions}},
    // from two stars on
    {"The Tollwick Special", "Queso, Beans, Rice and Ground Meat", {meat, queso, beans, rice}, "Ground Meat..."},
    {"Mexican Siesta", "Queso, Guacamole, Beans, Rice and Ground Meat", {meat, queso, guacamole, beans, rice}, "Ground Meat..."},
    {"Mexican Fiesta", "Queso, Sour Cream, Olives, Jalapenos, Tomatoes, Onions,#Beans and Rice", {queso, sour_cream, olives, jalapenos, tomatoes, onions, beans, rice}},
    {"Rice and Beans", "Queso, Beans and Rice", {queso, beans, rice}},
    {"Beef and Beans", "Queso, Beans and Ground Meat", {meat, queso, beans}, "Ground Meat..."},
    {"Spicy Rice Special", "Queso, Sour Cream, Jalapenos, Tomatoes, Onions and#Rice", {queso, sour_cream, jalapenos, tomatoes, onions, rice}},
    // from three stars on
    {"Shrimp Nachos", "Queso, Sour Cream, Guacamole, Jalapenos, Tomatoes#and Shrimp", {shrimp, queso, sour_cream, guacamole, jalapenos, tomatoes}, "Shrimp..."},
    {"Deluxe Shrimp Nachos", "Queso, Sour Cream, Guacamole, Olives, Jalapenos,#Tomatoes, Onions, Beans, Ground Meat and Shrimp", {meat, shrimp, queso, sour_cream, guacamole, olives, jalapenos, tomatoes, onions, beans}, "Ground Meat and Shrimp..."},
    {"New Orleans Nachos", "Queso, Guacamole, Olives, Tomatoes, Beans, Rice and#Shrimp", {shrimp, queso, guacamole, olives, tomatoes, beans, rice}, "Shrimp..."},
    {"Classic Shrimp Nachos", "Queso, Sour Cream, Guacamole and Shrimp", {shrimp, queso, sour_cream, guacamole}, "Shrimp..."},
    // from four stars on
    {"Beef Fajita Nachos", "Queso, Sour Cream, Guacamole, Tomatoes, Onions, Beans#and Beef Fajitas", {beef, queso, sour_cream, guacamole, tomatoes, onions, beans}, "Beef Fajitas..."},
    {"Chicken Fajita Nachos", "Queso, Sour Cream, Guacamole, Tomatoes, Onions, Beans#and Chicken Fajitas", {chicken, queso, sour_cream, guacamole, tomatoes, onions, beans}, "Chicken Fajitas..."},
    {"Combo Fajita Nachos", "Queso, Sour Cream, Guacamole, Tomatoes, Onions, Beans,#Chicken and Beef Fajitas", {chicken, beef, queso, sour_cream, guacamole, tomatoes, onions, beans}, "Chicken and Beef Fajitas..."},
    {"EXTREME FAJITAS!!!!!", "Queso, Sour Cream, Jalapenos, Tomatoes, Onions, Beans,#Chicken and Beef Fajitas, Shrimp", {shrimp, chicken, beef, queso, sour_cream, jalapenos, tomatoes, onions, beans}, "Shrimp, Chicken and Beef Fajitas..."},
    {"Tollwick Deluxe Special", "Queso, Beans, Rice, Chicken and Beef Fajitas", {chicken, beef, queso, beans, rice}, "Chicken and Beef Fajitas..."},
    {"Classic American", "Queso, Sour Cream, Guacamole, Olives, Jalapenos,#Tomatoes, Chicken and Beef Fajitas, Ground Meat", {meat, chicken, beef, queso, sour_cream, guacamole, olives, jalapenos, tomatoes}, "Ground Meat, Chicken and Beef Fajitas..."},
    {"Fiery Fiesta Nachos", "Queso, Olives, Jalapenos, Onions, Rice, Chicken Fajitas#and Shrimp", {shrimp, chicken, queso, olives, jalapenos, onions, rice}, "Shrimp and Chicken Fajitas..."},
    {"All Meat Special", "Queso, Sour Cream, Guacamole, Beans, Chicken and Beef#Fajitas, Shrimp and Ground Meat", {meat, shrimp, chicken, beef, queso, sour_cream, guacamole, beans}, "Ground Meat, Shrimp, Chicken and Beef Fajitas..."},
    {"Beefy Surpreme", "Queso, Guacamole, Beans, Beef Fajitas and Ground Meat", {meat, beef, queso, guacamole, beans}, "Beef Fajitas, Ground Meat..."},
    {"Fully Loaded Nachos", "One of everything, please.", {meat, shrimp, chicken, beef, queso, sour_cream, guacamole, olives, jalapenos, tomatoes, onions, beans, rice}, "Ground Meat, Shrimp, Chicken and Beef Fajitas..."},
};
// clang-format on

constexpr Picture grill[] = {{FgrillbaseS, {520, 350, 1.3}}};
// Listed from the back forward: the bowl has to come after the board it stands on.
constexpr Picture board[] = {{FwoodcuttingboardS, {520, 420, 1.3}}, {F_NCHO_bowlbottomS, bowl}};
// One raw meat is enough to end the grill task, although a recipe may want up to four, as Fully
// Loaded Nachos does. The second task sets no end of its own.
constexpr Task tasks[] = {{.frame = Frame::small_right,
                           .hint = taptickettocookS,
                           .ends = {1, protein},
                           .grill = true,
                           .landing = Landing::rock,
                           .behind = grill},
                          {.behind = board}};
// Every range begins at 1, so each choice includes the ones before it. The bounds match the star
// remarks among the recipes: 12 plain ones, then 6, 4 and 10 more, which makes 32. The stars of
// the items follow the same steps, with shrimp from three stars and the fajita meats from four.
constexpr Choice choices[] = {
    {1, 12, BARnachos1_NCHO_S}, {1, 18, BARnachos2_NCHO_S}, {1, 22, BARnachos3_NCHO_S}, {1, 32, BARnachos4_NCHO_S}};

// Cooking comes after the first task, so the meat is done before the bowl is filled.
const Dish bowls{.number = food::nachos,
                 .choices = choices,
                 .tasks = tasks,
                 .items = items,
                 .recipes = recipes,
                 .cooking = {.after = 1, .sound = SBARpancookSND},
                 .tip = Tip::small,
                 .trash = 1,
                 .dishes = 2.5,
                 .rats = 2.5,
                 .date = Mark::booked,
                 .vip = Mark::booked,
                 .photos = &GSNAPnachosvar,
                 .arrival_number = true};
}  // namespace

NCHO_barO::NCHO_barO() : Order(bowls) {}

void NCHO_barO::step() {
  Order::step();
  // Turns on whether or not the starburst is visible, so a new one shows up at whatever angle has
  // been reached.
  LTletsrotatevar += 5;
  // Fades the starburst in about eleven steps from the 1.1 that answer sets. The test stops the
  // countdown once it has reached zero or just passed it, so the value doesn't keep falling
  // between key presses.
  if (LTgoodburstvar > 0) LTgoodburstvar -= 0.1;
}

// Raw meat is as good as what the recipe wants of it.
bool NCHO_barO::is_wanted(int item) const {
  // An item counts if the recipe wants it directly or wants something made from it. For Shrimp
  // Nachos raw_shrimp isn't in the list, but shrimp is, and its uses names raw_shrimp, so the
  // answer is true. For Veggie Nachos no meat passes. Here items is indexed by item number, so the
  // rows of the table must stand in the order of their numbers.
  return wanted(item) > 0 || std::ranges::any_of(item_numbers(), [=, this](int later) {
           return items[later].uses == item && wanted(later) > 0;
         });
}

// Who cooks by key is told whether the ticket asked for it.
void NCHO_barO::answer(int item, By by) {
  // An unwanted key press ends here with a sound and never reaches the base, so nothing is laid by
  // it. A touch skips this test and can still put a wrong item on.
  if (by == By::key && !is_wanted(item)) return play(ingredientbuttonSND);
  Order::answer(item, by);
  // Starts a little above full opacity, so that one step later the starburst is still at about 1.
  // Only keys light it, and a further press during the fade starts it afresh.
  if (by == By::key) LTgoodburstvar = 1.1;
}

// The starburst is drawn before the base so that it shines out from behind the grill or board;
// drawn afterwards it would cover them.
void NCHO_barO::draw_base(Canvas& canvas) {
  canvas.draw(starburstgood1S, {520, 300}, {.angle = LTletsrotatevar, .opacity = LTgoodburstvar});
  Order::draw_base(canvas);
}
