// What happens between two working days: the day is judged, the restaurant may win a star, and the mail is written.
#include <gtest/gtest.h>

#include <algorithm>
#include <random>
#include <vector>

#include "core/checklist.h"
#include "core/extra_events.h"
#include "core/foods.h"
#include "core/menu_pages.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/records.h"
#include "core/ways.h"
#include "mail/letters.h"
#include "mail/mail_lists.h"
#include "mail/mails.h"
#include "mail/reader.h"
#include "manager.h"
#include "menu/mail.h"
#include "words.h"

namespace {
using Mails = std::vector<double>;

Mails mails_in(MailList list) {
  Mails mails;
  // The first empty place ends the list, so a mail behind a gap would not be seen.
  for (int place = 1; list.at(place) != 0; ++place) mails.push_back(list.at(place));
  return mails;
}
bool has(const Mails& mails, double mail) { return std::ranges::count(mails, mail) > 0; }

// A restaurant whose days are ordinary, without a screen
struct Career : Play {
  // Star and day are set directly, without the evenings that would have led there. With the filter
  // at 1 no small talk arrives, so tests can compare the whole mail of an evening.
  explicit Career(double star = 0, double day = 1, std::uint64_t seed = 1) : Play(seed) {
    Grestaurantstarvar = star, GDdaystarvar = day;
    GEQspamfiltervar = 1;
  }
  // The mail of one more working day, the latest first
  Mails works() {
    // An average of 0 would bring the mail about a perfect day every evening. The test of that
    // mail therefore calls begin_evening() itself.
    today::average_orders = std::max(today::average_orders, 1.0);
    // The evening doesn't advance these counters itself, so they move before it is judged. A
    // career made with day 1 is judged as day 2 on its first evening.
    ++GDdaystarvar, ++GDdaytotalvar, ++progress::days_since_inspection;
    // What is left afterwards was sent this evening. The old mails are dropped here, not moved to
    // the read ones.
    for (int place = 1; place <= MailList::places; ++place) Gmailnew(place) = 0;
    begin_evening();
    frames(41);
    EXPECT_TRUE(evening_has_ended());
    return mails_in(new_mails);
  }
  // The last evening is the one that brings the counter to the given day: from day 3,
  // works_until(8) works days 4 to 8. At least one day is worked, even if the counter is already
  // there. Where the calendar goes round, a smaller day lies in the next round.
  Mails works_until(double day) {
    while (GDdaystarvar + 1 < day) works();
    return works();
  }
};

// How often something must have happened, by the words of the goal
double times(const Goal& goal) {
  // A total is reached once and for all. Otherwise the number comes from the end of a "(0/3)" in
  // the text, then from "at least", and a goal that names neither must happen once.
  if (goal.measure && goal.measure->is_total) return 1;
  if (says(goal.text, "the .* (Finale|Tournament)")) return events_in_a_family;
  const double by_figures = number_in(goal.text, R"(/(\d+)\))");
  return by_figures > 0 ? by_figures : std::max(1.0, number_in(goal.text, R"(at least (\S+))"));
}

// The stars must be set before this is called, because they choose the checklist that is filled.
// The grill and the stove are set as well, since the evening counts the cookers afresh and would
// overwrite the item.
void completes_checklist() {
  for (const Goal& goal : checklist_of(Grestaurantstarvar).goals) goal.item = times(goal);
  GEQgrillvar = GEQstovevar = 1;
}
}  // namespace

TEST(MailLists, TakeTheOldestOfFifteenForRead) {
  Play play;
  read_mails.push(956);
  send_mail(1);
  // Play starts with mails 801 and 270, and a new one goes on top.
  EXPECT_EQ(mails_in(new_mails), (Mails{1, 801, 270}));
  // Fourteen more make seventeen, two too many for the list. 270 is the oldest and moves first,
  // then 801, so 801 ends up above it in the read mails, and both lie above 956.
  for (double mail = 2; mail <= 15; ++mail) send_mail(mail);
  EXPECT_EQ(new_mails.count(), 15);
  EXPECT_EQ(mails_in(read_mails), (Mails{801, 270, 956}));

  // Twenty more push mails 1 to 20 out of the new list, and the read list keeps the last fifteen
  // of those, 20 down to 6.
  for (double mail = 16; mail <= 35; ++mail) send_mail(mail);
  EXPECT_EQ(new_mails.at(1), 35);
  EXPECT_EQ(new_mails.at(15), 21);
  EXPECT_EQ(read_mails.at(1), 20);
  EXPECT_EQ(read_mails.at(15), 6) << "what is older is lost";
  EXPECT_EQ(mails_in(favourite_mails), Mails{});
}

