// Somebody who plays a whole career from the first tap on the title, with nothing but taps, and keeps books.
//
//   Owner owner(Cook::ordinary);
//   owner.begins_career();
//   while (Grestaurantstarvar < 6) owner.lives_a_day();
#pragma once
#include <gtest/gtest.h>

#include <set>

#include "catalog/ICONactiveslotsO.h"
#include "contestant.h"
#include "core/equipment.h"
#include "core/slots.h"
#include "core/values/records.h"
#include "day/theworkdayO.h"
#include "engine/device.h"
#include "mail/letters.h"
#include "mail/mail_lists.h"
#include "mail/mails.h"
#include "mail/offers.h"
#include "menu/events.h"
#include "words.h"

// What a stretch of a career was like
struct Tally {
  int days = 0;
  double earned = 0, spent = 0;
  double buzz = 0;                  // of all evenings together
  int guests = 0, lost_guests = 0;  // who left without their order
  // An event counts as soon as it has been played, and as won only if LTloseorwinvar ended at 1.
  int events = 0, won_events = 0;
  int mails = 0;
  int news = 0;  // never read, bought or won before
};

// Keeps its own books beside the game's: each purchase, letter, prize and day changes money, buzz
// and tickets here, and checks_the_books compares them with the game's values. An action that
// changes one of these in the game therefore needs its entry here too.
struct Owner : Competitor {
  Cook::Skill skill;
  double money = 7500;  // what should be left of it, by the price tags and the menu
  double buzz = 0;      // what should be left of the last day's
  double tickets = 0;
  // Remembered because the letter project_fails pays this sum back.
  double pledge = 0;                // paid to an inventor
  std::set<double> read;            // mails
  // Emptied each morning by reads_mail, then filled from letters and by chooses_menu. The order
  // matters, as the first ones get the slots.
  std::vector<const Food*> wanted;  // by somebody who comes today
  Tally tally;

  // Seeding comes after the base class is built, so the career draws its random numbers from this
  // seed.
  explicit Owner(Cook::Skill skill = Cook::good, std::uint64_t seed = 1) : skill(skill) { seed_random(seed); }

  void begins_career() {
    opens_slot();
    begins_lesson();
    skips_lesson();
    comes_home();
  }
  void begins_lesson() {
    taps(Point{650, 490});  // "Let's Cook!"
    // The first tap of skips_lesson is on the pause button, so the lesson has to allow a pause
    // before this returns.
    until([] { return GTokpausevar == 1; });
  }
  void skips_lesson() {
    for (Point place : {Point{30, 600}, Point{634, 341}, Point{394, 341}}) {  // pause, "Skip", "Yes, Skip"
      taps(place);
      frames(12);
    }
  }

  // Through whatever lies between the restaurant and the hub
  void comes_home() {
    // The condition does the work: each time it is asked, it taps its way out of the page that is
    // open, and the later checks see the page this led to. It holds only once the hub is reached.
    until([this] {
      if (stage.room() != &mainmenuR || !exists<themainmenuO>()) return false;
      if (Gwhichmenuvar == menu_page::slides_after_tutorial) {
        taps("Next Page");
        taps("< Go to Main");
      }
      if (Gspecialeventvar != 0) goes_back();  // from a list of Extra Events
      if (Gwhichmenuvar == menu_page::extra_events) taps("< Back to Main");
      if (Gwhichmenuvar == menu_page::checklist) taps(Point{460, 465});
      if (Gwhichmenuvar == menu_page::promotion) taps(Point{460, 320});
      return Gwhichmenuvar == menu_page::hub;
    });
    frames(70);
    EXPECT_EQ(GSrestaurantimage, Grestaurantstarvar) << "the restaurant looks like another";
  }

  // The mail: what a letter says that it brings goes into the books, and what it asks for is answered.

