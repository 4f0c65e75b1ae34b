// The "Day Complete" report, and the way out of the restaurant.
#pragma once

class Canvas;
struct theworkdayO;
struct Touch;

void draw_report(Canvas&, const theworkdayO&);
void press_report(theworkdayO&, const Touch&);
