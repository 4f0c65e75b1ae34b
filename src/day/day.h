// What all days in the restaurant have in common, be they working days, lessons or Extra Events: orders are placed one
// at a time, the labels of their prep stations blink, and money comes in.
#pragma once
#include "day/prep_stations.h"
#include "engine/stage.h"

// Values of GTdayfinishedvar, on working days, in lessons and in practice ...
namespace DayState {
constexpr double open = 0, closing = 1, report = 2, leaving = 3;
}
// ... and on the day of an Extra Event
namespace EventState {
constexpr double briefing = 0, running = 1, result = 2;
}

bool is_serving();  // not before the opening, and not after the closing

struct Day : Instance {
  void created() override;
  void step() override;
  void alarm1() override;  // the next may come
  void alarm5() override;  // blinking labels turn

  virtual bool shows_prep_station(int number) const;
  void seat_at(int prep_station, const Customer&, int station_object);

  double Lblinkvar[10] = {};  // frames that a label goes on blinking; 0 is the tenth
  double Lalphablinkvar = 1;
  double LTcustomerCKvar = 0;  // position in the cycle of looks

  bool take_turn(int frames = 30);  // which nobody else does for so long
  void hold_others(int frames = 30);
  bool seat(const Customer&, int station_object);  // false if no prep station is free
  int next_look();                                 // of 16
};
