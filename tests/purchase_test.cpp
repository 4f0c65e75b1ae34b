// What the player buys in the management room, and what it costs.
#include <gtest/gtest.h>

#include "catalog/catalog.h"
#include "core/equipment.h"
#include "core/foods.h"
#include "core/slots.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/mail.h"
#include "core/values/records.h"
#include "mail/mails.h"
#include "mail/offers.h"
#include "manager.h"
#include "menu/food_shop.h"
#include "menu/texts/equipment_texts.h"
#include "words.h"

namespace {
const Box purchase{320, 477, 495, 517}, upgrade{325, 407, 475, 512};

struct Shop : Manager {
  using Manager::Manager;
  // Sets the number of the open card directly instead of tapping its picture; the frame lets the
  // menu take notice before a tap follows.
  void opens_card(double food) {
    GTfooddisplayvar = food;
    frames();
  }
  void buys_food(double food) {
    opens_card(food);
    taps(purchase);
    taps(purchase);
  }
  void buys_row(int row) {
    taps_row(row);
    taps_row(row);
  }
  // A price is counted down from Gmoneyvar over several frames, and Lmoneydeductvar holds what is
  // still to go. With 7500 shown and 1000 pending, the player really has 6500.
  double balance() { return Gmoneyvar - menu().Lmoneydeductvar; }
};
}  // namespace

TEST(Purchase, TakesTwoTapsAndTheWholePrice) {
  Shop play(menu_page::buy_foods);
  Gmoneyvar = 1200;
  play.opens_card(8);
  play.taps(purchase);
  EXPECT_EQ(play.heard(clicktoconfirmSND), 1);
  // The question still stands after 86 frames; after the 90 of the next test it has lapsed.
  play.frames(86);
  play.taps(purchase);
  EXPECT_EQ(GAM8saladvar, 0);
  EXPECT_EQ(GTRK_SLAD8var, 11);
  EXPECT_EQ(progress::foods_owned, 1);
  play.frames(24);
  EXPECT_EQ(Gmoneyvar, 0);
}

// The late tap counts as a first one: it asks again, so the sound is heard twice and nothing is
// bought.
TEST(Purchase, IsOffWhenTheSecondTapComesLate) {
  Shop play(menu_page::buy_foods);
  play.opens_card(8);
  play.taps(purchase);
  play.frames(90);
  play.taps(purchase);
  EXPECT_EQ(GAM8saladvar, -1);
  EXPECT_EQ(play.heard(clicktoconfirmSND), 2);
}

// The first tap only asks and the second is refused, hence a single nosaleSND. The refusal leaves
// the question open, so one more tap is enough once the money is there.
TEST(Purchase, IsRefusedForOneDollar) {
  Shop play(menu_page::buy_foods);
  Gmoneyvar = 1199;
  play.buys_food(8);
  EXPECT_EQ(GAM8saladvar, -1);
  EXPECT_EQ(play.heard(nosaleSND), 1);
  EXPECT_GT(play.menu().Lcantaffordvar, 0);
  Gmoneyvar = 1200;
  play.taps(purchase);
  EXPECT_EQ(GAM8saladvar, 0) << "the second tap still counts";
}

TEST(Purchase, CannotSpendMoneyTwice) {
  Shop play(menu_page::buy_foods);
  const Food &wine = *find_food(food::wine), &chicken = *find_food(food::chicken_breast),
             &fish = *find_food(food::fish);
  // One dollar short of all three: after wine and chicken the balance is the price of the fish
  // less 1, although Gmoneyvar still shows enough for it. A check against Gmoneyvar alone would
  // sell the fish, too.
  Gmoneyvar = wine.price + chicken.price + fish.price - 1;
  for (const Food* food : {&wine, &chicken, &fish}) play.buys_food(food->number);
  EXPECT_TRUE(wine.is_owned() && chicken.is_owned());
  EXPECT_FALSE(fish.is_owned());
  EXPECT_EQ(play.balance(), fish.price - 1);
  EXPECT_GE(Gmoneyvar, fish.price) << "all was counted down before the third tap could come";
}

