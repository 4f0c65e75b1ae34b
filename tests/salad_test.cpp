/*
 * Makes salads in a Kitchen and checks the verdict and pay they bring, which dressings a star
 * level lets in and which recipes it hands out. Gsaladstarvar is set before the order is made,
 * because the recipe is drawn by it.
 */
#include "foods/salad.h"

#include <gtest/gtest.h>

#include "core/values/foods.h"
#include "kitchen.h"

using namespace salad;

TEST(Salad, IsJudgedByWhatIsInTheBowl) {
  struct Case {
    int recipe;
    std::vector<int> added;
    Verdict verdict;
  };
  const Case cases[] = {
      {24, {onions, mushrooms, bacon, cheese, vinaigrette}, Verdict::perfect},
      {1, {ranch, cheese, bacon}, Verdict::perfect},
      {1, {vinaigrette, ranch, cheese, bacon}, Verdict::average},  // no second dressing goes in
      {4, {}, Verdict::average},
      {7, {}, Verdict::bad},
  };
  for (const auto& [recipe, added, verdict] : cases) {
    Kitchen play;
    Gsaladstarvar = 3;
    play.opens(play.arrives<SLAD_barO>(recipe));
    for (int item : added) play.adds(item);
    play.taps_ticket();
    EXPECT_EQ(play.verdict(), verdict) << "recipe " << recipe << " with " << added.size() << " buttons";
    // An average salad pays the same 12 as a perfect one; a bad one pays nothing.
    EXPECT_EQ(GTmoneyaddvar, verdict == Verdict::bad ? 0 : 12);
    EXPECT_EQ(GSNAPsaladvar, verdict == Verdict::perfect);
  }
}

TEST(Salad, TakesOnlyUnlockedDressings) {
  for (int stars : {1, 2, 3}) {
    Kitchen play;
    Gsaladstarvar = stars;
    auto& order = play.arrives<SLAD_barO>();
    play.types_row_of(order);
    // Typed from the highest star to the lowest: at three stars, ranch typed first would take the
    // one place for a dressing and keep vinaigrette out.
    play.types('V');
    play.types('T');
    play.types('R');
    EXPECT_EQ(order.on(vinaigrette), stars == 3);
    EXPECT_EQ(order.on(thousand_island), stars == 2);
    EXPECT_EQ(order.on(ranch), stars == 1);
  }
}

TEST(Salad, IsOrderedFromTheRecipesOfItsStars) {
  for (const auto& [stars, last] : {std::pair{1, 12}, {2, 18}, {3, 24}}) {
    Kitchen play;
    Gsaladstarvar = stars;
    double highest = 0, lowest = 100;
    for (int i = 0; i < 400; ++i) {
      // With 24 recipes drawn evenly, 400 draws miss a given one about 4 times in 100 million, so
      // both ends turn up.
      const double recipe = create<SLAD_barO>().Lrecipevar;
      highest = std::max(highest, recipe);
      lowest = std::min(lowest, recipe);
    }
    EXPECT_EQ(lowest, 1);
    EXPECT_EQ(highest, last);
    Gspecialeventvar = 3;
    GHFrecipevar = 20;
    EXPECT_EQ(create<SLAD_barO>().Lrecipevar, 20) << "the festival hands its recipes out";
  }
}
