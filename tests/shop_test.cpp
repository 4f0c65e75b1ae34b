// What the shop offers: foods, their upgrades, and equipment.
#include <gtest/gtest.h>

#include "core/equipment.h"
#include "core/foods.h"
#include "core/values/foods.h"
#include "play.h"

namespace {
// The number must be in the food table, as the pointer is followed as it comes.
const Food& the(int number) { return *find_food(number); }

std::vector<int> numbers(const std::vector<const Food*>& foods) {
  std::vector<int> numbers;
  for (auto* food : foods) numbers.push_back(food->number);
  return numbers;
}
}  // namespace

TEST(Shop, OffersAnUpgradeFromItsStarAndDayOn) {
  const struct {
    int food;
    double star;
    int day, level;
    bool offered;
  } cases[] = {
      {4, 0, 1, 1, false},     {4, 0, 2, 1, true},     {7, 1, 1, 1, true},        {7, 1, 1, 2, false},
      {7, 1, 2, 2, true},      {20, 0, 17, 1, false},  {20, 0, 18, 1, true},      {20, 3, 15, 4, false},
      {20, 3, 16, 4, true},    {20, 4, 1, 4, true},    {1005, 1, 99, 1, false},   {1005, 2, 1, 1, true},
      {1005, 2, 10, 2, false}, {1005, 2, 11, 2, true}, {1001, 2, 10, 1, false},   {1001, 4, 1, 3, true},
      {1001, 4, 30, 4, false}, {1001, 5, 1, 4, true},  {1002, 6, 1, 4, false},    {1010, 4, 1, 3, false},
      {2, 6, 9, 1, false},     {4, 1e300, 1, 1, true}, {4, -1e300, 99, 1, false},
  };
  Play play;
  // One Play serves all cases, so each case sets all three inputs again. Once the star is passed
  // the day no longer counts: food 20 at level 4 waits for day 16 at star 3, but is offered on day
  // 1 at star 4. The stars of 1e300 and -1e300 check that the comparison holds far outside the
  // range of an int.
  for (const auto& c : cases) {
    Grestaurantstarvar = c.star;
    GDdaystarvar = c.day;
    the(c.food).star_level = c.level;
    EXPECT_EQ(is_upgrade_offered(the(c.food)), c.offered)
        << the(c.food).name << " level " << c.level << ", star " << c.star << " day " << c.day;
  }
}

TEST(Shop, SellsOnlyWhatCanBeShownAndServed) {
  constexpr std::size_t places_on_a_page = 20, stars_of_a_card = 5, markers_on_a_picture = 9;
  for (Tab tab : {Tab::standard, Tab::specialty}) {
    const auto sold = foods_for_sale(tab, 0);
    // The message is built on failure alone, when more than 20 foods are sold, so back() has
    // something to return.
    EXPECT_LE(sold.size(), places_on_a_page) << sold.back()->name << " lies below the page";
    for (const Food* food : sold) {
      EXPECT_TRUE(find_kind(food->station)) << "no page in src/foods/ makes " << food->name;
      EXPECT_LE(food->levels.size(), stars_of_a_card) << food->name;
      EXPECT_LE(food->properties.size(), markers_on_a_picture) << food->name;
      // Fails both ways: for the property without a menu_rot and for a menu_rot without the
      // property.
      EXPECT_EQ(food->has(Property::menu_rot), food->menu_rot != nullptr) << food->name;
    }
  }
}

TEST(Shop, SaysWhyAFoodIsNotForSale) {
  Play play;
  EXPECT_EQ(sale_of(the(food::hash_browns)), Sale::needs_one_star);
  EXPECT_EQ(sale_of(the(food::sushi)), Sale::needs_two_stars);
  EXPECT_EQ(sale_of(the(food::nachos)), Sale::needs_grill);
  EXPECT_EQ(sale_of(the(food::corn_dog)), Sale::open);
  // Reasons come in turn: with the star reached, hash browns lack the fryer next. The same two
  // stars turn the corn dog from open to refused.
  Grestaurantstarvar = 2;
  EXPECT_EQ(sale_of(the(food::hash_browns)), Sale::needs_fryer);
  EXPECT_EQ(sale_of(the(food::corn_dog)), Sale::refused);
  GEQdeepfryervar = 1;
  EXPECT_EQ(sale_of(the(food::hash_browns)), Sale::open);
  // Owning comes before refusal, for the star is still 2 here.
  GAM2corndogvar = 1;
  EXPECT_EQ(sale_of(the(food::corn_dog)), Sale::owned);
}

TEST(Shop, SortsTheStandardFoodsByPriceAndByEquipment) {
  EXPECT_EQ(numbers(foods_for_sale(Tab::standard, 1)),
            (std::vector{2, 3, 1, 12, 11, 5, 9, 7, 20, 4, 6, 15, 8, 10, 18, 13, 17, 14, 19, 16}));
  // By equipment the numbers climb within each run: 2 to 19, then 1 to 18, then 15 and 20.
  EXPECT_EQ(numbers(foods_for_sale(Tab::standard, 2)),
            (std::vector{2, 3, 4, 6, 8, 9, 10, 12, 13, 14, 16, 17, 19, 1, 5, 7, 11, 18, 15, 20}));
  EXPECT_EQ(numbers(foods_for_sale(Tab::specialty, 1)),
            (std::vector{1003, 1004, 1005, 1006, 1001, 1002, 1007, 1008, 1009, 1010}));
}

TEST(Shop, PutsEquipmentOnSaleOnItsDay) {
  Play play;
  GDdaystarvar = 13;
  put_equipment_on_sale();
  EXPECT_EQ(GEQtoiletvar, -1);
  EXPECT_EQ(GEQspamfiltervar, -2);  // that one is for day 13 at one star
  // A value of 1 must survive a second call on the same day, or a toilet already there would go on
  // sale again.
  GEQtoiletvar = 1;
  put_equipment_on_sale();
  EXPECT_EQ(GEQtoiletvar, 1);
}
