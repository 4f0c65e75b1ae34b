#pragma once
#include "chores/chore.h"
#include "core/values/buzz.h"
#include "engine/texts.h"

namespace robbery {
enum { eyes, nose, ears, hair, facial_hair, lips };
constexpr double caught = 1, escaped = 2;  // Lrobstatusvar
}  // namespace robbery

// The robber has the money already. He is found if his picture looks exactly as the witness says.
struct W_ROBB_barO : Surprise {
  W_ROBB_barO();

  double witness_number;
  double Lstrikecountvar = 0;
  double Lrobstatusvar = 0;  // 0 not judged yet
  const TextRow& witness() const;

  void created() override;
  void alarm9() override { judge(); }
  void key_pressed(int key) override;
  bool takes(int item, By by) const override;
  void put(int item, By by) override;
  const char* label(int item) const override;
  void draw_base(Canvas&) override;

 protected:
  const char* line() const override { return witness()["statement"].c_str(); }
  void book() override { GTchorepracticevar = 0; }
  void lost() override { GTBDrobberyvar = 1; }

 private:
  void judge();
};

void let_robber_run();  // through the restaurant: day/visitors.cpp
