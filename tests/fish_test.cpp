/*
 * Sends fish through their station: each arrives, is opened, loses head, scales and tail by swipes
 * or arrow keys, takes its seasoning and leaves by the ticket or by Enter. The order then tells
 * which pieces are off and what the mistakes came to. A tap on the ticket does nothing until the
 * fish is filleted, while Enter lets it go as it is. The star level has to be set before a fish
 * arrives, because a later one no longer changes it.
 */
#include "foods/fish.h"

#include <gtest/gtest.h>

#include "core/values/foods.h"
#include "engine/sound.h"
#include "kitchen.h"

using namespace fish;

namespace {
constexpr int grey_tail = 1, raccuda_with_lemon = 3, gruza = 4;

struct Swipe {
  Point from, to;
};
// In the order of head, scales and tail, which cuts() relies on when it subtracts head. Each is 51
// long, the shortest that cuts: the cases below show that 50 does nothing.
constexpr Swipe off_with[] = {{{390, 170}, {390, 221}}, {{600, 290}, {549, 290}}, {{740, 170}, {740, 221}}};

void cuts(Kitchen& play, int piece) { play.swipes(off_with[piece - head].from, off_with[piece - head].to); }
}  // namespace

TEST(Fish, IsCutByASwipeAlongItsArrow) {
  struct Case {
    Swipe swipe;
    int cut;  // 0: nothing
  };
  for (const auto& [swipe, cut] : {Case{off_with[0], head},
                                   {off_with[1], scales},
                                   {off_with[2], tail},
                                   {{{600, 180}, {549, 180}}, scales},  // along its back
                                   {{{809, 147}, {700, 300}}, tail},  // slantwise, and away from the fish
                                   {{{390, 170}, {390, 220}}, 0},     // not far enough
                                   {{{390, 290}, {390, 170}}, 0},     // the wrong way
                                   {{{500, 290}, {640, 290}}, 0},
                                   {{{310, 170}, {310, 290}}, 0},  // begun beside it
                                   {{{390, 140}, {390, 290}}, 0}}) {
    Kitchen play;
    auto& order = play.arrives<FISH_barO>();
    play.opens(order);
    play.swipes(swipe.from, swipe.to);
    // Looks at all three pieces, so that a swipe which takes off the wrong one, or one too many,
    // fails too.
    for (int piece : {head, scales, tail}) EXPECT_EQ(order.on(piece), piece == cut) << swipe.from.x << " " << piece;
  }
}

TEST(Fish, IsCutAgainAtOnceByTheNextSwipe) {
  Kitchen play;
  auto& order = play.arrives<FISH_barO>();
  play.opens(order);
  // The second swipe at the head finds nothing to cut. It makes the sound of a button but not that
  // of the knife, hence 4 and 3.
  for (int piece : {tail, head, head, scales}) {  // with no frame between them
    const auto& [from, to] = off_with[piece - head];
    play.presses(from);
    play.drags(to);
    play.releases();
  }
  EXPECT_EQ(play.heard(SknifesplatcutSND), 3);
  EXPECT_EQ(play.heard(ingredientbuttonSND), 4) << "also where nothing is left to cut";
  play.taps_ticket();
  EXPECT_FALSE(order.is_open());
}

TEST(Fish, IsSeasonedOnceItIsFilleted) {
  Kitchen play;
  Gfishstarvar = 3;
  auto& order = play.arrives<FISH_barO>(raccuda_with_lemon);
  play.opens(order);
  for (int piece : {head, scales}) cuts(play, piece);
  play.adds(seasoning);
  // The keys must be refused just like the taps before them, as long as the tail is on.
  play.types("SL");
  play.taps_ticket();
  EXPECT_TRUE(order.is_open());
  EXPECT_EQ(order.on(seasoning) + order.on(lemon), 0);
  // The right arrow takes off the tail, the last piece missing.
  play.types(Key::right);
  play.frames();
  play.adds(lemon, seasoning);
  play.taps_ticket();
  EXPECT_EQ(order.Lstatusvar, Status::cooking);
  EXPECT_EQ(order.Lstrikecountvar, 0);
}

TEST(Fish, CostsMoreWhenItIsSpoiledByLemonAndTheTicketTapped) {
  struct Case {
    int recipe;
    const char* keys;  // after the cuts
    bool by_touch;
    int mistakes;
  };
  // A missing ingredient costs 1. Lemon that nobody ordered costs 1 with Enter but 2 with the
  // ticket, so "L" on a gruza by touch makes 1 for the seasoning and 2 for the lemon, 3 in all.
  for (const auto& [recipe, keys, by_touch, mistakes] : {Case{gruza, "S", true, 0},
                                                         {gruza, "SL", true, 2},
                                                         {gruza, "SL", false, 1},
                                                         {gruza, "L", true, 3},
                                                         {gruza, "", false, 1},
                                                         {gruza + 1, "S", true, 1},
                                                         {gruza + 1, "LS", false, 0},
                                                         {gruza + 1, "", true, 2}}) {
    Kitchen play;
    Gfishstarvar = 4;
    auto& order = play.arrives<FISH_barO>(recipe);
    play.opens(order);
    for (int arrow : {Key::left, Key::down, Key::right}) play.types(arrow);
    play.types(keys);
    by_touch ? play.taps_ticket() : play.types_enter();
    EXPECT_EQ(order.Lstrikecountvar, mistakes) << recipe << " " << keys;
  }
  Kitchen play;
  auto& whole = play.arrives<FISH_barO>(grey_tail);
  play.types_row_of(whole);
  play.types(Key::left);
  play.types_enter();
  EXPECT_EQ(whole.Lstrikecountvar, 21) << "nobody wants scales and a tail";
}

TEST(Fish, StaysTheFishThatWasOrdered) {
  Kitchen play;
  auto& order = play.arrives<FISH_barO>(grey_tail);
  // Comes after the arrival on purpose: the better level must change neither the ingredients nor
  // the price of this order.
  Gfishstarvar = 4;
  play.opens(order);
  for (int piece : {head, scales, tail}) cuts(play, piece);
  play.frames();
  EXPECT_FALSE(play.is_lit(lemon)) << "lemon goes with a better one";
  EXPECT_EQ(order.Lmypricevar, 6);
}
