#pragma once
#include "stations/order.h"

namespace chicken_breast {
enum { seasoning, blow };
}

// Pounded with the mallet, exactly six times, and seasoned.
struct CHKN_barO : Order {
  CHKN_barO();

  void entered() override;
  void step() override;
  void put(int item, By by) override;
  void draw_work(Canvas&) override;

 private:
  void lay(Layer) override;

  Point struck_;  // where the mallet has come down
  double LThammerturnvar = 90, LThammeralphavar = 0;
};