  void reads_mail() {
    wanted.clear();
    // The mail is opened from the top until none is new, with 40 frames after each letter.
    for (; new_mails.count() > 0; frames(40)) {
      taps(Point{600, 134});
      ASSERT_TRUE(find_letter(GTreadingmailvar)) << GTreadingmailvar;
      const std::string& text = find_letter(GTreadingmailvar)->text;
      // The sum comes from the letter's own words: "$250 bonus has been added" books 250. The bets
      // and the failed project below are booked by the number of the mail instead.
      earns(number_in(text, R"(\$(\d+) (bonus )?has been added)"));
      tickets += number_in(text, R"(\((\d+) Mysterious)");
      if (GTreadingmailvar == mail::bet_won) earns(600);
      if (GTreadingmailvar == mail::bet_called_off) earns(300);
      if (GTreadingmailvar == mail::project_fails) earns(pledge);
      ++tally.mails;
      // insert tells whether the mail is new to the set, so one that comes again adds to mails but
      // not to news.
      tally.news += read.insert(GTreadingmailvar).second;
      // The answer has to come before the foods are noted, because those of an offer count only
      // once it is accepted. A letter with a partner needs no acceptance.
      answers();
      if (partner_in(GTreadingmailvar) > 0 || offers_in(GTreadingmailvar)[0].is_accepted()) notes_foods(text);
      taps(Point{390, 275});  // "Back"
    }
    until([this] { return menu().Lmoneyaddvar == 0 && menu().Lmoneydeductvar == 0; });
  }
  void notes_foods(const std::string& text) {
    // The position in this list is the number of the food, starting at 1, so the order must be
    // kept and nothing left out. A letter that speaks of a corn dog and a soda adds foods 2 and 6.
    const char* names[] = {"sopapilla", "corn dog",  "pretzel", "beer",   "fried chicken", "soda", "fries",
                           "salad",     "ice cream", "potato",  "nachos", "lasagna",       "fish", "chicken breast",
                           "pasta",     "wine",      "pizza",   "burger", "steak",         "soup"};
    for (int number = 1; const char* name : names) {
      if (text.find(name) != text.npos) wanted.push_back(find_food(number));
      ++number;
    }
  }
  void answers() {
    const Offer offer = offers_in(GTreadingmailvar)[0];
    // can_spare keeps 500 back: with 1200 in hand an offer of 700 is accepted and one of 701 left
    // open. Only the first offer of a letter is looked at.
    if (!offer.is_open() || !can_spare(offer.price)) return;
    taps_row(1);
    EXPECT_TRUE(offer.is_accepted()) << offer.question;
    spends(offer.price);
    // The offer's state pointer tells which funding it belongs to; only a pledge is remembered for
    // a refund.
    if (offer.state == &funding::pledge) pledge = offer.price;
  }

  // Shopping

  bool can_spare(double price) const { return money - price >= 500; }
  void opens_card(const Food& food) {
    frames(15);
    // A food without an icon is on the other list, so that list is opened first and given 45
    // frames before the icon is tapped.
    if (!icon_of(food.number)) taps(food.is_specialty() ? "Specialty Foods" : "Standard Foods"), frames(45);
    taps_on(icon(food.number));
    frames(12);
  }
  void pays(double price, const Box& button) {
    // One purchase takes two taps on the same button, but its price is booked once.
    taps(button);
    taps(button);
    spends(price);
    ++tally.news;
  }

  void buys_equipment() {
    taps(AMequipmentS);
    // The page counter has to move together with the "Next Page" taps, since the row alone doesn't
    // tell on which page an item lies.
    for (int page = 1; page <= 4; ++page) {
      for (const Equipment& item : equipment) {
        if (item.page != page || item.value != -1 || item.is_bought() || !can_spare(item.price)) continue;
        if (item.is_ticket() && !wants_tickets()) continue;
        pays(item.price, equipment_page.rows.area(item.row));
        // A ticket needn't become bought, so it passes this check by its kind and raises the count
        // of tickets instead.
        EXPECT_TRUE(item.is_bought() || item.is_ticket()) << item.title;
        tickets += item.is_ticket();
      }
      taps("Next Page");
    }
    taps("< Back to Main");
  }

  bool wants_tickets() const {  // for the next festival
    // The festivals are found by being the last family, as the parties are by being the first.
    // Changing the order of event_families would change what is saved for.
    const EventFamily& festivals = event_families.back();
    const bool is_waiting = count_won(festivals.record) < events_in_a_family;
    return is_waiting && tickets < festivals.price;
  }

  // What keeps a party waiting comes before all other foods and upgrades.
  static bool keeps_waiting(const Food& food) {
    if (Grestaurantstarvar != 2 || food.is_owned()) return false;  // later all have been served
    // Events are numbered from 1 and their list is indexed from 0. A food is awaited if a party
    // that is open, but not yet past that state, lists it.
    const EventFamily& parties = event_families.front();
    for (int event = 1; event <= events_in_a_family; ++event)
      if (parties.record(event) == parties.open &&
          std::ranges::count(parties.events[std::size_t(event) - 1].foods, food.number))
        return true;
    return false;
  }

