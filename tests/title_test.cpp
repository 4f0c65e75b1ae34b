// The title screen and the ways into and out of the restaurant.
#include "core/title.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

#include "core/achievements.h"
#include "core/career.h"
#include "core/foods.h"
#include "core/rooms.h"
#include "core/ways.h"
#include "day/transitions.h"
#include "engine/device.h"
#include "play.h"

namespace {

using Page = saveloadmenuO::Page;

// The slot cards stand 140 apart, which the test of locked slots uses to work out the place of the
// third.
constexpr Point first_slot{160, 250}, second_slot{300, 250}, delete_switch{515, 490}, lets_cook{650, 490},
    go_back{370, 490}, sound_switch{32, 576}, music_switch{87, 576};

// Writes down what the game tells the platform.
struct Witness : Services {
  // One entry for each call, in order, such as "pelmora.3 100" for an achievement, or just
  // "rating".
  std::vector<std::string> told;
  int status = 1;
  // Tests change this and the status to play a service that is out of reach or has nobody logged
  // in.
  bool is_available = true;

  bool available() override { return is_available; }
  int login_status() override { return status; }
  void post_achievement(const std::string& id, double percent) override { told.push_back(id + " " + text_of(percent)); }
  void post_score(const std::string& board, double score) override { told.push_back(board + " " + text_of(score)); }
  void ask_for_rating(const std::string&, const std::string&, const std::string&, const std::string&) override {
    told.push_back("rating");
  }
};

// Puts a Witness in place of the services for one test. Fixtures inherit from this rather than
// hold it, because bases are built before members and destroyed after them: the Witness is there
// for the whole life of their Play.
struct WithServices {
  WithServices() {
    auto owned = std::make_unique<Witness>();
    // The pointer is kept before ownership moves to use_services. It serves until the destructor
    // puts plain services in.
    witness = owned.get();
    use_services(std::move(owned));
  }
  ~WithServices() { use_services(std::make_unique<Services>()); }
  Witness* witness;
};

// The title as it stands after the logo, with a career in the second slot.
struct Title : testing::Test, WithServices {
  Play play;

  // Looks the menu up anew at each call, since tests enter the title again. It needs a title on
  // the stage.
  saveloadmenuO& menu() { return *oldest<saveloadmenuO>(); }

  void SetUp() override {
    // The career goes into its file before the title starts, so that the second slot shows as
    // played from the outset.
    Gwhichuservar = 2;
    GDdaytotalvar = 12;
    save_career(kept::slot_save);
    play.enter(startupR);
    play.frames(100);
  }

