// The mails by name. What they say stands in assets/letters/ under their numbers.
#pragma once

namespace mail {
constexpr int small_talk = 214;  // from 1 on, drawn by lot

// News of the house and its restaurant
constexpr int good_luck = 270, about_upgrades = 274, about_attachments = 275, about_patience = 276,
              about_deza_vari = 277, about_extra_events = 278, about_equipment = 279, more_menu = 280,
              about_hours = 281, about_tickets = 282, about_robberies = 283, dating_soon = 284,
              about_prep_stations = 285, funding_soon = 286;
constexpr int welcome = 801, inspection_tomorrow = 803, more_about_prep_stations = 804, fewer_snacks = 805,
              menu_rot = 808;
constexpr int security = 952, robbed = 953, robber_caught = 954, new_prep_station = 956;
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
constexpr int first_food = 1001;  // and then each level of each food

// One after the other, in the order in which they come
constexpr int money(int nth) { return nth <= 6 ? 1509 + nth : 1567 + nth; }  // 19
constexpr int buzz(int nth) { return 1586 + nth; }                           // 13
constexpr int tickets(int nth) { return 1599 + nth; }                        // 8
constexpr int tickets_from_deza_vari = 1618;
constexpr int good_mood(int nth) { return 1607 + nth; }  // 4

// The dating service
constexpr int welcome_to_dating = 919, rejection = 923, everybody_dated = 927;
constexpr int first_date(int partner) {  // 1 to 6
  constexpr int mails[] = {920, 924, 928, 931, 934, 937};
  return mails[partner - 1];
}
constexpr int second_date(int partner) { return first_date(partner) + 1; }
constexpr int farewell(int partner) { return first_date(partner) + 2; }

// Crowdfunding
constexpr int welcome_to_funding = 918, project_succeeds = 946, project_fails = 947, everything_funded = 948;
constexpr int project(int number) { return number <= 3 ? 939 + number : 940 + number; }  // 1 to 5

// Reservations of very important people
constexpr int vip_invitation = 949, vip_delighted = 950, vip_disappointed = 951, vip_cancelled = 960;

// The gambler
constexpr int bet(int number) { return number <= 4 ? 1550 + number : 1553 + number; }  // 0 to 20
constexpr int bet_called_off = 1555, bet_lost = 1556, bet_won = 1557;
}  // namespace mail