TEST(Purchase, IsPaidBeforeACareerIsSaved) {
  Shop play(menu_page::equipment);
  // Income that is still being counted in. Leaving the page must settle it together with the price
  // at once, 7500 + 255 - 650 = 7105, and the 100 frames at the end show that neither is booked
  // twice.
  play.menu().Lmoneyaddvar = 255;
  play.buys_row(1);
  play.taps("< Back to Main");
  EXPECT_EQ(Gmoneyvar, 7500 + 255 - 650);
  EXPECT_EQ(summary_of_slot(1).money, Gmoneyvar);
  play.frames(100);
  EXPECT_EQ(Gmoneyvar, 7500 + 255 - 650);
}

// Two taps buy the second star and close the card, so the third must not buy another level: of
// 7500 just 1000 is gone.
TEST(Purchase, OfALevelClosesTheCard) {
  Shop play(menu_page::upgrades);
  GAM18burgervar = 0;
  play.opens_card(18);
  play.taps(upgrade);
  play.taps(upgrade);
  play.taps(upgrade);
  EXPECT_EQ(Gburgerstarvar, 2);
  EXPECT_EQ(checklist::upgrades, 1);
  EXPECT_EQ(GTfooddisplayvar, 0);
  EXPECT_TRUE(foods_are_coming()) << "those that are still on offer";
  EXPECT_EQ(play.balance(), 6500);
}

// Buying leaves GTtextorstarviewvar at 1; the way back to the foods resets it to 0.
TEST(Purchase, OfALevelLeavesTheViewOfTheCards) {
  Shop play(menu_page::upgrades);
  GAM18burgervar = 0;
  play.opens_card(18);
  play.taps(shop::levels_of_card.area);
  play.taps(upgrade);
  play.taps(upgrade);
  ASSERT_EQ(Gburgerstarvar, 2);
  EXPECT_EQ(GTtextorstarviewvar, 1) << "the next card shows its levels, too";
  play.opens_card(18);
  play.taps("< Back to Foods");
  EXPECT_EQ(GTtextorstarviewvar, 0);
}

TEST(Equipment, ChangesWhatItPromises) {
  Shop play;
  for (double* value : {&GEQtipjarvar, &GEQtablesnackvar, &GEQdishwashervar, &GEQtoiletvar}) *value = -1;
  Gmoneyvar = 10000;
  Grestaurantstarvar = 3;
  play.arrives(menu_page::equipment);
  const double patience = Gcustomerwaitvar;
  play.buys_row(4);
  play.buys_row(5);
  EXPECT_EQ(GEQtipjarvar, 2);
  EXPECT_EQ(Gcustomerwaitvar, patience + 90);
  EXPECT_EQ(GScounterimage, 10);

  play.taps("Next Page");
  Gdishesstarvar = 3;
  play.buys_row(4);
  EXPECT_EQ(GEQdishwashervar, 1);
  EXPECT_EQ(Gdishesstarvar, 3);

  // Uses balance() and not Gmoneyvar, as the purchases before may still be counted down.
  const double before = play.balance();
  Gdisposalstarvar = 3;
  play.buys_row(3);
  EXPECT_EQ(play.balance(), before) << "the toilet is as good as it gets";
  EXPECT_EQ(GEQtoiletvar, -1);
}

TEST(Equipment, KeepsCustomersPatientIfItSaysSo) {
  Play play;
  for (const Equipment& item : equipment) {
    // Taken anew for each item, because the effects of the items add up in the same game.
    const double before = Gcustomerwaitvar;
    install(item);
    EXPECT_EQ(Gcustomerwaitvar > before, says(description_of(item), "customers.* patient")) << item.title;
  }
}

// The first two taps buy; after that a single tap switches between 2 and 0 without a question or a
// price.
TEST(Equipment, SwitchesOffAndOnForNothing) {
  Shop play(menu_page::equipment);
  Gdailyspecialvar = -1;
  play.taps("Next Page");
  play.buys_row(1);
  EXPECT_EQ(Gdailyspecialvar, 2);
  play.taps_row(1);
  EXPECT_EQ(Gdailyspecialvar, 0);
  play.taps_row(1);
  EXPECT_EQ(Gdailyspecialvar, 2);
  EXPECT_EQ(play.balance(), 6500);
}

