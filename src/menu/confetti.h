// Balloons, streamers and confetti that fall while a new star is celebrated.
#pragma once

void drop_confetti();  // one piece
void sweep_up_confetti();