  void opens_slots() { play.taps({512, 300}); }
};

// The tap that leaves the splash must not open the slot beneath it, and neither must one that
// follows 16 frames later. After four more frames the slot answers, and its career of day 12 is
// loaded.
TEST_F(Title, FirstTapOnlyLeavesTheSplash) {
  play.taps(second_slot);
  play.frames(16);
  play.taps(second_slot);
  EXPECT_EQ(menu().LTmenuvar, Page::slots);
  EXPECT_FALSE(menu().Lquittingvar);
  play.frames(4);
  play.taps(second_slot);
  EXPECT_TRUE(menu().Lquittingvar);
  EXPECT_EQ(Gwhichuservar, 2);
  play.frames(40);
  EXPECT_EQ(stage.room(), &mainmenuR);
  EXPECT_EQ(GDdaytotalvar, 12);
}

// The welcome page can be left without harm. Only going on from it starts the tutorial, with mode
// -1, and makes slot 1 the current one instead of 2.
TEST_F(Title, AnEmptySlotLeadsIntoTheTutorial) {
  opens_slots();
  play.taps(first_slot);
  EXPECT_EQ(menu().LTmenuvar, Page::welcome);
  play.taps(go_back);
  EXPECT_EQ(menu().LTmenuvar, Page::slots);
  play.taps(first_slot);
  play.taps(lets_cook);
  play.frames(45);
  EXPECT_EQ(stage.room(), &restaurantR);
  EXPECT_EQ(Gspecialeventvar, -1);
  EXPECT_EQ(Gwhichuservar, 1);
  EXPECT_EQ(GSrestaurantimage, 18);
}

// Deletes a slot whose full save holds an achievement, then starts anew in it. The last save and
// load show that the mark is in the file, not just in memory.
TEST_F(Title, ANewCareerKeepsTheAchievementsOfItsSlot) {
  posted::three_stars = 1;
  Gwhichuservar = 1;
  save_career(kept::full_save);
  delete_slot(1);
  play.enter(startupR);
  play.frames(100);
  opens_slots();
  play.taps(first_slot);
  play.taps(lets_cook);
  save_career(kept::full_save);
  load_career();
  EXPECT_EQ(posted::three_stars, 1);
  EXPECT_EQ(Gmoneyvar, 7500);
}

// Two ways to be unreadable: a link that leads to itself cannot be opened, and "4y" is no number.
// Such slots can be neither played nor deleted.
TEST_F(Title, ASlotThatCannotBeReadIsLocked) {
  std::filesystem::create_symlink("Ndata1file.ini", "Ndata1file.ini");  // leads nowhere but to itself
  std::ofstream("Ndata3file.ini") << "[MEURT]\nGEULAvar=23615\n[GOGL]\nGDdaytotalvar=4y\nGoutputdisvar=6\n";
  play.enter(titlescreenR);
  play.frames(90);
  opens_slots();
  for (const int slot : {1, 3}) {
    const Point card{160.0 + 140 * (slot - 1), 250};
    // Forgets the sounds of the round before, so that the two refusals counted below are the tap
    // to play and the tap to delete.
    play.forget();
    play.taps(card);
    EXPECT_EQ(menu().LTmenuvar, Page::slots) << slot;
    play.taps(delete_switch);
    play.taps(card);
    EXPECT_FALSE(menu().slots[std::size_t(slot)].armed) << slot;
    EXPECT_EQ(play.heard(nosaleSND), 2) << slot;
    play.frames(20);
    // Leaves the delete mode, so that the next round starts with a plain tap again.
    play.taps(delete_switch);
  }
}

// The first tap arms the slot. A second one 16 frames later counts as a slip and is ignored, while
// one after four more frames deletes. The page stays in delete mode until the switch is tapped
// again.
TEST_F(Title, DeletesASlotOnlyWithASecondTapThatIsNoSlip) {
  opens_slots();
  play.taps(delete_switch);
  play.taps(second_slot);
  play.frames(16);
  play.taps(second_slot);
  play.frames(4);
  EXPECT_TRUE(menu().slots[2].is_played());
  play.taps(second_slot);
  play.frames(1);
  EXPECT_FALSE(menu().slots[2].is_played());
  EXPECT_EQ(menu().LTmenuvar, Page::deleting);
  play.taps(delete_switch);
  EXPECT_EQ(menu().LTmenuvar, Page::slots);
}

// Without sound the music switch does nothing. Turning the sound on brings the music back too,
// even though the music had been switched off by itself before.
TEST_F(Title, SoundTakesTheMusicWithIt) {
  opens_slots();
  play.taps(music_switch);
  EXPECT_EQ(GOPmusicvar, 0);
  play.taps(sound_switch);
  EXPECT_EQ(GOPsoundvar, 0);
  play.taps(music_switch);
  EXPECT_EQ(GOPmusicvar, 0);
  play.taps(sound_switch);
  EXPECT_EQ(GOPsoundvar, 1);
  EXPECT_EQ(GOPmusicvar, 1);
}

// The question comes on the 15th frame after the slots open, not earlier.
TEST_F(Title, AsksForARatingOnce) {
  opens_slots();
  play.frames(14);
  EXPECT_TRUE(witness->told.empty());
  play.frames(1);
  EXPECT_EQ(witness->told, std::vector<std::string>{"rating"});
  // Clearing the mark and loading the options shows that it was written to the file. From memory
  // alone the game would ask again.
  option::asked_for_rating = 0;
  load_options();
  play.taps({512, 30});
  play.frames(20);
  EXPECT_EQ(witness->told.size(), 1u);
}

// On the splash the key has no effect even after 20 frames. On the page of slots it ends the game.
TEST_F(Title, BackKeyQuitsButNotFromTheSplash) {
  play.types(Key::back);
  play.frames(20);
  EXPECT_FALSE(game_ended());
  opens_slots();
  play.types(Key::back);
  play.frames(15);
  EXPECT_TRUE(game_ended());
}

// Entering and leaving the restaurant

TEST(Transitions, FindTheStationOfEveryFood) {
  Play play;
  play.enter(mainmenuR);
  const double menu[] = {18, 2, 1007, 1010, 77, 0};
  for (int slot = 1; slot <= 6; ++slot) GT_AMslot(slot) = menu[slot - 1];
  GAMslot5var = 5;
  // Slot 6 has a station but no food. It must end with none, so that nothing stays from an earlier
  // menu.
  GAMslot6var = 5;
  create<loadingfoodspritesO>();
  // A second loader must give way to the first, or the change of rooms would run twice.
  create<loadingfoodspritesO>();
  EXPECT_EQ(count<loadingfoodspritesO>(), 1);
  play.frames(29);
  EXPECT_EQ(stage.room(), &mainmenuR);
  play.frames(1);
  EXPECT_EQ(stage.room(), &restaurantR);
  const double stations[] = {73, 79, 71, 70, 5, station::none};
  for (int slot = 1; slot <= 6; ++slot) EXPECT_EQ(GAMslot(slot), stations[slot - 1]) << slot;
  // The loader outlives the change of rooms, which came at frame 30, and goes 40 frames later.
  play.frames(39);
  EXPECT_EQ(count<loadingfoodspritesO>(), 1);
  play.frames(1);
  EXPECT_EQ(count<loadingfoodspritesO>(), 0);
}

TEST(Transitions, LeadBackToThePageThatFitsTheDay) {
  struct {
    const char* way;
    double page, save_or_load, mode, food;
    double page_then, mode_then;
    int view;
    double money;  // 100 stand in the file and 200 in memory
  } const ways[] = {
      {"a finished working day", 6, 1, 0, 0, 6, 0, 0, 200},    {"a working day given up", -1000, 2, 0, 0, 1, 0, 0, 100},
      {"the tutorial", 9.15, -1, -1, 0, 9.15, 0, 0, 200},      {"practice of a food", 2, -1, -1, 5, 2, 0, 0, 200},
      {"practice of the chores", 2, -1, -1, 30, 9, 0, 0, 200}, {"a festival", 27, 2, 3, 0, 27, 3, 1, 100},
  };
  // Each way gets a fresh game, so that no page or mode carries over from the one before.
  for (const auto& way : ways) {
    Play play;
    play.enter(restaurantR);
    Gmoneyvar = 100;
    // The file keeps 100 while memory goes on to 200, so the money at the end tells whether the
    // career was loaded again. Here that happens for 2, but not for 1 or -1.
    save_career(kept::slot_save);
    Gmoneyvar = 200;
    Gwhichmenuvar = way.page;
    Gspecialeventvar = way.mode;
    GTfooddisplayvar = way.food;
    // Set to something other than their values at rest, to show that leaving clears them.
    Gfoodbeingpreppedvar = 1;
    Gprepstation2var = 1;
    go_to_management(way.save_or_load);
    play.frames(70);
    EXPECT_EQ(stage.room(), &mainmenuR) << way.way;
    EXPECT_EQ(Gwhichmenuvar, way.page_then) << way.way;
    EXPECT_EQ(Gspecialeventvar, way.mode_then) << way.way;
    EXPECT_EQ(stage.view(), way.view) << way.way;
    EXPECT_EQ(Gmoneyvar, way.money) << way.way;
    EXPECT_EQ(Gfoodbeingpreppedvar, 0) << way.way;
    EXPECT_EQ(Gprepstation2var, 0) << way.way;
    EXPECT_EQ(Gprepstation0var, -1) << way.way;
  }
}

// Achievements

struct Achievements : testing::Test, WithServices {
  Play play;

