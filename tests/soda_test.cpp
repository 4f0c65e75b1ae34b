/*
 * Plays orders at the soda machine and checks how the cup, the drink, the ice and the blast are
 * judged, and what taps and keys do to the cup. The drink chosen is also the place where the cup
 * stands, so choosing a tap moves the area that later taps must hit. Ice fixes the size and
 * pouring fixes the drink as well, which is why the order of steps matters in these tests.
 */
#include "foods/soda.h"

#include <gtest/gtest.h>

#include "core/values/foods.h"
#include "engine/sound.h"
#include "foods/chicken_breast.h"
#include "kitchen.h"
#include "stations/effects.h"

using namespace soda;

namespace {
const Point cola_tap{350, 140}, tea_tap{450, 140}, diet_tap{750, 140}, cup_below_cola{350, 430};
constexpr int small_cola = 1, small_cola_without_ice = 4, medium_diet = 9, jumbo_grape_with_blast = 26;
}  // namespace

TEST(Soda, IsJudgedByCupDrinkIceAndBlast) {
  struct Case {
    int recipe;
    const char* keys;  // U: a larger cup, R and L: the next tap, P: pour
    int mistakes;
  };
  // In "IUURP" the ice goes in first, so both U do nothing and the cup stays small; R then picks
  // the wrong drink, which makes 2 mistakes. "ULIP" gets to diet with a single L, as the taps go
  // round from the first to the last. A bare "P" for the jumbo grape misses size, drink, ice and
  // blast, which makes 4.
  for (const auto& [recipe, keys, mistakes] : {Case{small_cola, "IP", 0},
                                               {small_cola, "PI", 0},
                                               {small_cola, "P", 1},
                                               {small_cola, "FIP", 1},
                                               {small_cola_without_ice, "P", 0},
                                               {small_cola_without_ice, "IP", 1},
                                               {medium_diet, "ULIP", 0},
                                               {medium_diet, "IUURP", 2},
                                               {jumbo_grape_with_blast, "UUURRFIP", 0},
                                               {jumbo_grape_with_blast, "P", 4}}) {
    Kitchen play;
    Gsodastarvar = 2;
    auto& order = play.arrives<SODA_barO>(recipe);
    play.types_row_of(order);
    for (const char* key = keys; *key; ++key) {
      constexpr std::pair<char, int> arrows[] = {{'U', Key::up}, {'R', Key::right}, {'L', Key::left}, {'P', Key::down}};
      const auto* arrow = std::ranges::find(arrows, *key, &std::pair<char, int>::first);
      play.types(arrow == std::end(arrows) ? *key : arrow->second);
    }
    play.types_enter();
    EXPECT_EQ(order.Lstrikecountvar, mistakes) << order.recipe()->title << " by " << keys;
    EXPECT_EQ(play.verdict(), mistakes == 0 ? Verdict::perfect : mistakes < 3 ? Verdict::average : Verdict::bad);
    EXPECT_EQ(play.heard(ingredientbuttonSND), 0) << "the machine has sounds of its own";
  }
}

TEST(Soda, HoldsTheCupUnderTheTapThatIsTouched) {
  for (Finger finger : {Finger::left, Finger::right}) {
    Kitchen play;
    play.finger = finger;
    auto& order = play.arrives<SODA_barO>();
    play.opens(order);
    play.taps(diet_tap);
    EXPECT_EQ(order.LsodaflavorCKvar, 5);
    // The cup now stands below x 750, so a tap at its old place must not enlarge it, while the
    // same height at 750 does.
    play.taps(cup_below_cola);
    EXPECT_EQ(order.LsodasizeCKvar, 1) << "the cup has gone from there";
    play.taps({750, 430});
    EXPECT_EQ(order.LsodasizeCKvar, 2);
    // Without this the slide caused by the first tap on diet would still be counted.
    play.forget();
    play.taps(diet_tap);
    EXPECT_EQ(play.heard(SsodaslideSND), 0) << "it was there already";
    play.taps(tea_tap);
    EXPECT_EQ(play.heard(SsodaslideSND), 1);
  }
}

TEST(Soda, IsHeldClearOfTheOrdersThatWait) {
  // The two x values lie on either side of the border between the waiting chicken and the cup
  // below x 350. At 285 the tap serves the chicken and the cup keeps size 1. At 305 the chicken
  // stays, and the cup grows to 2 unless the drink is already poured.
  for (const auto& [x, is_served] : {std::pair{285, true}, {305, false}})
    for (bool is_poured : {false, true}) {
      Kitchen play;
      auto& chicken = play.arrives<CHKN_barO>({}, 6);
      play.types_row_of(chicken);
      play.types_enter();
      auto& order = play.arrives<SODA_barO>();
      play.opens(order);
      if (is_poured) play.adds(pour);
      play.taps(room_to_grid({double(x), chicken.y}));
      play.frames(2);
      EXPECT_EQ(chicken.Lstatusvar == Status::leaving, is_served);
      EXPECT_EQ(order.LsodasizeCKvar, is_served || is_poured ? 1 : 2);
    }
}

TEST(Soda, FizzesInCupsOfEverySize) {
  for (const int larger : {0, 1, 2, 3}) {
    Kitchen play;
    Gsodastarvar = 2;
    auto& order = play.arrives<SODA_barO>();
    play.opens(order);
    for (int i = 0; i < larger; ++i) play.adds(cup);
    play.adds(pour);
    // With no bubbles at all the loop below would check nothing and pass.
    EXPECT_GT(count<GFXsodabubblesO>(), 0);
    every<GFXsodabubblesO>([&](auto& bubble) {
      EXPECT_TRUE(order.area(cup).holds(bubble.position())) << "size " << order.LsodasizeCKvar;
    });
  }
}

TEST(Soda, SettlesTheCupWithTheIceAndTheDrinkWithThePour) {
  for (const auto& [stars, after_the_largest] : {std::pair{1, 3}, {2, 4}}) {
    Kitchen play;
    Gsodastarvar = stars;
    auto& order = play.arrives<SODA_barO>(small_cola);
    play.opens(order);
    // One star has three sizes and two stars have four, so that many taps lead round to size 1
    // again.
    for (int i = 0; i < after_the_largest; ++i) play.taps(cup_below_cola);
    EXPECT_EQ(order.LsodasizeCKvar, 1) << "the sizes begin again";
    play.adds(ice);
    play.taps(cup_below_cola);
    EXPECT_EQ(order.LsodasizeCKvar, 1);
    // With ice but no drink the cup can still move to another tap, and the ticket does not close
    // the order.
    play.taps(tea_tap);
    play.taps_ticket();
    ASSERT_TRUE(order.is_open()) << "the cup is empty";
    play.adds(pour);
    play.taps(cola_tap);
    EXPECT_EQ(order.LsodaflavorCKvar, 2);
    play.taps_ticket();
    // Size and ice match the small cola, so tea instead of cola is the single strike.
    EXPECT_EQ(order.Lstrikecountvar, 1) << "it is tea";
    EXPECT_EQ(play.verdict(), Verdict::average);
  }
}
