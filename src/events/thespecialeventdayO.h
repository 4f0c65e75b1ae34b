// The controller of an Extra Event: it tells what is asked, lets the orders come and judges them.
#pragma once
#include <memory>

#include "core/extra_events.h"
#include "day/day.h"
#include "events/script.h"

// On the paper before and after
namespace EventPanel {
constexpr Box back_button{277, 515, 462, 572}, begin_button{597, 515, 707, 572}, continue_button{424, 515, 607, 572};
}

struct thespecialeventdayO : Day {
  void created() override;
  void step() override;
  void pressed_anywhere(const Touch&) override;
  void draw(Canvas&) override;  // screens.cpp

  void alarm0() override;   // the next order
  void alarm2() override;   // a second has passed
  void alarm3() override;   // the end
  void alarm6() override;   // the opening banner has gone
  void alarm11() override;  // it comes

  const EventFamily& family = *event_family();
  const ExtraEvent& event = *event_being_played();
  std::unique_ptr<EventScript> script;

  double LTloseorwinvar = 0;  // 1 won, 0 too few good orders, -1 too many bad ones
  double LTnomoreclickvar = 0;
  int result_age = 0;  // frames that it has been shown

 private:
  double strikes_ = 0, impact_ = 0;  // the latest strike lands large

  void prepare();
  void begin();
  void judge();
  void celebrate() const;
  void leave();
  bool listens() const;

  void draw_strikes(Canvas&, double x, double scale = 1) const;  // screens.cpp
  void draw_corner(Canvas&) const;
  void draw_paper(Canvas&) const;
  void draw_tally(Canvas&) const;
};
