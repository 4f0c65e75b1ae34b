// What a restaurant must reach for its next star.
#pragma once

#include <span>
#include <string>
#include <vector>

// What an evening can be judged by
struct Measure {
  double (*now)();
  bool is_total = false;  // of the career: the page shows it in place of the item
};

struct Goal {
  const char* text;  // {} is how far it has come
  double& item;      // of the checklist
  double least = 1;  // of the item

  // An evening counts if it measures enough. Without a measure the item grows with purchases and events.
  const Measure* measure = nullptr;
  double enough = 0;
  bool is_marked_at_once = false;  // though only the evening counts it

  void count_day() const;
  bool is_met() const { return item >= least; }
  bool is_marked() const { return is_marked_at_once ? measure->now() >= enough : is_met(); }
  std::string shown() const;
};

struct Checklist {
  const char* heading;
  std::vector<Goal> goals;

  // The two columns of the page
  std::span<const Goal> left() const { return std::span(goals).first((goals.size() + 1) / 2); }
  std::span<const Goal> right() const { return std::span(goals).last(goals.size() / 2); }
};
const Checklist& checklist_of(double star);
