// The foods on the pages of the management room: how they are dealt, dragged into the active menu and explained.
#include <gtest/gtest.h>

#include <map>

#include "core/buzz.h"
#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/records.h"
#include "manager.h"

namespace {
using Foods = std::vector<int>;
// The index is the number of the slot, so entry 0 is a filler. Two columns and three rows lie 130
// apart: slot 4 is at 262 + 130 = 392 and 285 + 130 = 415.
constexpr Point slots[] = {{}, {262, 285}, {392, 285}, {262, 415}, {392, 415}, {262, 545}, {392, 545}};

struct Catalog : Manager {
  // Marks foods as owned by an ownership of 0 and passes over numbers that find_food does not
  // know.
  void owns(const Foods& owned) {
    for (int number : owned)
      if (const Food* food = find_food(number)) food->ownership = 0;
  }
  // Owns the foods first, then fills the slots from 1 on. A 0 in the list leaves a gap, as in {8,
  // 0, 4}, and slots beyond the end of the list are not touched. Call it before the page opens, so
  // that the icons start out in their slots.
  void serves(const Foods& menu) {
    owns(menu);
    for (int slot = 1; slot <= int(menu.size()); ++slot) GT_AMslot(slot) = menu[std::size_t(slot - 1)];
  }
  void opens(Sprite tile) {
    taps(tile);
    frames(60);
  }

  // Those that are seen, row by row.
  static Foods grid() {
    // The key is y before x, so walking the map gives rows from top to bottom and each row from
    // left to right. The bound of 525 leaves out foods in the active menu, whose slots lie at 262
    // and 392, and the bounds on y leave out what is above or below the room. Two icons at the
    // very same place would count as one.
    std::map<std::pair<double, double>, int> places;
    every<ICONfoodsO>([&](const ICONfoodsO& icon) {
      if (icon.x > 525 && icon.y > 0 && icon.y < 800) places[{icon.y, icon.x}] = icon.food.number;
    });
    Foods foods;
    for (auto [place, food] : places) foods.push_back(food);
    return foods;
  }
  // Gives six entries whatever the restaurant may use, so an expected list needs its zeros too.
  static Foods served() {
    Foods menu;
    for (int slot = 1; slot <= 6; ++slot) menu.push_back(int(GT_AMslot(slot)));
    return menu;
  }
  // Takes the target in room coordinates, while the finger works in those of the grid. The six
  // frames let the food settle in a slot or go home before a test looks.
  void drops(int food, Point room) {
    swipes(room_to_grid(icon(food).position()), room_to_grid(room));
    frames(6);
  }
  void taps_food(int food) {
    taps_on(icon(food));
    frames();
  }
  // Lists the codes in the order of the instances, which is what the tests compare. The cast is
  // unchecked: pass only names of kinds that derive from GlossaryIcon.
  static std::vector<int> glossary(const char* icons) {
    std::vector<int> codes;
    for (Instance* icon : kind_named(icons).instances)
      if (icon->alive()) codes.push_back(int(static_cast<GlossaryIcon*>(icon)->Licondisplayvar));
    return codes;
  }
};
}  // namespace

TEST(FoodGrid, DealsTheTabInItsOrder) {
  Catalog play;
  play.opens(AMviewbuyfoodS);
  // One shuffle for each of the 20 cards. Only the sum is checked, so it does not matter which of
  // the two sounds a card makes.
  EXPECT_EQ(play.heard(Mcardshuf1SND) + play.heard(Mcardshuf2SND), 20);
  play.taps(Box{900, 514, 930, 544});
  play.frames(60);
  EXPECT_EQ(play.grid(), (Foods{2, 3, 1, 12, 11, 5, 9, 7, 20, 4, 6, 15, 8, 10, 18, 13, 17, 14, 19, 16}));
  // Food 16 ends the list above, so it has to lie at the right end of the lowest row.
  EXPECT_EQ(play.icon(16).position(), (Point{1070, 530}));
  play.taps("Specialty Foods");
  play.frames(60);
  EXPECT_EQ(play.grid(), (Foods{1003, 1004, 1005, 1006, 1001, 1002, 1007, 1008, 1009, 1010}));
}

