// The two chores of a lesson that no slide leads to yet.
#pragma once
#include "chores/restroom.h"
#include "chores/trash.h"

// Waits for the pupil as long as it takes.
struct TUT_W_DISPT_barO : W_DISP_barO {
  TUT_W_DISPT_barO();
  void pressed(const Touch&) override;
  void pressed_anywhere(const Touch&) override;
  void entered() override;
  Box area(int item) const override;

 protected:
  void book() override;
};

// Nobody can do this one: it shows what becomes of a chore that has to wait.
struct TUT_W_TRSH_barO : W_TRSH_barO {
  TUT_W_TRSH_barO();
  void step() override;
  void key_pressed(int) override {}

 protected:
  void tapped() override {}
};
