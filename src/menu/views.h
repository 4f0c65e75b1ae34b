// What the icons of the food grid show beside their food: detractors, boosters or prices. Three buttons above the grid
// choose it.
#pragma once

#include "core/career.h"
#include "menu/themainmenuO.h"

constexpr Box detractor_view{897, 2, 927, 32}, booster_view{937, 2, 967, 32}, price_view{977, 2, 1007, 32};

// By unlock, price and equipment
constexpr Box sort_buttons[] = {{860, 514, 890, 544}, {900, 514, 930, 544}, {940, 514, 980, 544}};

// On the card of a food
constexpr Box try_out_button{320, 417, 495, 462}, purchase_button{320, 477, 495, 517},
    upgrade_button{325, 407, 475, 512};

inline void toggle(double& view, double& light) {
  view = view == 1 ? 0 : 1;
  light = view == 1 ? 1 : 0.2;
}

inline void hide_prices(themainmenuO& menu) {
  GTshowmoneyvar = 0;
  menu.Lalphaselect4var = 0.2;
}

inline void hide_properties(themainmenuO& menu) {
  GTshowboostervar = GTshowdetractvar = 0;
  menu.Lalphaselect2var = menu.Lalphaselect3var = 0.2;
}

inline void show_plain_icons(themainmenuO& menu) {
  hide_prices(menu);
  hide_properties(menu);
}

inline void toggle_detractors(themainmenuO& menu) {
  hide_prices(menu);
  toggle(GTshowdetractvar, menu.Lalphaselect2var);
}

inline void toggle_boosters(themainmenuO& menu) {
  hide_prices(menu);
  toggle(GTshowboostervar, menu.Lalphaselect3var);
}

inline void toggle_prices(themainmenuO& menu) {
  hide_properties(menu);
  toggle(GTshowmoneyvar, menu.Lalphaselect4var);
}
