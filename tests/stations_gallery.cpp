#include "engine/canvas.h"
#include "gallery.h"
#include "kitchen.h"
#include "stations/standard/corn_dog.h"

namespace {
struct Scenery : Instance {
  void created() override { depth = 9999; }
  void draw(Canvas& canvas) override {
    canvas.draw(skydayB, {0, 54});
    canvas.draw(interior1B, {0, 54});
  }
};

const ScreenOf<Kitchen> classic{"station-corn-dog", [](Kitchen& play) {
                                  using namespace corn_dog;
                                  create<Scenery>();
                                  play.opens(play.arrives<CDOG_barO>(the_classic, 2));
                                  play.adds(ketchup, mustard);
                                  play.frames(10);
                                }};
}  // namespace
