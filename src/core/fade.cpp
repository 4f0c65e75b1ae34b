/*
 * Runs a list of timed cues through one alarm while the screen darkens and clears, and destroys
 * itself with the last; the list must not start empty, since created() reads its first cue.
 */
#include "core/fade.h"

#include <algorithm>

#include "core/extra_events.h"
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "engine/canvas.h"

void Fade::created() {
  persistent = true;
  depth = -1000;
  alarm[0] = cues_.front().frame;
}

void Fade::alarm0() {
  const Cue cue = cues_.front();
  cues_ = cues_.subspan(1);
  cue.act();
  if (cues_.empty()) destroy();
  else alarm[0] = cues_.front().frame - cue.frame;
}

double Fade::darkness() const {
  // With a turn at 25, frames 24 and 25 both give 24, and frame 49 is back at 0.
  const int tenths = frame_ < turns_at_ ? frame_ : 2 * turns_at_ - 1 - frame_;
  return std::max(tenths, 0) / 10.0;
}

void Fade::draw(Canvas& canvas) {
  if (stage.room() == &restaurantR) draw_foot_band(canvas);
  canvas.fill({-5, -5, 1285, 800}, black, darkness());
  draw_loading_logo(canvas, darkness());
}

void draw_loading_logo(Canvas& canvas, double opacity) {
  const Sprite logo = event_family() ? event_family()->grey_logo : MPLMlogograyS;
  canvas.draw(logo, stage.view_origin() + Point{512, 300}, {.opacity = opacity});
}
