// The mail as its reader finds it: three lists, letters that pay out, ask and answer.
#include <gtest/gtest.h>

#include "core/slots.h"
#include "core/values/mail.h"
#include "core/values/records.h"
#include "mail/mails.h"
#include "mail/reader.h"
#include "manager.h"
#include "menu/mail.h"

namespace {
// Drives the mail reader by taps and compares what it shows with what it stores. has() fills a
// list and has its rows put up, opens() taps a row, and goes_on() closes the letter again. rows()
// reads the row objects on the page, while mails_in() reads the stored list behind them, so a test
// can check either side. The buttons change their meaning with the state: what shows another list
// while no letter is open closes or files the letter while one is.
constexpr Point new_mails_button{390, 205}, second_button{390, 275}, third_button{390, 345};

struct MailReader : Manager {
  // The list is passed as the function that gives access to its places, which count from 1.
  // Callers pass at most fifteen mails. The 40 frames let the rows appear before a test taps one.
  void has(std::initializer_list<double> mails, double& (*list)(int) = Gmailnew) {
    // All places are cleared first, or a shorter list would keep the tail of the one before it.
    for (int place = 1; place <= 15; ++place) list(place) = 0;
    int place = 0;
    for (double mail : mails) list(++place) = mail;
    put_up_mail();
    frames(40);
  }
  // Rows are 26 apart: row 1 is tapped at y = 134, row 13 at y = 446. The tap on a point runs no
  // frames after itself, so they are added here.
  void opens(int row) {
    taps(Point{600, 108 + 26.0 * row});
    frames();
  }
  // Needs an open letter. Without one the same button would switch to the read mails instead.
  void goes_on() {  // back to the list, until it is complete
    taps(second_button);
    frames(40);
  }
  std::vector<double> rows() {
    std::vector<double> mails;
    every<ICONemailsO>([&](auto& row) { mails.push_back(row.Lemailvar); });
    return mails;
  }
};
using Mails = std::vector<double>;

// Reading stops at the first 0, so a gap left by a removed mail would hide those behind it and
// fail the comparison.
Mails mails_in(double& (*list)(int)) {
  Mails mails;
  for (int place = 1; place <= 15 && list(place) != 0; ++place) mails.push_back(list(place));
  return mails;
}
}  // namespace

TEST(MailReader, TakesAMailFromNewToReadToFavouritesAndAway) {
  MailReader play;
  EXPECT_EQ(play.rows(), (Mails{801, 270})) << "what waits for a new manager";
  play.opens(2);
  EXPECT_EQ(GTreadingmailvar, 270);
  play.opens(1);
  EXPECT_EQ(GTreadingmailvar, 270) << "the rows are hidden";
  play.goes_on();
  EXPECT_EQ(play.rows(), Mails{801});

  play.taps(second_button);
  play.frames(40);
  EXPECT_EQ(play.rows(), Mails{270});
  play.opens(1);
  // With a read letter open, the third button files it under the favourites. The list of read
  // mails comes back, and it is empty now.
  play.taps(third_button);
  play.frames(40);
  EXPECT_EQ(play.rows(), Mails{});

  play.taps(third_button);
  play.frames(40);
  EXPECT_EQ(play.rows(), Mails{270});
  play.opens(1);
  play.taps(new_mails_button);
  EXPECT_TRUE(is_mail_open()) << "that button is gone while a letter is open";
  // For a letter opened from the favourites the same button takes it out of them, and it goes to
  // no other list.
  play.taps(third_button);
  play.frames(40);
  EXPECT_FALSE(is_mail_open());
  EXPECT_EQ(mails_in(Gmailfav), Mails{});
  EXPECT_EQ(mails_in(Gmailnew), Mails{801});
}

TEST(MailReader, KeepsANewMailAmongTheReadOnesToo) {
  MailReader play;
  // The same mail stands in places 1 and 3, so removal has to go by the opened place and not by
  // the mail's number.
  play.has({801, 270, 801});
  play.opens(1);
  play.taps(third_button);
  EXPECT_EQ(mails_in(Gmailold), Mails{801});
  EXPECT_EQ(mails_in(Gmailfav), Mails{801});
  EXPECT_EQ(mails_in(Gmailnew), (Mails{270, 801})) << "the other one is still unopened";
}

TEST(MailReader, CountsWhatIsStillUnopened) {
  MailReader play;
  play.has({1, 2, 3, 4, 5, 6});
  // The number is kept by the buttons, and the oldest one is asked. It falls when the letter is
  // opened and must not fall again on the way back to the list.
  const auto count = [] { return oldest<ICONemailmenuselectO>()->Lnewemailsvar; };
  EXPECT_EQ(count(), 6);
  play.opens(4);
  EXPECT_EQ(count(), 5);
  play.goes_on();
  EXPECT_EQ(mails_in(Gmailnew), (Mails{1, 2, 3, 5, 6}));
  EXPECT_EQ(count(), 5);
}

