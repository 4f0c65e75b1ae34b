/*
 * Plays working days of the restaurant frame by frame and checks what the clock, customers,
 * chores, visitors and final report leave in the game's variables. Tests in the Workday fixture
 * usually call begins() first, which starts a day and keeps customers away; then they set up the
 * case, let frames pass or ring one alarm directly, and compare. The game's state is global and
 * shared, so loops over cases start a new day for each case, and values are set after begins(),
 * not before it.
 */
#include <gtest/gtest.h>

#include <map>

#include "core/buzz.h"
#include "core/foods.h"
#include "core/rooms.h"
#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/mail.h"
#include "core/values/menu.h"
#include "core/values/records.h"
#include "day/clock.h"
#include "day/quick_day.h"
#include "day/theworkdayO.h"
#include "day/visitors.h"
#include "foods/burger.h"
#include "foods/fried_chicken.h"
#include "foods/fries.h"
#include "foods/sopapillas.h"
#include "mail/letters.h"
#include "mail/mails.h"
#include "play.h"
#include "words.h"

namespace {
// Somebody who arrives and is told who he is, in place of a real station.
struct Guest : Instance {
  // The initial values are read from the globals at the moment of creation, so a Guest keeps what
  // the day had announced for him even when the next customer overwrites those globals.
  double prep_station = GTapplyprepstvar, look = Gcustomerimagevar, voice = GTmaleorfemalevar, date = GTlovepointsvar,
         vip = GTstarpointsvar;
  void leaves() {
    Gprepstation(int(prep_station)) = PrepStation::free;
    destroy();
  }
};
// With serves(guest) this number goes into the menu slots, and the day then creates a Guest where
// it would otherwise create a food station.
constexpr int guest = 1000001;
const Known<Guest> known{"Guest", guest};

struct Workday : testing::Test {
  Play play;
  theworkdayO* day = nullptr;

