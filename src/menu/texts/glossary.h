// What the boosters and detractors mean: of a food, on its card, and for the next day, on the Daily Buzz page.
#pragma once

#include <string>

struct Explanation {
  enum Kind { neither, booster, detractor } kind = neither;
  const char* title = "";
  std::string text;
};

// By the number that the touched icon gives; 0 is no icon. Without a title there is nothing to explain.
Explanation explain_property(double code);
Explanation explain_buzz(double code);
