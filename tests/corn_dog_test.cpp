/*
 * Serves one corn dog for each row of a table, in a new Kitchen each time. The order arrives, is
 * opened, gets its sauces and is ended by a tap on the ticket, then verdict and money are
 * compared.
 */
#include "foods/corn_dog.h"

#include <gtest/gtest.h>

#include "kitchen.h"

using namespace corn_dog;

TEST(CornDog, IsJudgedByWhatIsOnIt) {
  struct Case {
    int recipe;
    std::vector<int> added;
    Verdict verdict;
    double earned;
  };
  // The sequence of the sauces doesn't matter and mustard twice is still perfect, but a missing,
  // wrong or extra sauce makes it average.
  const Case cases[] = {
      {the_classic, {ketchup, mustard}, Verdict::perfect, 4}, {the_classic, {mustard, ketchup}, Verdict::perfect, 4},
      {the_classic, {ketchup}, Verdict::average, 4},          {the_classic, {}, Verdict::average, 4},
      {the_red_dog, {ketchup}, Verdict::perfect, 4},          {the_red_dog, {ketchup, mustard}, Verdict::average, 4},
      {the_red_dog, {mustard}, Verdict::average, 4},          {the_yellow_dog, {mustard, mustard}, Verdict::perfect, 4},
  };
  for (const auto& [recipe, added, verdict, earned] : cases) {
    Kitchen play;
    auto& order = play.arrives<CDOG_barO>(recipe);
    play.opens(order);
    for (int item : added) play.adds(item);
    play.taps_ticket();
    EXPECT_EQ(play.verdict(), verdict) << "recipe " << recipe << " with " << added.size() << " sauces";
    EXPECT_EQ(GTmoneyaddvar, earned);
  }
}