  // Runs one check of the achievements for 20 frames and returns what it told the services. The
  // old messages are cleared first, and the checker is destroyed so that the next call starts a
  // new one.
  std::vector<std::string> posted() {
    witness->told.clear();
    create<gamecentercheckO>();
    play.frames(20);
    destroy_every<gamecentercheckO>();
    return witness->told;
  }
};

TEST_F(Achievements, PostsWhatTheCareerHasEarned) {
  struct {
    const char* earned;
    void (*earn)();
    std::vector<std::string> posted;
  } const cases[] = {
      {"nothing", [] {}, {}},
      {"third star", [] { Grestaurantstarvar = 3; }, {"pelmora.3 100"}},
      {"projects", [] { progress::funded_everything = 1; }, {"pelmora.10 100"}},
      {"challenges", [] { checklist::challenges = 7; }, {"pelmora.7 100"}},
      {"festivals", [] { checklist::festivals = 7; }, {"pelmora.8 100"}},
      {"almost enough drinks", [] { GTRK_BEER4var = 1499; }, {}},
      {"enough drinks", [] { GTRK_BEER4var = 1000, GTRK_COFE1003var = 500; }, {"pelmora.22 100"}},
      {"sushi", [] { GTRK_SUSHI1001var = 1500; }, {"pelmora.20 100", "pelmora.21 100"}},
  };
  for (const auto& one : cases) {
    // Without this the achievements of one case would show up in the next.
    reset_career();
    one.earn();
    auto expected = one.posted;
    // The number of guests served is posted as a score after the achievements, even when it is 0.
    expected.push_back("pelmora.23 0");
    EXPECT_EQ(posted(), expected) << one.earned;
  }
  reset_career();
  Gnumberservedvar = 2501;
  EXPECT_EQ(posted(), (std::vector<std::string>{"pelmora.11 100", "pelmora.12 100", "pelmora.23 2501"}));
}

// The two messages are the achievement and the score that goes with each check. The success is
// kept in the career and among the posted marks.
TEST_F(Achievements, RemembersTheLoveChef) {
  for (int date = 1; date <= 6; ++date) GEMdate(date) = 1;
  EXPECT_EQ(posted().size(), 2u);
  EXPECT_EQ(progress::dated_everybody, 1);
  EXPECT_EQ(posted::love_chef, 1);
}

// What could not be posted must not be marked as posted, or it would be lost once the service
// answers. A service that is there but has nobody logged in gets nothing either.
TEST_F(Achievements, WaitForAServiceThatAnswers) {
  Grestaurantstarvar = 2;
  witness->is_available = false;
  EXPECT_TRUE(posted().empty());
  EXPECT_EQ(posted::two_stars, 0);
  witness->is_available = true;
  witness->status = 0;
  EXPECT_TRUE(posted().empty());
}

}  // namespace
