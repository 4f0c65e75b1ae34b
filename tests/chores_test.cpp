// Chores and surprises, done well, clumsily or not at all.
#include <gtest/gtest.h>

#include "core/foods.h"
#include "core/object_numbers.h"
#include "core/values/equipment.h"
#include "core/values/menu.h"
#include "core/values/records.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/sound.h"
#include "foods/burger.h"
#include "foods/soup.h"
#include "helper.h"
#include "stations/effects.h"

namespace {

// Comes by its object number, as the day sends it.
Chore& comes(Kitchen& play, int object, int prep_station = 1) {
  // The station is booked and its number left in GTapplyprepstvar first, because create_number is
  // given just the object, the x and the row.
  Gprepstation(prep_station) = PrepStation::taken;
  GTapplyprepstvar = prep_station;
  auto* chore = dynamic_cast<Chore*>(create_number(object, -200, row_of(prep_station)));
  play.frames(30);
  return *chore;
}
}  // namespace

TEST(Chores, AreDoneByTouchAndByKeyAtEveryLevel) {
  struct Case {
    int object;
    // References to the globals: writing level sets the star level of that chore, and count is
    // read after the work, not copied with the table.
    double& level;
    double& count;
    // Expected count at levels 1, 2 and 3, read as by_level[now - 1]: dishes give 5 at level 1 and
    // 3 at level 3.
    double by_level[3];
  } const cases[] = {{station::restroom, Gdisposalstarvar, today::toilets_flushed, {1, 1, 1}},
                     {station::dishes, Gdishesstarvar, today::dishes_washed, {5, 3, 3}},
                     {station::trash, Gtrashstarvar, today::bags_thrown, {5, 2, 2}},
                     {station::rodents, Grodentsstarvar, today::rats_trapped, {1, 1, 1}}};
  for (const auto& [object, level, count, by_level] : cases)
    for (int now : {1, 2, 3})
      for (By by : {By::touch, By::key}) {
        SCOPED_TRACE(std::to_string(object) + " at level " + std::to_string(now) + (by == By::key ? " by key" : ""));
        Kitchen play;
        level = now;
        Chore& chore = comes(play, object, 3);
        Helper{play}.does(chore, by);
        EXPECT_EQ(chore.Lstatusvar, Status::leaving);
        EXPECT_EQ(count, by_level[now - 1]);
        EXPECT_EQ(today::chores_done, 1);
        EXPECT_EQ(GTchorepracticevar, 1);
        EXPECT_EQ(Gfoodbeingpreppedvar, 0);
        EXPECT_FALSE(exists<MENUBUTTON_creatorO>());
        EXPECT_FALSE(is_playing(SsinkloopSND));
        EXPECT_TRUE(play.until([] { return Gprepstation3var == PrepStation::free; }, 20));
      }
}

TEST(Chores, AreMissedWhenNobodyComes) {
  for (int object : all_chores)
    for (double mode : {0, -1}) {
      SCOPED_TRACE(object);
      Kitchen play;
      Gspecialeventvar = mode;
      GTchorepracticevar = 2;
      Chore& chore = comes(play, object);
      ASSERT_TRUE(play.until([&] { return chore.Lstatusvar == Status::leaving; }, 1000));
      // Relies on the numbering: surprises have object numbers from station::robbery upwards,
      // ordinary chores lie below.
      const bool is_surprise = object >= station::robbery;
      EXPECT_EQ(exists<GFXsickchoresO>(), !is_surprise);
      // The bool counts as 0 or 1: missed dishes give 1 in mode 0 and 0 in practice (mode -1), a
      // missed robbery gives 0 in both.
      EXPECT_EQ(GTBDbadchoresvar, !is_surprise && mode == 0);
      // A robber nobody attends to leaves 1 even in practice, unlike a wrong sketch, which leaves
      // 0 there.
      EXPECT_EQ(GTBDrobberyvar, object == station::robbery);
      EXPECT_EQ(GTchorepracticevar, 2) << "the same one comes again";
      EXPECT_TRUE(play.until([] { return Gprepstation1var == PrepStation::free; }, 20));
    }
}

