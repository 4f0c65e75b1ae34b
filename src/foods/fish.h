#pragma once
#include "stations/order.h"

namespace fish {
enum { seasoning, lemon, head, scales, tail };
}

// Head, scales and tail come off with three cuts, and then the fillet is seasoned and grilled.
struct FISH_barO : Order {
  FISH_barO();

  const double Lfishstarvar = star_level();  // a better fish that comes meanwhile is for others

  void step() override;
  bool takes(int item, By by) const override;
  bool may_grab(int) const override { return true; }
  void grabbed(int item) override;
  void put(int item, By by) override;
  int judge() const override;
  void draw_work(Canvas&) override;

 private:
  void lay(Layer) override;
  bool is_long() const { return Lfishstarvar == 2 || Lfishstarvar == 3; }

  int since_[fish::tail + 1] = {};  // frames since each cut, by its item; 0: not yet
  By ended_by_ = By::touch;
};
