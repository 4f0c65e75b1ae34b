// The dishes that are built up from the buttons of the panel: as they are opened, and when all of the ticket is on
// them.
#include "cook.h"
#include "restaurant_scenes.h"
#include "steps.h"

namespace {
// The sequence matters, as dish() compares with >=: from opened on, a dish that cooks first has
// its cooking behind it.
enum Moment { raw, ready_to_cook, opened, made };

// Brings an order to the wanted moment and leaves it there for the picture. For pasta, raw is the
// pot as it is opened, ready_to_cook has the ticket's things in the pot, opened is the cooked
// pasta without toppings, and made has them on it. The lambda copies its arguments, since it runs
// long after dish() has returned.
ScreenOf<Kitchen> dish(const char* name, Moment moment, int number, int stars, int recipe) {
  return {name, [=](Kitchen& play) {
            has_two_customers(play);
            Order& order = orders(play, number, stars, recipe, 2);
            Cook cook{play};
            play.opens(order);
            if (moment >= opened && order.has_more_tasks()) {  // it cooks before
              // If the order is still open, something has to go into the pan or pot before it
              // cooks. If it has closed, opening it was enough to start the cooking.
              if (order.is_open()) cook.follows_ticket(order);
              play.until([&] { return order.is_done(); });
              play.frames(20);
              // It closed when the cooking began, so it is opened a second time for the tasks that
              // are left.
              play.opens(order);
            }
            // The same call serves both moments: before the cooking it fills the pan or pot, after
            // it the plate.
            if (moment == ready_to_cook || moment == made) cook.makes(order);
            // An untouched dish is watched for longer, the others only for the few frames after
            // the last step.
            play.frames(moment == raw ? 60 : 4);
          }};
}

const ScreenOf<Kitchen> dishes[] = {
    dish("dish-pizza-opened", opened, food::pizza, 1, 8),
    dish("dish-pizza", made, food::pizza, 1, 8),
    dish("dish-pizza-pesto", made, food::pizza, 5, 29),
    dish("dish-pizza-hawaii", made, food::pizza, 3, 18),
    dish("dish-potato-opened", opened, food::baked_potato, 2, 1),
    dish("dish-potato", made, food::baked_potato, 4, 23),
    dish("dish-potato-queso", made, food::baked_potato, 4, 24),
    dish("dish-potato-broccoli", made, food::baked_potato, 3, 15),
    dish("dish-steak-opened", opened, food::steak, 1, 1),
    dish("dish-steak", made, food::steak, 5, 10),
    dish("dish-nachos-grill", ready_to_cook, food::nachos, 4, 32),
    dish("dish-nachos-opened", opened, food::nachos, 1, 10),
    dish("dish-nachos", made, food::nachos, 1, 3),
    dish("dish-nachos-loaded", made, food::nachos, 4, 32),
    dish("dish-nachos-beans", made, food::nachos, 2, 16),
    dish("dish-pasta-water", raw, food::pasta, 1, 1),
    dish("dish-pasta-pot", ready_to_cook, food::pasta, 1, 1),
    dish("dish-pasta-opened", opened, food::pasta, 1, 1),
    dish("dish-pasta", made, food::pasta, 1, 11),
    dish("dish-pasta-pesto", made, food::pasta, 4, 24),
    dish("dish-pasta-dry", made, food::pasta, 3, 21),
    dish("dish-ice-cream-opened", opened, food::ice_cream, 1, 3),
    dish("dish-ice-cream", made, food::ice_cream, 3, 18),
    dish("dish-ice-cream-dream", made, food::ice_cream, 3, 13),
    dish("dish-ice-cream-cherry", made, food::ice_cream, 1, 5),
    dish("dish-lasagna-opened", opened, food::lasagna, 1, 1),
    dish("dish-lasagna", made, food::lasagna, 1, 1),
    dish("dish-lasagna-stuffed", made, food::lasagna, 4, 4),
};

// Who cooks by key sees a burst of light for what the ticket names.
const ScreenOf<Kitchen> praise{"dish-nachos-praise", [](Kitchen& play) {
                                 has_two_customers(play);
                                 play.opens(orders(play, food::nachos, 1, 6, 2));
                                 // These have to be keys, because the burst doesn't come for an
                                 // item that is added by its button.
                                 play.types('U');
                                 play.types('Q');
                               }};

// All that cooks on the bars of the orders, so many frames after it was put there.
ScreenOf<Kitchen> bars(const char* name, int frames) {
  return {name, [=](Kitchen& play) {
            opens_the_restaurant(play);
            constexpr int cooked[] = {food::pizza,  food::baked_potato, food::steak,
                                      food::nachos, food::pasta,        food::lasagna};
            // Each food gets a row of its own, 1 to 6, and is set to cook before the next one
            // arrives. The frames are counted from the last of them.
            for (int i = 0; i < 6; ++i) {
              Order& order = orders(play, cooked[i], 1, 1, i + 1);
              play.opens(order);
              if (order.is_open()) Cook{play}.follows_ticket(order);
            }
            play.frames(frames);
          }};
}
// By the spans in dishes_test.cpp pizza is done from frame 240 to 629, pasta from 320 to 969 and
// steak from 520 to 831. So at 330 most are done while the steak may still need time, and at 1200
// all six are past their end.
const ScreenOf<Kitchen> cooking = bars("dish-bars-cooking", 10), cooked = bars("dish-bars-done", 330),
                        burnt = bars("dish-bars-burnt", 1200);
}  // namespace
