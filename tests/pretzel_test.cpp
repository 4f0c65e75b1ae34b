/*
 * Tops each pretzel with a fixed list of additions, hands it over by its ticket and compares the
 * verdict and the pay with a table of cases.
 */
#include "foods/pretzel.h"

#include <gtest/gtest.h>

#include "kitchen.h"

using namespace pretzel;

TEST(Pretzel, IsBadOnlyWhenAllIsWrong) {
  constexpr int the_classic = 1, the_dry_twister = 4;
  struct Case {
    int recipe;
    std::vector<int> added;
    Verdict verdict;
  };
  // The dry twister wants nothing, yet two surplus things only make it average; it takes all three
  // to spoil it.
  for (const auto& [recipe, added, verdict] : {Case{the_dry_twister, {}, Verdict::perfect},
                                               {the_dry_twister, {salt, butter}, Verdict::average},
                                               {the_dry_twister, {salt, butter, cinnamon}, Verdict::bad},
                                               {the_classic, {butter, salt}, Verdict::perfect},
                                               {the_classic, {cinnamon}, Verdict::bad}}) {
    Kitchen play;
    play.opens(play.arrives<PRZL_barO>(recipe));
    for (int item : added) play.adds(item);
    play.taps_ticket();
    EXPECT_EQ(play.verdict(), verdict) << "recipe " << recipe << " with " << added.size() << " things on it";
    // Average pays the same 4 as perfect.
    EXPECT_EQ(GTmoneyaddvar, verdict == Verdict::bad ? 0 : 4);
  }
}
