// What the game asks of a device: the time of a frame and of the start, and the memory of a day.
#include <benchmark/benchmark.h>
#include <sys/resource.h>

#include "cook.h"
#include "day/quick_day.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "engine/window.h"

namespace {

// Keeps the stage at work: it moves, falls, changes its size in each step and sets its alarm anew
// whenever it goes off.
struct Busy : Instance {
  void created() override {
    move(random(360), 3 + random(4));
    gravity = 0.01;
    alarm[0] = 5;
  }
  void step() override { scale_x = scale_y = 0.5 + random(0.5); }
  void alarm0() override { alarm[0] = 5 + pick(5); }
  // Without this, gravity would carry the instances out of the room for good, and later frames
  // would have less to do than the first.
  void outside_room() override { x = 600, y = 400; }
  void draw(Canvas& canvas) override { canvas.draw(sprite, position(), {.scale = scale_x, .angle = x}); }
};

// Ten instances of each of the four pictures. It starts the room anew, so whatever else a
// benchmark needs on the stage has to be created after it.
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
  // The first picture is shown before the timing begins, so that what it alone costs doesn't
  // count.
  window.show();
  for (auto _ : state) {
    stage.frame();
    window.show();
    window.finish();
  }
}
BENCHMARK(drawing_of_a_frame)->Unit(benchmark::kMillisecond);

void start_to_first_picture(benchmark::State& state) {
  for (auto _ : state) {
    Window window("Pelmora");
    stage.start(startupR);
    while (stage.room() != &titlescreenR) stage.frame();
    stage.frame();
    window.show();
    window.finish();
  }
}
// Runs once, since a second round in the same process could find things loaded that the first had
// to fetch.
BENCHMARK(start_to_first_picture)->Unit(benchmark::kMillisecond)->Iterations(1);

struct Spectator : Instance {
  Window window{"Pelmora"};
  void step() override {
    // Draws only every tenth frame, so the day gets done sooner while its pictures are still
    // needed.
    if (stage.frames() % 10) return;
    window.show();
    window.finish();
  }
};

// A cook works, somebody watches and listens.
void memory_of_a_day(benchmark::State& state) {
  sound_device = true;
  for (auto _ : state) {
    Kitchen kitchen;
    start(QuickDay{.menu = {food::sopapillas, food::pretzel, food::salad, food::beer, food::fries, food::burger},
                   .star = 3});
    create<Spectator>();
    Cook{kitchen, Cook::good}.works();
  }
  sound_device = false;
  rusage used;
  // This is the peak of the whole process and includes the benchmarks that ran before. For the day
  // alone, choose it with --benchmark_filter. Linux counts in kilobytes, hence the 1024.
  getrusage(RUSAGE_SELF, &used);
  state.counters["MB"] = double(used.ru_maxrss) / 1024;
}
BENCHMARK(memory_of_a_day)->Unit(benchmark::kSecond)->Iterations(1);

}  // namespace

// They draw and sound into memory unless they are told otherwise.
int main(int count, char** words) {
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  benchmark::Initialize(&count, words);
  // Initialize() has taken out the words it knows, and one that is left over ends the run.
  if (benchmark::ReportUnrecognizedArguments(count, words)) return 1;
  benchmark::RunSpecifiedBenchmarks();
}
