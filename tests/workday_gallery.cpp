/*
 * Sets up moments of a working day as named screens, each with a function that brings a Play to
 * that moment. Those that show the bar at a given hour begin with day_at, which starts a day, sets
 * its clock and returns it. They then write the figures and opacities they want straight into the
 * globals and the day's fields, without playing up to them. The full house lets a seeded day run
 * instead, and the practice lesson builds its day by hand.
 */
#include "core/rooms.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/equipment.h"
#include "core/values/menu.h"
#include "core/values/records.h"
#include "day/quick_day.h"
#include "day/theworkdayO.h"
#include "engine/numbers.h"
#include "gallery.h"
#include "stations/tables.h"

namespace {
// The bar below, as it stands at some time of a day.
theworkdayO& day_at(Play& play, int hour, int minute, bool pm) {
  // Starts the day first, because theworkdayO has to exist before its fields can be written.
  start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad}, .star = 3});
  auto& day = *oldest<theworkdayO>();
  play.frames(2);
  GTokpausevar = 1;
  // Set after the two frames, so that these can't move the clock. The hours are those of a
  // twelve-hour clock, with 2 for pm and 1 for am.
  GDhourvar = hour, GDminutevar = minute, GDampmvar = pm ? 2 : 1;
  // Cleared for every screen; the rainy one sets it again.
  day.Lalphayellowvar = 0;
  // The day belongs to the stage, so the reference holds only as long as that day exists.
  return day;
}

const Screen dawn{"hud-dawn", [](Play& play) {
                    day_at(play, 9, 7, false);
                    // The best row is 3 while no running row is set, as after a row that has
                    // ended.
                    Gmoneyvar = 212, Gbuzzvar = 64, today::best_combo = 3;
                    GTBDfoodcount18var = GTBDfoodcount27var = 1;
                  }};
const Screen rush{"hud-rush-hour", [](Play& play) {
                    auto& day = day_at(play, 12, 5, true);
                    Gmoneyvar = 348, GTisitrushhourvar = 1, GTperfectcombosvar = 4;
                    // Set by hand, since no order was served that could light them up.
                    day.Lgreenalphavar = day.Lcomboalphavar = 1;
                  }};
const Screen rain{"hud-rain", [](Play& play) {
                    auto& day = day_at(play, 2, 30, true);
                    Gmoneyvar = 690, Gbuzzvar = 71, GTperfectcombosvar = 12, GDrainvar = 1, GDinspectionvar = 1;
                    GTBDfoodcount10var = 1;
                    // Written after day_at, which would put the first of them back to 0.
                    day.Lalphayellowvar = day.Lcomboalphavar = day.LTinspecttagvar = 1;
                  }};
const Screen locked{"hud-combo-locked", [](Play& play) {
                      day_at(play, 4, 18, true);
                      // The best and the held row are both 12, as they are once a row has been
                      // broken off.
                      Gmoneyvar = 905, Gbuzzvar = 75, today::best_combo = GTtempcomboholdvar = 12, GTflashcombo1var = 1;
                      GTBDfoodcount24var = 1;
                    }};
const Screen tip{"hud-tip", [](Play& play) {
                   auto& day = day_at(play, 9, 12, true);
                   // The tip is a plain sum here; the next screen puts the mark of a mysterious
                   // ticket into the same variable.
                   Gmoneyvar = 1200, Gbuzzvar = 92, GTperfectcombosvar = 9, GTtipdisplayvar = 12, GEQtipjarvar = 2;
                   GTBDfoodcount11var = 1;
                   day.Lcomboalphavar = 1, day.Ltipalphavar = day.Ltipdeductalphavar = 4;
                 }};
const Screen ticket{"hud-ticket", [](Play& play) {
                      auto& day = day_at(play, 8, 24, true);
                      // A special value in place of a sum, which makes the tip display show the
                      // ticket.
                      Gbuzzvar = 92, GTtipdisplayvar = mysterious_ticket, GEQtipjarvar = 3;
                      day.Ltipalphavar = 5.5, day.Ltipdeductalphavar = 5.5;
                    }};
const Screen rich{"hud-long-figures", [](Play& play) {
                    auto& day = day_at(play, 12, 59, true);
                    // Seven digits of money and three each of buzz and combo, at a time with four
                    // digits, test the room that the figures have.
                    Gmoneyvar = 1284500, Gbuzzvar = 115, GTperfectcombosvar = 108;
                    day.Lcomboalphavar = 1;
                  }};
const Screen closed{"hud-closed", [](Play& play) {
                      day_at(play, 10, 0, true);
                      // Closing comes before the report; the day's summary has a screen of its
                      // own.
                      Gmoneyvar = 1562, today::best_combo = 12, GTdayfinishedvar = DayState::closing;
                    }};

const Screen full_house{
    "working-day", [](Play& play) {
      // Comes before the start, so that the day draws the same guests every time.
      seed_random(12);  // guests of every taste, and the robber
      start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad, food::beer, food::fries, food::burger},
                     .star = 3});
      Gcustomerwaitvar = 10000;
      Gbuzzvar = 100;
      play.frames(1000);
      // Set after the long run, in which a verdict could have ended the row; 15 more frames then
      // bring it on the screen.
      GTperfectcombosvar = 6;
      play.frames(15);
    }};

const Screen report{
    "day-complete", [](Play& play) {
      day_at(play, 10, 0, true);
      GTdayfinishedvar = DayState::report;
      // 23 + 6 + 1 makes a day of 30 orders.
      today::perfect_orders = 23, today::average_orders = 6, today::bad_orders = 1, today::chores_done = 4;
      GTBDbadchoresvar = 1, today::tips = 38, today::crumbs = 412, today::best_combo = 9;
      // Worked out backwards from the money at hand, so the day's income is 216 whatever the
      // balance is.
      today::opening_balance = Gmoneyvar - 216;
      today::toilets_flushed = 2, today::rats_trapped = 1, today::dishes_washed = 12, today::bags_thrown = 3;
    }};

const Screen practice{"lesson-practice", [](Play& play) {
                        // Mode, kind of lesson and food are all set before theworkdayO is created,
                        // and the room is entered first.
                        Gspecialeventvar = -1;
                        Gtryoutorpracticevar = 0;
                        GTfooddisplayvar = food::corn_dog;
                        play.enter(restaurantR);
                        create<theworkdayO>();
                        // Gives the lesson 80 frames to get going before the picture.
                        play.frames(80);
                      }};
}  // namespace
