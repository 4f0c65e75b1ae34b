// Pieces that several pages are made of.
#pragma once

#include "core/foods.h"
#include "menu/screens/screens.h"
#include "menu/texts/glossary.h"

constexpr Colour dark_gold = rgb(141, 118, 22);  // of what is won or met

enum class ButtonColour { gold, green, grey };  // tries or switches, buys, refuses

inline Point middle_of(const Box& area) { return {(area.left + area.right) / 2, (area.top + area.bottom) / 2}; }

// The labelled plates at the left edge that the page's controls name.
void draw_plates(Canvas&, const themainmenuO&, const Page&);
void draw_plate(Canvas&, const Control&, const char* label, double opacity);

// The line along the foot of the screen, without its figures.
void draw_band(Canvas&);
// A figure of that line; it ends at x.
void write_figure(Canvas&, double figure, Point end, Colour, double opacity);

void write_hint(Canvas&, const char* text, Point place, Align);  // small and grey, on the paper
void write_count(Canvas&, double page, int pages);               // "(2/4)", in the corner of the paper

// Explains the booster or detractor under the pointer.
void draw_explanation(Canvas&, const Explanation&, Point panel, double opacity_of_default);

// On the card of a food
void draw_purchase_buttons(Canvas&, const themainmenuO&, const Food&);
void draw_upgrade_button(Canvas&, const themainmenuO&);

// The large panel of the checklist and the event lists, and the stars above the checklist.
void draw_info_panel(Canvas&, const themainmenuO&, Point middle);
void draw_stars(Canvas&, const themainmenuO&);

// Which of the three views the food icons show.
void draw_icon_views(Canvas&, const themainmenuO&);
