// The time of the working day.
#pragma once

enum class Property;

constexpr int at(int hour, int minute = 0) { return hour * 60 + minute; }  // of 24 hours

constexpr int last_minute = at(21, 59);  // before closing

int time_now();
bool is_pm();

// Whether a taste shows on the display: those that came last do. The morning's are there from the opening on.
bool is_time_for(Property taste);
