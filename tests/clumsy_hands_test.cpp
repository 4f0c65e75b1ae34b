// Hands that slip, stop halfway and press too often.
#include <gtest/gtest.h>

#include <random>

#include "cook.h"

namespace {
struct ClumsyHands : testing::TestWithParam<int> {};

// Takes its chance from a generator of its own, seeded by the test, so a failing seed can be
// repeated.
void fumbles(Kitchen& play, const Order& order, std::mt19937& chance) {
  const auto below = [&](int n) { return int(chance() % unsigned(n)); };
  // The height stays between 0 and 449, away from the ticket that Cook taps at 540, so a stray
  // touch doesn't hand in the order there.
  const auto somewhere = [&] { return Point{200.0 + below(600), double(below(450))}; };
  play.finger = below(4) ? Finger::left : Finger::right;
  const int item = below(int(order.items.size()));
  switch (below(6)) {
    case 0:
      return play.taps(somewhere());
    case 1:  // one finger is still down when the next one comes
      play.presses(somewhere());
      return play.drags(somewhere());
    case 2:
      return play.swipes(somewhere(), somewhere(), 1 + below(5));
    case 3:
      if (order.items[std::size_t(item)].key) play.types(order.items[std::size_t(item)].key);
      return;
    case 4:
      return play.frames(below(8));
    default:
      return play.adds(item);
  }
}
}  // namespace

TEST_P(ClumsyHands, CanStillFinishEveryOrder) {
  const Food& food = *find_food(GetParam());
  for (unsigned seed = 1; seed <= 20; ++seed) {
    Kitchen play(seed);
    std::mt19937 chance(seed);
    food.star_level = food.highest_level();
    auto& order = dynamic_cast<Order&>(play.arrives(*find_kind(food.station)));
    Cook cook{play};
    // An order that has to cook keeps its station after the first visit and needs another to be
    // served; three visits must be enough to free it.
    for (int visits = 0; visits < 3 && Gprepstation1var == PrepStation::taken; ++visits) {
      play.opens(order);
      for (int i = 0; i < 60 && order.is_open(); ++i) fumbles(play, order, chance);
      // A fumble may end with a finger still down, left or right, which would disturb the cook's
      // first touch; so each is chosen in turn and lifted.
      for (Finger finger : {Finger::left, Finger::right}) play.finger = finger, play.releases();
      if (order.is_open()) cook.follows_ticket(order);
      ASSERT_FALSE(order.is_open()) << food.name << " " << seed;
      EXPECT_EQ(Gfoodbeingpreppedvar, 0);
      play.frames(300);
    }
    EXPECT_EQ(Gprepstation1var, PrepStation::free) << food.name << " " << seed;
  }
}
INSTANTIATE_TEST_SUITE_P(With, ClumsyHands, testing::ValuesIn(all_foods()),
                         [](const auto& number) { return test_name_of(number.param); });
