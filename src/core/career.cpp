#include "core/career.h"

#include <algorithm>
#include <iterator>
#include <string>

double career[career_size] = {
#define VALUE(name, start, ...) start,
#include "core/career_values.inc"
#undef VALUE
};

using namespace kept;

const CareerValue career_values[career_size] = {
#define VALUE(name, ...) {#name, __VA_ARGS__},
#include "core/career_values.inc"
#undef VALUE
};

double* find_value(std::string_view name) {
  const auto found = std::ranges::find(career_values, name, &CareerValue::name);
  return found == std::end(career_values) ? nullptr : &career[found - career_values];
}

void reset_career() { std::ranges::transform(career_values, career, &CareerValue::start); }

double& no_such_value() {
  static double nothing;
  return nothing = 0;
}

double& Gprepstation(int number) {
  if (number == 0 || number == 10) return Gprepstation0var;
  return number >= 1 && number <= 9 ? career[value_index::Gprepstation1var + number - 1] : no_such_value();
}

double& GT_GEXextra(int number) {
  if (number == 100) return GT_GEXextra100var;
  if (number == 101) return GT_GEXextra101var;
  return number >= 1 && number <= 20 ? career[value_index::GT_GEXextra1var + number - 1] : no_such_value();
}

double& GTBDfoodcount(int number) {
  double* count = find_value("GTBDfoodcount" + std::to_string(number) + "var");
  return count ? *count : no_such_value();
}
