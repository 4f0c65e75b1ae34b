// What the working day shows at the edges of the screen: the prep stations at the left, and the bar below with combo,
// buzz, money, tips and clock.
#pragma once
#include "engine/stage.h"

struct theworkdayO;

void draw_hud(Canvas&, const theworkdayO&);

// What Extra Events show as well
constexpr double middle_of_hud = 629;
void draw_pause_control(Canvas&);
void draw_time(Canvas&, double left, double right, Sprite dots, Colour);  // on the plate at the right
