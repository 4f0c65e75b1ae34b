// Every letter that the game can send has been written, and there is room for all that it says.
#include "mail/letters.h"

#include <gtest/gtest.h>

#include <map>
#include <regex>
#include <set>

#include "core/career.h"
#include "mail/evening.h"
#include "mail/offers.h"
#include "mail/paper.h"
#include "manager.h"

namespace {
struct Mails {
  int first, last;
};
constexpr Mails sent[] = {{1, 214},   {270, 270}, {274, 286},   {801, 801},   {803, 805},   {808, 808},  {900, 916},
                          {918, 942}, {944, 960}, {1001, 1067}, {1510, 1515}, {1550, 1623}, {1800, 1816}};

// Each once, in all its versions
struct Written {
  int mail;
  const Letter* letter;
  Paper paper;
};
std::vector<Written> all_letters() {
  std::vector<Written> all;
  std::set<std::string> seen;
  for (int state = 0; state < 5; ++state)
    for (const Mails& mails : sent)
      for (int mail = mails.first; mail <= mails.last; ++mail) {
        progress::inspector_is_lenient = GEMdatingprefvar = vip::who = std::min(state, 1);
        GEMclickstartvar = 1 + state;
        GEMwhoamidatingvar = partner_in(mail);
        const Letter* letter = find_letter(mail);
        EXPECT_TRUE(letter) << "nobody has written letter " << mail;
        if (letter && seen.insert(letter->text).second) all.push_back({mail, letter, paper_of(mail)});
      }
  return all;
}

bool can_be_typed(char c) { return c == '\n' || (c >= ' ' && c <= '~' && c != '#'); }
}  // namespace

TEST(Letters, HaveRoomForAllThatTheySay) {
  Play play;
  for (const auto& [mail, letter, paper] : all_letters()) {
    const Point size = text_size(letter->text, paper.hand(letter->text));
    EXPECT_LE(size.y, paper.words.bottom - paper.words.top) << mail << ", " << letter->subject;
    EXPECT_LE(size.x, paper.words.right - paper.words.left) << mail << ", " << letter->subject;

    const Type row{.font = emailfontF, .scale = 0.5};
    EXPECT_LE(28 + text_size(letter->subject, row).x + 10, 500 - text_size(sender_of(mail), row).x) << letter->subject;
  }
}

TEST(Letters, AreWrittenWithCare) {
  Play play;
  std::map<std::string, std::set<int>> subjects;
  for (const auto& [mail, letter, paper] : all_letters()) {
    EXPECT_TRUE(std::ranges::all_of(letter->text, can_be_typed)) << mail << " has a letter that no key types";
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
  const auto promised = [](const std::string& text, const char* words) {
    std::smatch sum;
    return std::regex_search(text, sum, std::regex(words)) ? std::stod(sum[1]) : 0;
  };
  for (int star = 0; star <= 6; ++star)
    for (int day = 1; day <= 20; ++day) {
      reset_career();
      Grestaurantstarvar = star, GDdaystarvar = day;
      open_calendar();
      double money = 0, tickets = 0;
      for (int place = 1; place <= MailList::places; ++place)
        if (const Letter* letter = find_letter(new_mails.at(place))) {
          money += promised(letter->text, R"(\(\$(\d+) has been added)");
          tickets += promised(letter->text, R"(\((\d+) Mysterious Tickets? )");
        }
      EXPECT_EQ(money, attached::money) << "star " << star << ", day " << day;
      EXPECT_EQ(tickets, attached::tickets) << "star " << star << ", day " << day;
    }
}