TEST(Chores, WaitAsLongAsTheInspectorAllowedWhenTheyCame) {
  for (int wait : {60, 240}) {
    Kitchen play;
    Gchoreswaitvar = wait;
    Chore& chore = comes(play, station::dishes);
    // Raised after the chore has come: it must keep the limit it found on arrival, so this 1000
    // may not prolong its wait.
    Gchoreswaitvar = 1000;
    // With a wait of 60 these are 29 frames on top of the 30 in comes(), 59 together, so it still
    // stays; two more make 61 and it starts to leave.
    play.frames(wait - 31);
    EXPECT_FALSE(exists<GFXleavingO>());
    play.frames(2);
    EXPECT_TRUE(exists<GFXleavingO>());
    play.frames(50);
    play.taps_bar(chore);
    play.frames(600);
    EXPECT_TRUE(chore.is_open()) << "it stays once somebody has begun";
    EXPECT_EQ(GTBDbadchoresvar, 0);
  }
}

TEST(Chores, ArePractisedInTurn) {
  Kitchen play;
  Gspecialeventvar = -1;
  Gtryoutorpracticevar = 0;
  GTfooddisplayvar = food::the_chores;
  Gmoneyvar = 5000;
  create<theworkdayO>();
  // Starts from null on each call and accepts a waiting chore, so the one just seen leaving is
  // passed over until its successor comes.
  const auto next = [&] {
    Chore* chore = nullptr;
    play.until([&] {
      for (const auto& one : stage.instances())
        if (auto* found = dynamic_cast<Chore*>(one.get()); found && found->Lstatusvar == Status::waiting) chore = found;
      return chore != nullptr;
    });
    return chore;
  };
  // The restroom stands at both ends to show that the turn starts over after the robbery.
  for (int expected :
       {station::restroom, station::dishes, station::trash, station::rodents, station::robbery, station::restroom}) {
    Chore* chore = next();
    ASSERT_EQ(chore->kind().number, expected);
    play.until([=] { return chore->Lstatusvar == Status::leaving; }, 1000);
    chore = next();
    ASSERT_EQ(chore->kind().number, expected) << "what was missed comes again";
    Helper{play}.does(*chore);
  }
  EXPECT_EQ(Gmoneyvar, 5000);
  EXPECT_EQ(GTBDbadchoresvar, 0);
}

TEST(Chores, EndOnceHoweverWildTheFingersAre) {
  constexpr int keys[] = {Key::left, Key::right, Key::up, Key::down, Key::enter, 'S', 'C', 'T',
                          'Z',       'X',        'H',     'Y',       'E',        'N', 'L', 'F'};
  int done = 0;
  for (int object : all_chores)
    for (std::uint64_t seed = 0; seed < 10; ++seed) {
      SCOPED_TRACE(std::to_string(object) + ", seed " + std::to_string(seed));
      Kitchen play(seed);
      play.opens(comes(play, object));
      const auto anywhere = [] { return Point{250 + random(774), 50 + random(500)}; };
      for (int i = 0; i < 400; ++i) switch (pick(4)) {
          case 0:
            play.types(keys[pick(15)]);
            break;
          case 1:
            play.taps(anywhere(), random(2) < 1 ? Finger::left : Finger::right);
            break;
          case 2:
            play.presses(anywhere());
            break;
          default:
            play.drags(anywhere());
        }
      play.releases();
      EXPECT_EQ(Gfoodbeingpreppedvar, open_station() != nullptr);
      EXPECT_LE(today::chores_done, 1);
      EXPECT_LE(today::dishes_washed, 5);
      EXPECT_LE(today::bags_thrown, 5);
      // The robber takes 400 of the 7500, so 7100 is right while he is at large; for the other
      // chores the money may not move.
      EXPECT_TRUE(Gmoneyvar == 7500 || (object == station::robbery && Gmoneyvar == 7100));
      done += !open_station();
    }
  // Without this the test would also pass if random hands never finished anything, since the
  // limits above hold for an untouched chore too.
  EXPECT_GT(done, 35);
}

