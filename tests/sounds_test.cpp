// What is heard of the work at the counter, and for how long.
#include <gtest/gtest.h>

#include <set>

#include "cook.h"
#include "core/rooms.h"
#include "core/values/equipment.h"
#include "core/values/options.h"
#include "day/backdrop.h"
#include "engine/sound.h"

namespace {

// A set drops repeats and order, so two moments compare equal when the same sounds run, however
// many times each is playing.
std::set<std::string> names_of(const std::vector<Sound>& sounds) {
  std::set<std::string> names;
  for (Sound one : sounds) names.insert(find(one)->name);
  return names;
}

// Somebody alone with an order, or with a chore.
struct Worker {
  static inline std::uint64_t chance = 0;  // another one for each
  Kitchen kitchen;
  Station& station;

  // The kitchen is declared before the station and so is built first, which arrives needs.
  explicit Worker(const Kind& kind, int level = 1, std::optional<int> recipe = {})
      : kitchen(++chance), station(arrives(kind, level, recipe)) {}
  // The level is set on the foods made at this station and on both chores before anything arrives,
  // so that the station is made under it. The cast throws if the kind makes something that is not
  // a Station.
  Station& arrives(const Kind& kind, int level, std::optional<int> recipe) {
    for (const Food& food : foods)
      if (food.station == kind.number) food.star_level = level;
    Gdisposalstarvar = Gtrashstarvar = level;
    return dynamic_cast<Station&>(kitchen.arrives(kind, recipe));
  }

  // Works at the station until the condition holds after some frame, or until the station is
  // leaving. The hook throws Enough out of the middle of the work, the only way to stop a Cook or
  // Helper at that very frame, and the catch below ends it quietly. A condition that returns false
  // throughout lets the work run to its end and can serve to watch each frame.
  template <class Condition>
  void works_until(Condition condition) {
    struct Enough {};
    kitchen.after_frame = [=] {
      if (condition()) throw Enough();
    };
    try {
      const auto is_done = [this] { return station.Lstatusvar == Status::leaving; };
      if (auto* chore = dynamic_cast<Chore*>(&station)) Helper{kitchen}.does(*chore);
      else Cook{kitchen}.works_until(is_done);
      // Once the work is done, the station gets up to 200 frames more to be leaving.
      kitchen.until(is_done, 200);
    } catch (Enough) {
    }
    // Left in place, the hook would throw from later frames, where nothing catches it.
    kitchen.after_frame = {};
  }
};

struct Heard : testing::TestWithParam<int> {
  const Kind& kind = *find_kind(GetParam());
};
std::vector<int> all_stations() {
  std::vector<int> numbers(std::begin(all_chores), std::end(all_chores));
  for (int number : all_foods()) numbers.push_back(find_food(number)->station);
  return numbers;
}
INSTANTIATE_TEST_SUITE_P(At, Heard, testing::ValuesIn(all_stations()), [](const auto& number) {
  const Kind* kind = find_kind(number.param);
  return kind ? kind->name : "nobody" + std::to_string(number.param);
});

TEST_P(Heard, SizzlesAndRunsNoLongerThanSomebodyWorksThere) {
  // Three workers take the same kind of station: one finishes, one loses the station in the
  // middle, and one is paused.
  Worker diligent(kind);
  std::set<std::string> steady;
  // This condition stops nothing; it gathers what sounds after each frame.
  diligent.works_until([&] {
    steady.merge(names_of(steady_sounds()));
    return false;
  });
  ASSERT_EQ(diligent.station.Lstatusvar, Status::leaving);
  EXPECT_EQ(names_of(steady_sounds()), std::set<std::string>()) << "served";
  // A station without steady sounds would never meet the conditions below, so there is nothing
  // more to check.
  if (steady.empty()) return;

  Worker closing(kind);
  closing.works_until([] { return !steady_sounds().empty(); });
  closing.station.destroy();
  closing.kitchen.frames();
  EXPECT_EQ(names_of(steady_sounds()), std::set<std::string>()) << "the restaurant has closed";

  Worker resting(kind);
  GTokpausevar = 1;
  create<backgroundchangeO>();
  resting.works_until([] { return !steady_sounds().empty(); });
  const auto before = names_of(steady_sounds());
  // The first press of back pauses and must silence the loops; the second resumes and must bring
  // back the same set.
  resting.kitchen.types(Key::back);
  EXPECT_EQ(names_of(steady_sounds()), std::set<std::string>()) << "paused";
  resting.kitchen.frames(20);
  resting.kitchen.types(Key::back);
  EXPECT_EQ(names_of(steady_sounds()), before) << "the pan is still hot";
}

// Music that starts silences them all, but it may be off.
TEST(Sounds, OfTheRestaurantStayThere) {
  Worker cook(*find_kind(station::burger), 1, 1);
  // With the music off, no music can do the silencing, so leaving the restaurant must stop both
  // the rain and the grill.
  GOPmusicvar = 0;
  GTokpausevar = 1;
  create<backgroundchangeO>().Lrainloopsndvar = true;
  play_looped(rainloopSND);
  cook.works_until([] { return is_playing(SgrillfoodloopSND); });
  const auto presses = [&](double x) {
    cook.kitchen.taps(room_to_grid({x, 395}));
    cook.kitchen.frames(15);
  };
  cook.kitchen.types(Key::back);
  presses(635);  // "Quit"
  presses(395);  // "Quit Day"
  ASSERT_TRUE(cook.kitchen.until([] { return stage.room() == &mainmenuR; }, 300));
  cook.kitchen.frames(100);
  EXPECT_EQ(names_of(steady_sounds()), std::set<std::string>());
}

// Whoever cooks every recipe and does every chore has heard all that was recorded for the counter.
TEST(Sounds, OfTheCounterAreAllHeard) {
  std::vector<Asset> silent;
  std::ranges::copy_if(all_sounds(), std::back_inserter(silent), [](const Asset& one) { return one.name[0] == 'S'; });
  const auto hears = [&](const Kitchen& kitchen) {
    // What has been heard is struck off the list; whatever is left at the end is reported one by
    // one.
    std::erase_if(silent, [&](const Asset& one) { return kitchen.heard(one.number) > 0; });
  };
  // Each call passes a fresh temporary, which is built in place. A copied Worker would keep a
  // reference to the station of the first one's kitchen.
  const auto works = [&](Worker worker) {
    worker.works_until([] { return false; });
    hears(worker.kitchen);
  };
  for (int number : all_foods()) {
    const Food& food = *find_food(number);
    const Kind& kind = *find_kind(food.station);
    const int level = food.highest_level();
    // This Worker is made just to read the last range of recipes at the highest level. The range
    // is copied before the temporary goes.
    const Choice book = dynamic_cast<Order&>(Worker(kind, level).station).dish.choices.back();
    for (int recipe = book.first; recipe <= book.last; ++recipe) works(Worker(kind, level, recipe));
  }
  for (int level : {1, 2, 3})
    for (int object : all_chores) works(Worker(*find_kind(object), level));
  Worker barkeeper(*find_kind(station::beer));
  barkeeper.kitchen.opens(barkeeper.station);
  // Both gulps are long presses, held for 20 frames and released before the next.
  for (int gulp = 0; gulp < 2; ++gulp) {
    barkeeper.kitchen.presses({520, 60});
    barkeeper.kitchen.frames(20);
    barkeeper.kitchen.releases();
    barkeeper.kitchen.frames();
  }
  hears(barkeeper.kitchen);
  for (const Asset& sound : silent) ADD_FAILURE() << sound.name;
}
}  // namespace