// The checklist

TEST(Stars, CostEveryGoalOfTheChecklist) {
  for (int star = 0; star <= 5; ++star) {
    const auto& goals = checklist_of(star).goals;
    // The round with -1 leaves nothing out and must win the star. Each other round falls short by
    // one in a single goal and must win nothing.
    for (int missing = -1; missing < int(goals.size()); ++missing) {
      Career career(star);
      completes_checklist();
      if (missing >= 0) goals[std::size_t(missing)].item -= 1;
      if (star == 1 && checklist::cookers == 1) GEQgrillvar = 0;  // they are counted again
      career.works();
      EXPECT_EQ(Grestaurantstarvar, star + (missing < 0)) << star << " stars without goal " << missing;
      EXPECT_EQ(GTfanfarevar, missing < 0);
      if (missing >= 0 || star == 5) continue;
      // A promotion must not carry old progress into the next checklist. Goals without a measure
      // are exempt, as the evening doesn't work them out.
      for (const Goal& goal : checklist_of(star + 1).goals)
        EXPECT_TRUE(goal.item == 0 || !goal.measure) << star + 1 << " stars begin with: " << goal.text;
    }
  }
}

TEST(Checklist, GrowsWithDaysAsGoodAsItsWords) {
  // Each row links the wording of a goal to the result that fulfils it, so the thresholds come
  // from the text the player reads and not from a second table. The first row that matches is
  // taken.
  const struct {
    const char* words;
    void (*reach)(double);
    double more = 0;  // than the number in the words
  } results[] = {
      {R"(Complete (\d+) Days)", [](double days) { GDdaystarvar = days - 1; }},  // one more is over in the evening
      {R"((\d+)x perfect combo)", [](double combo) { today::best_combo = combo; }},
      {R"(Purchase (\S+) foods)", [](double foods) { progress::foods_owned = foods; }},
      {R"(over \$(\d+) in tips)", [](double tips) { ever::tips = tips; }, 1},
      {R"(Serve (\S+) foods)",
       [](double foods) {
         // A result half a step short fills one slot less: for four foods, 3.5 fills slots 1 to 3.
         for (int slot = 1; slot <= foods; ++slot) GT_AMslot(slot) = slot;
       }},
      {R"((\d+)% positive buzz)", [](double percent) { today::perfect_orders = 2 * percent - 1; }},  // rounded up
      {"safety inspection", [](double passed) { GDinspectionvar = passed; }, 1},
  };
  for (int star = 0; star <= 5; ++star)
    for (const Goal& goal : checklist_of(star).goals) {
      if (!goal.measure) continue;
      const auto* result = std::ranges::find_if(results, [&](const auto& one) { return says(goal.text, one.words); });
      // A measured goal with a wording that no row knows fails here, so a new kind of goal needs a
      // new row.
      ASSERT_NE(result, std::end(results)) << goal.text;
      const double enough = number_in(goal.text, result->words) + result->more;
      Career career(star);
      // Half a step below the threshold must not count yet. The short day has to come first,
      // because a goal once counted would hide it.
      result->reach(enough - 0.5);
      career.works();
      EXPECT_EQ(goal.item, 0) << star << " stars: " << goal.text;
      for (const double days : {1, 2}) {
        result->reach(enough);
        career.works();
        // A goal that is needed several times gains one with each good day, so it stands at 1 and
        // then 2. One that is needed once stays at 1.
        EXPECT_EQ(goal.item, times(goal) > 1 ? days : 1) << star << " stars: " << goal.text;
      }
    }
}

