// How people walk along the bottom of the restaurant: with a bob and a long stride to their target, gliding to a stand
// 42 pixels past it. Whoever is sent off walks out at the right.
#pragma once
#include "engine/geometry.h"
#include "engine/numbers.h"

struct Walk {
  double Lwalkinginvar = 0, Lhowfarwalkvar = 0;  // where they are, and where they want to be
  double LSslowwalkspeedvar = 12;
  double LTcustwalkaddvar = 0;                       // lifted or lowered by the bob
  double LTcustwalkvariablevar = 0.1 + random(0.6);  // the bob's speed
  bool bob_speed_rises = false;

  void walk(double stride = 12) {
    if (Lwalkinginvar < Lhowfarwalkvar) {
      Lwalkinginvar += stride;
    } else {
      Lwalkinginvar += LSslowwalkspeedvar;
      if (LSslowwalkspeedvar > 0) LSslowwalkspeedvar -= 2;
    }
    if (Lwalkinginvar < Lhowfarwalkvar) bob();
  }
  void walk_off() { Lhowfarwalkvar = 1400; }
  bool has_left() const { return Lwalkinginvar > 1350; }
  Point feet() const { return {Lwalkinginvar, 660 + LTcustwalkaddvar}; }

 private:
  void bob() {
    if (!bob_speed_rises && !bob_by(-0.15)) bob_speed_rises = true;
    if (bob_speed_rises && !bob_by(0.15)) bob_speed_rises = false;
  }
  bool bob_by(double change) {
    if (change < 0 ? LTcustwalkvariablevar <= -1 : LTcustwalkvariablevar >= 1) return false;
    LTcustwalkaddvar += LTcustwalkvariablevar += change;
    return true;
  }
};
