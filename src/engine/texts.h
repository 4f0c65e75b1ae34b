// The texts that are kept in plain files, assets/letters/*.txt, where they can be mended like a line in any editor.
// A key in brackets opens a text; the rest of that line is its headline:
//
//   [1801] You have passed the inspection!          find_text("1801")->headline
//
//   Our inspector has looked under everything.      find_text("1801")->body
//   He found {things}.                              fill_in(body, "things", "a cushion")
//
// A text may also be a table. Its first line names the columns, and rows are found by what their first column says:
//
//   [robbery-buttons]                               const TextTable& buttons = find_table("robbery-buttons");
//   button | feature   | 1    | 2                   buttons[1]["feature"]
//   1      | hair      | Bald | Spiked Hair#(2/4)   buttons[1].number("button")
//   2      | a mustache| -    | -                   for (const TextRow& row : buttons) ...
#pragma once
#include <istream>
#include <map>
#include <string>
#include <string_view>
#include <vector>

struct Text {
  std::string headline;
  std::string body;  // without the empty lines around it
};
const Text* find_text(std::string_view key);  // null if there is none

// Two texts for two states of the game have keys like 946/1 and 946/2, several keys for one text stand in one bracket.
std::map<std::string, Text, std::less<>> read_texts(std::istream& file);

std::string fill_in(std::string text, std::string_view place, const std::string& value);

class TextRow {
 public:
  const std::string& operator[](std::string_view column) const;  // empty for '-', and if there is no such column
  double number(std::string_view column) const;                  // 0 for what is no number

 private:
  friend class TextTable;
  std::vector<std::pair<std::string, std::string>> cells_;
};

class TextTable {
 public:
  explicit TextTable(const Text* text);
  const TextRow& operator[](std::string_view first_cell) const;  // an empty row if there is none
  const TextRow& operator[](int number) const { return (*this)[std::to_string(number)]; }
  auto begin() const { return rows_.begin(); }
  auto end() const { return rows_.end(); }
  int size() const { return int(rows_.size()); }

 private:
  std::vector<TextRow> rows_;
};
const TextTable& find_table(std::string_view key);  // an empty one if there is none
