// The lists of the Extra Events in the management room.
#pragma once

#include "core/extra_events.h"
#include "menu/pages.h"

bool can_start(const EventFamily&, int event);
void enter_events(themainmenuO&, double mode);
void change_view(themainmenuO&, double mode);  // to the list of these events, or back from it
