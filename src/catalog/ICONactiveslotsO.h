// A numbered frame of the Active Menu page. The food that is dropped in it is served on the next day.
#pragma once

#include "engine/stage.h"

struct ICONactiveslotsO : Instance {
  explicit ICONactiveslotsO(int number) : Lslotnumbervar(number) {}

  const int Lslotnumbervar;
  double Lalphavar = 0;
  bool Ldeletevar = false;  // its page was left

  void created() override { depth = -100; }
  void step() override;
  void overlap() override;
  void draw(Canvas& canvas) override;
};