  // The slots are emptied after start(), so a test that wants customers has to call serves() or
  // fill the slots itself afterwards. The day pointer is looked up anew, since a loop may begin
  // several days.
  void begins(QuickDay quick = {.menu = {food::corn_dog, food::pretzel, food::salad}}) {
    start(quick);
    day = oldest<theworkdayO>();
    serves(station::none);  // no customers
  }
  // All six slots get the same station, so whichever slot a customer's choice falls on, the
  // outcome is known.
  void serves(int station) {
    for (int slot = 1; slot <= 6; ++slot) GAMslot(slot) = station;
  }
  // The day needs 11598 frames to get from nine to ten at night, so 12000 are enough for any time
  // still ahead. The clock only runs forward: ask for times in ascending order, and assert the
  // result.
  bool reaches(int time) {
    return play.until([=] { return time_now() == time; }, 12000);
  }
  // Books the day at once, without playing up to closing time. Calling it again books another day
  // on top of the last, which the test of menu rot relies on.
  void is_booked() {
    GTdayfinishedvar = DayState::closing;
    day->alarm7();
  }
};

TEST_F(Workday, RunsFromNineToTenByItsClock) {
  begins();
  play.frames(89);
  EXPECT_EQ(time_now(), at(9));
  EXPECT_EQ(GTokpausevar, 0);
  play.frames(1);
  EXPECT_EQ(time_now(), at(9, 1));
  EXPECT_EQ(GTokpausevar, 1);
  // Frames 1 to 90 are over, and one more is held back: this ends at frame 11597, the last of
  // 21:59, and the single frame after it closes the restaurant.
  play.frames(11598 - 90 - 1);
  EXPECT_EQ(time_now(), at(21, 59));
  EXPECT_EQ(GTdayfinishedvar, DayState::open);
  play.frames(1);
  EXPECT_EQ(time_now(), at(22));
  EXPECT_EQ(GTdayfinishedvar, DayState::closing);
  play.frames(5);
  EXPECT_EQ(GTdayfinishedvar, DayState::report);
  play.frames(100);
  EXPECT_EQ(time_now(), at(22));
}

struct BuzzDay {
  const char* name;
  bool rain;
  double buzz, breakfast, aroma, companion, delight, late;
  // Maps a time to the buzz expected then. The map sorts by time, which ADay needs because it
  // can't go back to an earlier hour.
  std::map<int, double> expected;
};
// GoogleTest finds this by its name and prints a failing case as its title rather than as raw
// bytes.
void PrintTo(const BuzzDay& day, std::ostream* out) { *out << day.name; }
struct BuzzThrough : Workday, testing::WithParamInterface<BuzzDay> {};

TEST_P(BuzzThrough, ADay) {
  const BuzzDay& that = GetParam();
  begins();
  Gbuzzvar = that.buzz;
  GDrainvar = that.rain;
  GTBDfoodcount27var = that.breakfast;
  GTBDfoodcount18var = that.aroma;
  GTBDfoodcount10var = that.companion;
  GTBDfoodcount24var = that.delight;
  GTBDfoodcount11var = that.late;
  for (auto [time, buzz] : that.expected) {
    ASSERT_TRUE(reaches(time));
    EXPECT_EQ(Gbuzzvar, buzz) << "at " << time / 60 << ":" << time % 60;
  }
}
// clang-format off
const BuzzDay buzz_days[] = {
    {"breakfast and coffee", false, 40, 1, 1, 0, 0, 0,
     {{at(9, 1), 40}, {at(12), 100}, {at(13), 35}, {at(18), 100}, {at(19), 35}}},
    {"breakfast without guests", false, 0, 2, 0, 0, 0, 0, {{at(11), 10}, {at(13), 0}}},
    {"everything, dry", false, 50, 1, 0, 1, 2, 3,
     {{at(9, 1), 55}, {at(13), 45}, {at(15), 55}, {at(19), 55}, {at(19, 1), 60}, {at(21, 59), 45}}},
    {"everything, rainy", true, 50, 1, 0, 1, 2, 3,
     {{at(13), 50}, {at(15), 45}, {at(19), 45}, {at(19, 1), 50}, {at(21, 59), 35}}},
};
// clang-format on
INSTANTIATE_TEST_SUITE_P(Days, BuzzThrough, testing::ValuesIn(buzz_days));

TEST_F(Workday, APhotoInARushHourCountsAfterIt) {
  begins();
  Gbuzzvar = 60;
  ASSERT_TRUE(reaches(at(12, 30)));
  // In a rush hour the buzz is raised for the moment, and the value to return to waits in
  // LTrushtempvar. So 60 + 5 shows up as 65 only when the rush ends at one o'clock.
  day->LTrushtempvar += 5;
  ASSERT_TRUE(reaches(at(13)));
  EXPECT_EQ(Gbuzzvar, 65);
}

TEST_F(Workday, MoreBuzzBringsCustomersSooner) {
  // Within a bracket of ten, a point of buzz saves about four frames: 471 at 0 and 435 at 9. The
  // neighbours 49 and 50 lie on both sides of such a border, where the wait even grows a little,
  // from 256 to 258. It doesn't fall below 90, so 99 and 120 give the same.
  const std::map<int, int> waits{{-3, 483}, {0, 471},  {9, 435},  {10, 427}, {20, 382}, {30, 336}, {40, 292},
                                 {49, 256}, {50, 258}, {59, 222}, {60, 224}, {70, 191}, {80, 159}, {89, 123},
                                 {90, 125}, {95, 105}, {98, 93},  {99, 90},  {120, 90}};
  for (auto [buzz, frames] : waits) {
    begins();
    // The first customer is due in frame 110. Setting the buzz one frame earlier keeps the day's
    // other events from changing it before the wait is worked out.
    play.frames(109);
    Gbuzzvar = buzz;
    play.frames(1);
    EXPECT_EQ(day->alarm[0], frames) << "with a buzz of " << buzz;
  }
}

TEST_F(Workday, CustomersTakeTheFirstFreePrepStation) {
  begins({.menu = {food::corn_dog, food::pretzel, food::salad}, .star = 2});
  serves(guest);
  Gprepstation1var = PrepStation::taken;
  // A station whose customer is still leaving counts as occupied too, so the guest gets number 3.
  Gprepstation2var = PrepStation::leaving;
  play.frames(110);
  ASSERT_EQ(count<Guest>(), 1);
  EXPECT_EQ(oldest<Guest>()->prep_station, 3);
  EXPECT_EQ(oldest<Guest>()->position(), (Point{-200, 220}));
  EXPECT_EQ(day->Lblinkvar[3], 45);

  // Shortens the wait for the second guest. Stations 1 to 3 are occupied by then, which leaves
  // number 4.
  day->alarm[0] = 31;
  play.frames(31);
  ASSERT_EQ(count<Guest>(), 2);
  EXPECT_EQ(Gprepstation4var, PrepStation::taken);
}

TEST_F(Workday, AFullRestaurantLosesTheCustomer) {
  begins();
  serves(guest);
  for (int number = 1; number <= 4; ++number) Gprepstation(number) = PrepStation::leaving;
  play.frames(110);
  EXPECT_EQ(count<Guest>(), 0);
  // 90 is the shortest wait there is, so a larger value shows that the alarm was set again for a
  // next customer although this one was lost.
  EXPECT_GT(day->alarm[0], 90);
}

TEST_F(Workday, TheCustomersLookLikeTheStarsOfTheRestaurant) {
  struct {
    int star, position;
    double look, voice;
  } const cases[] = {{0, 1, 1289, 0}, {1, 7, 1298, 1},  {2, 2, 1309, 1},  {2, 16, 1316, 0}, {3, 9, 1307, 0},
                     {4, 7, 1334, 1}, {4, 12, 1319, 1}, {5, 14, 1328, 1}, {6, 16, 1336, 1}, {6, 5, 1322, 0}};
  for (const auto& one : cases) {
    begins({.menu = {food::corn_dog, food::pretzel, food::salad}, .star = one.star});
    EXPECT_EQ(GSrestaurantimage, one.star);
    serves(guest);
    // The counter holds the position used last, and the day moves on by one before it picks a
    // look. For position 7 it is set to 6; for position 1 it is set to 16, from where it wraps
    // around.
    day->LTcustomerCKvar = one.position == 1 ? 16 : one.position - 1;
    play.frames(110);
    ASSERT_EQ(count<Guest>(), 1);
    EXPECT_EQ(oldest<Guest>()->look, one.look) << "star " << one.star << ", position " << one.position;
    EXPECT_EQ(oldest<Guest>()->voice, one.voice) << "of look " << one.look;
  }
}

TEST_F(Workday, NobodyOrdersSnacksInARushHour) {
  begins();
  day->alarm[4] = 0;  // no chore comes between
  serves(find_food(food::corn_dog)->station);
  ASSERT_TRUE(reaches(at(12)));
  destroy_every("CDOG_barO");
  Gprepstation4var = PrepStation::free;
  day->Lblinkvar[4] = 0;
  // Only station 4 is left open, so an order during the rush would have to make Lblinkvar[4] rise.
  // The loop checks that in each frame until one o'clock.
  Gprepstation1var = Gprepstation2var = Gprepstation3var = PrepStation::taken;
  while (time_now() < at(13)) {
    ASSERT_EQ(day->Lblinkvar[4], 0);
    play.frames();
  }
  // 500 frames exceed the longest wait in the table of waits, 483, so a customer must have come by
  // then.
  EXPECT_TRUE(play.until([&] { return day->Lblinkvar[4] > 0; }, 500));
}

TEST_F(Workday, NobodyOrdersCornDogsFromTwoStarsOn) {
  begins();
  serves(station::corn_dog);
  for (double stars : {1, 2}) {
    Grestaurantstarvar = stars;
    // An order halts further ones, so the halt is lifted and the old station removed before the
    // alarm is rung by hand for the next rating.
    Ghaltvar = 0;
    destroy_every("CDOG_barO");
    day->alarm0();
    EXPECT_EQ(exists("CDOG_barO"), stars < 2) << stars << " stars";
  }
}

TEST_F(Workday, TheDailySpecialIsOrderedMoreOften) {
  begins({.menu = {food::corn_dog, food::pretzel, food::salad, food::beer}});
  Gdailyspecialvar = 2;
  const char* const stations[] = {"CDOG_barO", "PRZL_barO", "SLAD_barO", "BEER_barO"};
  for (int slot = 1; slot <= 4; ++slot) GAMslot(slot) = find_kind(stations[slot - 1])->number;
  double orders[4] = {};
  constexpr int customers = 2400;
  for (int i = 0; i < customers; ++i) {
    // One round is one customer. The halt and the prep station taken in the round before are
    // reset, or no further order would come; the stations are destroyed after counting so that
    // none is counted twice.
    Ghaltvar = 0;
    Gprepstation1var = PrepStation::free;
    day->alarm0();
    for (int slot = 0; slot < 4; ++slot) orders[slot] += count(stations[slot]);
    for (auto* station : stations) destroy_every(station);
  }
  const double shares[] = {5 / 12., 2 / 12., 2 / 12., 3 / 12.};
  // A share of 5/12 means 1000 of 2400 orders. The tolerance of 0.03 allows 72 more or fewer,
  // about three standard deviations, so chance alone seldom breaks this.
  for (int slot = 0; slot < 4; ++slot) EXPECT_NEAR(orders[slot] / customers, shares[slot], 0.03) << stations[slot];
}

TEST_F(Workday, WhatPilesUpBringsAChoreBeforeTheNextCustomer) {
  begins();
  GTtrashnumbvar = 26;
  GTdishnumbvar = 21;
  // With no station free the chore is chosen and holds up the customers, but it can't begin: the
  // trash stays at 26.
  for (int number = 1; number <= 4; ++number) Gprepstation(number) = PrepStation::taken;
  play.frames(200);
  EXPECT_EQ(day->Lrandomchoreobjvar, 95);
  EXPECT_EQ(Ghaltvar, 1);
  EXPECT_EQ(GTtrashnumbvar, 26);

  // Two stations are freed for two chores. The trash goes first while the dishes still stand at
  // 21, and the dishes follow in the next check.
  Gprepstation2var = Gprepstation3var = PrepStation::free;
  ASSERT_TRUE(play.until([] { return GTtrashnumbvar == 0; }, 31));
  EXPECT_TRUE(exists("W_TRSH_barO"));
  EXPECT_EQ(GTdishnumbvar, 21);
  EXPECT_EQ(day->Lblinkvar[2], 0);
  EXPECT_TRUE(play.until([] { return GTdishnumbvar == 0; }, 61));
}

TEST_F(Workday, ChoresWaitForWhatTheRestaurantCanBear) {
  struct {
    // The references point at the game's globals, so a row names both the pile and the equipment
    // that raises its limit. A pile has to exceed the limit: 25 of trash bring no chore and 26 do,
    // but at level 3 it takes 51.
    double& pile;
    double amount;
    double& help;
    double level;
    bool comes;
  } const cases[] = {{GTtrashnumbvar, 25, Gtrashstarvar, 1, false},   {GTtrashnumbvar, 26, Gtrashstarvar, 2, true},
                     {GTtrashnumbvar, 50, Gtrashstarvar, 3, false},   {GTtrashnumbvar, 51, Gtrashstarvar, 3, true},
                     {GTratsnumbvar, 20.5, GEQrathotelvar, -1, true}, {GTratsnumbvar, 50, GEQrathotelvar, 1, false},
                     {GTdishnumbvar, 20, Gdishesstarvar, 1, false}};
  for (const auto& one : cases) {
    begins();
    one.pile = one.amount;
    one.help = one.level;
    play.frames(180);
    EXPECT_EQ(one.pile == 0, one.comes) << one.amount;
    // A pile too small for a chore is still there, and is cleared so that it can't bring one in
    // the next case.
    GTtrashnumbvar = GTratsnumbvar = GTdishnumbvar = 0;
  }
}

TEST_F(Workday, SomebodyWantsAPhotoAfterManyPerfectOrders) {
  begins();
  GSNAPburgervar = 15;
  GSNAPbeervar = 20;
  // 14 is not enough for a photo, so this count has to survive, while the burgers' count starts
  // again from 0 once their photo is asked for.
  GSNAPsteakvar = 14;
  play.frames(145);
  EXPECT_EQ(GSNAPwhichonevar, 1);
  EXPECT_EQ(GSNAPburgervar, 0);
  play.frames(60);
  EXPECT_EQ(GSNAPwhichonevar, 3);
  EXPECT_EQ(GSNAPlimitvar, 2);
  EXPECT_EQ(GSNAPsteakvar, 14);
}

TEST_F(Workday, ARobberNeedsSomethingToTake) {
  struct {
    double hour, money;
    // Zero stands for a robber who never comes. He wants more than 1000: with 1001 he arrives,
    // with exactly 1000 he doesn't.
    int comes_at;
  } const cases[] = {{1, 1001, at(10)}, {0, 1001, at(11)}, {3, 1001, at(9, 31)}, {1, 1000, 0}};
  for (const auto& one : cases) {
    begins();
    day->Lletsrobberyvar = 5;
    day->Lletsrobberyhrvar = one.hour;
    Gmoneyvar = one.money;
    const bool came = play.until([&] { return day->Lletsrobberyvar != 5; }, 12000);
    EXPECT_EQ(came ? time_now() : 0, one.comes_at);
  }
}

TEST_F(Workday, IsBookedOnceTheLastCustomerHasGone) {
  // Half the perfect orders count for the restaurant, half the bad ones against it, and a robbery
  // counts 15 either way: 20 - 1 + 15 = 34 with the robber caught, 20 - 1 - 15 = 4 when robbed.
  // The result is kept between 0 and 100, so 250 perfect orders give 100 and not 125.
  struct {
    const char* name;
    double perfect, bad, missed_chores, robbery, inspection, expected;
  } const cases[] = {{"a robber caught", 40, 2, 0, -1, 0, 34}, {"robbed", 40, 2, 0, 1, 0, 4},
                     {"chores missed", 10, 4, 3, 0, 0, 0},     {"halves round to even", 11, 3, 1, 0, 0, 2},
                     {"a record", 250, 0, 0, 0, 0, 100},       {"inspected", 20, 0, 3, 0, 1, 10}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.name);
    begins();
    // Puts the clock at 9:59 in the evening, so only the last minute has to be played.
    GDhourvar = 9, GDminutevar = 59, GDampmvar = 2;
    ASSERT_TRUE(reaches(at(22)));
    // A customer on his way out holds up the booking: 300 frames later the day is still closing,
    // and it is booked within 15 frames of the station becoming free.
    Gprepstation1var = PrepStation::leaving;
    today::perfect_orders = one.perfect, today::bad_orders = one.bad;
    GTBDbadchoresvar = one.missed_chores, GTBDrobberyvar = one.robbery, GDinspectionvar = one.inspection;
    play.frames(300);
    EXPECT_EQ(GTdayfinishedvar, DayState::closing);
    Gprepstation1var = PrepStation::free;
    play.frames(15);
    EXPECT_EQ(GTdayfinishedvar, DayState::report);
    EXPECT_EQ(Gbuzzvar, one.expected);
    EXPECT_EQ(today::inspection, -one.inspection);
    EXPECT_EQ(ever::perfect_orders, one.perfect);
    EXPECT_EQ(GDdaytotalvar, 2);
  }
}

