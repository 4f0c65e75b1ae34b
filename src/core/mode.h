// What kind of day is on, or coming. Try-outs count as practice.
#pragma once
#include "core/career.h"

inline bool is_working_day() { return Gspecialeventvar == 0; }
inline bool is_extra_event() { return Gspecialeventvar > 0; }
inline bool is_catering() { return Gspecialeventvar == 1; }
inline bool is_festival() { return Gspecialeventvar == 3; }
inline bool is_for_real() { return Gspecialeventvar >= 0; }  // neither lesson nor practice
inline bool is_tutorial() { return Gspecialeventvar == -1 && Gtryoutorpracticevar == -1; }
inline bool is_practice() { return Gspecialeventvar == -1 && Gtryoutorpracticevar != -1; }