// A soup cooks in a row under the open chore, and one tap lands at the height of its bar. Where a
// thing of the chore covers that spot, the tap must not serve the soup; a little beside it, it
// must.
TEST(Chores, ServeNobodyWhoseBarLiesBelow) {
  struct Case {
    const char* name;
    int object;
    std::vector<int> keys;  // typed before
    double x;
    int row;
    bool is_served;
    int pause = 6;  // frames after each key
  };
  constexpr int up = Key::up, right = Key::right;
  for (const auto& [name, object, keys, x, row, is_served, pause] :
       {Case{"a bag", station::trash, {}, 280, 7, false},
        {"beside the bag", station::trash, {}, 240, 7, true},
        {"where a bag flew by", station::trash, {Key::up}, 280, 6, false},
        {"where the last bag lay",
         station::trash,
         {up, right, up, right, up, right, up, right, up, right},
         280,
         7,
         false,
         25},
        {"the edge of the bait, too early", station::rodents, {}, 286, 5, false},
        {"the edge of the bait", station::rodents, {Key::right, Key::down}, 286, 5, false},
        {"the edge of the bait that is set", station::rodents, {Key::right, Key::down, 'C'}, 286, 5, false},
        {"beside the trap", station::rodents, {}, 280, 5, true}}) {
    Kitchen play;
    auto& soup = play.arrives<SOUP_barO>({}, row);
    play.opens(soup);
    play.taps_ticket();
    // If the soup weren't cooking, the tap wouldn't serve it, and the cases that expect false
    // would pass for nothing.
    ASSERT_EQ(soup.Lstatusvar, Status::cooking);
    play.opens(comes(play, object));
    for (int key : keys) play.types(key), play.frames(pause);
    // The height is that of the bar itself, so x decides: in row 7 with the trash, 280 meets the
    // bag and 240 goes past it to the soup.
    play.taps(room_to_grid({x, soup.y}));
    play.frames(2);
    EXPECT_EQ(soup.Lstatusvar == Status::leaving, is_served) << name;
  }
}

TEST(Restroom, IsFlushedBeforeTheHandsAreCleaned) {
  using namespace restroom;
  Kitchen play;
  Chore& chore = comes(play, station::restroom);
  play.opens(chore);
  // Cleaning is tried too early and must be ignored by button and by key. The tap at 579 lies 46
  // to the left of the one at 625 that flushes, and must miss.
  play.adds(sanitize);
  play.types('S');
  play.taps(room_to_grid({579, 175}));
  EXPECT_FALSE(chore.on(sanitize) || chore.on(flush));
  EXPECT_FALSE(play.is_lit(sanitize));

  // Two taps and a key ask for the same flush, yet there may be one sound and one set of seven
  // bubbles.
  play.taps(room_to_grid({625, 175}), Finger::right);
  play.taps(room_to_grid({625, 175}));
  play.types(Key::down);
  EXPECT_EQ(play.heard(StoiletpoorSND), 1);
  EXPECT_EQ(count<GFXtoiletbubblesO>(), 7);
  EXPECT_TRUE(play.is_lit(sanitize));
  play.adds(sanitize);
  play.types('S');
  play.frames(16);
  EXPECT_TRUE(chore.is_open());
  play.frames(3);
  EXPECT_EQ(today::toilets_flushed, 1);
}

TEST(Restroom, LightsTheSanitizerAlsoForThoseWhoFlushAtOnce) {
  // Waits of 1 to 19 frames after the tap on the bar are tried, so a flush that comes while the
  // station opens may not leave the sanitizer dark.
  for (By by : {By::touch, By::key})
    for (int waited = 1; waited < 20; ++waited) {
      Kitchen play;
      play.taps_bar(comes(play, station::restroom));
      play.frames(waited);
      by == By::key ? play.types(Key::down) : play.taps(room_to_grid({625, 175}));
      play.frames(30);
      EXPECT_TRUE(play.is_lit(restroom::sanitize)) << waited;
    }
}

// A kitchen with an open sink for each test. play must be declared before sink: members are
// initialised in that order, and sink comes from play.
struct Sink : testing::Test {
  Kitchen play;
  W_DISH_barO& sink = play.arrives<W_DISH_barO>();
  Sink() { play.opens(sink); }

