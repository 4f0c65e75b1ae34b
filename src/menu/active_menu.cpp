// "Active Menu": up to six foods for the next day, and the grid of owned foods that they come from.
#include <utility>

#include "catalog/catalog.h"
#include "core/foods.h"
#include "core/values/menu.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "menu/food_shop.h"

namespace {
// While Ghalticonsvar isn't 0, the page doesn't listen to its controls.
bool is_at_rest(const themainmenuO&) { return Ghalticonsvar == 0; }
bool came_from_hub(const themainmenuO& menu) { return menu.LTbacktobuzzvar == 0; }
bool came_from_buzz(const themainmenuO& menu) { return menu.LTbacktobuzzvar == 1; }
bool are_first_foods_shown(const themainmenuO&) { return GT_AMNUscrollvar == 0; }
bool are_more_foods_shown(const themainmenuO&) { return GT_AMNUscrollvar == 1; }
void turn_over(themainmenuO&) { turn_foods_over(); }

// Foods move up into empty slots and keep their order.
void close_gaps() {
  // Each slot is emptied before its food is written to the next free one, which is never further
  // on than the slot itself, so no unread food is overwritten. Foods 5 and 7 in slots 2 and 4 end
  // in slots 1 and 2, and the count becomes 2.
  int filled = 0;
  for (int slot = 1; slot <= menu_slots; ++slot)
    if (const double food = std::exchange(GT_AMslot(slot), 0); food != 0) GT_AMslot(++filled) = food;
  GAMactivemenuitemsvar = filled;
}

void close_active_menu(themainmenuO& menu) {
  clear_foods();
  // Owned foods get their ownership from whether they are on the active menu; the others are
  // passed over and keep theirs.
  for (const Food& food : foods)
    if (food.is_owned()) food.ownership = is_on_active_menu(food);
  close_gaps();
  if (menu.LTbacktobuzzvar == 1) open_daily_buzz(menu);
  else Gwhichmenuvar = menu_page::hub;
  // Saved last, when the slots, their count and the next page are settled.
  menu.save();
}
}  // namespace

void open_active_menu(themainmenuO&) {
  GT_Mstanorspecvar = 1;
  find_owned_foods();
  Gwhichmenuvar = menu_page::active_menu;
  deal_menu_slots();
  deal_foods();
}

namespace {
// What it shows

void draw(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  write_hint(canvas,
             progress::foods_owned == 0 ? "-please purchase a food via the View/Buy Foods menu-"
                                        : "-tap and drag a food to add to the active menu-",
             {985, 530}, Align::right);
  draw_views(canvas, menu);

  // The lit dot tells which page of the foods is shown, the lit arrow leads to the other.
  const double first = GT_AMNUscrollvar == -1 ? 0.1 : GT_AMNUscrollvar == 0 ? 0.8 : 0.2;
  // At -1 neither page counts as lit and all four marks are at 0.1. On the first page the values
  // are 0.8 and 0.2, on the second 0.2 and 0.8. The upper arrow takes the second value because it
  // leads back from the second page, the lower one takes the first.
  const double second = GT_AMNUscrollvar == -1 ? 0.1 : 1 - first;
  canvas.draw(arrowscrollinS, {345, 202}, {.angle = 180, .opacity = second});
  canvas.draw(dotscrollinS, {345, 257}, {.opacity = first});
  canvas.draw(dotscrollinS, {345, 287}, {.opacity = second});
  canvas.draw(arrowscrollinS, {345, 342}, {.opacity = first});
}
}  // namespace

// Controls that share a place or an action exclude each other by is_there. The two ways back fill
// the same area and differ only in their label, since close_active_menu looks up for itself where
// to go. Of the two arrows only the one that leads to the other page can be pressed, and neither
// while GT_AMNUscrollvar is -1, although both are still drawn faintly.
const Page active_menu_page{
    .number = menu_page::active_menu,
    .title = "Active Menu",
    .draw = draw,
    .listens = is_at_rest,
    .controls =
        {
            {.area = {-110, 57, 302, 107},
             .act = close_active_menu,
             .is_there = came_from_hub,
             .label = "< Back to Main",
             .is_back = true},
            {.area = {-110, 57, 302, 107},
             .act = close_active_menu,
             .is_there = came_from_buzz,
             .label = "< Back to Buzz",
             .is_back = true},
            view::detractors,
            view::boosters,
            view::prices,
            {.area = {320, 162, 370, 242}, .act = turn_over, .is_there = are_more_foods_shown},
            {.area = {320, 302, 370, 382}, .act = turn_over, .is_there = are_first_foods_shown},
        },
};
