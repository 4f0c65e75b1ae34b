// A food on the pages "Buy Foods", "Upgrades" and "Active Menu". A tap opens its card; on the Active Menu page it is
// dragged into a slot and out again.
#pragma once

#include "catalog/icon.h"
#include "core/foods.h"

struct ICONfoodsO : Icon {
  explicit ICONfoodsO(const Food& food) : food(food) {}

  const Food& food;

  double LoriginXvar = x, LoriginYvar = y;  // its cell in the grid
  bool Lmouseholdvar = false;               // it follows the finger
  double Lhighlightvar = 0;                 // of the light under the pointer
  double Lpulsealphavar = 0.2, Lpulsewhichvar = -1;

  void created() override;
  void step() override;
  void draw(Canvas& canvas) override;

  void alarm1() override;  // the page listens again
  void go_to_slot();       // if it is on the active menu
  void go_to_page();       // in view, or out of it

  void pressed(const Touch& touch) override;
  void held_anywhere(const Touch& touch) override;
  void released_anywhere(const Touch& touch) override;
  void pointer_enters() override;
  void pointer_leaves() override { Lhighlightvar = 0; }

 private:
  void open_card();
  void pick_up();
  void take_off_menu();
  void move_to(Point place) { x = place.x, y = place.y; }
  Point home() const { return {LoriginXvar, LoriginYvar}; }

  void draw_prices(Canvas& canvas) const;
  void draw_properties(Canvas& canvas) const;
  void draw_warning(Canvas& canvas) const;
  void draw_level(Canvas& canvas, double opacity) const;
};
