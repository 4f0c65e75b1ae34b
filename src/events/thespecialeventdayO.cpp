#include "core/ways.h"
#include "menu/themainmenuO.h"

void begin_event_day() {}

void themainmenuO::set_up_event() {}
