/*
 * Draws a line in each of six fonts, small print beside it, and two pictures that are scaled and
 * turned, all from one instance in the restaurant, so that one screen shows how the canvas handles
 * them.
 */
#include "core/rooms.h"
#include "engine/canvas.h"
#include "gallery.h"

namespace {
struct Lettering : Instance {
  void draw(Canvas& canvas) override {
    canvas.draw(interior0B, {0, 54});
    const Font fonts[] = {menufontF, tophudfontF, recipietitlefontF, recipiefontF, instructionsfontF, emailfontF};
    double y = 70;
    for (Font font : fonts) {
      canvas.text("Meat, Lettuce & Cheese: $12 #\"The Stacked\" 1234567890", {60, y}, {.font = font, .scale = 0.7});
      canvas.text("small print 0.35", {760, y}, {.font = font, .scale = 0.35});
      // The last of the six lines stands at 70 + 5 * 88 = 510.
      y += 88;
    }
    canvas.draw(F_BUGR_meatS, {860, 300}, {.scale = 0.6, .angle = 20, .opacity = 0.9});
    canvas.draw(F_BUGR_lettuceS, {860, 380}, {.scale = 0.15, .angle = -30});
  }
};
const Screen letters{"engine-letters", [](Play& play) {
                       play.enter(restaurantR);
                       create<Lettering>();
                     }};
}  // namespace
