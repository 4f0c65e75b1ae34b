// Between two working days. The checklist is judged first, since it may change the star and the day that everybody who
// writes then goes by. A later mail lies above the earlier ones.
#pragma once
#include <algorithm>
#include <array>
#include <utility>

#include "core/values/restaurant.h"
#include "engine/numbers.h"
#include "mail/mail_lists.h"
#include "mail/mails.h"

void judge_day();  // and plan the next inspection

void send_small_talk();
void settle_bets();
void settle_pledges();
void settle_reservation();
void go_on_dating();
void announce_foods();
void send_notices();
void open_calendar();  // of the star: its mails, and what changes with them

void send_mails(const std::array<int, 5>&);  // so that the first one comes to lie on top; 0 is none

// For stories that go on at six stars as at five. The days of both start again after the twentieth.
inline bool is_day(int star, int day) { return std::min(Grestaurantstarvar, 5.0) == star && GDdaystarvar == day; }
inline bool one_in(int chances) { return pick(chances) == 1; }
