// What each day at a star brings: mails, and what changes with them. Equipment comes on sale by its own table.
#include "core/equipment.h"
#include "core/extra_events.h"
#include "core/object_numbers.h"
#include "core/values/records.h"
#include "mail/evening.h"
#include "mail/offers.h"

namespace {
// All fields start at zero, so a row names only what it changes. Some are added to a value and
// some are new totals; change() treats the two differently.
struct Changes {
  // Both wait in attached:: until a mail of their kind is opened. A row with an amount therefore
  // needs such a mail beside it, as money(1) stands beside 250; otherwise the sum waits for a
  // later one.
  double money = 0, tickets = 0;                   // come with the mails
  // Nothing ends this by itself. A good mood for one day takes two rows: +200 with the mail, and
  // -200 on the day after.
  double patience = 0;                             // more frames that a customer waits, from now on
  // A total and not a step: the second more_menu says 2, which makes six slots with the first
  // four.
  double menu_slots = 0;                           // beyond the first four
  // Totals as well. The row with .parties = 3 lists the first three parties, not three more.
  int parties = 0, challenges = 0, festivals = 0;  // on the lists of Extra Events, from the first to this one
};
// A day without mail needs no row, such as day 6 at three stars. Rows are found by star and day,
// so their order only matters between two rows for the same day.
struct Day {
  int star, day;
  // Places that a row leaves out are 0, and send_mails() skips those. There is room for five; a
  // sixth does not compile.
  std::array<int, 5> mails;  // the first one comes to lie on top
  Changes changes{};
};

using namespace mail;
using namespace food;
// clang-format off
constexpr Day calendar[] = {
    {0,  2, {upgrade_of(beer), about_upgrades, tip_trays}},
    {0,  3, {upgrade_of(fried_chicken), money(1), about_attachments}, {.money = 250}},
    {0,  4, {upgrade_of(soda), table_snacks, about_patience}},
    {0,  5, {upgrade_of(fries), buzz(1), about_deza_vari}},
    {0,  6, {upgrade_of(salad), dishwasher, about_equipment, about_extra_events}},
    {0,  7, {upgrade_of(ice_cream), bet(0), money(2)}, {.money = 200}},
    {0,  8, {upgrade_of(baked_potato), garbage_service, more_menu, about_hours}, {.menu_slots = 1}},
    {0,  9, {upgrade_of(nachos), rat_pesticide, tickets(1), about_tickets}, {.tickets = 2}},
    {0, 10, {upgrade_of(lasagna), air_conditioning, security, about_robberies, dating_soon}},
    {0, 11, {upgrade_of(fish), upgrade_of(chicken_breast), buzz(2)}},
    {0, 12, {upgrade_of(pasta), bet(1), money(3)}, {.money = 200}},
    {0, 13, {upgrade_of(wine), commercial_toilet, about_catering, good_mood(1)}, {.patience = +200}},
    {0, 14, {upgrade_of(pizza), gun_control, buzz(3)}, {.patience = -200}},
    {0, 15, {upgrade_of(burger), money(4)}, {.money = 100}},
    {0, 16, {new_catering, funding_soon}, {.parties = 1}},
    {0, 17, {upgrade_of(steak), ed_certification}},
    {0, 18, {upgrade_of(soup), more_menu}, {.menu_slots = 2}},
    {0, 19, {bet(2), buzz(4)}},

    {1,  1, {new_look, new_prep_station, more_about_prep_stations, specialties}, {.parties = 1}},
    {1,  2, {upgrade_of(fries), tickets_from_deza_vari, about_prep_stations}, {.tickets = 2}},
    {1,  3, {upgrade_of(salad), money(5)}, {.money = 50}},
    {1,  4, {upgrade_of(ice_cream), bet(3), new_catering, carryout_service}, {.parties = 2}},
    {1,  5, {upgrade_of(baked_potato), money(6)}, {.money = 100}},
    {1,  6, {upgrade_of(nachos), new_catering}, {.parties = 3}},
    {1,  7, {upgrade_of(lasagna), bet(4)}},
    {1,  8, {upgrade_of(fish), upgrade_of(chicken_breast), buzz(5)}},
    {1,  9, {new_catering, the_daily_special}, {.parties = 4}},
    {1, 10, {upgrade_of(pasta), good_mood(2)}, {.patience = +200}},
    {1, 11, {upgrade_of(wine), bet(5)}, {.patience = -200}},
    {1, 12, {upgrade_of(pizza), money(7)}, {.money = 100}},
    {1, 13, {upgrade_of(burger), mail_filter}},
    {1, 14, {bet(6)}},
    {1, 15, {upgrade_of(steak)}},
    {1, 16, {tickets(2)}, {.tickets = 1}},
    {1, 17, {new_catering, display_menus}, {.parties = 5}},
    {1, 18, {upgrade_of(soup), buzz(6)}},
    {1, 19, {bet(7), money(8)}, {.money = 150}},

    {2,  1, {new_look, new_prep_station, fewer_snacks, specialties_and_upgrades}},
    {2,  2, {upgrade_of(baked_potato), bet(8)}},
    {2,  3, {welcome_to_dating, upgrade_of(nachos), money(9)}, {.money = 50}},
    {2,  4, {new_catering}, {.parties = 6}},
    {2,  5, {upgrade_of(lasagna)}},
    {2,  6, {bet(9), upgrade_of(fish)}},
    {2,  7, {buzz(7), upgrade_of(chicken_breast)}},
    {2,  8, {upgrade_of(pasta), tickets(3)}, {.tickets = 1}},
    {2,  9, {welcome_to_funding, upgrade_of(wine)}},
    {2, 10, {bet(10), upgrade_of(pizza)}},
    {2, 11, {money(10), specialty_upgrades}, {.money = 100}},
    {2, 12, {buzz(8)}},
    {2, 13, {upgrade_of(burger), bet(11)}},
    {2, 14, {new_catering}, {.parties = 7}},
    {2, 15, {upgrade_of(steak), good_mood(3)}, {.patience = +200}},
    {2, 16, {project(1)}, {.patience = -200}},
    {2, 17, {tickets(4)}, {.tickets = 1}},
    {2, 18, {upgrade_of(soup)}},
    {2, 19, {bet(12)}},
    {2, 20, {money(11)}, {.money = 150}},

    {3,  1, {welcome_to_deza_vari, new_look, new_prep_station, specialty_upgrades}, {.challenges = 1}},
    {3,  2, {upgrade_of(wine)}},
    {3,  3, {tickets(5)}, {.tickets = 1}},
    {3,  4, {buzz(9), bet(13)}},
    {3,  5, {money(12), upgrade_of(pizza)}, {.money = 50}},
    {3,  7, {new_challenge}, {.challenges = 2}},
    {3,  8, {upgrade_of(burger)}},
    {3,  9, {good_mood(4)}, {.patience = +200}},
    {3, 10, {buzz(10)}, {.patience = -200}},
    {3, 12, {money(13), bet(14)}, {.money = 250}},
    {3, 13, {new_challenge}, {.challenges = 3}},
    {3, 14, {upgrade_of(steak), money(14)}, {.money = 20}},
    {3, 15, {bet(15)}},
    {3, 16, {buzz(11), upgrade_of(soup)}},
    {3, 17, {new_challenge}, {.challenges = 4}},
    {3, 18, {bet(16), money(15)}, {.money = 50}},
    {3, 19, {tickets(6)}, {.tickets = 1}},
    {3, 20, {new_challenge}, {.challenges = 5}},

    {4,  1, {new_look, new_prep_station, welcome_to_festivals, specialty_upgrades}, {.festivals = 1}},
    {4,  2, {money(16), bet(17)}, {.money = 250}},
    {4,  7, {new_challenge}, {.challenges = 6}},
    {4,  8, {buzz(12)}},
    {4,  9, {new_festival}, {.festivals = 2}},
    {4, 10, {bet(18)}},
    {4, 11, {new_festival, mysterious_ticket}, {.festivals = 3}},
    {4, 12, {buzz(13)}},
    {4, 13, {tickets(7), bet(19)}, {.tickets = 2}},
    {4, 14, {new_festival}, {.festivals = 4}},
    {4, 15, {money(17)}, {.money = 250}},
    {4, 16, {new_festival}, {.festivals = 5}},
    {4, 17, {new_challenge, buzz(13)}, {.challenges = 7}},
    {4, 18, {new_festival}, {.festivals = 6}},
    {4, 19, {tickets(8), bet(20)}, {.tickets = 2}},
    {4, 20, {new_festival, money(18)}, {.money = 1000, .festivals = 7}},

    {5,  1, {five_stars, specialty_upgrades}},
    {5,  4, {tickets(8)}, {.tickets = 2}},
    {5,  7, {money(19)}, {.money = 250}},
    {5, 13, {buzz(13)}},

    {6,  1, {six_stars}},
    {6,  4, {tickets(8)}, {.tickets = 2}},
    {6,  7, {money(19)}, {.money = 250}},
    {6, 13, {buzz(13)}},
};
// clang-format on

void change(const Changes& changes) {
  // Added, because an earlier sum may still lie unopened. With 250 waiting and 200 new, the next
  // money mail that is opened brings 450.
  attached::money += changes.money;
  attached::tickets += changes.tickets;
  Gcustomerwaitvar += changes.patience;
  // Set and not added, since the row holds the total. The test keeps the rows without this field
  // from taking the slots away again.
  if (changes.menu_slots > 0) progress::more_menu_slots = changes.menu_slots;
  list_events(GSCcatering, changes.parties);
  list_events(GSCironcook, changes.challenges);
  list_events(GSChungryfest, changes.festivals);
}

// What every mail of its kind brings
void prepare(int mail) {
  // Bet 0 is a real bet, which is why the answer is compared with no_bet and not with 0.
  if (const int bet = bet_in(mail); bet != no_bet) GEMcrazydaveex(bet) = 0;
  // Belongs to the mail itself, so rows have no field for it. start_talk() asks for at least 10,
  // which a single mail reaches.
  if (all_buzz.holds(mail)) attached::buzz += 10;
  // Set and not counted: several unread mails are one piece of news, and opening one of them marks
  // it as read.
  if (all_good_moods.holds(mail)) attached::tower_news = attached::news_came;
}
}  // namespace

// Called by the last alarm of the evening, so its mails lie above those of all the other writers.
// By then judge_day() has settled which star and day are looked up here.
void open_calendar() {
  // Done every evening, also when no row fits the day.
  put_equipment_on_sale();
  for (const Day& one : calendar) {
    // Compares the star itself instead of asking is_day(), which takes six stars for five. Six
    // stars have rows of their own here.
    if (one.star != Grestaurantstarvar || one.day != GDdaystarvar) continue;
    change(one.changes);
    std::ranges::for_each(one.mails, prepare);
    send_mails(one.mails);
  }
  // Comes after the loop, so that day 20 is looked up first. The rows for day 1 have been passed
  // by then, and this call does not send them.
  if (Grestaurantstarvar >= 5 && GDdaystarvar == 20) GDdaystarvar = 1;  // and so on, for as long as anybody plays
}
