// Taps that come too fast, or twice, in the management room.
#include <gtest/gtest.h>

#include "core/foods.h"
#include "core/object_numbers.h"
#include "core/values/foods.h"
#include "core/ways.h"
#include "manager.h"

namespace {
constexpr Box purchase_button{320, 477, 495, 517}, practice_button{320, 417, 495, 462}, first_row{325, 27, 397, 82};

struct HastyManager : Manager {
  using Manager::Manager;
  // Puts three foods into slots 1 to 3 and marks them as owned. Slots count from 1 and the array
  // from 0, hence menu[slot - 1].
  void fills_menu() {
    const int menu[] = {food::burger, food::salad, food::beer};
    for (int slot = 1; slot <= 3; ++slot) {
      GT_AMslot(slot) = menu[slot - 1];
      find_food(menu[slot - 1])->ownership = 1;
    }
  }
};
}  // namespace

TEST(HastyHands, DoNotReachWhatTheFirstTapBroughtUp) {
  for (Sprite tile : {AMdailybuzzS, AMviewbuyfoodS, AMupgradefoodS, AMequipmentS, AMoptionsS, AMtutorialS}) {
    HastyManager play;
    GDdaystarvar = 2;
    play.fills_menu();
    play.taps(tile);
    play.settles();
    // The longer the pause before the second tap, the less it slips to the right: after 4 frames
    // it lands at x 125, after 12 at 110, and after 18 on the same spot, x 80.
    for (auto [pause, slip] : {std::pair{4, 45}, {12, 30}, {18, 0}}) {
      constexpr Point back{80, 120};  // "< Back to Main", and below it the tile that starts a day
      play.Play::taps(back);
      play.frames(pause);
      play.Play::taps(back + Point{double(slip), 0});
      play.frames(80);
      EXPECT_EQ(stage.room(), &mainmenuR) << "a day began after " << pause << " frames";
      EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
      play.taps(tile);
      play.settles();
    }
  }
}

TEST(HastyHands, AreHeardAsSoonAsTheRoomIsThere) {
  HastyManager play(menu_page::on_the_way);
  play.fills_menu();
  show_management();
  play.frames();
  play.Play::taps(Point{80, 96});
  EXPECT_EQ(play.menu().LTnomoreclickvar, 1) << "a day begins";
}

TEST(HastyHands, OpenACardWithoutPressingItsButtons) {
  for (Sprite tile : {AMviewbuyfoodS, AMupgradefoodS}) {
    HastyManager play;
    GDdaystarvar = 2;
    play.fills_menu();
    play.taps(tile);
    play.settles();
    play.frames(40);
    // The positions are copied before the first tap, so the loop doesn't depend on icon objects
    // that a card may replace.
    std::vector<Point> icons;
    every<ICONfoodsO>([&](auto& icon) { icons.push_back(room_to_grid(icon.position())); });
    for (Point icon : icons) {
      play.taps_in_haste({icon.x - 40, icon.y - 40, icon.x + 40, icon.y + 40}, 1);
      play.frames(20);
      EXPECT_FALSE(exists("loadingfoodspritesO"));
      EXPECT_EQ(play.heard(clicktoconfirmSND), 0);
      play.taps("< Back to Foods");
      play.settles();
    }
  }
}

TEST(HastyHands, DoNotQuitWithTheSecondPressOfTheBackKey) {
  HastyManager play;
  play.taps(AMoptionsS);
  play.settles();
  play.types(Key::back);
  play.frames(14);
  play.types(Key::back);
  EXPECT_TRUE(exists<themainmenuO>());
  EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
}

TEST(HastyHands, SkipNoCelebration) {
  HastyManager play(menu_page::checklist);
  GTfanfarevar = Fanfare::new_star, Grestaurantstarvar = 3;
  // The hasty taps may lead one page on, to the promotion, but not past it, and the fanfare must
  // still stand at 2.
  play.taps_in_haste({372, 437, 555, 494}, 2);
  EXPECT_EQ(Gwhichmenuvar, menu_page::promotion);
  EXPECT_EQ(GTfanfarevar, 2);
}

TEST(HastyHands, LeaveABoughtSpecialOn) {
  HastyManager play(menu_page::equipment);
  Gdailyspecialvar = -1;
  play.taps("Next Page");
  // If each tap turned the special on or off, the result would hang on the number of taps; it has
  // to go from -1 to 2 and stay there.
  play.taps_in_haste(first_row, 3);
  EXPECT_EQ(Gdailyspecialvar, 2);
}

TEST(HastyHands, ReachPracticeRightAfterAPurchase) {
  HastyManager play(menu_page::buy_foods);
  GTfooddisplayvar = food::salad;
  play.settles();
  play.taps_in_haste(purchase_button, 3);
  EXPECT_TRUE(find_food(food::salad)->is_owned());
  play.taps(practice_button);
  EXPECT_TRUE(exists("loadingfoodspritesO"));
}

TEST(HastyHands, AreNotHeldUpByWhatIsNotForSale) {
  for (double owned : {-1, 0}) {
    HastyManager play(menu_page::buy_foods);
    // Both -1 and 0 must refuse the purchase without a sound, and the refusal may not lock the
    // practice button that is tapped right after it.
    GAM7friesvar = owned;  // or there is no fryer
    GTfooddisplayvar = food::fries;
    play.taps(purchase_button);
    EXPECT_EQ(play.heard(clicktoconfirmSND), 0);
    play.taps(practice_button);
    EXPECT_TRUE(exists("loadingfoodspritesO"));
  }
}

TEST(HastyHands, MoveNoFoodBeforeAllLieInTheirPlaces) {
  // Forty fresh managers move the tap by one frame at a time, from 0 to 39 after the page was
  // asked for, so that it falls on each frame of that span.
  for (int frame = 0; frame < 40; ++frame) {
    HastyManager play;
    // Leaves just the three foods of the menu owned, so that no other owned food can fill a slot
    // that has lost its own and hide the loss.
    for (const Food& food : foods) food.ownership = 0;
    play.fills_menu();
    play.taps(AMactivemenuS);
    play.frames(frame);
    play.Play::taps(room_to_grid({860, 170}));  // where one of them is dealt before it goes to its slot
    play.frames(10);
    play.Play::taps(Point{345, 342});  // the arrow to the other foods
    play.frames(30);
    for (int slot = 1; slot <= 3; ++slot) EXPECT_NE(GT_AMslot(slot), 0) << "after " << frame << " frames";
  }
}

TEST(Pointer, WarnsOfTooFewFoodsOnlyWhenItAsks) {
  // A plain Manager: fills_menu is not called, so the menu has too few foods to start a day.
  Manager play;
  play.taps(AMequipmentS);
  play.taps("< Back to Main");
  play.frames(20);
  EXPECT_EQ(play.menu().LTBBactivemenuvar, 0) << "the finger has been lifted from another button";
  play.taps(AMstartdayS);
  EXPECT_EQ(play.menu().LTBBactivemenuvar, 1);
}