TEST(Checklist, CountsNoInspectionWithTwoMissedChores) {
  Career career(1);
  progress::inspector_is_lenient = 1;  // towards the restaurant, not towards the checklist
  GDinspectionvar = 1, GTBDbadchoresvar = 2;
  career.works();
  EXPECT_EQ(checklist::inspections, 0);
}

TEST(Stars, BeginTheNextChecklistWithTheDayThatWonThem) {
  Career career;
  completes_checklist();
  // Three days plus the one worked here would make an inspection due this evening, and one is
  // already marked. The promotion must clear it all the same.
  GEQtipjarvar = 1, GDinspectionvar = 1, progress::days_since_inspection = 3, Gcustomerwaitvar = 60;
  progress::foods_owned = 8, today::perfect_orders = 30, today::best_combo = 40;
  const Mails mails = career.works();
  EXPECT_EQ(mails, (Mails{mail::new_look, mail::new_prep_station, mail::more_about_prep_stations, mail::specialties}));
  EXPECT_EQ(GDdaystarvar, 1);
  EXPECT_EQ(Gcustomerwaitvar, 120);
  EXPECT_EQ(GDinspectionvar, 0) << "never on the day after";
  // The day that won the star counts for the next checklist as well, so three of its seven items
  // already stand at 1.
  const double expected[] = {0, 0, 1, 0, 1, 0, 1};
  for (int item = 1; item <= 7; ++item) EXPECT_EQ(GCLchecklist(item), expected[item - 1]) << "item " << item;

  // The same call now fills the checklist of one star, because the first promotion has changed
  // Grestaurantstarvar.
  completes_checklist();
  // A food that is already on the menu must keep its value, while the corn dog is given away and
  // raises the foods owned from 8 to 9.
  GAM3pretzelvar = 1;
  career.works();
  EXPECT_EQ(Grestaurantstarvar, 2);
  EXPECT_EQ(GAM2corndogvar, 0) << "a present";
  EXPECT_EQ(GAM3pretzelvar, 1);
  EXPECT_EQ(progress::foods_owned, 9);
  EXPECT_EQ(GEQtipjarvar, 2);
}

TEST(Stars, ReopenEveryEventAtSix) {
  Career career(5, 19);
  // Every event is marked as won, so that a change after the promotion shows. Catering goes back
  // to 0, but the first festival to 0.5.
  for (int event = 1; event <= 7; ++event) GSCcatering(event) = GSCironcook(event) = GSChungryfest(event) = 1;
  progress::foods_owned = 20, checklist::upgrades = 47;
  const double patience = Gcustomerwaitvar;
  EXPECT_EQ(career.works(), Mails{mail::six_stars});
  EXPECT_EQ(Gcustomerwaitvar, patience) << "here it no longer grows";
  EXPECT_EQ(Grestaurantstarvar, 6);
  EXPECT_EQ(GSCcatering7var, 0);
  EXPECT_EQ(GSChungryfest1var, 0.5);
}

TEST(Inspections, ComeEveryFifthDay) {
  Career career;
  std::vector<int> days;
  for (int day = 2; day <= 21; ++day) {
    // The mail and GDinspectionvar must agree on every evening, not only on those with an
    // inspection. The days collected are the evenings of the announcement.
    const bool is_announced = has(career.works(), mail::inspection_tomorrow);
    EXPECT_EQ(is_announced, GDinspectionvar == 1);
    if (GDinspectionvar == 1) days.push_back(day);
  }
  EXPECT_EQ(days, (std::vector{5, 10, 15, 20}));
}

// Extra Events that complete the checklist

struct Guest : Manager {
  // The stars are set before completes_checklist(), which reads them. The mail is emptied last, so
  // what a test finds was sent on the way back from the event.
  explicit Guest(int star) : Manager(menu_page::catering) {
    Gspecialeventvar = 1;
    Grestaurantstarvar = star;
    completes_checklist();
    for (int place = 1; place <= MailList::places; ++place) Gmailnew(place) = 0;
  }
};

