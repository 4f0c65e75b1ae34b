#include "core/equipment.h"
#include "core/career.h"
#include "menu/screens/parts.h"
#include "menu/texts/equipment_texts.h"

namespace {
struct Button {
  Sprite mark;
  const char* label;
  ButtonColour colour;
};

Button button_of(const Equipment& item, const themainmenuO& menu) {
  using enum ButtonColour;
  if (!item.is_bought()) {
    if (item.value == -2) return {McanceldeactivateS, "Not Yet#Available", grey};
    return {MshopcartS, menu.Lreclickconfirmeqvar == item.row ? "Tap to#Confirm" : "Purchase", green};
  }
  if (!item.is_switch()) return {McheckmarkbigS, "Bought", grey};
  if (item.value == 0) return {McheckmarkbigS, "Tap to#Activate", gold};
  return {McanceldeactivateS, "Tap to#Deactivate", gold};
}

void draw_item(Canvas& canvas, const Equipment& item, const Button& button, Point middle) {
  const Point face = middle - Point{0, 3};
  canvas.draw(MitembuttonS, middle, {.scale = 0.56, .picture = int(button.colour)});
  canvas.draw(button.mark, face, {.scale = 0.5, .opacity = 0.2});
  canvas.text(
      button.label, face,
      {.font = menufontF, .scale = 0.25, .scale_x = 0.92, .align = Align::middle, .centred = true, .opacity = 0.8});
  canvas.draw(item.picture, middle + Point{96, 12}, {.scale = 0.85});
  canvas.text(item.title, middle + Point{150, -24}, {.font = menufontF, .scale = 0.4, .opacity = 0.8});
  canvas.text(description_of(item), middle + Point{150, 5},
              {.font = instructionsfontF, .scale = 0.5, .wrap = 950, .opacity = 0.8});
}
}  // namespace

void draw_equipment(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  write_count(canvas, Gequippagevar, 4);
  for (int row = 1; row <= page.rows.count; ++row)
    if (const Equipment* item = find_equipment(Gequippagevar, row))
      draw_item(canvas, *item, button_of(*item, menu), middle_of(page.rows.area(row)));
}
