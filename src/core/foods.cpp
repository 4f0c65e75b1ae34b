/*
 * Holds the table of foods and answers what the shop, the upgrades and the active menu ask about
 * it. An entry keeps its fixed facts itself but refers to career values for its star level,
 * ownership and days of rot, so most answers follow the career without any refresh. The stations
 * of the menu slots and the property counts are different: they are written to global values and
 * stay as they are until their functions run again. Numbers stored in the slots lead back to
 * entries through find_food.
 */
#include "core/foods.h"

#include <limits>

#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "engine/numbers.h"

using enum Property;

// A day limit too large to be passed in play, which keeps the additional level of a star shut.
// Coffee has it at one star with `ahead` 0: the bound in is_upgrade_offered is 1 + 0 + 0 = 1, so a
// coffee at level 1 gets no offer however long the restaurant stays there. At two stars the limit
// is the 0 that fills the rest of `days`, and from day 1 the bound is 2 + 0 + 1 = 3.
constexpr int never = std::numeric_limits<int>::max();

// clang-format off
static const Food table[] = {
    {.number = food::sopapillas, .name = "Sopapillas", .station = station::sopapillas, .picture = ICONsopapillasS,
     .star_level = Gsopapillasstarvar, .ownership = GAM1sopapillasvar, .menu_rot = &G_MR_1sopapillasvar,
     .track_record = GTRK_SOPA1var, .announced_level = &EMAIL_SOPA1var,
     .price = 500, .needs = Cooker::fryer, .levels = {{5}},
     .properties = {catering, rainy_companion, late_night_chow, simply_food, green_tech, afternoon_delight,
                    unappreciated, fatty_mcfats, menu_rot}},

    {.number = food::corn_dog, .name = "Corn Dog", .station = station::corn_dog, .picture = ICONcorndogS, .grey_picture = ICONcorndoggreyS,
     .star_level = Gcorndogstarvar, .ownership = GAM2corndogvar, .menu_rot = &G_MR_2corndogvar,
     .track_record = GTRK_CDOG2var, .announced_level = &EMAIL_CDOG2var,
     .price = 350, .levels = {{4}},
     .properties = {catering, simply_food, afternoon_delight,
                    munchies, unappreciated, peasant_food, fatty_mcfats, morning_aroma, menu_rot}},

    {.number = food::pretzel, .name = "Pretzel", .station = station::pretzel, .picture = ICONpretzelS, .grey_picture = ICONpretzelgreyS,
     .star_level = Gpretzelstarvar, .ownership = GAM3pretzelvar, .menu_rot = &G_MR_3pretzelvar,
     .track_record = GTRK_PRZL3var, .announced_level = &EMAIL_PRZL3var,
     .price = 350, .levels = {{4}},
     .properties = {catering, simply_food, afternoon_delight,
                    munchies, unappreciated, peasant_food, fatty_mcfats, morning_aroma, menu_rot}},

    {.number = food::beer, .name = "Cold Beer", .station = station::beer, .picture = ICONbeerS,
     .star_level = Gbeerstarvar, .ownership = GAM4beervar,
     .track_record = GTRK_BEER4var, .announced_level = &EMAIL_BEER4var,
     .price = 1000, .days = {1},
     .levels = {{5},
                {8, 600, "better quality ingredients."}},
     .properties = {simply_food, late_night_chow, staple_food, green_tech, catering,
                    work_liquor}},

    {.number = food::fried_chicken, .name = "Fried Chicken", .station = station::fried_chicken, .picture = ICONfriedchkS,
     .star_level = Gfriedchickenstarvar, .ownership = GAM5friedchickenvar, .menu_rot = &G_MR_5friedchickenvar,
     .track_record = GTRK_FCHK5var, .announced_level = &EMAIL_FCHK5var,
     .price = 750, .needs = Cooker::fryer, .days = {2},
     .levels = {{5},
                {8, 500, "better quality ingredients."}},
     .properties = {catering, late_night_chow, simply_food, to_go, green_tech, afternoon_delight,
                    unappreciated, fatty_mcfats, menu_rot}},

    {.number = food::soda, .name = "Soda Fountain", .station = station::soda, .picture = ICONsodaS,
     .star_level = Gsodastarvar, .ownership = GAM6sodavar,
     .track_record = GTRK_SODA6var, .announced_level = &EMAIL_SODA6var,
     .price = 1000, .days = {3},
     .levels = {{5},
                {8, 500, "new ingredients & recipe cards."}},
     .properties = {catering, to_go, staple_food,
                    unappreciated, fatty_mcfats, trashy_food}},

    {.number = food::fries, .name = "French Fries", .station = station::fries, .picture = ICONfriesS,
     .star_level = Gfriesstarvar, .ownership = GAM7friesvar, .menu_rot = &G_MR_7friesvar,
     .track_record = GTRK_FRYS7var, .announced_level = &EMAIL_FRYS7var,
     .price = 800, .needs = Cooker::fryer, .days = {4, 1},
     .levels = {{5},
                {8, 600, "Thick Cut Fries, new ingredients &#recipe cards."},
                {10, 800, "Sweet Potato Fries, new ingredients#& recipe cards."}},
     .properties = {catering, late_night_chow, simply_food, green_tech,
                    munchies, unappreciated, fatty_mcfats, morning_aroma, menu_rot}},

    {.number = food::salad, .name = "Salad", .station = station::salad, .picture = ICONsaladS,
     .star_level = Gsaladstarvar, .ownership = GAM8saladvar,
     .track_record = GTRK_SLAD8var, .announced_level = &EMAIL_SLAD8var,
     .price = 1200, .days = {5, 2},
     .levels = {{8},
                {10, 900, "new ingredients & six new recipes."},
                {12, 1000, "new ingredients & six new recipes."}},
     .properties = {to_go, health_nuts, staple_food, afternoon_delight,
                    trashy_food, plate_spinner}},

    {.number = food::ice_cream, .name = "Ice Cream", .station = station::ice_cream, .picture = ICONicecreamS,
     .star_level = Gicecreamstarvar, .ownership = GAM9icecreamvar,
     .track_record = GTRK_ICRM9var, .announced_level = &EMAIL_ICRM9var,
     .price = 750, .days = {6, 3},
     .levels = {{4},
                {6, 750, "Mint Choc. Chip, new ingredients & six#new recipes."},
                {8, 800, "Butter Pecan, new ingredients & six#new recipes."}},
     .properties = {rainy_companion, catering, staple_food,
                    munchies, unappreciated, fatty_mcfats, plate_spinner}},

    {.number = food::baked_potato, .name = "Baked Potato", .station = station::baked_potato, .picture = ICONbakedpotatoS,
     .star_level = Gbakedpotatostarvar, .ownership = GAM10bakedpotatovar, .menu_rot = &G_MR_10bakedpotatovar,
     .track_record = GTRK_POTO10var, .announced_level = &EMAIL_POTO10var,
     .price = 1200, .days = {7, 4, 1},
     .levels = {{6},
                {8, 700, "new ingredients & four new recipes."},
                {10, 800, "new ingredients & four new recipes."},
                {12, 1000, "new ingredients & six new recipes."}},
     .properties = {big_tipper, rainy_companion,
                    slow_cooker, fatty_mcfats, trashy_food, menu_rot}},

    {.number = food::nachos, .name = "Nachos", .station = station::nachos, .picture = ICONnachosS,
     .star_level = Gnachosstarvar, .ownership = GAM11nachosvar, .menu_rot = &G_MR_11nachosvar,
     .track_record = GTRK_NCHO11var, .announced_level = &EMAIL_NCHO11var,
     .price = 600, .needs = Cooker::grill, .days = {8, 5, 2},
     .levels = {{4},
                {6, 600, "new ingredients & six new recipes."},
                {8, 900, "new ingredients & four new recipes."},
                {12, 1000, "new ingredients & ten new recipes."}},
     .properties = {catering, late_night_chow, vip_allure, afternoon_delight,
                    fatty_mcfats, morning_aroma, plate_spinner, ah_rats, menu_rot}},

    {.number = food::lasagna, .name = "Lasagna", .station = station::lasagna, .picture = ICONlasangaS,
     .star_level = Glasagnastarvar, .ownership = GAM12lasagnavar, .menu_rot = &G_MR_12lasagnavar,
     .track_record = GTRK_LSGA12var, .announced_level = &EMAIL_LSGA12var,
     .price = 500, .days = {9, 6, 4},
     .levels = {{8},
                {12, 500, "new ingredients & a new recipe."},
                {15, 600, "new ingredients & a new recipe."},
                {20, 700, "new ingredients & a new recipe."}},
     .properties = {big_tipper, catering, competition,
                    slow_cooker, complex_bits, fatty_mcfats, trashy_food, plate_spinner, menu_rot}},

    {.number = food::fish, .name = "Fresh Fish", .station = station::fish, .picture = ICONfishS,
     .star_level = Gfishstarvar, .ownership = GAM13fishvar, .menu_rot = &G_MR_13fishvar,
     .track_record = GTRK_FISH13var, .announced_level = &EMAIL_FISH13var,
     .price = 1500, .days = {10, 7, 5},
     .levels = {{6},
                {12, 1500, "Long Body Brown Raccuda fish."},
                {15, 1500, "new ingredient & a new recipe."},
                {20, 2000, "Rainbow Gruza fish."}},
     .properties = {big_tipper, rainy_companion, health_nuts, vip_allure,
                    morning_aroma, trashy_food, ah_rats, menu_rot}},

    {.number = food::chicken_breast, .name = "Chicken Breast", .station = station::chicken_breast, .picture = ICONchickenS,
     .star_level = Gchickenbreaststarvar, .ownership = GAM14chickenbreastvar, .menu_rot = &G_MR_14chickenbreastvar,
     .track_record = GTRK_CHKN14var, .announced_level = &EMAIL_CHKN14var,
     .price = 1800, .days = {10, 7, 6},
     .levels = {{6},
                {10, 1800, "higher quality chicken."},
                {15, 1800, "higher quality chicken."},
                {20, 1800, "higher quality chicken."}},
     .properties = {health_nuts, simply_food, to_go, vip_allure,
                    plate_spinner, menu_rot}},

    {.number = food::pasta, .name = "Pasta", .station = station::pasta, .picture = ICONpastaS,
     .star_level = Gpastastarvar, .ownership = GAM15pastavar, .menu_rot = &G_MR_15pastavar,
     .track_record = GTRK_PSTA15var, .announced_level = &EMAIL_PSTA15var,
     .price = 1000, .needs = Cooker::stove, .days = {11, 9, 7},
     .levels = {{8},
                {12, 1000, "new ingredients & six new recipes."},
                {14, 1100, "new ingredients & four new recipes."},
                {16, 1200, "new ingredients & four new recipes."}},
     .properties = {big_tipper, competition, to_go, vip_allure,
                    trashy_food, plate_spinner, menu_rot}},

    {.number = food::wine, .name = "Wine", .station = station::wine, .picture = ICONwineS,
     .star_level = Gwinestarvar, .ownership = GAM16winevar,
     .track_record = GTRK_WINE16var, .announced_level = &EMAIL_WINE16var,
     .price = 2500, .days = {12, 10, 8, 1},
     .levels = {{8},
                {15, 1800, "+$15 Bottle: Cazu Marzu Wine"},
                {25, 2000, "+$25 Bottle: Serpent Beard Wine"},
                {40, 2500, "+$40 Bottle: Elk Wine"},
                {60, 3500, "+$60 Bottle: Deckard Vineyard Wine"}},
     .properties = {health_nuts, rainy_companion, staple_food, simply_food, green_tech,
                    work_liquor}},

    {.number = food::pizza, .name = "Pizza", .station = station::pizza, .picture = ICONpizzaS,
     .star_level = Gpizzastarvar, .ownership = GAM17pizzavar, .menu_rot = &G_MR_17pizzavar,
     .track_record = GTRK_PZZA17var, .announced_level = &EMAIL_PZZA17var,
     .price = 1600, .days = {13, 11, 9, 4},
     .levels = {{6},
                {8, 1000, "new ingredients & four new recipes."},
                {12, 1200, "new ingredients & six new recipes."},
                {15, 1500, "new ingredients & four new recipes."},
                {25, 2000, "new ingredients & ten new recipes."}},
     .properties = {big_tipper, catering, late_night_chow, competition, to_go, vip_allure,
                    fatty_mcfats, ah_rats, menu_rot}},

    {.number = food::burger, .name = "Burger", .station = station::burger, .picture = ICONburgerS,
     .star_level = Gburgerstarvar, .ownership = GAM18burgervar, .menu_rot = &G_MR_18burgervar,
     .track_record = GTRK_BUGR18var, .announced_level = &EMAIL_BUGR18var,
     .price = 1200, .needs = Cooker::grill, .days = {14, 12, 12, 7},
     .levels = {{5},
                {8, 1000, "new ingredients & six new recipes."},
                {12, 1200, "new ingredients & six new recipes."},
                {18, 1500, "new ingredients & six new recipes."},
                {25, 2000, "new ingredients & ten new recipes."}},
     .properties = {big_tipper, catering, competition, to_go, vip_allure,
                    fatty_mcfats, trashy_food, ah_rats, menu_rot}},

    {.number = food::steak, .name = "Steak", .station = station::steak, .picture = ICONsteakS,
     .star_level = Gsteakstarvar, .ownership = GAM19steakvar, .menu_rot = &G_MR_19steakvar,
     .track_record = GTRK_STKE19var, .announced_level = &EMAIL_STKE19var,
     .price = 2200, .days = {16, 14, 14, 13},
     .levels = {{10},
                {15, 2000, "new ingredients & two new recipes."},
                {20, 2100, "new ingredients & two new recipes."},
                {30, 2500, "new ingredients & two new recipes."},
                {40, 3500, "new ingredients & two new recipes."}},
     .properties = {big_tipper, health_nuts, competition, vip_allure,
                    slow_cooker, plate_spinner, menu_rot}},

    {.number = food::soup, .name = "Soups", .station = station::soup, .picture = ICONsoupS,
     .star_level = Gsoupstarvar, .ownership = GAM20soupvar,
     .track_record = GTRK_SOUP20var, .announced_level = &EMAIL_SOUP20var,
     .price = 800, .needs = Cooker::stove, .days = {17, 17, 17, 15},
     .levels = {{8},
                {15, 800, "new ingredients & two new recipes."},
                {20, 1200, "new ingredients & two new recipes."},
                {30, 1500, "new ingredients & two new recipes."},
                {40, 1500, "new ingredients & three new recipes."}},
     .properties = {rainy_companion, big_tipper, staple_food, health_nuts, vip_allure,
                    slow_cooker, complex_bits, trashy_food, plate_spinner}},

    {.number = food::sushi, .name = "Sushi", .station = station::sushi, .picture = ICONsushiS,
     .star_level = Gsushistarvar, .ownership = GAM1001sushivar, .menu_rot = &G_MR_1001sushivar,
     .track_record = GTRK_SUSHI1001var,
     .price = 1800, .stars = 2, .ahead = -1, .days = {0, 0, 10},
     .levels = {{5},
                {8, 1000, "Salmon Sushi & seven new recipes."},
                {10, 1100, "Mackerel Sushi & six new recipes."},
                {15, 1200, "Yellowtail Sushi & six new recipes."},
                {20, 1500, "Unagi Sushi & nine new recipes."}},
     .properties = {health_nuts, big_tipper, rainy_companion, afternoon_delight,
                    perfection, trashy_food, menu_rot}},

    {.number = food::fried_rice, .name = "Fried Rice", .station = station::fried_rice, .picture = ICONfriedriceS,
     .star_level = Gfriedricestarvar, .ownership = GAM1002friedricevar, .menu_rot = &G_MR_1002friedricevar,
     .track_record = GTRK_RICE1002var,
     .price = 1200, .stars = 2, .ahead = -1, .days = {0, 0, 10},
     .levels = {{6},
                {8, 800, "new ingredients & four new recipes."},
                {12, 850, "new ingredients & five new recipes."},
                {15, 900, "new ingredients & seven new recipes."}},
     .properties = {late_night_chow, to_go, afternoon_delight,
                    fast_cooker, fatty_mcfats, unappreciated, plate_spinner, menu_rot}},

    {.number = food::coffee, .name = "Coffee", .station = station::coffee, .picture = ICONcoffeeS,
     .star_level = Gcoffeestarvar, .ownership = GAM1003coffeevar, .track_record = GTRK_COFE1003var,
     .price = 700, .stars = 1, .ahead = 0, .days = {0, never},
     .levels = {{3},
                {6, 500, "better quality ingredients."}},
     .properties = {to_go, rainy_companion, staple_food, breakfast,
                    munchies}},

    {.number = food::hash_browns, .name = "Hash Browns", .station = station::hash_browns, .picture = ICONhashbrownsS,
     .star_level = Ghashbrownsstarvar, .ownership = GAM1004hashbrownsvar, .menu_rot = &G_MR_1004hashbrownsvar,
     .track_record = GTRK_HASH1004var,
     .price = 750, .needs = Cooker::fryer, .stars = 1, .ahead = 0, .days = {0, never},
     .levels = {{4},
                {6, 600, "better quality ingredients."}},
     .properties = {green_tech, breakfast,
                    fast_cooker, fatty_mcfats, munchies, unappreciated, menu_rot}},

    {.number = food::breakfast_sandwich, .name = "Breakfast Sandwich", .station = station::breakfast_sandwich, .picture = ICONbreaksandS,
     .star_level = Gbsandwichstarvar, .ownership = GAM1005bsandwichvar, .menu_rot = &G_MR_1005bsandwichvar,
     .track_record = GTRK_BSND1005var,
     .price = 1000, .stars = 1, .ahead = 0, .days = {0, never, 10},
     .levels = {{4},
                {8, 750, "new ingredients & four new recipes.", "new ingredients, four recipe cards."},
                {12, 850, "new ingredients & five new recipes.", "new ingredients, five recipe cards."}},
     .properties = {simply_food, to_go, breakfast,
                    fatty_mcfats, unappreciated, trashy_food, menu_rot}},

    {.number = food::pancakes, .name = "Pancakes", .station = station::pancakes, .picture = ICONpancakesS,
     .star_level = Gpancakesstarvar, .ownership = GAM1006pancakesvar, .menu_rot = &G_MR_1006pancakesvar,
     .track_record = GTRK_PCKE1006var,
     .price = 900, .stars = 1, .ahead = 0, .days = {0, never, 10},
     .levels = {{4},
                {8, 800, "new ingredients & four new recipes.", "new ingredients, four recipe cards."},
                {12, 950, "new ingredients & five new recipes.", "new ingredients, five recipe cards."}},
     .properties = {late_night_chow, breakfast,
                    plate_spinner, fatty_mcfats, menu_rot}},

    {.number = food::lobster, .name = "Lobster", .station = station::lobster, .picture = ICONlobsterS,
     .star_level = Globsterstarvar, .ownership = GAM1007lobstervar, .menu_rot = &G_MR_1007lobstervar,
     .track_record = GTRK_LOBS1007var,
     .price = 2500, .stars = 2, .ahead = -1, .days = {0, 0, 10},
     .levels = {{10},
                {15, 2000, "new sauce."},
                {20, 2500, "new sauce."},
                {30, 2600, "better Lobster and new sauce."},
                {40, 3500, "new sauce."}},
     .properties = {health_nuts, big_tipper, rich_dish,
                    perfection, plate_spinner, slow_cooker, menu_rot}},

    {.number = food::bananas_foster, .name = "Banana Foster", .station = station::bananas_foster, .picture = ICONbananafS,
     .star_level = Gbananasfosterstarvar, .ownership = GAM1008bananasfostervar, .menu_rot = &G_MR_1008bananasfostervar,
     .track_record = GTRK_BFOS1008var,
     .price = 1400, .stars = 2, .ahead = -1, .days = {0, 0, 10},
     .levels = {{8},
                {12, 600, "better quality ingredients."},
                {18, 1100, "Rum & Flambe recipe."},
                {25, 1500, "better quality ingredients."}},
     .properties = {rainy_companion, big_tipper, rich_dish, afternoon_delight,
                    fast_cooker, fatty_mcfats, menu_rot}},

    {.number = food::kabob, .name = "Shish Kabob", .station = station::kabob, .picture = ICONshishkabobS,
     .star_level = Gkabobstarvar, .ownership = GAM1009kabobvar, .menu_rot = &G_MR_1009kabobvar,
     .track_record = GTRK_KBOB1009var,
     .price = 1900, .stars = 2, .ahead = -1, .days = {0, 0, 10},
     .levels = {{8},
                {12, 1500, "new ingredient and recipe cards."},
                {20, 1600, "new ingredient and recipe cards."},
                {25, 1800, "new ingredient and recipe cards."},
                {30, 2100, "new ingredients and recipe cards."}},
     .properties = {health_nuts, big_tipper, rich_dish, green_tech,
                    morning_aroma, complex_bits, menu_rot}},

    {.number = food::enchiladas, .name = "Stacked Enchiladas", .station = station::enchiladas, .picture = ICONenchiladaS,
     .star_level = Genchiladasstarvar, .ownership = GAM1010enchiladasvar, .menu_rot = &G_MR_1010enchiladasvar,
     .track_record = GTRK_ENCH1010var,
     .price = 1100, .stars = 2, .ahead = -1, .days = {0, 0, 10},
     .levels = {{6},
                {10, 600, "new ingredients & three new recipes."},
                {12, 700, "better ingredients & two new recipes."}},
     .properties = {late_night_chow, to_go,
                    trashy_food, plate_spinner, fatty_mcfats, ah_rats, menu_rot}},
};
// clang-format on
constinit const std::span<const Food> foods = table;