TEST_F(Workday, PeopleTalkAboutARobberyUntilTheNextDay) {
  // The result is -1 for a robber caught, 1 for a successful robbery and 0 for none. In the last
  // case 2 + 15 = 17 of blame would outweigh the praise of 10, so it is cut to -10 and the buzz
  // ends at 0.
  for (const auto& [result, perfect, praise, blame] :
       {std::tuple{-1, 40, 35, -2}, {1, 40, 20, -17}, {0, 40, 20, -2}, {1, 20, 10, -10}}) {
    begins();
    today::perfect_orders = perfect, today::bad_orders = 4;
    GTBDrobberyvar = result;
    is_booked();
    play.enter(mainmenuR);
    // The talk must rest on the day as it was booked, so a robber caught afterwards may not change
    // it.
    ++today::robbers_caught;  // in a practice
    EXPECT_EQ(talk_of_last_day().praise, praise);
    EXPECT_EQ(talk_of_last_day().blame, blame);
    EXPECT_EQ(Gbuzzvar, praise + blame);
  }
}

TEST_F(Workday, PleasesItsVisitorsAsTheirLettersSay) {
  for (const double is_lenient : {0, 1})
    for (const bool is_good : {true, false}) {
      begins();
      progress::inspector_is_lenient = is_lenient;
      // The limits are read from the letters themselves, after the inspector's leniency is set, so
      // text and rules can't drift apart. If the letter says three chores, two missed ones must
      // pass and three must fail.
      const double strikes = number_in(find_letter(mail::inspection_tomorrow)->text, "miss (\\w+) chores"),
                   meals = number_in(find_letter(mail::vip_invitation)->text, "eat (\\w+) meals");
      GDinspectionvar = 1, vip::reservation = vip::confirmed;
      GTBDbadchoresvar = is_good ? strikes - 1 : strikes;
      vip::perfect_orders = is_good ? meals : meals - 1;
      is_booked();
      for (BuzzEffect praise : {BuzzEffect::passed_inspection, BuzzEffect::vip_success})
        EXPECT_EQ(percent_of(praise) > 0, is_good) << int(praise) << ", " << strikes << " strikes";
      for (BuzzEffect blame : {BuzzEffect::failed_inspection, BuzzEffect::vip_disaster})
        EXPECT_EQ(percent_of(blame) < 0, !is_good) << int(blame) << ", " << strikes << " strikes";
    }
}

