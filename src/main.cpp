/*
 * Reads the command line, prepares texts, chance and sound, opens the window and runs the game
 * frame by frame. It gives up with 1 if the words, the files or the window fail.
 */
#include <cstdio>
#include <random>

#include "command_line.h"
#include "core/rooms.h"
#include "core/ways.h"
#include "engine/device.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "engine/window.h"

int main(int count, char** words) {
  const auto line = read_command_line({words + 1, words + count});
  if (!line || line->asks_for_help) {
    std::fputs(command_line_help, line ? stdout : stderr);
    return line ? 0 : 1;
  }
  if (!has_texts_and_fonts()) return 1;
  set_developer(line->is_developer);
  seed_random(line->seed.value_or(std::random_device{}()));
  sound_device = true;
  Window window("Pelmora");
  if (!window.is_open()) return 1;
  window.fit_display();
  if (line->day.menu.empty()) stage.start(startupR);
  else start(line->day);
  // Stops after the given number of frames even if the game hasn't ended.
  for (auto frames = line->frames; !game_ended() && frames > 0; --frames) {
    stage.frame(window.read());
    window.show();
    window.wait();
    if (window.is_left()) close_game();
  }
}
