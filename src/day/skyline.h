// Small lights over the city, and the rain before it.
#pragma once
#include "engine/stage.h"

// The sun in far windows, as long as the morning sky is there.
struct GFXdawnburstO : Instance {
  double opacity = 1;
  void created() override { depth = 9000; }
  void step() override;
  void draw(Canvas& canvas) override;
};

// Lit windows.
struct GFXduskburstO : Instance {
  void created() override { depth = 9000; }
  void step() override;
  void draw(Canvas& canvas) override;
};

struct GFXnightstarsO : Instance {
  double opacity = random(-0.8);  // below 0: they don't all begin at once
  bool rising = true;
  double band = 0;  // where its part of the sky begins

  void created() override;
  void step() override;
  void draw(Canvas& canvas) override;
};

struct GFXraindropsO : Instance {
  int LTrainvar = pick(2);
  int LTbigdropsvar = 0;

  void created() override;
  void outside_room() override { destroy(); }
  void draw(Canvas& canvas) override;
};
