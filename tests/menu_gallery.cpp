// The pages of the management room.
#include "core/career.h"
#include "core/rooms.h"
#include "gallery.h"
#include "menu/pages.h"

namespace {
void shows(Play& play, double page) {
  Gwhichmenuvar = page;
  play.enter(mainmenuR);
  play.frames(61);
}
const Screen hub{"menu-hub", [](Play& play) { shows(play, menu_page::hub); }};
const Screen buy_foods{"menu-buy-foods", [](Play& play) { shows(play, menu_page::buy_foods); }};
const Screen options{"menu-options", [](Play& play) { shows(play, menu_page::options); }};
}  // namespace
