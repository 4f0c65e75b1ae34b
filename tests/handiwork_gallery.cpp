// The foods that are made by more than putting things on a dish.
#include "core/values/foods.h"
#include "foods/chicken_breast.h"
#include "foods/fish.h"
#include "foods/soda.h"
#include "foods/soup.h"
#include "foods/wine.h"
#include "restaurant_scenes.h"

namespace {
// Makes a picture of one order at work. The constructor of ScreenOf puts it into the gallery at
// once, but the lambda runs only when the picture is drawn. By then the parameters are gone, so
// they are copied. The star level alone is held by reference, since it is the game's own value
// that has to be set.
template <class T>
ScreenOf<Kitchen> at_the_counter(const char* name, double& star_level, int stars, int recipe,
                                 std::function<void(Kitchen&, T&)> work) {
  return {name, [=, &star_level](Kitchen& play) {
            has_two_customers(play);
            // Before the order arrives, because a fish, for one, keeps the level it came with.
            star_level = stars;
            auto& order = play.arrives<T>(recipe, 2);
            play.opens(order);
            work(play, order);
          }};
}

// Each blow lands 35 further to the right and by turns 30 higher or lower: (400, 300), (435, 330),
// (470, 300) and so on. Blows on one spot would not spread over the meat.
void pounds(Kitchen& play, int times) {
  for (int i = 0; i < times; ++i) play.taps(room_to_grid({400.0 + 35 * i, 300.0 + i % 2 * 30})), play.frames(3);
}
// Nobody reads this array or those below. Building them before main() starts is what fills the
// gallery.
const ScreenOf<Kitchen> chicken[] = {
    at_the_counter<CHKN_barO>("food-chicken-raw", Gchickenbreaststarvar, 1, 1, [](auto&, auto&) {}),
    at_the_counter<CHKN_barO>("food-chicken-pounded", Gchickenbreaststarvar, 3, 3,
                              [](auto& play, auto&) { pounds(play, 4); }),
    at_the_counter<CHKN_barO>("food-chicken-spice", Gchickenbreaststarvar, 3, 3,
                              [](auto& play, auto&) {
                                play.frames(20);
                                play.adds(chicken_breast::seasoning);
                                // The last frames() before the end of a scene decides which moment
                                // the picture shows, here shortly after the spice was added.
                                play.frames(3);
                              }),
    at_the_counter<CHKN_barO>("food-chicken-done", Gchickenbreaststarvar, 3, 3,
                              [](auto& play, auto&) {
                                // Two blows more than in the picture of the pounded one, and then
                                // time to settle before the seasoning.
                                pounds(play, 6);
                                play.frames(20);
                                play.adds(chicken_breast::seasoning);
                                play.frames(13);
                              }),
};

const ScreenOf<Kitchen> wines[] = {
    at_the_counter<WINE_barO>("food-wine-choose", Gwinestarvar, 5, 5,
                              [](auto& play, auto&) {
                                // Four taps on the same spot. The next scene taps it only once
                                // before it turns to the cork.
                                for (int i = 0; i < 4; ++i) play.taps(room_to_grid({485, 368}));
                              }),
    at_the_counter<WINE_barO>("food-wine-pull", Gwinestarvar, 2, 2,
                              [](auto& play, auto&) {
                                // The first tap chooses a bottle, and the seven on the other spot
                                // pull at it.
                                play.taps(room_to_grid({485, 368}));
                                for (int i = 0; i < 7; ++i) play.taps(room_to_grid({520, 98}));
                              }),
};

const ScreenOf<Kitchen> sodas[] = {
    at_the_counter<SODA_barO>("food-soda-open", Gsodastarvar, 1, 1, [](auto&, auto&) {}),
    at_the_counter<SODA_barO>("food-soda-ice", Gsodastarvar, 2, 14,
                              [](auto& play, auto&) {
                                play.adds(soda::grape, soda::cup, soda::cup);
                                // The cups need these frames before the ice is added. Two more
                                // then show the ice on its way.
                                play.frames(8);
                                play.adds(soda::ice);
                                play.frames(2);
                              }),
    at_the_counter<SODA_barO>("food-soda-blast", Gsodastarvar, 2, 14,
                              [](auto& play, auto&) {
                                play.adds(soda::diet, soda::cup, soda::cup, soda::cup);
                                play.frames(8);
                                play.adds(soda::blast);
                                play.frames(2);
                              }),
    at_the_counter<SODA_barO>("food-soda-poured", Gsodastarvar, 1, 8,
                              [](auto& play, auto&) {
                                play.adds(soda::grape, soda::cup);
                                // Longer than in the two scenes before, so that the cup is ready
                                // when ice and pouring follow one another without a frame between
                                // them.
                                play.frames(20);
                                play.adds(soda::ice, soda::pour);
                                play.frames(6);
                              }),
};

// Reads one letter for each cut, h for the head, s for the scales and t for the tail, and cuts in
// the order of the string. Other letters do nothing. The swipes are 120 or 140 long, well beyond
// the 51 that the fish tests show to be enough.
void cuts_off(Kitchen& play, const char* pieces) {
  for (; *pieces; ++pieces) {
    if (*pieces == 'h') play.swipes({390, 170}, {390, 290});
    if (*pieces == 's') play.swipes({640, 290}, {500, 290});
    if (*pieces == 't') play.swipes({740, 170}, {740, 290});
  }
}
const ScreenOf<Kitchen> fishes[] = {
    at_the_counter<FISH_barO>("food-fish-grey", Gfishstarvar, 1, 1, [](auto&, auto&) {}),
    at_the_counter<FISH_barO>("food-fish-long", Gfishstarvar, 2, 2, [](auto& play, auto&) { cuts_off(play, "h"); }),
    at_the_counter<FISH_barO>("food-fish-scales", Gfishstarvar, 4, 5, [](auto& play, auto&) { cuts_off(play, "s"); }),
    at_the_counter<FISH_barO>("food-fish-tail", Gfishstarvar, 4, 5, [](auto& play, auto&) { cuts_off(play, "t"); }),
    at_the_counter<FISH_barO>("food-fish-done", Gfishstarvar, 3, 3,
                              [](auto& play, auto&) {
                                // All three cuts come first, since a fish takes seasoning and
                                // lemon only when it is filleted.
                                cuts_off(play, "hst");
                                play.frames(25);
                                play.adds(fish::seasoning, fish::lemon);
                                play.frames(15);
                              }),
};

// Turns to the page with the vegetables. Chicken and bowtie are on the first page, so the picture
// of the pot does without it.
const Point next_page{940, 573};
const ScreenOf<Kitchen> soups[] = {
    at_the_counter<SOUP_barO>("food-soup-pot", Gsoupstarvar, 3, 6,
                              [](auto& play, auto&) {
                                play.adds(soup::chicken, soup::bowtie);
                                play.frames(4);
                              }),
    at_the_counter<SOUP_barO>("food-soup-board", Gsoupstarvar, 3, 2,
                              [](auto& play, auto&) {
                                play.taps(next_page);
                                play.adds(soup::carrots);
                                play.frames(25);
                              }),
    at_the_counter<SOUP_barO>("food-soup-chop", Gsoupstarvar, 5, 2,
                              [](auto& play, auto&) {
                                play.taps(next_page);
                                play.adds(soup::tomatoes);
                                // The same swipe cuts the tomatoes here and the celery below. The
                                // pictures differ in the frames that follow, 1 here and 3 there,
                                // and so in how far the cut has come.
                                play.swipes({500, 100}, {500, 180}, 2);
                                play.frames(1);
                              }),
    at_the_counter<SOUP_barO>("food-soup-slice", Gsoupstarvar, 5, 2,
                              [](auto& play, auto&) {
                                play.taps(next_page);
                                play.adds(soup::celery);
                                play.swipes({500, 100}, {500, 180}, 2);
                                play.frames(3);
                              }),
};

// Sends an order off without preparing it, which is enough for a picture of the cooking.
template <class T>
void cooks_for(Kitchen& play, int prep_station, double ticks) {
  auto& order = play.arrives<T>({}, prep_station);
  play.types_row_of(order);
  play.types(Key::enter);
  play.frames(30);
  // Set after the 30 frames, which would otherwise have used up part of it. The orders sent off
  // before this one have gone on cooking meanwhile.
  order.Lcookingvar = ticks;
}
const ScreenOf<Kitchen> on_the_fire{"food-cooking", [](Kitchen& play) {
                                      opens_the_restaurant(play);
                                      Gfishstarvar = 4;
                                      Gsoupstarvar = 5;
                                      // Fills the stations 1 to 7, the longest cooking first. Each
                                      // further call plays at least 30 frames, so the first order
                                      // has cooked through six more calls when the picture is
                                      // taken and no longer stands at 40. Another order of calls
                                      // would give another picture.
                                      cooks_for<CHKN_barO>(play, 3, 40);
                                      cooks_for<SOUP_barO>(play, 7, 36);
                                      cooks_for<SOUP_barO>(play, 6, 24);
                                      cooks_for<FISH_barO>(play, 5, 12);
                                      cooks_for<CHKN_barO>(play, 2, 7);
                                      cooks_for<FISH_barO>(play, 4, 3);
                                      cooks_for<CHKN_barO>(play, 1, 3);
                                    }};
}  // namespace