TEST(ExtraEvents, CanWinAStar) {
  // The place in this array is the number of stars reached, so the loop reads places 2 to 6. Six
  // stars bring no mail here, unlike a promotion in the evening.
  const Mails news[] = {{}, {1613, 956, 804}, {1613, 956, 805}, {1620, 1613, 956}, {1613, 956, 1619}, {1614}, {}};
  for (int star = 1; star <= 5; ++star) {
    Guest play(star);
    GDinspectionvar = 1, GEQtipjarvar = 2;
    GTwhichmailvar = 2, GTreadingmailvar = 270;  // left open on the hub
    play.taps("< Back to Main");
    EXPECT_EQ(Grestaurantstarvar, star + 1);
    EXPECT_EQ(mails_in(new_mails), news[star + 1]) << star + 1 << " stars";
    // A promotion in the evening clears the inspection, but one won by an event happens before the
    // working day and must leave it alone.
    EXPECT_EQ(GDinspectionvar, 1) << "it is still due";
    EXPECT_EQ(GSCironcook1var, star + 1 == 3 ? 0 : -1);
    EXPECT_EQ(GSChungryfest1var, star + 1 == 4 ? 0 : -1);
    EXPECT_EQ(GEQtipjarvar, star + 1 == 5 ? 3 : 2) << "better tips at five stars";
    play.frames(60);
    EXPECT_EQ(Gwhichmenuvar, menu_page::checklist);
    // The station follows the new stars up to 8: one star before the event gives 6, two give 7,
    // and from three on it stays at 8.
    EXPECT_EQ(Gprepstationvar, std::min(star + 5, 8));
    Mails shown;
    // The rows on the screen must show the same mails in the same order as the list.
    every<ICONemailsO>([&](auto& row) { shown.push_back(row.Lemailvar); });
    EXPECT_EQ(shown, news[star + 1]);
    EXPECT_FALSE(is_mail_open());
  }
}

TEST(ExtraEvents, WinNoStarBeforeTheRestIsDone) {
  Guest play(2);
  // The item is emptied although the restaurant owns twenty foods. Coming back from an event
  // doesn't count them again, so the goal stays open and the player returns to the Extra Events
  // instead of the checklist.
  checklist::foods = 0;
  progress::foods_owned = 20;  // counted in the evening
  play.taps("< Back to Main");
  play.frames(60);
  EXPECT_EQ(Grestaurantstarvar, 2);
  EXPECT_EQ(Gwhichmenuvar, menu_page::extra_events);
  EXPECT_EQ(mails_in(new_mails), Mails{});
}

// The mail

TEST(Evening, ListsItsMailInOrder) {
  Career career(4, 16);
  GEQspamfiltervar = -1;
  GEMcrazydaveex0var = 1;                     // the gambler
  vip::reservation = 1;                       // a guest
  dating::points = 4, dating::is_couple = 1;  // a date
  GAM7friesvar = 0;                           // a new food
  today::inspection = 1, progress::menu_rot_is_news = 1, GDrainvar = 1, GTBDrobberyvar = -1;
  // Small talk is sent before everything else, so it lies at the back, where the loop below takes
  // it off. It depends on chance and would spoil the comparison.
  Mails mails = career.works();
  while (mails.back() <= mail::small_talk) mails.pop_back();
  // The latest mail comes first, so the evening works through this list from its end: the bet, the
  // guest, the date, the new food, and so on.
  EXPECT_EQ(mails, (Mails{mail::new_challenge, mail::buzz(13), mail::robber_caught, mail::about_rain,
                          mail::rain_tomorrow, mail::menu_rot, mail::inspection_passed, 1010, mail::rejection,
                          mail::vip_invitation, mail::bet_lost}));
}

TEST(Evening, SendsSmallTalkUnlessItIsFiltered) {
  int mails = 0;
  for (std::uint64_t seed = 1; seed <= 200; ++seed) {
    // Day 31 at three stars brings no mail of its own, so what is counted is small talk alone. The
    // seeds make the evenings differ.
    Career career(3, 30, seed);
    GEQspamfiltervar = 0;
    mails += int(career.works().size());
    GEQspamfiltervar = 1;
    EXPECT_EQ(career.works(), Mails{});
  }
  // One mail on each of 200 evenings, and a second on a fifth of them, make 200 + 40 = 240.
  EXPECT_NEAR(mails, 240, 30) << "a second one every fifth day";
}

