/*
 * Paints the sky behind the restaurant and keeps it in step with the clock of a working day. The
 * clock starts a change of sky or the rain by setting an alarm here, and that alarm sets itself
 * again until its work is done. A separate stage, moved on by step and alarm 6, decides when dawn,
 * aeroplanes, dusk and stars appear. A pause makes the alarms wait. On other days one still
 * picture is drawn.
 */
#include "day/backdrop.h"

#include "core/mode.h"
#include "core/restaurant_look.h"
#include "core/values/day.h"
#include "core/values/options.h"
#include "day/skyline.h"
#include "engine/canvas.h"

namespace {
const Known<backgroundchangeO> known{"backgroundchangeO"};

struct SkyChange {
  Background from, to, next;
};
// The row is the number of the alarm that starts the change. The next sky of a row is the one that
// the day's following row fades to, so setting both skies again changes nothing on the screen.
constexpr SkyChange sky_changes[] = {
    {skymorningB, skynoonB, skyduskB},  // 10 AM, dry
    {skymorningB, skyrainB, skyduskB},  // 10 AM, rain
    {skynoonB, skyduskB, skynightB},    // 3 PM, dry
    {skyrainB, skyduskB, skynightB},    // 3 PM, rain
    {skyduskB, skynightB, skynightB},   // 7 PM
};

template <class T>
void create_several(int number) {
  while (number-- > 0) create<T>(-100, -100);
}

// The room in front of the sky.
struct restbackgroundfrontO : Instance {
  void created() override { depth = 8000; }
  void draw(Canvas& canvas) override { draw_restaurant(canvas, GSrestaurantimage, GScounterimage); }
};

// The sky of a room without a clock.
struct skybackboxO : Instance {
  void created() override { depth = 10000; }
  void draw(Canvas& canvas) override { canvas.draw(skydayB, {95, 65}, {.scale = 1.33}); }
};
const Known<skybackboxO> plain_sky{"skybackboxO"};
}  // namespace

void backgroundchangeO::created() {
  PauseMenu::created();
  depth = 10000;
  if (is_working_day() && option::still_sky == 0) alarm[6] = 1;
  create<restbackgroundfrontO>();
}

void backgroundchangeO::step() {
  PauseMenu::step();
  if (Lthunderalphavar > 0) Lthunderalphavar -= 0.02;
  if (GDhourvar == 12 && GDminutevar == 50 && GDrainvar == 0) LstageGFXvar = aeroplanes;
  if (LstageGFXvar == aeroplanes) {
    LairplaneXvar += 0.75;
    LairplaneX2var -= 0.6;
  }
}

void backgroundchangeO::change_sky(int change) {
  if (Lpausenowvar) {
    alarm[change] = 5;
    return;
  }
  const SkyChange& sky = sky_changes[change];
  if (!Lsetbackvar) {
    LbackgroundskyFvar = sky.from;
    LbackgroundskyBvar = sky.to;
    Lsetbackvar = true;
  }
  // Each round takes 0.016 off the front sky: 62 rounds wait 15 frames each, and the 63rd ends the
  // change.
  LalphaFvar -= 0.016;
  if (LalphaFvar > 0) {
    alarm[change] = 15;
    return;
  }
  // The back sky shows in full by now, so it can move to the front unseen.
  LbackgroundskyFvar = sky.to;
  LbackgroundskyBvar = sky.next;
  LalphaFvar = 1;
  Lsetbackvar = false;
}

// The hours are those of a twelve-hour clock. The aeroplanes must come before dusk, and they come
// on dry days only, so a rainy day stays at dawn and gets no stars.
void backgroundchangeO::alarm6() {
  alarm[6] = 30;
  if (Lpausenowvar) return;
  if (LstageGFXvar == quiet) {
    LstageGFXvar = dawn;
    create_several<GFXdawnburstO>(9);
  } else if (LstageGFXvar == aeroplanes && GDhourvar == 4) {
    LstageGFXvar = dusk;
    create_several<GFXduskburstO>(6);
  } else if (LstageGFXvar == dusk && GDhourvar == 8) {
    LstageGFXvar = night;
    destroy_every<GFXduskburstO>();
    create_several<GFXnightstarsO>(6);
  }
}

void backgroundchangeO::alarm7() {
  // Leaving before the alarm is set again is what ends the rain.
  if (GTrainsizevar == Rain::over) return;
  alarm[7] = 4;
  if (Lpausenowvar) return;
  for (int drops = GTrainsizevar == Rain::heavy ? 6 : 1; drops > 0; --drops) create<GFXraindropsO>(random(1024), 0);
}

void backgroundchangeO::draw(Canvas& canvas) {
  draw_sky(canvas);
  canvas.draw(GFXOairplaneS, {LairplaneXvar - 160, LairplaneYvar}, {.opacity = 0.75});
  canvas.draw(GFXOairplane2S, {LairplaneX2var + 160, LairplaneY2var}, {.opacity = 0.75});
  canvas.fill({0, 0, 1024, 768}, white, Lthunderalphavar, Blend::added);
  if (Lpausenowvar) draw_pause(canvas);
}

void backgroundchangeO::draw_sky(Canvas& canvas) const {
  if (!is_working_day()) {
    canvas.draw(skydayB, {is_extra_event() ? 100.0 : 0, -50}, {.scale = 1.33});
    return;
  }
  canvas.draw(LbackgroundskyBvar, {0, -50}, {.scale = 1.33});
  canvas.draw(LbackgroundskyFvar, {0, -50}, {.scale = 1.33, .opacity = LalphaFvar});
}