// The career value is a double and may lie outside the food's levels, so it is bounded before it
// is used as a level. A value of 0 counts as level 1, and the upper bound follows the length of
// `levels`, so a food that gains a level in the table needs no change here.
int level_of(const Food& food) { return within(food.star_level, 1, food.highest_level()); }

// The pointer leads into the static table, so it stays good while the program runs and must not be
// deleted. Callers have to check for null, because an empty slot is an ordinary input.
const Food* find_food(double number) {
  // Numbers jump from 20 to 1001, so they can't serve as indexes and the table is searched. The
  // comparison is exact: 18 finds the burger, 18.5 finds nothing.
  for (const Food& food : foods)
    if (food.number == number) return &food;
  return nullptr;
}

// Reads the equipment values of the career at each call. Only exactly 1 counts as bought.
bool is_bought(Cooker cooker) {
  // Each Cooker has its own case and there is no default, which lets a compiler warn when a new
  // one is added to the enum and forgotten here.
  switch (cooker) {
    case Cooker::none:
      return true;
    case Cooker::fryer:
      return GEQdeepfryervar == 1;
    case Cooker::grill:
      return GEQgrillvar == 1;
    case Cooker::stove:
      return GEQstovevar == 1;
  }
  // Reached only by a value that is none of the four enumerators.
  return false;
}