TEST(Notices, TellAboutRainOnceAndRewardAPerfectDay) {
  Career career(3, 30);
  GDrainvar = 1;
  EXPECT_EQ(career.works(), (Mails{mail::about_rain, mail::rain_tomorrow}));
  EXPECT_EQ(career.works(), Mails{mail::rain_tomorrow});
  GDrainvar = today::average_orders = 0;
  // Called directly because works() would raise the average to 1. The old mail is not cleared this
  // way, so only the top place is looked at.
  begin_evening();
  career.frames(41);
  EXPECT_EQ(new_mails.at(1), mail::perfect_day);
  EXPECT_EQ(attached::perfect_day, 250);
}

TEST(Notices, TellAVerdictInPlaceOfTheNextInspection) {
  Career career(3, 30);
  // The day worked below makes it four, when the next inspection would be announced. The verdict
  // has to replace that mail, not join it.
  progress::days_since_inspection = 3;
  today::inspection = -1;
  EXPECT_EQ(career.works(), Mails{mail::inspection_failed});
}

TEST(FoodNews, ComesOncePerLevelAndFirstForNewFoods) {
  Career career(3, 30);
  GAM4beervar = GAM16winevar = 0;
  Gwinestarvar = 3;
  const Mails expected{1004, 1043, 1044};
  // Food news is sent first, so it is at the back whatever else the evening brings. There is one
  // such mail per evening, and the others wait their turn.
  for (const double mail : expected) EXPECT_EQ(career.works().back(), mail);
  // The soup comes in between and goes ahead of 1045, which is put off by an evening but not lost.
  GAM20soupvar = 1;
  EXPECT_EQ(career.works().back(), 1063);
  EXPECT_EQ(career.works(), Mails{1045});
  EXPECT_EQ(career.works(), Mails{});
}

// The calendar

TEST(Calendar, BringsWhatItsMailsPromise) {
  Career career;
  const double patience = Gcustomerwaitvar;
  EXPECT_EQ(career.works(), (Mails{mail::upgrade_of(food::beer), mail::about_upgrades, mail::tip_trays}));
  EXPECT_EQ(GEQtipjarvar, -1) << "on sale";
  career.works();
  EXPECT_EQ(attached::money, 250);
  career.works_until(8);
  EXPECT_EQ(attached::money, 450);
  EXPECT_EQ(attached::buzz, 10);
  EXPECT_EQ(progress::more_menu_slots, 1);
  // The evening of day 13 adds 200 to the patience, and the next one takes the same amount away
  // again.
  career.works_until(13);
  EXPECT_EQ(Gcustomerwaitvar, patience + 200);
  career.works();
  EXPECT_EQ(Gcustomerwaitvar, patience) << "for one day";
  EXPECT_EQ(attached::tickets, 2);
  EXPECT_EQ(GSCcatering1var, -1);
  career.works_until(16);
  EXPECT_EQ(GSCcatering1var, 0);
}

TEST(Calendar, GoesRoundAtTheHighestStars) {
  // The one day worked makes it day 20, after which the counter goes back to 1 instead of moving
  // on.
  Career career(6, 19);
  career.works();
  EXPECT_EQ(GDdaystarvar, 1);
  EXPECT_FALSE(has(career.works(), mail::six_stars)) << "that was for the day of the promotion";
  EXPECT_TRUE(has(career.works_until(4), mail::tickets(8)));
}

// The gambler

