/*
 * Animates the small lights over the city and the raindrops. Window lights jump to a random entry
 * of their table at each step and are hidden most of the time, which makes them twinkle. Dawn
 * lights follow the opacity of the morning sky and go with it, while stars fade in and out by
 * themselves and move only when dark. Raindrops get their speed once and fall until they leave the
 * room.
 */
#include "day/skyline.h"

#include "core/values/day.h"
#include "day/backdrop.h"
#include "engine/canvas.h"

namespace {
const Known<GFXdawnburstO> dawn{"GFXdawnburstO", -1, twinkledawnS};
const Known<GFXduskburstO> dusk{"GFXduskburstO", -1, lightduskS};
const Known<GFXnightstarsO> stars{"GFXnightstarsO", -1, starnightS};
const Known<GFXraindropsO> rain{"GFXraindropsO", -1, Prainsmall1S};

// Where the windows of the skyline are, and how far a twinkle may stray there.
struct Spot {
  double x, y, wide = 0, high = 0;
};
constexpr Spot twinkles[] = {
    {924, 283, 0, 120}, {238, 362, 0, 50}, {455, 360, 0, 50},  {455, 362, 20, 0}, {494, 318, 0, 24}, {558, 283, 0, 120},
    {645, 265, 0, 50},  {782, 300, 0, 60}, {924, 278, 0, 110}, {950, 310, 0, 60}, {950, 310, 0, 60},
};
constexpr Point lights[] = {
    {1001, 299}, {251, 375}, {517, 339}, {514, 360}, {565, 299}, {563, 309}, {564, 318},
    {572, 297},  {571, 308}, {572, 318}, {748, 343}, {760, 340}, {794, 310}, {855, 291},
    {866, 291},  {876, 291}, {862, 311}, {860, 341}, {934, 304}, {657, 293}, {658, 308},
};

bool one_time_in_three() { return pick(3) == 1; }
}  // namespace

void GFXdawnburstO::step() {
  if (const auto* sky = oldest<backgroundchangeO>()) opacity = sky->LalphaFvar;
  // Leaves before the twinkle is placed, as the instance is already going.
  if (opacity < 0.1) return destroy();
  visible = one_time_in_three();
  const Spot& spot = twinkles[pick(10)];
  // The spot {924, 283, 0, 120} keeps x at 924 and spreads y from 283 to 403.
  x = spot.x + random(spot.wide);
  y = spot.y + random(spot.high);
}

void GFXdawnburstO::draw(Canvas& canvas) { canvas.draw(sprite, position(), {.opacity = opacity}); }

void GFXduskburstO::step() {
  visible = one_time_in_three();
  const Point spot = lights[pick(20)];
  x = spot.x;
  y = spot.y;
}

void GFXduskburstO::draw(Canvas& canvas) { canvas.draw(sprite, position(), {.opacity = 0.5}); }

void GFXnightstarsO::created() {
  depth = 9000;
  constexpr double bands[] = {0, 145, 485, 825};
  // This doesn't place the star yet. step() uses the band when the star has first gone dark and
  // pick gives 0 there.
  band = bands[pick(3)];
}

void GFXnightstarsO::step() {
  // From 0 it takes some 33 steps to pass 0.8, and about as many back.
  opacity += rising ? 0.025 : -0.025;
  if (opacity > 0.8) rising = false;
  if (rising || opacity >= 0) return;
  constexpr double bands[] = {75, 375, 675};
  // 1 to 3 choose a band, and 0 keeps the last one. Band 375 puts the star between 375 and 640.
  if (const int next = pick(3)) band = bands[next - 1];
  x = band + random(265);
  y = 150 + random(100);
  rising = true;
}

void GFXnightstarsO::draw(Canvas& canvas) { canvas.draw(sprite, position(), {.opacity = opacity}); }

void GFXraindropsO::created() {
  depth = 9000;
  move(Direction::down, 24 + random(8));
  if (GTrainsizevar == Rain::heavy) LTbigdropsvar = pick(8);
}

void GFXraindropsO::draw(Canvas& canvas) {
  // When the rain is over, drops still under way are no longer drawn but fall on until
  // outside_room destroys them.
  if (GTrainsizevar == Rain::over) return;
  const bool first = LTrainvar == 1, large = GTrainsizevar == Rain::heavy && LTbigdropsvar == 5;
  canvas.draw(large ? (first ? Prainlarge1S : Prainlarge2S) : (first ? Prainsmall1S : Prainsmall2S), position());
}
