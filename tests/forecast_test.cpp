// The buzz that the management room expects of the next day.
#include <gtest/gtest.h>

#include <map>

#include "core/foods.h"
#include "core/object_numbers.h"
#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/records.h"
#include "manager.h"

namespace {
struct Forecast {
  const char* name;
  std::vector<int> menu;
  // Addresses of the game's values with what to put there, so that a case can name any of them.
  std::map<double*, double> career;
  double positive, negative, flex_positive = 0, flex_negative = 0;
};

TEST(Forecast, FollowsTheMenuTheEquipmentAndTheLastDay) {
  // The numbers belong to the conditions set below, day star 4 and no last special. Each case
  // lists only what differs from that.
  const Forecast cases[] = {
      {"nothing", {}, {}, 0, 0},
      {"a new restaurant", {}, {{&GDdaystarvar, 3}}, 30, 0},
      {"one healthy food", {19}, {}, 0, 0},
      {"three healthy foods", {19, 14, 8}, {}, 10, 0, 5},
      {"two greasy foods", {10, 12}, {}, 0, 0},
      {"six greasy foods", {6, 9, 10, 12, 18, 17}, {}, 0, -20, 5},
      {"a food twice", {4, 4, 4}, {}, 0, -5, 5},
      {"liquor", {4, 16}, {{&GDrainvar, 1}}, 5 - 5, -10, 10},
      {"rich dishes at three stars", {1007, 1008, 1009}, {{&Grestaurantstarvar, 3}}, 5, 0, 5, -5},
      {"rich dishes at four stars", {1007, 1008, 1009}, {{&Grestaurantstarvar, 4}}, 20, 0, 5, -5},
      {"rotten food", {12, 19}, {{&G_MR_12lasagnavar, 2}, {&G_MR_19steakvar, 1}}, 0, -5},
      {"one food to go", {15}, {{&GEQcarryoutvar, 1}}, 2, 0},
      {"three foods to go", {15, 14, 18}, {{&GEQcarryoutvar, 1}}, 8, 0},
      {"a new special", {12}, {{&Gdailyspecialvar, 2}, {&progress::last_special, 19}}, 5, 0},
      {"yesterday's special", {12}, {{&Gdailyspecialvar, 2}, {&progress::last_special, 12}}, 0, -5},
      {"a good day", {}, {{&today::inspection, 1}, {&GTBDbadvipvar, -1}, {&progress::mail_makes_buzz, 1}}, 35, 0},
      {"a bad day", {}, {{&today::inspection, -1}, {&GTBDbadvipvar, 1}}, 0, -25},
  };
  // A new Manager for each case, so that no menu or rotten food is left over from the one before.
  for (const Forecast& that : cases) {
    Manager play;
    GDdaystarvar = 4;
    // No food has this number, so the case without a special can't be taken for a repeated one.
    progress::last_special = -1;
    for (int slot = 1; slot <= int(that.menu.size()); ++slot) GT_AMslot(slot) = that.menu[std::size_t(slot - 1)];
    // Has to come after the defaults above, since some cases replace them: the new restaurant sets
    // the day star back to 3.
    for (auto [value, number] : that.career) *value = number;
    play.frames(5);
    EXPECT_EQ(GTpositivebuzzvar, that.positive) << that.name;
    EXPECT_EQ(GTnegativebuzzvar, that.negative) << that.name;
    EXPECT_EQ(GTflexpositivevar, that.flex_positive) << that.name;
    EXPECT_EQ(GTflexnegativevar, that.flex_negative) << that.name;
  }
}

TEST(Forecast, CountsEveryBoosterAndDetractor) {
  const Play play;
  Grestaurantstarvar = 4;
  for (const Food& food : foods) {
    GT_AMslot1var = food.number;
    // Foods without a rot counter have a null pointer here. The others are made rotten, so that
    // this property is counted as well.
    if (food.menu_rot) *food.menu_rot = 2;
    // Called directly, without a room or a frame. The one slot is filled anew for each food, so
    // each of its properties must count exactly 1.
    count_properties();
    for (Property property : food.properties)
      EXPECT_EQ(count_of(property), 1) << "number " << int(property) << " of " << food.name;
  }
}

TEST(Forecast, FlashesWhenTheExpectedBuzzChanges) {
  Manager play;
  play.frames(20);
  // Forgets the sounds made while the room opened, so that only the flash is counted.
  play.forget();
  GT_AMslot1var = food::beer;  // -5
  play.frames(5);
  EXPECT_EQ(play.heard(buzzchangeSND), 1);
  EXPECT_GT(play.menu().Lalphayellowvar, 0);
  // Beer goes and wine comes before the next frame. The sum is -5 both before and after, so the
  // sound must not be heard a second time.
  GT_AMslot1var = food::lasagna;  // back to 0
  GT_AMslot2var = food::wine;     // and -5 again
  play.frames(5);
  EXPECT_EQ(play.heard(buzzchangeSND), 1);
}

TEST(Forecast, CountsDownToTheLastDigitOnItsPage) {
  Manager play;
  GDdaystarvar = 4;
  Gbuzzvar = 57;
  play.frames(5);
  play.taps(AMdailybuzzS);
  play.frames(10);
  // The count stops at the last digit, 7 of 57, while the number that is drawn stays whole.
  EXPECT_EQ(play.menu().LTbuzzvar, 7);
  EXPECT_EQ(play.menu().LTbuzzdrawvar, 57);
}
}  // namespace
