/*
 * Ties the orders of the guided first day to the slides, in both directions. An order turns the
 * slide when its status or verdict changes, and it reads the slide on show to decide how to go on.
 * The impatient customer has a patience of 65 instead and turns the slide once the order is lost.
 */
#include "tutorial/lesson_orders.h"

#include "day/theworkdayO.h"
#include "engine/canvas.h"

namespace {
const Known<TUT_CDOG_barO> corn_dog_lesson{"TUT_CDOG_barO", station::corn_dog_lesson};
const Known<TUT_BUGR_barO> burger_lesson{"TUT_BUGR_barO", station::burger_lesson};
const Known<TUT_PRZL_barO> impatient_customer{"TUT_PRZL_barO", station::impatient_customer};

constexpr double try_again = 4.1, burger_is_ready = 12;
// The two left out are 0, a number without a slide.
constexpr SlidesOfAnOrder of_the_corn_dog{.finishing = 4, .perfect = 5, .not_perfect = try_again};
constexpr SlidesOfAnOrder of_the_burger{
    .preparing = 10, .cooking = 11, .finishing = 13, .perfect = 14, .not_perfect = 13.1};
}  // namespace

// The corn dog

TUT_CDOG_barO::TUT_CDOG_barO() : LessonOrder(of_the_corn_dog) { has_rare_title = false; }

void TUT_CDOG_barO::task_done() {
  LessonOrder::task_done();
  alarm[11] = 5;
}

// The base step may end this order, so alive() is asked only afterwards.
void TUT_CDOG_barO::step() {
  LessonOrder::step();
  if (!alive() && slide_on_show() == try_again) bring_order(station::corn_dog_lesson, customer04aS);
}

// The burger

TUT_BUGR_barO::TUT_BUGR_barO() : LessonOrder(of_the_burger) {}

void TUT_BUGR_barO::created() {
  LessonOrder::created();
  Lrecipevar = 1;
}

void TUT_BUGR_barO::entered() {
  LessonOrder::entered();
  if (Lstatusvar == Status::cooking) alarm[1] = 15;
}

// Until the arrow of slide 11 has led to 12, this only turns the hand and comes back every 5
// frames, so reading may take any time. The alarm is cleared after the base call, in case that
// sets it again.
void TUT_BUGR_barO::alarm1() {
  if (slide_on_show() == burger_is_ready) {
    Lcookingvar = 8;
    LessonOrder::alarm1();
    alarm[1] = 0;
  } else {
    Lhandrotatevar -= 40;
    alarm[1] = 5;
  }
}

void TUT_BUGR_barO::tapped() {
  if (Lstatusvar != Status::cooking || is_done()) LessonOrder::tapped();
}

void TUT_BUGR_barO::open(int task) {
  LessonOrder::open(task);
  LTnumberservedvar = Gnumberservedvar;
}

// The impatient customer

TUT_PRZL_barO::TUT_PRZL_barO() { patience = 65; }

void TUT_PRZL_barO::created() {
  PRZL_barO::created();
  Lhowfarwalkvar = 100 + pick(500);
}

void TUT_PRZL_barO::lost() {
  PRZL_barO::lost();
  show_slide(17.1, false);  // the same lesson, now with the arrow
}

void TUT_PRZL_barO::draw(Canvas& canvas) {
  canvas.draw(LcustomerimageS, feet());
  PRZL_barO::draw(canvas);
}