TEST_F(Workday, PeopleTireOfAFoodThatStaysOnTheMenu) {
  begins();
  const Food &corn_dog = *find_food(food::corn_dog), &pretzel = *find_food(food::pretzel),
             &fries = *find_food(food::fries);
  *fries.menu_rot = 1;  // and never owned
  // The count grows by one per booked day and stops at 2, which is why the third day expects 2
  // again.
  for (double days : {1, 2, 2}) {
    is_booked();
    EXPECT_EQ(*corn_dog.menu_rot, days);
    EXPECT_EQ(progress::menu_rot_is_news, days == 2);
  }
  // A food given up starts again from 0, while the fries, never owned, keep their 1.
  pretzel.ownership = 0;
  is_booked();
  EXPECT_EQ(*pretzel.menu_rot, 0);
  EXPECT_EQ(*fries.menu_rot, 1);
}

TEST_F(Workday, ContinueSavesAllThatWasEarned) {
  begins();
  ASSERT_TRUE(reaches(at(22)));
  play.frames(5);
  ASSERT_EQ(GTdayfinishedvar, DayState::report);
  const Point button = room_to_grid({515, 545});
  // Taps before the mail is written are ignored; the same button works 40 frames later.
  play.taps(button);
  EXPECT_EQ(GTdayfinishedvar, DayState::report) << "while the mail is being written";
  play.frames(40);
  GTmoneyaddvar = 300;
  const double money = Gmoneyvar;
  // This tap lands beside the button and must not end the report.
  play.taps(room_to_grid({607, 545}));
  EXPECT_EQ(GTdayfinishedvar, DayState::report);
  play.taps(button);
  // The second tap checks that leaving happens once: the 300 still being paid in are added a
  // single time, and one unloading object exists.
  play.taps(button);
  EXPECT_EQ(GTdayfinishedvar, DayState::leaving);
  EXPECT_EQ(Gmoneyvar, money + 300);
  EXPECT_EQ(count("unloadingbacktomainO"), 1);
}