// Levels count from 1 while the vector counts from 0, so level 5 of the burger is levels[4], with
// a menu price of 25. Its level 6 is null, which is how is_upgrade_offered notices that a food is
// at its top.
const Level* Food::level(double number) const {
  // Compares instead of converting `number` to an index: zero, negative, fractional and too large
  // values simply match nothing, and no bad index can arise from them.
  for (int i = 0; i < highest_level(); ++i)
    if (i + 1 == number) return &levels[std::size_t(i)];
  return nullptr;
}

// Slots count from 1, which leaves 0 free to say that the food is on no slot; is_on_active_menu
// relies on that. If a food stood on two slots, the lower one would be returned.
int menu_slot_of(const Food& food) {
  for (int slot = 1; slot <= menu_slots; ++slot)
    if (GT_AMslot(slot) == food.number) return slot;
  return 0;
}

// Rewrites the station of each slot from the food number stored for it. Run it after the numbers
// change, or the slots go on pointing to the stations of the former foods.
void find_stations_of_active_menu() {
  for (int slot = 1; slot <= menu_slots; ++slot) {
    const Food* food = find_food(GT_AMslot(slot));
    // There are three outcomes. A known food sets its station and a 0 clears it, but a number that
    // is neither leaves the station of the slot as it was.
    if (food) GAMslot(slot) = food->station;
    else if (GT_AMslot(slot) == 0) GAMslot(slot) = station::none;
  }
}

