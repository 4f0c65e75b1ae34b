// "Buy Foods": all foods to look at, to try out and to buy.
#include "catalog/catalog.h"
#include "core/mode.h"
#include "core/values/menu.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "menu/food_shop.h"
#include "menu/texts/food_texts.h"

namespace {
// Try out and purchase stand one above the other, 15 apart. That gap is what a tall "Tap to
// Confirm" button grows into.
constexpr Box try_out_button{320, 417, 495, 462}, purchase_button{320, 477, 495, 517};
// The index is the number of the order: box 0 goes with sort_foods<0> and the first picture in
// draw_sort_buttons. Change the sequence in one place and the others must follow.
constexpr Box sort_buttons[] = {{860, 514, 890, 544}, {900, 514, 930, 544}, {940, 514, 980, 544}};

// By unlock, price and equipment
template <int order>
void sort_foods(themainmenuO&) {
  // A press on the order already in use ends here, so the foods are not dealt again for nothing.
  if (option::food_order == order) return;
  // Stored before the deal, so that the foods are laid out with the new order in force.
  option::food_order = order;
  deal_foods();
}
// Serves both the drawing and the controls, so a sort button that is not shown hears no press
// either.
bool can_sort(const themainmenuO& menu) { return no_card(menu) && standard_is_shown(menu); }

// Also the guard for purchase(), which follows the pointer from find_food without a test of its
// own. With no food on show the pointer is null and this is false.
bool is_for_sale(const themainmenuO&) {
  const Food* food = find_food(GTfooddisplayvar);
  return food && sale_of(*food) == Sale::open && !is_practice();  // which has not quite ended yet
}

// Runs only as the act of a control whose is_there is is_for_sale, so a food is certain to be on
// show.
void purchase(themainmenuO& menu) {
  const Food& food = *find_food(GTfooddisplayvar);
  // The order matters: as long as confirm() gives false, pay() is not called, and the food stays
  // as it is unless both give true.
  if (!menu.confirm() || !menu.pay(food.price)) return;
  food.ownership = 0;
  food.track_record = 11;
  progress::foods_owned += 1;
}

// Between the first and the second tap the try-out button is neither drawn nor heard, since the
// taller confirm button takes its room.
bool asks_again(const themainmenuO& menu) { return is_for_sale(menu) && menu.Lreclickconfirmvar != 0; }
bool can_try_out(const themainmenuO& menu) { return card_is_open(menu) && !asks_again(menu); }
void try_out(themainmenuO& menu) { practice(menu, GTfooddisplayvar); }

// What it shows

struct Button {
  ButtonColour colour;
  Sprite mark;
  double size;
  // A '#' in the label starts a second line, and draw_button chooses the layout by it.
  const char* label;
  double mark_opacity, label_opacity;
};

// Lays mark and label out from the middle of the area. For the purchase button that is (407.5,
// 497); a green label of two lines lifts it by 7 to (407.5, 490), with the mark at x 351.5 and the
// text at x 383.5.
void draw_button(Canvas& canvas, const Box& area, const Button& button) {
  const bool has_two_lines = std::string_view(button.label).find('#') != std::string_view::npos;
  const bool is_tall = has_two_lines && button.colour == ButtonColour::green;  // the button above has made room
  const Point middle = middle_of(area) - Point{0, is_tall ? 7. : 0};
  // The colour's number picks the picture, so the sequence of ButtonColour has to match the
  // pictures of this sprite.
  canvas.draw(McardbuttonS, middle, {.scale_y = is_tall ? 1.3 : 1, .picture = int(button.colour)});
  canvas.draw(button.mark, middle - Point{56, 0}, {.scale = button.size, .opacity = button.mark_opacity});
  Type type{.font = menufontF, .scale = 0.4, .centred = true, .opacity = button.label_opacity};
  // The stretched button keeps full letters with wide lines. A grey or gold one has its normal
  // height, so two lines fit only with smaller, flatter type.
  if (is_tall) type.line = 62;
  else if (has_two_lines) type.scale = 0.35, type.scale_y = 0.86, type.line = 58;
  canvas.text(button.label, middle - Point{24, 3}, type);
}

// Asked only for foods that are neither owned nor open for sale; whatever has no case of its own
// gets "Cannot Serve".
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

// The purchase button has three faces: bought, for sale and refused. Try out stands above it,
// except while a second tap is awaited.
void draw_buttons(Canvas& canvas, const themainmenuO& menu, const Food& food) {
  using enum ButtonColour;
  const Sale sale = sale_of(food);
  const bool is_owned = sale == Sale::owned, asks = asks_again(menu);
  if (is_owned && is_practice()) return;

  // Both lights are added to a resting opacity: at light 0 the try-out mark has 0.3 and its label
  // 0.6, and they rise together.
  const double try_out = menu.try_out_light, purchase = menu.Lalphapurchasevar;
  if (!asks)
    draw_button(canvas, try_out_button,
                {gold, MchefhatS, 0.5, is_owned ? "Practice" : "Try Out", try_out + 0.3, try_out + 0.6});
  draw_button(canvas, purchase_button,
              is_owned ? Button{grey, McheckmarkbigS, 0.4, "Bought", 0.3, 0.4}
              : sale == Sale::open
                  ? Button{green, MshopcartS, 0.5, asks ? "Tap to#Confirm" : "Purchase", purchase + 0.3, purchase + 0.6}
                  : Button{grey, McanceldeactivateS, 0.4, refusal(sale), purchase + 0.1, purchase + 0.6});
}

void draw_sort_buttons(Canvas& canvas) {
  write_hint(canvas, "sort foods by:", {852, 530}, Align::right);
  constexpr Sprite pictures[] = {BD30starorganizeS, BD30pricecartS, BD30equipmentS};
  // The order in use is drawn at full strength, the other two at 0.4.
  for (int order = 0; order < 3; ++order)
    canvas.draw(pictures[order], middle_of(sort_buttons[order]), {.opacity = option::food_order == order ? 1 : 0.4});
}

void draw(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  // A food on show takes the whole page: the early return leaves out the views, the sort buttons
  // and the hint, which belong to the list.
  if (const Food* food = find_food(GTfooddisplayvar)) {
    draw_buttons(canvas, menu, *food);
    draw_card(canvas,
              {.food = *food, .price = shop_price(*food), .text = description_of(*food), .brings = &Level::brings});
    return;
  }
  draw_views(canvas, menu);
  if (can_sort(menu)) draw_sort_buttons(canvas);
  write_hint(canvas, "-please select a food-", {357, 530}, Align::left);
}
}  // namespace

void open_buy_foods(themainmenuO& menu) {
  show_plain_icons();
  Gwhichmenuvar = menu_page::buy_foods;
  show_standard(menu);
}

// The purchase light carries is_for_sale as a further condition, which the try-out light does
// without.
const Page buy_foods_page{
    .number = menu_page::buy_foods,
    .title = "Buy Foods",
    .draw = draw,
    .controls =
        {
            shop::back,
            shop::standard_foods,
            shop::specialty_foods,
            shop::back_to_foods,
            shop::text_of_card,
            shop::levels_of_card,
            view::detractors,
            view::boosters,
            view::prices,
            {.area = sort_buttons[0], .act = sort_foods<0>, .is_there = can_sort},
            {.area = sort_buttons[1], .act = sort_foods<1>, .is_there = can_sort},
            {.area = sort_buttons[2], .act = sort_foods<2>, .is_there = can_sort},
            {.area = try_out_button,
             .act = try_out,
             .is_there = can_try_out,
             .light = {&themainmenuO::try_out_light, 0.5, 0.1}},
            {.area = purchase_button,
             .act = purchase,
             .is_there = is_for_sale,
             .light = {&themainmenuO::Lalphapurchasevar, 0.5, 0.1, is_for_sale}},
        },
};