  // Moves a finger that is already down along one height, so a test calls play.presses first, and
  // the whole list belongs to one touch.
  void scrubs(std::initializer_list<double> places) {
    for (double x : places) play.drags(room_to_grid({x, 262}));
  }
};

TEST_F(Sink, WantsWholeWipesInTurn) {
  play.presses(room_to_grid({400, 262}));
  scrubs({470, 480, 481});
  EXPECT_EQ(sink.LwipesCKvar, 0) << "the first one goes to the left";
  // The way back is measured from 481, where the finger turned: 402 is 79 away and too near, 400
  // is 81 away and counts. Going on to 300 adds nothing, as the direction is the same.
  scrubs({402});
  EXPECT_EQ(sink.LwipesCKvar, 0) << "not far enough";
  scrubs({400, 300});
  EXPECT_EQ(sink.LwipesCKvar, 1);
  scrubs({200});
  EXPECT_EQ(sink.LwipesCKvar, 1) << "and the next one to the right";
  // Three turns of 100 each bring the count to 2, 3 and 4. The 200 after them is refused, because
  // a dish takes no more than four wipes.
  scrubs({300, 200, 300});
  EXPECT_EQ(sink.LwipesCKvar, 4) << "all in one sweep to and fro";
  scrubs({200});
  EXPECT_EQ(sink.LwipesCKvar, 4);
  EXPECT_EQ(play.heard(SwooshSND), 4);
}

TEST_F(Sink, MeasuresEachWipeFromWhereTheFingerTurned) {
  play.presses(room_to_grid({600, 262}));
  // 600 to 515, 440 to 525 and 590 to 505 are 85 each. Measured from 515, where the first wipe
  // ended up counting, 525 would be merely 10 away and the second would be lost.
  scrubs({515, 440, 525, 590, 505});
  EXPECT_EQ(sink.LwipesCKvar, 3);
}

TEST_F(Sink, RacksACleanDishFromItsMiddle) {
  const auto pulls_up = [&](double x) { play.swipes(room_to_grid({x, 262}), room_to_grid({x, 200})); };
  pulls_up(520);
  EXPECT_EQ(sink.LdishcountCKvar, 5) << "it is dirty";
  for (int key : {Key::left, Key::right, Key::left, Key::right}) play.types(key);
  pulls_up(400);
  EXPECT_EQ(sink.LdishcountCKvar, 5) << "pulled beside the dish";
  pulls_up(520);
  EXPECT_EQ(sink.LdishcountCKvar, 4);
  EXPECT_EQ(today::dishes_washed, 1);
  EXPECT_EQ(sink.LwipesCKvar, 0);
}

TEST_F(Sink, ForgetsAFingerThatLeavesTheScreen) {
  play.presses(room_to_grid({570, 262}));
  // 70 here and 60 after the new touch: joined they would be far enough for a wipe, so the release
  // must clear what was begun.
  scrubs({500});
  play.releases();
  play.presses(room_to_grid({480, 262}));
  scrubs({420});
  EXPECT_EQ(sink.LwipesCKvar, 0) << "two halves are no wipe";
  play.releases();
  play.presses(room_to_grid({800, 262}));
  scrubs({500});
  EXPECT_EQ(sink.LwipesCKvar, 0) << "it began beside the sink";
}

struct Bags : testing::Test {
  Kitchen play;
  W_TRSH_barO& trash = play.arrives<W_TRSH_barO>();
  Bags() { play.opens(trash); }
  void drags(Point room) { play.drags(room_to_grid(room)); }
};

