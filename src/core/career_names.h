// Readable names for the values that the career table and the slot files know by number only.
#pragma once
#include "core/career.h"

namespace today {  // of the current working day, or the last one
inline constexpr double &best_combo = GEXextra1var, &perfect_orders = GT_GEXextra3var,
                        &average_orders = GT_GEXextra4var, &bad_orders = GT_GEXextra5var,
                        &chores_done = GT_GEXextra6var, &tips = GT_GEXextra7var, &crumbs = GT_GEXextra8var,
                        &opening_balance = GT_GEXextra9var, &toilets_flushed = GT_GEXextra10var,
                        &rats_trapped = GT_GEXextra11var, &dishes_washed = GT_GEXextra12var,
                        &bags_thrown = GT_GEXextra13var, &robbers_caught = GT_GEXextra14var,  // -1 after a robbery
                                                             &inspection = GT_GEXextra19var,  // 1 passed, -1 failed
                                                                 &chores_missed = GT_GEXextra20var,
                        &chores_missed_at_closing = GT_GEXextra101var,
                        &orders_before = GT_GEXextra100var;  // taken until then
}

namespace ever {  // of all working days together
inline constexpr double &best_combo = GEXextra23var, &perfect_orders = GEXextra3var, &average_orders = GEXextra4var,
                        &bad_orders = GEXextra5var, &chores_done = GEXextra6var, &tips = GEXextra7var,
                        &crumbs = GEXextra8var, &toilets_flushed = GEXextra10var, &rats_trapped = GEXextra11var,
                        &dishes_washed = GEXextra12var, &bags_thrown = GEXextra13var, &robbers_caught = GEXextra14var;
}

namespace progress {
inline constexpr double &foods_owned = GEXextra19var, &days_since_inspection = GEXextra20var,
                        &menu_rot_is_news = GEXextra22var, &knows_rainy_days = GEXextra24var,
                        &inspector_is_lenient = GEXextra25var,  // forgives one more missed chore
                            &funded_everything = GEXextra26var, &dated_everybody = GEXextra27var,
                        &last_special = GEXextra28var,             // food number of the last Daily Special, -1: none
                            &mail_makes_buzz = GEXextra29var,      // tomorrow
                                &more_menu_slots = GEXextra30var;  // beyond the first four
}

namespace checklist {  // of the checklist towards the next star
inline constexpr double &days = GCLchecklist1var, &combos = GCLchecklist2var, &foods = GCLchecklist3var,
                        &tips = GCLchecklist4var, &inspections = GCLchecklist5var, &menu = GCLchecklist6var,
                        &buzz = GCLchecklist7var, &upgrades = GCLchecklist8var, &cookers = GCLchecklist9var,
                        &catering = GCLchecklist10var, &challenges = GCLchecklist11var, &festivals = GCLchecklist12var;
}

namespace vip {
inline constexpr double &who = GEMemailex1var,  // 0 the film star, 1 the singer
    &reservation = GEMemailex2var,              // -1 none, 0 invited, 1 confirmed, 1000 cancelled
        &perfect_orders = GEMemailex3var;
}

namespace dating {
inline constexpr double &preference = GEMdatingprefvar,  // 0 men, 1 women, -1 not asked yet
    &partner = GEMwhoamidatingvar,                       // 1 to 6
        &points = GEMdatingpointsvar,                    // of the last date; -10 one is offered, -1 it is tomorrow
            &is_couple = GEMdatingexvar;
}

namespace funding {
inline constexpr double &project = GEMclickstartvar,  // the one on offer, or the last one
    &pledge = GEMclickstartexvar;                     // -1 no offer, 0 offered, 1 a small one, 2 a large one
}

namespace gambler {
inline constexpr double &payout = GEMcrazydavebetvar, &last_offer = GEMcrazydaveaftervar;
}

namespace attached {  // to mails that wait to be opened
inline constexpr double &money = GEMbankEMAILvar, &tickets = GEMbankTKSvar, &perfect_day = GEMbankspecialvar,
                        &refund = GEMbankCNSvar, &buzz = GEMbankEX3var,
                        &tower_news = GEMbankEX2var;  // 1 it came, 300 it was opened
}

namespace option {
inline constexpr double &still_sky = GOPex1var, &asked_for_rating = GOPex4var, &memory = GOPex5var,
                        &food_order = GOPex7var, &no_banners = GOPexTFvar;
}

namespace posted {  // achievements
inline constexpr double &one_star = GCAachieve1var, &two_stars = GCAachieve2var, &three_stars = GCAachieve3var,
                        &four_stars = GCAachieve4var, &five_stars = GCAachieve5var, &six_stars = GCAachieve6var,
                        &sizzling_investor = GCAachieve7var, &love_chef = GCAachieve8var,
                        &all_challenges = GCAachieve9var, &all_festivals = GCAachieve10var;
}