TEST(FoodGrid, OffersUpgradesOfOwnedFoodsOnly) {
  Catalog play;
  GDdaystarvar = 3;
  play.owns({4, 18});
  play.opens(AMupgradefoodS);
  // The 18 is owned too but is not dealt here, while 5 is dealt beside 4 and still cannot be
  // opened, as the next tap shows.
  EXPECT_EQ(play.grid(), (Foods{4, 5}));
  play.taps_food(5);
  EXPECT_EQ(GTfooddisplayvar, 0);
  EXPECT_EQ(play.menu().Lupgradetextvar, 2) << "it has to be bought first";
  play.taps_food(4);
  EXPECT_EQ(GTfooddisplayvar, 4);
}

TEST(ActiveMenu, TakesFoodsFromTheGridAndGivesThemBack) {
  Catalog play;
  play.serves({8, 4});
  play.owns({17});
  play.opens(AMactivemenuS);
  EXPECT_EQ(play.icon(4).position(), slots[2]);

  // A food snaps in when it is let go 59 to the side and 59 above the middle of the slot. The drop
  // 60 below the same slot further down is a miss, so the two mark the edge of its reach.
  play.drops(17, slots[3] + Point{59, -59});
  EXPECT_EQ(play.served(), (Foods{8, 4, 17, 0, 0, 0}));
  EXPECT_EQ(play.icon(17).position(), slots[3]);
  play.drops(8, slots[4]);
  EXPECT_EQ(play.served(), (Foods{0, 4, 17, 8, 0, 0})) << "it moves from slot to slot";
  // Slot 2 holds 4. The 17 does not return to slot 3, where it came from, but to its place in the
  // grid, and slot 3 is left empty.
  play.drops(17, slots[2]);
  EXPECT_EQ(play.served(), (Foods{0, 4, 0, 8, 0, 0})) << "that slot is taken";
  EXPECT_EQ(play.icon(17).position(), (Point{860, 170}));
  play.drops(17, slots[3] + Point{0, 60});
  play.taps_food(8);
  play.frames(6);
  EXPECT_EQ(play.served(), (Foods{0, 4, 0, 0, 0, 0})) << "a miss, and a tap that takes a food off";

  play.goes_back();
  // Leaving the page closes the gaps: 4 moves from slot 2 to slot 1. While the page is open, gaps
  // stay where they are.
  EXPECT_EQ(play.served(), (Foods{4, 0, 0, 0, 0, 0}));
  EXPECT_EQ(GAM4beervar, 1);
}

TEST(ActiveMenu, GrowsByEveryPlaceThatTheMailBrings) {
  for (const int more : {0, 1, 2}) {
    Catalog play;
    // The number has to be set before the page opens. With 1 more, drops on slots 1 to 5 hold and
    // the one on slot 6 does not.
    progress::more_menu_slots = more;
    play.owns({17});
    play.opens(AMactivemenuS);
    for (int slot = 1; slot <= 6; ++slot) {
      play.drops(17, slots[slot]);
      EXPECT_EQ(GT_AMslot(slot) == 17, slot <= 4 + more) << "place " << slot << " with " << more << " more";
    }
  }
}

TEST(ActiveMenu, ServesNoFoodTwice) {
  Catalog play;
  // The same food stands in three slots at the start. Dropping it on slot 3 has to empty slots 1,
  // 2 and 4, not just the one its icon came from.
  play.serves({8, 8, 0, 8});
  play.opens(AMactivemenuS);
  play.drops(8, slots[3]);
  EXPECT_EQ(play.served(), (Foods{0, 0, 8, 0, 0, 0}));
}

TEST(ActiveMenu, LaysNoFoodOverAnother) {
  Catalog play;
  play.serves({8, 0, 4});
  play.owns({17});
  play.opens(AMactivemenuS);
  play.presses(room_to_grid(play.icon(17).position()));
  // The finger stays down through both places and is released over neither slot, so having hovered
  // over slot 2 must not leave a claim on it.
  for (Point place : {slots[2], Point{700, 600}}) {  // it looks at the empty slot and stays out
    play.drags(room_to_grid(place));
    play.frames();
  }
  play.releases();
  play.frames(6);
  // Going back moves 4 from slot 3 up to slot 2. A page that remembered slot 2 as empty would now
  // lay 17 over it.
  play.goes_back();
  play.opens(AMactivemenuS);
  play.drops(17, slots[2]);
  EXPECT_EQ(play.icon(17).position(), (Point{860, 170})) << "the beer has moved up into that slot";
}

