#include <cstring>
#include <random>

#include "core/rooms.h"
#include "core/ways.h"
#include "day/quick_day.h"
#include "engine/device.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "engine/window.h"

int main(int count, char** words) {
  long frames = -1;  // to play; without end by itself
  for (int i = 1; i < count; ++i) {
    if (std::strcmp(words[i], "--developer") == 0) set_developer(true);
    if (std::strcmp(words[i], "--frames") == 0 && i + 1 < count) frames = std::atol(words[++i]);
  }
  seed_random(std::random_device{}());
  sound_device = true;
  Window window("Pelmora");
  if (!window.is_open()) return 1;
  window.fit_display();
  if (!developer() || !start_quick_day(count, words)) stage.start(startupR);
  for (; !game_ended() && frames != 0; --frames) {
    stage.frame(window.read());
    window.show();
    window.wait();
    if (window.is_left()) close_game();
  }
}
