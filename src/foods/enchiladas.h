#pragma once
#include "stations/order.h"

namespace enchiladas {
enum { warming, tortilla, toppings, chives, egg, onions };
}

struct ENCH_barO : Order {
  ENCH_barO();
  bool LtortcookedCKvar = false;  // the tortilla in the skillet

  void created() override;
  bool takes(int item, By by) const override;
  void put(int item, By by) override;
  void alarm2() override;  // the tortilla is done
  void alarm4() override;  // and smokes
  void draw_work(Canvas&) override;

 protected:
  void lay(Layer) override;

 private:
  // It smokes, and wants to go on the plate.
  bool is_warm() const { return LtortcookedCKvar && accepts(enchiladas::tortilla, By::touch); }
  void smoke(int puffs) const;
};
