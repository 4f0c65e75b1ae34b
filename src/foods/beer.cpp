/*
 * Fills a mug for as long as the tap is held and judges it by the level reached. step() pours
 * first, then turns the new level into the fading pictures of the mug and moves the drops and
 * bubbles, so draw_work() has nothing to do but show them. The sound of the stream is kept apart
 * in sound(), which acts on a change and not on each frame.
 */
#include "foods/beer.h"

#include <algorithm>
#include <utility>

#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/effects.h"

namespace {
using namespace beer;

const Known<BEER_barO> known{"BEER_barO", station::beer};

constexpr Item items[] = {{.is = tap, .key = Key::down, .touch = {475, 70, 570, 160}, .held = true}};
constexpr Recipe recipes[] = {{"The Brewsky", "One beer, please."}};
constexpr Task tasks[] = {{.frame = Frame::small, .card = {INSTbeerboxS, {1015, 320}}}};
constexpr Choice choices[] = {{1, 1, BARbeer_BEER_S}, {1, 1, BARbeer_BEER_S}};

const Dish beers{.number = food::beer,
                 .choices = choices,
                 .tasks = tasks,
                 .items = items,
                 .recipes = recipes,
                 .tip = Tip::small,
                 .photos = &GSNAPbeervar};

// Counts the marks that the fill has reached, from 0 to 7: 10 gives 0, 11 gives 1, 80 gives 6 and
// 90 gives 7. The binary search needs the marks in rising order.
int level(double fill) {
  constexpr double levels[] = {11, 34, 46, 58, 70, 80, 90};
  return int(std::ranges::upper_bound(levels, fill) - std::begin(levels));
}
}  // namespace

BEER_barO::BEER_barO() : Order(beers) {}

void BEER_barO::step() {
  Order::step();
  for (By by : {By::touch, By::key})
    if (held(tap, by)) pour(by);
  if (!stage.finger_down() && !stage.key_held(Key::down)) sound(false);

  const int now = level(LfillbeerCKvar);
  // The current picture gains 0.2 a frame while the others lose it. Rising to 1.2 keeps the old
  // one solid for its first frame of fading. Picture 0 is left out, as the empty mug is drawn
  // regardless.
  for (int i = 1; i < 8; ++i)
    pictures_[i] = i == now ? std::min(pictures_[i] + 0.2, 1.2) : std::max(pictures_[i] - 0.2, 0.0);
  // Pouring takes off 0.5 and this gives back 0.25, so the stream appears within five frames and
  // fades again after letting go.
  if (stream_hidden_ < 1.25) stream_hidden_ += 0.25;
  for (Drop& drop : stream_) {
    drop.offset += drop.fall;
    drop.opacity -= 0.4;
    if (drop.opacity >= 0) continue;
    drop.offset = drop.again;
    drop.opacity = 1;
    drop.angle = random(360);
    drop.picture = pick(4) % 4;
  }
  for (Bubble& bubble : bubbles_) {
    bubble.rise += 4;
    bubble.opacity -= 0.04;
    // Starts again at the bottom, as rise falls back to 0; a bubble lives for about 30 frames.
    if (bubble.opacity < 0) bubble = {1.2, random(140)};
  }
}

void BEER_barO::pour(By by) {
  if (LfillbeerCKvar < 120) {
    LfillbeerCKvar += 2;
    if (stream_hidden_ > 0) stream_hidden_ -= 0.5;
    sound(true);
  } else if (by == By::touch) {
    sound(false);
  }
  // Nothing more flows at 120, which is reached after 60 frames of one steady hold.
  if (LfillbeerCKvar >= 120) stream_hidden_ = 1;
}

void BEER_barO::sound(bool pouring) {
  // Stores the new state and compares the old, so a held tap doesn't start the sound anew each
  // frame.
  if (std::exchange(is_heard, pouring) == pouring) return;
  if (pouring) {
    play(LfillbeerCKvar < 40 ? SbeerpouremptySND : SbeerpourfullerSND);
  } else {
    // Both are stopped because the fill may have passed 40 since the start and no longer tells
    // which one was played.
    stop(SbeerpouremptySND);
    stop(SbeerpourfullerSND);
  }
}

void BEER_barO::entered() {
  if (Lstatusvar == Status::leaving) sound(false);
}

int BEER_barO::judge() const {
  const double fill = LfillbeerCKvar;
  // Strikes by fill: 38 gives 5, 60 gives 1, 84 gives none and 90 gives 1 again. The bounds 80 and
  // 90 match the last two marks in level().
  return fill < 40 ? 5 : fill < 80 || fill >= 90 ? 1 : 0;
}

void BEER_barO::key_pressed(int key) {
  Order::key_pressed(key);
  if (key != Key::down || !accepts(tap, By::key)) return;
  // Spreads the first four drops from y 342 up to 250, fainter the lower they are, so the stream
  // seems to come out of the tap.
  constexpr struct { double offset, opacity; } from_the_tap[] = {{90, -0.3}, {50, 0.1}, {10, 0.5}, {-30, 0.9}};
  for (int i = 0; i < 4; ++i) {
    stream_[i].offset = from_the_tap[i].offset;
    stream_[i].opacity = from_the_tap[i].opacity;
  }
}

void BEER_barO::draw_work(Canvas& canvas) {
  canvas.draw(F_BEER_tapS, {520, 300}, {.scale = 1.3});
  constexpr Sprite drops[] = {F_BEER_drop4S, F_BEER_drop1S, F_BEER_drop2S, F_BEER_drop3S};
  for (const Drop& drop : stream_)
    canvas.draw(drops[drop.picture], {523, drop.y + drop.offset},
                {.scale = drop.scale, .angle = drop.angle, .opacity = drop.opacity - stream_hidden_});
  if (LfillbeerCKvar > 50)
    for (const Bubble& bubble : bubbles_)
      canvas.draw(&bubble == &bubbles_[1] ? GFXbubble2S : GFXbubble1S, {450 + bubble.x, 500 - bubble.rise},
                  {.scale = 0.2, .opacity = bubble.opacity});
  constexpr Sprite mugs[] = {F_BEER_mug2S, F_BEER_mug3S, F_BEER_mug4S, F_BEER_mug5S, F_BEER_mug6S};
  for (int i = 0; i < 5; ++i) canvas.draw(mugs[i], {510, 514}, {.opacity = pictures_[i + 1]});
  // Level 7 still shows the full mug; as one value falls by what the other gains, it doesn't
  // flicker when the beer runs over.
  const double full = pictures_[6] + pictures_[7];
  canvas.draw(F_BEER_mug7S, {510, 514}, {.opacity = full});
  canvas.draw(F_BEER_mugemptyS, {510, 514});
  canvas.draw(F_BEER_foamtopS, {510, 270}, {.opacity = full});
  canvas.draw(F_BEER_overflowS, {510, 270}, {.opacity = pictures_[7]});
}

void BEER_barO::draw_ticket(Canvas& canvas) {
  Order::draw_ticket(canvas);
  draw_tap_hint(canvas, {524, 120});
}
