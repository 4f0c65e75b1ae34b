/*
 * Numbers the pieces in button order and declares the kabob station.
 */
#pragma once
#include "stations/order.h"

namespace kabob {
enum { tomato, beef, chicken, green_pepper, red_pepper, onion, pineapple, squash, zucchini, mushroom };
}

struct KBOB_barO : Order {
  KBOB_barO();
  void put(int item, By by) override;
};
