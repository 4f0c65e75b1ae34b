// What the player reads, so that no test has to repeat a number.
//
//   says("We want it PERFECT", "perfect");
//   number_in("Serve at least twenty-two people", "at least (\\S+) people");  // 22
#pragma once
#include <map>
#include <regex>
#include <sstream>
#include <string>

inline bool says(const std::string& text, const std::string& pattern) {
  return std::regex_search(text, std::regex(pattern, std::regex::icase));
}

inline double number_of(const std::string& name) {
  static const std::map<std::string, double> numbers{
      {"one", 1},       {"two", 2},       {"three", 3},    {"four", 4},     {"five", 5},       {"six", 6},
      {"seven", 7},     {"eight", 8},     {"nine", 9},     {"ten", 10},     {"eleven", 11},    {"twelve", 12},
      {"thirteen", 13}, {"fourteen", 14}, {"fifteen", 15}, {"sixteen", 16}, {"seventeen", 17}, {"eighteen", 18},
      {"nineteen", 19}, {"twenty", 20},   {"thirty", 30},  {"forty", 40},   {"fifty", 50}};
  double sum = 0;
  std::istringstream parts(name);
  for (std::string part; std::getline(parts, part, '-');)
    if (numbers.contains(part)) sum += numbers.at(part);
  return sum;
}

// What the first group of the pattern finds, in figures or in words; 0 if the text doesn't say it.
inline double number_in(const std::string& text, const std::string& pattern) {
  std::smatch found;
  if (!std::regex_search(text, found, std::regex(pattern))) return 0;
  std::string number = found[1];
  std::erase(number, ',');
  return std::isdigit(number[0]) ? std::stod(number) : number_of(number);
}
