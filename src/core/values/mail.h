// The letters, and the stories that they tell.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/mail.inc"
#undef VALUE

double& Gmailnew(int row);  // letter in a list, 1 to 15
double& Gmailold(int row);
double& Gmailfav(int row);
double& GEMdate(int person);
double& GEMcrazydaveex(int bet);  // from 0 on

namespace vip {
inline constexpr double& who = GEMemailex1var;          // 0 the film star, 1 the singer
inline constexpr double& reservation = GEMemailex2var;  // one of these:
constexpr double none = -1, invited = 0, confirmed = 1, cancelled = 1000;
inline constexpr double& perfect_orders = GEMemailex3var;
}  // namespace vip

namespace dating {
inline constexpr double& preference = GEMdatingprefvar;  // 0 men, 1 women, -1 not asked yet
inline constexpr double& partner = GEMwhoamidatingvar;   // 1 to 6
inline constexpr double& is_couple = GEMdatingexvar;
inline constexpr double& points = GEMdatingpointsvar;  // of the last date, or one of these:
constexpr double is_offered = -10, is_agreed = -1;
}  // namespace dating

namespace funding {
inline constexpr double& project = GEMclickstartvar;   // the one on offer, or the last one
inline constexpr double& pledge = GEMclickstartexvar;  // one of these:
constexpr double no_offer = -1, is_offered = 0, small = 1, large = 2;
}  // namespace funding

namespace gambler {
inline constexpr double& payout = GEMcrazydavebetvar;
inline constexpr double& last_offer = GEMcrazydaveaftervar;
constexpr double not_offered = -1, is_offered = 0, is_accepted = 1, is_won = 100, is_lost = 101;  // each bet
}  // namespace gambler

namespace attached {  // to mails that wait to be opened
inline constexpr double& money = GEMbankEMAILvar;
inline constexpr double& tickets = GEMbankTKSvar;
inline constexpr double& perfect_day = GEMbankspecialvar;
inline constexpr double& refund = GEMbankCNSvar;
inline constexpr double& buzz = GEMbankEX3var;
inline constexpr double& tower_news = GEMbankEX2var;
constexpr double news_came = 1, news_was_read = 300;
}  // namespace attached