TEST_F(Bags, FlyInOneSweepAndWaitForTheNextTouch) {
  play.presses(room_to_grid({300, 600}));
  // The way to the side is made before the lift and still counts: after 79 up the bag lies, after
  // 81 up it rises, and then it flies without another move.
  drags({420, 600});
  drags({420, 521});
  EXPECT_FALSE(trash.is_lifted) << "only a short lift";
  drags({421, 519});
  EXPECT_TRUE(trash.is_lifted);
  EXPECT_EQ(today::bags_thrown, 0) << "it still rises";
  play.frames(13);
  EXPECT_EQ(today::bags_thrown, 1);
  EXPECT_EQ(trash.LtrashcountCKvar, 5);
  // A throw is counted before the next bag takes its place: after 13 frames bags_thrown is 1 while
  // LtrashcountCKvar is still 5, and 8 frames later that drops to 4.
  play.frames(8);
  EXPECT_EQ(trash.LtrashcountCKvar, 4);
  drags({300, 600});
  drags({300, 400});
  EXPECT_FALSE(trash.is_lifted) << "the next bag wants a touch of its own";
}

TEST_F(Bags, FlyAlthoughTheFingerHasGoneBefore) {
  play.swipes(room_to_grid({340, 480}), room_to_grid({620, 320}), 3);
  EXPECT_TRUE(trash.is_rising) << "it still rises";
  play.frames(25);
  EXPECT_EQ(today::bags_thrown, 1);
  EXPECT_EQ(trash.LtrashcountCKvar, 4);
}

TEST(Trash, IsThrownAsFastAsTheHandIs) {
  for (By by : {By::touch, By::key})
    for (int pause : {0, 3, 8, 11, 14, 18, 24}) {
      SCOPED_TRACE((by == By::key ? "by key, " : "") + std::to_string(pause) + " frames between them");
      Kitchen play;
      auto& trash = play.arrives<W_TRSH_barO>();
      play.opens(trash);
      for (int thrown = 1; thrown <= 5; ++thrown) {
        if (by == By::touch) play.swipes(room_to_grid({340, 480}), room_to_grid({620, 320}), 3);
        else play.types(Key::up), play.types(Key::right);
        play.frames(pause);
      }
      play.frames(25);
      EXPECT_EQ(today::bags_thrown, 5);
      EXPECT_EQ(trash.LtrashcountCKvar, 0);
    }
}

TEST_F(Bags, StayWhenAnotherFingerTapsElsewhere) {
  const Point bag = room_to_grid({340, 480}), elsewhere = room_to_grid({640, 300});
  play.presses(bag);
  // Both events fall into one frame. Read as a single moving finger, the jump would be 300 to the
  // side and 180 up, enough to throw the bag.
  stage.frame({.presses = {{Stage::Press::up, Finger::left, bag}, {Stage::Press::down, Finger::left, elsewhere}}});
  EXPECT_FALSE(trash.is_lifted);
}

TEST_F(Bags, StayWhenAPauseEndsWithAnotherTouch) {
  GTokpausevar = 1;
  play.presses(room_to_grid({260, 590}));
  play.types(Key::back);
  // The finger goes up during the pause, and the next touch is on the button. The bag must not
  // join the two into one sweep from its place up to there.
  play.releases();
  play.frames(5);
  play.presses({392, 340});  // "Resume"
  play.frames(3);
  EXPECT_TRUE(trash.active());
  EXPECT_FALSE(trash.is_lifted);
}

TEST_F(Bags, AreCaughtInTheAir) {
  play.types(Key::right);
  EXPECT_EQ(today::bags_thrown, 0);
  play.types(Key::up);
  play.frames(20);
  // The lift raises the bag by 264, so it hangs at 211 and must be caught there instead of at 475,
  // where it lay.
  const Point lifted{340, 475 - 264};
  play.swipes(room_to_grid({340, 475}), room_to_grid({500, 475}));
  EXPECT_EQ(today::bags_thrown, 0) << "it isn't there any more";
  play.swipes(room_to_grid(lifted), room_to_grid({lifted.x + 130, lifted.y}));
  EXPECT_EQ(today::bags_thrown, 1);
}

