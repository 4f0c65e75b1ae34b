// The pictures on the pages of the management room that fade in and out: foods, boosters and detractors.
#pragma once

#include "core/values/menu.h"
#include "engine/stage.h"

class Icon : public Instance {
 public:
  double Lalphavar = 0;

 protected:
  void fade(bool is_shown, double rest = 1) {
    if (is_shown && Lalphavar < rest) Lalphavar += 0.1;
    if (!is_shown && Lalphavar > 0) Lalphavar -= 0.25;
  }
};

// A booster or detractor. While the pointer is on it, the page explains it.
class GlossaryIcon : public Icon {
 public:
  explicit GlossaryIcon(double entry) : Licondisplayvar(entry) {}

  const double Licondisplayvar;  // its entry in the glossary of the page

  void created() override { depth = -100; }
  void destroyed() override;
  void step() override;
  void pointer_enters() override;
  void pointer_leaves() override;

 protected:
  virtual bool is_shown() const = 0;
};
