// What the mails say, in the words of assets/letters/. A line "row: ..." below the headline holds what the list shows
// instead of it, a line "subject 2: ..." goes below the headline in the letter itself.
#pragma once
#include <string>

#include "engine/geometry.h"

struct Letter {
  std::string subject;  // in the list
  std::string text;     // opened, headline included
};
// As the game stands now: some letters change with a choice that the player made. Null if there is none.
const Letter* find_letter(double mail);

// As the list shows them
struct Sender {
  const char* tag;
  Colour row;
};
Sender sender_of(double mail);
