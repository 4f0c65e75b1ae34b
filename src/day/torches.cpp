// Two torches burn over the hall of Voviza Vozovovivod.
#include "engine/canvas.h"
#include "engine/stage.h"

namespace {
constexpr double over_the_hall = 7900;

// At 0.04 a step a flare lasts about 20 steps. Each torch gets a new one every 12, so the next is
// burning before the last has gone out.
struct GFXtorchflareO : Instance {
  double opacity = 0.8;

  void created() override {
    depth = over_the_hall;
    const Sprite flames[] = {GFXtorch1S, GFXtorch2S, GFXtorch3S, GFXtorch4S};
    sprite = flames[int(random(4))];
  }
  void step() override {
    opacity -= 0.04;
    if (opacity < 0) destroy();
  }
  void draw(Canvas& canvas) override {
    // Size and opacity are drawn by lot for each picture, which makes the flame flicker.
    canvas.draw(sprite, position(),
                {.scale_x = 0.9 + random(0.1),
                 .scale_y = 0.9 + random(0.1),
                 .opacity = opacity + random(0.2),
                 .blend = Blend::added});
  }
};

struct GFXtorchparticleO : Instance {
  double opacity = 0;
  bool rising = true;

  void created() override {
    depth = over_the_hall;
    sprite = GFXtorchflareS;
    move(Direction::up, 2 + random(2));
  }
  void step() override {
    // Climbs by 0.1 until it is above 0.7. The step that ends the climb already takes 0.1 off
    // again in the next line, so a spark lives some fifteen steps.
    if (rising) rising = (opacity += 0.1) <= 0.7;
    if (!rising && (opacity -= 0.1) < 0) destroy();
  }
  void draw(Canvas& canvas) override {
    canvas.draw(sprite, position(),
                {.scale_x = 0.5 + random(0.5),
                 .scale_y = 0.5 + random(0.5),
                 .opacity = opacity + random(0.2),
                 .blend = Blend::added});
  }
};

struct Torch {
  double x, flare_y, first_flare_y, spark_y;
  void flare() const { create<GFXtorchflareO>(x, flare_y); }
  // For the left torch x lies between 180 and 200, and y between 115 and 135.
  void spark() const { create<GFXtorchparticleO>(x - 10 + random(20), spark_y + random(20)); }
};
constexpr Torch left{190, 134, 145, 115}, right{830, 112, 124, 90};

struct GFXtorchcreatorO : Instance {
  void created() override {
    for (const Torch& torch : {left, right}) create<GFXtorchflareO>(torch.x, torch.first_flare_y);
    // The sides start 3 steps apart and both repeat after 12, so they don't flare together. The
    // first flares, made above, last until these alarms.
    alarm[0] = 8;
    alarm[1] = 11;
    alarm[2] = 15;
  }
  void alarm0() override {
    left.spark();
    left.flare();
    alarm[0] = 12;
  }
  void alarm1() override {
    right.spark();
    right.flare();
    alarm[1] = 12;
  }
  void alarm2() override {
    left.spark();
    right.spark();
    // Further sparks at a changing distance of 10 to 14 steps break the even beat of the other two
    // alarms.
    alarm[2] = 10 + random(4);
  }
};

const Known<GFXtorchcreatorO> creator{"GFXtorchcreatorO"};
}  // namespace

void light_torches() { create<GFXtorchcreatorO>(); }
