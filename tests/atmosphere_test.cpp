// What is heard and seen at each place and hour, on the ways that a player takes.
#include <SDL_mixer.h>

#include <fstream>
#include <functional>

#include "core/checklist.h"
#include "core/music_box.h"
#include "day/backdrop.h"
#include "day/banners.h"
#include "day/clock.h"
#include "day/quick_day.h"
#include "day/skyline.h"
#include "engine/sound.h"
#include "engine/window.h"
#include "owner.h"

namespace {
constexpr Point pause_control{30, 580}, resume{394, 341};

// The 15 frames let a new track start, so "" from here means lasting silence and not the gap
// between two tracks. Where a gap itself would be wrong, the tests ask music_playing() directly.
std::string music_soon(Play& play) {  // it begins a moment after a silence
  play.frames(15);
  return music_playing();
}
// An empty Sprite stands for no banner, so a table row with {} expects that nothing is flying.
Sprite banner() {
  const auto* flying = oldest<GFXflashingwordsO>();
  return flying ? flying->sprite : Sprite();
}
// Adds up the plays of all the jingles in the list. A result of 1 therefore means that exactly one
// of them was played, once, whichever it was.
int heard(const Play& play, std::span<const Sound> jingles) {
  int times = 0;
  for (Sound one : jingles) times += play.heard(one);
  return times;
}

void begins_day() { start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad}}); }

// A working day on which nobody cooks
struct WorkingDay : Owner {
  // The rain is set after the way through the menus and right before the start button, so that the
  // day begins with this weather.
  explicit WorkingDay(bool is_rainy) {
    begins_career();
    buys_foods();
    chooses_menu();
    GDrainvar = is_rainy;
    taps(AMstartdayS);
  }
  // The clock must show exactly this minute. A time that has already passed is not met again and
  // uses up the limit of 12000, so a test has to ask for its times in rising order. The workday is
  // checked first, because the clock means something only while there is one.
  bool reaches(int time) {
    return until([=] { return exists<theworkdayO>() && time_now() == time; }, 12000);
  }
};

// One play goes through all the rows, and each way starts where the one before it ended. The rows
// can't be reordered or left out singly: the switches only toggle, so the second tap on
// title_switch brings back the music that the first one took away.
TEST(Atmosphere, HasItsMusicAtEveryPlace) {
  Owner play;
  const Point title_switch{87, 576}, option{407, 122};
  const struct {
    const char* place;
    std::function<void()> way;
    const char* music;
  } places[] = {
      {"title", [&] { play.opens_title(); }, "plmtitleMUS"},
      {"title, music off", [&] { play.taps(title_switch); }, ""},
      {"title, music on", [&] { play.taps(title_switch); }, "plmtitleMUS"},
      {"lesson", [&] { play.chooses_slot(), play.begins_lesson(); }, "tutorialMUS"},
      {"pause", [&] { play.taps(pause_control); }, ""},
      {"lesson after a pause", [&] { play.taps(resume); }, "tutorialMUS"},
      {"management", [&] { play.skips_lesson(), play.comes_home(); }, "mainmenuMUS"},
      {"options, music off", [&] { play.taps(AMoptionsS), play.taps(option); }, ""},
      {"options, music on", [&] { play.taps(option); }, "mainmenuMUS"},
      {"practice", [&] { play.goes_back(), play.taps(AMtutorialS), play.taps("Practice Chores"); }, "tutorialMUS"},
      {"management after practice",
       [&] {
         // In practice the pause control leads home instead of pausing, as the expected management
         // music shows. The tap has to wait until GTokpausevar allows it.
         play.until([] { return GTokpausevar == 1 && exists<theworkdayO>(); });
         play.taps(pause_control);
       },
       "mainmenuMUS"},
  };
  for (const auto& [place, way, music] : places) {
    way();
    EXPECT_EQ(music_soon(play), music) << place;
  }
}

// These are patterns, because a part of the day has several tracks. The morning takes gameplay1MUS
// to gameplay4MUS, and the evening takes gameplay9MUS or a two-digit number that begins with 1.
constexpr auto morning = "^gameplay[1-4]MUS", afternoon = "^gameplay[5-8]MUS", evening = "^gameplay(9|1.)MUS",
               rush_hour = "^rh.MUS";

