#pragma once
#include "stations/order.h"

namespace soup {
// clang-format off
enum {
  bacon, beans, bouillon, bowtie, broccoli, carrots, celery, cheese, chicken, garlic, ham, lettuce, meats, onions,
  potatoes, red_peppers, rice, seasoning, tomatoes, zucchini, chop
};
// clang-format on
}  // namespace soup

// Most things just go into the pot. Vegetables lie on the board first, and each chop lets one piece of them fall in.
struct SOUP_barO : Order {
  SOUP_barO();

  int on_board = -1;            // the vegetable on the board; -1: none
  double knife_opacity = -0.1;  // it is ready again once it has faded

  void entered() override;
  void step() override;
  int wanted(int item) const override;
  bool takes(int item, By by) const override;
  bool may_grab(int) const override { return on_board >= 0; }
  void grabbed(int item) override;
  void put(int item, By by) override;
  void draw_base(Canvas&) override;
  void draw_work(Canvas&) override;

 protected:
  void lay(Layer) override;
};
