/*
 * Fries chicken, sopapillas and fries by holding the basket down, with a key or by its handle, and
 * checks what the time in the oil does to the order. The time adds up in LtimefryerCKvar only
 * while the basket is down. Then the order of steps is fixed: the basket comes up, the food goes
 * into the bowl, and only there does it take seasoning and may leave by the ticket. The sound of
 * the oil and a date's points are tested along the way.
 */
#include "core/music_box.h"
#include "core/values/foods.h"
#include "core/values/mail.h"
#include "foods/fried_chicken.h"
#include "foods/fries.h"
#include "foods/sopapillas.h"

#include <gtest/gtest.h>

#include "engine/sound.h"
#include "kitchen.h"
#include "stations/effects.h"

namespace {
const Point handle{668, 140}, bowl{385, 266};

// The two frames taken off are left for pressing and letting go, so frames must be at least 2.
void fries_by_key(Kitchen& play, int frames) {
  play.holds(Key::down);
  play.frames(frames - 2);
  play.lets_go(Key::down);
  play.frames();
}
}  // namespace

TEST(Fryer, FriesJustLongEnough) {
  struct Case {
    int frames;
    int mistakes;
  };
  // chicken fries 1.1 a frame
  for (const auto& [frames, mistakes] :
       {Case{30, 5}, {36, 6}, {37, 1}, {90, 1}, {91, 0}, {135, 0}, {136, 10}, {400, 10}}) {
    Kitchen play;
    auto& order = play.arrives<FCHK_barO>();
    play.types_row_of(order);
    fries_by_key(play, frames);
    play.types('P');
    play.types_enter();
    EXPECT_EQ(order.Lstrikecountvar, mistakes) << frames << " frames";
    EXPECT_EQ(play.verdict(), mistakes == 0 ? Verdict::perfect : mistakes == 1 ? Verdict::average : Verdict::bad);
  }
}

TEST(Fryer, LowersItsBasketWhenTheHandleIsDrawnDown) {
  Kitchen play;
  auto& order = play.arrives<SOPA_barO>();
  play.opens(order);
  play.swipes({600, 140}, {600, 300});
  EXPECT_EQ(order.LtimefryerCKvar, 0) << "beside the handle";
  play.presses(handle);
  // From 140 to 219 the handle has moved 79, which is too little. At 221, after 81, the basket
  // goes down.
  play.drags({668, 219});
  play.frames(10);
  EXPECT_EQ(order.LtimefryerCKvar, 0) << "not far enough";
  play.drags({668, 221});
  play.drags(handle);  // it stays down until the finger is lifted
  play.frames(9);
  EXPECT_NEAR(order.LtimefryerCKvar, 11, 0.001);
  play.taps_ticket();
  EXPECT_TRUE(order.is_open()) << "nothing is in the bowl";
}

TEST(Fryer, LetsGoOfTheBasketWhenTheFingerIsLiftedDuringAPause) {
  Kitchen play;
  auto& order = play.arrives<SOPA_barO>();
  play.opens(order);
  play.presses(handle);
  play.drags({668, 240});
  play.frames(10);
  // The finger is lifted while the station stands still and can't see it. Once it goes on, it has
  // to notice that nobody holds the handle, so the time stays at 11.
  stage.pause_all_but(*oldest<MENUBUTTON_creatorO>());
  play.releases();
  stage.resume_all();
  play.frames(10);
  EXPECT_NEAR(order.LtimefryerCKvar, 11, 0.001);
  EXPECT_FALSE(order.basket_is_down);
  play.taps(bowl);
  EXPECT_TRUE(order.is_plated()) << "one tap is enough";
}

TEST(Fryer, TheOtherHandMayWaitAtTheBowl) {
  using Press = Stage::Press;
  const Stage::Input finger_up{.presses = {{Press::up, Finger::left, handle}}}, key_up{.keys = {{Key::down, false}}};
  const Stage::Input finger_down{.presses = {{Press::down, Finger::left, bowl}}}, key_down{.keys = {{'P'}}};
  const Stage::Input both_fingers{.presses = {finger_up.presses[0], finger_down.presses[0]}};
  const Stage::Input both_keys{.keys = {key_down.keys[0], key_up.keys[0]}};
  // Each list is a row of frames. The hand at the bowl comes in the same frame as the release, one
  // after it or, with the key, even one before it. That early tap or 'P' must not be lost.
  const std::vector<Stage::Input> of_the_lever[] = {{both_fingers}, {finger_up, key_down}},
                                  of_the_key[] = {{both_keys}, {key_down, key_up}, {finger_down, key_up}};
  const auto plates = [](bool by_key, const std::vector<Stage::Input>& hands) {
    Kitchen play;
    auto& order = play.arrives<SOPA_barO>();
    play.opens(order);
    if (by_key) play.holds(Key::down);
    else play.presses(handle), play.drags({668, 240});
    play.frames(80);
    for (const auto& input : hands) stage.frame(input);
    play.frames(2);
    return order.is_plated();
  };
  // The distance from the start of the array is the number of the case that failed.
  for (const auto& hands : of_the_lever) EXPECT_TRUE(plates(false, hands)) << &hands - of_the_lever;
  for (const auto& hands : of_the_key) EXPECT_TRUE(plates(true, hands)) << &hands - of_the_key;
}

TEST(Fryer, SeasonsWhatIsInTheBowl) {
  Kitchen play;
  Gfriesstarvar = 2;
  auto& order = play.arrives<FRYS_barO>(12);
  play.opens(order);
  play.holds(Key::down);
  play.frames(90);
  play.taps(bowl);
  EXPECT_FALSE(order.is_plated()) << "the basket is still in the oil";
  play.lets_go(Key::down);
  // The basket is up, but the food is not in the bowl yet, so the salt falls on nothing and its
  // button stays dark.
  play.adds(fries::sea_salt);
  EXPECT_EQ(order.on(fries::sea_salt), 0);
  EXPECT_FALSE(play.is_lit(fries::sea_salt));
  play.taps(bowl);
  play.frames();
  EXPECT_TRUE(play.is_lit(fries::sea_salt));
  play.adds(fries::sea_salt, fries::sugar);
  play.taps_ticket();
  EXPECT_EQ(play.verdict(), Verdict::perfect) << "sugar is locked";
  EXPECT_EQ(GTmoneyaddvar, 8);
  EXPECT_FALSE(is_playing(SfryingloopSND));
}

TEST(Fryer, IsStillHeardWhenTheMusicChanges) {
  Kitchen play;
  play.opens(play.arrives<FRYS_barO>());
  GTmusiccuevar = 2;
  // Changing the music must stop the old tune only, not the loop of the open fryer.
  create<themusicboxO>().follow_the_day();
  play.frames();
  EXPECT_TRUE(is_playing(SfryingloopSND));
}

TEST(Fryer, RemembersADate) {
  // Opening the order uses up the waiting love point. The right seasoning then earns 6, and
  // leaving it out still earns 4.
  for (const auto& [seasoning, points] : {std::pair{"A", 6}, {"", 4}}) {
    Kitchen play;
    GTlovepointsvar = 1;
    play.types_row_of(play.arrives<FRYS_barO>(1));
    EXPECT_EQ(GTlovepointsvar, 0);
    EXPECT_TRUE(exists<GFXheartfluttersO>());
    fries_by_key(play, 90);
    play.types('P');
    play.types(seasoning);
    play.types_enter();
    EXPECT_EQ(GEMdatingpointsvar, points);
  }
}
