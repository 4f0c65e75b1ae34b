// What the working day shows below: the pause control, buzz, money, tips, combo and clock.
#pragma once
#include "engine/stage.h"

struct theworkdayO;

void draw_hud(Canvas&, const theworkdayO&);

// What Extra Events show as well
constexpr double middle_of_hud = 629;
void draw_pause_control(Canvas&);
void draw_time(Canvas&, double left, double right, Sprite dots, Colour);  // on the plate at the right