// What he may ask for in a letter, and the days that have just enough of it, or fall short.
const struct Term {
  // The group catches what number_in() reads as the number of the term, be it a figure or words
  // such as "not a single" for 0.
  const char* words;
  // Only the first of these is a reference, to the result of the day; the others are added to the
  // number of the letter. For "more than $100" the day earns 101 or falls short with exactly 100.
  // For a combo of 20 it is 20 or 19, and for no bad order 0 or 1.
  double &result, enough, too_few;  // beside the number in the letter
  int news = mail::bet_lost;        // of the day that falls short
} terms[] = {
    {R"((\d+) perfect orders in a row)", today::best_combo, 0, -1},
    {R"(perfect combo of (\d+))", today::best_combo, 0, -1},
    {R"(at least (\d+) perfect orders)", today::perfect_orders, 0, -1},
    {R"(at least \$(\d+) in tips)", today::tips, 0, -1},
    {R"(earn more than \$(\d+))", GTmoneyaddvar, +1, 0},  // still being counted
    {R"((not a single) bad order)", today::bad_orders, 0, +1},
    {R"((no) missed chore)", GTBDbadchoresvar, 0, +1},
    {R"(all (\w+) places)", GAMactivemenuitemsvar, 0, -1, mail::bet_called_off},
};

struct Bet {
  int number;
  // Only the part from "bet: " on is searched, so that the rest of the letter can't be taken for a
  // term. If those words are missing, substr() throws and the test fails.
  std::string letter = find_letter(mail::bet(number))->text, asked = letter.substr(letter.find("bet: "));

  bool names(const Food& food) const {
    // Letters and menu name foods a little differently, so these parts and a final s are taken
    // off: "Burgers" is looked for as "Burger".
    return says(asked, std::regex_replace(food.name, std::regex("Cold | Fountain|s$"), ""));
  }
  // The news of a day that is as the letter asks, but for one term or food.
  double ends(const Term* failed = nullptr, const Food* missing = nullptr) const {
    // Each call plays a fresh career, so a term broken in one call can't spoil the next.
    Career career(3, 30);
    // With the balance equal to the money in hand, the earnings of the day are only what
    // GTmoneyaddvar adds.
    today::opening_balance = Gmoneyvar;
    for (const Food& food : foods)
      if (names(food)) food.ownership = &food != missing;
    for (const Term& term : terms)
      if (says(asked, term.words))
        term.result = number_in(asked, term.words) + (&term == failed ? term.too_few : term.enough);
    GEMcrazydaveex(number) = gambler::is_accepted;
    // The bet is settled before other mail is sent, so its news is at the back.
    const double news = career.works().back();
    EXPECT_EQ(gambler::payout, number_in(find_letter(news)->text, R"(\$(\d+))"));
    EXPECT_FALSE(has(career.works(), news)) << "settled once";
    return news;
  }
};

TEST(Gambler, SettlesABetByWhatHisLetterAsksFor) {
  for (int number = 0; number <= 20; ++number) {
    const Bet bet{number};
    SCOPED_TRACE(bet.asked);
    EXPECT_EQ(bet.ends(), mail::bet_won);
    int understood = 0;
    // Every term is broken alone while the others are kept, which shows that each of them decides
    // the bet by itself.
    for (const Term& term : terms) {
      if (!says(bet.asked, term.words)) continue;
      EXPECT_EQ(bet.ends(&term), term.news) << term.words;
      ++understood;
    }
    // Without this, a letter whose wording fits no row would pass although no term was tested.
    EXPECT_GT(understood, 0);
    for (const Food& food : foods) {
      if (!bet.names(food)) continue;
      EXPECT_EQ(bet.ends(nullptr, &food), mail::bet_called_off) << "without " << food.name;
    }
  }
}

TEST(Gambler, ComesBackAtFiveStars) {
  Career career(5, 1);
  for (int day = 2; day <= 20; ++day) {
    const Mails mails = career.works();
    // Offers come on even days, bet 1 on day 2 up to bet 10 on day 20. On an odd day the division
    // rounds down to the bet of the day before, which must not be sent again and must be closed.
    EXPECT_EQ(has(mails, mail::bet(day / 2)), day % 2 == 0) << "day " << day;
    EXPECT_EQ(GEMcrazydaveex(day / 2), day % 2 == 0 ? 0 : -1) << "open for one day";
  }
  // The tenth offer is accepted but not fulfilled. The calendar starts again after day 20, while
  // the bets go on with number 11.
  GEMcrazydaveex10var = 1;
  const Mails mails = career.works();
  EXPECT_EQ(mails, (Mails{mail::bet(11), mail::bet_lost})) << "the offer lies on top";
}

