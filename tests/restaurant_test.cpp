// The restaurant around the orders: sky and weather, the pause menu and the banners.
#include <gtest/gtest.h>

#include "core/music_box.h"
#include "core/rooms.h"
#include "core/values/day.h"
#include "core/values/foods.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "day/backdrop.h"
#include "day/banners.h"
#include "day/skyline.h"
#include "day/transitions.h"
#include "engine/sound.h"
#include "play.h"

namespace {

// On the grid. The sound switch lies within 4 units of the pause control, so a double tap on the
// latter can hit it.
constexpr Point pause_control{30, 580}, left_button{392, 340}, right_button{632, 340}, sound_switch{30, 576},
    music_switch{80, 576};

// Counts its steps, so that a pause shows as a number that stands still.
struct Guest : Instance {
  int seen = 0;
  void step() override { ++seen; }
};

struct Restaurant : testing::Test {
  Play play;
  // A practice of -1 means a real day or lesson, 0 means practice. An extra event (mode above 0)
  // gets GTdayfinishedvar at 1, without which it couldn't be paused.
  void opens(double mode = 0, double practice = -1) {
    Gspecialeventvar = mode;
    Gtryoutorpracticevar = practice;
    GTokpausevar = 1;
    GTdayfinishedvar = mode > 0 ? 1 : 0;
    play.enter(restaurantR);
    create<themusicboxO>();
    music(&themusicboxO::draw_the_days_tracks);
    play.frames(1);
  }
  backgroundchangeO& backdrop() { return *oldest<backgroundchangeO>(); }
  bool paused() { return backdrop().Lpausenowvar; }
};

TEST_F(Restaurant, SkyTurnsSlowlyAndAPauseHoldsIt) {
  opens();
  // An alarm of 1 goes off on the next frame, which saves the wait for the sky to turn.
  backdrop().alarm[0] = 1;
  play.frames(301);
  EXPECT_EQ(backdrop().LbackgroundskyBvar, skynoonB);
  const double front = backdrop().LalphaFvar;
  // By now 21 steps of 0.016 are gone, which leaves 0.664; the tolerance is for their rounding.
  EXPECT_NEAR(front, 1 - 21 * 0.016, 1e-9);
  play.types(Key::back);
  play.frames(100);
  EXPECT_EQ(backdrop().LalphaFvar, front);
  play.types(Key::back);
  play.frames(610);
  EXPECT_TRUE(backdrop().Lsetbackvar);
  // Eight frames later the fade is over: the noon sky has moved to the front at alpha 1, and
  // Lsetbackvar is cleared.
  play.frames(8);
  EXPECT_FALSE(backdrop().Lsetbackvar);
  EXPECT_EQ(backdrop().LbackgroundskyFvar, skynoonB);
  EXPECT_EQ(backdrop().LalphaFvar, 1);
}

TEST_F(Restaurant, SkylineLivesThroughADryDay) {
  opens();
  play.frames(31);
  EXPECT_EQ(count<GFXdawnburstO>(), 9);
  backdrop().alarm[0] = 1;
  play.frames(940);
  EXPECT_EQ(count<GFXdawnburstO>(), 0);

  GDhourvar = 12, GDminutevar = 50;
  const double aeroplane = backdrop().LairplaneXvar;
  play.frames(100);
  // The aeroplane moves 0.75 a frame, 75 in 100 frames.
  EXPECT_EQ(backdrop().LairplaneXvar, aeroplane + 75);
  // The clock has twelve hours: 4 comes after 12 and is the afternoon, 8 the evening.
  GDhourvar = 4, GDminutevar = 0;
  play.frames(31);
  EXPECT_EQ(count<GFXduskburstO>(), 6);
  GDhourvar = 8;
  play.frames(31);
  EXPECT_EQ(count<GFXduskburstO>(), 0);
  EXPECT_EQ(count<GFXnightstarsO>(), 6);
}

// The pause begins just as the hour turns to 8, before the skyline has changed. Once resumed, it
// must still catch up: dusk lights out, 6 stars in.
TEST_F(Restaurant, NoCityLightStaysOnAfterAPauseAtNightfall) {
  opens();
  play.frames(31);
  for (double hour : {12, 4}) {
    GDhourvar = hour, GDminutevar = 50;
    play.frames(31);
  }
  GDhourvar = 8;
  play.types(Key::back);
  play.frames(60);
  play.types(Key::back);
  play.frames(31);
  EXPECT_EQ(count<GFXduskburstO>(), 0);
  EXPECT_EQ(count<GFXnightstarsO>(), 6);
}

TEST_F(Restaurant, RainKeepsAeroplanesAndStarsAway) {
  opens();
  GDrainvar = 1;
  play.frames(2);
  // The same hours that bring the aeroplane, the dusk lights and the stars on a dry day.
  for (double hour : {12, 4, 8}) {
    GDhourvar = hour, GDminutevar = 50;
    play.frames(31);
  }
  EXPECT_EQ(backdrop().LairplaneXvar, 100);
  EXPECT_EQ(count<GFXduskburstO>() + count<GFXnightstarsO>(), 0);
}

TEST_F(Restaurant, RainGrowsAndStops) {
  opens();
  backdrop().alarm[7] = 1;
  play.frames(17);
  EXPECT_EQ(count<GFXraindropsO>(), 5);
  // Heavy rain adds 6 drops in 4 frames, where the first 5 took up to 17.
  GTrainsizevar = Rain::heavy;
  play.frames(4);
  EXPECT_EQ(count<GFXraindropsO>(), 11);
  GTrainsizevar = Rain::over;
  play.frames(60);
  EXPECT_EQ(count<GFXraindropsO>(), 0);
}

TEST_F(Restaurant, PauseFreezesEverybodyUntilResumed) {
  opens();
  backdrop().Lrainloopsndvar = true;
  auto& guest = create<Guest>();
  play.frames(3);
  play.taps(pause_control);
  const int seen = guest.seen;
  EXPECT_TRUE(paused());
  EXPECT_EQ(GOPsoundvar, 1) << "the press that pauses must not also switch the sound";
  play.frames(50);
  EXPECT_EQ(guest.seen, seen);
  play.taps(left_button);
  EXPECT_FALSE(paused());
  play.frames(10);
  // Exactly 10: the guest stands still even in the frame of the tap that resumes.
  EXPECT_EQ(guest.seen, seen + 10);
  EXPECT_TRUE(is_playing(rainloopSND));
}

TEST_F(Restaurant, PausesOnlyWhileTheDayIsOpen) {
  // An ordinary day and the tutorial can be paused while day is 0, an extra event while it is 1
  // but not at 0 or 2; without permission neither can.
  struct {
    double mode, permission, day;
    bool pauses;
  } const cases[] = {{0, 1, 0, true}, {0, 0, 0, false}, {0, 1, 1, false}, {-1, 1, 0, true},
                     {2, 1, 1, true}, {2, 1, 0, false}, {2, 1, 2, false}, {2, 0, 1, false}};
  for (const auto& one : cases) {
    opens(one.mode);
    GTokpausevar = one.permission;
    GTdayfinishedvar = one.day;
    play.taps(pause_control);
    EXPECT_EQ(paused(), one.pauses) << one.mode << " " << one.permission << " " << one.day;
  }
  opens();
  create<unloadingbacktomainO>();
  play.types(Key::back);
  EXPECT_FALSE(paused()) << "on the way out";
}

TEST_F(Restaurant, QuittingADayTakesTwoCalmTaps) {
  opens();
  play.taps(pause_control);
  play.taps(right_button);
  // Follows the right button at once, so it counts as part of a double tap; 10 frames later the
  // same tap quits.
  play.taps(left_button);
  EXPECT_EQ(count<unloadingbacktomainO>(), 0) << "a double tap must not quit";
  play.types(Key::back);
  EXPECT_TRUE(paused()) << "the back key doesn't answer the question";
  play.frames(10);
  play.taps(left_button);
  EXPECT_EQ(count<unloadingbacktomainO>(), 1);
  EXPECT_EQ(GTsaveorloadvar, SaveOrLoad::load);
  EXPECT_EQ(Gwhichmenuvar, -1000);
  // Once the player is on the way out, further taps must neither start a second unloading nor take
  // back the question.
  play.taps(left_button);
  play.taps(right_button);
  EXPECT_EQ(count<unloadingbacktomainO>(), 1);
  EXPECT_TRUE(backdrop().Lpauseyousurevar);
  play.frames(70);
  EXPECT_EQ(stage.room(), &mainmenuR);
  EXPECT_EQ(Gwhichmenuvar, 1);
  EXPECT_EQ(count<themusicboxO>(), 1);
}

TEST_F(Restaurant, CancelLeadsBackToThePause) {
  opens();
  play.taps(pause_control);
  play.taps(right_button);
  play.frames(20);
  // In the question the right button cancels; in the pause the left one resumes. The 20 frames
  // keep the taps from counting as double.
  play.taps(right_button);
  play.frames(20);
  play.taps(left_button);
  EXPECT_FALSE(paused());
  EXPECT_FALSE(stage.awaits_second_tap()) << "the cook goes on at once, wherever the next touch falls";
}

TEST_F(Restaurant, SkippingTheTutorialTakesItsFoodsAway) {
  // Foods that the lesson has handed out; skipping it sets both back to -1, not owned.
  GAM2corndogvar = GAM18burgervar = 1;
  opens(-1);
  play.taps(pause_control);
  play.taps(sound_switch);
  EXPECT_EQ(GOPsoundvar, 1) << "no switches here";
  play.taps(right_button);
  play.frames(10);
  play.taps(left_button);
  EXPECT_EQ(count<unloadingbacktomainO>(), 1);
  EXPECT_EQ(Gwhichmenuvar, 9.15);
  EXPECT_EQ(GTsaveorloadvar, SaveOrLoad::neither);
  EXPECT_EQ(GAM2corndogvar, -1);
  EXPECT_EQ(GAM18burgervar, -1);
}

// No question here: the control pauses and leaves in one go, and neither the key nor the resume
// button can stop it.
TEST_F(Restaurant, PracticeEndsAtOnce) {
  opens(-1, 0);
  play.taps(pause_control);
  EXPECT_EQ(count<unloadingbacktomainO>(), 1);
  EXPECT_EQ(Gwhichmenuvar, 2);
  EXPECT_EQ(GTsaveorloadvar, SaveOrLoad::neither);
  play.types(Key::back);
  play.taps(left_button);
  EXPECT_TRUE(paused());
  EXPECT_EQ(count<unloadingbacktomainO>(), 1);
}

TEST_F(Restaurant, QuittingAnExtraEventKeepsItOnTheList) {
  opens(3);
  GSChungryfest(4) = 100;
  GSCcatering(7) = 1;
  GTmm30playvar = 1;
  play.taps(pause_control);
  play.taps(right_button);
  play.frames(10);
  play.taps(left_button);
  // The entry of the event being played returns from 100 to 0.5, while the catering entry is left
  // alone.
  EXPECT_EQ(GSChungryfest(4), 0.5);
  EXPECT_EQ(GSCcatering(7), 1);
  EXPECT_EQ(GTsaveorloadvar, SaveOrLoad::load);
}

TEST_F(Restaurant, SoundTakesTheMusicAlongOnlyWhenItGoes) {
  opens();
  play.taps(pause_control);
  // After 16 frames a tap on the switch is still ignored; 4 frames later it counts.
  play.frames(16);
  play.taps(sound_switch);
  EXPECT_EQ(GOPsoundvar, 1) << "the second half of a double tap on the pause control";
  play.frames(4);
  play.taps(sound_switch);
  EXPECT_EQ(GOPsoundvar + GOPmusicvar, 0);
  play.taps(music_switch);
  EXPECT_EQ(GOPmusicvar, 0) << "no music without sound";
  play.taps(sound_switch);
  EXPECT_EQ(GOPsoundvar, 1);
  EXPECT_EQ(GOPmusicvar, 0);
  play.taps(music_switch);
  EXPECT_EQ(GOPmusicvar, 1);
}

// Hiding changes only what is seen: the drum roll sounds and the banner is gone on frame 103
// either way. The opening is shown regardless and silences the rain.
TEST_F(Restaurant, BannersCanBeHiddenButNotTheOpening) {
  for (bool hidden : {false, true})
    for (double words : {Banner::open, Banner::closed, Banner::rush_hour, Banner::rush_over}) {
      opens();
      option::no_banners = hidden;
      play.forget();
      play_looped(rainloopSND);
      auto& banner = create<GFXflashingwordsO>(0, 0, words);
      EXPECT_EQ(banner.visible, !hidden || words == Banner::open);
      EXPECT_EQ(play.heard(drumrollSND), 1);
      EXPECT_EQ(is_playing(rainloopSND), words != Banner::open);
      play.frames(102);
      EXPECT_EQ(count<GFXflashingwordsO>(), 1);
      play.frames(1);
      EXPECT_EQ(count<GFXflashingwordsO>(), 0);
    }
}

}  // namespace