// Returns a reference, so count_properties can reset and add through it. The index goes through
// buzz_number, which exchanges two properties: breakfast is 25 in the enum but is counted at 27,
// and fast_cooker is 27 but is counted at 25. Use this function rather than the enum value to
// reach a count.
double& count_of(Property property) { return GTBDfoodcount(buzz_number(property)); }

// Tells whether a property that the table lists for a food has an effect at present. Those without
// a condition of their own count for as long as the food is on the active menu.
static bool shows(const Food& food, Property property) {
  // The pointer is followed without a check, so a food that lists menu_rot in its properties must
  // also set its `menu_rot` pointer. The first day doesn't count yet: a value of 1 shows nothing,
  // 2 does.
  if (property == menu_rot) return *food.menu_rot > 1;
  // Both star conditions are strict: peasant food starts to count at three stars and a rich dish
  // at four.
  if (property == peasant_food) return Grestaurantstarvar > 2;
  if (property == rich_dish) return Grestaurantstarvar > 3;
  return true;
}

// Rebuilds the counts from nothing, reading the menu slots, the days of rot and the restaurant's
// stars. Call it after any of these change, since count_of only returns what was stored last. With
// a burger on its first day and a pizza on its third, menu_rot comes to 1, while big_tipper, which
// both have, comes to 2.
void count_properties() {
  // The counts are added to below, so they must all be cleared first. The loop needs the enum to
  // run without gaps from munchies to perfection; a property added after perfection would keep its
  // old count and grow with each call unless the end is moved. The exchange in buzz_number stays
  // within this range, so no count is skipped.
  for (int property = int(munchies); property <= int(perfection); ++property) count_of(Property(property)) = 0;
  // Goes through the foods and not through the slots, so a food counts once even if it stood on
  // two slots, and slots with an unknown number add nothing.
  for (const Food& food : foods)
    if (is_on_active_menu(food))
      for (Property property : food.properties) count_of(property) += shows(food, property);
}