// Plays a dry and a rainy day through the same hours and looks three minutes after each change,
// while the banner still flies and the old sky is still fading out.
TEST(Atmosphere, ChangesWithTheHour) {
  // clang-format off
  const struct {
    int time;  // a moment after the change
    const char* music;
    Sprite banner;
    Background sky, rainy_sky;
    // The count may be off by a quarter, since the drops come and go: 42 accepts 32 to 52, and 7
    // accepts 6 to 8. Where 0 is expected, not one drop may fall.
    double drops;  // on a rainy day
  } hours[] = {
      {at(9, 3),  morning,   banneropenS,     skymorningB, skymorningB, 0},
      {at(10, 3), morning,   {},              skynoonB,    skyrainB,    7},
      {at(12, 3), rush_hour, bannerrushhourS, skynoonB,    skyrainB,    42},
      {at(13, 3), afternoon, bannerrushoverS, skynoonB,    skyrainB,    42},
      {at(15, 3), evening,   {},              skyduskB,    skyduskB,    0},
      {at(18, 3), rush_hour, bannerrushhourS, skyduskB,    skyduskB,    0},
      {at(19, 3), evening,   bannerrushoverS, skynightB,   skynightB,   0},
  };
  // clang-format on
  for (const bool is_rainy : {false, true}) {
    WorkingDay play(is_rainy);
    // The sky of the row before, which the fade has to start from. At 10:03 on a dry day that is
    // skymorningB, with skynoonB as the new one.
    Background last_sky = skymorningB;
    std::string evening_track;
    for (const auto& hour : hours) {
      SCOPED_TRACE((is_rainy ? "rainy, " : "dry, ") + std::to_string(hour.time / 60) + ":03");
      ASSERT_TRUE(play.reaches(hour.time));
      EXPECT_TRUE(says(music_playing(), hour.music)) << "heard: " << music_playing();
      EXPECT_EQ(banner(), hour.banner);
      const auto& backdrop = *oldest<backgroundchangeO>();
      const Background sky = is_rainy ? hour.rainy_sky : hour.sky;
      EXPECT_EQ(backdrop.LbackgroundskyFvar, last_sky) << "it fades";
      // While LalphaFvar is below 1 a fade is under way and the new sky is the one in
      // LbackgroundskyBvar. Without a fade, as at 12:03 when the sky stays the same, it is already
      // in LbackgroundskyFvar.
      EXPECT_EQ(backdrop.LalphaFvar < 1 ? backdrop.LbackgroundskyBvar : backdrop.LbackgroundskyFvar, sky);
      EXPECT_NEAR(count<GFXraindropsO>(), is_rainy * hour.drops, hour.drops / 4);
      last_sky = sky;
      // Kept from 15:03 for the comparison after the loop: the rush hour at 18:00 interrupts this
      // track, and at 19:03 the same one has to be back, not just another of the evening.
      if (hour.time == at(15, 3)) evening_track = music_playing();
    }
    EXPECT_EQ(music_playing(), evening_track) << "again after the rush hour";
    // Nobody cooks on this day, so the loop is started by hand. Otherwise there would be no grill
    // to fall silent at closing time.
    play_looped(SgrillfoodloopSND);  // the last burger
    ASSERT_TRUE(play.reaches(at(22)));
    EXPECT_EQ(banner(), bannerclosedS);
    EXPECT_EQ(music_playing(), "");
    EXPECT_TRUE(steady_sounds().empty());
    ASSERT_TRUE(play.until([] { return GTdayfinishedvar == DayState::report; }));
    EXPECT_EQ(heard(play, bad_day), 1) << "nobody was served";
  }
}

