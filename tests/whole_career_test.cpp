// A whole career, by taps alone, that agrees with its books.
#include "owner.h"

TEST(Career, LeadsToSixStarsAndAgreesWithItsBooks) {
  Owner owner;
  owner.begins_career();
  // Ends with the sixth star; 160 days are the limit for a career that never gets there.
  for (int day = 1; day <= 160 && Grestaurantstarvar < 6; ++day) {
    SCOPED_TRACE("day " + std::to_string(day));
    owner.lives_a_day();
    // The number of the day to come, so it reads 2 after the first day.
    ASSERT_EQ(GDdaytotalvar, day + 1);
    if (testing::Test::HasFailure()) break;
  }
  EXPECT_EQ(Grestaurantstarvar, 6);
  for (const int mail : {mail::bet_won, mail::vip_delighted, mail::farewell(1), mail::farewell(2), mail::farewell(3),
                         mail::farewell(4), mail::farewell(5), mail::farewell(6), mail::everybody_dated})
    EXPECT_TRUE(owner.read.contains(mail)) << "nobody wrote: " << find_letter(mail)->subject;

  // Remembered before the game is ended, to compare with what the loaded slot brings back.
  const double first_food = GT_AMslot1var;
  owner.goes_back();  // saves and ends the game
  owner.until(game_ended);
  end_game(false);
  owner.opens_slot();
  owner.comes_home();
  owner.checks_the_books();
  EXPECT_EQ(GT_AMslot1var, first_food);
}
