// Somebody taps, drags and types at the counter without any sense, for whole days.
#include <gtest/gtest.h>

#include <random>

#include "cook.h"
#include "day/quick_day.h"

namespace {
// The parameter seeds both the kitchen and the fingers.
struct WildKitchen : testing::TestWithParam<unsigned> {};

// At most one station is open, and Gfoodbeingpreppedvar has to agree with that count. A 1 with no
// open station would mean an order that blocks the counter for good.
void expect_order() {
  int open = 0;
  every_station([&](const Station& one) { open += one.is_open(); });
  EXPECT_LE(open, 1);
  EXPECT_EQ(Gfoodbeingpreppedvar, open) << "somebody keeps the counter";
  // No button may outlive its order: with nothing open the limit is 0.
  EXPECT_LE(count<MENUBUTTON_creatorO>(), open);
  for (int number = 1; number <= 8; ++number) EXPECT_LE(Gprepstation(number), 1);
}

TEST_P(WildKitchen, StaysInOrder) {
  std::mt19937 chance(GetParam());
  const auto below = [&](int n) { return int(chance() % unsigned(n)); };
  const auto anywhere = [&] { return Point{double(below(1024)), double(below(600))}; };
  std::vector<int> menu = all_foods();
  std::ranges::shuffle(menu, chance);
  menu.resize(6);
  Kitchen play(GetParam());
  const QuickDay day{.menu = menu, .star = 1 + below(5)};
  start(day);
  SCOPED_TRACE(testing::PrintToString(menu));
  for (int i = 0; i < 4000 && !testing::Test::HasFailure(); ++i) {
    // Starts the same menu again when the day is over or a tap has led out of the restaurant, so
    // that all 4000 steps find a counter.
    if (stage.room() != &restaurantR || GTdayfinishedvar >= 2) start(day);
    switch (below(8)) {
      case 0:
        play.swipes(anywhere(), anywhere(), 1 + below(8));
        break;
      case 1:
        play.types('1' + below(8));
        break;
      case 2:
      case 3:
        play.types('A' + below(26));
        break;
      case 4:
        // Enter three times out of four, otherwise one of the four key codes from Key::left on.
        play.types(below(4) ? int(Key::enter) : int(Key::left) + below(4));
        break;
      case 5:
        play.taps(anywhere(), below(2) ? Finger::left : Finger::right);
        break;
      case 6:
        play.frames(below(20));
        break;
      case 7:  // a bar or a button
        // Two taps out of three go to one of eight bars, 60 apart from y 45 down to 465; the
        // others go to the right edge of the grid.
        play.taps(below(3) ? Point{60.0 + below(200), 45 + 60.0 * below(8)}
                           : Point{850.0 + below(170), double(below(600))});
    }
    // Skipped when the step has just led into another room.
    if (stage.room() == &restaurantR) expect_order();
  }
}
INSTANTIATE_TEST_SUITE_P(Some, WildKitchen, testing::Range(1u, 5u));
}  // namespace