// No frame runs between two pictures, so only the change of the row can make them differ. The
// changes add up: each picture is compared with the one before it, not with the first.
TEST(Atmosphere, ReachesTheScreen) {
  const Play play;
  begins_day();
  auto& backdrop = *oldest<backgroundchangeO>();
  const struct {
    const char* name;
    std::function<void()> changes;
  } sights[] = {
      {"interior", [] { GSrestaurantimage = interior5B.number; }},
      {"counter", [] { GScounterimage = counter4B.number; }},
      {"sky", [&] { backdrop.LbackgroundskyFvar = skynightB; }},
      {"rain", [] { create<GFXraindropsO>(400, 200); }},
      {"banner", [] { create<GFXflashingwordsO>(0, 0, Banner::rush_hour).LtextXmovevar = 2000; }},
      {"lightning", [&] { backdrop.Lthunderalphavar = 1; }},
  };
  // The 0 leaves a driver alone that is already set outside. It has to stand before the Window,
  // which needs the driver when it opens.
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  Window window("Restaurant");
  // The picture goes through a file and comes back as its raw bytes, so that two pictures can be
  // compared as strings.
  const auto picture = [&] {
    window.show();
    window.save_picture("seen.png");
    std::ifstream file("seen.png", std::ios::binary);
    return std::string(std::istreambuf_iterator(file), {});
  };
  // The first picture is taken before any change. The strings are compared inside EXPECT_TRUE
  // because EXPECT_NE would print both files when it fails.
  for (std::string last = picture(); const auto& [name, changes] : sights) {
    changes();
    const std::string now = picture();
    EXPECT_TRUE(now != last) << name;
    last = now;
  }
}

// The run without music shows that a pause doesn't bring back what the player has switched off:
// the music is "" before, during and after it, while the rain still stops and returns.
TEST(Atmosphere, ComesBackAfterAPause) {
  for (const bool has_music : {true, false}) {
    SCOPED_TRACE(has_music ? "with music" : "without music");
    WorkingDay play(true);
    GOPmusicvar = has_music;
    // True if it has thundered exactly once since the last forget() and the flash is still to be
    // seen.
    const auto thunders = [&] {
      return play.heard(thunderstrikeSND) == 1 && oldest<backgroundchangeO>()->Lthunderalphavar > 0;
    };
    ASSERT_TRUE(play.reaches(at(10)));
    EXPECT_TRUE(thunders());
    EXPECT_TRUE(is_playing(rainloopSND));
    ASSERT_TRUE(play.reaches(at(14)));
    const auto music = music_playing();
    EXPECT_EQ(music.empty(), !has_music);
    play.taps(pause_control);
    EXPECT_EQ(music_soon(play), "");
    EXPECT_FALSE(is_playing(rainloopSND));
    play.taps(resume);
    EXPECT_EQ(music_soon(play), music);
    EXPECT_TRUE(is_playing(rainloopSND));
    // Clears the record of sounds. The thunder of 10:00 would otherwise make the one at 15:00 the
    // second, and thunders() accepts only one.
    play.forget();
    ASSERT_TRUE(play.reaches(at(15)));
    EXPECT_TRUE(thunders());
    EXPECT_FALSE(is_playing(rainloopSND));
  }
}

