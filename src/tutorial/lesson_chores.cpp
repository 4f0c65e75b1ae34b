#include "tutorial/lesson_chores.h"

#include "tutorial/slides.h"

namespace {
const Known<TUT_W_DISPT_barO> restroom_lesson{"TUT_W_DISPT_barO", station::restroom_lesson};
const Known<TUT_W_TRSH_barO> missed_chore{"TUT_W_TRSH_barO", station::missed_chore};
}  // namespace

// The restroom

TUT_W_DISPT_barO::TUT_W_DISPT_barO() {
  patience = 0;
  Lhowfarwalkvar = 100 + pick(1000);
  Lbeacon2var.pace = 0;  // its hint doesn't blink
}

void TUT_W_DISPT_barO::pressed(const Touch& touch) {
  if (touch.finger == Finger::left) W_DISP_barO::pressed(touch);
}
void TUT_W_DISPT_barO::pressed_anywhere(const Touch& touch) {
  if (touch.finger == Finger::left) W_DISP_barO::pressed_anywhere(touch);
}

void TUT_W_DISPT_barO::entered() {
  if (Lstatusvar == Status::finishing) show_slide(19);
}

Box TUT_W_DISPT_barO::area(int item) const {
  return item == restroom::flush ? Box{605, 140, 645, 210} : W_DISP_barO::area(item);
}

void TUT_W_DISPT_barO::book() {
  W_DISP_barO::book();
  --GTchorepracticevar;  // this is another lesson
  show_slide(20);
}

// The trash that nobody takes out

TUT_W_TRSH_barO::TUT_W_TRSH_barO() {
  patience = 65;
  Lhowfarwalkvar = 100 + pick(1000);
}

void TUT_W_TRSH_barO::step() {
  W_TRSH_barO::step();
  if (!alive()) show_slide(21.1, false);  // the same lesson, now with the arrow
}
