// What the game is started with.
#pragma once
#include <cstdint>
#include <limits>
#include <optional>
#include <span>

#include "day/quick_day.h"

struct CommandLine {
  bool asks_for_help = false;
  bool is_developer = false;
  QuickDay day;  // no food on its menu: the title
  std::optional<std::uint64_t> seed;
  std::uint64_t frames = std::numeric_limits<std::uint64_t>::max();  // then the game ends by itself
};

std::optional<CommandLine> read_command_line(std::span<const char* const> words);  // nothing if it makes no sense

constexpr auto command_line_help =
    "Options: --day 2,3,18 (foods by number), --star 0 to 6 (of that day), --seed NUMBER, --frames NUMBER, "
    "--developer, --help\n";
