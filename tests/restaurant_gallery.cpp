// The restaurant around the orders: sky, weather, banners, torches and the pause menu.
#include "core/career.h"
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "day/backdrop.h"
#include "day/banners.h"
#include "engine/canvas.h"
#include "gallery.h"

namespace {

void open_restaurant(Play& play, double star = 0) {
  Grestaurantstarvar = star;
  apply_restaurant_look();
  play.enter(restaurantR);
}

// The clock turns to an hour; the sky changes, and some of the change has passed.
void sky_changes(Play& play, int hour, int change, int frames = 1000) {
  GDhourvar = hour;
  oldest<backgroundchangeO>()->alarm[change] = 1;
  play.frames(frames);
}

const Screen morning{"sky-morning", [](Play& play) {
                       open_restaurant(play);
                       play.frames(40);
                     }};
const Screen afternoon{"sky-afternoon", [](Play& play) {
                         open_restaurant(play, 1);
                         sky_changes(play, 10, 0);
                         GDhourvar = 12;
                         GDminutevar = 50;
                         play.frames(700);
                       }};
const Screen turning{"sky-turning-to-dusk", [](Play& play) {
                       open_restaurant(play, 2);
                       sky_changes(play, 3, 2, 450);
                     }};
const Screen dusk{"sky-dusk", [](Play& play) {
                    open_restaurant(play, 2);
                    GDhourvar = 12;
                    GDminutevar = 50;
                    play.frames(2400);
                    GDminutevar = 0;
                    sky_changes(play, 4, 2);
                  }};
const Screen night{"sky-night", [](Play& play) {
                     open_restaurant(play, 4);
                     GDhourvar = 12;
                     GDminutevar = 50;
                     play.frames(2400);
                     GDminutevar = 0;
                     sky_changes(play, 4, 2);
                     sky_changes(play, 8, 4);
                   }};
const Screen rain{"sky-rain", [](Play& play) {
                    open_restaurant(play, 3);
                    GDrainvar = 1;
                    sky_changes(play, 10, 1);
                    GTrainsizevar = Rain::heavy;
                    oldest<backgroundchangeO>()->alarm[7] = 1;
                    play.frames(60);
                  }};
const Screen thunder{"sky-thunder", [](Play& play) {
                       open_restaurant(play);
                       oldest<backgroundchangeO>()->Lthunderalphavar = 1.1;
                       play.frames(30);
                     }};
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
                        play.frames(60);
                      }};

void pause(Play& play, double mode) {
  Gspecialeventvar = mode;
  Gtryoutorpracticevar = -1;
  GTokpausevar = 1;
  GTdayfinishedvar = mode > 0 ? 1 : 0;
  open_restaurant(play, 1);
  play.types(Key::back);
}
const Screen paused{"pause", [](Play& play) { pause(play, 0); }};
const Screen sure{"pause-sure", [](Play& play) {
                    GOPmusicvar = 0;
                    pause(play, 0);
                    play.taps(room_to_grid({632, 390}));
                  }};
const Screen skipping{"pause-tutorial", [](Play& play) {
                        pause(play, -1);
                        play.taps(room_to_grid({632, 390}));
                      }};

void show_banner(Play& play, double words, int frames) {
  open_restaurant(play, 2);
  GTwordsvar = words;
  create<GFXflashingwordsO>();
  play.frames(frames);
}
const Screen opening{"banner-open", [](Play& play) { show_banner(play, Banner::open, 12); }};
const Screen rush{"banner-rush-hour", [](Play& play) { show_banner(play, Banner::rush_hour, 50); }};
const Screen over{"banner-rush-over", [](Play& play) { show_banner(play, Banner::rush_over, 8); }};
const Screen closing{"banner-closed", [](Play& play) { show_banner(play, Banner::closed, 80); }};

const Screen visitors{"visitors", [](Play& play) {
                        open_restaurant(play, 3);
                        create("ROB_therobberO");
                        play.frames(30);
                        create("INS_theinspectorO");
                        play.frames(12);
                      }};
void show_host(Play& play, double mode, double practice, double vip = 0) {
  Gspecialeventvar = mode;
  Gtryoutorpracticevar = practice;
  open_restaurant(play, 3);
  GEMemailex1var = vip;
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
