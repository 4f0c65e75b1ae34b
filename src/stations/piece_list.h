// Some tickets count what they want: "(2) Ebi, (4) Roe". What such a line says is the recipe.
#pragma once
#include <string_view>

#include "stations/tables.h"

template <std::size_t kinds>
constexpr Recipe pieces(const char* title, const char* line, const std::string_view (&names)[kinds]) {
  Recipe recipe{title, line};
  std::string_view rest = line;
  for (auto bracket = rest.find('('); bracket != rest.npos; bracket = rest.find('(')) {
    const int count = rest[bracket + 1] - '0';
    rest.remove_prefix(bracket + 4);
    for (std::size_t kind = 0; kind < kinds; ++kind)
      if (rest.starts_with(names[kind]))
        for (int i = 0; i < count; ++i) recipe.wants.add(int(kind));
  }
  return recipe;
}
