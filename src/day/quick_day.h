// A working day at once, with no career behind it.
#pragma once
#include <vector>

#include "core/object_numbers.h"

struct QuickDay {
  std::vector<int> menu;  // food numbers
  int star = 0;
};
void start(const QuickDay&);
