/*
 * Runs the lessons from a table of numbered slides, with LTslidevar of the day telling which one
 * is on show. LessonPanel draws the words, draw_lesson the picture and the arrow. A tap on the
 * arrow goes through press_lesson, which shows the next number and then calls the function of the
 * row just left, to seat an order or start the crowd. Slides without an arrow move on when a
 * lesson order calls show_slide.
 */
#include "tutorial/slides.h"

#include <algorithm>

#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/values/menu.h"
#include "core/ways.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"
#include "foods/burger.h"
#include "foods/corn_dog.h"

namespace {
constexpr Box arrow{940, 602, 1024, 668};
constexpr double has_been_seen = 0.80001;  // of the fade: the arrow answers from its 17th frame on
constexpr double after_crowd = 16.3;

void bring_corn_dog(theworkdayO&) { bring_order(station::corn_dog_lesson, customer01aS); }
void bring_burger(theworkdayO&) { bring_order(station::burger_lesson, customer03aS); }
// The first order of the crowd comes after 30 frames and the others 12 apart, so the eighth is
// handed over 30 + 7 * 12 = 114 frames after the tap.
void bring_crowd(theworkdayO& day) { day.alarm[10] = 30; }

// By now press_lesson has moved on to slide 0, which has no row, so neither words nor arrow are
// left during the change to management.
void end_tutorial(theworkdayO&) {
  Gwhichmenuvar = menu_page::slides_after_tutorial;
  go_to_management(SaveOrLoad::neither);
  music(&themusicboxO::play_management);
}

// A lesson without an arrow waits for the player's work at an order.
struct Slide {
  // Looked up with ==, so code that names a slide must use the same literal: 4.1 finds its row, a
  // 4.1 reached by adding small steps might not. Gaps do no harm.
  double number;
  const char* text;
  bool has_arrow = false;
  // Followed only with an arrow. It needn't be the next row: 5 leads to 9, and both 13.1 and 14
  // lead to 15, where the two outcomes of the burger meet.
  double next = 0;
  void (*brings)(theworkdayO&) = nullptr;
  Sprite picture{};
};

// clang-format off
const Slide slides[] = {
    {1, "Welcome to your new restaurant! I am Chef Derovado. Shall I show you how we cook?"
        "##(tap the arrow on the right to continue, or press the pause button to skip the tutorial)", true, 2},
    {2, "The number above is a prep station: there you take orders and serve them. You start with four, and stars bring "
        "you more.##(tap arrow to continue)", true, 3, bring_corn_dog},
    {3, "Look, your first order! Tap it, or the number beside it, to start cooking."},
    {4, "The ticket at the foot of the screen tells how our guest wants it. Ingredients are on the right.##All on? "
        "Tap the ticket to serve!##(keys: K and M for the sauces, Enter for the ticket)"},
    {4.1, "Not quite what our guest had in mind. Never mind, here comes the next!##Tap the order, read its ticket and try "
          "again."},
    {5, "Every guest judges your work! Perfect and Average orders pay in full, Bad ones pay nothing.##Happy guests "
        "soon come back for more.##(tap arrow to continue)", true, 9, bring_burger, BBhelperpanel1S},
    {9, "Some food has to be cooked before you can serve it.##Tap the burger to begin."},
    {10, "This guest wants one patty. Put it on the grill, then tap the ticket to start cooking."},
    {11, "A burger sizzles on its own. When its order glows blue, it needs you again.##Too early is raw, too late is "
         "burnt!##(tap arrow to continue)", true, 12},
    {12, "It glows blue! Tap the order to finish the burger."},
    {13, "Stack all that the ticket asks for, then tap the ticket to serve.##Behind the padlocks wait ingredients that "
         "come with upgrades."},
    {13.1, "That was not quite right, but practice makes perfect. And many more guests will come!"
           "##(tap arrow to continue)", true, 15},
    {14, "Wonderful! Your first burger, and it is perfect.##(tap arrow to continue)", true, 15},
    {15, "Blue glow: cooked, but it needs your hands once more.##Yellow glow: done. Tap it, and it is served.##Four red "
         "bars: hurry, or it burns!##(tap arrow to continue)", true, 16, nullptr, BBhelperpanel2S},
    {16, "You prepare one order at a time. But one that glows yellow can be served at any time, even while another is "
         "open.##(tap arrow to continue)", true, 16.1, nullptr, BBhelperpanel3S},
    {16.1, "Ready for a challenge? Here comes a whole crowd. Make them all perfect, if you can!##\"Leaving!\" means "
           "hurry: tap the order before it slides away.", true, slide_of_the_crowd, bring_crowd},
    {after_crowd, "Phew! Did they run you off your feet? With practice, better equipment and tools, you will smile at "
                  "such a crowd.##Perfect orders in a row make a combo, and your longest one of the day counts.", true,
     16.4},
    {16.4, "There is more to a day than cooking: dishes, trash, even rats! \"Practice Chores\" in the menu shows you "
           "how.##The kitchen is yours now. Good luck!", true, 0, end_tutorial},

    {101, "Hold the basket down until white smoke rises, and lift it at once into the bowl.##Then follow the ticket."},
    {102, "An easy one to start with. Enjoy it while you can: from two stars on, nobody orders it any more."},
    {103, "An easy one to start with. Enjoy it while you can: from two stars on, nobody orders it any more."},
    {104, "Hold the tap until the foam reaches the top of the glass.##Spill some, and the order is only Average."},
    {105, "Chicken fries longest of all. Hold the basket down until white smoke rises, lift it, and serve."},
    {106, "Choose the size of the cup, fill it and serve. Mind the ice!##Once something is in the cup, its size is "
          "settled."},
    {107, "The trickiest of all fried food: hold the basket down until white smoke rises, then add all that the "
          "ticket asks for."},
    {108, "Many ingredients! Those that belong together lie side by side, so learn where they are."},
    {109, "Scoops come first. With two of them in the cup you may add the toppings."},
    {110, "Potatoes bake before you do anything else. Tap the order to put one into the oven, and dress it once it is "
          "baked."},
    {111, "First the meat, then the toppings.##Nachos without meat go straight to the bowl."},
    {112, "Lay the layers in the order of the recipe, from the bottom up.##One went wrong? Just go on with the next."},
    {113, "Cut off every part that is marked, then season the fish."},
    {114, "Six hits with the mallet make it tender. Not five, and not seven!"},
    {115, "Pasta always takes two steps: boil it first, then dress it on the plate."},
    {116, "Tap the bottle until it is right, then the cork until it pops. Once it moves, the bottle stays.##The finer the "
          "wine, the better it pays."},
    {117, "So many toppings that they fill several pages. \"Next Page\" turns them."},
    {118, "Grill first, then stack. Burgers without meat skip the grill.##And watch the ticket: some guests want "
          "things twice!"},
    {119, "Seasonings leave no mark on a steak. Keep in mind what you have put on, and how often."},
    {120, "The vegetables wait on page two. Choose one and swipe down over it: three cuts for each."},
    {1101, "Eight pieces, always. But how many of each kind, only the ticket knows."},
    {1102, "Rice first, then the rest, and into the pan. It cooks fast, and burns fast too!"},
    {1103, "Pour, add cream if the guest takes any, and count the sugars."},
    {1104, "The fastest of all fried food, and the first to burn. Don't look away!"},
    {1105, "Just a few layers. Close the sandwich and heat it up."},
    {1106, "Pour the batter on the stove and stack the pancakes when they are done. Syrup and butter come last."},
    {1107, "Boil the lobster first. That takes its time, so serve others meanwhile, and have the sauces ready after."},
    {1108, "Butter and sugar heat the pan: wait for it before the bananas go in.##Rum and flames come last, if the "
           "guest wants them."},
    {1109, "Never put two equal pieces side by side! One such pair makes the order Average, two make it Bad."},
    {1110, "Warm each tortilla until it smokes, then lay it on the plate. Every one gets its toppings.##Chives, egg and "
           "onions come last."},
    {130, "A restaurant is more than its kitchen. Try a few chores here.##In a working day a chore you miss costs you "
          "buzz, most of all when the inspector is around!"},
};
// clang-format on

// Below the hint on each food
constexpr auto about_every_food = "##Perfect orders in a row make a combo, and upgrades open the padlocks.";

// Null is an ordinary answer here, as for slide 0, and callers must test for it. The row itself is
// constant, so the pointer stays good when the day turns to another slide.
const Slide* slide_of(const theworkdayO& day) {
  const auto* slide = std::ranges::find(slides, day.LTslidevar, &Slide::number);
  return slide == std::end(slides) ? nullptr : slide;
}

// In front of the host, who belongs behind it.
struct Counter : Instance {
  void created() override { depth = 98; }
  void draw(Canvas& canvas) override { canvas.draw(Background(GScounterimage), {0, 580}); }
};
}  // namespace

