/*
 * Plays orders of wine from their arrival to the verdict, by taps and by keys. The number of stars
 * is set before the order arrives, since it limits which wines can be ordered and chosen. An open
 * order then has the bottle chosen, the cork pulled and the ticket served, in that order, because
 * the first pull fixes the choice. The mistakes made on the way add up in the order and settle the
 * verdict.
 */
#include "foods/wine.h"

#include <gtest/gtest.h>

#include <set>

#include "core/values/foods.h"
#include "engine/sound.h"
#include "kitchen.h"

namespace {
// Where the fingers go, in the same coordinates for every test.
const Point bottle{485, 300}, cork{520, 44};

// Pulls until the cork is out; how often that took.
int uncorks(Kitchen& play, const WINE_barO& order, bool by_key) {
  // Ends at 100, so a cork that never comes out fails the caller's limits instead of looping
  // forever.
  int pulls = 0;
  for (; !order.is_uncorked() && pulls < 100; ++pulls) by_key ? play.types(Key::up) : play.taps(cork);
  return pulls;
}
}  // namespace

TEST(Wine, CostsWhatTheBottleDoes) {
  constexpr double prices[] = {8, 15, 25, 40, 60};
  std::set<double> ordered;
  // The recipe depends on the seed; sixty of them are enough to meet all four that are open at
  // four stars.
  for (std::uint64_t seed = 0; seed < 60; ++seed) {
    Kitchen play(seed);
    Gwinestarvar = 4;
    const auto& order = play.arrives<WINE_barO>();
    ordered.insert(order.Lrecipevar);
    // Recipes count from 1, so recipe 2 costs prices[1], which is 15.
    EXPECT_EQ(order.Lmypricevar, prices[int(order.Lrecipevar) - 1]);
  }
  EXPECT_EQ(ordered, (std::set<double>{1, 2, 3, 4})) << "the fifth comes with the fifth star";
}

TEST(Wine, IsChosenBeforeTheCorkIsPulled) {
  // The digits are the wine after each of three changes. It starts at 1 and wraps around: two
  // stars give 2, 1, 2 and three give 2, 3, 1. With one star it stays at 1 without a sound.
  for (const auto& [stars, chosen] : {std::pair{1, "111"}, {2, "212"}, {3, "231"}})
    for (bool by_key : {false, true}) {
      Kitchen play;
      Gwinestarvar = stars;
      auto& order = play.arrives<WINE_barO>();
      play.opens(order);
      std::string seen;
      for (int i = 0; i < 3; ++i) {
        by_key ? play.types('W') : play.taps(bottle);
        seen += text_of(order.LwineCKvar);
      }
      EXPECT_EQ(seen, chosen);
      EXPECT_EQ(play.heard(SwineshakeSND), stars > 1 ? 3 : 0);
      // One pull is enough to fix the choice; the next change must leave the last of the three
      // digits.
      play.taps(cork);
      by_key ? play.types('W') : play.taps(bottle);
      EXPECT_EQ(text_of(order.LwineCKvar), seen.substr(2)) << "the cork is loose";
    }
}

TEST(Wine, TakesSomePullsToOpen) {
  for (std::uint64_t seed = 0; seed < 20; ++seed)
    for (bool by_key : {false, true}) {
      Kitchen play(seed);
      auto& order = play.arrives<WINE_barO>();
      play.opens(order);
      // Tapping the ticket is refused while the cork is in, and the order stays open.
      play.taps_ticket();
      ASSERT_TRUE(order.is_open()) << "nobody serves it with the cork in";
      const int pulls = uncorks(play, order, by_key);
      // Keys need more pulls than taps, 18 to 36 against 9 to 15.
      EXPECT_GE(pulls, by_key ? 18 : 9);
      EXPECT_LE(pulls, by_key ? 36 : 15);
      EXPECT_EQ(play.heard(ScorkpopSND), 1);
      EXPECT_EQ(play.heard(Scork1SND) + play.heard(Scork2SND), 4);
      play.taps_ticket();
      EXPECT_EQ(play.verdict(), Verdict::perfect);
    }
}

TEST(Wine, IsSentBackWhenItIsTheWrongOneOrStillCorked) {
  for (bool by_key : {false, true})
    for (const auto& [ordered, opened, mistakes] :
         {std::tuple{1, true, 0}, {2, true, 10}, {1, false, 10}, {2, false, 20}}) {
      Kitchen play;
      Gwinestarvar = 2;
      auto& order = play.arrives<WINE_barO>(ordered);
      play.types_row_of(order);
      if (opened) uncorks(play, order, by_key);
      // A corked bottle has to go out by Enter, since the ticket won't take it.
      by_key || !opened ? play.types_enter() : play.taps_ticket();
      EXPECT_EQ(order.Lstrikecountvar, mistakes);
      EXPECT_EQ(play.verdict(), mistakes ? Verdict::bad : Verdict::perfect);
    }
}
