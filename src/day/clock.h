// The time of the working day.
#pragma once

constexpr int at(int hour, int minute = 0) { return hour * 60 + minute; }  // of 24 hours

int time_now();
bool is_pm();
