/*
 * Turns the words of the command line into a CommandLine, or into nothing when a word is unknown,
 * a value is missing or a number does not fit. The words must not begin with the program's name,
 * since it would be taken for an option.
 */
#include "command_line.h"

#include <algorithm>
#include <charconv>
#include <string_view>

#include "core/foods.h"

namespace {
template <class Number>
bool read(std::string_view text, Number& number) {
  const char* const end = text.data() + text.size();
  const auto [rest, error] = std::from_chars(text.data(), end, number);
  // The number must fill the whole text: "12x" leaves a rest and fails, and so does an empty text.
  return error == std::errc() && rest == end;
}

bool read_menu(std::string_view text, std::vector<int>& menu) {
  // from may equal the size, so that "2," is read once more after its comma and refused for the
  // empty number.
  for (std::size_t from = 0, comma; from <= text.size(); from = comma + 1) {
    comma = std::min(text.find(',', from), text.size());
    if (int food = 0; read(text.substr(from, comma - from), food) && find_food(food)) menu.push_back(food);
    else return false;
  }
  return menu.size() <= menu_slots;
}

bool read_option(std::string_view name, std::string_view value, CommandLine& line) {
  if (name == "--day") return read_menu(value, line.day.menu);
  if (name == "--star") return read(value, line.day.star) && line.day.star >= 0 && line.day.star <= 6;
  if (name == "--seed") return read(value, line.seed.emplace());
  return name == "--frames" && read(value, line.frames);
}
}  // namespace

std::optional<CommandLine> read_command_line(std::span<const char* const> words) {
  CommandLine line;
  for (auto word = words.begin(); word != words.end(); ++word) {
    const std::string_view name = *word;
    if (name == "--help") line.asks_for_help = true;
    else if (name == "--developer") line.is_developer = true;
    else if (++word == words.end() || !read_option(name, *word, line)) return {};
  }
  if (line.day.star > 0 && line.day.menu.empty()) return {};
  return line;
}
