// A file of numbers in sections. Keys that the game doesn't know keep their place and value.
//
// What a file holds outlives a disk that fails for a while: what couldn't be written is remembered, is what the game
// reads from then on, and goes to the disk with the next save that succeeds.
#pragma once
#include <string>
#include <string_view>
#include <utility>
#include <vector>

class Ini {
 public:
  explicit Ini(std::string path);  // a file that doesn't exist is empty
  double read(std::string_view section, std::string_view key,
              double otherwise = 0) const;                                 // also for a text that is no finite number
  std::string text(std::string_view section, std::string_view key) const;  // empty if there is none
  void write(std::string_view section, std::string_view key, double value);
  void erase(std::string_view section);
  bool save() const;  // the new file is complete before it takes the old one's place; false, and a line of error
                      // output, if that fails

  // A file that can't be read whole is left alone. If it could be before, the game still knows what it holds.
  bool is_readable() const { return unreadable_ == 0; }
  bool is_known() const { return is_known_; }

  using Keys = std::vector<std::pair<std::string, std::string>>;
  using Sections = std::vector<std::pair<std::string, Keys>>;

 private:
  std::string path_;
  int unreadable_ = 0;  // why
  bool is_known_ = true;
  Sections sections_;
};

bool all_files_saved();  // none waits for the disk
void forget_files();     // what is remembered of them, as if the game had just been started
