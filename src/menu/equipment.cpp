// "Equipment": seventeen things on four pages.
#include "core/equipment.h"
#include "core/values/menu.h"
#include "core/values/restaurant.h"
#include "menu/parts.h"
#include "menu/texts/equipment_texts.h"

namespace {
// Bounds turn_page, is_last_page and the page count, so a fifth page needs a change here alone,
// besides its items.
constexpr int last_page = 4;

bool is_first_page(const themainmenuO&) { return Gequippagevar == 1; }
bool is_last_page(const themainmenuO&) { return Gequippagevar == last_page; }

template <int step>
void turn_page(themainmenuO& menu) {
  const double page = Gequippagevar + step;
  // Tested before anything is stored: from page 4 a step of 1 gives 5 and is dropped.
  if (page < 1 || page > last_page) return;
  Gequippagevar = page;
  // Taps are remembered by row alone. Without this, a first tap on row 2 would confirm row 2 of
  // the next page.
  menu.forget_first_tap();
}

void leave(themainmenuO& menu) {
  Gequippagevar = 1;
  back_to_hub(menu);
}

// Nothing is installed unless pay() succeeds. A ticket has its money settled at once.
void buy(themainmenuO& menu, const Equipment& item) {
  if (!menu.pay(item.price)) return;
  install(item);
  if (item.is_ticket()) menu.settle_money();
}

// A bought switch is turned over, an item at -1 is bought with two taps, and the rest do nothing.
void press_item(themainmenuO& menu, int row) {
  const Equipment* item = find_equipment(Gequippagevar, row);
  // A page may have fewer items than its five rows; an empty row gives null.
  if (!item) return;
  if (item->is_bought() && item->is_switch()) {
    // Off is 0; on is the item's own value, which need not be 1. Switching costs nothing and needs
    // no second tap.
    item->value = item->value == 0 ? item->more.switched_on : 0;
    return;
  }
  if (menu.Lreclickconfirmvar != row) menu.forget_first_tap();  // that was for another one
  // confirm() stands last, so a bought or unavailable item does not start a wait for a second tap.
  if (!item->is_bought() && item->value == -1 && menu.confirm(row)) buy(menu, *item);
}

// What it shows

struct Button {
  Sprite mark;
  const char* label;
  ButtonColour colour;
};

// Mirrors the cases of press_item, so the label tells what a tap will do. Change the two together.
Button button_of(const Equipment& item, const themainmenuO& menu) {
  using enum ButtonColour;
  if (!item.is_bought()) {
    if (item.value == -2) return {McanceldeactivateS, "Not Yet#Available", grey};
    return {MshopcartS, menu.Lreclickconfirmvar == item.row ? "Tap to#Confirm" : "Purchase", green};
  }
  if (!item.is_switch()) return {McheckmarkbigS, "Bought", grey};
  if (item.value == 0) return {McheckmarkbigS, "Tap to#Activate", gold};
  return {McanceldeactivateS, "Tap to#Deactivate", gold};
}

// Places the whole row from the middle of its button: in row 1 that is (361, 54.5), with the
// picture at (452, 64.5) and the title at (506, 18.5).
void draw_item(Canvas& canvas, const Equipment& item, const Button& button, Point middle) {
  const Point face = middle - Point{0, 3};
  canvas.draw(MitembuttonS, middle, {.scale = 0.56, .picture = int(button.colour)});
  canvas.draw(button.mark, face, {.scale = 0.5, .opacity = 0.2});
  canvas.text(
      button.label, face,
      {.font = menufontF, .scale = 0.25, .scale_x = 0.92, .align = Align::middle, .centred = true, .opacity = 0.8});
  canvas.draw(item.picture, middle + Point{91, 10}, {.scale = 0.85});
  canvas.text(item.title, middle + Point{145, -36}, {.font = menufontF, .scale = 0.4, .opacity = 0.8});
  canvas.text(description_of(item), middle + Point{145, -4},
              {.font = instructionsfontF, .scale = 0.54, .wrap = 907, .opacity = 0.8});
}

void draw(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  write_count(canvas, Gequippagevar, last_page);
  for (int row = 1; row <= page.rows.count; ++row)
    if (const Equipment* item = find_equipment(Gequippagevar, row))
      draw_item(canvas, *item, button_of(*item, menu), middle_of(page.rows.area(row)));
}
}  // namespace

void open_equipment(themainmenuO&) { Gwhichmenuvar = menu_page::equipment; }

// Rows are 110 apart: the first runs from y 27 to 82, the second from 137 to 192.
const Page equipment_page{
    .number = menu_page::equipment,
    .title = "Equipment",
    .draw = draw,
    .rows = {.count = 5, .first = {325, 27, 397, 82}, .apart = 110, .act = press_item},
    .controls =
        {
            {.area = plate(1), .act = leave, .label = "< Back to Main", .is_back = true},
            {.area = plate(2), .act = turn_page<1>, .label = "Next Page", .leads_nowhere = is_last_page},
            {.area = plate(3), .act = turn_page<-1>, .label = "Previous Page", .leads_nowhere = is_first_page},
        },
};
