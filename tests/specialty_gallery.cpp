// The ten specialty dishes at the counter.
#include "core/foods.h"
#include "core/values/foods.h"
#include "foods/bananas_foster.h"
#include "foods/breakfast_sandwich.h"
#include "foods/coffee.h"
#include "foods/enchiladas.h"
#include "foods/fried_rice.h"
#include "foods/hash_browns.h"
#include "foods/kabob.h"
#include "foods/lobster.h"
#include "foods/pancakes.h"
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

const ScreenOf<Kitchen> bananas_screen{"station-bananas-foster", [](Kitchen& play) {
                                         using namespace bananas_foster;
                                         Gbananasfosterstarvar = 3;
                                         play.opens(play.arrives<BFOS_barO>(2, 2));
                                         play.adds(butter, brown_sugar);
                                         play.frames(70);
                                         play.adds(bananas, rum, flambe);
                                         play.frames(30);
                                       }};
const ScreenOf<Kitchen> cold_bananas_screen{"station-bananas-cold", [](Kitchen& play) {
                                              using namespace bananas_foster;
                                              play.opens(play.arrives<BFOS_barO>(1, 2));
                                              play.adds(butter, brown_sugar, bananas);
                                              play.frames(10);
                                            }};

constexpr Point skillet{420, 300}, plate{605, 445};
void stacks_enchiladas(Kitchen& play, int tortillas) {
  for (int i = 0; i < tortillas; ++i) {
    play.taps(room_to_grid(skillet));
    play.frames(25);
    play.taps(room_to_grid(plate));
    play.adds(enchiladas::toppings);
    play.frames(8);
  }
}
const ScreenOf<Kitchen> enchiladas_screen{"station-enchiladas", [](Kitchen& play) {
                                            using namespace enchiladas;
                                            Genchiladasstarvar = 2;
                                            play.opens(play.arrives<ENCH_barO>(6, 2));
                                            stacks_enchiladas(play, 3);
                                            play.adds(chives, egg, onions);
                                            play.frames(20);
                                          }};
const ScreenOf<Kitchen> skillet_screen{"station-enchiladas-skillet", [](Kitchen& play) {
                                         play.opens(play.arrives<ENCH_barO>(2, 2));
                                         stacks_enchiladas(play, 1);
                                         play.taps(room_to_grid(skillet));
                                         play.frames(30);
                                       }};

// From the griddle or the pot to the plate
template <class T, class... Items>
void cooks(Kitchen& play, T& order, Items... raw) {
  play.opens(order);
  play.adds(raw...);
  play.taps_ticket();
  play.until([&] { return order.is_done(); });
  play.opens(order);
}
const ScreenOf<Kitchen> griddle_screen{"station-pancakes-griddle", [](Kitchen& play) {
                                         using namespace pancakes;
                                         play.opens(play.arrives<PCKE_barO>(2, 2));
                                         play.adds(batter, batter, batter);
                                         play.frames(20);
                                       }};
const ScreenOf<Kitchen> pancakes_screen{"station-pancakes", [](Kitchen& play) {
                                          using namespace pancakes;
                                          cooks(play, play.arrives<PCKE_barO>(5, 2), batter, batter, batter);
                                          play.adds(pancake, pancake, pancake, strawberry, butter);
                                          play.frames(25);
                                        }};
const ScreenOf<Kitchen> pot_screen{"station-lobster-pot", [](Kitchen& play) {
                                     play.opens(play.arrives<LOBS_barO>(2, 2));
                                     play.adds(lobsters::lobster);
                                     play.frames(20);
                                   }};
const ScreenOf<Kitchen> lobster_screen{"station-lobster", [](Kitchen& play) {
                                         using namespace lobsters;
                                         Globsterstarvar = 5;
                                         cooks(play, play.arrives<LOBS_barO>(16, 2), lobster);
                                         play.adds(cocktail, spicy);
                                         play.frames(5);
                                       }};
}  // namespace
