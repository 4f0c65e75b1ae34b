// The mails by name: the only place with their numbers but for their texts. How a new one is written, and what it needs
// besides, says assets/letters/README.md.
#pragma once
#include <cstddef>

namespace mail {
// One mail, or all from one number to another
struct Range {
  int first, last;
  constexpr Range(int only) : Range(only, only) {}
  constexpr Range(int first, int last) : first(first), last(last) {}
  constexpr bool holds(double mail) const { return mail >= first && mail <= last; }
};

// What a table says about a mail: the last row whose `mails` hold it, so that exceptions go below the rule. Null if
// there is none.
template <class Row, std::size_t size>
constexpr const Row* find_row(const Row (&table)[size], double mail) {
  const Row* found = nullptr;
  for (const Row& row : table)
    if (row.mails.holds(mail)) found = &row;
  return found;
}

constexpr int small_talk = 214;  // from 1 on, drawn by lot
constexpr Range fortunes{15, 34}, stock_tips{35, 40}, snack_reviews{94, 100}, television{107, 121};  // among it

// News of the house and its restaurant
constexpr Range guidance{270, 299};
constexpr int good_luck = 270, about_upgrades = 274, about_attachments = 275, about_patience = 276,
              about_deza_vari = 277, about_extra_events = 278, about_equipment = 279, more_menu = 280,
              about_hours = 281, about_tickets = 282, about_robberies = 283, dating_soon = 284,
              about_prep_stations = 285, funding_soon = 286;
constexpr int welcome = 801, inspection_tomorrow = 803, more_about_prep_stations = 804, fewer_snacks = 805,
              menu_rot = 808;
constexpr int security = 952, robbed = 953, robber_caught = 954, new_equipment = 955, new_prep_station = 956;
constexpr int new_catering = 957, new_challenge = 958, new_festival = 959;
constexpr int about_catering = 1612, new_look = 1613, five_stars = 1614, six_stars = 1615, rain_tomorrow = 1616,
              about_rain = 1617, welcome_to_festivals = 1619, welcome_to_deza_vari = 1620, specialties = 1621,
              specialty_upgrades = 1622, specialties_and_upgrades = 1623;
constexpr int inspection_failed = 1800, inspection_passed = 1801, perfect_day = 1816;

// Equipment that is on sale now
constexpr int tip_trays = 1802, table_snacks = 1803, dishwasher = 1804, garbage_service = 1805, rat_pesticide = 1806,
              air_conditioning = 1807, commercial_toilet = 1808, gun_control = 1809, ed_certification = 1810,
              carryout_service = 1811, the_daily_special = 1812, mail_filter = 1813, display_menus = 1814,
              mysterious_ticket = 1815;

// An upgrade is on sale: foods by their number, from beer on
constexpr int upgrade_of(int food) { return 896 + food; }
constexpr Range upgrades{900, 916};

// A food is new, or better: each level of each food, one after the other
constexpr Range food_news{1001, 1099};

// One after the other, in the order in which they come
constexpr int money(int nth) { return nth <= 6 ? 1509 + nth : 1567 + nth; }
constexpr int buzz(int nth) { return 1586 + nth; }
constexpr int tickets(int nth) { return 1599 + nth; }
constexpr int good_mood(int nth) { return 1607 + nth; }
constexpr Range first_money{money(1), money(6)}, more_money{money(7), money(19)}, all_buzz{buzz(1), buzz(13)},
    all_tickets{tickets(1), tickets(8)}, all_good_moods{good_mood(1), good_mood(4)};
constexpr int tickets_from_deza_vari = 1618;

// The dating service
constexpr int welcome_to_dating = 919, rejection = 923, everybody_dated = 927;
constexpr int first_date(int partner) {  // 1 to 6
  constexpr int mails[] = {920, 924, 928, 931, 934, 937};
  return mails[partner - 1];
}
constexpr int second_date(int partner) { return first_date(partner) + 1; }
constexpr int farewell(int partner) { return first_date(partner) + 2; }
constexpr Range dates{welcome_to_dating, farewell(6)};

// Crowdfunding
constexpr int welcome_to_funding = 918, project_succeeds = 946, project_fails = 947, everything_funded = 948;
constexpr int project(int number) { return number <= 3 ? 939 + number : 940 + number; }  // 1 to 5
constexpr Range projects{project(1), project(5)};

// Reservations of very important people
constexpr int vip_invitation = 949, vip_delighted = 950, vip_disappointed = 951, vip_cancelled = 960;
constexpr Range vip_news{vip_invitation, vip_disappointed};

// The gambler
constexpr int bet(int number) { return number <= 4 ? 1550 + number : 1553 + number; }  // 0 to 20
constexpr int bet_called_off = 1555, bet_lost = 1556, bet_won = 1557;
constexpr Range bets{bet(0), bet(20)};
}  // namespace mail
