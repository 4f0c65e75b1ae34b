/*
 * Flies a banner in from the left, flashes the screen white and fades out. raise_banner only
 * creates the instance, which picks its picture and sound when created, moves itself in step and
 * destroys itself once its text has faded.
 */
#include "day/banners.h"

#include "core/extra_events.h"
#include "core/values/options.h"
#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
Sprite picture(double words) {
  if (words == Banner::closed) return bannerclosedS;
  if (words == Banner::rush_hour) return bannerrushhourS;
  if (words == Banner::rush_over) return bannerrushoverS;
  return event_family() ? event_family()->banner : banneropenS;
}
}  // namespace

void raise_banner(double kind) { create<GFXflashingwordsO>(0, 0, kind); }

void GFXflashingwordsO::created() {
  depth = Lwordsvar == Banner::closed ? -59 : -100;  // nothing lies over the report of the day
  sprite = picture(Lwordsvar);
  // Silence comes first, or it would cut off the drum roll below. The opening banner shows even
  // when banners are turned off.
  if (Lwordsvar == Banner::open) stop_all_sounds();
  else visible = option::no_banners != 1;
  play(drumrollSND);
  if (option::memory > 0) flush_pictures();
}

void GFXflashingwordsO::step() {
  Lalphaspacevar -= 0.0092;
  // From 2.25 the text stays above full opacity for 56 steps and is gone at the 103rd.
  Lalphatextvar -= 0.022;
  if (Lalphatextvar < 0) {
    if (option::memory == 2) flush_pictures();
    return destroy();
  }
  if (LtextXmovevar < 2000) {
    LtextXmovevar += 200;
    return;
  }
  LtextXmovevar += 0.05;
  if (!Lswvar) Lalphaspacevar = 0.5;
  Lswvar = true;
}

void GFXflashingwordsO::draw(Canvas& canvas) {
  canvas.fill({-2, -2, 1024, 712}, white, Lalphaspacevar);
  canvas.draw(sprite, {LtextXmovevar - 1498, 332}, {.opacity = Lalphatextvar});
}
