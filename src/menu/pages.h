// What can be touched on the pages of the management room: one table a page. The press, the light under the pointer,
// the plates that are drawn and the back key all follow from it.
#pragma once

#include <vector>

#include "core/menu_pages.h"
#include "menu/themainmenuO.h"

using Question = bool (*)(const themainmenuO&);
inline bool always(const themainmenuO&) { return true; }
inline bool never(const themainmenuO&) { return false; }

// A value of the menu that the drawing reads: `on` while the pointer is on the control.
struct Light {
  double themainmenuO::*value = nullptr;
  double on = 0.75, off = 0.5;
  Question when = always;
};

struct Control {
  Box area;  // on the 1024 x 600 grid
  void (*act)(themainmenuO&);
  Question is_there = always;
  Sprite tile{};                   // its picture on the hub, or ...
  const char* label = "";          // ... the text on its plate
  Question leads_nowhere = never;  // then it is drawn dimmed
  bool is_back = false;            // the back key does the same
  Light light{};
};

// Places of the plates at the left edge, from above.
constexpr Box plate(int number) { return {-110, 22 + 75.0 * number, 302, 72 + 75.0 * number}; }

// Equal controls below one another.
struct Rows {
  int count = 0;
  Box first{};
  double apart = 0;
  void (*act)(themainmenuO&, int row) = nullptr;

  constexpr Box area(int row) const {
    const double down = apart * (row - 1);
    return {first.left, first.top + down, first.right, first.bottom + down};
  }
  constexpr int at(Point place) const {  // 0 beside them
    for (int row = 1; row <= count; ++row)
      if (area(row).holds(place)) return row;
    return 0;
  }
};

// What a page stands on: board and paper with the display line below them, the line alone, or the bare room.
enum class Ground { board, line, room };

struct Page {
  double number;
  const char* title = "";
  Ground ground = Ground::board;
  void (*draw)(Canvas&, const themainmenuO&, const Page&) = nullptr;
  Question listens = always;  // to presses and the back key
  void (*each_frame)(themainmenuO&, const Page&) = nullptr;
  Rows rows{};
  std::vector<Control> controls{};
};

extern const Page hub_page, buy_foods_page, upgrades_page, active_menu_page, equipment_page, checklist_page,
    promotion_page, daily_buzz_page, options_page, tutorials_page, slides_page, slides_after_tutorial_page,
    extra_events_page, catering_page, deza_vari_page, festivals_page;

const Page* find_page(double number);                       // null for those on which nothing can be touched
const Control* way_back(const Page&, const themainmenuO&);  // null if the back key does nothing there

// The ways to the pages, each beside its page. Two are closed at first.
void open_buy_foods(themainmenuO&);
void open_upgrades(themainmenuO&);
void open_active_menu(themainmenuO&);
void open_equipment(themainmenuO&);
void open_checklist(themainmenuO&);
void open_daily_buzz(themainmenuO&);
void open_options(themainmenuO&);
void open_tutorials(themainmenuO&);
void open_extra_events(themainmenuO&);
bool no_upgrades_yet(const themainmenuO&);
bool no_events_yet(const themainmenuO&);

void back_to_hub(themainmenuO&);            // and save
void practice(themainmenuO&, double food);  // or the chores
