/*
 * Plays single orders of the breast by finger and by key, and checks the mistakes that are
 * counted, the sounds, and where a blow lands.
 */
#include "foods/chicken_breast.h"

#include <gtest/gtest.h>

#include "engine/sound.h"
#include "kitchen.h"

using namespace chicken_breast;

TEST(ChickenBreast, WantsExactlySixBlowsAndSeasoning) {
  struct Case {
    int blows;
    bool seasoned;
    int mistakes;
  };
  // A wrong number of blows is one mistake however far off it is, and missing seasoning is
  // another, so 20 blows without it make 2.
  for (const auto& [blows, seasoned, mistakes] :
       {Case{6, true, 0}, {5, true, 1}, {7, true, 1}, {6, false, 1}, {0, false, 2}, {20, false, 2}})
    for (bool by_key : {false, true}) {
      Kitchen play;
      auto& order = play.arrives<CHKN_barO>();
      play.opens(order);
      // The blows move right by 15, so the twentieth lands at 330 + 15 * 19 = 615, still on the
      // breast.
      for (int i = 0; i < blows; ++i) by_key ? play.types('T') : play.taps(room_to_grid({330.0 + 15 * i, 300}));
      if (seasoned) by_key ? play.types('S') : play.adds(seasoning);
      by_key ? play.types_enter() : play.taps_ticket();
      EXPECT_EQ(order.Lstrikecountvar, mistakes) << blows << " blows";
      EXPECT_EQ(play.heard(Stenderizer1SND) + play.heard(Stenderizer2SND), blows);
      EXPECT_EQ(play.heard(ingredientbuttonSND), seasoned + (by_key ? blows : 0));
    }
}

TEST(ChickenBreast, IsMissedBesideTheBreast) {
  Kitchen play;
  auto& order = play.arrives<CHKN_barO>();
  play.opens(order);
  // The edges themselves miss; one unit further in hits.
  for (Point beside : {Point{320, 300}, {680, 300}, {500, 250}, {500, 425}}) play.taps(room_to_grid(beside));
  EXPECT_EQ(order.on(blow), 0);
  for (Point just_on_it : {Point{321, 251}, {679, 424}}) play.taps(room_to_grid(just_on_it));
  EXPECT_EQ(order.on(blow), 2);
}
