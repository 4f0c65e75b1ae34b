#pragma once
#include "stations/order.h"

namespace coffee {
enum { pour, creamer, sugar };
}

struct COFE_barO : Order {
  COFE_barO();

  double Lrecipesugarvar = 1;            // cubes, for those who take any
  double jug_tilt = 1, jug_opacity = 0;  // of the creamer
  std::array<double, 5> Ldropvar{};      // how far each cube has fallen, in pixels; 0: not put in

  void created() override;
  void step() override;
  int wanted(int item) const override;
  Ticket texts() const override;
  void put(int item, By by) override;
  void draw_work(Canvas&) override;

 private:
  int flow_ = 0;  // frames since the coffee was poured
};
