// What the player hears, and when.
#include <gtest/gtest.h>

#include <set>

#include "core/music_box.h"
#include "core/rooms.h"
#include "core/values/day.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "day/clock.h"
#include "day/quick_day.h"
#include "engine/sound.h"
#include "play.h"

namespace {

// Each test starts in the restaurant with a music box that has already drawn its tracks for the
// day.
struct Music : testing::Test {
  Play play;
  void SetUp() override {
    play.enter(restaurantR);
    create<themusicboxO>();
    music(&themusicboxO::draw_the_days_tracks);
  }
  // Jumps to a part of the day by setting the cue by hand, so no clock has to run.
  void reaches(double cue) {
    GTmusiccuevar = cue;
    music(&themusicboxO::follow_the_day);
  }
  int number_of_day_track() {
    const auto name = music_playing();
    // "gameplay" has eight letters, so the rest starts with the number, and stoi stops at the
    // first letter after it: "gameplay5MUS" gives 5. Other music and silence give 0.
    return name.starts_with("gameplay") ? std::stoi(name.substr(8)) : 0;
  }
};

TEST_F(Music, FollowsTheClockOfAWorkingDay) {
  start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad}});
  // The assertion leaves only this lambda, so after a missed hour the test is marked as failed but
  // still goes on to the next one.
  const auto strikes = [&](int time) { ASSERT_TRUE(play.until([=] { return time_now() == time; }, 12000)); };
  strikes(at(9, 1));
  const auto morning = number_of_day_track();
  EXPECT_TRUE(morning >= 1 && morning <= 4) << music_playing();
  strikes(at(12));
  EXPECT_TRUE(music_playing().starts_with("rh")) << music_playing();
  strikes(at(13));
  EXPECT_TRUE(number_of_day_track() >= 5 && number_of_day_track() <= 8) << music_playing();
  strikes(at(15));
  // The name is kept because the rush at 18 interrupts this track and the same one must be back at
  // 19.
  const auto evening = music_playing();
  EXPECT_GE(number_of_day_track(), 9) << music_playing();
  strikes(at(18));
  EXPECT_TRUE(music_playing().starts_with("rh")) << music_playing();
  strikes(at(19));
  EXPECT_EQ(music_playing(), evening);
  // The rain is started by hand so that closing time has a second sound to stop.
  play_looped(rainloopSND);
  strikes(at(22));
  EXPECT_EQ(music_playing(), "");
  EXPECT_FALSE(is_playing(rainloopSND));
}

TEST_F(Music, PlaysEveryTrackInTurn) {
  std::set<std::string> heard;
  for (int day = 0; day < 200; ++day) {
    music(&themusicboxO::draw_the_days_tracks);
    for (double cue : {1.0, 2.0, 3.0, 3.5, 4.0}) {
      reaches(cue);
      heard.insert(music_playing());
    }
  }
  // The set keeps each name once. A silence would go in as an empty name and be counted as well.
  EXPECT_EQ(heard.size(), 13 + 4);
}

TEST_F(Music, GoesOnAfterAPause) {
  reaches(3);
  const auto afternoon = music_playing();
  music(&themusicboxO::pause);
  EXPECT_EQ(music_playing(), "");
  music(&themusicboxO::resume);
  EXPECT_EQ(music_playing(), afternoon);
}

TEST_F(Music, SwitchedOnDuringTheDayFindsATrack) {
  // SetUp has drawn tracks while the option was at its starting value, so the test begins again
  // from silence before it switches music off.
  music(&themusicboxO::fall_silent);
  GOPmusicvar = 0;
  music(&themusicboxO::draw_the_days_tracks);
  reaches(1);
  EXPECT_EQ(music_playing(), "");
  GOPmusicvar = 1;
  // The cue was reached while music was off. Resuming has to start the track for that cue without
  // another call to follow_the_day.
  music(&themusicboxO::resume);
  EXPECT_TRUE(music_playing().starts_with("gameplay")) << "not only at the next turn of the day";
  reaches(2);
  EXPECT_TRUE(music_playing().starts_with("rh")) << music_playing();
}

TEST_F(Music, OfTheManagementRoomStartsOnceAfterASilence) {
  struct {
    double mode, promotion;
    // A promotion goes before the mode: mode 2 alone gives icmenuMUS, but with promotion 2 it
    // gives successloopMUS.
    const char* music;
  } const cases[] = {{-1, 0, "mainmenuMUS"},   {0, 0, "mainmenuMUS"},    {1, 0, "mainmenuMUS"},   {2, 0, "icmenuMUS"},
                     {3, 0, "hfmaintitleMUS"}, {0, 1, "successloopMUS"}, {2, 2, "successloopMUS"}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.music);
    Gspecialeventvar = one.mode;
    GTfanfarevar = one.promotion;
    music(&themusicboxO::play_management);
    play.frames(5);
    // The second call falls into the silence begun by the first. After 5 + 9 = 14 frames nothing
    // may sound yet, and after 24 exactly one track, as music_playing joins the names of all that
    // play.
    music(&themusicboxO::play_management);
    play.frames(9);
    EXPECT_EQ(music_playing(), "");
    play.frames(10);
    EXPECT_EQ(music_playing(), one.music);
  }
}

TEST_F(Music, JudgesTheDay) {
  struct {
    double perfect, bad, missed_chores, promotion;
    // A tie of 10 to 10 is a bad day, and one more perfect order makes it good. Three missed
    // chores spoil that again, while a promotion outweighs ten bad orders.
    const char* jingle;
  } const cases[] = {{10, 10, 0, 0, "resultbad"},
                     {11, 10, 0, 0, "resultgood"},
                     {11, 10, 3, 0, "resultbad"},
                     {0, 10, 0, 1, "promotion"}};
  std::string heard;
  listen([&](Sound sound) { heard += find(sound)->name; });
  for (const auto& one : cases) {
    today::perfect_orders = one.perfect;
    today::bad_orders = one.bad;
    today::chores_missed = one.missed_chores;
    GTfanfarevar = one.promotion;
    reaches(5);
    // Whatever sounded on the way to cue 5 is dropped, so the first name heard afterwards comes
    // from end_day.
    heard.clear();
    music(&themusicboxO::end_day);
    EXPECT_TRUE(heard.starts_with(one.jingle)) << heard;
    EXPECT_EQ(music_playing(), "");
  }
}

TEST_F(Music, TellsWhetherAnExtraEventWasWon) {
  struct {
    double mode;
    bool won;
    const char* jingle;
  } const cases[] = {{1, true, "resultgood"}, {1, false, "resultbad"}, {2, true, "icwon"},
                     {2, false, "iclost"},    {3, true, "hfwon"},      {3, false, "hflost"}};
  for (const auto& one : cases) {
    Gspecialeventvar = one.mode;
    std::string heard;
    // The string is new in each round, so the listener is set again to write into the current one.
    listen([&](Sound sound) { heard += find(sound)->name; });
    music(one.won ? &themusicboxO::win_event : &themusicboxO::lose_event);
    EXPECT_TRUE(heard.starts_with(one.jingle)) << heard;
  }
}

}  // namespace