TEST(Rodents, AreTrappedInFourStepsAndNoOtherOrder) {
  using namespace rodents;
  Kitchen play;
  Chore& trap = comes(play, station::rodents);
  Helper hand{play};
  play.opens(trap);
  // Tries each step except the one that is due. Those already done must stay done, and those
  // further on must not be taken early.
  const auto tries_all_but = [&](int next) {
    for (int step : {sanitize, bait, lock, snapper}) {
      if (step == next) continue;
      if (step == snapper) hand.swipes({323, 310}, {450, 310});
      if (step == lock) hand.swipes({698, 270}, {698, 360});
      if (step == bait) hand.touches({337, 370});
      if (step == sanitize) play.adds(sanitize);
    }
  };
  for (int next : {snapper, lock, bait, sanitize}) {
    tries_all_but(next);
    // Relies on the steps being numbered in their order: when the bait is due, snapper and lock
    // are on, bait and sanitize are not.
    for (int step : {snapper, lock, bait, sanitize}) EXPECT_EQ(trap.on(step), step < next) << step << " at " << next;
    if (next == snapper) hand.swipes({323, 310}, {440, 310});  // not far enough
    EXPECT_FALSE(trap.on(next));
    play.types(trap.items[std::size_t(next)].key);
    EXPECT_TRUE(trap.on(next));
  }
}

// The robber

TEST(Robbery, IsUndoneByTheRightPicture) {
  // The last three fields are what must hold after the sketch. In mode 0 the result is -1 for a
  // caught robber and 1 for one who escapes; in practice it is 0 either way.
  struct Case {
    double mode;
    By by;
    int wrong;  // features
    double money, result, caught;
  };
  for (const auto& [mode, by, wrong, money, result, caught] : {Case{0, By::touch, 0, 5000, -1, 1},
                                                               {0, By::key, 0, 5000, -1, 1},
                                                               {0, By::key, 1, 4600, 1, 0},
                                                               {0, By::key, 6, 4600, 1, 0},
                                                               {-1, By::touch, 0, 5000, 0, 1},
                                                               {-1, By::key, 1, 5000, 0, 0}})
    for (int witness = 1; witness <= 8; ++witness) {
      SCOPED_TRACE("witness " + std::to_string(witness) + ", wrong: " + std::to_string(wrong));
      Kitchen play;
      Gspecialeventvar = mode;
      Gmoneyvar = 5000;
      GTchorepracticevar = 4;
      auto& robbery = play.arrives<W_ROBB_barO>();
      // The robber takes his 400 on arrival, before anything is drawn: 5000 becomes 4600, and a
      // right picture must bring it back. In practice nothing is taken.
      EXPECT_EQ(Gmoneyvar, mode == 0 ? 4600 : 5000);
      EXPECT_EQ(count("ROB_therobberO"), 1);
      robbery.witness_number = witness;
      play.opens(robbery);
      Helper{play}.draws(robbery, by, wrong);
      play.frames(40);
      EXPECT_EQ(Gmoneyvar, money);
      EXPECT_EQ(GTBDrobberyvar, result);
      EXPECT_EQ(today::robbers_caught, caught);
      // From 4 the practice returns to 0, even after a wrong picture; a robber nobody attended to
      // would come again.
      EXPECT_EQ(GTchorepracticevar, 0);
      EXPECT_EQ(today::chores_done, 0);
      EXPECT_FALSE(play.verdict());
    }
}

TEST(Robbery, IsSeenByEveryWitnessEquallyOften) {
  Kitchen play;
  int seen[9] = {};
  // 1600 draws over eight witnesses give 200 each on average. Chance spreads that by about 13, so
  // a tolerance of 50 forgives luck but not a witness who is left out.
  for (int i = 0; i < 1600; ++i) ++seen[int(create<W_ROBB_barO>().witness_number)];
  for (int witness = 1; witness <= 8; ++witness) EXPECT_NEAR(seen[witness], 200, 50) << witness;
}

