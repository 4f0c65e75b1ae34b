// Balloons, streamers and confetti that fall while something is celebrated.
#pragma once

#include "engine/geometry.h"

void drop_confetti(Point from, double depth);  // one piece
void sweep_up_confetti();
