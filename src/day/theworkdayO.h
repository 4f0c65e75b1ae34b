// The controller of every day in the restaurant but the Extra Events: a working day from 9:00 AM to 10:00 PM, the
// tutorial that opens a new career, and the practice of a food or of the chores. What it does at an alarm stands in the
// file of that subject.
#pragma once
#include "core/values/restaurant.h"
#include "day/day.h"
#include "stations/swing.h"

struct theworkdayO : Day {
  void created() override;
  void step() override;
  void pressed_anywhere(const Touch&) override;
  void key_pressed(int key) override;  // developer_keys.cpp
  void draw(Canvas&) override;

  void alarm0() override;   // a customer comes: arrivals.cpp
  void alarm2() override;   // a minute has passed: clock.cpp
  void alarm3() override;   // a tip flashes
  void alarm4() override;   // chores and situations: chores.cpp
  void alarm6() override;   // practice.cpp
  void alarm7() override;   // closing.cpp
  void alarm8() override;   // the date, and later the texting: guests.cpp
  void alarm9() override;   // an order of the VIP: guests.cpp
  void alarm10() override;  // the crowd of the tutorial: tutorial/slides.cpp
  void alarm11() override;  // the opening banner

  bool shows_prep_station(int number) const override;

  // Money, tips and combo
  double Lgreenalphavar = 0;  // money has just come in
  double Ltipalphavar = 0, Ltipdeductalphavar = 0;
  double Lcomboalphavar = 0;

  // Clock and buzz
  double LTrushtempvar = 0;      // the buzz that comes back at noon and after a rush hour
  double Lalphayellowvar = 1.5;  // the buzz has just changed
  void flash_buzz();

  // Chores and situations
  double Lflushcountdownvar = 0;              // grows until the restroom needs somebody
  double Lrandomchoreobjvar = station::none;  // waits for a prep station; the empty one if none does
  double Lletsrobberyvar = 0;                 // 5: there may be a robbery today, 10000: now
  double Lletsrobberyhrvar = 0;

  // Special guests
  double LTvisithourvar[4] = {};  // of the inspector
  double LTinspectcheckpointvar = 0;
  double LTinspecttagvar = 0;                    // he is here
  double LTdatinghour = -1, LTtextinghour = -1;  // -1: not today, 100: it has come
  double LTVIPprogressvar = 0;                   // orders called, 10: cancelled

  // Practice and tutorial
  double Lfoodpracticevar = 0;  // station object
  double LTslidevar = 0;
  double LTwhitefadevar = 0;
  double LTburgercountvar = 1;  // next order of the crowd
  Swing Lbeaconvar{.pace = 0.05, .low = 0.1, .high = 1.4};

  double LTnomoreclickvar = 0;  // the report has been left

 private:
  void begin_working_day();

  void announce(const struct Occasion&);
  void change_buzz(const Occasion&);
  void begin_rush_hour();

  void expect_guests();
  void expect_chores();
  void look_for_inspector();
  void look_for_date();
  void look_for_vip();
  void see_off_vip();
  void look_for_robber();
  int choose_chore();
};
