// The pages of the management room, as Gwhichmenuvar names them.
#pragma once
#include "core/values/restaurant.h"

namespace menu_page {
constexpr double promotion = -10000, on_the_way = -1000;
constexpr double hub = 1, buy_foods = 2, upgrades = 3, active_menu = 4, equipment = 5, checklist = 6, daily_buzz = 7,
                 options = 8, tutorials = 9, slides = 9.1, slides_after_tutorial = 9.15, extra_events = 10;
constexpr double catering = 25, deza_vari = 26, festivals = 27;  // shown in the view of the Extra Events
constexpr double quitting = 20000;
}  // namespace menu_page

inline bool is_event_list() { return Gwhichmenuvar >= menu_page::catering && Gwhichmenuvar <= menu_page::festivals; }
