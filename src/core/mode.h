// What kind of day is on, or coming. Try-outs count as practice.
#pragma once
#include "core/career.h"

inline bool is_working_day() { return Gspecialeventvar == 0; }
inline bool is_extra_event() { return Gspecialeventvar > 0; }
inline bool is_tutorial() { return Gspecialeventvar == -1 && Gtryoutorpracticevar == -1; }
inline bool is_practice() { return Gspecialeventvar == -1 && Gtryoutorpracticevar != -1; }