// Opens each event twice. The first time the player goes back from the paper, the second time the
// event is played to its verdict, and the music of the list has to return both times.
TEST(Atmosphere, HasItsMusicAtEveryEvent) {
  const struct {
    double mode;
    Cook::Skill skill;
    const char *list, *event;
    Sprite banner;
    std::vector<Sound> verdict;
  } events[] = {
      {Mode::catering, Cook::absent, "mainmenuMUS", "cateringMUS", bannerpartyS, {resultbad1MUS, resultbad2MUS}},
      {Mode::deza_vari, Cook::good, "icmenuMUS", "icgameplayMUS", bannercontestS, {icwonMUS}},
      {Mode::festival, Cook::absent, "hfmaintitleMUS", "hfgameplayMUS", bannerfestivalS, {hflostMUS}},
  };
  for (const auto& one : events) {
    SCOPED_TRACE(one.event);
    Contestant play;
    play.opens_slot();
    play.until([] { return Gwhichmenuvar == menu_page::hub && exists<themainmenuO>(); });
    EXPECT_EQ(GSrestaurantimage, 5) << "the restaurant of this career";
    play.taps(AMextraeventsS);
    play.opens_list(one.mode);
    EXPECT_EQ(music_soon(play), one.list);
    play.starts(1);
    EXPECT_EQ(music_soon(play), one.list) << "while the paper is read";
    play.taps_paper(EventPanel::back_button);
    // Asked at once and not through music_soon(), whose 15 frames would hide a short silence or a
    // restart.
    EXPECT_EQ(music_playing(), one.list) << "without a break";
    play.comes_to_list();
    play.starts(1);
    play.begins();
    EXPECT_EQ(exists("GFXtorchcreatorO"), one.mode == Mode::festival);
    play.frames(50);
    EXPECT_EQ(banner(), one.banner);
    play.frames(50);
    EXPECT_EQ(music_playing(), one.event);
    play.taps(pause_control);
    EXPECT_EQ(music_soon(play), "");
    play.taps(resume);
    EXPECT_EQ(music_soon(play), one.event);
    play.cooks(one.skill);
    EXPECT_EQ(music_playing(), "");
    EXPECT_EQ(heard(play, one.verdict), 1);
    // The panel offers another button after a win than after a defeat, so the outcome decides
    // which one leads home.
    play.goes_home(play.day().LTloseorwinvar == 1 ? EventPanel::continue_button : EventPanel::back_button);
    EXPECT_EQ(music_playing(), one.list);
    play.leaves_list();
    EXPECT_EQ(music_playing(), "mainmenuMUS");
  }
}

// What is switched off plays on at no loudness, which only a device knows. This one keeps all to itself.
struct Loudspeaker {
  // The flag has to be set before the Play is made and taken back after it is gone, so a test
  // declares its Loudspeaker first. The destructor lets the tests that follow run without a device
  // again.
  Loudspeaker() {
    setenv("SDL_AUDIODRIVER", "dummy", 0);
    sound_device = true;
  }
  ~Loudspeaker() { sound_device = false; }
};

// The rows build on each other, as the switches only toggle. The set_loudness(1) in two of them
// imitates a fresh start, which is loud until the saved option silences it.
TEST(Atmosphere, IsAsLoudAsTheSwitchesSay) {
  const Loudspeaker loudspeaker;
  Owner play;
  const Point title_switch{32, 576}, option{407, 162}, pause_switch{30, 576};
  const struct {
    const char* place;
    std::function<void()> way;
    bool is_loud;  // as each start is before the options are known
  } places[] = {
      {"title, sound off", [&] { play.opens_title(), play.taps(title_switch); }, false},
      {"title, sound on", [&] { play.taps(title_switch); }, true},
      {"options, sound off", [&] { play.begins_career(), play.taps(AMoptionsS), play.taps(option); }, false},
      {"options, sound on", [&] { play.taps(option); }, true},
      {"options, sound off for good", [&] { play.taps(option), play.goes_back(); }, false},
      {"the next start", [&] { set_loudness(1), play.opens_title(); }, false},
      {"a day at once", [&] { set_loudness(1), begins_day(); }, false},
      {"pause, sound on", [&] { play.frames(100), play.taps(pause_control), play.frames(20), play.taps(pause_switch); },
       true},
      {"pause, sound off", [&] { play.taps(pause_switch); }, false},
  };
  for (const auto& [place, way, is_loud] : places) {
    way();
    // With -1 SDL_mixer only reports the volume and doesn't change it.
    EXPECT_EQ(Mix_MasterVolume(-1) > 0, is_loud) << place;
  }
}

TEST(Atmosphere, CelebratesANewStar) {
  Owner play;
  play.begins_career();
  play.buys_foods();
  play.chooses_menu();
  // With 100 in every goal the first checklist is fulfilled at once, so a single day of work is
  // enough to raise the star to 1.
  for (const Goal& goal : checklist_of(0).goals) goal.item = 100;
  play.works();
  EXPECT_EQ(Grestaurantstarvar, 1);
  EXPECT_EQ(play.heard(promotionMUS), 1);
  EXPECT_EQ(play.heard(successloopMUS), 1);
  EXPECT_EQ(music_playing(), "mainmenuMUS");
}
}  // namespace
