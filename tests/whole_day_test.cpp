// Whole days, played by somebody who reads the tickets.
#include <gtest/gtest.h>

#include <random>

#include "cook.h"
#include "core/buzz.h"
#include "core/saving.h"
#include "core/values/buzz.h"
#include "core/values/menu.h"
#include "core/values/records.h"
#include "day/quick_day.h"
#include "day/theworkdayO.h"
#include "day/transitions.h"
#include "day/visitors.h"

namespace {
// What one day came to. The customers and the earnings are counted apart from the game's own
// books, which lets the tests hold one against the other.
struct Result {
  double customers, perfect, average, bad, buzz, income, earned;
};
// Plays one day to its report and checks that nothing is left over. The seed goes to the kitchen,
// the skill and the way of input to the cook.
Result day_of(Cook::Skill skill, const QuickDay& quick, unsigned seed, By way = By::touch) {
  Kitchen kitchen(seed);
  start(quick);
  Cook cook{kitchen, skill};
  cook.way = way;
  cook.works();
  EXPECT_EQ(GTdayfinishedvar, DayState::report) << "the day never ends";
  // Read as soon as the report is reached, before the frames that let the last money arrive.
  const double buzz = Gbuzzvar;
  kitchen.frames(200);  // the last dollars come in

  // No place may still be taken, no order open, no halt in force and no station left on the stage,
  // or the next day would begin with remains of this one.
  for (int number = 1; number <= 10; ++number) EXPECT_LE(Gprepstation(number), PrepStation::free);
  EXPECT_EQ(Gfoodbeingpreppedvar, 0);
  EXPECT_EQ(Ghaltvar, 0);
  for (const auto& one : stage.instances()) EXPECT_FALSE(dynamic_cast<Station*>(one.get())) << one->kind().name;
  // Customers are counted by the sound of their walking in, not by verdicts, so a guest who got no
  // verdict would show up as a gap.
  return {double(kitchen.heard(customerwalksinSND)),
          today::perfect_orders,
          today::average_orders,
          today::bad_orders,
          buzz,
          Gmoneyvar - today::opening_balance,
          cook.earned};
}

TEST(WholeDay, IsWorthTheCare) {
  const QuickDay quick{.menu = {food::corn_dog, food::pretzel, food::salad, food::beer, food::fries, food::burger},
                       .star = 1};
  // All three days share the menu and the seed, which leaves the cook's skill as the difference
  // between them.
  const Result good = day_of(Cook::good, quick, 3), careless = day_of(Cook::careless, quick, 3),
               absent = day_of(Cook::absent, quick, 3);
  EXPECT_GT(good.customers, 30);
  EXPECT_EQ(good.perfect, good.customers);
  EXPECT_GT(careless.average, 0);
  // Nobody serves, so every customer ends as a bad order and the day brings neither money nor
  // buzz.
  EXPECT_EQ(absent.bad, absent.customers);
  EXPECT_EQ(absent.income, 0);
  EXPECT_EQ(absent.buzz, 0);
  EXPECT_GT(good.buzz, careless.buzz);
  EXPECT_GT(careless.buzz, absent.buzz);
}

TEST(WholeDay, ShowsWhoDidTheChores) {
  constexpr double there_may_be_a_robbery = 5;
  for (bool does_chores : {true, false})
    for (bool is_inspected : {true, false}) {
      Kitchen kitchen(3);
      start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad, food::beer, food::burger}, .star = 1});
      // Set after the start, because the field belongs to the day that start creates.
      oldest<theworkdayO>()->Lletsrobberyvar = there_may_be_a_robbery;
      GDinspectionvar = is_inspected;
      Cook cook{kitchen, Cook::good, does_chores};
      cook.works();
      EXPECT_EQ(GTBDbadchoresvar > 5, !does_chores);
      EXPECT_EQ(today::chores_done > 5, does_chores);
      // 1 for a robber who was caught, -1 for one who got away. The inspection below uses the same
      // signs, with 0 for a day without one.
      EXPECT_EQ(today::robbers_caught, does_chores ? 1 : -1);
      EXPECT_EQ(today::inspection, !is_inspected ? 0 : does_chores ? 1 : -1);
      // Missed chores cost 2.5 each, but nothing here on a day with an inspection. The robbery is
      // subtracted below, so -15 for a caught robber adds 15.
      const double missed = is_inspected ? 0 : nearest(2.5 * GTBDbadchoresvar), robbery = does_chores ? -15 : 15;
      // Never falls below 0. With 30 perfect orders, a caught robber and an inspection it is 15 +
      // 15 - 0 = 30. With the robber gone and 6 chores missed without an inspection it would be 15
      // - 15 - 15, which becomes 0.
      EXPECT_EQ(Gbuzzvar, std::max(0.0, nearest(today::perfect_orders / 2) - robbery - missed));
      kitchen.frames(200);
      // 7500 is the money at the start; a robber who gets away takes 400.
      EXPECT_EQ(Gmoneyvar, 7500 + cook.earned - (does_chores ? 0 : 400));
    }
}

