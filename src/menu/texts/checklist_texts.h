// The goals that lead to the next star, and the letters that announce it.
#pragma once

#include <span>
#include <string>

struct Goal {
  const char* before;
  double* shown = nullptr;  // stands between the two texts
  const char* after = "";
  double& counter;
  double least = 0;  // that meets the goal; 0: anything but nothing
  bool exactly = false;

  bool is_met() const;
  std::string text() const;
};

struct Checklist {
  const char* heading;
  std::span<const Goal> left, right;
};

Checklist checklist_of(double star);
Checklist list_of_achievements();  // as far as they were posted
const char* promotion_letter(double star);