TEST(Robbery, WantsAWholeFaceAndIsJudgedOnce) {
  using namespace robbery;
  Kitchen play;
  Gmoneyvar = 5000;
  auto& sketch = play.arrives<W_ROBB_barO>();
  sketch.witness_number = 4;
  play.opens(sketch);
  EXPECT_STREQ(sketch.label(nose), "-select nose-#(3)");
  // The fourth tap wraps round from the third nose to the first.
  for (const char* name : {"Crooked Nose#(1/3)", "Normal Nose#(2/3)", "Fancy Nose#(3/3)", "Crooked Nose#(1/3)"}) {
    play.adds(nose);
    EXPECT_STREQ(sketch.label(nose), name);
    EXPECT_TRUE(play.is_lit(nose));
  }
  play.types("HYEL");
  // Handing in an unfinished face, by ticket or by key, must leave the status at 0 instead of
  // judging it.
  play.taps_ticket();
  play.types_enter();
  EXPECT_EQ(sketch.Lrobstatusvar, 0) << "he has no beard yet";
  play.types("NYFF");
  play.presses({500, 540});
  play.types(Key::enter);
  play.types('H');
  EXPECT_EQ(sketch.Lrobstatusvar, caught);
  play.types(Key::enter);
  play.frames(20);
  EXPECT_TRUE(sketch.is_open()) << "so that everybody can see the stamp";
  play.frames(15);
  EXPECT_EQ(Gmoneyvar, 5000);
  EXPECT_EQ(today::robbers_caught, 1);
}

// The photo

TEST(Photo, EarnsBuzzOnce) {
  for (bool is_rush_hour : {false, true})
    for (By by : {By::touch, By::key}) {
      Kitchen play;
      auto& day = create<theworkdayO>();
      GTisitrushhourvar = is_rush_hour;
      Gbuzzvar = 98;
      day.LTrushtempvar = 40;
      auto& photo = play.arrives<W_SNAP_barO>();
      const double thumbs = photo.Lthumbsupvar;
      play.types('T');
      play.opens(photo);
      EXPECT_EQ(photo.Lthumbsupvar, thumbs);
      by == By::key ? play.types('T') : play.adds(photo::thumbs_up);
      play.types('T');
      play.adds(photo::thumbs_up);
      EXPECT_EQ(photo.Lthumbsupvar, thumbs + 1);
      // The photo adds 5 in one of two places: outside the rush hour buzz goes from 98 to 103, not
      // cut off at 100; during it buzz stays and LTrushtempvar goes from 40 to 45.
      EXPECT_EQ(Gbuzzvar, is_rush_hour ? 98 : 103);
      EXPECT_EQ(day.LTrushtempvar, is_rush_hour ? 45 : 40);
      play.frames(45);
      EXPECT_FALSE(exists<W_SNAP_barO>());
    }
}

// The date

TEST(Texting, CountsEachRightAnswer) {
  // Each chat asks two questions, and each right answer is worth a point: 4 with one right becomes
  // 5. The next chat begins two questions further on and wraps after 36, so 35 leads to 1 and 36
  // to 2.
  struct Case {
    double points, question;
    int right;
    By by;
    double after;
    double next;
  };
  for (const auto& [points, first, right, by, after, next] : {Case{6, 1, 2, By::touch, 8, 3},
                                                              {4, 2, 1, By::key, 5, 4},
                                                              {2, 35, 2, By::key, 4, 1},
                                                              {-1, 36, 2, By::touch, 1, 2},
                                                              {-1, 7, 0, By::key, -1, 9},
                                                              {6, 0, 2, By::key, 8, 3},  // from damaged files
                                                              {6, 1e20, 2, By::key, 8, 3}}) {
    SCOPED_TRACE(first);
    Kitchen play;
    GEMdatingpointsvar = points;
    // 0 and 1e20 name no question; both must be taken as question 1, which makes 3 the next.
    GEMdatingdaysvar = first;
    auto& phone = play.arrives<W_DATE_barO>();
    play.opens(phone);
    Helper{play}.chats(phone, by, right);
    EXPECT_EQ(phone.phase, texting::replies);
    play.frames(100);
    EXPECT_EQ(phone.phase, texting::says_goodbye);
    EXPECT_EQ(GEMdatingpointsvar, after);
    EXPECT_EQ(GEMdatingdaysvar, next);
    play.types("ZX");
    play.frames(98);
    EXPECT_TRUE(phone.is_open());
    play.frames(8);
    EXPECT_FALSE(phone.is_open());
    EXPECT_EQ(today::chores_done, 0);
  }
}

