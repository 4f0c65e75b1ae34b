/*
 * Runs the work ticket for a toilet: a flush empties the bowl, and then it is sanitized. put
 * starts the flush with bubbles and sound, step shrinks the contents from then on, and draw_base
 * turns that one number, afloat, into both size and angle. The level, from 1 to 3, picks the row
 * of toilets.
 */
#include "chores/restroom.h"

#include <algorithm>

#include "core/values/equipment.h"
#include "core/values/records.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/effects.h"

namespace {
using namespace restroom;

const Known<W_DISP_barO> known{"W_DISP_barO", station::restroom};

enum : unsigned { flushed = 1 };

constexpr Item items[] = {{.is = flush, .key = Key::down, .touch = {580, 120, 670, 230}, .groups = flushed},
                          sanitize_after(sanitize, {1, flushed})};
constexpr Task tasks[] = {{.card = cleaning_card, .linger = 20, .quiet = true}};

const Duty cleaning{.title = "Work Ticket (Clean)",
                    .line = "The restroom needs attention, thank you.",
                    .tasks = tasks,
                    .items = items,
                    .bars = {BARrestroom1_DISP_S, BARrestroom2_DISP_S, BARrestroom3_DISP_S},
                    .level = &Gdisposalstarvar,
                    .count = &today::toilets_flushed};

constexpr struct {
  Sprite picture;
  Sound flush;
  double handle_y;
} toilets[] = {{W_DISP_toilet1S, StoiletpoorSND, 175},
               {W_DISP_toilet2S, StoiletcommercialSND, 175},
               {W_DISP_toilet3S, StoiletfancySND, 150}};
}  // namespace

W_DISP_barO::W_DISP_barO() : Cleaning(cleaning) {}

void W_DISP_barO::step() {
  Cleaning::step();
  // Goes from 1 down by 0.1 a step, so the bowl is empty after about ten steps; max keeps the
  // scale from turning negative.
  if (on(flush)) afloat = std::max(afloat - 0.1, 0.0);
}

void W_DISP_barO::put(int item, By by) {
  Cleaning::put(item, by);
  if (item != flush) return;
  constexpr Point bubbles[] = {{476, 319}, {490, 333}, {502, 330}, {513, 320}, {528, 325}, {541, 335}, {550, 315}};
  for (Point at : bubbles) create<GFXtoiletbubblesO>(at.x, at.y + (by == By::key ? 30 : 0));
  play(toilets[level - 1].flush);
}

void W_DISP_barO::answer(int item, By by) {
  // A key press ends here and does not reach Cleaning::answer.
  if (by == By::touch) Cleaning::answer(item, by);
}

void W_DISP_barO::draw_base(Canvas& canvas) {
  canvas.draw(toilets[level - 1].picture, {520, 305}, {.scale = 1.25});
  // At an afloat of 0.5 the contents are drawn at scale 0.625 and turned by 180 degrees, so they
  // spin as they shrink.
  canvas.draw(W_DISP_floatS, {520, 330}, {.scale = 1.25 * afloat, .angle = 360 * afloat, .picture = level - 1});
}

void W_DISP_barO::draw_work(Canvas& canvas) {
  Cleaning::draw_work(canvas);
  if (!on(flush)) draw_tap_hint(canvas, {625, toilets[level - 1].handle_y});
}
