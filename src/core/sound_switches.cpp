/*
 * Draws the two switches, pale while off, and flips both options together.
 */
#include "core/sound_switches.h"

#include "core/values/options.h"
#include "engine/canvas.h"
#include "engine/sound.h"

void draw_sound_switches(Canvas& canvas, Point loudspeaker) {
  const auto draw = [&](Sprite icon, Point place, bool on) {
    canvas.draw(icon, place, {.opacity = on ? 1 : 0.25});
    if (!on) canvas.draw(McancelsmallwhiteS, place);
  };
  draw(MsoundiconopnS, loudspeaker, GOPsoundvar == 1);
  draw(MmusiciconopnS, loudspeaker + Point{50, 0}, GOPmusicvar == 1);
}

void switch_sound_and_music() {
  // The sound decides for both: with sounds on and music off, both end up off. Only the loudness
  // changes, so music that plays isn't stopped.
  GOPsoundvar = GOPmusicvar = GOPsoundvar == 0 ? 1 : 0;
  set_loudness(GOPsoundvar);
}