TEST_F(Workday, MoneyComesInDollarByDollar) {
  begins();
  const double money = Gmoneyvar;
  GTmoneyaddvar = 40;
  play.frames(39);
  EXPECT_EQ(Gmoneyvar, money + 39);
  // Only one dollar is left after 39 frames, so the four spare frames show that the payment stops
  // at 40.
  play.frames(5);
  EXPECT_EQ(Gmoneyvar, money + 40);
  EXPECT_EQ(GTmoneyaddvar, 0);
}

TEST_F(Workday, ATipFlashesAndIsCounted) {
  begins();
  // Both tips ring the jar, but the ticket is no money: the sum stays at 8.
  for (double tip : {8., mysterious_ticket}) {
    GTtipdisplayvar = tip;
    day->alarm[3] = 30;
    play.frames(30);
  }
  EXPECT_EQ(today::tips, 8);
  EXPECT_EQ(play.heard(tipjarSND), 2);
}

TEST_F(Workday, TheInspectorComesFourTimes) {
  const auto is_here = [] { return exists<INS_theinspectorO>(); };
  begins();
  GDinspectionvar = 1;
  ASSERT_TRUE(play.until(is_here, 12000));
  EXPECT_TRUE(time_now() >= at(10) && time_now() <= at(12)) << time_now() / 60;

  begins();
  GDinspectionvar = 1;
  // These are hours of a twelve-hour clock, so 1, 6 and 9 mean 13:00, 18:00 and 21:00.
  const double hours[] = {12, 1, 6, 9};
  std::ranges::copy(hours, day->LTvisithourvar);
  for (int time : {at(12), at(13), at(18), at(21)}) {
    ASSERT_TRUE(play.until(is_here, 12000));
    EXPECT_EQ(time_now(), time);
    // He has to be gone before the next round, or its wait would end at once with the same visit.
    ASSERT_TRUE(play.until(std::not_fn(is_here), 1200));
  }
}

