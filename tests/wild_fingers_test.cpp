// Somebody taps, drags and types in the management room without any sense.
#include <gtest/gtest.h>

#include <random>

#include "core/foods.h"
#include "core/values/mail.h"
#include "core/values/records.h"
#include "manager.h"

namespace {
// The parameter seeds the random numbers, so each instance repeats its own run.
struct WildFingers : testing::TestWithParam<unsigned> {};

// What must hold after every step, whatever was touched: no debts, no food in two slots, nothing
// on the active menu that isn't owned, and no icons piling up. Several slots may be empty at once,
// as 0 is exempt.
void expect_order() {
  EXPECT_GE(Gmoneyvar, 0);
  EXPECT_GE(Gmysteryticketsvar, 0);
  for (int slot = 1; slot <= 6; ++slot)
    for (int other = 1; other < slot; ++other)
      EXPECT_TRUE(GT_AMslot(slot) == 0 || GT_AMslot(slot) != GT_AMslot(other)) << "a food lies in two slots";
  for (const Food& food : foods) {
    EXPECT_TRUE(food.level(food.star_level)) << food.name;
    EXPECT_FALSE(is_on_active_menu(food) && !food.is_owned()) << food.name;
  }
  // Food icons may exist only on the pages from buy_foods to active_menu.
  const bool has_grid = Gwhichmenuvar >= menu_page::buy_foods && Gwhichmenuvar <= menu_page::active_menu;
  EXPECT_TRUE(has_grid || !exists("ICONfoodsO"));
  EXPECT_LE(count("ICONfoodsO"), 30);
  EXPECT_LE(count("ICONBDbuzzO"), 22);
  EXPECT_LE(count("ICONemailmenuselectO"), 3);
}

TEST_P(WildFingers, LeaveTheRoomInOrder) {
  std::mt19937 chance(GetParam());
  // Gives 0 to n - 1, so n must be above 0.
  const auto below = [&](int n) { return int(chance() % unsigned(n)); };
  Manager play;
  Gmoneyvar = 100000;
  Grestaurantstarvar = below(6);
  GDdaystarvar = 1 + below(25);
  GSCcatering1var = 0;
  // Fills all fifteen places with numbers from 1500 to 1619, which may repeat.
  for (int place = 1; place <= 15; ++place) Gmailnew(place) = 1500 + below(120);
  play.arrives(menu_page::hub);
  // Stops at the first failure, as later steps would only repeat it.
  for (int i = 0; i < 1500 && !testing::Test::HasFailure(); ++i) {
    const Point place{double(below(1024)), double(below(600))};
    switch (below(12)) {
      case 0:
        if (Gwhichmenuvar != menu_page::hub) play.types(Key::back);
        break;
      case 1:
      case 2:
        play.swipes(place, {double(below(1024)), double(below(600))}, below(8) + 1);
        break;
      case 3:
        play.frames(below(60));
        break;
      case 4: {  // what is there to be touched
        const Page* page = find_page(Gwhichmenuvar);
        // Rows count from 1, and pages without rows are passed over.
        if (page && page->rows.count) play.taps_row(1 + below(page->rows.count));
        break;
      }
      case 5:
        if (const Page* page = find_page(Gwhichmenuvar))
          play.taps(page->controls[std::size_t(below(int(page->controls.size())))].area);
        break;
      default:
        // Half of all steps end here, with one to three taps on the same place. The qualified name
        // calls the taps of Play itself, even if Manager declares one of its own.
        for (int taps = below(3); taps >= 0; --taps) play.Play::taps(place);
    }
    // Comes before the check, which looks at pages and icons of the management room.
    if (stage.room() != &mainmenuR) play.arrives(menu_page::hub);  // a day was started
    expect_order();
  }
}
INSTANTIATE_TEST_SUITE_P(Some, WildFingers, testing::Range(1u, 4u));
}  // namespace
