// The guided first day of a career, from the title to the management room.
#include <gtest/gtest.h>

#include "core/values/foods.h"
#include "day/theworkdayO.h"
#include "pupil.h"
#include "tutorial/lesson_chores.h"
#include "tutorial/lesson_orders.h"

namespace {
struct FirstDay : testing::Test {
  Pupil play;
  // Declared after the game, so it holds the money that the career starts with.
  const double money = Gmoneyvar;

  void expect_slide(double number) { EXPECT_EQ(slide_on_show(), number); }

  // The common end of every path through the lesson. On each of the first seven panels a tap on a
  // plate must lead nowhere, and the eighth has the way to the hub in place of the next page. An
  // ASSERT that fails here ends only this helper, not the test that calls it.
  void reads_the_panels_and_reaches_the_hub() {
    ASSERT_TRUE(play.until([] { return stage.room() == &mainmenuR; }, 100));
    play.frames(61);
    EXPECT_EQ(Gwhichmenuvar, menu_page::slides_after_tutorial);
    for (int panel = 1; panel < 8; ++panel) {
      EXPECT_EQ(play.menu().Ltutorialpagevar, panel);
      play.taps(plate(1));
      EXPECT_EQ(Gwhichmenuvar, menu_page::slides_after_tutorial) << "there is more to read";
      play.taps("Next Page");
    }
    play.taps("< Go to Main");
    play.frames(60);
    EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
    EXPECT_EQ(Gspecialeventvar, 0);
    EXPECT_EQ(Gfoodbeingpreppedvar, 0);
    EXPECT_EQ(Gmoneyvar, money) << "lessons pay nothing";
  }
};

TEST_F(FirstDay, LeadsByTouchFromTheTitleToTheHub) {
  expect_slide(1);
  play.taps_arrow();
  play.taps_arrow();
  expect_slide(3);

  // Fixes the recipe, so that mustard with ketchup is sure to be an average dish and leads to 4.1
  // rather than 5.
  play.order().Lrecipevar = corn_dog::the_red_dog;
  play.taps_order();
  expect_slide(4);
  play.adds(corn_dog::mustard, corn_dog::ketchup);
  play.taps_ticket();
  expect_slide(4.1);
  EXPECT_EQ(play.verdict(), Verdict::average);
  play.taps_order();  // the next corn dog
  expect_slide(4);
  play.cook.follows_ticket(play.order());
  play.frames(10);
  expect_slide(5);

  play.taps_arrow();
  expect_slide(9);
  play.taps_order();
  expect_slide(10);
  play.adds(burger::raw_meat);
  play.taps_ticket();
  expect_slide(11);
  // Far longer than a patty needs. Cooking stays at 0 until the arrow is tapped, and then stops at
  // 9 however long the reader takes.
  play.frames(1000);
  EXPECT_EQ(play.order().Lcookingvar, 0) << "the patty waits for the reader";
  play.taps_arrow();
  expect_slide(12);
  play.frames(1500);
  EXPECT_EQ(play.order().Lcookingvar, 9) << "and doesn't burn";
  play.taps_order();
  expect_slide(13);
  play.adds(burger::meat, burger::lettuce, burger::bacon, burger::cheese, burger::tomatoes);
  play.taps_ticket();
  expect_slide(14);

  for (double next : {15.0, 16.0, 16.1, 16.2}) {
    play.taps_arrow();
    expect_slide(next);
  }
  play.does_as_told();  // the crowd
  expect_slide(16.3);
  EXPECT_EQ(play.cook.served, 8);
  play.taps_arrow();
  play.taps_arrow();
  reads_the_panels_and_reaches_the_hub();
}

// Orders and toppings answer to keys, but slides with an arrow still need a tap. The number opens
// an order, letters add items, and Return sends it off.
TEST_F(FirstDay, CanBePlayedWithTheKeyboardBetweenTheArrows) {
  const auto types = [&](const std::string& keys) {
    play.types(keys);
    play.frames(20);
  };
  play.learns_until(3);
  play.order().Lrecipevar = corn_dog::the_red_dog;
  types("1");
  expect_slide(4);
  types("M\r");
  expect_slide(4.1);
  // The corn dog just served has to make way before the next one gets its recipe.
  play.until([&] { return play.order().Lstatusvar == Status::waiting; });
  play.order().Lrecipevar = corn_dog::the_classic;
  types("1KM\r");
  expect_slide(5);

  play.taps_arrow();
  types("1");
  expect_slide(10);
  // Return with no meat on the grill must not move the lesson on.
  types("\r");
  expect_slide(10);
  types("M\r");
  expect_slide(11);
  // The order does not open while the slide waits for its arrow.
  types("1");
  expect_slide(11);
  play.taps_arrow();
  types("1");
  expect_slide(13);
  types("MLBCT\r");
  expect_slide(14);
  play.learns_until(16.4);
  play.taps_arrow();
  reads_the_panels_and_reaches_the_hub();
}

// Skipping asks once more before it leaves, and ends in the same panels as the full lesson, with
// nothing earned.
TEST_F(FirstDay, CanBeSkippedAtAnyTime) {
  play.learns_until(10);
  play.taps(room_to_grid({30, 650}));
  play.taps(room_to_grid({632, 390}));  // "Skip"
  play.frames(12);
  play.taps(room_to_grid({392, 390}));  // "Yes, Skip"
  reads_the_panels_and_reaches_the_hub();
}

// The corn dog leaves while the burger already stands at the same station. Its going must not mark
// that station as free.
TEST_F(FirstDay, TheBurgerKeepsItsPlaceWhenTheGuestBeforeHasLeft) {
  play.learns_until(9);
  ASSERT_TRUE(play.until([] { return !exists<TUT_CDOG_barO>(); }, 200));
  EXPECT_EQ(Gprepstation1var, PrepStation::taken);
}

// Sending the burger out bare leads to 13.1 instead of 14, and both paths meet again at 15.
TEST_F(FirstDay, GoesOnAfterABadBurger) {
  play.learns_until(13);
  const double number = Gnumberservedvar;
  EXPECT_EQ(play.order().LTnumberservedvar, number) << "the ticket shows the number of the moment";
  play.taps_ticket();
  expect_slide(13.1);
  EXPECT_EQ(play.verdict(), Verdict::bad);
  play.taps_arrow();
  expect_slide(15);
}

TEST_F(FirstDay, LessonsBookNothing) {
  // Copies the counters for money, chores and dishes made, so that one comparison covers them all.
  const auto kept = [] {
    return std::vector{Gmoneyvar,     GTmoneyaddvar,  GTtrashnumbvar, GTdishnumbvar,
                       GTratsnumbvar, GSNAPburgervar, GTRK_CDOG2var,  GTRK_BUGR18var};
  };
  const auto before = kept();
  play.learns_until(14);
  EXPECT_EQ(kept(), before);
}

// Nothing in the game brings this one.
TEST_F(FirstDay, AnImpatientCustomerCannotBeHeld) {
  bring_order(station::impatient_customer, customer01aS);
  auto& order = *oldest<TUT_PRZL_barO>();
  play.frames(64);
  // Neither a tap nor a key may open this order.
  play.taps_bar(order);
  play.types("1");
  EXPECT_EQ(order.Lstatusvar, Status::waiting);
  EXPECT_EQ(order.direction, Direction::left) << "it drifts away";
  ASSERT_TRUE(play.until([] { return slide_on_show() == 17.1; }, 1000));
  // The station is freed in two steps: it is marked as leaving when the customer gives up, and
  // free only once the order is gone.
  EXPECT_EQ(Gprepstation1var, PrepStation::leaving);
  ASSERT_TRUE(play.until([] { return !exists<TUT_PRZL_barO>(); }, 200));
  EXPECT_EQ(Gprepstation1var, PrepStation::free);
}

TEST_F(FirstDay, TheRestroomHasALessonOfItsOwn) {
  bring_order(station::restroom_lesson, customer01bS);
  auto& chore = *oldest<TUT_W_DISPT_barO>();
  // The chore waits however long the player takes.
  play.frames(2000);
  play.taps({100, 46}, Finger::right);
  EXPECT_EQ(chore.Lstatusvar, Status::waiting);
  play.taps_bar(chore);
  EXPECT_EQ(slide_on_show(), 19);
  play.frames(30);
  // Taps beside the handle, and one on it with the wrong button, must not flush.
  for (Point beside : {Point{600, 175}, {625, 215}}) play.taps(room_to_grid(beside));
  play.taps(room_to_grid({625, 175}), Finger::right);
  EXPECT_FALSE(chore.on(restroom::flush));
  play.taps(room_to_grid({625, 175}));
  play.adds(restroom::sanitize);
  // The slide changes only some 20 frames after the last step, not at once.
  play.frames(18);
  EXPECT_EQ(slide_on_show(), 19);
  play.frames(3);
  EXPECT_EQ(slide_on_show(), 20);
  EXPECT_EQ(GTchorepracticevar, 0);
}

// Taps and keys leave the chore waiting until it goes by itself. The slide about it comes once it
// is gone, not while it is leaving, and it does not count as a bad chore.
TEST_F(FirstDay, AnUntouchableChoreShowsWhatIsMissed) {
  bring_order(station::missed_chore, customer01bS);
  auto& chore = *oldest<TUT_W_TRSH_barO>();
  play.frames(30);
  play.taps_bar(chore);
  play.taps(room_to_grid({5, 100}));
  play.types("1S");
  EXPECT_EQ(chore.Lstatusvar, Status::waiting);
  ASSERT_TRUE(play.until([&] { return chore.Lstatusvar == Status::leaving; }, 600));
  EXPECT_NE(slide_on_show(), 21.1);
  ASSERT_TRUE(play.until([] { return !exists<TUT_W_TRSH_barO>(); }, 60));
  EXPECT_EQ(slide_on_show(), 21.1);
  EXPECT_EQ(GTBDbadchoresvar, 0);
}
}  // namespace
