#pragma once
#include "stations/order.h"

namespace soda {
enum { cup, cola, tea, grape, water, diet, to_the_right, to_the_left, blast, ice, pour };
}

// A cup of the right size is held under the right tap. Whatever goes into it settles the size, and the drink the tap.
struct SODA_barO : Order {
  SODA_barO();

  double LsodasizeCKvar = 1;    // small, medium, large, jumbo
  double LsodaflavorCKvar = 1;  // the tap, from the left

  void step() override;
  Box area(int item) const override;
  void put(int item, By by) override;
  int judge() const override;
  void draw_base(Canvas&) override;
  void draw_work(Canvas&) override;

 private:
  int tap() const { return soda::cola + int(LsodaflavorCKvar) - 1; }  // over the cup
  Point cup_foot() const;
  void fizz() const;
  void hold_under(double flavor, bool comes_round = false);  // from the other end of the row

  struct Lift {
    double height = 0, top = 0;
  } lift_;  // the cup rises to its place
  double LTcupalphavar = 0;
  double ice_ = 0, blast_ = 0;  // opacity while they fall into the cup
  int flow_ = 0;                // frames since the drink was poured
};
