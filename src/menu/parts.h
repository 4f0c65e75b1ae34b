// Pieces that several pages are made of. They read the menu and the career and change nothing.
//
// Places are those of the 1024 x 600 screen, like the areas of the controls, whichever view of the room it shows.
#pragma once

#include "engine/canvas.h"
#include "menu/pages.h"
#include "menu/texts/glossary.h"

constexpr Colour dark_gold = rgb(141, 118, 22);  // of what is won or met

enum class ButtonColour { gold, green, grey };  // tries or switches, buys, refuses

// Behind everything, in the room: the restaurant.
void draw_backdrop(Canvas& room);
// On every page: panel, title, and the line with money, buzz, tickets and day.
void draw_frame(Canvas&, const themainmenuO&, const Page*);
void draw_curtains(Canvas&, const themainmenuO&);  // of a new star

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

// The large panel of the checklist and the event lists, and the stars above the checklist.
void draw_info_panel(Canvas&, const themainmenuO&, Point middle);
void draw_stars(Canvas&, const themainmenuO&);
