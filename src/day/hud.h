// What the working day shows at the edges of the screen: the prep stations at the left, and the bar below with combo,
// buzz, money, tips and clock.
#pragma once
#include "engine/stage.h"

struct theworkdayO;

void draw_hud(Canvas&, const theworkdayO&);
