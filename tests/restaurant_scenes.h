// The restaurant of the gallery, with a few customers in it.
#pragma once
#include "core/foods.h"
#include "day/quick_day.h"
#include "foods/corn_dog.h"
#include "foods/pretzel.h"
#include "gallery.h"
#include "kitchen.h"

inline void opens_the_restaurant(Kitchen& play) {
  start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad}, .star = 1});
  // With the six slots emptied, a scene brings in its own customers.
  for (int slot = 1; slot <= 6; ++slot) GAMslot(slot) = station::none;
  play.frames(300);
  // High, so that they don't leave during a scene.
  Gcustomerwaitvar = 5000;
}

inline void has_two_customers(Kitchen& play) {
  opens_the_restaurant(play);
  // Both globals apply to the next arrival, so they are set again before the second one.
  GThowfarwalkvar = 700;
  Gcustomerimagevar = customer08bS.number;
  play.arrives<CDOG_barO>({}, 5);
  GThowfarwalkvar = 100;
  Gcustomerimagevar = customer02bS.number;
  play.arrives<PRZL_barO>({}, 3);
  play.frames(60);
}
