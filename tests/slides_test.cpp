/*
 * Runs the lesson script of theworkdayO in a Play and checks where it goes. The slide number
 * LTslidevar is the state of the script: the tests set it, let frames pass, tap the arrow or clear
 * away orders, and read it again. begin comes first in each test, since it makes the day that the
 * later steps read and change.
 */
#include <gtest/gtest.h>

#include "core/foods.h"
#include "core/rooms.h"
#include "core/values/menu.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"
#include "play.h"
#include "tutorial/slides.h"

namespace {
const Point arrow{980, 580};

struct Lessons : testing::Test {
  Play play;
  theworkdayO* day = nullptr;

  // Without a food the tutorial begins, with -1 in both variables. With one, practice begins:
  // begin(2) lands on slide 102. A later call in the same test makes a new day and moves the
  // pointer to it.
  void begin(double food = -1) {
    Gspecialeventvar = -1;
    Gtryoutorpracticevar = food < 0 ? -1 : 0;
    GTfooddisplayvar = food;
    play.enter(restaurantR);
    day = &create<theworkdayO>();
    play.frames(30);
  }
  // Taps twice, because a tap 15 frames after the slide was set must still be refused. The result
  // is the slide after the second tap.
  double after_arrow(double slide) {
    day->LTslidevar = slide;
    day->LTwhitefadevar = 0;
    play.frames(15);
    play.taps(arrow);
    EXPECT_EQ(day->LTslidevar, slide) << "the lesson has only just come";
    play.taps(arrow);
    return day->LTslidevar;
  }
};

TEST_F(Lessons, TheArrowLeadsOnWhereThePlayerHasOnlyToRead) {
  begin();
  EXPECT_EQ(day->LTslidevar, 1);
  // Pairs of equal numbers are slides that the arrow must not leave, such as 3 and 16.2.
  const double ways[][2] = {{1, 2},   {2, 3},   {3, 3},     {4, 4},       {4.1, 4.1},   {5, 9},
                            {9, 9},   {10, 10}, {11, 12},   {12, 12},     {13, 13},     {13.1, 15},
                            {14, 15}, {15, 16}, {16, 16.1}, {16.1, 16.2}, {16.2, 16.2}, {16.3, 16.4}};
  for (auto [from, to] : ways) EXPECT_EQ(after_arrow(from), to) << "from " << from;
}

TEST_F(Lessons, EndWithTheTutorialPagesAndSaveNothing) {
  begin();
  after_arrow(16.4);
  EXPECT_EQ(Gwhichmenuvar, 9.15);
  EXPECT_EQ(GTsaveorloadvar, SaveOrLoad::neither);
  EXPECT_EQ(count("unloadingbacktomainO"), 1);
  play.frames(25);
  play.taps(arrow);
  EXPECT_EQ(count("unloadingbacktomainO"), 1);
}

TEST_F(Lessons, ACrowdOfEightComesAndTheScriptWaitsForTheLastToLeave) {
  begin();
  after_arrow(16.1);
  // The crowd gets 30 frames and seven gaps of 12, which is 114. The counter then stands at 9, one
  // past the last of the eight stations.
  play.frames(30 + 7 * 12);
  EXPECT_EQ(day->LTburgercountvar, 9);
  for (int number = 1; number <= 8; ++number) EXPECT_EQ(Gprepstation(number), PrepStation::taken) << number;
  // Time alone must not move the script on while orders are still there.
  play.frames(100);
  EXPECT_EQ(day->LTslidevar, 16.2);
  destroy_every("BUGR_barO");
  destroy_every("CDOG_barO");
  play.frames(12);
  EXPECT_EQ(day->LTslidevar, 16.3);
  play.taps(arrow);
  EXPECT_EQ(day->LTslidevar, 16.4);
}

TEST_F(Lessons, PracticeBringsOneOrderAfterTheOther) {
  begin(2);
  EXPECT_EQ(day->LTslidevar, 102);
  ASSERT_EQ(count("CDOG_barO"), 1);
  play.frames(60);
  EXPECT_EQ(count("CDOG_barO"), 1);
  destroy_every("CDOG_barO");
  // Station 1 is freed by hand along with its order. The next order has to take it, which leaves
  // station 2 free.
  Gprepstation1var = PrepStation::free;
  play.frames(20);
  EXPECT_EQ(count("CDOG_barO"), 1);
  EXPECT_EQ(Gprepstation2var, PrepStation::free);
}

TEST_F(Lessons, EndAboveTheHeadOfTheHost) {
  const auto expect_room = [&] {
    constexpr double above_the_head = 280;
    // An empty text would pass the check of its height, so it has to fail here.
    EXPECT_NE(words_of_slide(), "") << day->LTslidevar;
    EXPECT_LE(text_size(words_of_slide(), print_of_lessons).y, above_the_head) << words_of_slide();
  };
  begin();
  for (double slide :
       {1.0, 2.0, 3.0, 4.0, 4.1, 5.0, 9.0, 10.0, 11.0, 12.0, 13.0, 13.1, 14.0, 15.0, 16.0, 16.1, 16.3, 16.4}) {
    day->LTslidevar = slide;
    expect_room();
  }
  for (const Food& food : foods) {
    begin(food.number);
    expect_room();
  }
  begin(food::the_chores);
  expect_room();
}
}  // namespace
