// "Upgrades": the next star level of the foods that have one on offer.
#include "catalog/ICONfoodsO.h"
#include "catalog/catalog.h"
#include "core/values/menu.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "engine/sound.h"
#include "menu/food_shop.h"
#include "menu/texts/food_texts.h"

namespace {
constexpr Box upgrade_button{325, 407, 475, 512};

void upgrade(themainmenuO& menu) {
  // Needs an open card, since the food is used without a null test; is_there of the button sees to
  // that.
  const Food& food = *find_food(GTfooddisplayvar);
  const Level* next = food.level(food.star_level + 1);
  // The order counts: no next level means no question, the first tap ends at confirm, and pay
  // comes last, so that money is charged when nothing else can stop the upgrade.
  if (!next || !menu.confirm() || !menu.pay(next->upgrade_price)) return;
  food.star_level += 1;
  checklist::upgrades += 1;
  play(upgradesoundSND);
  // The card goes before the foods are dealt anew, as the food just upgraded may have a different
  // offer now.
  put_card_away(menu);
  deal_foods();
}

void look_at_food(themainmenuO& menu, const Page&) {
  // Starts from 0 in each frame, so the hint falls back to "select a food" as soon as the pointer
  // leaves an icon or a card is open.
  menu.Lupgradetextvar = 0;
  if (GTfooddisplayvar != 0) return;
  every<ICONfoodsO>([&menu](const ICONfoodsO& icon) {
    if (icon.shape().holds(stage.pointer().room)) menu.Lupgradetextvar = icon.food.is_owned() ? 1 : 2;
  });
}

// What it shows

const char* hint(const themainmenuO& menu) {
  // The state of the grid is asked before the pointer: while foods are still coming, an empty grid
  // does not yet mean that there are no upgrades.
  if (foods_are_coming()) return "-loading upgrades, please wait...-";
  if (!foods_lie_there()) return "-no upgrades available-";
  if (menu.Lupgradetextvar == 0) return "-please select a food-";
  if (menu.Lupgradetextvar == 1) return "-upgrade available for purchase-";
  return "-you don't own this food. buy it from the view/buy food menu-";
}

void draw_button(Canvas& canvas, const themainmenuO& menu) {
  // Cart and words sit 6 higher than the plate: its middle is at (400, 459.5), theirs at (400,
  // 453.5).
  const Point plate = middle_of(upgrade_button), face = plate - Point{0, 6};
  canvas.draw(MitembuttonS, plate, {.picture = int(ButtonColour::green)});
  canvas.draw(MshopcartS, face, {.scale = 0.9, .opacity = menu.Lalphapurchasevar});
  canvas.text(menu.Lreclickconfirmvar != 0 ? "Tap to#Confirm" : "Upgrade", face,
              {.font = menufontF,
               .scale = 0.5,
               .align = Align::middle,
               .centred = true,
               .angle = 25,
               .opacity = menu.Lalphapurchasevar + 0.6});
}

void draw(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  const Food* food = find_food(GTfooddisplayvar);
  // Without a card there is neither button nor price to draw, and the hint takes their place.
  if (!food) return write_hint(canvas, hint(menu), {940, 523}, Align::right);
  draw_button(canvas, menu);
  const bool has_badge = food->picture != ICONsushiS && food->picture != ICONfriedriceS;
  draw_card(canvas, {.food = *food,
                     .badge = has_badge ? ICONupgradeS : Sprite(),
                     .next_star = menu.Lpulsealphavar,
                     .price = upgrade_price(*food),
                     .text = upgrade_offer(*food, food->star_level),
                     .brings = &Level::offer});
}
}  // namespace

// Both must hold: a restaurant star, or a GDdaystarvar of 2, is enough to open the page.
bool no_upgrades_yet(const themainmenuO&) { return GDdaystarvar < 2 && Grestaurantstarvar == 0; }

void open_upgrades(themainmenuO& menu) {
  // Runs before the test, so the owned foods are looked up even when the page stays shut.
  find_owned_foods();
  if (no_upgrades_yet(menu)) return;
  // The page begins with prices on the icons; step of the menu switches them off once a card is
  // open.
  GTshowmoneyvar = 1;
  Gwhichmenuvar = menu_page::upgrades;
  show_standard(menu);
}

const Page upgrades_page{
    .number = menu_page::upgrades,
    .title = "Upgrades",
    .draw = draw,
    .each_frame = look_at_food,
    .controls =
        {
            shop::back,
            shop::standard_foods,
            shop::specialty_foods,
            shop::back_to_foods,
            shop::text_of_card,
            shop::levels_of_card,
            {.area = upgrade_button,
             .act = upgrade,
             .is_there = card_is_open,
             .light = {&themainmenuO::Lalphapurchasevar, 0.5, 0.1}},
        },
};
