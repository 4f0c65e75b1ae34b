// The career and its files.
#include <gtest/gtest.h>

#include <cmath>
#include <filesystem>
#include <fstream>
#include <functional>
#include <map>
#include <memory>
#include <set>
#include <tuple>

#include "core/career.h"
#include "core/foods.h"
#include "core/menu_pages.h"
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "core/saving.h"
#include "core/slots.h"
#include "core/ways.h"
#include "disk.h"
#include "engine/device.h"
#include "engine/ini.h"
#include "play.h"

namespace {

using Keys = std::map<std::string, std::string>;  // "SECTION/key" and the text behind it

// Reads the file without the game's own ini code, so that a mistake there can't hide itself.
// "[GOGL]" followed by "GDdaytotalvar=9" gives "GOGL/GDdaytotalvar" with "9". A file that doesn't
// exist gives no keys.
Keys keys_of(const std::string& path) {
  Keys keys;
  std::ifstream file(path);
  std::string line, section;
  while (std::getline(file, line)) {
    if (line.starts_with('[')) section = line.substr(1, line.size() - 2);
    else if (const auto sign = line.find('='); sign != std::string::npos)
      keys[section + "/" + line.substr(0, sign)] = line.substr(sign + 1);
  }
  return keys;
}

// Finds keys that are new or have another text. A key that has vanished from the file is not
// reported.
Keys difference(const Keys& before, const Keys& after) {
  Keys changed;
  for (const auto& [key, text] : after)
    if (!before.contains(key) || before.at(key) != text) changed[key] = text;
  return changed;
}

void write_file(const std::string& path, const std::string& text) { std::ofstream(path) << text; }

// With Gloadoncevar at 1 everything is read from the file. A plain load_career() keeps some values
// of the running game, such as the outcome of an event.
void load_first_time() {
  Gloadoncevar = 1;
  load_career();
}

TEST(Career, BeginsWithAnEmptyRestaurant) {
  const Play play;
  EXPECT_EQ(Gmoneyvar, 7500);
  EXPECT_EQ(Gmailnew(1), 801);
  EXPECT_EQ(Gmailnew(2), 270);
  EXPECT_EQ(Gmailnew(3), 0);
  // A new restaurant has the first four prep stations, marked 0. The rest are at -1.
  for (int number = 1; number <= 10; ++number) EXPECT_EQ(Gprepstation(number), number <= 4 ? 0 : -1);
  for (int slot = 1; slot <= 6; ++slot) EXPECT_EQ(GAMslot(slot), station::none);
  for (const Food& food : foods) {
    EXPECT_EQ(food.ownership, -1) << food.name;
    EXPECT_EQ(food.star_level, 1) << food.name;
  }
}

// Compares addresses, not values: the second insertion of the same address fails. Null is skipped,
// as not every food has each of these values.
TEST(Career, KeepsEachFoodByItself) {
  std::set<const double*> kept;
  for (const Food& food : foods)
    for (const double* value :
         {&food.star_level, &food.ownership, &food.track_record, food.menu_rot, food.announced_level})
      EXPECT_TRUE(!value || kept.insert(value).second) << food.name << " shares a saved value";
}

TEST(Career, FamiliesFindTheirValuesByNumberAndForgiveWrongOnes) {
  const Play play;
  Gmailold15var = 5;
  today::chores_missed_at_closing = 6;
  GTBDfoodcount27var = 7;
  GEMcrazydaveex0var = 8;
  EXPECT_EQ(Gmailold(15), 5);
  EXPECT_EQ(GT_GEXextra(101), 6);
  EXPECT_EQ(GTBDfoodcount(27), 7);
  EXPECT_EQ(GEMcrazydaveex(0), 8);
  // The tenth station goes by the digit 0 in its name.
  EXPECT_EQ(&Gprepstation(10), &Gprepstation0var);
  for (int wrong : {-1, 16, 1000000}) {
    // A wrong number gives a place that can be written without harm to the family, and it reads as
    // 0 again the next time.
    Gmailold(wrong) = 9;
    EXPECT_EQ(Gmailold(wrong), 0);
  }
}

// The numbers stand here by themselves: a value that drops out of the table is lost at every restart.
TEST(Career, EachSaveWritesItsOwnKeys) {
  const Play play;
  for (const auto& [kind_of_save, keys] :
       {std::pair{kept::slot_save, 387u}, {kept::full_save, 359u}, {kept::partial_save, 13u}, {kept::write_back, 2u}}) {
    // Each kind of save gets a slot of its own, since in a shared file the keys of the saves
    // before it would be counted too.
    ++Gwhichuservar;
    save_career(kind_of_save);
    EXPECT_EQ(keys_of("Ndata" + text_of(Gwhichuservar) + "file.ini").size(), keys) << kind_of_save;
  }
  save_options();
  EXPECT_EQ(keys_of("NdataOPfile.ini").size(), 13u);
}

// Gives every stored value a number that is hard to write exactly and expects it back to the last
// digit. The first becomes -2 + 10 + 0 = 8, the tenth 0.5 + 10 + 9 = 19.5.
TEST(Career, EveryStoredValueReadsBackExactly) {
  const Play play;
  const double odd_ones[] = {-2, 0.5, 1.0 / 3, 1e-300, -123456789.123456789, 9007199254740993.0, 100, 0.1 + 0.2};
  std::vector<std::pair<const CareerValue*, double>> stored;
  for (const CareerValue& value : career_values)
    if (value.section[0] != 0) {
      value.now = odd_ones[stored.size() % std::size(odd_ones)] + 10 + double(stored.size());  // no star that we know
      stored.emplace_back(&value, value.now);
    }
  EXPECT_EQ(stored.size(), 397u + 13u) << "of a career, and options";
  // Both saves are needed, because neither covers the career: the slot save writes 387 of the 397
  // values and the full save 359.
  save_career(kept::slot_save);
  save_career(kept::full_save);
  save_options();
  // Wipes the career, so that a value which isn't read can't pass with what it still held.
  reset_career();
  load_first_time();
  load_options();
  for (const auto& [value, saved] : stored) EXPECT_EQ(value->now, saved) << value->name;
}

TEST(Career, OwnsNoSpecialtyThatItWasSavedWithout) {
  const Play play;
  write_file("Ndata1file.ini", "[GOGL]\nGDdaytotalvar=9\n");
  load_first_time();
  for (const Food& food : foods) {
    if (!food.is_specialty()) continue;
    EXPECT_EQ(food.ownership, -1) << food.name;
    EXPECT_EQ(food.star_level, 1) << food.name;
  }
}

// A number counts only if the whole text is one: "5 apples" is not 5, and "0x10" is not 16. What a
// key falls back to is its own affair, here 1, -1 or 0.
TEST(Career, ReadsMissingAndBrokenNumbersAsTheKeysDefault) {
  const Play play;
  for (const char* text : {"", "nan", "inf", "-inf", "1e999", "seven", "5 apples", "0x10"}) {
    write_file("Ndata1file.ini", std::string("[FDS]\nGsushistarvar=") + text + "\nGbeerstarvar=" + text +
                                     "\n[FDSAM]\nGAM1001sushivar=" + text + "\n[MEURT]\nGEULAvar=" + text + "\n");
    // Otherwise a value could be left over from the text before.
    reset_career();
    load_first_time();
    EXPECT_EQ(Gsushistarvar, 1) << text;
    EXPECT_EQ(GAM1001sushivar, -1) << text;
    EXPECT_EQ(Gbeerstarvar, 0) << text;
    EXPECT_EQ(Gmoneyvar, 0) << text;
    EXPECT_EQ(Gcustomerwaitvar, 0) << text;
  }
}

// Numbers from the file are looked up in tables, so a huge, negative or broken one must find the
// entry for nothing instead of reaching outside. The 18 is a good one among them and finds 73.
TEST(Career, LooksUpNumbersThatMakeNoSense) {
  const Play play;
  write_file("Ndata1file.ini",
             "[GOGL]\nGoutputdisvar=1e300\n[ACMU]\nGT_AMslot1var=-1e300\nGT_AMslot2var=18\nGT_AMslot3var=2.5\n");
  load_first_time();
  EXPECT_EQ(GAMslot1var, station::none);
  EXPECT_EQ(GAMslot2var, 73);
  EXPECT_EQ(GAMslot3var, station::none);
  EXPECT_EQ(GScounterimage, 7);
  // Only the result of the lookup is replaced. The number from the file stays as it was read.
  EXPECT_EQ(GT_AMslot1var, -1e300);
}

// Coming home from an event reloads the career. That undoes the money, here the 1, but keeps the
// outcome and pays the prize: 7500 + 1200 = 8700.
TEST(Career, KeepsTheOutcomeOfAnEventThroughTheReloadThatEndsIt) {
  const Play play;
  save_career(kept::slot_save);
  GSChungryfest1var = 1;
  checklist::festivals = 1;
  GTprizemoneyvar = 1200;
  GTprizeticketsvar = 2;
  Gmoneyvar = 1;
  load_career();
  EXPECT_EQ(GSChungryfest1var, 1);
  EXPECT_EQ(checklist::festivals, 1);
  EXPECT_EQ(Gmoneyvar, 8700);
  EXPECT_EQ(Gmysteryticketsvar, 2);
  // The prize was paid by the first load and is used up, so a second load must not add it again.
  load_career();
  EXPECT_EQ(Gmoneyvar, 8700);
  // The load has written the money back to the file at once, but not the outcome of the event,
  // which is -1 again when read afresh.
  load_first_time();
  EXPECT_EQ(GSChungryfest1var, -1);
  EXPECT_EQ(Gmoneyvar, 8700);
}

// The partial save writes two of the four changes. The full save adds the money, yet GTRK_BEER4var
// stays at the 40 of the slot save, as only that one writes it.
TEST(Career, SavesOfTheMenuLeaveTheRestOfTheFileAlone) {
  const Play play;
  GTRK_BEER4var = 40;
  save_career(kept::slot_save);
  const Keys before = keys_of("Ndata1file.ini");
  GTRK_BEER4var = 50;
  Gmysteryticketsvar = 3;
  GSChungryfest2var = 0.5;
  Gmoneyvar = 10;
  save_career(kept::partial_save);
  const Keys partial = keys_of("Ndata1file.ini");
  EXPECT_EQ(difference(before, partial), (Keys{{"EMLEX/Gvolumemys", "3"}, {"HGFT/GSChungryfest2var", "0.5"}}));
  save_career(kept::full_save);
  const Keys full = keys_of("Ndata1file.ini");
  EXPECT_EQ(full.at("MEURT/GEULAvar"), "10");
  EXPECT_EQ(full.at("TRCK/GTRK_BEER4var"), "40");
}

TEST(Career, DeletingASlotKeepsItsAchievements) {
  const Play play;
  posted::three_stars = 1;
  save_career(kept::slot_save);
  save_career(kept::full_save);
  delete_slot(1);
  const Keys keys = keys_of("Ndata1file.ini");
  EXPECT_EQ(keys.size(), 12u);
  EXPECT_EQ(keys.at("ACHVMT/GCAachieve3var"), "1");
  EXPECT_EQ(summary_of_slot(1).days, 0);
}

// What the disk refuses is held in memory, and loads and summaries use it from there. The next
// save that gets through writes it out.
TEST(Career, OutlivesADiskThatFails) {
  // The shared_ptr<void> lets both kinds of failing disk share one type and still ends each of
  // them properly at reset().
  const auto full = [] { return std::shared_ptr<void>(std::make_shared<FullDisk>()); };
  const auto unreadable = [] { return std::shared_ptr<void>(std::make_shared<BadSector>("Ndata1file.ini")); };
  for (const auto& [failure, fails, was_saved] : {std::tuple{"full from the first day on", std::function(full), false},
                                                  {"full", full, true},
                                                  {"unreadable", unreadable, true}}) {
    SCOPED_TRACE(failure);
    const Play play;
    if (was_saved) save_career(kept::slot_save);
    auto disk = fails();
    GDdaytotalvar = 5;
    Gmoneyvar = 300;
    EXPECT_FALSE(save_career(kept::slot_save));
    Gwhichuservar = 2;
    Gmoneyvar = 77;
    save_career(kept::slot_save);
    Gwhichuservar = 1;
    Gmoneyvar = 999;  // of a day that is given up
    GTprizemoneyvar = 50;
    // Returns false because the disk still fails, but the career comes from memory: the 300 of the
    // failed save and the prize of 50, while the 999 is dropped.
    EXPECT_FALSE(load_career());
    EXPECT_EQ(GDdaytotalvar, 5);
    EXPECT_EQ(Gmoneyvar, 350);
    EXPECT_EQ(summary_of_slot(1).days, 5);

    disk.reset();
    save_options();  // any save
    // Without this the load would be answered from memory and would prove nothing about the file.
    forget_files();
    load_first_time();
    EXPECT_EQ(GDdaytotalvar, 5);
    EXPECT_EQ(Gmoneyvar, 350);
    EXPECT_EQ(summary_of_slot(2).money, 77);
  }
}

// The slot looks empty right away, though delete_slot() returns false. The deletion waits like a
// save and is made up for by the next one that succeeds.
TEST(Career, IsDeletedAsSoonAsAFullDiskHasRoom) {
  const Play play;
  save_career(kept::full_save);
  {
    const FullDisk disk;
    EXPECT_FALSE(delete_slot(1));
    EXPECT_EQ(summary_of_slot(1).days, 0);
  }
  save_options();
  forget_files();
  EXPECT_EQ(summary_of_slot(1).days, 0);
}

// Unlike a save that failed, there is nothing in memory to fall back on here. A save would replace
// a career that nobody has seen, so it is refused and the slot is shown as locked.
TEST(Career, LeavesAFileAloneThatItCannotRead) {
  const Play play;
  save_career(kept::slot_save);
  forget_files();
  const BadSector disk("Ndata1file.ini");
  Gmoneyvar = 5;
  load_first_time();
  EXPECT_EQ(Gmoneyvar, 5);
  EXPECT_FALSE(save_career(kept::slot_save));
  EXPECT_TRUE(summary_of_slot(1).is_locked);
  EXPECT_TRUE(disk.is_untouched());
}

TEST(Options, OutliveAStartThatCannotReadThem) {
  const Play play;
  write_file("NdataOPfile.ini", "[OPTN]\nGOPmusicvar=0\nGOPex7var=2\n");
  {
    const BadSector disk("NdataOPfile.ini");
    load_options();
  }
  // Changed before the file could be read. The next save first takes in what the file holds, so
  // music and food order return as 0 and 2, and only this change overrides it.
  option::memory = 1;
  EXPECT_TRUE(save_options());
  EXPECT_EQ(GOPmusicvar, 0);
  EXPECT_EQ(option::food_order, 2);
  EXPECT_EQ(option::memory, 1) << "what the player has changed since";
  GOPmusicvar = 1;
  EXPECT_TRUE(save_options());
  load_options();
  EXPECT_EQ(GOPmusicvar, 1) << "as at a first start";
}

// The options arrive on the tenth frame, together with the change of room. Read any later, the
// title would already have begun its music, which this player has switched off.
TEST(Startup, ReadsTheOptionsBeforeTheTitle) {
  Play play;
  write_file("NdataOPfile.ini", "[OPTN]\nGOPmusicvar=0\nGOPex7var=2\n");
  play.enter(startupR);
  EXPECT_GE(GEMdatingdaysvar, 1);
  EXPECT_LE(GEMdatingdaysvar, 20);
  play.frames(9);
  EXPECT_EQ(stage.room(), &startupR);
  EXPECT_EQ(GOPmusicvar, 1);
  play.frames(1);
  EXPECT_EQ(stage.room(), &titlescreenR);
  EXPECT_EQ(GOPmusicvar, 0);
  EXPECT_EQ(option::food_order, 2);
  EXPECT_EQ(option::still_sky, 1);
  EXPECT_EQ(play.heard(plmtitleMUS), 0);
}

// Up to four stars each star adds a prep station and moves counter and interior on by one. Beyond
// that the stations stay at eight and the ninth is taken away, which is why it is set to 0 first.
TEST(RestaurantLook, GrowsWithTheStars) {
  struct {
    double star, snacks, counter, interior, prep_stations;
  } const cases[] = {{0, -2, 7, 0, 4}, {1, 1, 8, 1, 5},   {2, -1, 9, 2, 6},
                     {3, 1, 10, 3, 7}, {4, -2, 11, 4, 8}, {6, 1, 12, 6, 8}};
  const Play play;
  for (const auto& look : cases) {
    reset_career();
    Gprepstation9var = 0;
    Grestaurantstarvar = look.star;
    GEQtablesnackvar = look.snacks;
    apply_restaurant_look();
    EXPECT_EQ(GScounterimage, look.counter) << look.star;
    EXPECT_EQ(GSrestaurantimage, look.interior) << look.star;
    EXPECT_EQ(Gprepstationvar, look.prep_stations) << look.star;
    for (int number = 1; number <= 8; ++number)
      EXPECT_EQ(Gprepstation(number), number <= look.prep_stations ? 0 : -1) << look.star << " " << number;
    EXPECT_EQ(Gprepstation9var, look.star > 4 ? -1 : 0);
  }
}

// The save happens on the tenth frame and the game ends on the 85th, 10 + 74 + 1, so the file is
// complete well before the end.
TEST(Saving, QuitsTheGameOnceTheCareerIsSafe) {
  Play play;
  play.enter(mainmenuR);
  Gmoneyvar = 4321;
  GTsaveorloadvar = SaveOrLoad::save;
  Gwhichmenuvar = 20000;
  create<tempbackforquitO>();
  create<savingthegameO>();
  play.frames(9);
  EXPECT_FALSE(std::filesystem::exists("Ndata1file.ini"));
  play.frames(1);
  EXPECT_EQ(summary_of_slot(1).money, 4321);
  play.frames(74);
  EXPECT_FALSE(game_ended());
  play.frames(1);
  EXPECT_TRUE(game_ended());
}

TEST(Saving, QuitsAsSoonAsThePlayerIsBack) {
  Play play;
  save_career(kept::slot_save);
  play.enter(restaurantR);
  go_to_management(SaveOrLoad::load);
  ASSERT_TRUE(play.until([] { return Gwhichmenuvar == menu_page::hub; }, 100));
  play.frames(3);
  play.types(Key::back);
  EXPECT_TRUE(play.until(game_ended, 85));
}

// The first wish to quit fails to save, so the game stays and shows the BrokenPlate. The second
// one ends it in any case, with a file only if there is room by then.
TEST(Saving, QuitsWithoutTheCareerOnlyIfThePlayerInsists) {
  for (const bool makes_room : {false, true}) {
    Play play;
    Gwhichmenuvar = menu_page::hub;
    play.enter(mainmenuR);
    play.frames(60);
    auto disk = std::make_unique<FullDisk>();
    save_from_menu();  // that it fails is no reason to quit without it
    play.types(Key::back);
    // Twice the 85 frames that quitting takes, so that an end which is merely late would be
    // noticed.
    play.frames(170);
    ASSERT_FALSE(game_ended());
    EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
    EXPECT_EQ(count("BrokenPlate"), 1);
    if (makes_room) disk.reset();
    play.types(Key::back);
    EXPECT_TRUE(play.until(game_ended, 100));
    disk.reset();
    EXPECT_EQ(std::filesystem::exists("Ndata1file.ini"), makes_room);
  }
}

TEST(Saving, TellsThePlayerWhatDidNotReachTheDisk) {
  const auto works = [](double task) {
    GTsaveorloadvar = task;
    create<savingthegameO>();
  };
  const std::function<void()> savers[] = {save_from_menu, save_options_from_menu, save_unlocked_festival,
                                          [&] { works(SaveOrLoad::save); }, [&] { works(SaveOrLoad::load); }};
  for (const auto& save : savers) {
    Play play;
    play.enter(restaurantR);
    {
      const FullDisk disk;
      save();
      // The savingthegameO writes on its tenth frame, so the disk has to stay full beyond that.
      play.frames(11);
    }
    EXPECT_EQ(count("BrokenPlate"), 1) << &save - savers;
    EXPECT_EQ(count<DUMYsaveplateO>(), 0) << &save - savers;
    go_to(mainmenuR);
    play.frames(60);
    EXPECT_EQ(count("BrokenPlate"), 1) << "on the way from the restaurant";
    // The first save that succeeds takes the broken plate away and shows the usual one.
    save_from_menu();
    EXPECT_EQ(count("BrokenPlate"), 0);
    EXPECT_EQ(count<DUMYsaveplateO>(), 1);
  }
}

// The options fit on the disk and are written, but the career is still waiting. The usual plate
// would promise too much, so the broken one stays.
TEST(Saving, IsNotDoneWhileTheCareerWaitsForTheDisk) {
  Play play;
  play.enter(mainmenuR);
  const FullDisk disk(1000);  // has room for the options
  save_from_menu();
  save_options_from_menu();
  EXPECT_EQ(keys_of("NdataOPfile.ini").size(), 13u);
  EXPECT_EQ(count<DUMYsaveplateO>(), 0);
  EXPECT_EQ(count("BrokenPlate"), 1);
}

}  // namespace
