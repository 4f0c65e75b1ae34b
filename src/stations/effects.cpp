/*
 * Moves, fades and paints the short-lived effects of the counter, and paints a drink being poured.
 * For an effect, created() sets depth and launch, step() changes the opacity and destroys the
 * instance once that falls below zero, and draw() paints what step() left. Puffs and particles
 * both read the shared Gfoodbeingpreppedvar, but a puff dies when it is 0, while a particle is
 * merely hidden and goes on fading. Their subclasses call the base created() first, since the
 * depth is set there. draw_drink() keeps no state and works everything out from the frame count.
 */
#include "stations/effects.h"

#include <algorithm>

#include "core/values/day.h"

namespace {
const Known<GFXlitupbuttonO> known_flash{"GFXlitupbuttonO"};

// clang-format off
//                                   lift      start  pace   peak spin  picture            scale
constexpr RisingPuff::Kind
    white_fryer_smoke   {0.5,  0.5, 0,   0.1,   1.1,  10, largesmokepuffS,    0.5},
    black_fryer_smoke   {0.5,  0.5, 0,   0.1,   1.1,  10, largedrksmokepuffS, 0.5},
    flambe_smoke        {0.5,  0.5, 0,   0.05,  0.65, 10, largesmokepuffS,    0.8},
    flambe_flame        {0.85, 0.5, 0.5, 0.1,   1.1,  10, firepuff1S,         2, Blend::added, 0.5},
    grill_smoke         {0.1,  0.2, 0,   0.025, 0.6,  2,  largesmokepuffS,    0.5},
    steam               {0.2,  0.2, 0,   0.05,  0.9,  2,  largesmokepuffS,    0.7, Blend::normal, 0.3};
// clang-format on

void rise(Instance& one, double lift, double more_lift) {
  one.gravity = lift + random(more_lift);
  one.gravity_direction = Direction::up;
}

void burst_apart(Instance& one, double more_speed) {
  constexpr double ways[] = {Direction::left, Direction::right, 135, Direction::up, 45};
  // The random number below 5 is cut to an index from 0 to 4, so the 5 must change along with the
  // list of ways.
  one.move(ways[int(random(5))], 6 + random(more_speed));
  one.gravity = 0.45 + random(0.3);
}
}  // namespace

// RisingPuff keeps a reference to its kind, not a copy, so a kind has to outlive its puffs, as
// these namespace constants do.
GFXfriarsmokewhiteO::GFXfriarsmokewhiteO() : RisingPuff(white_fryer_smoke) {}
GFXfriarsmokeblackO::GFXfriarsmokeblackO() : RisingPuff(black_fryer_smoke) {}
GFXflambesmokeO::GFXflambesmokeO() : RisingPuff(flambe_smoke) {}
GFXflambeflameO::GFXflambeflameO() : RisingPuff(flambe_flame) {}
GFXgrillsmokewhiteO::GFXgrillsmokewhiteO() : RisingPuff(grill_smoke) {}
GFXboilsmokewhiteO::GFXboilsmokewhiteO() : RisingPuff(steam) {}

void RisingPuff::created() {
  depth = -80;
  rise(*this, looks.lift, looks.more_lift);
}

// The steam is over the rim of the pot before it is seen.
void GFXboilsmokewhiteO::created() {
  RisingPuff::created();
  move(Direction::up, 7);
}

void RisingPuff::step() {
  Langlevar += Limagevar == 0 ? looks.spin : -looks.spin;
  if (rising) {
    Lalphavar += looks.pace;
    rising = Lalphavar <= looks.peak;
  }
  // The step that passes the peak takes its own gain back here. Grill smoke climbs by 0.025 to
  // about 0.6 in some 24 steps and needs about as many to fade.
  if (!rising) Lalphavar -= looks.pace;
  if (Lalphavar < 0 || Gfoodbeingpreppedvar == 0) destroy();
}

void RisingPuff::draw(Canvas& canvas) {
  // Steam starts at 0 and gains 0.05 a step, so with 0.3 held back it stays unseen for about six
  // steps while it already moves.
  canvas.draw(looks.sprite, position(),
              {.scale = looks.scale,
               .angle = Langlevar,
               .opacity = Lalphavar - looks.unseen,
               .blend = looks.blend,
               .picture = Limagevar});
}

void Particle::step() {
  // Bubbles start at 1.2 and last about 24 steps; food bits start at 3.5 and last about 70.
  Lalphavar -= 0.05;
  Langlevar += 25;
  visible = Gfoodbeingpreppedvar == 1;
  if (Lalphavar < 0) destroy();
}

