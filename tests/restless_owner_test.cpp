// Somebody who runs a restaurant just as the fancy takes them: a day, an hour of practice, half a party. Days are
// paused and left, the window is closed, and at times the power fails. This plays a hundred such careers:
//
//   build/test/tests --gtest_filter='RestlessOwner*' --gtest_repeat=15
#include <algorithm>
#include <random>

#include "core/ways.h"
#include "day/backdrop.h"
#include "engine/ini.h"
#include "owner.h"

namespace {
struct RestlessOwner : Owner {
  enum Break { day_is_left, game_is_over };
  std::mt19937 chance;
  long next_whim = 0;  // frame
  bool has_whim = false;
  std::set<std::pair<double, double>> known;  // money and tickets, since the career was saved at rest

  explicit RestlessOwner(unsigned seed) : Owner(seed % 2 ? Cook::ordinary : Cook::careless, seed), chance(seed) {}
  int below(int n) { return int(chance() % unsigned(n)); }

  // Not every career is watched from its first day.
  void has_come_far(int stars) {
    Grestaurantstarvar = stars;
    apply_restaurant_look();
    Gmoneyvar = money = 8000 * (1 + stars);
    Gmysteryticketsvar = tickets = 3 * stars;
    constexpr int known_from[] = {1, 3, 4};
    for (std::size_t i = 0; i < event_families.size(); ++i)
      if (stars >= known_from[i]) list_events(event_families[i].record, events_in_a_family);
    buys_foods();
  }

  void rests() {  // at the hub, where nothing may be left of what was done before
    until([this] { return menu().Lmoneyaddvar == 0 && menu().Lmoneydeductvar == 0; });
    checks_the_books();
    EXPECT_EQ(Gfoodbeingpreppedvar, 0);
    EXPECT_EQ(Ghaltvar, 0);
    EXPECT_EQ(GTmoneyaddvar, 0);
    EXPECT_EQ(menu().LTnomoreclickvar, 0);
    for (int number = 1; number <= 10; ++number) EXPECT_LE(Gprepstation(number), PrepStation::free);
    EXPECT_LT(stage.instances().size(), 60u);
    const bool is_saved =
        summary_of_slot(1).money == money && Ini("Ndata1file.ini").read("EMLEX", "Gvolumemys") == tickets;
    if (is_saved) known.clear();  // what letters brought is saved later
    next_whim = stage.frames() + below(below(2) ? 800 : 20000);
    after_frame = [this] { listens_to_whims(); };
  }

  void listens_to_whims() {
    known.insert({money, tickets});
    if (has_whim || stage.frames() < next_whim || stage.finger_down()) return;
    has_whim = true;
    const int whim = below(5);
    if (whim == 0) throw game_is_over;  // the power fails
    if (whim == 1) {
      close_game();  // which may end a day or keep what has just been bought
      known.insert({Gmoneyvar, Gmysteryticketsvar});
      throw game_is_over;
    }
    if (stage.room() == &restaurantR && !is_practice()) pauses(whim == 2);
    next_whim = stage.frames() + 200 + below(5000);
    has_whim = false;
  }
  void pauses(bool leaves) {
    Play::taps(Point{30, 600});
    const auto* pause = oldest<backgroundchangeO>();
    if (!pause || !pause->Lpausenowvar) return;  // not now
    frames(12 + below(100));
    if (leaves) Play::taps(Point{634, 341}), frames(12);
    Play::taps(Point{394, 341});
    frames(2);
    if (leaves) throw day_is_left;
  }

  void does_something() {
    switch (below(9)) {
      case 0:
        return reads_mail();
      case 1:
        return buys_equipment();
      case 2:
        return buys_foods();
      case 3:
        return buys_upgrades();
      case 4:
        return practises(foods[std::size_t(below(20))]);
      case 5:
        return plays_events();
      default:
        reads_mail();  // before more comes than the lists hold
        chooses_menu();
        return works();
    }
  }
  void practises(const Food& food) {
    taps(AMviewbuyfoodS);
    frames(45);
    opens_card(food);
    taps(Box{320, 417, 495, 462});
    until([] { return exists<theworkdayO>(); });
    Cook cook{*this, skill};
    cook.works_until([&] { return cook.served == 2; });
    frames(30);
    Play::taps(Point{30, 600});
    until([] { return Gwhichmenuvar == menu_page::buy_foods && exists<themainmenuO>(); });
    frames(70);
    if (GTfooddisplayvar != 0) taps("< Back to Foods");
    taps("< Back to Main");
  }

  // The game is started anew, or the day has been left: the career is what it was at one of these moments.
  void comes_back(Break from) {
    after_frame = {};
    has_whim = false;
    if (exists<thespecialeventdayO>() && day().LTloseorwinvar == 1) takes_prize(), known.insert({money, tickets});
    if (from == game_is_over) {
      end_game(false);
      reset_career();
      opens_slot();
    }
    comes_home();
    EXPECT_TRUE(known.contains({Gmoneyvar, Gmysteryticketsvar}))
        << testing::PrintToString(std::pair{Gmoneyvar, Gmysteryticketsvar}) << " of " << testing::PrintToString(known);
    money = Gmoneyvar;
    tickets = Gmysteryticketsvar;
    buzz = Gbuzzvar;
  }
};

TEST(RestlessOwner, LosesNothing) {
  static unsigned career = 0;
  for (int stars = 0; stars <= 6; ++stars) {
    SCOPED_TRACE("career " + std::to_string(++career));
    RestlessOwner owner(career);
    owner.begins_career();
    owner.has_come_far(stars);
    for (int i = 0; i < 25 && !HasFailure(); ++i) {
      try {
        owner.rests();
        owner.does_something();
      } catch (RestlessOwner::Break from) {
        owner.comes_back(from);
      }
    }
  }
}
}  // namespace
