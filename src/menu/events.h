// The lists of the Extra Events in the management room.
#pragma once

#include "core/extra_events.h"
#include "menu/pages.h"

const EventFamily& family_on_show();
bool is_ready(const EventFamily&, int event);  // as far as it depends on foods, earlier wins and tickets
bool can_start(const EventFamily&, int event);
double themainmenuO::*event_light(int event);  // of its row under the pointer

void enter_events(themainmenuO&, double mode);
