// What covers the management room: the confetti of a promotion, the art gallery, the way to the Extra Events.
#include "core/menu_pages.h"
#include "core/rooms.h"
#include "core/values/restaurant.h"
#include "gallery.h"
#include "menu/art_gallery.h"

namespace {
const Screen confetti{"menu-confetti", [](Play& play) {
                        play.enter(mainmenuR);
                        for (int i = 0; i < 40; ++i) {
                          create("GFXpartystreamersO", random(1280), -50);
                          play.frames(6);
                        }
                      }};
const Screen art{"menu-art-gallery", [](Play& play) {
                   play.enter(mainmenuR);
                   create<theartgalleryO>();
                 }};
const Screen fading{"menu-view-fade", [](Play& play) {
                      Gwhichmenuvar = menu_page::extra_events;
                      play.enter(mainmenuR);
                      Gspecialeventvar = 3;
                      create("loadingspecialeventsO");
                      play.frames(36);
                    }};
}  // namespace
