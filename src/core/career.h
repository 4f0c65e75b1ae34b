// The career state: one flat record of named numbers that the whole game reads and writes.
//
// A value is used by its plain name:  Gmoneyvar += 5;
// A family with numbers in its names also answers to a number:  Gmailnew(3) = 801;
//
// The values stand in tables by subject, core/values/*.inc:
//
//   VALUE(name, start, kept [, section [, value of a missing key [, key if not the name]]])
//
// What is saved and yet unused stays for the sake of the files that hold it.
//
// Who needs values includes the headers of their subjects; this one is for those who handle the record as a whole.
#pragma once

#include <span>

#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/mail.h"
#include "core/values/menu.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"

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

struct CareerValue {
  const char* name;
  double& now;
  double start;
  unsigned kept;
  const char* section = "";
  double missing = 0;         // what a file without the key gives
  const char* key = nullptr;  // where the file calls it something else

  const char* file_key() const { return key ? key : name; }
};
extern const std::span<const CareerValue> career_values;

// Every value back to its start value.
void reset_career();
