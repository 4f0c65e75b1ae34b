/*
 * Tells the platform's service what the career has earned. On creation a logged-in player gets an
 * alarm of 20; alarm0 then walks the table, tests each condition against the career values and
 * posts those that hold. It marks a remembered achievement but doesn't consult the mark, so a
 * condition that still holds is posted again on the next run. The number of orders served goes to
 * its board last.
 */
#include "core/achievements.h"

#include <string>

#include "core/values/foods.h"
#include "core/values/mail.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "engine/device.h"

namespace {
const Known<gamecentercheckO> known{"gamecentercheckO"};

struct Achievement {
  int number;
  bool (*earned)();
  // Null for numbers 11 to 22, which are posted without leaving a mark.
  double* posted = nullptr;  // the career remembers some of them
};

bool completed_every_date() {
  for (int date = 1; date <= 6; ++date)
    if (GEMdate(date) != 1) return false;
  return true;
}

// The numbers of the achievements and of the values that remember them don't run alike.
const Achievement achievements[] = {
    {1, [] { return Grestaurantstarvar == 1; }, &posted::one_star},
    {2, [] { return Grestaurantstarvar == 2; }, &posted::two_stars},
    {3, [] { return Grestaurantstarvar == 3; }, &posted::three_stars},
    {4, [] { return Grestaurantstarvar == 4; }, &posted::four_stars},
    {5, [] { return Grestaurantstarvar == 5; }, &posted::five_stars},
    {6, [] { return Grestaurantstarvar == 6; }, &posted::six_stars},
    {10, [] { return progress::funded_everything == 1; }, &posted::sizzling_investor},  // Sizzling Investor
    {9, [] { return progress::dated_everybody == 1; }, &posted::love_chef},             // The Love Chef, remembered
    {9, completed_every_date, &posted::love_chef},                                      // The Love Chef
    {7, [] { return checklist::challenges > 6; }, &posted::all_challenges},
    {8, [] { return checklist::festivals > 6; }, &posted::all_festivals},

    {11, [] { return Gnumberservedvar > 1000; }},
    {12, [] { return Gnumberservedvar > 2500; }},
    {13, [] { return Gnumberservedvar > 5000; }},
    {14, [] { return Gnumberservedvar > 7500; }},
    {15, [] { return Gnumberservedvar > 10000; }},
    {16, [] { return Gnumberservedvar > 15000; }},
    {17, [] { return Gnumberservedvar > 20000; }},

    {18,
     [] {
       // The sum has to pass 1499: 900 + 600 is enough, 900 + 599 isn't. One value alone may reach
       // it while the others stay at 0.
       return GTRK_CDOG2var + GTRK_FCHK5var + GTRK_POTO10var + GTRK_CHKN14var + GTRK_BUGR18var + GTRK_STKE19var > 1499;
     }},
    {19,
     [] {
       return GTRK_PRZL3var + GTRK_NCHO11var + GTRK_LSGA12var + GTRK_PSTA15var + GTRK_PZZA17var + GTRK_ENCH1010var +
                  GTRK_SOPA1var >
              1499;
     }},
    {20, [] { return GTRK_KBOB1009var + GTRK_BFOS1008var + GTRK_SUSHI1001var + GTRK_RICE1002var > 1499; }},
    {21, [] { return GTRK_FISH13var + GTRK_SUSHI1001var + GTRK_LOBS1007var > 1499; }},
    {22, [] { return GTRK_BEER4var + GTRK_WINE16var + GTRK_COFE1003var + GTRK_SODA6var > 1499; }},
};

// Shares its numbering with the achievements, as id_of makes pelmora.23 of it. A new achievement
// must not take this number.
constexpr int orders_board = 23;

std::string id_of(int number) { return "pelmora." + std::to_string(number); }
}  // namespace

void gamecentercheckO::created() {
  if (services().login_status() == 1) alarm[0] = 20;
}

void gamecentercheckO::alarm0() {
  if (services().login_status() == 1)
    for (const auto& achievement : achievements) {
      // An earned entry that finds the service unavailable is skipped before its mark is set, and
      // the next run tests it again.
      if (!achievement.earned() || !services().available()) continue;
      services().post_achievement(id_of(achievement.number), 100);
      if (achievement.posted) *achievement.posted = 1;
      // The row is recognised by the address of its function, so the table must name
      // completed_every_date itself and not wrap it in a lambda. Once this is set, the remembered
      // row posts number 9 on later runs even if a date no longer reads 1.
      if (achievement.earned == completed_every_date) progress::dated_everybody = 1;
    }
  if (services().available()) services().post_score(id_of(orders_board), Gnumberservedvar);
}
