// The dishes that are built up from the buttons of the panel: when they are opened, and when the ticket is followed.
#include "cook.h"
#include "foods/baked_potato.h"
#include "foods/pizza.h"
#include "foods/steak.h"
#include "restaurant_scenes.h"

namespace {
template <class T>
struct Dishes {
  ScreenOf<Kitchen> opened, made;
  Dishes(const char* opened_name, const char* made_name, double& star_level, int stars, int recipe)
      : opened{opened_name, [=, &star_level](Kitchen& play) { opens(play, star_level, stars, recipe); }},
        made{made_name, [=, &star_level](Kitchen& play) {
               Cook{play}.makes(opens(play, star_level, stars, recipe));
               play.frames(5);
             }} {}
  static T& opens(Kitchen& play, double& star_level, int stars, int recipe) {
    has_two_customers(play);
    star_level = stars;
    auto& order = play.arrives<T>(recipe, 2);
    play.opens(order);
    return order;
  }
};

const Dishes<PZZA_barO> pizzas{"dish-pizza-opened", "dish-pizza-made", Gpizzastarvar, 1, 8};
const Dishes<POTO_barO> potatoes{"dish-potato-opened", "dish-potato-made", Gbakedpotatostarvar, 4, 23};
const Dishes<STKE_barO> steaks{"dish-steak-opened", "dish-steak-made", Gsteakstarvar, 3, 6};
}  // namespace
