// "Buy Foods" and "Upgrades": what stands around the grid of foods, and the card of one.
#include "catalog/catalog.h"
#include "core/career_names.h"
#include "core/foods.h"
#include "engine/numbers.h"
#include "menu/parts.h"
#include "menu/texts/food_texts.h"
#include "menu/views.h"

namespace {
// The grid

void draw_sort_buttons(Canvas& canvas) {
  write_hint(canvas, "sort foods by:", {852, 530}, Align::right);
  // The place in this list is the value of option::food_order, and sort_buttons must keep the same
  // order; otherwise the wrong picture lights up.
  constexpr Sprite pictures[] = {BD30starorganizeS, BD30pricecartS, BD30equipmentS};
  for (int order = 0; order < 3; ++order)
    canvas.draw(pictures[order], middle_of(sort_buttons[order]), {.opacity = option::food_order == order ? 1 : 0.4});
}

// The first test that fits wins: while foods are still coming, the hint speaks of loading and not
// of an empty page. A value of Lupgradetextvar other than 0, 1 or 2 gives an empty hint.
const char* upgrades_hint(const themainmenuO& menu) {
  if (foods_are_coming()) return "-loading upgrades, please wait...-";
  if (!foods_lie_there()) return "-no upgrades available-";
  if (menu.Lupgradetextvar == 0) return "-please select a food-";
  if (menu.Lupgradetextvar == 1) return "-upgrade available for purchase-";
  if (menu.Lupgradetextvar == 2) return "-you don't own this food. buy it from the view/buy food menu-";
  return "";
}

// The card

struct Card {
  // An empty Sprite means that no badge is drawn.
  Sprite badge;       // over the picture
  // At 0 no star is marked as the next one.
  double bought_now;  // opacity of the star that the upgrade buys
  std::string price;
  const char* text;
  // Chooses which text of a Level the rows show: the shop passes Level::brings, the upgrades page
  // Level::offer.
  const char* Level::*brings;
};

// Draws five stars downwards, from y 64 to y 144. With level 2, highest level 3 and bought_now
// 0.6, stars 1 and 2 are gold, star 3 is gold at 0.6, and stars 4 and 5 are empty at 0.1. For a
// food at its highest level the next star doesn't exist, so it stays empty and faint whatever
// bought_now is.
void draw_star_column(Canvas& canvas, const Food& food, double bought_now) {
  for (int star = 1; star <= 5; ++star) {
    const bool is_won = star <= level_of(food), is_next = star == level_of(food) + 1 && bought_now > 0;
    const bool exists = star <= food.highest_level();
    const double opacity = is_next ? bought_now : 1;
    canvas.draw(is_won || (is_next && exists) ? goldstarsmallS : emptystarsmallS, {459, 44 + 20.0 * star},
                {.scale = 0.5, .opacity = exists ? opacity : 0.1});
  }
}

// The badges are indexed by level. Rows start at level 2, so the first two entries only keep the
// index in step.
void draw_levels(Canvas& canvas, const Food& food, const char* Level::*brings) {
  constexpr Sprite badges[] = {clusterstar0S, clusterstar0S, clusterstar2S,
                               clusterstar3S, clusterstar4S, clusterstar5S};
  const Type type{.font = instructionsfontF, .scale = 0.55, .centred = true, .wrap = 1100, .opacity = 0.8};
  Point place{502, 157};
  // Holds place by reference, so each call moves the next row down. Five levels give four rows at
  // y 157, 221, 285 and 349; three levels give two, at 157 and 227.
  const auto draw_row = [&](Sprite badge, const std::string& text) {
    canvas.draw(badge, place);
    canvas.text(text, place + Point{40, 0}, type);
    place.y += food.highest_level() == 5 ? 64 : 70;
  };
  if (food.highest_level() == 1) return draw_row(clusterstar0S, "This food cannot be upgraded.");
  for (int level = 2; level <= food.highest_level(); ++level) draw_row(badges[level], news_of(food, level, brings));
}

// Later drawings cover earlier ones: the ribbon lies below the picture and the badge above it. The
// picture, stars, name and price are common to both views; after them comes either the list of
// levels or the text.
void draw_card(Canvas& canvas, const Food& food, const Card& card) {
  constexpr Point picture{388, 103};
  if (GTtextorstarviewvar == 1) canvas.draw(MupgraderibbonS, {502, 254}, {.scale = 0.9});
  canvas.draw(food.picture, picture);
  if (card.badge) canvas.draw(card.badge, picture);
  draw_star_column(canvas, food, card.bought_now);
  canvas.text(food.name, {482, 38}, {.font = menufontF, .scale = 0.75, .opacity = 0.8});
  canvas.text(card.price, {482, 96}, {.font = instructionsfontF, .scale = 0.75, .opacity = 0.8});
  if (GTtextorstarviewvar == 1) return draw_levels(canvas, food, card.brings);
  canvas.text(card.text, {335, 178}, {.font = instructionsfontF, .scale = 0.55, .wrap = 1100, .opacity = 0.8});
}

void draw_card_views(Canvas& canvas) {
  write_hint(canvas, "tap to view:", {928, 18}, Align::right);
  canvas.draw(BD30linesoftextS, middle_of(booster_view), {.opacity = GTtextorstarviewvar == 0 ? 1 : 0.2});
  canvas.draw(BD30starorganizeS, middle_of(price_view), {.opacity = GTtextorstarviewvar == 1 ? 1 : 0.2});
}

void explain_food(Canvas& canvas) { draw_explanation(canvas, explain_property(GTBDdisplayvar), {740, 482}, 0.75); }
}  // namespace

void draw_buy_foods(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  // No food is found while no card is open, and then the grid's own controls are drawn instead.
  // The pointer may only be followed after this test.
  const Food* food = find_food(GTfooddisplayvar);
  if (!food) {
    draw_icon_views(canvas, menu);
    if (GT_Mstanorspecvar == 1) draw_sort_buttons(canvas);
    return write_hint(canvas, "-please select a food-", {357, 530}, Align::left);
  }
  draw_card_views(canvas);
  draw_purchase_buttons(canvas, menu, *food);
  explain_food(canvas);
  draw_card(canvas, *food,
            {.badge = {},
             .bought_now = 0,
             .price = shop_price(*food),
             .text = description_of(*food),
             .brings = &Level::brings});
}

void draw_upgrades(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  const Food* food = find_food(GTfooddisplayvar);
  // Without a chosen food the page needs only its plates and one hint, which tells why there is
  // nothing to buy or what to do next.
  if (!food) return write_hint(canvas, upgrades_hint(menu), {940, 523}, Align::right);
  draw_card_views(canvas);
  draw_upgrade_button(canvas, menu);
  explain_food(canvas);
  // Sushi and fried rice are told apart by their picture and go without the badge.
  const bool has_badge = food->picture != ICONsushiS && food->picture != ICONfriedriceS;
  // The next star takes its opacity from Lpulsealphavar, so it changes along with that value. When
  // the value is 0, the star is drawn as an empty one at full opacity.
  draw_card(canvas, *food,
            {.badge = has_badge ? ICONupgradeS : Sprite(),
             .bought_now = menu.Lpulsealphavar,
             .price = upgrade_price(*food),
             .text = upgrade_offer(*food, food->star_level),
             .brings = &Level::offer});
}