double slide_on_show() {
  const auto* day = oldest<theworkdayO>();
  return day ? day->LTslidevar : 0;
}

// Empty without a day or a row. In the practice of a food the hint about combos and padlocks is
// added, so slide 104 ends with it; the practice of chores gets the bare text.
std::string words_of_slide() {
  const auto* day = oldest<theworkdayO>();
  const Slide* slide = day ? slide_of(*day) : nullptr;
  if (!slide) return "";
  const bool is_about_food = is_practice() && GTfooddisplayvar != food::the_chores;
  return slide->text + std::string(is_about_food ? about_every_food : "");
}

// Setting the fade back to 0 hides the new picture and keeps the arrow from answering until it has
// risen again, so a quick second tap can't skip a slide. Without fades_in the fade stays where it
// was, and the arrow may answer at once. The number isn't checked against the table.
void show_slide(double number, bool fades_in) {
  every<theworkdayO>([=](auto& day) {
    day.LTslidevar = number;
    if (fades_in) day.LTwhitefadevar = 0;
  });
}

// Each order brought this way sits at place 1, and nothing happens when there is no day.
void bring_order(int station, Sprite customer) {
  every<theworkdayO>([=](auto& day) { day.seat_at(1, {.look = customer.number, .voice = 0}, station); });
}

