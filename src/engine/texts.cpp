/*
 * Reads the file of texts and hands them out by key, whole or as tables with named columns. The
 * file is parsed on the first find_text(), and find_table() builds each table once from its text;
 * both keep what they made, so the pointers and references they return stay valid. What is missing
 * comes back as null or empty.
 */
#include "engine/texts.h"

#include <algorithm>
#include <charconv>
#include <cstdio>
#include <fstream>
#include <sstream>

#include "engine/assets.h"

namespace {
std::string trimmed(std::string_view text, const char* edges = " \r") {
  const auto first = text.find_first_not_of(edges);
  if (first == text.npos) return "";
  return std::string(text.substr(first, text.find_last_not_of(edges) - first + 1));
}

// Empty parts between two separators are kept, so cells stay under their columns: "a||c" gives
// three.
std::vector<std::string> split(const std::string& text, char between) {
  std::vector<std::string> parts;
  std::istringstream rest(text);
  for (std::string part; std::getline(rest, part, between);) parts.push_back(trimmed(part));
  return parts;
}
}  // namespace

std::map<std::string, Text, std::less<>> read_texts(std::istream& file) {
  std::map<std::string, Text, std::less<>> texts;
  std::vector<std::string> keys;
  Text text;
  const auto finish = [&] {
    text.body = trimmed(text.body, "\n");
    // Each key gets its own copy, and of two texts with the same key the first one stays. Before
    // the first bracket there are no keys, so lines up there are dropped.
    for (const auto& key : keys) texts.emplace(key, text);
  };
  for (std::string line; std::getline(file, line);) {
    const auto bracket = line.find(']');
    if (!line.starts_with('[') || bracket == line.npos) {
      text.body += line + '\n';
      continue;
    }
    finish();
    keys = split(line.substr(1, bracket - 1), ' ');
    text = {trimmed(line.substr(bracket + 1)), ""};
  }
  // No bracket follows the last text to finish it.
  finish();
  return texts;
}

const Text* find_text(std::string_view key) {
  static const auto texts = [] {  // read when the first one is wanted
    const std::string path = asset_folder() + "/texts.txt";
    std::ifstream file(path);
    if (!file) std::fprintf(stderr, "pelmora: %s can't be read\n", path.c_str());
    return read_texts(file);
  }();
  const auto found = texts.find(key);
  return found == texts.end() ? nullptr : &found->second;
}

std::string fill_in(std::string text, std::string_view place, const std::string& value) {
  const std::string mark = "{" + std::string(place) + "}";
  // The search goes on behind the inserted value, so a value that contains the mark can't cause an
  // endless loop.
  for (auto at = text.find(mark); at != text.npos; at = text.find(mark, at + value.size()))
    text.replace(at, mark.size(), value);
  return text;
}

// Tables

const std::string& TextRow::operator[](std::string_view column) const {
  // Static, since a reference to it is returned.
  static const std::string nothing;
  const auto cell = std::ranges::find(cells_, column, &std::pair<std::string, std::string>::first);
  return cell == cells_.end() || cell->second == "-" ? nothing : cell->second;
}

double TextRow::number(std::string_view column) const {
  const std::string& cell = (*this)[column];
  double value = 0;
  // Reads as far as a number goes, "12 pieces" gives 12, and leaves the 0 if none stands at the
  // start.
  std::from_chars(cell.data(), cell.data() + cell.size(), value);
  return value;
}

TextTable::TextTable(const Text* text) {
  std::istringstream lines(text ? text->body : "");
  std::string line;
  std::getline(lines, line);
  const auto columns = split(line, '|');
  while (std::getline(lines, line)) {
    auto& cells = rows_.emplace_back().cells_;
    // Cells beyond the last column are dropped; a short row lacks the later columns, which then
    // read as empty.
    for (const auto& cell : split(line, '|'))
      if (cells.size() < columns.size()) cells.emplace_back(columns[cells.size()], cell);
  }
}

const TextRow& TextTable::operator[](std::string_view first_cell) const {
  static const TextRow no_row;
  const auto row = std::ranges::find_if(
      rows_, [&](const TextRow& one) { return !one.cells_.empty() && one.cells_[0].second == first_cell; });
  return row == rows_.end() ? no_row : *row;
}

const TextTable& find_table(std::string_view key) {
  static std::map<std::string, TextTable, std::less<>> tables;  // read once each
  const auto known = tables.find(key);
  // A missing text is kept as an empty table, so it is looked up only once.
  return known != tables.end() ? known->second : tables.emplace(key, find_text(key)).first->second;
}
