/*
 * Switches what the food icons show and draws the three buttons for it. Prices exclude the other
 * two views, while detractors and boosters can be shown together.
 */
#include "menu/views.h"

#include "core/values/menu.h"

namespace {
void toggle(double& view) { view = view == 1 ? 0 : 1; }
}  // namespace

bool no_card(const themainmenuO&) { return GTfooddisplayvar == 0; }

void toggle_detractors(themainmenuO&) {
  GTshowmoneyvar = 0;
  toggle(GTshowdetractvar);
}

void toggle_boosters(themainmenuO&) {
  GTshowmoneyvar = 0;
  toggle(GTshowboostervar);
}

void toggle_prices(themainmenuO&) {
  GTshowboostervar = GTshowdetractvar = 0;
  toggle(GTshowmoneyvar);
}

void show_plain_icons() { GTshowboostervar = GTshowdetractvar = GTshowmoneyvar = 0; }

void draw_views(Canvas& canvas, const themainmenuO& menu) {
  write_hint(canvas, "tap to view icons:", {888, 18}, Align::right);
  // A view that is on adds 1 to the light of its button, so with a light of 0.5 it is drawn at 1.5
  // instead of 0.5.
  const auto draw = [&](Sprite picture, const Control& button, double is_on) {
    canvas.draw(picture, middle_of(button.area), {.opacity = is_on + menu.*button.light.value});
  };
  draw(BD30arrowdownS, view::detractors, GTshowdetractvar);
  draw(BD30arrowupS, view::boosters, GTshowboostervar);
  draw(BD30lotsmoneyiconS, view::prices, GTshowmoneyvar);
}
