// The ten specialty dishes at the counter.
#include "core/foods.h"
#include "foods/breakfast_sandwich.h"
#include "foods/coffee.h"
#include "foods/fried_rice.h"
#include "foods/hash_browns.h"
#include "foods/kabob.h"
#include "foods/sushi.h"
#include "gallery.h"
#include "kitchen.h"

namespace {
// All that the recipe wants lies on the dish; the ticket waits for its tap.
template <class T>
ScreenOf<Kitchen> made(const char* name, int star_level, int recipe) {
  return {name, [=](Kitchen& play) {
            auto& order = play.arrives<T>({}, 2);
            order.food.star_level = star_level;
            order.Lrecipevar = recipe;
            play.opens(order);
            for (int item : order.recipe()->wants.order)
              if (item >= 0) play.adds(item), play.frames(6);
            play.frames(15);
          }};
}

const auto sushi_screen = made<SUSHI_barO>("station-sushi", 5, 29),
           sushi_again = made<SUSHI_barO>("station-sushi-ebi", 1, 4);
const auto kabob_screen = made<KBOB_barO>("station-kabob", 5, 18),
           kabob_again = made<KBOB_barO>("station-kabob-american", 5, 20);
const auto sandwich_screen = made<BSND_barO>("station-breakfast-sandwich", 3, 15);
const auto rice_screen = made<RICE_barO>("station-fried-rice", 4, 18),
           white_rice_screen = made<RICE_barO>("station-white-rice", 2, 7);

const ScreenOf<Kitchen> coffee_screen{"station-coffee", [](Kitchen& play) {
                                        auto& order = play.arrives<COFE_barO>(4, 2);
                                        order.Lrecipesugarvar = 3;
                                        play.opens(order);
                                        play.adds(coffee::pour, coffee::sugar, coffee::sugar);
                                        play.frames(15);
                                        play.adds(coffee::creamer, coffee::sugar);
                                        play.frames(6);
                                      }};

const ScreenOf<Kitchen> hash_browns_screen{"station-hash-browns", [](Kitchen& play) {
                                             Ghashbrownsstarvar = 2;
                                             play.opens(play.arrives<HASH_barO>(3, 2));
                                             play.holds(Key::down);
                                             play.frames(32);
                                             play.lets_go(Key::down);
                                             play.frames(10);
                                             play.taps({385, 266});
                                             play.frames(20);
                                           }};
}  // namespace
