// A working day at once, with no career behind it:  pelmora --developer --day 2,3,8 --star 1 --seed 7
#pragma once
#include <vector>

#include "core/object_numbers.h"

struct QuickDay {
  std::vector<int> menu;  // food numbers
  int star = 0;
};
void start(const QuickDay&);

bool start_quick_day(int count, char** words);  // false if the command line asks for none
