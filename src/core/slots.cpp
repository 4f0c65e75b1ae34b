/*
 * Moves the career and the options between memory and ini files. The table career_values drives
 * it: each row ties a variable to its section and key, its start value, the value for a missing
 * key, and flags telling which saves and loads include it. Gwhichuservar picks the slot, so it
 * must be set before a career is saved, loaded or begun.
 */
#include "core/slots.h"

#include <algorithm>
#include <string>

#include "core/career.h"
#include "core/extra_events.h"
#include "core/foods.h"
#include "core/restaurant_look.h"
#include "engine/ini.h"

namespace {
constexpr auto options_file = "NdataOPfile.ini";
constexpr std::string_view achievements = "ACHVMT";
bool are_options_known = true;  // false after a start that couldn't read them

std::string file_of(int slot) { return "Ndata" + std::to_string(slot) + "file.ini"; }

int chosen_slot() { return int(Gwhichuservar); }

// Without start values, only what differs from its start is written, and the rest of the file
// keeps its entries.
void write(Ini& file, unsigned kind_of_save, bool with_start_values = true) {
  for (const CareerValue& value : career_values)
    if (value.kept & kind_of_save && (with_start_values || value.now != value.start))
      file.write(value.section, value.file_key(), value.now);
}

void read(const Ini& file, unsigned kinds_of_load) {
  if (!file.is_known()) return;  // what is in memory stays
  for (const CareerValue& value : career_values)
    if (value.kept & kinds_of_load) value.now = file.read(value.section, value.file_key(), value.missing);
}

// Zeroing the prizes keeps them from being booked twice.
void book_prizes() {
  Gmoneyvar += GTprizemoneyvar;
  Gmysteryticketsvar += GTprizeticketsvar;
  GTprizemoneyvar = GTprizeticketsvar = 0;
}

// The row is found by address, not by value, so the argument must be the very variable the table
// refers to; a copy has no row.
const CareerValue& row_of(const double& value) {
  return *std::ranges::find(career_values, &value, [](const CareerValue& row) { return &row.now; });
}

// Counts on from the file, not from memory: 500 in the slot and a prize of 200 make 700.
void add(Ini& file, const double& value, double more) {
  const CareerValue& row = row_of(value);
  file.write(row.section, row.file_key(), file.read(row.section, row.file_key(), row.missing) + more);
}

bool holds_career(const Ini& file) {
  return std::ranges::any_of(career_values, [&](const CareerValue& value) {
    return value.section != achievements && !file.text(value.section, value.file_key()).empty();
  });
}
}  // namespace

bool save_career(unsigned kind_of_save) {
  if (event_being_played()) return true;  // memory holds the event's restaurant, and the slot the career
  Ini file(file_of(chosen_slot()));
  if (kind_of_save & (kept::slot_save | kept::full_save)) {
    file.write("AAIMPORTANT", "Gmysteryticketsnumvar", 5);
    file.write("AAIMPORTANT", "Gcompetitionswonvar", 0);
  }
  write(file, kind_of_save);
  return file.save();
}

// The order matters: values that start afresh are reset before the file is read, and prizes are
// booked after it, or the stored money would overwrite them. The save that follows puts them in
// the file.
bool load_career() {
  for (const CareerValue& value : career_values)
    if (value.kept & kept::fresh_each_load) value.now = value.start;

  // Some values are read only on the first load after a slot is chosen; later ones keep what
  // memory holds.
  const bool first = Gloadoncevar == 1;
  read(Ini(file_of(chosen_slot())), first ? kept::every_load | kept::first_load : kept::every_load);
  find_stations_of_active_menu();
  book_prizes();
  const bool is_saved = save_career(kept::write_back);
  if (first) apply_restaurant_look();
  Gloadoncevar = 0;
  return is_saved;
}

void begin_career() {
  const Ini file(file_of(chosen_slot()));
  for (const CareerValue& value : career_values)
    if (value.section == achievements) value.now = file.read(value.section, value.file_key(), value.missing);
}

void save_prizes() {
  Ini file(file_of(chosen_slot()));
  if (!file.is_known()) return;  // the prizes wait for the next load
  add(file, Gmoneyvar, GTprizemoneyvar);
  add(file, Gmysteryticketsvar, GTprizeticketsvar);
  write(file, kept::first_load);  // what memory knows better than the file
  file.save();
  // This doesn't wait for a good save: a file that the disk doesn't take is remembered for the
  // next load, and prizes kept here as well would count twice.
  GTprizemoneyvar = GTprizeticketsvar = 0;
}

void load_options() {
  const Ini file(options_file);
  are_options_known = file.is_known();
  read(file, kept::options);
}

// If the options couldn't be read at the start, memory holds start values that must not replace
// the player's own. So only changed ones are written, and once the file can be read, the others
// are taken from it.
bool save_options() {
  Ini file(options_file);
  write(file, kept::options, are_options_known);  // or only what the player has changed since
  if (!are_options_known && file.is_known()) {
    read(file, kept::options);
    are_options_known = true;
  }
  return file.save();
}

bool save_option(double& option) {
  const CareerValue& row = row_of(option);
  Ini file(options_file);
  file.write(row.section, row.file_key(), option);
  return file.save();
}

// A missing day count reads as -1, which tells it from day 0. If other career entries exist
// without it, the slot is locked; a file with nothing but achievements counts as empty.
SlotSummary summary_of_slot(int slot) {
  const Ini file(file_of(slot));
  const auto read = [&](const double& value, double missing = 0) {
    const CareerValue& row = row_of(value);
    return file.read(row.section, row.file_key(), missing);
  };
  const double days = read(GDdaytotalvar, -1);
  return {read(Gmoneyvar), std::max(days, 0.0), read(Grestaurantstarvar),
          !file.is_readable() || (days < 0 && holds_career(file))};
}

// Whole sections go, not single keys.
bool delete_slot(int slot) {
  Ini file(file_of(slot));
  for (const CareerValue& value : career_values)
    if (value.section != achievements) file.erase(value.section);
  return file.save();
}
