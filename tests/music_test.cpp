// What the player hears, and when.
#include <gtest/gtest.h>

#include <set>

#include "core/career_names.h"
#include "core/rooms.h"
#include "day/music_director.h"
#include "engine/sound.h"
#include "events/thespecialeventdayO.h"
#include "play.h"

namespace {

// The only music that plays; none if there is silence.
std::string music() {
  std::string playing;
  for (const Asset& sound : all_sounds())
    if (std::string_view(sound.name).ends_with("MUS") && is_playing(sound.number)) playing += sound.name;
  return playing;
}

struct Music : testing::Test {
  Play play;
  void SetUp() override {
    play.enter(restaurantR);
    create<themusicboxO>();
    asks(2, 0);
  }
  void asks(int event, double cue = 0) {
    GTmusiccuevar = cue;
    perform<themusicboxO>(event);
  }
  int number_of_day_track() {
    const auto name = music();
    return name.starts_with("gameplay") ? std::stoi(name.substr(8)) : 0;
  }
};

TEST_F(Music, FollowsTheClockOfAWorkingDay) {
  asks(2, 1);
  const auto morning = number_of_day_track();
  EXPECT_TRUE(morning >= 1 && morning <= 4) << music();
  asks(2, 2);
  EXPECT_TRUE(music().starts_with("rh")) << music();
  asks(2, 3);
  EXPECT_TRUE(number_of_day_track() >= 5 && number_of_day_track() <= 8) << music();
  asks(2, 3.5);
  const auto evening = music();
  EXPECT_GE(number_of_day_track(), 9) << music();
  asks(2, 4);
  EXPECT_TRUE(music().starts_with("rh")) << music();
  asks(2, 5);
  EXPECT_EQ(music(), evening);
  play_looped(rainloopSND);
  asks(2, 6);
  EXPECT_EQ(music(), "");
  EXPECT_FALSE(is_playing(rainloopSND));
}

TEST_F(Music, PlaysEveryTrackInTurn) {
  std::set<std::string> heard;
  for (int day = 0; day < 200; ++day) {
    asks(2, 0);
    for (double cue : {1.0, 2.0, 3.0, 3.5, 4.0}) {
      asks(2, cue);
      heard.insert(music());
    }
  }
  EXPECT_EQ(heard.size(), 13 + 4);
}

TEST_F(Music, GoesOnAfterAPause) {
  asks(2, 3);
  const auto afternoon = music();
  asks(4, 0);
  EXPECT_EQ(music(), "");
  asks(4, 1);
  EXPECT_EQ(music(), afternoon);
}

TEST_F(Music, SwitchedOnDuringTheDayFindsATrack) {
  asks(15);
  GOPmusicvar = 0;
  asks(2, 0);
  asks(2, 1);
  EXPECT_EQ(music(), "");
  GOPmusicvar = 1;
  asks(2, 2);
  EXPECT_TRUE(music().starts_with("rh")) << music();
}

TEST_F(Music, OfTheManagementRoomStartsOnceAfterASilence) {
  struct {
    double mode, promotion;
    const char* music;
  } const cases[] = {{-1, 0, "mainmenuMUS"},   {0, 0, "mainmenuMUS"},    {1, 0, "mainmenuMUS"},   {2, 0, "icmenuMUS"},
                     {3, 0, "hfmaintitleMUS"}, {0, 1, "successloopMUS"}, {2, 2, "successloopMUS"}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.music);
    Gspecialeventvar = one.mode;
    GTfanfarevar = one.promotion;
    asks(1);
    play.frames(5);
    asks(1);
    play.frames(9);
    EXPECT_EQ(music(), "");
    play.frames(10);
    EXPECT_EQ(music(), one.music);
  }
}

TEST_F(Music, JudgesTheDay) {
  struct {
    double perfect, bad, missed_chores, promotion;
    const char* jingle;
  } const cases[] = {{10, 10, 0, 0, "resultbad"},
                     {11, 10, 0, 0, "resultgood"},
                     {11, 10, 3, 0, "resultbad"},
                     {0, 10, 0, 1, "promotion"}};
  for (const auto& one : cases) {
    today::perfect_orders = one.perfect;
    today::bad_orders = one.bad;
    today::chores_missed = one.missed_chores;
    GTfanfarevar = one.promotion;
    std::string heard;
    listen([&](Sound sound) { heard += find(sound)->name; });
    asks(3);
    EXPECT_TRUE(heard.starts_with(one.jingle)) << heard;
  }
}

TEST_F(Music, TellsWhetherAnExtraEventWasWon) {
  auto& event = create<thespecialeventdayO>();
  struct {
    double mode, result;
    const char* jingle;
  } const cases[] = {{1, 1, "resultgood"}, {1, 0, "resultbad"}, {2, 1, "icwon"},
                     {2, -1, "iclost"},    {3, 1, "hfwon"},     {3, 0, "hflost"}};
  for (const auto& one : cases) {
    Gspecialeventvar = one.mode;
    event.LTloseorwinvar = one.result;
    std::string heard;
    listen([&](Sound sound) { heard += find(sound)->name; });
    asks(6);
    EXPECT_TRUE(heard.starts_with(one.jingle)) << heard;
  }
}

}  // namespace
