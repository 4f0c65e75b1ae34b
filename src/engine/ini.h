// A file of numbers in sections. Keys that the game doesn't know keep their place and value.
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

  bool is_readable() const { return unreadable_ == 0; }  // or missing, and so empty

 private:
  using Keys = std::vector<std::pair<std::string, std::string>>;
  std::string path_;
  int unreadable_ = 0;  // why a file that exists couldn't be read; it is left alone
  std::vector<std::pair<std::string, Keys>> sections_;
  const Keys* find(std::string_view section) const;
};
