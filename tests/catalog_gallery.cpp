// The foods of the management room: the shop in its views and orders, upgrades, the active menu and the Daily Buzz.
#include "core/foods.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/records.h"
#include "gallery.h"
#include "manager.h"

namespace {
// A restaurant with one star that serves four foods and owns many more.
struct Restaurant : Manager {
  // The values are in place before opens() brings the hub in, so the page finds a finished
  // restaurant instead of one that changes while it is shown.
  Restaurant() {
    Grestaurantstarvar = 1;
    GDdaystarvar = 14;
    GDdaytotalvar = 33;
    Gmoneyvar = 5120;
    Gbuzzvar = 48;
    Gmysteryticketsvar = 4;
    Gdailyspecialvar = 2;
    progress::more_menu_slots = 2;
    GEQdeepfryervar = 1;
    today::perfect_orders = 6;
    today::bad_orders = 1;
    // An ownership of 0 means that the food is owned. Numbers up to 8 and the 18 are set here,
    // which covers the four foods put on the menu below.
    for (const Food& food : foods)
      if (food.number < 9 || food.number == 18) food.ownership = 0;
    Gburgerstarvar = 3;
    Gbeerstarvar = Gfriesstarvar = 2;
    G_MR_7friesvar = 2;
    // The slots count from 1 and the array from 0, so slot 1 gets 18 and slot 4 gets 5.
    const int menu[] = {18, 4, 8, 5};
    for (int slot = 1; slot <= 4; ++slot) GT_AMslot(slot) = menu[slot - 1];
  }
  // Starts from the hub in each picture and gives the page 60 frames to come in before anything
  // else is tapped.
  void opens(Sprite tile) {
    arrives(menu_page::hub);
    taps(tile);
    frames(60);
  }
};
using RestaurantScreen = ScreenOf<Restaurant>;

// Three buttons in one row, 40 apart.
constexpr Point detractors{912, 17}, boosters{952, 17}, prices{992, 17};

const RestaurantScreen shop{"catalog-buy-foods", [](auto& play) { play.opens(AMviewbuyfoodS); }};
const RestaurantScreen shop_prices{"catalog-buy-foods-prices", [](auto& play) {
                                     play.opens(AMviewbuyfoodS);
                                     play.taps(prices);
                                     play.frames();
                                   }};
const RestaurantScreen shop_properties{"catalog-buy-foods-properties", [](auto& play) {
                                         play.opens(AMviewbuyfoodS);
                                         // Both buttons are tapped before the frame runs, so the
                                         // picture shows the two of them switched together.
                                         play.taps(boosters);
                                         play.taps(detractors);
                                         play.frames();
                                       }};
const RestaurantScreen by_price{"catalog-buy-foods-by-price", [](auto& play) {
                                  play.opens(AMviewbuyfoodS);
                                  // This is the middle of the box from 900, 514 to 930, 544 that
                                  // the test of the food grid taps for its order.
                                  play.taps(Point{915, 529});
                                  play.frames(60);
                                }};
const RestaurantScreen by_equipment{"catalog-buy-foods-by-equipment", [](auto& play) {
                                      play.opens(AMviewbuyfoodS);
                                      play.taps(Point{960, 529});
                                      play.frames(60);
                                    }};
const RestaurantScreen specialty{"catalog-specialty-foods", [](auto& play) {
                                   play.opens(AMviewbuyfoodS);
                                   play.taps("Specialty Foods");
                                   play.frames(60);
                                 }};
const RestaurantScreen card{"catalog-food-card", [](auto& play) {
                              play.opens(AMviewbuyfoodS);
                              // The card gets 30 frames to open. Only then does the pointer move,
                              // without a press, and two more frames let the card react to it.
                              play.taps(Point{650, 452});
                              play.frames(30);
                              play.drags({50, 165});
                              play.frames(2);
                            }};
const RestaurantScreen upgrades{"catalog-upgrades", [](auto& play) { play.opens(AMupgradefoodS); }};
const RestaurantScreen active_menu{"catalog-active-menu", [](auto& play) { play.opens(AMactivemenuS); }};
const RestaurantScreen dragging{"catalog-active-menu-dragging", [](auto& play) {
                                  play.opens(AMactivemenuS);
                                  // The finger presses and moves but is never released, so the
                                  // food still hangs on it when the picture is taken.
                                  play.presses({560, 92});
                                  play.drags({120, 480});
                                  play.frames(2);
                                }};
const RestaurantScreen buzz{"catalog-daily-buzz", [](auto& play) {
                              play.opens(AMdailybuzzS);
                              // No press comes before this, so the pointer only rests on the strip
                              // and nothing is tapped.
                              play.drags({415, 262});
                              play.frames(2);
                            }};
}  // namespace
