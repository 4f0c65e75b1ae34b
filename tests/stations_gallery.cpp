/*
 * Plays a Kitchen up to a chosen moment for a set of named scenes, to show what orders look like
 * then; nothing is checked here. A scene that begins with has_two_customers opens its own order at
 * prep station 2, while the last three begin with opens_the_restaurant and fill the stations
 * themselves. The sequence matters within a scene: levels and guests are set in global variables
 * before the order arrives, the work follows once it is open, and the frames played last decide
 * how far movements and effects have come.
 */
#include "core/values/foods.h"
#include "foods/beer.h"
#include "foods/burger.h"
#include "foods/corn_dog.h"
#include "foods/fried_chicken.h"
#include "foods/fries.h"
#include "foods/pretzel.h"
#include "foods/salad.h"
#include "foods/sopapillas.h"
#include "restaurant_scenes.h"

namespace {
const ScreenOf<Kitchen> corn_dog_screen{"station-corn-dog", [](Kitchen& play) {
                                          using namespace corn_dog;
                                          has_two_customers(play);
                                          play.opens(play.arrives<CDOG_barO>(the_classic, 2));
                                          play.adds(ketchup, mustard);
                                          play.frames(10);
                                        }};

const ScreenOf<Kitchen> pretzel_screen{"station-pretzel", [](Kitchen& play) {
                                         using namespace pretzel;
                                         has_two_customers(play);
                                         play.opens(play.arrives<PRZL_barO>(1, 2));
                                         play.adds(salt, butter);
                                         play.frames(5);
                                       }};

const ScreenOf<Kitchen> salad_screen{"station-salad", [](Kitchen& play) {
                                       using namespace salad;
                                       has_two_customers(play);
                                       // Raised before the salad arrives and opens, just as the
                                       // panel test does before it puts on two dressings.
                                       Gsaladstarvar = 2;
                                       play.opens(play.arrives<SLAD_barO>(7, 2));
                                       play.adds(ranch, cheese, bacon, onions);
                                       play.frames(5);
                                     }};

const ScreenOf<Kitchen> full_salad_screen{"station-salad-full", [](Kitchen& play) {
                                            using namespace salad;
                                            has_two_customers(play);
                                            // Level 3 goes with recipe 24, the last one for
                                            // salads. The six toppings get 20 frames to come to
                                            // rest, against 5 for the four of the smaller salad.
                                            Gsaladstarvar = 3;
                                            play.opens(play.arrives<SLAD_barO>(24, 2));
                                            play.adds(vinaigrette, cheese, bacon, onions, mushrooms, carrots);
                                            play.frames(20);
                                          }};

const ScreenOf<Kitchen> beer_screen{"station-beer", [](Kitchen& play) {
                                      has_two_customers(play);
                                      play.opens(play.arrives<BEER_barO>(1, 2));
                                      // Pressed and not let go: the finger stays down through the
                                      // 33 frames and is still there when the scene ends.
                                      play.presses({520, 60});
                                      play.frames(33);
                                    }};

const ScreenOf<Kitchen> full_beer_screen{"station-beer-over", [](Kitchen& play) {
                                           has_two_customers(play);
                                           play.opens(play.arrives<BEER_barO>(1, 2));
                                           // The same press held for 50 frames, 17 more than in
                                           // the scene before. Nothing else differs, so a change
                                           // to how one begins belongs in both.
                                           play.presses({520, 60});
                                           play.frames(50);
                                         }};

const ScreenOf<Kitchen> fries_screen{"station-fries", [](Kitchen& play) {
                                       has_two_customers(play);
                                       Gfriesstarvar = 2;
                                       play.opens(play.arrives<FRYS_barO>(11, 2));
                                       // Press and drag are one movement: the finger goes down at
                                       // y 140, is pulled 100 lower at the same x and stays there
                                       // for the 100 frames that follow.
                                       play.presses({668, 140});
                                       play.drags({668, 240});
                                       play.frames(100);
                                     }};

const ScreenOf<Kitchen> sopapillas_screen{"station-sopapillas", [](Kitchen& play) {
                                            has_two_customers(play);
                                            play.opens(play.arrives<SOPA_barO>(1, 2));
                                            play.holds(Key::down);
                                            play.frames(80);
                                            // Down is held for 80 frames and let go before the
                                            // tap, with 10 and then 15 frames for the steps to
                                            // play out. Just three frames after the sugar the
                                            // scene ends, while the effect is fresh.
                                            play.lets_go(Key::down);
                                            play.frames(10);
                                            play.taps({385, 266});
                                            play.frames(15);
                                            play.adds(sopapillas::sugar);
                                            play.frames(3);
                                          }};

const ScreenOf<Kitchen> chicken_screen{"station-fried-chicken", [](Kitchen& play) {
                                         has_two_customers(play);
                                         play.opens(play.arrives<FCHK_barO>(1, 2));
                                         play.holds(Key::down);
                                         // The key is still down when the scene ends, after twice
                                         // as many frames as the sopapillas get.
                                         play.frames(160);
                                       }};

const ScreenOf<Kitchen> grill_screen{"station-burger-grill", [](Kitchen& play) {
                                       using namespace burger;
                                       has_two_customers(play);
                                       play.opens(play.arrives<BUGR_barO>(11, 2));
                                       play.adds(raw_meat, raw_meat, raw_meat);
                                       play.frames(40);
                                     }};

const ScreenOf<Kitchen> burger_screen{"station-burger-stack", [](Kitchen& play) {
                                        using namespace burger;
                                        has_two_customers(play);
                                        Gburgerstarvar = 3;
                                        auto& order = play.arrives<BUGR_barO>(17, 2);
                                        play.opens(order);
                                        play.adds(raw_meat);
                                        // The ticket sends the burger off to cook, and opening the
                                        // same order again after 260 frames takes it back. What
                                        // went on as raw_meat is then stacked as meat, between
                                        // lettuce and cheese.
                                        play.taps_ticket();
                                        play.frames(260);
                                        play.opens(order);
                                        play.adds(lettuce, meat, cheese, bacon, tomatoes, pickles);
                                        play.frames(15);
                                      }};

const ScreenOf<Kitchen> cooking_screen{"station-cooking", [](Kitchen& play) {
                                         using namespace burger;
                                         opens_the_restaurant(play);
                                         // A wait is played after its order has begun to cook, so
                                         // an order cooks for its own wait and for those of the
                                         // later ones. The first gets 230 + 180 + 90 + 120 + 130 +
                                         // 60 = 810 frames, the next ones 580, 400, 310, 190, 60
                                         // and 0, not counting what the typing takes. Changing one
                                         // number ages that burger and the ones before it.
                                         const int waits[] = {230, 180, 90, 120, 130, 60, 0};
                                         int station = 1;
                                         for (int wait : waits) {
                                           // Set anew before each of the seven arrivals, since the
                                           // frames played in between may change it.
                                           Gcustomerwaitvar = 2000;
                                           auto& order = play.arrives<BUGR_barO>(1, station++);
                                           play.types_row_of(order);
                                           play.types('M');
                                           play.types(Key::enter);
                                           play.frames(wait);
                                         }
                                       }};

const ScreenOf<Kitchen> verdict_screen{"station-verdicts", [](Kitchen& play) {
                                         opens_the_restaurant(play);
                                         create<GFXperfectfoodO>(50, 100, 0);
                                         create<GFXaveragefoodO>(50, 160, 0);
                                         create<GFXbadfoodO>(50, 220, 0);
                                         create<GFXsickchoresO>(50, 280);
                                         play.frames(12);
                                         // Created 12 frames later than the four above, which are
                                         // 18 frames old at the end while this one is 6. It is
                                         // thus shown at an earlier point of its course, 60 below
                                         // the last of them.
                                         create<GFXleavingO>(50, 340);
                                         play.frames(6);
                                       }};

const ScreenOf<Kitchen> guests_screen{"station-date-and-star", [](Kitchen& play) {
                                        opens_the_restaurant(play);
                                        // The kind of guest and the picture have to be in place
                                        // when the order arrives, so they are set right before the
                                        // arrival they are meant for. Set together at the top, the
                                        // last picture would serve for all three.
                                        GTlovepointsvar = 1;
                                        Gcustomerimagevar = customerdateF1S.number;
                                        play.arrives<BUGR_barO>(1, 1);
                                        GTstarpointsvar = 1;
                                        Gcustomerimagevar = customerVIP1S.number;
                                        play.arrives<BUGR_barO>(5, 2);
                                        GTlovepointsvar = 1;
                                        Gcustomerimagevar = customerdateF1S.number;
                                        play.opens(play.arrives<FRYS_barO>(1, 3));
                                        play.frames(100);
                                      }};
}  // namespace
