/*
 * Drops single party pieces that fall under gravity and remove themselves once they are below the
 * picture. Each piece picks its kind when it is made and keeps it, since its sprite, weight and
 * turning all come from the same row.
 */
#include "core/confetti.h"

#include "engine/canvas.h"
#include "engine/stage.h"

namespace {
struct Piece {
  Sprite picture;
  // A balloon gets a gravity from 0.05 up to 0.15, a streamer from 0.08 up to 0.38, so balloons
  // tend to fall more slowly.
  double weight, heavier_by;  // each piece is up to so much heavier
  bool turns = true;
};
constexpr Piece balloon(Sprite picture) { return {picture, 0.05, 0.1}; }
constexpr Piece streamer(Sprite picture) { return {picture, 0.08, 0.3, false}; }
constexpr Piece confetti(Sprite picture) { return {picture, 0.11, 0.3}; }

// Pictures listed twice come up more often. The last index is 11, and the pick in
// GFXpartystreamersO must follow when rows are added or removed.
constexpr Piece pieces[] = {
    balloon(Pballoon1S),   balloon(Pballoon2S),   balloon(Pballoon3S),   balloon(Pballoon4S),
    balloon(Pballoon1S),   streamer(Pstreamer1S), streamer(Pstreamer2S), confetti(Pconfetti1S),
    confetti(Pconfetti2S), confetti(Pconfetti3S), confetti(Pconfetti4S), confetti(Pconfetti4S),
};

struct GFXpartystreamersO : Instance {
  int Lswitchervar = pick(11);
  double Lrotationvar = random(300);

  void created() override {
    sprite = pieces[Lswitchervar].picture;
    gravity = pieces[Lswitchervar].weight + random(pieces[Lswitchervar].heavier_by);
  }
  void step() override {
    Lrotationvar += 2;
    if (y > 860) destroy();
  }
  void draw(Canvas& canvas) override {
    // Streamers are drawn upright, although their angle goes on counting.
    canvas.draw(sprite, position(), {.angle = pieces[Lswitchervar].turns ? Lrotationvar : 0});
  }
};
const Known<GFXpartystreamersO> known{"GFXpartystreamersO"};
}  // namespace

void drop_confetti(Point from, double depth) { create<GFXpartystreamersO>(from.x, from.y).depth = depth; }
void sweep_up_confetti() { destroy_every<GFXpartystreamersO>(); }
