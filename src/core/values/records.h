// What was achieved: the checklist, the Extra Events, and the tallies of days and career.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/records.inc"
#undef VALUE

double& GCLchecklist(int line);
double& GSCcatering(int event);
double& GSCironcook(int event);
double& GSChungryfest(int event);
double& GEXextra(int number);
double& GT_GEXextra(int number);  // 1 to 20, 100 and 101

namespace today {  // of the current working day, or the last one
inline constexpr double& best_combo = GEXextra1var;
inline constexpr double& perfect_orders = GT_GEXextra3var;
inline constexpr double& average_orders = GT_GEXextra4var;
inline constexpr double& bad_orders = GT_GEXextra5var;
inline constexpr double& chores_done = GT_GEXextra6var;
inline constexpr double& tips = GT_GEXextra7var;
inline constexpr double& crumbs = GT_GEXextra8var;
inline constexpr double& opening_balance = GT_GEXextra9var;
inline constexpr double& toilets_flushed = GT_GEXextra10var;
inline constexpr double& rats_trapped = GT_GEXextra11var;
inline constexpr double& dishes_washed = GT_GEXextra12var;
inline constexpr double& bags_thrown = GT_GEXextra13var;
inline constexpr double& robbers_caught = GT_GEXextra14var;  // -1 after a robbery
inline constexpr double& robbery = GT_GEXextra15var;         // 1 robbed, -1 the robber was caught
inline constexpr double& inspection = GT_GEXextra19var;      // 1 passed, -1 failed
inline constexpr double& chores_missed = GT_GEXextra20var;
inline constexpr double& chores_missed_at_closing = GT_GEXextra101var;
inline constexpr double& orders_before = GT_GEXextra100var;  // taken until then
}  // namespace today

namespace ever {  // of all working days together
inline constexpr double& best_combo = GEXextra23var;
inline constexpr double& perfect_orders = GEXextra3var;
inline constexpr double& average_orders = GEXextra4var;
inline constexpr double& bad_orders = GEXextra5var;
inline constexpr double& chores_done = GEXextra6var;
inline constexpr double& tips = GEXextra7var;
inline constexpr double& crumbs = GEXextra8var;
inline constexpr double& toilets_flushed = GEXextra10var;
inline constexpr double& rats_trapped = GEXextra11var;
inline constexpr double& dishes_washed = GEXextra12var;
inline constexpr double& bags_thrown = GEXextra13var;
inline constexpr double& robbers_caught = GEXextra14var;
}  // namespace ever

namespace progress {
inline constexpr double& foods_owned = GEXextra19var;
inline constexpr double& days_since_inspection = GEXextra20var;
inline constexpr double& menu_rot_is_news = GEXextra22var;
inline constexpr double& knows_rainy_days = GEXextra24var;
inline constexpr double& inspector_is_lenient = GEXextra25var;  // forgives one more missed chore
inline constexpr double& funded_everything = GEXextra26var;
inline constexpr double& dated_everybody = GEXextra27var;
inline constexpr double& last_special = GEXextra28var;     // food number of the last Daily Special, -1: none
inline constexpr double& mail_makes_buzz = GEXextra29var;  // tomorrow
inline constexpr double& more_menu_slots = GEXextra30var;  // beyond the first four
}  // namespace progress

namespace checklist {  // of the checklist towards the next star
inline constexpr double& days = GCLchecklist1var;
inline constexpr double& combos = GCLchecklist2var;
inline constexpr double& foods = GCLchecklist3var;
inline constexpr double& tips = GCLchecklist4var;
inline constexpr double& inspections = GCLchecklist5var;
inline constexpr double& menu = GCLchecklist6var;
inline constexpr double& buzz = GCLchecklist7var;
inline constexpr double& upgrades = GCLchecklist8var;
inline constexpr double& cookers = GCLchecklist9var;
inline constexpr double& catering = GCLchecklist10var;
inline constexpr double& challenges = GCLchecklist11var;
inline constexpr double& festivals = GCLchecklist12var;
}  // namespace checklist

namespace posted {  // achievements
inline constexpr double& one_star = GCAachieve1var;
inline constexpr double& two_stars = GCAachieve2var;
inline constexpr double& three_stars = GCAachieve3var;
inline constexpr double& four_stars = GCAachieve4var;
inline constexpr double& five_stars = GCAachieve5var;
inline constexpr double& six_stars = GCAachieve6var;
inline constexpr double& sizzling_investor = GCAachieve7var;
inline constexpr double& love_chef = GCAachieve8var;
inline constexpr double& all_challenges = GCAachieve9var;
inline constexpr double& all_festivals = GCAachieve10var;
}  // namespace posted
