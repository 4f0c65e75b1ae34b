// Some tickets count what they want: "(2) Ebi, (4) Roe". What such a line says is the recipe.
#pragma once
#include <string_view>

#include "stations/tables.h"

struct Piece {
  int item;
  std::string_view name;
};
constexpr Recipe pieces(const char* title, const char* line, std::span<const Piece> kinds) {
  Recipe recipe{title, line};
  std::string_view rest = line;
  for (auto bracket = rest.find('('); bracket != rest.npos; bracket = rest.find('(')) {
    const int count = rest[bracket + 1] - '0';
    rest.remove_prefix(bracket + 4);
    for (const auto& [item, name] : kinds)
      if (rest.starts_with(name))
        for (int i = 0; i < count; ++i) recipe.wants.add(item);
  }
  return recipe;
}
