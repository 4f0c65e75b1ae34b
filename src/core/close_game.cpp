// The player closes the window.
#include "core/mode.h"
#include "core/rooms.h"
#include "core/ways.h"
#include "engine/device.h"
#include "engine/sound.h"

namespace {
constexpr int longest_way = 900;  // frames, from a report to the end of the game

const Stage::Input back_key{.keys = {{Key::back}, {Key::back, false}}};

// The back key leads out of the management room, page by page, and out of practice.
Stage::Input take_next_step() {
  if (stage.room() == &mainmenuR) return quit_from_dead_end() ? Stage::Input{} : back_key;
  if (stage.room() == &restaurantR && is_practice()) return back_key;
  if (!leave_finished_day()) end_game();
  return {};
}
}  // namespace

void close_game() {
  stop_all_sounds();
  sound_device = false;
  stage.left_alone = false;
  stage.resume_all();
  for (int frame = 0; frame < longest_way && !game_ended(); ++frame) stage.frame(take_next_step());
}