TEST_F(Workday, TheDateComesForTheFavouriteFoodAndTextsInTheEvening) {
  begins({.menu = {food::fries, food::pretzel, food::salad}});
  GEMwhoamidatingvar = 5;  // loves French fries
  GEMdatingprefvar = 1;
  day->LTdatinghour = 2;
  day->LTtextinghour = 8;
  ASSERT_TRUE(reaches(at(14)));
  // The visit starts an alarm of 60 frames, and the other 30 give the order time to appear.
  play.frames(60 + 30);
  const auto* date = oldest<FRYS_barO>();
  ASSERT_TRUE(date);
  EXPECT_TRUE(date->Llovepointsvar);
  EXPECT_EQ(date->LcustomerimageS, customerdateF5S);
  EXPECT_EQ(date->Lmaleorfemalevar, 1);

  ASSERT_TRUE(reaches(at(20)));
  EXPECT_EQ(day->alarm[8], 60);
  play.frames(60 + 30);
  // In the evening the date only sends messages, so no second order of fries may turn up.
  EXPECT_EQ(count<FRYS_barO>(), 0);
  EXPECT_EQ(day->alarm[8], 0) << "the texting has found a prep station";
}

TEST_F(Workday, TheVipOrdersThreeTimes) {
  begins({.menu = {food::burger, food::chicken_breast, food::nachos, food::fish}});
  vip::who = vip::reservation = 1;
  int orders = 0;
  for (int time : {at(16), at(17), at(18, 10)}) {
    ASSERT_TRUE(reaches(time));
    EXPECT_EQ(day->alarm[9], 10);
    EXPECT_EQ(day->LTVIPprogressvar, ++orders);
  }
  EXPECT_EQ(count("TST_thetasterO"), 1);

  // Sooner or later it is a burger.
  while (!exists<BUGR_barO>()) {
    // The dish is picked by chance. Lifting the halt and freeing all stations lets the alarm place
    // another order until one is a burger.
    Ghaltvar = 0;
    for (int place = 1; place <= 4; ++place) Gprepstation(place) = PrepStation::free;
    day->alarm9();
  }
  EXPECT_TRUE(oldest<BUGR_barO>()->Lstarpointsvar);
  EXPECT_FALSE(oldest<BUGR_barO>()->Llovepointsvar);
  GTVIPleavevar = 3;
  play.frames(30);
  EXPECT_EQ(GTVIPleavevar, 0);
}

TEST_F(Workday, AVipWithoutHisDishesStaysAway) {
  // One missing dish out of the four in the letter is enough: at 16:00 the visit is called off and
  // its alarm isn't set.
  begins({.menu = {food::pizza, food::steak, food::soup}});  // and no pasta
  EXPECT_TRUE(says(find_letter(mail::vip_invitation)->text, "pizza, soup, pasta and steak"));
  vip::reservation = 1;
  ASSERT_TRUE(reaches(at(16)));
  EXPECT_EQ(vip::reservation, 1000);
  EXPECT_EQ(day->alarm[9], 0);
}

TEST_F(Workday, NobodyIsDatedInPractice) {
  GTlovepointsvar = 1;  // the date's last text message has left it so
  Gspecialeventvar = -1;
  Gtryoutorpracticevar = 0;
  GTfooddisplayvar = food::fries;
  // A practice is set up by hand here instead of with begins(), so the fixture's day pointer stays
  // null and the day is reached only through the globals and the stations it creates.
  play.enter(restaurantR);
  create<theworkdayO>();
  play.frames(30);
  ASSERT_TRUE(exists<FRYS_barO>());
  EXPECT_FALSE(oldest<FRYS_barO>()->Llovepointsvar);
}
}  // namespace
