// endless_saves: saves one career after the other into the working directory, each with one number in all the values
// that it keeps, until it is killed. `endless_saves --keys` says how many values such a file has. tools/kill_saves does
// both.
#include <algorithm>
#include <cstdio>

#include "core/career.h"
#include "core/slots.h"

int main(int count, char**) {
  const auto is_saved = [](const CareerValue& value) { return (value.kept & kept::slot_save) != 0; };
  if (count > 1) return std::printf("%d\n", int(std::ranges::count_if(career_values, is_saved))) < 0;
  for (double number = 1;; ++number) {
    for (const CareerValue& value : career_values)
      if (is_saved(value)) value.now = number;
    if (!save_career(kept::slot_save)) return 1;
  }
}
