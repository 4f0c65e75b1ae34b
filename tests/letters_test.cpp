// Every letter that the game can send has been written, and there is room for all that it says.
#include "mail/letters.h"

#include <gtest/gtest.h>

#include <functional>
#include <map>
#include <set>

#include "core/career.h"
#include "core/equipment.h"
#include "core/extra_events.h"
#include "core/foods.h"
#include "core/restaurant_look.h"
#include "mail/evening.h"
#include "mail/offers.h"
#include "mail/paper.h"
#include "manager.h"
#include "words.h"

namespace {
// Lists the numbers that may arrive. Those of foods begin at 1001 and run on by the highest level
// of each announced food: two foods with 3 and 5 levels take 1001 to 1008.
bool is_sent(int mail) {
  int about_foods = 0;
  for (const Food& food : foods)
    if (food.announced_level) about_foods += food.highest_level();
  const mail::Range sent[] = {{1, 214},     {270, 270},   {274, 286},  {801, 801}, {803, 805},
                              {808, 808},   {900, 916},   {918, 942},  {944, 960}, {1001, 1000 + about_foods},
                              {1510, 1515}, {1550, 1623}, {1800, 1816}};
  return std::ranges::any_of(sent, [=](const mail::Range& mails) { return mails.holds(mail); });
}

// Each once, in all its versions
struct Written {
  int mail;
  const Letter* letter;
  Paper paper;
};
std::vector<Written> all_letters() {
  std::vector<Written> all;
  std::set<std::string> seen;
  // Five states bring out the versions: the three variables set together are 0 in the first and 1
  // in the other four, while GEMclickstartvar goes from 1 to 5. They are set before find_letter,
  // which may choose by them.
  for (int state = 0; state < 5; ++state)
    for (int mail = 1; mail < 2000; ++mail) {
      progress::inspector_is_lenient = GEMdatingprefvar = vip::who = std::min(state, 1);
      GEMclickstartvar = 1 + state;
      GEMwhoamidatingvar = partner_in(mail);
      const Letter* letter = find_letter(mail);
      EXPECT_TRUE(letter || !is_sent(mail)) << "nobody has written letter " << mail;
      // insert tells whether the text is new, so a letter that reads the same in several states is
      // kept once, with the first number that brought it.
      if (letter && seen.insert(letter->text).second) all.push_back({mail, letter, paper_of(mail)});
    }
  return all;
}

std::vector<std::string> texts_of_today() {
  std::vector<std::string> texts;
  for (int place = 1; place <= new_mails.count(); ++place) {
    const Letter* letter = find_letter(new_mails.at(place));
    EXPECT_TRUE(letter) << "nobody has written letter " << new_mails.at(place);
    if (letter) texts.push_back(letter->text);
  }
  return texts;
}

// '#' is refused though a keyboard has it. The bytes of accented letters in UTF-8 lie outside the
// range from ' ' to '~' and fail too.
bool can_be_typed(char c) { return c == '\n' || (c >= ' ' && c <= '~' && c != '#'); }
}  // namespace

TEST(Letters, HaveRoomForAllThatTheySay) {
  Play play;
  for (const auto& [mail, letter, paper] : all_letters()) {
    const Point size = text_size(letter->text, paper.hand(letter->text));
    EXPECT_LE(size.y, paper.words.bottom - paper.words.top) << mail << ", " << letter->subject;
    EXPECT_LE(size.x, paper.words.right - paper.words.left) << mail << ", " << letter->subject;

    // In a row the subject starts at 28, keeps a gap of 10 and ends before the sender's tag, which
    // closes at 500. A tag 120 wide leaves 342 for the subject.
    const Type row{.font = emailfontF, .scale = 0.5};
    EXPECT_LE(28 + text_size(letter->subject, row).x + 10, 500 - text_size(sender_of(mail).tag, row).x)
        << letter->subject;
  }
}

TEST(Letters, AreWrittenWithCare) {
  Play play;
  std::map<std::string, std::set<int>> subjects;
  for (const auto& [mail, letter, paper] : all_letters()) {
    EXPECT_TRUE(std::ranges::all_of(letter->text, can_be_typed)) << mail << " has a letter that no key types";
    // Something must follow the first blank line: a text that ends with it fails, as 3 < 5 - 2
    // does for "Hi," and two line breaks, and so does a text without one, where find gives npos.
    EXPECT_LT(letter->text.find("\n\n"), letter->text.size() - 2) << mail << " says nothing";
    for (const char* note : {"\nrow:", "\nsubject 2:"}) EXPECT_EQ(letter->text.find(note), std::string::npos) << mail;
    subjects[letter->subject].insert(mail);
  }
  const std::set<std::set<int>> alike{{950, 951}, {953, 954}, {1606, 1607}, {1613, 1614}};
  for (const auto& [subject, mails] : subjects)
    EXPECT_TRUE(mails.size() == 1 || alike.contains(mails) || subject == "New equipment for sale")
        << "several letters are called " << subject;
}

