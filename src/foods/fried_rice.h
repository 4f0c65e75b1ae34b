#pragma once
#include "stations/order.h"

namespace fried_rice {  // as they lie in the wok
enum { golden, steamed, whole, broccoli, peas, carrots, eggs, onions, baby_corn, shrimp, beef, chicken };
}

struct RICE_barO : Order {
  RICE_barO();

 protected:
  void lay(Layer) override;
};
