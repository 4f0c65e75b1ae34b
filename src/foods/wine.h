#pragma once
#include "stations/order.h"

namespace wine {
enum { bottle, cork };
}

// The right bottle is chosen first, and then the cork pulled out of it.
struct WINE_barO : Order {
  WINE_barO();

  double LwineCKvar = 1;       // the bottle on the counter
  double LcorkforceCKvar = 0;  // how far the cork is pulled
  bool is_uncorked() const { return LcorkforceCKvar > 350; }

  void created() override;
  void step() override;
  bool takes(int item, By by) const override;
  void put(int item, By by) override;
  int judge() const override;
  void draw_work(Canvas&) override;

 private:
  void pull(double force);
};
