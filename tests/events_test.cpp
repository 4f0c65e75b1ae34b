// The Extra Events, played from their row in the management room to the verdict, and back.
#include <gtest/gtest.h>

#include <map>

#include "contestant.h"
#include "core/career.h"
#include "core/ways.h"
#include "disk.h"
#include "engine/device.h"
#include "engine/ini.h"
#include "engine/texts.h"
#include "menu/texts/event_texts.h"
#include "stations/tally.h"
#include "words.h"

namespace {
// What the slot keeps of the running career.
using Values = std::map<std::string, double>;
// Picks from career_values those that slot_save or full_save writes and copies them by name. A
// value with neither flag is not in the map, so no test here notices a change in it.
Values kept_values() {
  Values values;
  for (const CareerValue& value : career_values)
    if (value.kept & (kept::slot_save | kept::full_save)) values[value.name] = value.now;
  return values;
}
// Both maps have to come from kept_values(): at() throws on a name that before does not know.
// Unchanged values are left out, so "nothing happened" is an empty map, and an expected prize must
// list exactly what moved.
Values changes(const Values& before, const Values& after) {
  Values changed;
  for (const auto& [name, value] : after)
    if (before.at(name) != value) changed[name] = value - before.at(name);
  return changed;
}

// As after a restart of the game.
Values values_in_slot() {
  // The order matters: memory and files are forgotten first, so that what load_career() brings
  // back can only come from the slot. The running career is gone afterwards, which is why the
  // tests compare kept_values() before they call this.
  reset_career();
  forget_files();
  Gwhichuservar = Gloadoncevar = 1;
  load_career();
  return kept_values();
}

// The papers before and after an event
std::string briefing_of(double mode, int event) {
  // Modes count from 1 and the families from 0, so mode 1 is event_families[0]. The row's key is
  // the family's name, a space and the event's number.
  const EventFamily& family = event_families[std::size_t(mode) - 1];
  return find_table("event-briefings")[family.name + (' ' + std::to_string(event))]["text"];
}
std::string praise_of(double mode, int event) {
  const std::string family = event_families[std::size_t(mode) - 1].name;
  const TextTable& results = find_table("event-results");
  // An event may have praise of its own. Where that text is empty, the one for the whole family
  // stands in.
  const std::string& own = results[family + ' ' + std::to_string(event) + " won"]["text"];
  return own.empty() ? results[family + " won"]["text"] : own;
}

// Takes the expected prize from the words the player reads, so a payment that differs from its
// paper fails. The results are differences, as changes() gives them: catering pays by the plate,
// so $4 a plate and 12 good orders would be 48.
Values prize_of(double mode, int event, double good) {
  const std::string number = std::to_string(event) + "var", praise = praise_of(mode, event);
  const double plate = number_in(briefing_of(mode, event), R"(We pay \$(\d+))");
  if (mode == Mode::catering)
    return {{"GSCcatering" + number, 1}, {"GCLchecklist10var", 1}, {"Gmoneyvar", plate * good}};
  // A festival brings neither money nor tickets, and its record rises by a half instead of a
  // whole: a festival waiting to be played stands at 0.5, as a later test shows.
  if (mode == Mode::festival) return {{"GSChungryfest" + number, 0.5}, {"GCLchecklist12var", 1}};
  return {{"GSCironcook" + number, 1},
          {"GCLchecklist11var", 1},
          {"Gmoneyvar", number_in(praise, R"(earned \$(\d+))")},
          {"Gmysteryticketsvar", number_in(praise, R"((\w+) mysterious golden tickets)")}};
}

struct Row {
  double mode;
  int event;
};
std::vector<Row> all_events() {
  std::vector<Row> rows;
  for (const EventFamily& family : event_families)
    for (const ExtraEvent& event : family.events) rows.push_back({family.mode, family.number_of(event)});
  return rows;
}
// GoogleTest wants unique names of letters and digits, so the families get short ones here, in the
// order of their modes: mode 2, event 5 becomes DezaVari5.
std::string name_of(const testing::TestParamInfo<Row>& row) {
  const char* families[] = {"Catering", "DezaVari", "Festival"};
  return families[int(row.param.mode) - 1] + std::to_string(row.param.event);
}

class Event : public testing::TestWithParam<Row> {};
INSTANTIATE_TEST_SUITE_P(Each, Event, testing::ValuesIn(all_events()), name_of);

TEST_P(Event, PaysAGoodCookAndLeavesTheCareerAsItWas) {
  const auto [mode, event] = GetParam();
  Contestant play;
  play.pace = 6;  // a skilled hand, but a human one
  play.opens_list(mode, event);
  // Taken with the list open but before the event starts, because starting one already changes its
  // record.
  const Values before = kept_values();
  play.starts(event);
  play.begins();
  play.cooks(Cook::good);
  // Without a win the test ends here, since the way home below is the button of a winner.
  ASSERT_EQ(play.day().LTloseorwinvar, 1) << GTBDgoodcustomervar << " good and " << GTBDbadcustomervar << " bad orders";
  // Worked out before going home, while the count of good orders is surely still that of this
  // event.
  const Values prize = prize_of(mode, event, GTBDgoodcustomervar);
  play.goes_home(EventPanel::continue_button);
  // First the career in memory, then the one in the slot. The other way round, the first check
  // would only see what had just been loaded.
  EXPECT_EQ(changes(before, kept_values()), prize);
  EXPECT_EQ(changes(before, values_in_slot()), prize);
}

// The counterpart of the test above: a verdict of -1, home by the other button, and no value
// changed, neither in memory nor in the slot.
TEST_P(Event, IsLostByWhoeverServesNobody) {
  const auto [mode, event] = GetParam();
  Contestant play;
  play.opens_list(mode, event);
  const Values before = kept_values();
  play.starts(event);
  play.begins();
  play.cooks(Cook::absent);
  EXPECT_EQ(play.day().LTloseorwinvar, -1) << GTBDbadcustomervar << " bad orders";
  play.goes_home(EventPanel::back_button);
  EXPECT_EQ(changes(before, kept_values()), Values());
  EXPECT_EQ(changes(before, values_in_slot()), Values());
}

TEST_P(Event, IsWonAndLostByWhatItsPaperSays) {
  const auto [mode, event] = GetParam();
  const std::string paper = briefing_of(mode, event);
  // The limits are read from the briefing, so the rule and its wording are tested together.
  const double guests = number_in(paper, R"(at least (\S+) people)"),
               mistakes = number_in(paper, R"(no more than (\w+))");
  Contestant play;
  play.chooses(mode, event);
  // Plays one short round with the given counts. The real orders don't matter: the counters are
  // set by hand and the clock is put on its last frame, then 30 frames pass for the verdict to
  // come.
  const auto verdict_after = [&](double good, double bad) {
    play.begins();  // or tries again
    play.frames(100);
    EXPECT_EQ(GTdayfinishedvar, EventState::running) << "lost at once";
    // From the second call on, this also shows that trying again clears the counts that the call
    // before had set by hand.
    EXPECT_EQ(GTBDgoodcustomervar + GTBDbadcustomervar, 0);
    count_order(Verdict::average);
    // An average dish counts as good unless the paper asks for perfect ones, so the counter must
    // read 1 or, with "perfect", 0.
    EXPECT_EQ(GTBDgoodcustomervar, !says(paper, "perfect"));
    GTBDgoodcustomervar = good, GTBDbadcustomervar = bad;
    play.day().alarm[3] = 1;
    play.frames(30);
    return play.day().LTloseorwinvar;
  };
  // Tries both sides of each limit. If a paper asked for 20 people and allowed 3 mistakes, the
  // rounds would be 20 and 4, which loses, 19 and 3, which is neither lost nor won, and 20 and 3,
  // which wins.
  EXPECT_EQ(verdict_after(guests, mistakes + 1), -1);
  if (guests > 0) {
    EXPECT_EQ(verdict_after(guests - 1, mistakes), 0);
  }
  EXPECT_EQ(verdict_after(guests, mistakes), 1);
}

struct Contest : testing::Test {
  Contestant play;