// Dates

struct Lover : Career {
  using Career::Career;
  // Points of -1 stand for a date that is agreed but hasn't taken place, and meets() puts in how
  // it went.
  void accepts() { dating::points = -1, dating::is_couple = 1; }
  void meets(double points) { dating::points = points; }
};

TEST(Dating, TakesThreeGoodDatesToAFarewell) {
  Lover career(2, 3);
  EXPECT_TRUE(has(career.works(), mail::first_date(1)));
  career.accepts();
  // Six points are enough to go on, five are not, as the next test shows. The evening after a date
  // stays silent, and the next invitation follows one evening later.
  for (const double day : {6, 8}) {
    career.meets(6);
    EXPECT_FALSE(has(career.works(), mail::rejection));
    EXPECT_TRUE(has(career.works(), mail::second_date(1))) << "day " << day;
    EXPECT_EQ(dating::points, -1);
  }
  career.meets(7);
  career.works();
  const double before = attached::tickets;
  EXPECT_TRUE(has(career.works(), mail::farewell(1)));
  // Compared with the value before, as other mails may have brought tickets too.
  EXPECT_EQ(attached::tickets, before + 4);
  EXPECT_EQ(GEMdate1var, 1);
  EXPECT_EQ(dating::is_couple, 0);
}

TEST(Dating, EndsAfterABadDateOrNoAnswer) {
  Lover career(2, 3);
  career.works();
  career.accepts();
  career.meets(5);
  EXPECT_TRUE(has(career.works(), mail::rejection));
  EXPECT_FALSE(has(career.works(), mail::second_date(1)));
  EXPECT_TRUE(has(career.works_until(12), mail::first_date(2)));
  EXPECT_FALSE(has(career.works(), mail::rejection)) << "nobody answered";
  EXPECT_EQ(dating::partner, 0);
  EXPECT_FALSE(has(career.works(), mail::second_date(2)));
}

TEST(Dating, OffersWhoeverIsLeftAtFiveStars) {
  Lover career(5, 2);
  // Only the fourth is left, so the offer can't simply follow the order of the numbers.
  for (int who = 1; who <= 6; ++who) GEMdate(who) = who != 4;
  EXPECT_TRUE(has(career.works(), mail::first_date(4)));
  career.accepts();
  for (const double day : {7, 11, 13}) {
    career.meets(8);
    EXPECT_TRUE(has(career.works_until(day), day == 13 ? mail::farewell(4) : mail::second_date(4)));
  }
  // This finishes the round of twenty days, so day 3 below belongs to the next one. The mail comes
  // once, and the round after it must be without it.
  career.works_until(20);
  EXPECT_TRUE(has(career.works_until(3), mail::everybody_dated));
  career.works_until(20);
  EXPECT_FALSE(has(career.works_until(3), mail::everybody_dated));
}

// Crowdfunding

TEST(Crowdfunding, PaysForALargePledge) {
  Career career(3, 9);
  const double patience = Gcustomerwaitvar;
  EXPECT_TRUE(has(career.works(), mail::project(3)));
  funding::pledge = 2;
  EXPECT_FALSE(has(career.works(), mail::project_succeeds));
  EXPECT_TRUE(has(career.works(), mail::project_succeeds));
  EXPECT_EQ(GEQstatuevar, 1);
  // This career began on day 9 and so never got the 200 that the evening takes back. With the 120
  // for the project, the patience ends 80 lower.
  EXPECT_EQ(Gcustomerwaitvar, patience + 120 - 200) << "the good mood of day 9 is over, too";
  EXPECT_TRUE(has(career.works_until(15), mail::project(4)));
  EXPECT_FALSE(has(career.works_until(17), mail::project_succeeds)) << "nobody has paid for it";
}

