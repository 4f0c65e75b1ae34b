// What the buttons inside an open mail do: bets, pledges, dates and reservations.
#pragma once

#include "menu/themainmenuO.h"

void press_mail_button(themainmenuO&, int button);  // 1 the upper, 2 the lower