void LessonPanel::created() {
  depth = 6999;
  create<Counter>();
}

void LessonPanel::draw(Canvas& canvas) {
  const auto* day = oldest<theworkdayO>();
  // The panel stays away while the crowd is served. Any other number without a row still gets the
  // blank strip, only without words.
  if (!day || day->LTslidevar == slide_of_the_crowd) return;
  canvas.draw(BBlongblankS, {0, 142}, {.opacity = 0.9});
  canvas.text(words_of_slide(), {93, 148}, print_of_lessons);
}

// On a working day nothing is drawn, whatever number LTslidevar holds. The picture comes in with
// the fade, but the arrow follows the beacon and can be seen before it answers.
void draw_lesson(Canvas& canvas, const theworkdayO& day) {
  const Slide* slide = is_working_day() ? nullptr : slide_of(day);
  if (!slide) return;
  if (slide->picture) canvas.draw(slide->picture, {512, 360}, {.opacity = day.LTwhitefadevar});
  if (slide->has_arrow) canvas.draw(arrowtutorialnewS, {1024, 654}, {.opacity = day.Lbeaconvar + 0.5});
}

// Begins with the same test as draw_lesson, so the arrow answers only on slides that show it. A
// tap on slide 5 sets the number to 9 and the fade to 0, then bring_burger seats the order.
void press_lesson(theworkdayO& day, const Touch& touch) {
  const Slide* slide = is_working_day() ? nullptr : slide_of(day);
  if (!slide || !slide->has_arrow || day.LTwhitefadevar < has_been_seen) return;
  if (touch.finger != Finger::left || !arrow.holds(touch.room)) return;
  show_slide(slide->next);
  if (slide->brings) slide->brings(day);
}

// The crowd at the end of the first day.
void theworkdayO::alarm10() {
  using station::burger, station::corn_dog;
  // LTburgercountvar counts from 1 and must not be lower at the first alarm, since it picks
  // orders[count - 1]: at 3 the corn dog in orders[2] is handed over. A longer list needs a higher
  // limit than the 8 below.
  constexpr int orders[] = {burger, burger, corn_dog, corn_dog, burger, burger, corn_dog, burger};
  if (LTburgercountvar <= 8) hand_over(int(LTburgercountvar), orders[int(LTburgercountvar) - 1]);
  // Rises past 8 while the last orders are being served; the limit above keeps these counts from
  // reading beyond the list.
  ++LTburgercountvar;
  // Asks only whether such an order is still there, however the others ended. Another food in the
  // list would have to be named here too, or the closing slide could come while it still waits.
  if (exists<BUGR_barO>() || exists<CDOG_barO>()) alarm[10] = 12;
  else LTslidevar = after_crowd;
}
