/*
 * Books orders and missed chores through the verdict code and then reads the day's counters, the
 * row of perfect orders and the effects on the stage. The first tests go through end_with, which
 * turns a result into the matching call, while the later ones create the effects directly and step
 * the frames by hand. All of them work on global values, so each case makes its own Play first and
 * sets the mode only afterwards. The expected counts hold only if that Play starts them from zero.
 */
#include <gtest/gtest.h>

#include "core/career.h"
#include "core/rooms.h"
#include "play.h"
#include "stations/bursts.h"
#include "stations/effects.h"
#include "stations/tally.h"

namespace {
constexpr double man = 0, woman = 1;
enum Result { perfect, average, bad, missed_chore };

// Takes exactly one of the four branches, so one call books one event.
void end_with(Result result) {
  if (result == perfect) count_order(Verdict::perfect);
  if (result == average) count_order(Verdict::average);
  if (result == bad) count_order(Verdict::bad);
  if (result == missed_chore) count_missed_chore();
}
}  // namespace

TEST(Verdict, IsBookedByTheKindOfDay) {
  struct Case {
    // Goes into Gspecialeventvar and decides who counts as good or bad. An average order touches
    // neither side in mode 0, counts as good in mode 1 and as bad in modes 2 and 3. In mode -1
    // only average orders are booked at all.
    double mode;
    Result result;
    double perfect, average, bad, good_of_event, bad_of_event, chores;
  };
  // clang-format off
  const Case cases[] = {
      {-1, perfect,      0, 0, 0,  0, 0,  0},
      {-1, average,      0, 1, 0,  0, 0,  0},
      {-1, bad,          0, 0, 0,  0, 0,  0},
      {0,  perfect,      1, 0, 0,  1, 0,  0},
      {0,  average,      0, 1, 0,  0, 0,  0},
      {0,  bad,          0, 0, 1,  0, 1,  0},
      {0,  missed_chore, 0, 0, 0,  0, 0,  1},
      {1,  average,      0, 1, 0,  1, 0,  0},
      {2,  average,      0, 1, 0,  0, 1,  0},
      {3,  average,      0, 1, 0,  0, 1,  0},
  };
  // clang-format on
  for (const auto& one : cases) {
    // Made anew for each row, since the expected numbers are totals and not differences.
    Play play;
    Gspecialeventvar = one.mode;
    end_with(one.result);
    EXPECT_EQ(today::perfect_orders, one.perfect) << "mode " << one.mode << ", result " << one.result;
    EXPECT_EQ(today::average_orders, one.average) << "mode " << one.mode << ", result " << one.result;
    EXPECT_EQ(today::bad_orders, one.bad) << "mode " << one.mode << ", result " << one.result;
    EXPECT_EQ(GTBDgoodcustomervar, one.good_of_event) << "mode " << one.mode << ", result " << one.result;
    EXPECT_EQ(GTBDbadcustomervar, one.bad_of_event) << "mode " << one.mode << ", result " << one.result;
    EXPECT_EQ(GTBDbadchoresvar, one.chores) << "mode " << one.mode << ", result " << one.result;
  }
  // The same average order in mode 1 gave one good customer in the table. With GSCcatering7var at
  // 100 it gives none.
  Play play;
  Gspecialeventvar = 1;
  GSCcatering7var = 100;
  end_with(average);
  EXPECT_EQ(GTBDgoodcustomervar, 0) << "a job that counts perfect orders only";
}

TEST(Verdict, EndsARowOfPerfectOrders) {
  for (Result end : {average, bad, missed_chore}) {
    Play play;
    // Three perfect orders make a row of 3. Its end sets the running count to 0 but leaves 3 as
    // the best of the day and as the held value.
    for (int i = 0; i < 3; ++i) end_with(perfect);
    end_with(end);
    EXPECT_EQ(GTperfectcombosvar, 0);
    EXPECT_EQ(today::best_combo, 3) << "the best of the day";
    EXPECT_EQ(GTtempcomboholdvar, 3);
    EXPECT_EQ(GTflashcombo1var, 1.5);
    // A single perfect order is broken off here. The lock sound stays at the one time it was heard
    // for the first row, and the held 3 isn't overwritten by 1.
    end_with(perfect);
    end_with(end);
    EXPECT_EQ(play.heard(combolockedSND), 1) << "one order is no row";
    EXPECT_EQ(GTtempcomboholdvar, 3);
  }
}

TEST(Verdict, ShowsFourFacesAndFades) {
  Play play;
  play.enter(restaurantR);
  create<GFXbadfoodO>(50, 100, man);
  // The faces come in steps, two by frame 7 and four by frame 15. The effect itself is still there
  // after 7 + 8 + 47 = 62 frames and goes with the 63rd; its faces are gone 30 frames later.
  play.frames(7);
  EXPECT_EQ(count<GFXbadfaceO>(), 2);
  play.frames(8);
  EXPECT_EQ(count<GFXbadfaceO>(), 4);
  play.frames(47);
  EXPECT_TRUE(exists<GFXbadfoodO>());
  play.frames();
  EXPECT_FALSE(exists<GFXbadfoodO>());
  play.frames(30);
  EXPECT_FALSE(exists<GFXbadfaceO>());
}

// Who changes what is seen and heard changes nobody's festival.
TEST(Effects, CountNothing) {
  for (double mode : {0, 1, 2, 3}) {
    Play play;
    play.enter(restaurantR);
    Gspecialeventvar = mode;
    GTperfectcombosvar = 3;
    // Copied after the mode and the row are set, so that only what the effects do can make a
    // difference.
    std::vector<double> before;
    for (const CareerValue& value : career_values) before.push_back(value.now);
    create<GFXperfectfoodO>(50, 100, woman);
    create<GFXaveragefoodO>(50, 100, woman);
    create<GFXbadfoodO>(50, 100, woman);
    create<GFXsickchoresO>(50, 100);
    throw_bits(3, crumb::bacon, {500, 40, 300});
    play.frames(20);
    for (std::size_t i = 0; i < before.size(); ++i) EXPECT_EQ(career_values[i].now, before[i]) << career_values[i].name;
  }
}

TEST(Effects, BelongToTheOpenOrder) {
  Play play;
  play.enter(restaurantR);
  // Stands for an open order. Smoke goes within one frame of its return to 0, but the bits of food
  // stay on the stage and merely turn invisible, so a test for their existence would not notice.
  Gfoodbeingpreppedvar = 1;
  create<GFXgrillsmokewhiteO>(500, 300);
  throw_bits(3, crumb::bacon, {500, 40, 300});
  play.frames(5);
  EXPECT_TRUE(exists<GFXgrillsmokewhiteO>());
  Gfoodbeingpreppedvar = 0;
  play.frames();
  EXPECT_FALSE(exists<GFXgrillsmokewhiteO>());
  EXPECT_FALSE(oldest<GFXfoodbitsO>()->visible) << "they fly on unseen";
}
