#include "engine/canvas.h"
#include "gallery.h"
#include "kitchen.h"
#include "stations/standard/beer.h"
#include "stations/standard/burger.h"
#include "stations/standard/corn_dog.h"
#include "stations/standard/fryer.h"
#include "stations/standard/pretzel.h"
#include "stations/standard/salad.h"

namespace {

struct Scenery : Instance {
  void created() override { depth = 9999; }
  void draw(Canvas& canvas) override {
    canvas.draw(skydayB, {0, 54});
    canvas.draw(skydayB, {830, 54});
    canvas.draw(interior1B, {0, 54});
  }
};

// A food at the counter of a working restaurant, with other customers waiting.
template <class Food>
Food& order_of(Kitchen& play, int recipe, int prep_station = 2) {
  create<Scenery>();
  Gnumberservedvar = 17;
  Gcustomerwaitvar = 1000;
  GThowfarwalkvar = 700;
  Gcustomerimagevar = customer08bS.number;
  play.arrives<CDOG_barO>({}, 5);
  Gcustomerimagevar = customer02bS.number;
  GThowfarwalkvar = 100;
  auto& order = play.arrives<Food>(recipe, prep_station);
  play.frames(60);
  play.opens(order);
  return order;
}

const ScreenOf<Kitchen> corn_dog_screen{"station-corn-dog", [](Kitchen& play) {
                                          using namespace corn_dog;
                                          order_of<CDOG_barO>(play, the_classic);
                                          play.adds(ketchup, mustard);
                                          play.frames(10);
                                        }};

const ScreenOf<Kitchen> pretzel_screen{"station-pretzel", [](Kitchen& play) {
                                         using namespace pretzel;
                                         order_of<PRZL_barO>(play, 1);
                                         play.adds(salt, butter);
                                         play.frames(5);
                                       }};

const ScreenOf<Kitchen> salad_screen{"station-salad", [](Kitchen& play) {
                                       using namespace salad;
                                       Gsaladstarvar = 2;
                                       order_of<SLAD_barO>(play, 7);
                                       play.adds(ranch, cheese, bacon, onions);
                                       play.frames(5);
                                     }};

const ScreenOf<Kitchen> full_salad_screen{"station-salad-full", [](Kitchen& play) {
                                            using namespace salad;
                                            Gsaladstarvar = 3;
                                            order_of<SLAD_barO>(play, 24);
                                            play.adds(vinaigrette, cheese, bacon, onions, mushrooms, carrots);
                                            play.frames(20);
                                          }};

const ScreenOf<Kitchen> beer_screen{"station-beer", [](Kitchen& play) {
                                      order_of<BEER_barO>(play, 1);
                                      play.presses({520, 60});
                                      play.frames(33);
                                    }};

const ScreenOf<Kitchen> full_beer_screen{"station-beer-over", [](Kitchen& play) {
                                           order_of<BEER_barO>(play, 1);
                                           play.presses({520, 60});
                                           play.frames(50);
                                         }};

const ScreenOf<Kitchen> fries_screen{"station-fries", [](Kitchen& play) {
                                       Gfriesstarvar = 2;
                                       order_of<FRYS_barO>(play, 11);
                                       play.presses({668, 140});
                                       play.drags({668, 240});
                                       play.frames(100);
                                     }};

const ScreenOf<Kitchen> sopapillas_screen{"station-sopapillas", [](Kitchen& play) {
                                            order_of<SOPA_barO>(play, 1);
                                            play.holds(Key::down);
                                            play.frames(80);
                                            play.lets_go(Key::down);
                                            play.frames(10);
                                            play.taps({385, 266});
                                            play.frames(15);
                                            play.adds(sopapillas::sugar);
                                            play.frames(3);
                                          }};

const ScreenOf<Kitchen> chicken_screen{"station-fried-chicken", [](Kitchen& play) {
                                         order_of<FCHK_barO>(play, 1);
                                         play.holds(Key::down);
                                         play.frames(160);
                                       }};

const ScreenOf<Kitchen> grill_screen{"station-burger-grill", [](Kitchen& play) {
                                       using namespace burger;
                                       order_of<BUGR_barO>(play, 11);
                                       play.adds(raw_meat, raw_meat, raw_meat);
                                       play.frames(40);
                                     }};

const ScreenOf<Kitchen> burger_screen{"station-burger-stack", [](Kitchen& play) {
                                        using namespace burger;
                                        Gburgerstarvar = 3;
                                        auto& order = order_of<BUGR_barO>(play, 17);
                                        play.adds(raw_meat);
                                        play.taps_ticket();
                                        play.frames(260);
                                        play.opens(order);
                                        play.adds(lettuce, meat, cheese, bacon, tomatoes, pickles);
                                        play.frames(15);
                                      }};

const ScreenOf<Kitchen> cooking_screen{"station-cooking", [](Kitchen& play) {
                                         using namespace burger;
                                         create<Scenery>();
                                         const int waits[] = {230, 180, 90, 120, 130, 60, 0};
                                         int station = 1;
                                         for (int wait : waits) {
                                           Gcustomerwaitvar = 2000;
                                           auto& order = play.arrives<BUGR_barO>(1, station++);
                                           play.types_row_of(order);
                                           play.types('M');
                                           play.types(Key::enter);
                                           play.frames(wait);
                                         }
                                       }};

const ScreenOf<Kitchen> verdict_screen{"station-verdicts", [](Kitchen& play) {
                                         create<Scenery>();
                                         create<GFXperfectfoodO>(50, 100);
                                         create<GFXaveragefoodO>(50, 160);
                                         create<GFXbadfoodO>(50, 220);
                                         create<GFXsickchoresO>(50, 280);
                                         play.frames(12);
                                         create<GFXleavingO>(50, 340);
                                         play.frames(6);
                                       }};
}  // namespace
