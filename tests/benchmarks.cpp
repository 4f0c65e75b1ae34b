// How much of a frame the rules and the drawing take. Run build/play/benchmarks with SDL_VIDEODRIVER=offscreen.
#include <benchmark/benchmark.h>

#include "core/rooms.h"
#include "engine/canvas.h"
#include "engine/window.h"
#include "play.h"

namespace {

struct Busy : Instance {
  void created() override {
    move(random(360), 3 + random(4));
    gravity = 0.01;
    alarm[0] = 5;
  }
  void step() override { scale_x = scale_y = 0.5 + random(0.5); }
  void alarm0() override { alarm[0] = 5 + pick(5); }
  void outside_room() override { x = 600, y = 400; }
  void draw(Canvas& canvas) override { canvas.draw(sprite, position(), {.scale = scale_x, .angle = x}); }
};

void fill_stage() {
  stage.start(restaurantR);
  const Sprite pictures[] = {F_BUGR_meatS, F_CDOG_corndogS, customer08bS, BARburger3_BUGR_S};
  for (int i = 0; i < 40; ++i) create<Busy>(200 + random(800), 150 + random(400)).sprite = pictures[i % 4];
}

void rules_of_a_frame(benchmark::State& state) {
  fill_stage();
  for (auto _ : state) stage.frame();
}
BENCHMARK(rules_of_a_frame)->Unit(benchmark::kMicrosecond);

struct Scenery : Instance {
  void created() override { depth = 1000; }
  void draw(Canvas& canvas) override {
    canvas.draw(interior0B, {0, 54});
    canvas.text("Meat, Lettuce, Bacon, Cheese and Tomatoes", {240, 600}, {.font = recipiefontF, .scale = 0.5});
  }
};

void drawing_of_a_frame(benchmark::State& state) {
  Window window("Pelmora");
  fill_stage();
  create<Scenery>();
  window.show();
  for (auto _ : state) {
    stage.frame();
    window.show();
  }
}
BENCHMARK(drawing_of_a_frame)->Unit(benchmark::kMillisecond);

}  // namespace

BENCHMARK_MAIN();