TEST(WholeDay, LeadsIntoTheNext) {
  Kitchen kitchen;
  start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad}, .star = 1});
  Gwhichuservar = 4;
  Cook cook{kitchen, Cook::good};
  cook.works();
  kitchen.frames(41);
  kitchen.taps(room_to_grid({515, 545}));
  // Waits for the unloading to be over as well, not just for the change of room.
  ASSERT_TRUE(kitchen.until([] { return stage.room() == &mainmenuR && !exists<unloadingbacktomainO>(); }, 200));
  EXPECT_EQ(Gwhichmenuvar, 6);

  const double money = Gmoneyvar;
  EXPECT_EQ(money, 7500 + cook.earned);
  // Wiped so that the right sum can come only from the saved game.
  Gmoneyvar = 0;
  GTsaveorloadvar = SaveOrLoad::load;
  create<savingthegameO>();
  kitchen.frames(60);
  EXPECT_EQ(Gmoneyvar, money) << "the day was not saved";
  EXPECT_EQ(GDdaytotalvar, 2);

  using enum BuzzEffect;
  constexpr BuzzEffect for_one_day[] = {perfect_orders, email_buzz, vip_success, passed_inspection, daily_special};
  // Gives each effect in the list a cause; the first two values both become 1.
  progress::mail_makes_buzz = today::inspection = 1, GTBDbadvipvar = -1, Gdailyspecialvar = 2;
  Gchoreswaitvar = 60;  // the inspector stayed to the end
  for (const BuzzEffect effect : for_one_day) EXPECT_GT(percent_of(effect), 0) << int(effect);

  // Goes into the second day by the game's own loading, which has to clear what held for one day
  // only.
  create<loadingfoodspritesO>();
  ASSERT_TRUE(kitchen.until([] { return exists<theworkdayO>(); }, 200));
  for (const BuzzEffect effect : for_one_day) EXPECT_EQ(percent_of(effect), 0) << int(effect);
  // The special that gave buzz a moment ago now costs some.
  EXPECT_LT(percent_of(stale_special), 0);
  EXPECT_EQ(today::best_combo, 0);
  // The 60 set above must not carry over into the new day.
  EXPECT_EQ(Gchoreswaitvar, patience_of_chores);
  EXPECT_EQ(GDhourvar, 9);
  EXPECT_EQ(GAMslot1var, find_food(food::corn_dog)->station);
  EXPECT_EQ(today::opening_balance, money);
  EXPECT_EQ(today::perfect_orders, 0);
  cook.works();
  EXPECT_EQ(GDdaytotalvar, 3);
}

TEST(TryOut, ServesOneOrderAfterTheOtherForNothing) {
  for (int number : all_foods()) {
    Kitchen kitchen;
    GTfooddisplayvar = number;
    Gspecialeventvar = Mode::lesson;
    Gtryoutorpracticevar = 0;
    create<theworkdayO>();
    const Food& food = *find_food(number);
    const double money = Gmoneyvar;
    Cook cook{kitchen};
    // Three orders in a row are served perfectly, yet neither the money nor the food's record
    // moves.
    cook.works_until([&] { return cook.served == 3; });
    kitchen.frames(200);
    EXPECT_EQ(kitchen.heard(CperfectchimeSND), 3) << food.name;
    EXPECT_EQ(Gmoneyvar, money) << food.name;
    EXPECT_EQ(food.track_record, 0) << food.name;
  }
}

// Up to six foods, whatever the shop may sell.
std::vector<int> some_menu(unsigned seed) {
  // The same seed gives the same menu, so a failing day can be played again.
  std::mt19937 chance(seed);
  std::vector<int> menu = all_foods();
  std::ranges::shuffle(menu, chance);
  // Leaves 3 to 6 foods; seed 7 gives 3 + 3 = 6. With fewer foods than that, resize would fill up
  // with zeros.
  menu.resize(3 + seed % 4);
  return menu;
}

// The parameter is the first of ten seeds in a row.
struct FiftyDays : testing::TestWithParam<unsigned> {};

TEST_P(FiftyDays, LeaveNothingBehindAndPayToTheDollar) {
  // The five starting values cover seeds 0 to 49 without overlap, which makes fifty days.
  for (unsigned seed = GetParam(); seed < GetParam() + 10; ++seed) {
    const QuickDay quick{.menu = some_menu(seed), .star = int(seed % 7)};
    SCOPED_TRACE(testing::PrintToString(seed) + ": " + testing::PrintToString(quick.menu));
    // The remainder by 3 picks the skill and odd seeds play by keys. Seed 5 is skill 2 by keys,
    // seed 6 skill 0 by touch.
    const Result day = day_of(Cook::Skill(seed % 3), quick, seed, seed % 2 ? By::key : By::touch);
    // Each customer ends in exactly one verdict.
    EXPECT_EQ(day.perfect + day.average + day.bad, day.customers);
    EXPECT_EQ(day.income, day.earned - (today::robbers_caught == -1 ? 400 : 0));
  }
}
INSTANTIATE_TEST_SUITE_P(Ten, FiftyDays, testing::Values(0, 10, 20, 30, 40));
}  // namespace