TEST(Crowdfunding, ReturnsASmallPledgeThatFails) {
  int successes = 0;
  for (std::uint64_t seed = 1; seed <= 300; ++seed) {
    Career career(3, 14, seed);
    career.works();
    funding::pledge = 1;
    const bool succeeds = has(career.works_until(17), mail::project_succeeds);
    // A failed project returns the pledge and a successful one its reward, never both.
    EXPECT_EQ(attached::refund, succeeds ? 0 : 750);
    EXPECT_EQ(progress::inspector_is_lenient, succeeds);
    successes += succeeds;
  }
  EXPECT_NEAR(successes, 100, 30) << "one in three";
}

TEST(Crowdfunding, OffersWhatIsLeftUntilEverythingIsFunded) {
  Career career(4, 7);
  // These rewards are already there, so their projects are passed over and the third is the only
  // one left.
  Gdisposalstarvar = Gdishesstarvar = Gtrashstarvar = 3, progress::inspector_is_lenient = 1;
  EXPECT_TRUE(has(career.works(), mail::project(3)));
  funding::pledge = 2;
  career.works_until(10);
  EXPECT_TRUE(has(career.works_until(16), mail::everything_funded));
  Grestaurantstarvar = 5, GDdaystarvar = 1;
  EXPECT_FALSE(has(career.works_until(3), mail::everything_funded));
}

TEST(Crowdfunding, SettlesAPledgeAfterAPromotion) {
  Career career(5, 7);
  EXPECT_TRUE(has(career.works(), mail::project(1)));
  funding::pledge = 2;
  // The promotion is made by hand and moves the calendar back to day 1 while the pledge is still
  // open.
  Grestaurantstarvar = 6, GDdaystarvar = 1;
  EXPECT_FALSE(has(career.works_until(3), mail::project(1))) << "no offer takes the place of a pledge";
  EXPECT_TRUE(has(career.works_until(5), mail::project_succeeds));
  EXPECT_EQ(Gdisposalstarvar, 3);
}

TEST(Reservations, AreJudgedOnTheNextEvening) {
  const struct {
    double reservation, perfect_orders, mail;
  } cases[] = {{1, 3, mail::vip_delighted}, {1, 2, mail::vip_disappointed}, {1000, 0, mail::vip_cancelled}, {0, 0, 0}};
  for (const auto& [reservation, perfect_orders, mail] : cases) {
    Career career(5, 7);
    for (const double day : {8, 12}) {
      EXPECT_TRUE(has(career.works_until(day), mail::vip_invitation));
      EXPECT_EQ(vip::who, day == 8);
      // The orders are added to what is already there, so the second visit is judged by its own
      // three or two and not by the sum.
      vip::reservation = reservation, vip::perfect_orders += perfect_orders;
      const Mails mails = career.works();
      EXPECT_TRUE(mail == 0 || has(mails, mail)) << mail << " after day " << day;
      EXPECT_EQ(vip::reservation, -1);
    }
  }
}

// Whatever a file may hold

TEST(Evening, SendsOnlyLettersThatWereWritten) {
  // The fixed seed repeats the same rounds in every run, so a failure can be looked into again.
  std::mt19937 chance(7);
  const auto below = [&](int count) { return int(chance() % unsigned(count)); };
  const double strange[] = {-1000, -10, -1, -0.5, 0, 0.5, 1, 2, 3, 7, 20.5, 21, 1000, 1e12};
  for (int round = 0; round < 400; ++round) {
    Career career(below(7), below(21), std::uint64_t(round));
    GEQspamfiltervar = -1;
    // About a third of these values are replaced in each round, so strange ones meet in ever new
    // combinations. Whatever they are, an evening must end and each mail it sends must have a
    // letter.
    double* const story[] = {&funding::project,    &funding::pledge,    &dating::partner,      &dating::points,
                             &dating::is_couple,   &dating::preference, &vip::reservation,     &vip::who,
                             &gambler::last_offer, &EMAIL_WINE16var,    &Gwinestarvar,         &GEMcrazydaveex3var,
                             &GDdaystarvar,        &Grestaurantstarvar, &checklist::festivals, &GEMdate2var};
    GAM16winevar = 0;
    for (double* value : story)
      if (below(3) == 0) *value = strange[below(std::size(strange))];
    for (const double mail : career.works()) EXPECT_TRUE(find_letter(mail)) << mail;
  }
}
