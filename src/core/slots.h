// The player's files: six careers, and the options that they share.
#pragma once

inline constexpr int slot_count = 6;

// Writes what a save of this kind keeps into the slot of the running career; all else in the file stays.
// False if the disk doesn't take it. Then the game remembers it, for the next load and the next save.
bool save_career(unsigned kind_of_save);

// Brings the career back as it was last saved, books the prizes of an event that has just ended, and sets the day to
// its start. False if the disk doesn't take the prizes.
bool load_career();

// A new career has its slot's file to itself, but for the achievements of those before it.
void begin_career();

// Books what an event has just won in the slot, where the career waits until the event is over.
void save_prizes();

void load_options();
bool save_options();
bool save_option(double& option);  // one alone

// What the title screen tells of a slot. No days: it is empty.
struct SlotSummary {
  double money = 0;
  double days = 0;
  double star = 0;
  bool is_locked = false;  // there is a career, and it can't be read
};
SlotSummary summary_of_slot(int slot);

// Ends a career. Its achievements stay in the file.
bool delete_slot(int slot);
