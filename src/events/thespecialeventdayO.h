// The controller of an Extra Event: it tells what is asked, brings the orders and judges them. What only one family
// does stands in the file of that family.
#pragma once
#include "core/extra_events.h"
#include "day/day.h"

// Values of GTdayfinishedvar
namespace EventState {
constexpr double briefing = 0, running = 1, result = 2;
}

struct thespecialeventdayO : Day {
  void created() override;
  void pressed_anywhere(const Touch&) override;
  void draw(Canvas&) override;  // screens.cpp

  void alarm0() override;   // the next order
  void alarm2() override;   // a second has passed
  void alarm3() override;   // the end
  void alarm6() override;   // the opening banner has gone
  void alarm11() override;  // it comes

  const EventFamily& family = *event_family();
  const ExtraEvent& event = *event_being_played();

  double LTloseorwinvar = 0;  // 1 won, 0 too few good orders, -1 too many bad ones
  double LTnomoreclickvar = 0;

  double LTminutevar = 0, LTsecondvar = 0;  // until a party ends
  double Lwavevar = 1;                      // of a challenge, from 1
  double Lwavestepvar = 1;                  // the next order of the wave, 0 once all of them are out
  double LHFrecipecountvar = 0;             // orders that a festival has still to come
  double LTalarmtimevar = 0;                // frames until the next of them

 private:
  struct Script {
    int hold, retry;                             // frames
    void (thespecialeventdayO::*bring_order)();  // and say when the next one comes
    bool (thespecialeventdayO::*is_over)();      // asked every second
    void (thespecialeventdayO::*draw_status)(Canvas&) const;
  };
  static const Script scripts[];
  const Script& script() const { return scripts[int(family.mode) - 1]; }

  void prepare();
  void begin();
  void judge();
  void leave(bool won);
  void draw_strikes(Canvas&) const;  // screens.cpp
  void draw_paper(Canvas&) const;

  void invite_guest();  // catering.cpp
  bool party_is_over();
  void draw_party(Canvas&) const;
  void serve_wave();  // deza_vari.cpp
  bool waves_are_over();
  void draw_waves(Canvas&) const;
  void demand_recipe();  // festival.cpp
  bool recipes_are_over();
  void draw_recipes(Canvas&) const;
};
