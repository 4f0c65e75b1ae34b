/*
 * Defines the career values and the table that describes them by expanding the same list twice, so
 * a value added to the list gets its variable and its row together. Rows refer to the variables
 * instead of copying them, and resets and numbered families work through these references.
 */
#include "core/career.h"

#include <algorithm>
#include <charconv>
#include <string_view>
#include <vector>

#define VALUE(name, start, ...) double name = start;
#include "core/values/all.inc"
#undef VALUE

using namespace kept;

static constexpr CareerValue all_values[] = {
#define VALUE(name, ...) {#name, name, __VA_ARGS__},
#include "core/values/all.inc"
#undef VALUE
};
// Set up at compile time, so the span is ready before any constructor of a static object runs.
constinit const std::span<const CareerValue> career_values = all_values;

void reset_career() {
  for (const CareerValue& value : career_values) value.now = value.start;
}

// Families

namespace {
// All values with the same name but for its number. Any other number finds a harmless place that reads as 0.
class Family {
 public:
  // Gmailnew3var joins the family Gmailnew as number 3. Names without a number there, or with
  // anything but var after it, are left out. Gaps between numbers stay null.
  explicit Family(std::string_view name) {
    for (const CareerValue& value : career_values) {
      const std::string_view whole = value.name;
      if (!whole.starts_with(name)) continue;
      std::size_t number = 0;
      const auto [rest, error] = std::from_chars(whole.data() + name.size(), whole.end(), number);
      if (error != std::errc() || std::string_view(rest) != "var") continue;
      members_.resize(std::max(members_.size(), number + 1));
      members_[number] = &value.now;
    }
  }

  // The spare place is cleared on each call, so a value written to a wrong number is gone by the
  // next lookup.
  double& operator[](int number) const {
    static double nothing;
    nothing = 0;
    const bool is_member = number >= 0 && number < int(members_.size()) && members_[std::size_t(number)];
    return is_member ? *members_[std::size_t(number)] : nothing;
  }

 private:
  std::vector<double*> members_;
};
}  // namespace

// The table is searched once for each family, at its first use.
#define FAMILY(name)                   \
  double& name(int number) {           \
    static const Family family(#name); \
    return family[number];             \
  }

FAMILY(GT_AMslot)
FAMILY(GAMslot)
FAMILY(GTBDfoodcount)
FAMILY(Gmailnew)
FAMILY(Gmailold)
FAMILY(Gmailfav)
FAMILY(GEMdate)
FAMILY(GEMcrazydaveex)
FAMILY(GCLchecklist)
FAMILY(GSCcatering)
FAMILY(GSCironcook)
FAMILY(GSChungryfest)
FAMILY(GEXextra)
FAMILY(GT_GEXextra)

double& Gprepstation(int number) {
  // Station 10 is kept under the number 0, so 10 and 0 reach the same value.
  static const Family family("Gprepstation");
  return family[number == 10 ? 0 : number];
}