TEST(ActiveMenu, LaysAFoodWhereItIsLetGoWhileAnotherFingerComesDown) {
  Catalog play;
  play.owns({17});
  play.opens(AMactivemenuS);
  play.presses(room_to_grid(play.icon(17).position()));
  const Point first = room_to_grid(slots[2]), second = room_to_grid(slots[3]);
  // Move, release and the next press arrive in a single frame. The food has to use the place of
  // the release, slot 2, and not the latest place of a finger, which is slot 3.
  stage.frame({.presses = {{Stage::Press::moved, Finger::left, first},
                           {Stage::Press::up, Finger::left, first},
                           {Stage::Press::down, Finger::left, second}}});
  EXPECT_EQ(play.icon(17).position(), slots[2]);
  EXPECT_EQ(play.served(), (Foods{0, 17, 0, 0, 0, 0}));
}

TEST(ActiveMenu, GetsAFoodBackThatIsLetGoOutsideTheWindow) {
  Catalog play;
  play.owns({17});
  play.opens(AMactivemenuS);
  const Point home = play.icon(17).position();
  // The point is given in room coordinates and lies outside the window, so the release has no slot
  // near it and the food must find its way home.
  play.drops(17, {20, 20});
  EXPECT_EQ(play.icon(17).position(), home);
}

TEST(ActiveMenu, LosesItsCornDogsWithTheSecondStar) {
  Catalog play;
  Grestaurantstarvar = 2;
  play.serves({8, 2});
  play.opens(AMactivemenuS);
  play.drops(3, slots[3]);
  EXPECT_EQ(play.served(), (Foods{8, 2, 0, 0, 0, 0})) << "no pretzel can be added";
  // At two stars food 2 can leave the menu but not change its slot: a drop on the free slot 3
  // takes it off altogether, and 8 stays.
  play.drops(2, slots[3]);
  EXPECT_EQ(play.served(), (Foods{8, 0, 0, 0, 0, 0}));
}

TEST(ActiveMenu, ShowsMoreThanTwentyFoodsOnTwoPages) {
  Catalog play;
  Foods all;
  for (const Food& food : foods) all.push_back(food.number);
  play.owns(all);
  GAM1sopapillasvar = GAM4beervar = -1;
  play.serves({5});
  play.opens(AMactivemenuS);
  // The pages divide between 1002 and 1003. Food 5 lies in a slot, so it is missing from the first
  // page at this point.
  const Foods first = play.grid(), second{1003, 1004, 1005, 1006, 1007, 1008, 1009, 1010};
  EXPECT_EQ(first.front(), 2);
  EXPECT_EQ(first.back(), 1002);
  play.taps(Box{320, 302, 370, 382});
  EXPECT_EQ(play.grid(), second);
  EXPECT_EQ(play.icon(5).position(), slots[1]);
  play.drops(1010, slots[2]);
  play.taps_food(5);
  play.frames(6);
  // The second page loses 1010 to slot 2, which makes 8 - 1 = 7. Food 5 was taken off meanwhile
  // but must not show up here; it makes the first page one longer below.
  EXPECT_EQ(play.grid().size(), 7u) << "a food of the first page goes home to it";
  play.taps(Box{320, 162, 370, 242});
  EXPECT_EQ(play.grid().size(), first.size() + 1);
}

TEST(FoodCard, ExplainsBoostersBeforeDetractors) {
  Catalog play;
  play.opens(AMviewbuyfoodS);
  play.taps_food(18);
  EXPECT_TRUE(exists("BDcreatorO"));
  play.frames(9);
  // The codes rise to 23, fall back to 2 and rise again: two groups, each sorted by itself, with
  // the boosters in front.
  EXPECT_EQ(play.glossary("ICONBDbubblesO"), (std::vector{4, 7, 16, 17, 23, 2, 12, 19, 21}));
  EXPECT_FALSE(exists("BDcreatorO"));
  // The pointer rests on the second bubble, so the code shown has to be the second of the list, 7.
  play.drags(room_to_grid({332, 244}));
  play.frames();
  EXPECT_EQ(GTBDdisplayvar, 7);
  play.goes_back();
  play.frames(10);
  EXPECT_EQ(count("ICONBDbubblesO"), 0);
  EXPECT_EQ(GTBDdisplayvar, 0);
}

