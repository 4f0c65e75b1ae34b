// What the icons of the food grid show beside their food: detractors, boosters or prices. Three buttons above the grid
// choose it.
#pragma once

#include "menu/parts.h"

void toggle_detractors(themainmenuO&);
void toggle_boosters(themainmenuO&);
void toggle_prices(themainmenuO&);
void show_plain_icons();
bool no_card(const themainmenuO&);  // these buttons have made way for those of the card otherwise

namespace view {
inline constexpr Control detractors{.area = {897, 2, 927, 32},
                                    .act = toggle_detractors,
                                    .is_there = no_card,
                                    .light = {&themainmenuO::detractors_light}},
    boosters{.area = {937, 2, 967, 32},
             .act = toggle_boosters,
             .is_there = no_card,
             .light = {&themainmenuO::boosters_light}},
    prices{
        .area = {977, 2, 1007, 32}, .act = toggle_prices, .is_there = no_card, .light = {&themainmenuO::prices_light}};
}

void draw_views(Canvas&, const themainmenuO&);