  void buys_foods() {
    taps(AMviewbuyfoodS);
    frames(45);
    // Decided once for the whole round: if a single awaited food is missing, the others stay
    // unbought even after it has been paid for, until the next day.
    const bool is_saving = std::ranges::any_of(foods, keeps_waiting);
    for (const Food& food : foods) {
      if (sale_of(food) != Sale::open || !can_spare(food.price)) continue;
      if (is_saving && !keeps_waiting(food)) continue;
      opens_card(food);
      pays(food.price, {320, 477, 495, 517});
      EXPECT_TRUE(food.is_owned()) << food.name;
      taps("< Back to Foods");
    }
    taps("< Back to Main");
  }
  void buys_upgrades() {
    if (std::ranges::any_of(foods, keeps_waiting)) return;
    taps(AMupgradefoodS);
    // If the tap didn't open the upgrades, there is no page to leave either.
    if (Gwhichmenuvar != menu_page::upgrades) return;
    frames(45);
    for (const Food& food : foods) {
      if (!food.is_owned() || !is_upgrade_offered(food)) continue;
      const Level& next = *food.level(food.star_level + 1);
      if (!can_spare(next.upgrade_price)) continue;
      opens_card(food);
      pays(next.upgrade_price, {325, 407, 475, 512});
      // Compares addresses: the food must now stand on the very level record that was paid for.
      EXPECT_EQ(food.level(food.star_level), &next) << food.name;
      frames(45);
    }
    taps("< Back to Main");
  }

  // What somebody wants, what brings tips while the checklist asks for them, every food that doesn't lower the buzz,
  // and four at least

  void chooses_menu() {
    taps(AMactivemenuS);
    frames(45);
    // Every food is dragged off the menu first, so the slots can be filled from 1 without gaps.
    for (const Food& food : foods)
      if (is_on_active_menu(food)) drags_to(food, {600, 500});
    for (const Food& food : foods)
      if (food.has(Property::big_tipper) && Grestaurantstarvar == 0 && checklist::tips == 0) wanted.push_back(&food);
    int slot = 1;
    // Wanted foods may use the additional slots, while the filling below stops after slot 4. A
    // food named twice is placed once, as can_serve refuses what is already on the menu.
    for (const Food* food : wanted)
      if (can_serve(*food) && slot <= 4 + progress::more_menu_slots) drags_to(*food, place_of_slot(slot++));
    // The first round drags a food off again if the buzz forecast fell, and keeps its slot free:
    // from 20 to 15 means out. The second round takes any food that can be served, to reach four.
    for (const bool is_choosy : {true, false})
      for (const Food& food : foods) {
        if (!can_serve(food) || slot > 4) continue;
        const double before = menu().LTbuzzdrawvar;
        drags_to(food, place_of_slot(slot));
        EXPECT_EQ(GT_AMslot(slot), food.number);
        if (is_choosy && menu().LTbuzzdrawvar < before) drags_to(food, {600, 500});
        else ++slot;
      }
    taps("< Back to Main");
    EXPECT_GE(GAMactivemenuitemsvar, 4);
  }
  static bool can_serve(const Food& food) { return food.is_owned() && !food.is_refused() && !is_on_active_menu(food); }
  static Point place_of_slot(int slot) {
    Point place;
    // Slots are found by their number and not by their order. The position is turned into grid
    // coordinates because swipes expects those.
    every<ICONactiveslotsO>([&](auto& frame) {
      if (frame.Lslotnumbervar == slot) place = room_to_grid(frame.position());
    });
    return place;
  }
  void drags_to(const Food& food, Point place) {
    const auto& card = icon(food.number);
    // A card above or below the visible 600 can't be touched, so the list is turned first. The
    // card is a reference, so its position is read after the turn.
    if (card.y < 0 || card.y > 600) turns_foods_over();
    swipes(room_to_grid(card.position()), place);
    frames(12);
  }

  void turns_foods_over() {
    // The button is at a different height depending on whether the list is at its start.
    taps(Point{345, GT_AMNUscrollvar == 0 ? 342.0 : 202.0});
    frames(12);
  }

  // Extra Events

