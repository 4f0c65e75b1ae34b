// gallery [WORD]: one picture for every screen of the game, or for those whose name contains WORD, into build/gallery/.
#include "gallery.h"

#include <cstdio>
#include <cstring>

std::vector<Shown>& gallery() {
  static std::vector<Shown> screens;
  return screens;
}

int main(int count, char** words) {
  for (const auto& screen : gallery()) {
    if (count > 1 && !std::strstr(screen.name, words[1])) continue;
    std::printf("%s\n", screen.name);
    screen.draw();
  }
}
