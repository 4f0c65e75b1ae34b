// Somebody who has just begun a career and does what the host says, slide by slide.
//
//   Pupil play;
//   play.learns_until(13);
#pragma once
#include "cook.h"
#include "manager.h"
#include "tutorial/slides.h"

struct Pupil : ManagementOf<Kitchen> {
  Cook cook{*this, Cook::good};

  Pupil() {  // from the title into the restaurant
    opens_slot();
    taps(Point{650, 490});
    until([] { return slide_on_show() == 1; }, 200);
  }

  void taps_arrow() {
    frames(20);
    taps(Point{980, 580});
  }
  Order& order() const {  // the one that the slides are about
    Order* newest = nullptr;
    for (const auto& one : stage.instances())
      if (auto* found = dynamic_cast<Order*>(one.get()); found && found->alive()) newest = found;
    return *newest;
  }
  void taps_order() {
    until([this] { return order().x >= Station::furthest_x && order().Lstatusvar < Status::leaving; }, 300);
    taps_bar(order());
    frames(40);
  }

  void does_as_told() {
    const double slide = slide_on_show();
    taps_arrow();
    if (slide_on_show() != slide) return;
    if (slide == 16.2) cook.works_until([] { return slide_on_show() != 16.2; });
    else if (order().is_open()) cook.follows_ticket(order()), frames(20);
    else taps_order();
  }
  void learns_until(double slide) {
    for (int i = 0; i < 40 && slide_on_show() != slide; ++i) does_as_told();
  }
};
