// What a food's picture shows on each page and in each view: prices, boosters and detractors, level and warnings.
#include "catalog/ICONfoodsO.h"
#include "catalog/properties.h"
#include "core/menu_pages.h"
#include "engine/canvas.h"

namespace {
constexpr double third = 35;  // nine markers cover a picture
// Cell 4 is the middle of the picture, cell 0 lies at -35, -35 and cell 8 at 35, 35.
constexpr Point marker_place(int cell) { return {third * (cell % 3 - 1), third * (cell / 3 - 1)}; }
constexpr int middle_right = 5, bottom_right = 8;

// Prices give way as soon as boosters or detractors are asked for, since they would share the
// marker cells.
bool shows_prices() { return GTshowmoneyvar == 1 && GTshowboostervar == 0 && GTshowdetractvar == 0; }
bool shows_properties() { return GTshowboostervar == 1 || GTshowdetractvar == 1; }
bool is_page(double page) { return Gwhichmenuvar == page; }

// clang-format off
constexpr Sprite star_badges[5][5] = {  // by level and highest level
    {ICON1_1starsS, ICON1_2starsS, ICON1_3starsS, ICON1_4starsS, ICON1_5starsS},
    {{},            ICON2_2starsS, ICON2_3starsS, ICON2_4starsS, ICON2_5starsS},
    {{},            {},            ICON3_3starsS, ICON3_4starsS, ICON3_5starsS},
    {{},            {},            {},            ICON4_4starsS, ICON4_5starsS},
    {{},            {},            {},            {},            ICON5_5starsS},
};
// clang-format on

void draw_price(Canvas& canvas, int price, Point place) {
  canvas.text("$" + text_of(price), place,
              {.font = instructionsfontF, .scale = 0.5, .align = Align::middle, .angle = 1, .colour = white});
}
}  // namespace

// Draws from the bottom up: the faint picture in the home cell, the food, its marks, then the
// light of the pointer and the level. The marks follow position() and so go along with a drag,
// while the home picture and the upgrade sign stay in the cell.
void ICONfoodsO::draw(Canvas& canvas) {
  const bool is_upgrade = is_page(menu_page::upgrades);
  // On the Upgrades page a food that isn't owned shows at 1 - 0.85 = 0.15.
  const double opacity = Lalphavar - (is_upgrade && !food.is_owned() ? 0.85 : 0);

  if (is_page(menu_page::active_menu)) canvas.draw(food.picture, home(), {.opacity = opacity - 0.85});
  canvas.draw(food.is_refused() ? food.grey_picture : food.picture, position(), {.opacity = opacity});

  if (shows_prices()) draw_prices(canvas);
  draw_properties(canvas);
  draw_warning(canvas);
  // A sold food rests at half opacity, so doubling it brings the sign to full strength.
  if (is_page(menu_page::buy_foods) && food.is_owned() && !shows_prices() && !shows_properties())
    canvas.draw(MownedS, position(), {.scale = 0.5, .opacity = 2 * opacity});
  if (is_upgrade && Lalphavar > 0.9)
    canvas.draw(ICONupgradeS, home(), {.opacity = food.is_owned() ? Lpulsealphavar : 0.2});
  canvas.draw(ICONwhiteblkS, position(), {.opacity = Lhighlightvar});

  if (is_page(menu_page::active_menu) && !shows_properties()) draw_level(canvas, opacity - 0.2);
  if (is_page(menu_page::buy_foods) && shows_prices()) draw_level(canvas, 0.9);
}

void ICONfoodsO::draw_prices(Canvas& canvas) const {
  const Level* level = food.level(food.star_level);
  // Where there is no next level this is null, and the Upgrades page shows no price.
  const Level* next = food.level(food.star_level + 1);
  if (!is_page(menu_page::upgrades)) {
    canvas.draw(BD30greyblankvS, position() + marker_place(middle_right));
    if (level) draw_price(canvas, level->menu_price, position() + Point{35, -10});
  } else if (next) {
    canvas.draw(BD30longdrkredS, position() + Point{30, 30});
    draw_price(canvas, next->upgrade_price, position() + Point{15, 20});
  }
  if (is_page(menu_page::buy_foods) && !food.is_owned()) {
    canvas.draw(BD30longgrayS, position() + marker_place(bottom_right));
    draw_price(canvas, food.price, position() + Point{20, 25});
  }
}

// Boosters begin at the upper left, detractors end at the lower right.
void ICONfoodsO::draw_properties(Canvas& canvas) const {
  // A marker's cell comes from its index in the whole list, so hiding one kind doesn't move the
  // other. Of five properties, a booster at index 0 gets cell 0 and a detractor at index 4 gets 9
  // - 5 + 4 = 8.
  const auto begin_at_end = 9 - int(food.properties.size());
  for (int i = 0; i < int(food.properties.size()); ++i) {
    const Property property = food.properties[std::size_t(i)];
    // A staple food keeps this marker on the active menu even when boosters aren't shown.
    const bool never_rots = property == Property::staple_food && is_page(menu_page::active_menu);
    if (is_booster(property) ? GTshowboostervar == 1 || never_rots : GTshowdetractvar == 1)
      canvas.draw(look_of(property).marker, position() + marker_place(is_booster(property) ? i : begin_at_end + i));
  }
}

// Why the food can't be bought or served, or soon won't be liked.
void ICONfoodsO::draw_warning(Canvas& canvas) const {
  const Point place = position() + marker_place(bottom_right);
  if (is_page(menu_page::active_menu)) {
    // With detractors shown, a refused food loses the star and falls through to the menu rot test.
    if (food.is_refused() && GTshowdetractvar == 0) canvas.draw(BD30starbreakS, place);
    else if (food.menu_rot && *food.menu_rot > 1) canvas.draw(BD30menurotS, place, {.opacity = Lpulsealphavar});
  }
  const Sale sale = sale_of(food);
  // Any other result of sale_of earns the plus sign.
  const bool lacks_something = sale != Sale::owned && sale != Sale::open && sale != Sale::refused;
  if (is_page(menu_page::buy_foods) && !shows_prices() && !shows_properties() && lacks_something)
    canvas.draw(BD30plusiconS, place, {.opacity = Lalphavar - 0.2});
}

void ICONfoodsO::draw_level(Canvas& canvas, double opacity) const {
  // The test also guards the index below. Level 2 of 4 takes row 1, column 3, which is
  // ICON2_4starsS; the cells under the diagonal are empty, as a level doesn't exceed the highest.
  if (food.level(food.star_level))
    canvas.draw(star_badges[int(food.star_level) - 1][food.highest_level() - 1], position() + Point{-29, 0},
                {.opacity = opacity});
}
