#pragma once
#include "chores/chore.h"

namespace trash {
enum { lift, toss, sanitize };
}

// One bag after the other is lifted and thrown, in one sweep or in two.
struct W_TRSH_barO : Cleaning {
  W_TRSH_barO();

  double LtrashcountCKvar;                                       // bags left
  bool is_lifted = false, is_rising = false, is_flying = false;  // the one in hand
  bool is_thrown_early = false;                                  // while it still rises
  double lifted_y = 0, lifting_speed = 0;
  double LTYrightXvar = 0, LTYdownYvar = 0, LTanglevar = 0;  // on its flight
  double LTalphashiftvar = 0;

  void step() override;
  bool takes(int item, By by) const override;
  void put(int item, By by) override;
  Box area(int item) const override;
  bool may_grab(int item) const override;
  void grabbed(int item) override;
  bool wants(const Touch&) const override;
  void draw_base(Canvas&) override;
  void draw_work(Canvas&) override;

 private:
  bool moves() const { return is_rising || is_flying; }
  bool is_thrown() const { return is_thrown_early || is_flying; }
  bool has_bag() const { return LtrashcountCKvar > is_thrown(); }  // besides the one that is thrown
  void rise();
  void fly();
  void land();   // in the dumpster
  void hurry();  // the bag that is thrown
};
