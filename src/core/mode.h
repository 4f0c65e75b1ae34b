// What kind of day is on, or coming. Try-outs count as practice.
#pragma once
#include "core/values/restaurant.h"

namespace Mode {  // Gspecialeventvar
constexpr double lesson = -1, working_day = 0, catering = 1, deza_vari = 2, festival = 3;
}

inline bool is_working_day() { return Gspecialeventvar == Mode::working_day; }
inline bool is_extra_event() { return Gspecialeventvar > 0; }
inline bool is_catering() { return Gspecialeventvar == Mode::catering; }
inline bool is_festival() { return Gspecialeventvar == Mode::festival; }
inline bool is_for_real() { return Gspecialeventvar >= 0; }  // neither lesson nor practice
inline bool is_tutorial() { return Gspecialeventvar == Mode::lesson && Gtryoutorpracticevar == -1; }
inline bool is_practice() { return Gspecialeventvar == Mode::lesson && Gtryoutorpracticevar != -1; }