// Compares the food's level with a bound made of the stars, the food's `ahead` and the days at
// this star. A higher star therefore opens levels at once, and waiting opens one more.
bool is_upgrade_offered(const Food& food) {
  // Bounded before the conversion, because a negative double can't be turned into an unsigned
  // index.
  const auto star = std::size_t(within(Grestaurantstarvar, 0, 6));
  // `days` covers only none to three stars. From four stars on the limit is 0, as it is for
  // entries that a food leaves out, so there the additional level opens as soon as the day count
  // is above 0.
  const int days = star < food.days.size() ? food.days[star] : 0;
  // The day must be past the limit, not just equal to it. A burger at one star has `ahead` 1 and a
  // limit of 12: on day 12 the bound is 1 + 1 + 0 = 2, on day 13 it is 3. A kabob at two stars has
  // `ahead` -1 and a limit of 10, so the bound is 1 up to day 10 and 2 from day 11, when its level
  // 2 is first offered.
  const double up_to = Grestaurantstarvar + food.ahead + (GDdaystarvar > days);
  // The bound is the highest level on offer, so the present level must be below it. The bound
  // knows nothing of how many levels a food has, hence the first test: sopapillas have one, and no
  // number of stars or days brings an offer.
  return food.level(food.star_level + 1) && food.star_level < up_to;
}

