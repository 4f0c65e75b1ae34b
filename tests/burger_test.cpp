/*
 * Grills patties, stacks burgers and serves them, by touch and from the keyboard, and checks what
 * the order makes of it. An order with patties is opened twice: first to fill the grill, where the
 * ticket starts the cooking, and again to stack what is done, where the ticket serves it. A recipe
 * without a patty goes straight to the stacking. Mistakes are counted on the order, and the
 * verdict and the money follow when it is handed over.
 */
#include "foods/burger.h"

#include <gtest/gtest.h>

#include "core/values/foods.h"
#include "core/values/mail.h"
#include "kitchen.h"

using namespace burger;

namespace {
constexpr int the_original = 1, the_blt = 3, the_quillbrook = 7, the_triple = 10, the_chick_a = 31, the_everything = 40;

// From the first frame of the cooking to the pick-up.
constexpr int until_done = 250;

// The frames run from the start of the cooking to the pick-up. Twenty of them are left for opening
// the order again, so 250 means a wait of 230.
void grills(Kitchen& play, const Order& order, std::vector<int> patties, int frames = until_done) {
  play.opens(order);
  for (int patty : patties) play.adds(patty);
  play.taps_ticket();
  play.frames(frames - 20);
  play.opens(order);
}
}  // namespace

// The sequence of the layers doesn't matter, nor does a patty that stays on the grill. Each
// ingredient in a wrong number costs one mistake, however far it is off: one meat instead of three
// is 1, but meat instead of chicken is 2, one too many and one lacking.
TEST(Burger, IsJudgedByItsStack) {
  struct Case {
    int recipe;
    std::vector<int> patties, stack;
    int mistakes;
  };
  const Case cases[] = {
      {the_original, {raw_meat}, {meat, lettuce, bacon, cheese, tomatoes}, 0},
      {the_original, {raw_meat, raw_meat}, {tomatoes, cheese, bacon, lettuce, meat}, 0},
      {the_original, {raw_meat, raw_meat}, {meat, meat, lettuce, bacon, cheese, tomatoes}, 1},
      {the_quillbrook, {raw_meat}, {meat, bacon, cheese, cheese, tomatoes}, 0},
      {the_quillbrook, {raw_meat}, {meat, bacon, cheese, tomatoes}, 1},
      {the_triple, {raw_meat, raw_meat, raw_meat}, {meat, meat, meat, cheese}, 0},
      {the_triple, {raw_meat}, {meat, cheese}, 1},
      {the_chick_a, {raw_meat}, {meat, pickles}, 2},
      {the_everything, {raw_meat, raw_chicken}, {}, 9},
  };
  for (const auto& [recipe, patties, stack, mistakes] : cases) {
    Kitchen play;
    Gburgerstarvar = 5;
    auto& order = play.arrives<BUGR_barO>(recipe);
    grills(play, order, patties);
    for (int item : stack) play.adds(item);
    play.taps_ticket();
    EXPECT_EQ(order.Lstrikecountvar, mistakes) << "recipe " << recipe << " with " << stack.size() << " layers";
    // Up to two mistakes still earn the full price. The empty stack with its 9 earns nothing.
    EXPECT_EQ(GTmoneyaddvar, mistakes < 3 ? 25 : 0);
  }
}

// A patty is raw at 235 frames, good from 245 to 625 and burnt at 635. Even after 5000 frames it
// costs no more than one mistake.
TEST(Burger, CostsAMistakeWhenRawOrBurnt) {
  for (const auto& [frames, mistakes] : {std::pair{235, 1}, {245, 0}, {625, 0}, {635, 1}, {5000, 1}}) {
    Kitchen play;
    auto& order = play.arrives<BUGR_barO>(9);
    grills(play, order, {raw_meat}, frames);
    play.adds(meat);
    play.taps_ticket();
    EXPECT_EQ(order.Lstrikecountvar, mistakes) << frames << " frames";
  }
}

TEST(Burger, GrillsUpToFivePatties) {
  Kitchen play;
  auto& order = play.arrives<BUGR_barO>(the_triple);
  play.opens(order);
  play.taps_ticket();
  EXPECT_EQ(order.Lstatusvar, Status::preparing) << "an empty grill cooks nothing";
  play.adds(raw_chicken);
  // The K does nothing while chicken is locked, so this puts four patties on the grill. Of the two
  // that follow only the first still fits.
  play.types("KMMMM");
  EXPECT_TRUE(play.is_lit(raw_meat));
  play.adds(raw_meat, raw_meat);
  EXPECT_FALSE(play.is_lit(raw_meat));
  EXPECT_EQ(order.on(raw_meat), 5);
  EXPECT_EQ(order.on(raw_chicken), 0) << "still locked";
  play.types_enter();
  EXPECT_EQ(order.Lstatusvar, Status::cooking);
  EXPECT_EQ(Gfoodbeingpreppedvar, 0);
  EXPECT_FALSE(exists<MENUBUTTON_creatorO>());
}

TEST(Burger, WithoutAPattyNeedsNoGrill) {
  Kitchen play;
  auto& order = play.arrives<BUGR_barO>(the_blt);
  play.opens(order);
  EXPECT_EQ(order.Lstatusvar, Status::finishing);
  // The order counts in Gnumberservedvar as soon as its stacking begins, not when it is handed
  // over.
  EXPECT_EQ(Gnumberservedvar, 1);
  EXPECT_FALSE(play.is_lit(meat));
  play.adds(bacon, lettuce, tomatoes);
  play.taps_ticket();
  EXPECT_EQ(play.verdict(), Verdict::perfect);
}

TEST(Burger, IsStackedAndServedFromTheKeyboard) {
  Kitchen play;
  auto& order = play.arrives<BUGR_barO>(the_original, 3);
  play.types("3M");
  play.types(Key::enter);
  EXPECT_EQ(Gnumberservedvar, 0);
  play.frames(until_done);
  // Only one patty was grilled, so the second M finds none and adds no layer. The verdict stays
  // perfect.
  play.types("3MMLBCT");
  EXPECT_EQ(Gnumberservedvar, 1);
  play.types(Key::enter);
  // This second enter comes while the finished burger is still shown. It must not serve the order
  // again: GTdishnumbvar stays at 1.
  play.types(Key::enter);
  play.frames(11);
  EXPECT_TRUE(order.is_open()) << "the finished burger is shown for a moment";
  play.frames(1);
  EXPECT_EQ(play.verdict(), Verdict::perfect);
  EXPECT_EQ(GTdishnumbvar, 1);
}

TEST(Burger, RemembersImportantCustomers) {
  for (bool is_served : {true, false}) {
    Kitchen play;
    // The arriving customer uses up this point and becomes an important one, which GTVIPleavevar
    // records on leaving, served or not.
    GTstarpointsvar = 1;
    auto& order = play.arrives<BUGR_barO>(the_blt);
    EXPECT_EQ(GTstarpointsvar, 0);
    if (is_served) {
      play.types("1BLT");
      play.types_enter();
    }
    ASSERT_TRUE(play.until([&] { return order.Lstatusvar == Status::leaving; }));
    EXPECT_EQ(GTVIPleavevar, 1);
    EXPECT_EQ(vip::perfect_orders, is_served);
  }
}