// Three tries bring two tickets and cost 7500 - 3500 = 4000 in all.
TEST(Equipment, TicketsAreSoldOneAfterTheOther) {
  Shop play(menu_page::equipment);
  GEQmysteryticketvar = -1;
  for (int turn = 0; turn < 3; ++turn) play.taps("Next Page");
  play.buys_row(2);
  play.buys_row(2);
  play.buys_row(3);
  EXPECT_EQ(Gmysteryticketsvar, 2);
  EXPECT_EQ(Gmoneyvar, 3500);
}

TEST(Equipment, ATapOnAnotherRowAsksAgain) {
  Shop play(menu_page::equipment);
  for (int row : {2, 3, 2}) play.taps_row(row);
  EXPECT_EQ(GEQdeepfryervar, -1);
  EXPECT_EQ(play.heard(clicktoconfirmSND), 3);
  // The loop has left a question open on row 2. The tap on row 1 has to withdraw it, or the next
  // one on row 2 would buy.
  GEQgrillvar = 1;
  for (int row : {1, 2}) play.taps_row(row);
  EXPECT_EQ(GEQdeepfryervar, -1) << "also on one that is bought";
}

// These offers ask no second question: one tap accepts and pays, 1499 - 300 = 1199, and a repeated
// tap costs nothing.
TEST(MailOffers, AreAcceptedOnceAndPaid) {
  Shop play;
  Gmoneyvar = 1499;
  GTreadingmailvar = 1558;
  GEMcrazydaveex5var = 0;
  play.taps_row(1);
  play.taps_row(1);
  EXPECT_EQ(GEMcrazydaveex5var, 1);
  EXPECT_EQ(play.balance(), 1199);

  GTreadingmailvar = 941;
  GEMclickstartvar = 2;
  GEMclickstartexvar = 0;
  play.taps_row(2);
  EXPECT_EQ(GEMclickstartexvar, 0);
  EXPECT_EQ(play.heard(nosaleSND), 1);
  play.taps_row(1);
  EXPECT_EQ(GEMclickstartexvar, 1);
  EXPECT_EQ(play.balance(), 949);

  GTreadingmailvar = 924;
  GEMdatingpointsvar = -10;
  GEMwhoamidatingvar = 3;
  play.taps_row(1);
  EXPECT_EQ(GEMdatingpointsvar, -10) << "that is somebody else";
  GEMwhoamidatingvar = 2;
  play.taps_row(1);
  EXPECT_EQ(GEMdatingpointsvar, -1);
  EXPECT_EQ(GEMdatingexvar, 1);

  GTreadingmailvar = 919;
  play.taps_row(1);
  play.taps_row(2);
  EXPECT_EQ(GEMdatingprefvar, 0);
}

TEST(MailOffers, CostWhatTheirButtonsSay) {
  Shop play;
  const auto pays = [&](double mail, int button) {
    GTreadingmailvar = mail;
    const std::string question = offers_in(mail)[std::size_t(button - 1)].question;
    const double before = Gmoneyvar = 10000;
    play.taps_row(button);
    // The price is read from the question itself, so text and cost can't drift apart unnoticed.
    EXPECT_EQ(before - play.balance(), number_in(question, R"(\$([\d,]+))")) << question;
    // Without this a pending price would be charged to the next offer: 200 left over would make
    // one of 300 look like 500.
    play.menu().settle_money();
  };
  for (int project = 1; project <= 5; ++project)
    for (const int button : {1, 2}) {
      // Offered anew for each button, since the first one has already turned the offer into a
      // pledge.
      funding::project = project, funding::pledge = funding::is_offered;
      pays(mail::project(project), button);
      EXPECT_EQ(funding::pledge, button == 1 ? funding::small : funding::large);
    }
  GEMcrazydaveex0var = gambler::is_offered;
  pays(mail::bet(0), 1);
}