TEST(MailReader, LightsTheButtonOfTheListThatIsShown) {
  MailReader play;
  // A button counts as lit only at full alpha, so one that is still fading is left out.
  const auto lit = [] {
    std::vector<double> buttons;
    every<ICONemailmenuselectO>([&](auto& button) {
      if (button.Lmyalphavar == 1) buttons.push_back(button.Liconvar);
    });
    return buttons;
  };
  play.opens(1);
  play.goes_on();  // by the button that stands where that of the read mails does
  EXPECT_EQ(lit(), std::vector<double>{1});
  play.taps(second_button);
  play.frames(40);
  play.opens(1);
  play.taps(third_button);
  play.frames();
  EXPECT_EQ(lit(), std::vector<double>{2}) << "the letter has gone to the favourites, the player hasn't";
}

TEST(MailReader, IsNotSeenBeforeTheChecklistIsLeft) {
  MailReader play;
  const auto expect_nothing = [] {
    every<ICONemailsO>([](auto& row) { EXPECT_FALSE(row.visible) << "mail " << row.Lemailvar; });
    every<ICONemailmenuselectO>([](auto& button) { EXPECT_FALSE(button.visible) << "button " << button.Liconvar; });
  };
  Gwhichmenuvar = menu_page::checklist;
  play.enter(mainmenuR);
  expect_nothing();
  // The check runs throughout the 40 frames, because a row that flashes up for a single frame
  // would be missed by a look at the end.
  play.after_frame = expect_nothing;
  play.frames(40);
  // The rows do exist by now. Without this line the test would also pass if there were none to be
  // visible.
  EXPECT_EQ(play.rows(), (Mails{801, 270}));
}

TEST(MailReader, IsHeldOnTheWayFromTheChecklist) {
  MailReader play;
  Gwhichmenuvar = menu_page::checklist;
  play.frames();
  // The height 460 lies between the middles of rows 13 (446) and 14 (472), so the list is filled
  // to the last place to have rows there.
  const Point go_on_and_a_row{460, 460};
  play.has({1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15});
  // The finger that leaves the checklist is still down when the hub appears under it. Only a new
  // tap may open a letter.
  play.presses(go_on_and_a_row);
  play.frames(3);
  play.releases();
  EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
  EXPECT_FALSE(is_mail_open());
  play.taps(go_on_and_a_row);
  EXPECT_TRUE(is_mail_open());
}

TEST(MailReader, AcceptsNoOfferWithADoubleTapOnItsRow) {
  MailReader play;
  GEMcrazydaveex(1) = gambler::is_offered;
  // Twelve mails before it put the bet in row 13, whose middle at y = 446 lies in the box below.
  // In the open letter the button that accepts covers the same spot.
  play.has({1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, mail::bet(1)});
  const Box row_of_the_bet{600, 436, 700, 453};
  // Here the taps don't wait for the page to settle, as the ordinary taps() would. The first opens
  // the letter and the second must be ignored.
  play.taps_in_haste(row_of_the_bet, 2);
  EXPECT_EQ(GTreadingmailvar, mail::bet(1));
  EXPECT_EQ(GEMcrazydaveex(1), gambler::is_offered);
  play.taps(row_of_the_bet);
  EXPECT_EQ(GEMcrazydaveex(1), gambler::is_accepted);
}

TEST(MailReader, StaysOpenWhileThePlayerLooksElsewhere) {
  MailReader play;
  play.opens(1);
  play.taps(AMoptionsS);
  play.goes_back();
  EXPECT_EQ(GTreadingmailvar, 801);
  play.goes_back();
  EXPECT_FALSE(is_mail_open());
  EXPECT_TRUE(exists<themainmenuO>()) << "the back key closes the letter before it quits";
}

TEST(MailReader, PaysWhatIsAttachedOnce) {
  // The references bind to the game's own values, so a case can set them although the table is
  // const. The last number is the expected gain, which differs from the attached amount where a
  // mail only raises mail_makes_buzz by 1.
  const struct {
    double mail;
    double& attached;
    double amount;
    double& receives;
    double more;
  } cases[] = {
      {1511, attached::money, 450, Gmoneyvar, 450},
      {1586, attached::money, 1000, Gmoneyvar, 1000},
      {1555, GEMcrazydavebetvar, 300, Gmoneyvar, 300},
      {1557, GEMcrazydavebetvar, 600, Gmoneyvar, 600},
      {947, attached::refund, 750, Gmoneyvar, 750},
      {1816, attached::perfect_day, 250, Gmoneyvar, 250},
      {1600, attached::tickets, 2, Gmysteryticketsvar, 2},
      {1618, attached::tickets, 2, Gmysteryticketsvar, 2},
      {933, attached::tickets, 4, Gmysteryticketsvar, 4},
      {1599, attached::buzz, 10, progress::mail_makes_buzz, 1},
      {1587, attached::buzz, 20, progress::mail_makes_buzz, 1},  // two such mails came before one was opened
      {1599, attached::buzz, 0, progress::mail_makes_buzz, 0},
      {1556, GEMcrazydavebetvar, 0, Gmoneyvar, 0},
      {931, attached::tickets, 4, Gmysteryticketsvar, 0},  // asks for a date, and brings nothing
  };
  for (const auto& [mail, attached, amount, receives, more] : cases) {
    MailReader play;
    attached = amount;
    const double before = receives;
    play.has({mail});
    play.opens(1);
    play.frames(120);
    EXPECT_EQ(receives, before + more) << "mail " << mail;
    // The letter is now opened a second time, from the read mails, and must bring nothing more.
    play.goes_on();
    play.taps(second_button);
    play.frames(40);
    play.opens(1);
    play.frames(120);
    EXPECT_EQ(receives, before + more) << "mail " << mail << " read again";
  }
}

