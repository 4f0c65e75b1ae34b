/*
 * Switches between the two tabs of foods, opens and closes the views of a food's card, and draws
 * that card. The state lies in globals: GTfooddisplayvar is 0 while no card is open, and
 * GTtextorstarviewvar chooses between text (0) and levels (1). The controls in the shop namespace
 * call these functions, and a page fills a Card with its own price and texts for draw_card().
 * Changing the tab recounts the owned foods before it deals the new ones.
 */
#include "menu/food_shop.h"

#include "catalog/catalog.h"
#include "core/values/menu.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "menu/texts/food_texts.h"

bool card_is_open(const themainmenuO&) { return GTfooddisplayvar != 0; }

// The grid

namespace {
void show(Tab tab) {
  GT_Mstanorspecvar = int(tab);
  find_owned_foods();
  GTBDdisplayvar = 0;
  deal_foods();
}
}  // namespace

bool standard_is_shown(const themainmenuO&) { return GT_Mstanorspecvar == int(Tab::standard); }
bool specialty_is_shown(const themainmenuO&) { return GT_Mstanorspecvar == int(Tab::specialty); }
void show_standard(themainmenuO&) { show(Tab::standard); }

void show_specialty(themainmenuO&) {
  // Set before show(), so the foods are dealt in order 0. The standard tab keeps the order that
  // was chosen.
  option::food_order = 0;
  show(Tab::specialty);
}

void leave_shop(themainmenuO& menu) {
  // The page number is read before back_to_hub() is called, because it tells whether the money
  // display was switched on by the upgrades page.
  if (Gwhichmenuvar == menu_page::upgrades) GTshowmoneyvar = 0;
  show_text(menu);
  clear_foods();
  back_to_hub(menu);
}

// Every food that was ever bought is owned, and two come with the stars.
void find_owned_foods() {
  // Counted afresh on each call, so calling it again doesn't add the same foods twice.
  progress::foods_owned = 0;
  for (const Food& food : foods) {
    // A track record above 10, a star level above 1 or a refusal is taken as proof of an earlier
    // purchase. The mending comes before the count, so the sum below already sees the new
    // ownership.
    if (!food.is_owned() && (food.track_record > 10 || food.star_level > 1 || food.is_refused())) food.ownership = 0;
    progress::foods_owned += food.is_owned();
  }
}

// The card

void show_text(themainmenuO&) { GTtextorstarviewvar = 0; }
void show_levels(themainmenuO&) { GTtextorstarviewvar = 1; }

void put_card_away(themainmenuO& menu) {
  GTfooddisplayvar = 0;
  menu.forget_first_tap();
  show_plain_icons();
  // The comparison gives 1 on the upgrades page and 0 on any other, so the same function serves
  // both pages.
  GTshowmoneyvar = Gwhichmenuvar == menu_page::upgrades;
}

void close_card(themainmenuO& menu) {
  put_card_away(menu);
  show_text(menu);
}

namespace {
void draw_star_column(Canvas& canvas, const Card& card) {
  const Food& food = card.food;
  for (int star = 1; star <= 5; ++star) {
    // A star can be next without existing: at level 1 of 1, star 2 is next but is still drawn
    // empty at 0.1, because the highest level has the last word.
    const bool is_won = star <= level_of(food), is_next = star == level_of(food) + 1 && card.next_star > 0;
    const bool exists = star <= food.highest_level();
    const double opacity = is_next ? card.next_star : 1;
    canvas.draw(is_won || (is_next && exists) ? goldstarsmallS : emptystarsmallS, {459, 44 + 20.0 * star},
                {.scale = 0.5, .opacity = exists ? opacity : 0.1});
  }
}

void draw_levels(Canvas& canvas, const Card& card) {
  constexpr Sprite badges[] = {clusterstar0S, clusterstar0S, clusterstar2S,
                               clusterstar3S, clusterstar4S, clusterstar5S};
  const Type type{.font = instructionsfontF, .scale = 0.58, .centred = true, .wrap = 797, .opacity = 0.8};
  const int levels = card.food.highest_level();
  // The first row's place; draw_row moves it on by 64 for a food with five levels and by 70
  // otherwise, so that four rows fit.
  Point place{502, 157};
  const auto draw_row = [&](Sprite badge, const std::string& text) {
    canvas.draw(badge, place);
    canvas.text(text, place + Point{40, 0}, type);
    place.y += levels == 5 ? 64 : 70;
  };
  if (levels == 1) return draw_row(clusterstar0S, "This food cannot be upgraded.");
  for (int level = 2; level <= levels; ++level) draw_row(badges[level], news_of(card.food, level, card.brings));
}

void draw_card_views(Canvas& canvas) {
  write_hint(canvas, "tap to view:", {928, 18}, Align::right);
  // The pictures take their places from the controls that are tapped, so moving an area in the
  // header moves its picture too.
  canvas.draw(BD30linesoftextS, middle_of(shop::text_of_card.area), {.opacity = GTtextorstarviewvar == 0 ? 1 : 0.5});
  canvas.draw(BD30starorganizeS, middle_of(shop::levels_of_card.area), {.opacity = GTtextorstarviewvar == 1 ? 1 : 0.5});
}
}  // namespace

void draw_card(Canvas& canvas, const Card& card) {
  constexpr Point picture{388, 103};
  draw_card_views(canvas);
  draw_explanation(canvas, explain_property(GTBDdisplayvar), {740, 482}, 0.75);
  // Drawn before the picture, which would otherwise be covered by the ribbon.
  if (GTtextorstarviewvar == 1) canvas.draw(MupgraderibbonS, {502, 254}, {.scale = 0.9});
  canvas.draw(card.food.picture, picture);
  if (card.badge) canvas.draw(card.badge, picture);
  draw_star_column(canvas, card);
  canvas.text(card.food.name, {482, 38}, {.font = menufontF, .scale = 0.75, .opacity = 0.8});
  canvas.text(card.price, {482, 96}, {.font = instructionsfontF, .scale = 0.75, .opacity = 0.8});
  if (GTtextorstarviewvar == 1) return draw_levels(canvas, card);
  canvas.text(card.text, {335, 178}, {.font = instructionsfontF, .scale = 0.65, .wrap = 985, .opacity = 0.8});
}
