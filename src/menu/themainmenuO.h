// The management room between two working days. One object keeps the page that is shown and all that its drawing reads;
// what a page offers stands in the page's own file.
#pragma once

#include <array>

#include "core/values/menu.h"
#include "core/values/restaurant.h"
#include "engine/stage.h"

struct Page;

struct themainmenuO : Instance {
  // Locks
  double Lholdonasecvar = 1;    // 1 for two seconds after the entry
  double LTnomoreclickvar = 0;  // 1 a day is being started, -1 the view changes: meanwhile nothing is heard

  // Money on its way, and the red flash of a refusal
  double Lmoneydeductvar = 0;
  double Lmoneyaddvar = 0;
  double Lcantaffordvar = 0;

  double Lreclickconfirmvar = 0;  // what a second tap buys: 1 the food of the card, or the row of the equipment

  // Light on what the pointer touches
  double continue_light = 0.85;  // of the promotion
  double detractors_light = 0.5, boosters_light = 0.5, prices_light = 0.5, try_out_light = 0.2;
  std::array<double, 7> event_lights{0.2, 0.2, 0.2, 0.2, 0.2, 0.2, 0.2};
  double lit_event = 0;
  double Lalphaselectem1var = 0.5, Lalphaselectem2var = 0.5;  // the buttons in a mail
  double Lalphapurchasevar = 0.1;
  double LTBBactivemenuvar = 0;  // 1 on the start tile, with too few foods to open

  // Fades and pulses
  double Lstarrestalphavar = 0;                      // the large panel of the checklist and the event lists
  double Lpulsealphavar = 0.2, Lpulsewhichvar = -1;  // the star that comes next
  double LcurtainsYvar = 0, LcurtainsYmotionvar = 0;

  // The expected buzz
  double Lnowdisplaybuzzvar = 0;  // 1 once there is a forecast
  double LTbuzzdrawvar = 0;
  double LTbuzzvar = 0;  // counts down to the last digit on the Daily Buzz page
  double Lalphayellowvar = 0;

  // Where the player is within the pages
  double LTbacktobuzzvar = 0;   // 1: the Active Menu page was opened from the Daily Buzz page
  double Ltutorialpagevar = 1;  // 1 to 8
  double LunlockHFvar = 0;      // 1: the festival list sells instead of starting
  double LGSdisplayvar = 0;     // 1: achievements in place of the checklist
  double Lupgradetextvar = 0;   // the food under the pointer: 0 none, 1 has an upgrade, 2 is not owned

  void created() override;  // entry.cpp
  void destroyed() override { settle_money(); }
  void step() override;
  void draw(Canvas& canvas) override;
  void pressed_anywhere(const Touch& touch) override;
  void key_pressed(int key) override;

  void alarm2() override { forget_first_tap(); }
  void alarm5() override;  // forecasts the buzz again: daily_buzz.cpp
  void alarm6() override;  // confetti: promotion.cpp
  void alarm7() override { Lholdonasecvar = 0; }

  void save();

  // Whatever is bought takes two taps. The first one asks for the second.
  bool confirm(double purchase = 1);  // true with the second
  void forget_first_tap() { Lreclickconfirmvar = 0; }
  bool pay(double price);  // false if the money is too little
  bool can_pay(double price) const;
  void charge(double price) { Lmoneydeductvar += price; }
  void refuse();
  void settle_money();

  void forecast_buzz();  // daily_buzz.cpp

  void save_soon();  // in the background, while the game goes on

 private:
  const Page* listening_page() const;  // none while nothing is heard
  void settle();                       // after a change of what lies under the hand
  void light_what_is_touched();
  void move_money();

  // The page, the card, the letter, and whether festivals are sold
  std::array<double, 4> under_the_hand() const {
    return {Gwhichmenuvar, GTfooddisplayvar, GTreadingmailvar, LunlockHFvar};
  }
  std::array<double, 4> shown_ = under_the_hand();
};
