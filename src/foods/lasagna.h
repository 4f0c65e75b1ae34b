/*
 * Numbers the ingredients and declares a station that judges by order.
 */
#pragma once
#include "stations/order.h"

namespace lasagna {
enum { sheets, sauce, cheese, parmesan, meat, veggies };
}

struct LSGA_barO : Order {
  LSGA_barO();

  void put(int item, By by) override;
  int judge() const override;
};
