// What the pages of the management room look like. They read the menu and the career and change nothing.
#pragma once

#include "engine/canvas.h"
#include "menu/pages.h"

// Backdrop, panel, title and the line with money, buzz and day; drawn first on every page. No page: only the backdrop.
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

// The labelled plates at the left edge that the page's controls name.
void draw_plates(Canvas&, const themainmenuO&, const Page&);

inline Point middle_of(const Box& area) { return {(area.left + area.right) / 2, (area.top + area.bottom) / 2}; }
