// The career state: one flat record of named numbers that the whole game reads and writes.
//
// A value is used by its plain name:  Gmoneyvar += 5;
// A family with numbers in its names also answers to a number:  Gmailnew(3) = 801;
#pragma once

#include <string_view>

// When a value is kept in the player's files.
namespace kept {
enum : unsigned {
  in_memory = 0,
  slot_save = 1,     // the save before and after a day
  full_save = 2,     // the save of the management menu
  partial_save = 4,  // the save when tickets unlock a festival level
  write_back = 8,    // written again right after each load
  every_load = 16,
  first_load = 32,       // read only by the first load after a slot was chosen
  fresh_each_load = 64,  // back to the start value at each load
  options = 128,         // in the options file that all careers share

  saved = slot_save | full_save | every_load,
  saved_by_slot_save = slot_save | every_load,
  saved_by_full_save = full_save | every_load,
  event_record = slot_save | full_save | first_load,
};
}  // namespace kept

namespace value_index {
enum : int {
#define VALUE(name, ...) name,
#include "core/career_values.inc"
#undef VALUE
  count
};
}  // namespace value_index

inline constexpr int career_size = value_index::count;

extern double career[career_size];

#define VALUE(name, ...) inline constexpr double& name = career[value_index::name];
#include "core/career_values.inc"
#undef VALUE

struct CareerValue {
  const char* name;
  double start;
  unsigned kept;
  const char* section = "";
  double missing = 0;         // what a file without the key gives
  const char* key = nullptr;  // where the file calls it something else

  const char* file_key() const { return key ? key : name; }
};

// In the order of `career`.
extern const CareerValue career_values[career_size];

// Null for a name that no value has.
double* find_value(std::string_view name);

// Every value back to its start value.
void reset_career();

// A harmless place for numbers that a family doesn't have. Reads as 0.
double& no_such_value();

#define FAMILY(family, first, last)                                                                     \
  static_assert(value_index::family##last##var - value_index::family##first##var == last - first);      \
  inline double& family(int number) {                                                                   \
    return number >= first && number <= last ? career[value_index::family##first##var + number - first] \
                                             : no_such_value();                                         \
  }

FAMILY(GT_AMslot, 1, 6)  // food number in a slot of the active menu
FAMILY(GAMslot, 1, 6)    // station object that serves the slot
FAMILY(GCLchecklist, 1, 12)
FAMILY(Gmailnew, 1, 15)
FAMILY(Gmailold, 1, 15)
FAMILY(Gmailfav, 1, 15)
FAMILY(GEMdate, 1, 6)
FAMILY(GEMemailex, 1, 8)
FAMILY(GEMcrazydaveex, 0, 20)
FAMILY(GSCcatering, 1, 12)
FAMILY(GSCironcook, 1, 12)
FAMILY(GSChungryfest, 1, 12)
FAMILY(GEXextra, 1, 30)
FAMILY(GCAachieve, 1, 12)
#undef FAMILY

// Prep station 1 to 9; the tenth is 0 or 10.
double& Gprepstation(int number);
namespace PrepStation {
constexpr double not_installed = -1, free = 0, leaving = 0.5, taken = 1;
}

// Tally 1 to 20, 100 or 101 of the working day.
double& GT_GEXextra(int number);

// How many foods of the active menu carry a booster or detractor.
double& GTBDfoodcount(int number);