TEST(DailyBuzz, ShowsWhatMovesIt) {
  using enum BuzzEffect;
  // Each case gives a menu, the globals that differ from a plain fourth day, and the effects in
  // the order in which the strip must show them. The globals are held by address, so a new case
  // can set any double without more code.
  const struct {
    const char* name;
    Foods menu;
    std::map<double*, double> career;
    std::vector<BuzzEffect> strip;
  } cases[] = {
      {"nothing", {}, {}, {}},
      {"corn dogs at two stars", {2, 3}, {{&Grestaurantstarvar, 2}}, {afternoon_delight, morning_aroma, munchies}},
      {"corn dogs at three stars",
       {2, 3},
       {{&Grestaurantstarvar, 3}},
       {afternoon_delight, peasant_food, morning_aroma, munchies}},
      {"three greasy foods", {10, 12, 17}, {}, {late_night_chow, fatty_mcfats}},
      {"healthy foods on a dry day", {13, 14}, {}, {health_nuts, morning_aroma}},
      {"and on a rainy one", {13, 14}, {{&GDrainvar, 1}}, {rainy_companion, health_nuts, morning_aroma}},
      {"foods to go", {15}, {{&GEQcarryoutvar, 1}}, {to_go}},
      {"rich dishes at three stars", {1007}, {{&Grestaurantstarvar, 3}}, {}},
      {"rich dishes at four stars", {1007}, {{&Grestaurantstarvar, 4}}, {rich_dish}},
      {"breakfast", {1004}, {{&G_MR_1004hashbrownsvar, 2}}, {breakfast, menu_rot, munchies}},
      {"a good day",
       {},
       {{&GTBDbadvipvar, -1},
        {&today::perfect_orders, 5},
        {&GDdaystarvar, 3},
        {&today::inspection, 1},
        {&progress::mail_makes_buzz, 1}},
       {vip_success, perfect_orders, new_restaurant, passed_inspection, email_buzz}},
      {"a bad day",
       {},
       {{&GTBDbadvipvar, 1}, {&today::bad_orders, 5}, {&today::chores_missed, 1}},
       {bad_orders, missed_chores, vip_disaster}},
      {"chores that the inspector has judged",
       {},
       {{&today::chores_missed, 3}, {&today::inspection, -1}},
       {failed_inspection}},
      {"a new special", {12}, {{&Gdailyspecialvar, 2}, {&progress::last_special, 19}}, {daily_special}},
      {"yesterday's special", {12}, {{&Gdailyspecialvar, 2}, {&progress::last_special, 12}}, {stale_special}},
  };
  for (const auto& that : cases) {
    Catalog play;
    // Set before the career is applied, so a case can override it. "A good day" puts it back to 3
    // to get new_restaurant, which the other cases must not show.
    GDdaystarvar = 4;
    play.serves(that.menu);
    for (auto [value, number] : that.career) *value = number;
    play.frames(5);
    play.opens(AMdailybuzzS);
    std::vector<int> expected;
    for (BuzzEffect effect : that.strip) expected.push_back(int(effect));
    // The strip has 22 icons, and those without an effect carry code 0. The case "nothing"
    // therefore expects 22 zeros.
    expected.resize(22);
    EXPECT_EQ(play.glossary("ICONBDbuzzO"), expected) << that.name;
  }
}

// The special is 2 and goes with the food in slot 1, as in the cases above. The food is laid in
// slot 2 and gets to slot 1 only when the Active Menu is left, so the buzz page has to look at the
// menu again on its return.
TEST(DailyBuzz, KnowsTheSpecialOfAMenuThatMovedTogether) {
  Catalog play;
  GDdaystarvar = 4;
  Gdailyspecialvar = 2;
  progress::last_special = 12;
  play.owns({12});
  play.taps(AMdailybuzzS);
  play.taps("Go to: Active Menu");
  play.frames(30);
  GT_AMslot2var = food::lasagna;  // the first slot stays empty
  play.frames(10);
  play.goes_back();
  play.frames(40);
  EXPECT_EQ(play.glossary("ICONBDbuzzO").front(), int(BuzzEffect::stale_special));
}
