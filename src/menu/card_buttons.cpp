// The buttons on the card of a food.
#include "core/career.h"
#include "core/foods.h"
#include "menu/parts.h"
#include "menu/views.h"

namespace {
// Two opacities, because the mark is fainter than the label on the same button.
struct Button {
  ButtonColour colour;
  Sprite mark;
  double size;
  const char* label;
  double mark_opacity, label_opacity;
};

// Everything hangs on the middle of the area, so moving that one point by 7 moves plate, mark and
// label together.
void draw_button(Canvas& canvas, const Box& area, const Button& button) {
  const bool has_two_lines = std::string_view(button.label).find('#') != std::string_view::npos;
  const bool is_tall = has_two_lines && button.colour == ButtonColour::green;  // the button above has made room
  const Point middle = middle_of(area) - Point{0, is_tall ? 7. : 0};
  // The number of the colour chooses the picture, so enum and sprite must keep the same sequence.
  canvas.draw(McardbuttonS, middle, {.scale_y = is_tall ? 1.3 : 1, .picture = int(button.colour)});
  canvas.draw(button.mark, middle - Point{56, 0}, {.scale = button.size, .opacity = button.mark_opacity});
  Type type{.font = menufontF, .scale = 0.4, .centred = true, .opacity = button.label_opacity};
  // Two lines get wide spacing on the stretched plate; on a plate of normal height the type is
  // shrunk and flattened instead.
  if (is_tall) type.line = 62;
  else if (has_two_lines) type.scale = 0.35, type.scale_y = 0.86, type.line = 58;
  canvas.text(button.label, middle - Point{24, 3}, type);
}

// Meant for a food that is neither owned nor open. The default also catches those two, so test for
// them first, as draw_purchase_buttons does.
const char* refusal(Sale sale) {
  switch (sale) {
    case Sale::needs_fryer:
      return "Fryer#Required";
    case Sale::needs_stove:
      return "Stove#Required";
    case Sale::needs_grill:
      return "Grill#Required";
    case Sale::needs_two_stars:
      return "Two Stars#Required";
    case Sale::needs_one_star:
      return "One Star#Required";
    default:
      return "Cannot#Serve";
  }
}
}  // namespace

// Owned is tested first, then open, and what remains is a refusal with its reason.
void draw_purchase_buttons(Canvas& canvas, const themainmenuO& menu, const Food& food) {
  using enum ButtonColour;
  const Sale sale = sale_of(food);
  // A pending tap counts only while the food is for sale, so an owned or refused food does not
  // lose its try-out button to it.
  const bool is_owned = sale == Sale::owned, confirms = sale == Sale::open && menu.Lreclickconfirmvar == 1;
  if (is_owned && Gspecialeventvar == -1) return;  // it is being tried out

  const double try_out = menu.Lalphaselect10var, purchase = menu.Lalphapurchasevar;
  // The confirm label makes the lower button taller, and this one makes way for it.
  if (!confirms)
    draw_button(canvas, try_out_button,
                {gold, MchefhatS, 0.5, is_owned ? "Practice" : "Try Out", try_out + 0.3, try_out + 0.6});
  draw_button(
      canvas, purchase_button,
      is_owned ? Button{grey, McheckmarkbigS, 0.4, "Bought", 0.3, 0.4}
      : sale == Sale::open
          ? Button{green, MshopcartS, 0.5, confirms ? "Tap to#Confirm" : "Purchase", purchase + 0.3, purchase + 0.6}
          : Button{grey, McanceldeactivateS, 0.4, refusal(sale), purchase + 0.1, purchase + 0.6});
}

// Shares Lalphapurchasevar and Lreclickconfirmvar with the purchase button, so light and second
// tap work alike on both.
void draw_upgrade_button(Canvas& canvas, const themainmenuO& menu) {
  // Mark and label sit 6 above the middle of the plate.
  const Point plate = middle_of(upgrade_button), face = plate - Point{0, 6};
  canvas.draw(MitembuttonS, plate, {.picture = int(ButtonColour::green)});
  // The cart has no resting opacity: at light 0 it is invisible, while the label still shows at
  // 0.6.
  canvas.draw(MshopcartS, face, {.scale = 0.9, .opacity = menu.Lalphapurchasevar});
  canvas.text(menu.Lreclickconfirmvar == 1 ? "Tap to#Confirm" : "Upgrade", face,
              {.font = menufontF,
               .scale = 0.5,
               .align = Align::middle,
               .centred = true,
               .angle = 25,
               .opacity = menu.Lalphapurchasevar + 0.6});
}