void GFXtoiletbubblesO::created() {
  Particle::created();
  rise(*this, 0.35, 0.5);
}
void GFXtoiletbubblesO::draw(Canvas& canvas) {
  canvas.draw(Lrandomvar, position(), {.scale = 0.5, .opacity = Lalphavar});
}

void GFXsodabubblesO::created() {
  Particle::created();
  rise(*this, 0.35, 0.2);
}
void GFXsodabubblesO::draw(Canvas& canvas) { canvas.draw(Lrandomvar, position(), {.opacity = Lalphavar}); }

void GFXgreasedropsO::created() {
  Particle::created();
  Langlevar = pick(360);
  move(Direction::up, 10 + random(4));
  gravity = 0.65 + random(0.5);
}
void GFXgreasedropsO::draw(Canvas& canvas) {
  // Lrandomvar comes from pick(3) when the drop is made and is the index here, so this list and
  // that call belong together.
  constexpr Sprite drops[] = {F_BEER_drop1S, F_BEER_drop2S, F_BEER_drop3S, F_BEER_drop4S};
  canvas.draw(drops[Lrandomvar], position(),
              {.scale = 0.25, .angle = Langlevar, .colour = yellow, .opacity = Lalphavar});
}

void GFXfoodbitsO::created() {
  Particle::created();
  Langlevar = pick(360);
  burst_apart(*this, 7);
}
void GFXfoodbitsO::draw(Canvas& canvas) {
  canvas.draw(looks.sprite, position(), {.scale = looks.scale, .angle = Langlevar, .opacity = Lalphavar});
}

void GFXmulticolordropsO::created() {
  Particle::created();
  Langlevar = pick(360);
  burst_apart(*this, 4);
}
void GFXmulticolordropsO::draw(Canvas& canvas) {
  const bool is_clear = Lcolordropvar == white || Lcolordropvar == yellow;
  canvas.draw(is_clear ? GFXsmwaterdropS : GFXsoliddropS, position(),
              {.scale = 0.5, .angle = Langlevar, .colour = Lcolordropvar, .opacity = Lalphavar});
}

void throw_drops(int count, Colour colour, const Area& area) {
  // Drops with an odd number start higher by area.rise: of five, numbers 0, 2 and 4 start at
  // area.y, and 1 and 3 above it.
  for (int i = 0; i < count; ++i)
    create<GFXmulticolordropsO>(area.x + random(area.width), area.y - i % 2 * area.rise, colour);
}

void throw_bits(int count, Crumb kind, const Area& area) {
  for (int i = 0; i < count; ++i) create<GFXfoodbitsO>(area.x + random(area.width), area.y - i % 2 * area.rise, kind);
}

// The front falls 40 a frame. With the tap at y 100 and the mouth at 300 it arrives at frame 5,
// where full is 0, and full reaches 1 at frame 10. The tail leaves the tap after frame 18 and is
// at the mouth by frame 23, when the stream is no longer painted.
void draw_drink(Canvas& canvas, Point tap, Point mouth, Point size, int frames, Colour colour) {
  constexpr int fall = 40, until = 18, filling = 5;
  const Asset& drawn = *find(GFXdrinkS);
  const double front = tap.y + fall * frames, full = (front - mouth.y) / (fall * filling);
  Look surface{.scale_x = size.x / drawn.width, .scale_y = size.y / drawn.height, .colour = colour, .opacity = full};
  canvas.draw(GFXdrinkS, mouth, surface);
  surface.colour = white;
  canvas.draw(GFXdrinkshineS, mouth, surface);

  const double top = tap.y + fall * std::max(0, frames - until), end = std::min(front, mouth.y);
  if (top >= end) return;
  canvas.fill({tap.x - 7, top, tap.x + 7, end}, colour);
  canvas.fill({tap.x - 4, top, tap.x - 1, end}, white, 0.45);
}

void GFXheartfluttersO::created() {
  depth = -50.5;  // behind what is being cooked
  move(Direction::up, 6 + random(2));
}
void GFXheartfluttersO::step() {
  Lmyalphavar -= 0.05;
  if (Lmyalphavar < 0) destroy();
}
void GFXheartfluttersO::draw(Canvas& canvas) {
  // Taking 25 off the number from pick(50) lets hearts tilt to either side.
  canvas.draw(PheartbigS, position(), {.scale = Lmyscalevar, .angle = Lmydirectionvar - 25, .opacity = Lmyalphavar});
}

void GFXlitupbuttonO::step() {
  Lmyalphavar -= 0.2;
  if (Lmyalphavar < 0) destroy();
}
void GFXlitupbuttonO::draw(Canvas& canvas) { canvas.draw(sprite, position(), {.scale = 1.7, .opacity = Lmyalphavar}); }
