/*
 * Keeps the shop's equipment in one table whose rows refer straight to the career values, so
 * buying, selling and asking for an item all work on the saved state. An item goes from -2 to -1
 * when its day comes, and install then gives it a value above -1. The rows carry the side effects
 * of a purchase, and install applies them.
 */
#include "core/equipment.h"

#include "core/restaurant_look.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"

// clang-format off
const std::array<Equipment, 17> equipment = {{
    {1, 1, "Grill Station",               ICONEgrillS,    GEQgrillvar,         650,  0, 0, {.checklist = &checklist::cookers}},
    {1, 2, "Deep Fryer Station",          ICONEdeepfryS,  GEQdeepfryervar,     500,  0, 0, {.checklist = &checklist::cookers}},
    {1, 3, "Stove Station",               ICONEstoveS,    GEQstovevar,         650,  0, 0, {.checklist = &checklist::cookers}},
    {1, 4, "Tip Trays",                   ICONEalltipsS,  GEQtipjarvar,        50,   0, 2},
    {1, 5, "Table Snacks",                ICONEallbreadS, GEQtablesnackvar,    100,  0, 4, {.patience = 90}},
    {2, 1, "The Daily Special",           ICONEdailyspS,  Gdailyspecialvar,    1000, 1, 9, {.switched_on = 2}},
    {2, 2, "\"To Go\" Carryout Service",  ICONEcarryoutS, GEQcarryoutvar,      1800, 1, 4},
    {2, 3, "Commercial Toilet",           ICONEtoiletS,   GEQtoiletvar,        500,  0, 13, {.chore = &Gdisposalstarvar}},
    {2, 4, "Dishwasher",                  ICONEsinkS,     GEQdishwashervar,    800,  0, 6, {.chore = &Gdishesstarvar}},
    {2, 5, "Garbage Service",             ICONEgarbageS,  GEQgarbagevar,       750,  0, 8, {.chore = &Gtrashstarvar}},
    {3, 1, "Rat Pesticide",               ICONEratsS,     GEQrathotelvar,      800,  0, 9},
    {3, 2, "Air Conditioning",            ICONEairS,      GEQairconditionvar,  600,  0, 10, {.patience = 90}},
    {3, 3, "Gun Control",                 ICONEgunS,      GEQweaponvar,        500,  0, 14},
    {3, 4, "Display Menus",               ICONEmenu2S,    GEQfunmenusvar,      150,  1, 17, {.patience = 60}},
    {3, 5, "Mail Filter",                 ICONEmailspamS, GEQspamfiltervar,    500,  1, 13, {.switched_on = 1}},
    {4, 1, "ED Certification",            ICONEcertifyS,  GEQedcertifyvar,     1200, 0, 17},
    {4, 2, "Mysterious Ticket",           ICONEmysteryS,  GEQmysteryticketvar, 2000, 4, 11},
}};
// clang-format on

const Equipment* find_equipment(double page, int row) {
  for (const Equipment& item : equipment)
    if (item.page == page && item.row == row) return &item;
  return nullptr;
}

// A switch that is off holds 0 and still counts as bought. The toilet also counts once its chore
// level is 3, even if its own value was never raised.
bool Equipment::is_bought() const {
  const bool flushes_by_itself = &value == &GEQtoiletvar && Gdisposalstarvar == 3;
  return value > -1 || flushes_by_itself;
}

// A ticket adds to the stock and leaves its own value alone, so it stays on sale. Tip trays take
// their level from the star: 1 below two stars, 2 from two to four, 3 from five on. The items are
// told apart by the address of the value they refer to.
void install(const Equipment& item) {
  if (item.is_ticket()) Gmysteryticketsvar += 1;
  else if (&item.value == &GEQtipjarvar) item.value = Grestaurantstarvar < 2 ? 1 : Grestaurantstarvar < 5 ? 2 : 3;
  else item.value = item.is_switch() ? item.more.switched_on : 1;

  if (item.more.checklist) *item.more.checklist += 1;
  // Only level 1 is raised, so a chore already at 3 isn't pulled back to 2.
  if (item.more.chore && *item.more.chore == 1) *item.more.chore = 2;
  // Added on each call, so installing the same item twice would lengthen the wait twice.
  Gcustomerwaitvar += item.more.patience;
  if (&item.value == &GEQtablesnackvar) apply_restaurant_look();
}

// Star and day must match exactly, so this has to run on each day: the pesticide comes at star 0
// on day 9 and a skipped day would leave it at -2. The test for -2 keeps bought items from going
// back on sale.
void put_equipment_on_sale() {
  for (const Equipment& item : equipment)
    if (item.value == -2 && item.star == Grestaurantstarvar && item.day == GDdaystarvar) item.value = -1;
}