  void plays_events() {
    // Each event is judged when its turn comes, so tickets won in one can unlock another later in
    // the same round.
    for (const EventFamily& family : event_families)
      for (int event = 1; event <= events_in_a_family; ++event)
        if (can_start(family, event) || can_unlock(family, event)) plays(family, event);
  }
  bool can_unlock(const EventFamily& family, int event) const {
    // A family with price 0 can't be unlocked with tickets.
    return family.price > 0 && family.record(event) == EventRecord::locked && tickets >= family.price;
  }
  void takes_prize() {
    // With a prize of 500, a plate of 10 and a GTBDgoodcustomervar of 12 this books 620. It has to
    // be read before goes_home leaves the event.
    earns(day().event.money + day().family.plate * GTBDgoodcustomervar);
    tickets += day().event.tickets;
  }
  void plays(const EventFamily& family, int event) {
    taps(AMextraeventsS);
    frames(20);
    opens_door(family.mode);
    if (can_unlock(family, event)) {
      taps("Unlock Event");
      taps_row(event);
      taps("< Back to Events");
      tickets -= family.price;
    }
    starts(event);
    begins();
    cooks(skill);
    const bool is_won = day().LTloseorwinvar == 1;
    ++tally.events;
    tally.won_events += is_won;
    tally.news += is_won;
    if (is_won) takes_prize();
    goes_home(is_won ? EventPanel::continue_button : EventPanel::back_button);
    comes_home();
  }

  // The day

  void works() {
    const double expected = menu().LTbuzzdrawvar;
    // Forecast and inspection are read before the tap that starts the day; both are needed after
    // the menu is gone.
    const bool is_inspected = GDinspectionvar == 1;
    taps(AMstartdayS);
    until([] { return exists<theworkdayO>(); });
    EXPECT_EQ(Gbuzzvar, expected) << "the day begins with the buzz that was forecast";

    Cook cook{*this, skill};
    const auto usual = after_frame;
    // Watches for tips after each frame and then calls what was there before. The last alarm time
    // lives in the lambda, and the old hook is put back once the cook is done.
    after_frame = [this, usual, last = 0.0]() mutable {
      notices_tip(last);
      if (usual) usual();
    };
    cook.works();
    after_frame = usual;
    ASSERT_EQ(GTdayfinishedvar, DayState::report);
    earns(cook.earned);
    if (today::robbers_caught == -1) spends(400);
    const int came = int(today::perfect_orders + today::average_orders + today::bad_orders);
    tally.guests += came;
    tally.lost_guests += came - cook.served;
    // With 20 perfect and 4 bad orders and 2 bad chores this is 10 - 2 - 5 = 3; an inspected day
    // leaves out the chores and gives 8. A robbery takes 15, and the result stays between 0 and
    // 100.
    buzz = std::clamp(nearest(today::perfect_orders / 2) - nearest(today::bad_orders / 2) -
                          (is_inspected ? 0 : nearest(2.5 * GTBDbadchoresvar)) - 15 * GTBDrobberyvar,
                      0.0, 100.0);
    until([] { return !exists("makeemailandCHKlistO"); });
    taps(Point{515, 490});  // "Continue"
    comes_home();
  }

  void notices_tip(double& time_to_see) {
    if (!exists<theworkdayO>()) return;  // a pause
    const double time = oldest<theworkdayO>()->alarm[3];
    // The alarm counts down, so a value above the last one means a new tip: 0 then 60 books it, 60
    // then 59 doesn't. Without this a tip would be booked in each frame it is shown.
    if (time <= std::exchange(time_to_see, time)) return;
    if (GTtipdisplayvar == mysterious_ticket) ++tickets;
    else earns(GTtipdisplayvar);
  }

  // From the morning's mail to the evening
  void lives_a_day() {
    // Mail comes first because it brings money and the wanted foods. The books are checked between
    // the stages, so a difference points to the stage that caused it.
    reads_mail();
    buys_equipment();
    buys_foods();
    buys_upgrades();
    checks_the_books();
    plays_events();
    checks_the_books();
    chooses_menu();
    works();
    checks_the_books();
    // The saved slot must agree with the books as well, not only the running game.
    EXPECT_EQ(summary_of_slot(1).money, money);
    ++tally.days;
    tally.buzz += buzz;
  }

  void earns(double sum) { money += sum, tally.earned += sum; }
  void spends(double sum) { money -= sum, tally.spent += sum; }
  void checks_the_books() {
    EXPECT_EQ(Gmoneyvar, money);
    EXPECT_EQ(Gbuzzvar, buzz);
    EXPECT_EQ(Gmysteryticketsvar, tickets);
  }
};
