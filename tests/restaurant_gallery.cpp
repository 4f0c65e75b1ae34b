// The restaurant around the orders: sky, weather, banners, torches and the pause menu.
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "core/values/day.h"
#include "core/values/mail.h"
#include "core/values/options.h"
#include "core/values/restaurant.h"
#include "day/backdrop.h"
#include "day/banners.h"
#include "day/clock.h"
#include "day/quick_day.h"
#include "engine/canvas.h"
#include "gallery.h"

namespace {

// The star comes first, then the look that goes with it, then the room.
void open_restaurant(Play& play, double star = 0) {
  Grestaurantstarvar = star;
  apply_restaurant_look();
  play.enter(restaurantR);
}

// A real day, with guests whom nobody serves.
void play_until(Play& play, int time, double star, double rain = 0) {
  start(QuickDay{.menu = {food::corn_dog, food::pretzel, food::salad, food::burger}, .star = int(star)});
  GDrainvar = rain;
  // Waits for the very minute; after 12000 frames at most the scene goes on with whatever the
  // clock shows. The time counts 24 hours, so at(21) is nine in the evening.
  play.until([=] { return time_now() == time; }, 12000);
  play.frames(8);
}
const Screen morning{"sky-morning", [](Play& play) { play_until(play, at(9, 12), 0); }};
const Screen afternoon{"sky-afternoon", [](Play& play) { play_until(play, at(14, 10), 1); }};
const Screen turning{"sky-turning-to-dusk", [](Play& play) { play_until(play, at(15, 40), 2); }};
const Screen dusk{"sky-dusk", [](Play& play) { play_until(play, at(17, 30), 3); }};
const Screen night{"sky-night", [](Play& play) { play_until(play, at(21), 5); }};
// Rain is 1 here and in sky-rain; the two differ in the hour and the star level.
const Screen thunder{"sky-thunder", [](Play& play) { play_until(play, at(10, 1), 6, 1); }};
const Screen rain{"sky-rain", [](Play& play) { play_until(play, at(13, 10), 4, 1); }};
// No star level is used here: the two pictures are chosen directly, and both variables at -1 stand
// for the tutorial.
const Screen lesson{"sky-tutorial", [](Play& play) {
                      Gspecialeventvar = Gtryoutorpracticevar = -1;
                      GSrestaurantimage = 18;
                      GScounterimage = 17;
                      play.enter(restaurantR);
                      play.frames(5);
                    }};
const Screen catering{"sky-catering", [](Play& play) {
                        Gspecialeventvar = 1;
                        GSrestaurantimage = 13;
                        GScounterimage = 16;
                        play.enter(restaurantR);
                        play.frames(5);
                      }};
const Screen festival{"torches", [](Play& play) {
                        Gspecialeventvar = 3;
                        GSrestaurantimage = 22;
                        GScounterimage = 14;
                        play.enter(restaurantR);
                        create("GFXtorchcreatorO");
                        // Gives the creator time to set up its torches before the picture is
                        // taken.
                        play.frames(60);
                      }};

void pause(Play& play, double mode) {
  Gspecialeventvar = mode;
  Gtryoutorpracticevar = -1;
  GTokpausevar = 1;
  // A day or a lesson can be paused while this is 0, an extra event while it is 1; with the wrong
  // value the key below would not bring up the menu.
  GTdayfinishedvar = mode > 0 ? 1 : 0;
  open_restaurant(play, 1);
  play.types(Key::back);
}
const Screen paused{"pause", [](Play& play) { pause(play, 0); }};
// The right button of the pause menu asks whether the player is sure. Its place is given in the
// room and converted, as taps() counts on the grid.
const Screen sure{"pause-sure", [](Play& play) {
                    GOPmusicvar = 0;
                    pause(play, 0);
                    play.taps(room_to_grid({632, 390}));
                  }};
const Screen skipping{"pause-tutorial", [](Play& play) {
                        pause(play, -1);
                        play.taps(room_to_grid({632, 390}));
                      }};

// A banner lasts about a hundred frames, so the count must stay below that; the 80 of the closing
// one still catches it.
void show_banner(Play& play, double words, int frames) {
  open_restaurant(play, 2);
  raise_banner(words);
  play.frames(frames);
}
const Screen opening{"banner-open", [](Play& play) { show_banner(play, Banner::open, 12); }};
const Screen rush{"banner-rush-hour", [](Play& play) { show_banner(play, Banner::rush_hour, 50); }};
const Screen over{"banner-rush-over", [](Play& play) { show_banner(play, Banner::rush_over, 8); }};
const Screen closing{"banner-closed", [](Play& play) { show_banner(play, Banner::closed, 80); }};

const Screen visitors{"visitors", [](Play& play) {
                        open_restaurant(play, 3);
                        // The robber gets a start of 30 frames: in the picture he has been there
                        // for 42, the inspector for 12.
                        create("ROB_therobberO");
                        play.frames(30);
                        create("INS_theinspectorO");
                        play.frames(12);
                      }};
// Mode and practice decide who appears: -1 with -1 is the tutorial, -1 with 0 is practice, 2 and 3
// are extra events, and 0 is an ordinary day, where vip picks the guest.
void show_host(Play& play, double mode, double practice, double vip = 0) {
  Gspecialeventvar = mode;
  Gtryoutorpracticevar = practice;
  open_restaurant(play, 3);
  // These come after open_restaurant(), whose look for 3 stars would otherwise replace them.
  // Practice and an ordinary day keep that look.
  if (mode == 2) GSrestaurantimage = 20, GScounterimage = 15;
  if (mode == 3) GSrestaurantimage = 22, GScounterimage = 14;
  if (mode == -1 && practice == -1) GSrestaurantimage = 18, GScounterimage = 17;
  vip::who = vip;
  create("TST_thetasterO");
  play.frames(20);
}
const Screen chef{"visitor-chef", [](Play& play) { show_host(play, -1, -1); }};
const Screen taster{"visitor-taster", [](Play& play) { show_host(play, -1, 0); }};
const Screen actor{"visitor-vip-1", [](Play& play) { show_host(play, 0, 0, 0); }};
const Screen singer{"visitor-vip-2", [](Play& play) { show_host(play, 0, 0, 1); }};
const Screen judge{"visitor-judge", [](Play& play) { show_host(play, 2, 0); }};
const Screen ninja{"visitor-ninja", [](Play& play) { show_host(play, 3, 0); }};

}  // namespace
