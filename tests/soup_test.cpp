/*
 * Makes soups in a Kitchen and checks how chops are counted and judged, how fast the knife goes
 * and where fallen pieces lie. order.on tells how many cuts a vegetable has had; three finish it,
 * and one put aside keeps its count until it comes back to the board. Cuts need frames between
 * them, so the helpers and loops here let some pass after each.
 */
#include "foods/soup.h"

#include <gtest/gtest.h>

#include "core/values/foods.h"
#include "engine/sound.h"
#include "kitchen.h"

using namespace soup;

namespace {
constexpr int chicken_noodle = 1, soup_du_jour = 2, creamy_potato = 5;
const Point board{500, 100}, next_page{940, 573};

// A swipe must go more than 40 down to cut: 41 is just enough, while a drag from 100 to 140 is
// not. The 4 frames outlast the 3 for which the knife stays down.
void chops(Kitchen& play, int times) {  // as fast as the frames allow
  for (int i = 0; i < times; ++i) play.swipes(board, {board.x, board.y + 41}, 1), play.frames(4);
}
}  // namespace

TEST(Soup, JudgesEachChopForItself) {
  struct Case {
    int recipe;
    const char* keys;  // v: chop
    int mistakes;
  };
  // Each cut that is missing or too many counts as one mistake, but a vegetable left out
  // altogether is also just one: "KWU" and "KWUYvv" both give 1. Carrots do no harm until they are
  // cut, and then cost one mistake a cut, so "Avvv" gives 3. In "YvAvYvv" the first vegetable gets
  // 1 + 2 cuts and is right, which leaves the one cut in the carrots.
  for (const auto& [recipe, keys, mistakes] : {Case{chicken_noodle, "KWUYvvv", 0},
                                               {chicken_noodle, "KWUYvv", 1},
                                               {chicken_noodle, "KWU", 1},
                                               {chicken_noodle, "KWUYvvvA", 0},  // carrots on the board harm nobody
                                               {chicken_noodle, "KWUYvvvAv", 1},
                                               {chicken_noodle, "KWUYvvvAvvv", 3},
                                               {chicken_noodle, "KWUYvAvYvv", 1},
                                               {chicken_noodle, "KWUYvvvB", 1},
                                               {chicken_noodle, "", 4},
                                               {creamy_potato, "SPBC", 0}}) {
    Kitchen play;
    Gsoupstarvar = 3;
    auto& order = play.arrives<SOUP_barO>(recipe);
    play.types_row_of(order);
    for (const char* key = keys; *key; ++key) {
      play.types(*key == 'v' ? int(Key::down) : *key);
      if (*key == 'v') play.frames(4);
    }
    play.types_enter();
    EXPECT_EQ(order.Lstrikecountvar, mistakes) << keys;
  }
}

TEST(Soup, IsChoppedAsFastAsTheKnifeGoes) {
  for (Finger finger : {Finger::left, Finger::right}) {
    Kitchen play;
    play.finger = finger;
    auto& order = play.arrives<SOUP_barO>(chicken_noodle);
    play.opens(order);
    play.swipes(board, {500, 200});
    EXPECT_EQ(play.heard(SknifecutSND), 0) << "the board is empty";
    play.taps(next_page);
    play.adds(celery);
    // One long press follows: it cuts once on passing 40, and going further down does not cut
    // again until the finger is lifted.
    play.presses(board);
    play.drags({500, 140});
    EXPECT_EQ(order.on(celery), 0) << "not far enough";
    play.drags({700, 141});
    EXPECT_EQ(order.on(celery), 1) << "wherever it goes on";
    play.drags({500, 300});
    EXPECT_EQ(order.on(celery), 1) << "once a swipe";
    play.releases();
    play.presses(board);
    play.drags({500, 200});
    EXPECT_EQ(order.on(celery), 1) << "the knife is still down";
    // No finger moves here: the swipe made while the knife was down is kept and carried out when
    // it is free.
    play.frames(3);
    EXPECT_EQ(order.on(celery), 2) << "and then cuts by itself";
    play.releases();
  }
}

TEST(Soup, FinishesAVegetableThatWasPutAside) {
  Kitchen play;
  auto& order = play.arrives<SOUP_barO>(soup_du_jour);
  play.opens(order);
  play.taps(next_page);
  play.adds(carrots);
  chops(play, 2);
  play.adds(celery);
  // The fourth chop finds the celery finished and does nothing. The cuts heard are therefore 2 for
  // the carrots, 3 for the celery and 1 more for the carrots, which makes 6.
  chops(play, 4);
  EXPECT_EQ(order.on(celery), 3);
  EXPECT_FALSE(play.is_lit(celery));
  EXPECT_TRUE(play.is_lit(carrots));
  play.adds(carrots);
  chops(play, 1);
  EXPECT_EQ(order.on(carrots), 3);
  EXPECT_EQ(play.heard(SknifecutSND), 6);
  EXPECT_TRUE(is_playing(SboilloopSND));
  play.taps_ticket();
  EXPECT_FALSE(is_playing(SboilloopSND));
  EXPECT_EQ(order.Lstrikecountvar, 4) << "noodles, bouillon, seasoning and tomatoes are missing";
}

TEST(Soup, HidesInThePotWhatHasFallenIn) {
  // Opens up the layers, which the test could not reach from outside the class.
  struct Pot : SOUP_barO {
    using SOUP_barO::layers;
  };
  Kitchen play;
  Gsoupstarvar = 2;
  auto& pot = play.arrives<Pot>();
  play.types_row_of(pot);
  play.types('P');
  // Long enough for the potatoes to land but not to fade; the check after it also guards front()
  // against an empty list.
  play.frames(40);
  ASSERT_EQ(pot.layers.size(), 1) << "potatoes take their time to fade";
  const auto& place = pot.layers.front().place;
  EXPECT_TRUE(shape_of(FboilingpotS, {500, 400}, 1.3, 1.3).holds({place.x, place.y}));
}