  void begins(double mode, int event) {
    play.chooses(mode, event);
    play.begins();
  }
  // Plays on to the result and then 30 frames more before a test reads the verdict. Whoever counts
  // frames has to count these too.
  void ends() {
    play.until([] { return GTdayfinishedvar == EventState::result; });
    play.frames(30);
  }

  // Every order, and how long after the one before it came. Nobody minds that they aren't served.
  struct Arrival {
    int prep_station;
    double recipe;
    // In frames. For the first order it is the time since the watching began.
    long gap;
  };
  std::vector<Arrival> arrivals;
  void watches_arrivals() {
    // Runs after each frame. The lambda is mutable because it keeps the frame of the latest order
    // in its own copy of last.
    play.after_frame = [this, last = stage.frames()]() mutable {
      // Cleared in each frame, so that orders left standing can't lose the event before its last
      // guest has come.
      GTBDbadcustomervar = 0;
      if (!exists<thespecialeventdayO>()) return;
      for (int number = 1; number <= 8; ++number) {
        // A blink of 45 is taken as the mark of a new order. It must show for a single frame only,
        // or one order would be listed several times.
        if (play.day().Lblinkvar[number] != 45) continue;
        arrivals.push_back({number, GHFrecipevar, stage.frames() - last});
        last = stage.frames();
      }
    };
  }
  // Cuts one column out of the arrivals. It stops at the last one, so a count that is too high
  // gives a shorter list and no error.
  template <class Value>
  std::vector<Value> listed(Value Arrival::*what, std::size_t first, std::size_t count) {
    std::vector<Value> values;
    for (std::size_t i = first; i < first + count && i < arrivals.size(); ++i) values.push_back(arrivals[i].*what);
    return values;
  }
};

TEST_F(Contest, APartyLastsAsLongAsItsClock) {
  begins(Mode::catering, 3);
  const long began = stage.frames();
  watches_arrivals();
  ends();
  // The last 30 are the frames that ends() adds. In all it makes 2821.
  EXPECT_EQ(stage.frames() - began, 90 + 90 * 30 + 1 + 30);
  // Neither lost nor won: the watcher wipes out the bad orders, and there are no good ones.
  EXPECT_EQ(play.day().LTloseorwinvar, 0) << "nobody was served";
}

TEST_F(Contest, AWaveWaitsUntilTheLastOneHasLeft) {
  begins(Mode::deza_vari, 5);
  watches_arrivals();
  ends();
  // Has to hold before arrivals[8] may be read below.
  ASSERT_EQ(arrivals.size(), 40u);
  EXPECT_EQ(listed(&Arrival::prep_station, 0, 8), (std::vector{1, 2, 3, 4, 5, 6, 7, 8}));
  // Starts at the second order, because the first gap is measured from the start of the watching
  // and not from another order.
  EXPECT_EQ(listed(&Arrival::gap, 1, 7), (std::vector<long>{45, 35, 25, 15, 10, 10, 20}));
  EXPECT_EQ(listed(&Arrival::prep_station, 8, 8), (std::vector{1, 2, 3, 4, 5, 6, 7, 8}));
  // Number 8 opens the second wave. Within the first one, no gap was longer than 45 frames.
  EXPECT_GT(arrivals[8].gap, 100) << "they have to walk to the door";
  // Won without a single dish served: with the bad orders wiped out, this event asks for no number
  // of guests.
  EXPECT_EQ(play.day().LTloseorwinvar, 1);
}

TEST_F(Contest, AFestivalWantsEveryRecipeOnce) {
  begins(Mode::festival, 7);
  watches_arrivals();
  // The condition also does the work: each time it is asked, it sends the guests away, which makes
  // room for the next ones.
  play.until([] {
    send_everybody_home();
    return GTdayfinishedvar == EventState::result;
  });
  // Recipes 1 to 24, then 1 to 18, which makes 42 orders.
  std::vector<double> salads_then_ice_cream;
  for (int last : {24, 18})
    for (int recipe = 1; recipe <= last; ++recipe) salads_then_ice_cream.push_back(recipe);
  // Asks for 100 where 42 should have come, so that an order too many would show as well.
  EXPECT_EQ(listed(&Arrival::recipe, 0, 100), salads_then_ice_cream);
  // Number 10 is the eleventh salad and number 40 the seventeenth ice cream. The two courses come
  // at different speeds.
  EXPECT_EQ(arrivals[10].gap, 90);
  EXPECT_EQ(arrivals[40].gap, 100);
}

TEST_F(Contest, RetryBeginsAfreshAndBooksNothing) {
  begins(Mode::festival, 4);
  const double money = Gmoneyvar;
  play.frames(300);
  // After 300 frames the second recipe is out. After the retry, 150 frames must find the first one
  // again, so the list of recipes starts over too.
  EXPECT_EQ(GHFrecipevar, 2);
  // Nobody watches the arrivals in this test, so this bad order stays and loses the event.
  GTBDbadcustomervar = 1;
  ends();
  EXPECT_EQ(play.day().LTloseorwinvar, -1);
  play.begins();
  play.frames(150);
  EXPECT_EQ(GTdayfinishedvar, EventState::running) << "lost at once";
  EXPECT_EQ(GHFrecipevar, 1);
  // Money in hand and prize together are what they were when the event began, so a retry neither
  // takes nor adds anything.
  EXPECT_EQ(Gmoneyvar + GTprizemoneyvar, money);
}

TEST_F(Contest, ATapOnTheLastOrderDoesNotLeaveTheEvent) {
  begins(Mode::catering, 2);
  play.frames(100);
  play.day().alarm[3] = 1;
  play.frames(5);
  // Lands where the button will be, but only 5 frames after the clock was put on its last. That
  // tap must go for nothing, and the same tap 60 frames later must lead out.
  play.taps_paper(EventPanel::back_button);
  play.frames(60);
  EXPECT_EQ(GSCcatering2var, EventRecord::playing);
  play.taps_paper(EventPanel::back_button);
  EXPECT_EQ(GSCcatering2var, 0);
}

TEST_F(Contest, APrizeIsSafeAsSoonAsItIsWon) {
  play.opens_list(Mode::deza_vari);
  const Values before = kept_values();
  play.starts(2);
  play.begins();
  play.frames(100);
  play.day().alarm[3] = 1;
  play.frames(2);
  // Two frames after the clock was put on its last, and before any tap on "Continue", the slot
  // must hold the prize. Nobody was served, hence the 0, which a prize of this family doesn't
  // depend on.
  EXPECT_EQ(changes(before, values_in_slot()), prize_of(Mode::deza_vari, 2, 0)) << "the battery is empty";
}

TEST_F(Contest, APrizeIsBookedOnceThoughTheDiskIsFull) {
  Values before;
  const auto prize = prize_of(Mode::deza_vari, 2, 0);
  {
    // While this object lives, the disk is full. The block ends it, so that the save further down
    // can succeed.
    const FullDisk disk;
    Gmoneyvar = 5000;  // since the last save that succeeded
    play.opens_list(Mode::deza_vari);
    before = kept_values();
    play.starts(2);
    play.begins();
    play.frames(100);
    play.day().alarm[3] = 1;
    play.frames(30);
    play.goes_home(EventPanel::continue_button);
    // The prize counts in memory although no save could be written.
    EXPECT_EQ(changes(before, kept_values()), prize);
  }
  // The first save that gets through has to carry both the 5000 and the prize. A slot with the old
  // money, or with the prize booked twice, would differ from what is expected.
  save_career(kept::partial_save);
  EXPECT_EQ(changes(before, values_in_slot()), prize);
}

TEST_F(Contest, WhoeverQuitsFromThePauseHasTheOldCareer) {
  play.opens_list(Mode::deza_vari);
  const Values before = kept_values();
  play.starts(3);
  play.begins();
  play.frames(150);
  play.types('1');  // an order is open
  play.frames(30);
  constexpr Point pause{30, 580}, quit{634, 341}, sure{394, 341};
  // The frames in between let each window appear before the next tap is meant for it.
  for (Point button : {pause, quit, sure}) play.taps(button), play.frames(15);
  ASSERT_TRUE(play.until([] { return stage.room() == &mainmenuR && exists<themainmenuO>(); }, 200));
  play.frames(60);
  EXPECT_EQ(Gwhichmenuvar, menu_page::deza_vari);
  EXPECT_EQ(changes(before, kept_values()), Values());
  EXPECT_EQ(changes(before, values_in_slot()), Values());
}

// From the tap on its row, or from the one on "Continue", until the list has long been back.
TEST(ClosingTheWindow, SpoilsNeitherTheCareerNorAPrize) {
  // 20 moments, from 0 to 247 frames in steps of 13, each without and with a win. Every run has a
  // new Contestant, because closing the game and reading the slot leave nothing to go on with.
  for (const bool is_won : {false, true})
    for (int moment = 0; moment < 260; moment += 13) {
      Contestant play;
      play.opens_list(Mode::deza_vari);
      const Values before = kept_values();
      play.taps_row(2);
      if (is_won) {
        play.until([] { return exists<thespecialeventdayO>(); }, 100);
        play.begins();
        play.frames(100);
        play.day().alarm[3] = 1;
        play.frames(30);
        play.taps_paper(EventPanel::continue_button);
      }
      play.frames(moment);
      close_game();
      EXPECT_TRUE(game_ended()) << moment;
      end_game(false);
      // There is nothing in between: either the whole prize or the career as it was before the
      // tap.
      EXPECT_EQ(changes(before, values_in_slot()), is_won ? prize_of(Mode::deza_vari, 2, 0) : Values()) << moment;
    }
}

TEST_F(Contest, TheNextEventMayBeginBeforeTheRoomIsBright) {
  play.opens_list(Mode::catering);
  const Values before = kept_values();
  play.starts(2);
  play.taps_paper(EventPanel::back_button);
  play.until([] { return exists<themainmenuO>(); }, 200);
  // Just two frames after the list is back, while the room is still brightening.
  play.frames(2);
  play.starts(3);
  play.frames(100);
  EXPECT_EQ(GSCcatering3var, EventRecord::playing);
  // In memory the third party is marked as being played. The slot must know nothing of it.
  EXPECT_EQ(changes(before, values_in_slot()), Values());
}

TEST_F(Contest, NoSavePutsItsKitchenInPlaceOfTheCareer) {
  play.opens_list(Mode::catering);
  const Values before = kept_values();
  play.taps_row(2);
  // A full save in the middle of the change to the event, which is when it could catch the event's
  // values instead of the career's.
  save_career(kept::full_save);
  EXPECT_EQ(changes(before, values_in_slot()), Values());
}

TEST_F(Contest, AnEventThatWasCutOffWaitsToBePlayedAgain) {
  play.opens_list(Mode::catering);
  // Set by hand to what an event leaves behind when it is cut off while it is played.
  GSChungryfest(3) = EventRecord::playing;
  play.starts(4);
  // The party that was tapped opens, not the festival that was cut off, and starting it puts that
  // festival back among those waiting.
  EXPECT_EQ(play.day().event.title, std::string("Smorgasbord"));
  EXPECT_EQ(GSChungryfest(3), 0.5);
}

TEST(ExtraEvents, AllHaveTheirBriefing) {
  for (const auto& [mode, event] : all_events()) EXPECT_NE(briefing_of(mode, event), "") << mode << ", " << event;
}

TEST(Parties, NeedTheFoodsThatTheirListNames) {
  for (int party = 1; party <= events_in_a_family; ++party)
    for (const Food& food : foods) {
      const auto& served = event_families.front().events[std::size_t(party) - 1].foods;
      // Holds in both directions: a food that is served must be named after "Needs", and one that
      // is named must be served.
      EXPECT_EQ(std::ranges::count(served, food.number) > 0,
                says(about_catering(party), std::string("Needs .*") + food.name))
          << food.name << " at party " << party;
    }
}

TEST(Festivals, AskForEveryRecipeThereIs) {
  for (const ExtraEvent& festival : event_families.back().events)
    for (std::size_t course = 0; course < festival.foods.size(); ++course) {
      const Food& food = *find_food(festival.foods[course]);
      Kitchen play;
      const auto& order = dynamic_cast<Order&>(play.arrives(*find_kind(food.station)));
      // A festival's foods and recipes belong together by their position. The number of recipes is
      // read from the station itself, from the last of its choices, so a recipe added there fails
      // here until the festival asks for it too.
      EXPECT_EQ(festival.recipes[course], order.dish.choices.back().last) << festival.title;
    }
}

TEST(Festivals, OpenForTheTicketsThatTheirListAsksFor) {
  Manager play(menu_page::festivals);
  const double price = number_in(about_festivals(true), "for (\\S+) tickets");
  GSChungryfest1var = EventRecord::locked;
  play.taps("Unlock Event");
  // First one ticket too few, which must leave the festival locked, then exactly the price, which
  // opens it and is spent to the last ticket.
  for (const double missing : {1, 0}) {
    Gmysteryticketsvar = price - missing;
    play.taps_row(1);
    EXPECT_EQ(GSChungryfest1var > EventRecord::locked, missing == 0);
  }
  EXPECT_EQ(Gmysteryticketsvar, 0);
}

// Somebody who has nothing left to win goes from one event to the next, and keeps books.
class Veteran : public testing::TestWithParam<int> {};
// Range leaves out its end, so the seeds are 1 to 10.
INSTANTIATE_TEST_SUITE_P(Seeds, Veteran, testing::Range(1, 11));

TEST_P(Veteran, PlaysAllEventsInAnyOrder) {
  Contestant play(6, std::uint64_t(GetParam()));
  const Values before = kept_values();
  double money = Gmoneyvar, tickets = Gmysteryticketsvar;
  std::vector<Row> order = all_events();
  // Shuffles from the back: each place swaps with a random one up to and including itself, so
  // every event stays in the list exactly once.
  for (std::size_t left = order.size(); left > 1; --left)
    std::swap(order[left - 1], order[std::size_t(random(double(left)))]);
  for (const auto& [mode, event] : order) {
    SCOPED_TRACE(std::to_string(int(mode)) + ", event " + std::to_string(event));
    play.chooses(mode, event);
    play.begins();
    play.cooks(pick(3) ? Cook::good : Cook::careless);
    ASSERT_EQ(GTdayfinishedvar, EventState::result) << "an order hangs";
    const bool is_won = play.day().LTloseorwinvar == 1;
    // Only money and tickets go into the books. The records are won already and can't rise again.
    if (is_won) {
      const Values prize = prize_of(mode, event, GTBDgoodcustomervar);
      if (prize.contains("Gmoneyvar")) money += prize.at("Gmoneyvar");
      if (prize.contains("Gmysteryticketsvar")) tickets += prize.at("Gmysteryticketsvar");
    }
    play.goes_home(is_won ? EventPanel::continue_button : EventPanel::back_button);
    play.leaves_list();
  }
  Values expected;
  // changes() leaves out what stayed the same, so a sum that didn't move must not be expected
  // either.
  if (money != before.at("Gmoneyvar")) expected["Gmoneyvar"] = money - before.at("Gmoneyvar");
  if (tickets != 0) expected["Gmysteryticketsvar"] = tickets;
  Values found = changes(before, values_in_slot());
  // The checklist goes on counting for a veteran, but these books don't follow it.
  std::erase_if(found, [](const auto& one) { return one.first.starts_with("GCLchecklist"); });
  EXPECT_EQ(found, expected);
}

// Somebody taps and types without any sense, wherever that leads.
class WildGuest : public testing::TestWithParam<int> {};
// 1 to 3, which serve both as the seed and as the family whose list is opened.
INSTANTIATE_TEST_SUITE_P(Some, WildGuest, testing::Range(1, 4));

TEST_P(WildGuest, SpoilsNoCareer) {
  Contestant play(6, std::uint64_t(GetParam()));
  play.opens_list(GetParam());
  const Values before = kept_values();
  const std::string keys = "123456789\r\b QWERTASDFZXCV";
  for (int i = 0; i < 4000 && is_extra_event(); ++i) {
    // Blind taps would seldom hit anything, so some are aimed: at one of seven orders down the
    // left side, or at one of eight labels along the bottom.
    const Point anywhere{random(1024), random(600)}, an_order{100, 46. + 60 * pick(7)},
        a_label{300. + 52 * pick(8), 490};
    // Of nine, one types, one swipes, two tap an order, one a label, and four tap anywhere.
    const int what = pick(9);
    if (what == 0) play.types(keys[std::size_t(random(double(keys.size())))]);
    else if (what == 1) play.swipes(anywhere, {random(1024), random(600)}, 3);
    else play.taps(what < 4 ? an_order : what < 5 ? a_label : anywhere);
    play.frames(pick(6));
    // Whoever has strayed back to the list, once it takes taps again, is sent into another event,
    // so that the run goes on.
    if (stage.room() == &mainmenuR && play.menu().LTnomoreclickvar == 0) play.taps_row(1 + pick(6));
  }
  for (const auto& [name, change] : changes(before, values_in_slot())) {
    // A lucky win may pay. A change in anything else, an event's record included, means that the
    // event has leaked into the career.
    const bool is_prize = name == "Gmoneyvar" || name == "Gmysteryticketsvar" || name.starts_with("GCLchecklist1");
    EXPECT_TRUE(is_prize) << name << ' ' << change;
  }
}
}  // namespace
