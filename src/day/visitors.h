// People who come into the restaurant without an order.
#pragma once
#include "engine/stage.h"
#include "stations/walk.h"

struct Visitor : Instance, Walk {
  double stride = 12;

  void created() override;
  void step() override;
  void alarm0() override { walk_off(); }
  void draw(Canvas& canvas) override;
};

constexpr double patience_of_chores = 240;  // frames

// While the safety inspector is here, chores are missed much sooner.
struct INS_theinspectorO : Visitor {
  void created() override;
  void step() override;
};

// Stands by: the host of lessons and contests, the taste tester of practice, or the VIP.
struct TST_thetasterO : Visitor {
  void created() override;
  void draw(Canvas&) override;
};

// Runs straight through.
struct ROB_therobberO : Visitor {
  void created() override;
};
