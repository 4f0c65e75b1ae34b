// The player turns away, or closes the window.
#include <gtest/gtest.h>

#include "core/slots.h"
#include "core/values/day.h"
#include "core/values/options.h"
#include "core/ways.h"
#include "day/backdrop.h"
#include "day/clock.h"
#include "day/quick_day.h"
#include "day/theworkdayO.h"
#include "disk.h"
#include "engine/device.h"
#include "kitchen.h"
#include "manager.h"

namespace {
struct Restaurant : Play {
  Restaurant() { start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad}}); }

  // Can be asked only while a backgroundchangeO exists, since the pause is kept there.
  bool is_paused() { return oldest<backgroundchangeO>()->Lpausenowvar; }
  // Brings on the end of the day at once instead of letting the clock run to the evening;
  // theworkdayO does the rest when its alarm goes off.
  void closes_the_restaurant() {
    GTdayfinishedvar = DayState::closing;
    oldest<theworkdayO>()->alarm[7] = 5;
  }
};

// The end is checked first and then taken back, because some tests close the window several times
// in one process. The result comes from the saved slot, not from the variables in play.
SlotSummary closes_window() {
  close_game();
  EXPECT_TRUE(game_ended());
  end_game(false);
  return summary_of_slot(int(Gwhichuservar));
}
}  // namespace

TEST(LeftAlone, ADayWaitsAsLongAsAnyGuestDoes) {
  Restaurant play;
  stage.left_alone = true;
  play.frames(300);
  EXPECT_TRUE(play.is_paused());
  EXPECT_EQ(time_now(), at(9, 1)) << "from the first moment that can be paused";
  play.types(Key::back);
  play.frames(2);
  EXPECT_TRUE(play.is_paused()) << "while nobody is there";
  stage.left_alone = false;
  play.frames(20);
  play.types(Key::back);
  ASSERT_TRUE(play.until([] { return anybody_left(); }));
  play.closes_the_restaurant();
  stage.left_alone = true;
  play.frames(2);
  EXPECT_TRUE(play.is_paused()) << "the last guest";
}

TEST(LeftAlone, PracticeGoesOn) {
  Manager play(menu_page::tutorials);
  play.taps("Practice Chores");
  // Waits until pausing is allowed, or the day might go on for that reason alone.
  ASSERT_TRUE(play.until([] { return GTokpausevar == 1 && exists<theworkdayO>(); }, 200));
  stage.left_alone = true;
  play.frames(100);
  EXPECT_EQ(stage.room(), &restaurantR);
  play.taps(room_to_grid({120, 630}));  // "End Practice"
  EXPECT_TRUE(play.until([] { return stage.room() == &mainmenuR; }, 60));
}

TEST(ClosingTheWindow, SavesADayOnceTheRestaurantHasClosed) {
  // The order counts: the comparisons below let each later moment run through the steps of the
  // earlier ones.
  enum When { open, last_guests, report, on_the_way };
  for (const When when : {open, last_guests, report, on_the_way}) {
    Restaurant play;
    ASSERT_TRUE(play.until([] { return anybody_left(); }));
    // Money still being added counts too: 9000 and 50 give 9050. A day that is still open leaves 0
    // in the slot.
    Gmoneyvar = 9000;
    GTmoneyaddvar = 50;
    if (when > open) play.closes_the_restaurant();
    if (when > last_guests) {
      free_prep_stations();
      ASSERT_TRUE(play.until([] { return GTdayfinishedvar == DayState::report; }, 30));
    }
    if (when == on_the_way) {
      play.frames(50);
      play.taps(room_to_grid({515, 545}));
    }
    const SlotSummary saved = closes_window();
    EXPECT_EQ(saved.days, when == open ? 0 : 2) << when;
    EXPECT_EQ(saved.money, when == open ? 0 : 9050) << when;
  }
}

TEST(ClosingTheWindow, SavesWhatWasDoneInTheManagementRoom) {
  using namespace menu_page;
  for (const double page : {hub, buy_foods, upgrades, active_menu, equipment, menu_page::checklist, daily_buzz, options,
                            tutorials, slides, slides_after_tutorial, extra_events}) {
    Manager play(page);
    // An empty slot before a full one is the gap that the active menu page closes, which moves the
    // pretzel to slot 1.
    GT_AMslot1var = 0;
    GT_AMslot2var = food::pretzel;
    play.menu().charge(500);
    // Set in memory alone: load_options below brings back what was saved, so the 2 survives just
    // where the options page has saved it.
    option::memory = 2;
    EXPECT_EQ(closes_window().money, 7000) << page;
    load_options();
    EXPECT_EQ(GT_AMslot1var == food::pretzel, page == active_menu) << "the page leaves no gap";
    EXPECT_EQ(option::memory == 2, page == options);
  }
}

TEST(ClosingTheWindow, SavesFromWhereNoKeyLeadsBack) {
  Manager star(menu_page::checklist);
  GTfanfarevar = Fanfare::new_star;
  Grestaurantstarvar = 1;
  EXPECT_EQ(closes_window().star, 1);

  Manager pupil(menu_page::tutorials);
  pupil.menu().charge(500);
  pupil.taps("Practice Chores");
  ASSERT_TRUE(pupil.until([] { return exists<theworkdayO>(); }, 200));
  EXPECT_EQ(closes_window().money, 7000) << "what was bought before";
}

TEST(ClosingTheWindow, EndsTheGameEvenIfTheDiskIsFull) {
  // closes_window holds the check that the game ends; its summary is of no interest here.
  for (const double fanfare : {Fanfare::none, Fanfare::new_star}) {
    Manager play(menu_page::checklist);
    GTfanfarevar = fanfare;
    const FullDisk disk;
    closes_window();
  }
}
