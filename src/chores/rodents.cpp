/*
 * Sets a rat trap in a fixed order: the snapper is swiped open, the lock swiped down, the bait put
 * in and the trap sanitized. The groups and after entries of the items form that chain, step turns
 * the metal parts once their item is on, and draw_work shows them with a hint for the next move.
 */
#include "chores/rodents.h"

#include <algorithm>

#include "core/values/records.h"
#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
using namespace rodents;

const Known<W_RDNT_barO> known{"W_RDNT_barO", station::rodents};

enum : unsigned { opened = 1, locked = 2, baited = 4 };

// clang-format off
constexpr Item items[] = {
    {.is = snapper, .key = Key::right, .touch = {290, 260, 530, 370}, .swipe = {120, 0}, .clicks = false,
     .groups = opened, .effect = {.sound = SrathingeSND}},
    {.is = lock, .key = Key::down, .touch = {660, 200, 800, 370}, .swipe = {0, 80}, .clicks = false,
     .groups = locked, .after = {1, opened}, .effect = {.sound = SratlockSND}},
    {.is = bait, .key = 'C', .touch = {282, 315, 392, 425}, .groups = baited, .after = {1, locked},
     .layer = W_RDNT_baitS, .place = {337, 370}, .effect = {.sound = SscoopdropSND}},
    sanitize_after(sanitize, {1, baited}),
};
// clang-format on
constexpr Picture trap[] = {{W_RDNT_baseS, {520, 345, 1.25}}};
constexpr Task tasks[] = {{.card = cleaning_card, .linger = 20, .quiet = true, .behind = trap}};

const Duty trapping{.title = "Work Ticket (Rodents)",
                    .line = "Set traps for those rodents!",
                    .tasks = tasks,
                    .items = items,
                    .bars = {BARrodent_RDNT_S},
                    .count = &today::rats_trapped};
}  // namespace

W_RDNT_barO::W_RDNT_barO() : Cleaning(trapping) {}

void W_RDNT_barO::step() {
  Cleaning::step();
  // Seven steps of 25 degrees take the bar from 0 to -175, and the lock below needs six steps of 5
  // from -50 to -20. max and min hold them there while step goes on running.
  if (on(snapper)) LTanglebarvar = std::max(LTanglebarvar - 25, -175.0);
  if (on(lock)) LTanglelockvar = std::min(LTanglelockvar + 5, -20.0);
}

// The metal clicks under the finger whether it moves or not.
void W_RDNT_barO::grabbed(int) { play(ingredientbuttonSND); }
void W_RDNT_barO::refused(int item, By by) {
  if (by == By::touch && (item == snapper || item == lock)) grabbed(item);
}

void W_RDNT_barO::draw_work(Canvas& canvas) {
  canvas.draw(W_RDNT_snapperS, {540, 330}, {.angle = LTanglebarvar});
  canvas.draw(W_RDNT_lockS, {762, 350}, {.angle = LTanglelockvar});
  // The first move not yet made gets the hint; once the bait is in, none is drawn here.
  if (!on(snapper)) draw_swipe_hint(canvas, {412, 306}, -90, 1.3);
  else if (!on(lock)) draw_swipe_hint(canvas, {700, 288}, 180);
  else if (!on(bait)) draw_tap_hint(canvas, {337, 370});
  Cleaning::draw_work(canvas);
}