TEST(MailReader, LosesNoMoneyThatIsStillBeingCounted) {
  MailReader play;
  const double before = Gmoneyvar;
  attached::money = 450, attached::perfect_day = 250;
  play.has({1510, 1816});
  play.opens(1);
  play.frames(5);
  play.taps(second_button);
  play.frames(3);
  // Mail 1510 has left the list, so row 1 is now 1816. Only a few frames have passed, and the
  // first sum is still being added up.
  play.opens(1);
  EXPECT_LT(Gmoneyvar, before + 450);
  // The restaurant opens with three foods at least, so the slots are filled before the start tile
  // is tapped.
  for (int slot = 1; slot <= 3; ++slot) GT_AMslot(slot) = slot;
  play.taps(AMstartdayS);
  // Starting the day settles both sums at once: 450 and 250 make 700. The saved career has to
  // contain them too.
  EXPECT_EQ(Gmoneyvar, before + 700);
  play.frames(75);
  EXPECT_EQ(stage.room(), &restaurantR);
  EXPECT_EQ(summary_of_slot(1).money, before + 700);
}

TEST(MailReader, AnswersOffersOnce) {
  const struct {
    double mail;
    int button;
    double& state;
    double open, accepted, price;
  } cases[] = {
      {1550, 1, GEMcrazydaveex0var, 0, 1, 300},  {1558, 1, GEMcrazydaveex5var, 0, 1, 300},
      {1573, 1, GEMcrazydaveex20var, 0, 1, 300}, {942, 1, GEMclickstartexvar, 0, 1, 250},
      {940, 2, GEMclickstartexvar, 0, 2, 1500},  {949, 1, vip::reservation, 0, 1, 0},
      {924, 1, GEMdatingpointsvar, -10, -1, 0},  {919, 1, GEMdatingprefvar, -1, 1, 0},
      {919, 2, GEMdatingprefvar, 1, 0, 0},
  };
  for (const auto& [mail, button, state, open, accepted, price] : cases) {
    MailReader play;
    GEMclickstartvar = GEMwhoamidatingvar = 2;
    Gmoneyvar = 2000;
    state = open;
    // The letter is opened directly, without a row, so the state set just before is what its
    // buttons find.
    GTreadingmailvar = mail;
    play.taps_row(button);
    EXPECT_EQ(state, accepted) << "mail " << mail;
    // The second tap must not charge again. The 60 frames let the money finish counting: for mail
    // 940 it goes from 2000 to 500.
    play.taps_row(button);
    play.frames(60);
    EXPECT_EQ(Gmoneyvar, 2000 - price) << "mail " << mail;

    // One coin short, a priced offer stays open: 299 doesn't buy what costs 300. A free one is
    // accepted even with -1.
    Gmoneyvar = price - 1, state = open;
    play.taps_row(button);
    EXPECT_EQ(state, price > 0 ? open : accepted) << "mail " << mail << " can't be paid";
  }
}

TEST(MailReader, OffersOnlyWhatIsStillOpen) {
  const struct {
    double mail;
    double& state;
    double value;
  } cases[] = {
      {1550, GEMcrazydaveex0var, -1}, {1550, GEMcrazydaveex0var, 100}, {1556, GEMcrazydaveex6var, 0},
      {940, GEMclickstartexvar, -1},  {949, vip::reservation, -1},     {949, vip::reservation, 1000},
      {928, GEMdatingpointsvar, -10},  // somebody else is waiting for an answer
      {924, GEMdatingpointsvar, 0},   {925, GEMdatingpointsvar, -10},
  };
  for (const auto& [mail, state, value] : cases) {
    MailReader play;
    GEMclickstartvar = GEMwhoamidatingvar = 2;
    // There is money enough for the dearest offer, so a refusal can't be due to the price.
    Gmoneyvar = 5000;
    state = value;
    GTreadingmailvar = mail;
    play.forget();
    for (int button : {1, 2}) play.taps_row(button);
    EXPECT_EQ(state, value) << "mail " << mail;
    // The state alone wouldn't betray a button that sets the value it already has, but its sound
    // would.
    EXPECT_EQ(play.heard(keysrtSND), 0) << "mail " << mail;
  }
}
