/*
 * Carries chores and surprises from arrival to leaving, while the concrete station supplies the
 * work. finish sets alarm 11, which ends the task after its linger; task_done books the work and
 * walks the ticket off. Cleaning counts what is done and what is missed, and Surprise adds only
 * the care for memory.
 */
#include "chores/chore.h"

#include <algorithm>

#include "core/values/options.h"
#include "core/values/records.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/sound.h"
#include "stations/bursts.h"
#include "stations/tally.h"

// The level is held to 1 to 3 because it picks one of three bars; without a stored level it is 1.
Chore::Chore(const Duty& duty)
    : Station(duty.tasks, duty.items), duty(duty), level(duty.level ? within(*duty.level, 1, 3) : 1) {
  patience = duty.patience > 0 ? duty.patience : Gchoreswaitvar;
  slide_in = 19.5;
  rest_x = -20;
  stride = 40;
  Lhowfarwalkvar = 1000;
}

void Chore::created() {
  Station::created();
  sprite = duty.bars[level - 1];
  play(duty.arrives);
}

void Chore::open(int task) {
  Station::open(task);
  if (duty.opens) play(duty.opens);
}

void Chore::task_done() {
  Gfoodbeingpreppedvar = 0;
  enter(Status::leaving);
  book();
  walk_off();
}

// For testing: the next level.
void Chore::key_pressed(int key) {
  Station::key_pressed(key);
  if (developer() && key == Key::pad_plus && duty.level) *duty.level = std::min(*duty.level + 1, 3.0);
}

void Chore::draw_ticket(Canvas& canvas) { draw_paper(canvas, paper(), duty.title, line()); }

// Chores

void Cleaning::step() {
  Chore::step();
  if (LTpumpYvar < 0) LTpumpYvar += 10;
  if (LTpumpalphavar > 0) LTpumpalphavar -= 0.1;
}

void Cleaning::put(int item, By by) {
  Chore::put(item, by);
  if (items[item].button.face != IGPsanitizehandsS) return;
  // The pump needs five steps back to 0. Its opacity starts above 1, so the picture stays solid
  // for seven steps before it fades.
  LTpumpYvar = -50;
  LTpumpalphavar = 1.75;
  finish();
}

void Cleaning::book() {
  ++today::chores_done;
  if (duty.count) ++*duty.count;
  ++GTchorepracticevar;
}

void Cleaning::lost() {
  create<GFXsickchoresO>(x + 270, y);
  count_missed_chore();
}

void Cleaning::draw_work(Canvas& canvas) {
  Chore::draw_work(canvas);
  canvas.draw(W_sanitizesmokeS, {520, 250}, {.opacity = LTpumpalphavar});
  canvas.draw(W_sanitizepumpS, {520, 302 + LTpumpYvar}, {.opacity = LTpumpalphavar});
  canvas.draw(W_sanitizebottleS, {520, 250}, {.opacity = LTpumpalphavar});
}

// Surprises

void Surprise::created() {
  // A setting above 0 flushes before the arrival; only 2 flushes again afterwards.
  if (option::memory > 0) flush_pictures();
  Chore::created();
}

void Surprise::destroyed() {
  Chore::destroyed();
  if (option::memory == 2) flush_pictures();
}