// Several answers can apply to a food and the first that fits is given, so the order of the tests
// is part of the result.
Sale sale_of(const Food& food) {
  // Ownership comes first: a corn dog bought early still answers as owned at two stars, where one
  // not yet bought is refused.
  if (food.is_owned()) return Sale::owned;
  if (food.is_refused()) return Sale::refused;
  // Stars are asked before equipment, so hash browns in a restaurant with no star and no fryer
  // answer that they need a star. Any requirement other than one star is reported as two, which
  // fits the table, where `stars` is 0, 1 or 2.
  if (Grestaurantstarvar < food.stars) return food.stars == 1 ? Sale::needs_one_star : Sale::needs_two_stars;
  if (is_bought(food.needs)) return Sale::open;
  // Cooker::none can't get here, because is_bought is true for it. The stove is what remains after
  // the other two, so a new Cooker needs a branch here as well as a case in is_bought.
  return food.needs == Cooker::fryer   ? Sale::needs_fryer
         : food.needs == Cooker::grill ? Sale::needs_grill
                                       : Sale::needs_stove;
}

// Gives the caller a list of its own, but the pointers in it lead into the table. Foods stay
// listed whether or not they can be bought; sale_of tells that for each.
std::vector<const Food*> foods_for_sale(Tab tab, int sort_order) {
  std::vector<const Food*> sorted;
  // One comparison serves both tabs: a food is kept when being a specialty agrees with the
  // specialty tab being asked for.
  for (const Food& food : foods)
    if (food.is_specialty() == (tab == Tab::specialty)) sorted.push_back(&food);
  // The sorts are stable, so foods that compare equal keep the order of the table. By stars,
  // coffee, hash browns, the breakfast sandwich and pancakes move ahead of sushi, though sushi
  // stands first in the table. By price, the corn dog stays before the pretzel, both at 350. By
  // equipment, the order is that of the Cooker enum, with foods that need nothing first. The
  // specialty tab ignores `sort_order`.
  if (tab == Tab::specialty) std::ranges::stable_sort(sorted, {}, &Food::stars);
  else if (sort_order == 1) std::ranges::stable_sort(sorted, {}, &Food::price);
  else if (sort_order == 2) std::ranges::stable_sort(sorted, {}, &Food::needs);
  // With a `sort_order` other than 1 or 2 the standard foods come here unsorted, in the order of
  // the table.
  return sorted;
}
