#include "core/foods.h"

// clang-format off
const std::array<Food, 30> foods = {{
    {1,    "Sopapillas",         "SOPA",  1, 76, Gsopapillasstarvar,    GAM1sopapillasvar,       &G_MR_1sopapillasvar,       GTRK_SOPA1var,     &EMAIL_SOPA1var},
    {2,    "Corn Dog",           "CDOG",  1, 79, Gcorndogstarvar,       GAM2corndogvar,          &G_MR_2corndogvar,          GTRK_CDOG2var,     &EMAIL_CDOG2var},
    {3,    "Pretzel",            "PRZL",  1, 80, Gpretzelstarvar,       GAM3pretzelvar,          &G_MR_3pretzelvar,          GTRK_PRZL3var,     &EMAIL_PRZL3var},
    {4,    "Cold Beer",          "BEER",  2, 75, Gbeerstarvar,          GAM4beervar,             nullptr,                    GTRK_BEER4var,     &EMAIL_BEER4var},
    {5,    "Fried Chicken",      "FCHK",  2, 78, Gfriedchickenstarvar,  GAM5friedchickenvar,     &G_MR_5friedchickenvar,     GTRK_FCHK5var,     &EMAIL_FCHK5var},
    {6,    "Soda Fountain",      "SODA",  2, 88, Gsodastarvar,          GAM6sodavar,             nullptr,                    GTRK_SODA6var,     &EMAIL_SODA6var},
    {7,    "French Fries",       "FRYS",  3, 77, Gfriesstarvar,         GAM7friesvar,            &G_MR_7friesvar,            GTRK_FRYS7var,     &EMAIL_FRYS7var},
    {8,    "Salad",              "SLAD",  3, 82, Gsaladstarvar,         GAM8saladvar,            nullptr,                    GTRK_SLAD8var,     &EMAIL_SLAD8var},
    {9,    "Ice Cream",          "ICRM",  3, 90, Gicecreamstarvar,      GAM9icecreamvar,         nullptr,                    GTRK_ICRM9var,     &EMAIL_ICRM9var},
    {10,   "Baked Potato",       "POTO",  4, 86, Gbakedpotatostarvar,   GAM10bakedpotatovar,     &G_MR_10bakedpotatovar,     GTRK_POTO10var,    &EMAIL_POTO10var},
    {11,   "Nachos",             "NCHO",  4, 74, Gnachosstarvar,        GAM11nachosvar,          &G_MR_11nachosvar,          GTRK_NCHO11var,    &EMAIL_NCHO11var},
    {12,   "Lasagna",            "LSGA",  4, 81, Glasagnastarvar,       GAM12lasagnavar,         &G_MR_12lasagnavar,         GTRK_LSGA12var,    &EMAIL_LSGA12var},
    {13,   "Fresh Fish",         "FISH",  4, 92, Gfishstarvar,          GAM13fishvar,            &G_MR_13fishvar,            GTRK_FISH13var,    &EMAIL_FISH13var},
    {14,   "Chicken Breast",     "CHKN",  4, 84, Gchickenbreaststarvar, GAM14chickenbreastvar,   &G_MR_14chickenbreastvar,   GTRK_CHKN14var,    &EMAIL_CHKN14var},
    {15,   "Pasta",              "PSTA",  4, 89, Gpastastarvar,         GAM15pastavar,           &G_MR_15pastavar,           GTRK_PSTA15var,    &EMAIL_PSTA15var},
    {16,   "Wine",               "WINE",  5, 87, Gwinestarvar,          GAM16winevar,            nullptr,                    GTRK_WINE16var,    &EMAIL_WINE16var},
    {17,   "Pizza",              "PZZA",  5, 85, Gpizzastarvar,         GAM17pizzavar,           &G_MR_17pizzavar,           GTRK_PZZA17var,    &EMAIL_PZZA17var},
    {18,   "Burger",             "BUGR",  5, 73, Gburgerstarvar,        GAM18burgervar,          &G_MR_18burgervar,          GTRK_BUGR18var,    &EMAIL_BUGR18var},
    {19,   "Steak",              "STKE",  5, 83, Gsteakstarvar,         GAM19steakvar,           &G_MR_19steakvar,           GTRK_STKE19var,    &EMAIL_STKE19var},
    {20,   "Soups",              "SOUP",  5, 91, Gsoupstarvar,          GAM20soupvar,            nullptr,                    GTRK_SOUP20var,    &EMAIL_SOUP20var},
    {1001, "Sushi",              "SUSHI", 5, 63, Gsushistarvar,         GAM1001sushivar,         &G_MR_1001sushivar,         GTRK_SUSHI1001var, nullptr},
    {1002, "Fried Rice",         "RICE",  4, 64, Gfriedricestarvar,     GAM1002friedricevar,     &G_MR_1002friedricevar,     GTRK_RICE1002var,  nullptr},
    {1003, "Coffee",             "COFE",  2, 65, Gcoffeestarvar,        GAM1003coffeevar,        nullptr,                    GTRK_COFE1003var,  nullptr},
    {1004, "Hash Browns",        "HASH",  2, 66, Ghashbrownsstarvar,    GAM1004hashbrownsvar,    &G_MR_1004hashbrownsvar,    GTRK_HASH1004var,  nullptr},
    {1005, "Breakfast Sandwich", "BSND",  3, 67, Gbsandwichstarvar,     GAM1005bsandwichvar,     &G_MR_1005bsandwichvar,     GTRK_BSND1005var,  nullptr},
    {1006, "Pancakes",           "PCKE",  3, 68, Gpancakesstarvar,      GAM1006pancakesvar,      &G_MR_1006pancakesvar,      GTRK_PCKE1006var,  nullptr},
    {1007, "Lobster",            "LOBS",  5, 71, Globsterstarvar,       GAM1007lobstervar,       &G_MR_1007lobstervar,       GTRK_LOBS1007var,  nullptr},
    {1008, "Banana Foster",      "BFOS",  4, 69, Gbananasfosterstarvar, GAM1008bananasfostervar, &G_MR_1008bananasfostervar, GTRK_BFOS1008var,  nullptr},
    {1009, "Shish Kabob",        "KBOB",  5, 72, Gkabobstarvar,         GAM1009kabobvar,         &G_MR_1009kabobvar,         GTRK_KBOB1009var,  nullptr},
    {1010, "Stacked Enchiladas", "ENCH",  3, 70, Genchiladasstarvar,    GAM1010enchiladasvar,    &G_MR_1010enchiladasvar,    GTRK_ENCH1010var,  nullptr},
}};
// clang-format on

const Food* find_food(double number) {
  for (const Food& food : foods)
    if (food.number == number) return &food;
  return nullptr;
}