TEST(Texting, SpeaksOfTheMealOfTheDay) {
  struct Case {
    double points, on_menu;
    const char *greeting, *farewell;
  };
  for (const auto& [points, on_menu, greeting, farewell] : {Case{6, 1, "6", "above 5"},
                                                            {4, 1, "4", "4 or 5"},
                                                            {2, 1, "2", "below 4"},
                                                            {-1, 0, "-1", "below 4"},
                                                            {-1, 1, "0", "below 4"}}) {  // came and wasn't served
    Kitchen play;
    GEMdatingpointsvar = points;
    // The soup is the meal of partner 4, so its place on the menu picks the greeting: at -1 points
    // the row is "-1" without soup and "0" with it.
    GEMwhoamidatingvar = 4;
    find_food(food::soup)->ownership = on_menu;
    auto& phone = play.arrives<W_DATE_barO>();
    play.opens(phone);
    EXPECT_EQ(phone.message(), find_table("texting-greetings")[greeting]["greeting"]);
    Helper{play}.chats(phone, By::key, 0);
    play.frames(100);
    EXPECT_EQ(phone.message(), find_table("texting-farewells")[farewell]["sign-off"]);
  }
}

TEST(Texting, GoesOnWhileTheMealOfTheDateIsServed) {
  Kitchen play;
  GEMdatingpointsvar = -1;
  GTlovepointsvar = 1;
  auto& meal = play.arrives<SOUP_barO>();
  play.opens(meal);
  play.taps_ticket();
  auto& phone = play.arrives<W_DATE_barO>({}, 2);
  play.opens(phone);
  const std::string greeting = phone.message();
  meal.Lstrikecountvar = 0;
  meal.Lcookingvar = 20;
  play.taps_bar(meal);
  play.frames(5);
  EXPECT_EQ(GEMdatingpointsvar, 6);
  EXPECT_EQ(phone.message(), greeting);
  Helper{play}.chats(phone, By::key);
  play.frames(100);
  // The two answers are added to the points as they are now. Counting from the -1 at the opening
  // would give 1 and lose the meal.
  EXPECT_EQ(GEMdatingpointsvar, 6 + 2);
}

TEST(Texting, TakesAnswersOnlyToQuestions) {
  Kitchen play;
  auto& phone = play.arrives<W_DATE_barO>();
  play.opens(phone);
  play.types("ZX");
  play.adds(texting::first_answer);
  EXPECT_EQ(phone.phase, texting::greets);
  EXPECT_STREQ(phone.label(texting::first_answer), "-please wait-");
  play.frames(60);
  EXPECT_TRUE(play.is_lit(texting::first_answer));
  // The first answer typed is final: X picks the second one, and the Z right after it changes
  // nothing.
  play.types("XZ");
  EXPECT_EQ(phone.Ltheanswervar, texting::second_answer);
  EXPECT_FALSE(play.is_lit(texting::first_answer));
}

TEST(Texting, HasRoomForEveryMessage) {
  Play play;
  const auto lines = [](const std::string& text, double width) {
    // The wrap width is meant before scaling, so it is divided by 0.7: 285 becomes about 407. The
    // height comes out scaled, so a line is 28 * 0.7 = 19.6 high and four lines give 4.
    return text_size(text, {.font = emailfontF, .scale = 0.7, .wrap = width / 0.7}).y / (28 * 0.7);
  };
  for (const auto& [table, column] : {std::pair{"texting-greetings", "greeting"},
                                      {"texting-farewells", "sign-off"},
                                      {"texting-conversations", "partner's message"}})
    for (const TextRow& row : find_table(table)) EXPECT_LE(lines(row[column], 285), 4) << row[column];
  for (const TextRow& row : find_table("texting-conversations")) {
    EXPECT_LE(lines(row["my sentence"], 265), 4) << row["my sentence"];
    for (const char* answer : {"1", "2"}) {
      const auto say = [&](const char* what) { return row[std::string(what) + answer]; };
      EXPECT_LE(lines(say("sent "), 262), 3) << say("sent ");
      EXPECT_LE(lines(say("reply "), 228), 2) << say("reply ");
      EXPECT_LE(text_size(say("button "), {.font = instructionsfontF, .scale = 0.6}).x, 150) << say("button ");
    }
  }
}
