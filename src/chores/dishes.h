#pragma once
#include <optional>

#include "chores/chore.h"

namespace dishes {
enum { left, right, rack };  // where the sponge goes, and at last the dish
}

// The sponge follows the finger to and fro until the dish is clean.
struct W_DISH_barO : Cleaning {
  W_DISH_barO();

  double LdishcountCKvar;  // still to wash
  double LwipesCKvar = 0;  // done on this one
  double sponge_x = 100, LTspongealphavar = 0;
  double LTdishYvar = 0, LTdishalphavar = 0;

  void created() override;
  void step() override;
  void destroyed() override;
  void alarm5() override;  // another bubble
  void entered() override;
  bool takes(int item, By by) const override;
  void put(int item, By by) override;
  bool wants(const Touch&) const override;
  void pressed_anywhere(const Touch&) override;
  void held_anywhere(const Touch&) override;
  void draw_base(Canvas&) override;
  void draw_work(Canvas&) override;

 private:
  struct Gesture {
    Finger finger;
    Point from;
    bool may_rack;
  };
  std::optional<Gesture> gesture_;
  void draw_sponge(Canvas&) const;
  void draw_hint(Canvas&) const;
};
