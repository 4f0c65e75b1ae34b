/*
 * Numbers the lobster and its sauces and declares the station.
 */
#pragma once
#include "stations/order.h"

namespace lobsters {
enum { lobster, butter, cocktail, garlic, ginger, spicy };
}

struct LOBS_barO : Order {
  LOBS_barO();
  void draw_base(Canvas&) override;

 protected:
  void lay(Layer) override;
};