TEST(Letters, PromiseWhatIsAttached) {
  Play play;
  for (int star = 0; star <= 6; ++star)
    for (int day = 1; day <= 20; ++day) {
      // Comes before the star and the day are set, and open_calendar after, since it sends the
      // letters of that day.
      reset_career();
      Grestaurantstarvar = star, GDdaystarvar = day;
      open_calendar();
      double money = 0, tickets = 0, buzz = 0;
      for (const std::string& text : texts_of_today()) {
        money += number_in(text, R"(\(\$(\d+) has been added)");
        tickets += number_in(text, R"(\((\d+) Mysterious Tickets? )");
        buzz += number_in(text, R"(\((\d+)% buzz boost)");
      }
      EXPECT_EQ(money, attached::money) << "star " << star << ", day " << day;
      EXPECT_EQ(tickets, attached::tickets) << "star " << star << ", day " << day;
      EXPECT_EQ(buzz, attached::buzz) << "star " << star << ", day " << day;
    }
}

namespace {
// What letters tell of, and how much of it there is
struct News {
  std::string words;
  std::function<double()> now;
  // Taken when the entry is made, so now must stay declared before it, and the first day is
  // compared with the state at that moment.
  double yesterday = now();
};

template <EventRecords record>
double listed() {
  double events = 0;
  for (int event = 1; event <= events_in_a_family; ++event) events += record(event) != EventRecord::hidden;
  return events;
}
double refused_foods() { return double(std::ranges::count_if(foods, &Food::is_refused)); }
template <bool is_breakfast>
double specialties_for_sale() {
  return double(std::ranges::count_if(foods, [](const Food& food) {
    return food.is_specialty() && food.has(Property::breakfast) == is_breakfast && food.stars <= Grestaurantstarvar;
  }));
}
// Measures by buying: it raises the food's own level as far as upgrades are offered. The level
// stays raised, so the next day shows a rise only if something new is on offer.
double level_of_a_keen_buyer(const Food& food) {
  while (is_upgrade_offered(food)) ++food.star_level;
  return food.star_level;
}
double levels_of_specialties() {
  double sum = 0;
  for (const Food& food : foods)
    if (food.is_specialty()) sum += level_of_a_keen_buyer(food);
  return sum;
}

std::vector<News> all_news() {
  std::vector<News> news{
      {"one more place", [] { return progress::more_menu_slots; }},
      {"installed a new prep station", prep_stations_of_restaurant},
      {"new catering job", listed<GSCcatering>},
      {"(new|invite you to a) Deza Vari challenge", listed<GSCironcook>},
      {"new challenge of the Voviza|first challenge", listed<GSChungryfest>},
      {"no longer ordered", refused_foods},
      {"breakfast foods right away", specialties_for_sale<true>},
      {"new specialty foods", specialties_for_sale<false>},
      {"upgrades for your specialty foods|new upgrades", levels_of_specialties},
  };
  for (const Equipment& one : equipment)
    news.push_back({one.title + std::string(" (is|are) now for sale"), [&one] { return one.value; }});
  for (const Food& food : foods)
    if (!food.is_specialty())
      news.push_back({std::string("(upgrade for|bought) (your |the )?") + food.name,
                      [&food] { return level_of_a_keen_buyer(food); }});
  return news;
}
}  // namespace

TEST(Letters, AnnounceWhatIsNewOnTheDayItComes) {
  Play play;
  std::vector<News> all = all_news();
  const double patience = Gcustomerwaitvar;
  for (int star = 0; star <= 6; ++star)
    for (int day = 1; day <= 20; ++day) {
      SCOPED_TRACE("star " + std::to_string(star) + ", day " + std::to_string(day));
      // The career is not reset between days, unlike in the test of attachments, so what was
      // unlocked or bought carries over.
      Grestaurantstarvar = star, GDdaystarvar = day;
      // Clears the letters of the day before, which would otherwise be read as today's.
      for (int place = 1; place <= MailList::places; ++place) Gmailnew(place) = 0;
      open_calendar();
      const auto is_told = [texts = texts_of_today()](const std::string& words) {
        return std::ranges::any_of(texts, [&](const std::string& text) { return says(text, words); });
      };
      for (News& one : all) {
        // Stores today's number and yields yesterday's in one step. With 2 yesterday and 3 today a
        // letter must tell of it; with 3 and 3, or a drop, none may.
        const double before = std::exchange(one.yesterday, one.now());
        EXPECT_EQ(is_told(one.words), one.yesterday > before) << one.words;
      }
      // Compared with the value from before the first day, not with yesterday's.
      EXPECT_EQ(is_told("wait much longer"), Gcustomerwaitvar > patience);
    }
}
