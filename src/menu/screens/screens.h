// What the pages of the management room look like. They read the menu and the career and change nothing.
//
// Places are those of the 1024 x 600 screen, like the areas of the controls, whichever view of the room it shows.
#pragma once

#include "engine/canvas.h"
#include "menu/pages.h"

// Behind everything, in the room: the restaurant.
void draw_backdrop(Canvas& room, const themainmenuO&);
// On every page: panel, title, and the line with money, buzz, tickets and day.
void draw_frame(Canvas&, const themainmenuO&, const Page*);

void draw_hub(Canvas&, const themainmenuO&, const Page&);
void draw_buy_foods(Canvas&, const themainmenuO&, const Page&);
void draw_upgrades(Canvas&, const themainmenuO&, const Page&);
void draw_active_menu(Canvas&, const themainmenuO&, const Page&);
void draw_equipment(Canvas&, const themainmenuO&, const Page&);
void draw_checklist(Canvas&, const themainmenuO&, const Page&);
void draw_daily_buzz(Canvas&, const themainmenuO&, const Page&);
void draw_options(Canvas&, const themainmenuO&, const Page&);
void draw_tutorials(Canvas&, const themainmenuO&, const Page&);
void draw_slides(Canvas&, const themainmenuO&, const Page&);
void draw_extra_events(Canvas&, const themainmenuO&, const Page&);
void draw_event_list(Canvas&, const themainmenuO&, const Page&);
void draw_promotion(Canvas&, const themainmenuO&, const Page&);
