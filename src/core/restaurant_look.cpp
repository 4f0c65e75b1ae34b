#include "core/restaurant_look.h"

#include "core/mode.h"
#include "core/values/equipment.h"
#include "engine/canvas.h"

namespace {
struct RestaurantLook {
  int star;
  int counter;
  int counter_with_snacks;
  int interior;
  int prep_stations;
};

constexpr RestaurantLook looks[] = {
    {0, 7, 8, 0, 4},   {1, 7, 8, 1, 5},   {2, 9, 10, 2, 6},  {3, 9, 10, 3, 7},
    {4, 11, 12, 4, 8}, {5, 11, 12, 5, 8}, {6, 11, 12, 6, 8},
};
}  // namespace

void apply_restaurant_look() {
  for (const auto& look : looks) {
    if (look.star != Grestaurantstarvar) continue;
    GScounterimage = GEQtablesnackvar == 1 ? look.counter_with_snacks : look.counter;
    GSrestaurantimage = look.interior;
    Gprepstationvar = look.prep_stations;
    for (int number = 5; number <= look.prep_stations; ++number) Gprepstation(number) = 0;
    if (look.star > 4) Gprepstation9var = -1;
  }
}

void draw_restaurant(Canvas& canvas, Background interior, Background counter) {
  canvas.draw(interior, {0, 0}, {.scale = is_tutorial() || is_extra_event() ? 1.35 : 1});
  canvas.draw(counter, {0, 600 - GYandroidvar});
}

void draw_foot_band(Canvas& canvas) {
  if (is_for_real()) canvas.draw(blacklongfaceS, {0, 602});
}
