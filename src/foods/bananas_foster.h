#pragma once
#include "stations/order.h"

namespace bananas_foster {  // as they lie in the skillet
enum { rum, brown_sugar, butter, bananas, flambe };
}

struct BFOS_barO : Order {
  BFOS_barO();
  bool LsmokeCKvar = false;  // the pan is hot

  void put(int item, By by) override;
  int judge() const override;
  void alarm4() override;  // flames
  void alarm6() override;  // heat

 protected:
  void lay(Layer) override;
};
