/*
 * Turns the star rating into what the restaurant shows and holds. The table gives the pictures,
 * which are kept as numbers in two globals, and the rating also sets the number of prep stations.
 * The drawing functions get their pictures from the caller and look only at the kind of day.
 */
#include "core/restaurant_look.h"

#include "core/mode.h"
#include "core/values/equipment.h"
#include "engine/canvas.h"
#include "engine/numbers.h"

namespace {
// The table has one row for each rating from 0 to 6, and apply_restaurant_look turns away the rest
// before it indexes.
struct RestaurantLook {
  Background interior, counter, counter_with_snacks;
};

// By star
constexpr RestaurantLook looks[] = {
    {interior0B, counter0B, counter0snackB}, {interior1B, counter0B, counter0snackB},
    {interior2B, counter2B, counter2snackB}, {interior3B, counter2B, counter2snackB},
    {interior4B, counter4B, counter4snackB}, {interior5B, counter4B, counter4snackB},
    {interior6B, counter4B, counter4snackB},
};

void put_up(Background interior, Background counter) {
  GSrestaurantimage = interior.number;
  GScounterimage = counter.number;
}
}  // namespace

// With a rating of 3, stars 1 to 3 are gold, and 4 and 5 are empty.
Sprite small_star(int number, double rating) {
  return rating == 6 ? platstarsmallS : rating >= number ? goldstarsmallS : emptystarsmallS;
}

// No star gives 4 stations, two stars give 6, and four or more give 8.
int prep_stations_of_restaurant() { return within(4 + Grestaurantstarvar, 4, 8); }

void apply_restaurant_look() {
  if (Grestaurantstarvar < 0 || Grestaurantstarvar > 6) return;
  const RestaurantLook& look = looks[int(Grestaurantstarvar)];
  put_up(look.interior, GEQtablesnackvar == 1 ? look.counter_with_snacks : look.counter);
  Gprepstationvar = prep_stations_of_restaurant();
  // The first four are left alone. With two stars, stations 5 and 6 become free.
  for (int number = 5; number <= Gprepstationvar; ++number) Gprepstation(number) = PrepStation::free;
  if (Grestaurantstarvar > 4) Gprepstation9var = PrepStation::not_installed;
}

void put_up_training_kitchen() { put_up(interiortutorialB, countertutorialB); }
void put_up_first_restaurant() { put_up(looks[0].interior, looks[0].counter); }

void draw_restaurant(Canvas& canvas, Background interior, Background counter) {
  canvas.draw(interior, {0, 0}, {.scale = is_tutorial() || is_extra_event() ? 1.35 : 1});
  canvas.draw(counter, {0, 600 - GYandroidvar});
}

void draw_foot_band(Canvas& canvas) {
  if (is_for_real()) canvas.draw(blacklongfaceS, {0, 602});
}
