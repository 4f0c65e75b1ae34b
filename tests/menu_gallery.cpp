// The pages of the management room, as they look in a career of each star.
#include "core/career.h"
#include "core/foods.h"
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "gallery.h"
#include "menu/pages.h"

namespace {
// A career as it may stand after some days at this star.
void live(double star) {
  Grestaurantstarvar = star;
  Gmoneyvar = 850 + 1240 * star, Gbuzzvar = 32 + 8 * star, Gmysteryticketsvar = 3 * star;
  GDdaystarvar = 12, GDdaytotalvar = 12 + 20 * star;
  GEQgrillvar = GEQdeepfryervar = 1, GEQtipjarvar = 1;
  GSCcatering1var = star > 0 ? 1 : -1;
  GCLchecklist2var = star, GCLchecklist5var = star, GCLchecklist8var = 4 * star, GCLchecklist10var = 1;
  for (int food : {2, 3, 4, 7, 11, 18, 8, 1, 5}) {
    find_food(food)->ownership = 0;
    find_food(food)->star_level = std::min<double>(1 + star, find_food(food)->highest_level());
  }
  GT_AMslot1var = 18, GT_AMslot2var = 11, GT_AMslot3var = 4, GT_AMslot4var = 7;
  GAMactivemenuitemsvar = 4;
  GTshowboostervar = GTshowdetractvar = 0;
  GT_GEXextra3var = 7, GT_GEXextra5var = 2;
  apply_restaurant_look();
}

using Prepare = void (*)();
void nothing_else() {}

void shows(const char* name, double page, double star = 1, Prepare prepare = nothing_else) {
  gallery().push_back({name, [=] {
                         Play play;
                         live(star);
                         Gwhichmenuvar = page;
                         prepare();
                         play.enter(mainmenuR);
                         play.frames(61);
                         prepare();
                         play.frames(12);
                         play.looks(name);
                       }});
}

template <int number>
void card() {
  GTfooddisplayvar = number;
}
template <int number>
void levels() {
  GTfooddisplayvar = number, GTtextorstarviewvar = 1;
}

template <int page>
void equipment() {
  Gequippagevar = page;
}

template <int mode>
void events() {
  Gspecialeventvar = mode;
  GSestablishimage = mode == 2 ? establishstudioB.number : establishfestivalB.number;
  GSrestaurantimage = interiorcaterB.number, GScounterimage = countercaterB.number;
  stage.show_view(1);
  for (int event = 1; event <= 7; ++event) {
    GSCcatering(event) = GSCironcook(event) = event < 3;
    GSChungryfest(event) = event == 1 ? 1 : event < 4 ? 0.5 : 0;
  }
}

void promotion() { GTfanfarevar = 1; }

const Screen too_few_foods{"menu-hub-too-few-foods", [](Play& play) {
                             live(0);
                             GT_AMslot3var = GT_AMslot4var = 0;
                             Gwhichmenuvar = menu_page::hub;
                             play.enter(mainmenuR);
                             play.frames(61);
                             play.drags({77, 96});  // the start tile
                           }};

const bool added = [] {
  using namespace menu_page;
  shows("menu-hub", hub, 2);
  shows("menu-hub-first-day", hub, 0,
        [] { GDdaystarvar = 1, GSCcatering1var = -1, GT_AMslot3var = GT_AMslot4var = 0; });
  shows("menu-buy-foods", buy_foods);
  shows("menu-food-card", buy_foods, 1, card<18>);
  shows("menu-food-card-not-owned", buy_foods, 1, [] { GTfooddisplayvar = 15, GTBDdisplayvar = 2; });
  shows("menu-food-card-levels", buy_foods, 1, levels<19>);
  shows("menu-food-card-wine", buy_foods, 1, levels<16>);
  shows("menu-food-card-refused", buy_foods, 3, card<2>);
  shows("menu-upgrades", upgrades, 1);
  shows("menu-upgrade-card", upgrades, 1, card<18>);
  shows("menu-upgrade-card-levels", upgrades, 1, levels<7>);
  shows("menu-active-menu", active_menu, 2);
  shows("menu-equipment-1", menu_page::equipment, 0, equipment<1>);
  shows("menu-equipment-2", menu_page::equipment, 1, [] { Gequippagevar = 2, Gdailyspecialvar = 2; });
  shows("menu-equipment-3", menu_page::equipment, 2, equipment<3>);
  shows("menu-equipment-4", menu_page::equipment, 4, equipment<4>);
  shows("menu-daily-buzz", daily_buzz, 2, [] { GTBDdisplayvar = 11; });
  shows("menu-options", options);
  shows("menu-tutorials", tutorials);
  shows("menu-slides", slides);
  shows("menu-slides-last", slides_after_tutorial, 0, [] {
    if (auto* menu = oldest<themainmenuO>()) menu->Ltutorialpagevar = 8;
  });
  shows("menu-extra-events", extra_events, 2, [] { GTblankeepanelvar = 794; });
  shows("menu-catering", catering, 2, events<1>);
  shows("menu-deza-vari", deza_vari, 3, events<2>);
  shows("menu-festivals", festivals, 4, events<3>);
  shows("menu-festivals-tickets", festivals, 4, [] {
    events<3>();
    Gmysteryticketsvar = 7;
    if (auto* menu = oldest<themainmenuO>()) menu->LunlockHFvar = 1;
  });
  static const char* const checklists[] = {"menu-checklist-0", "menu-checklist-1", "menu-checklist-2",
                                           "menu-checklist-3", "menu-checklist-4", "menu-checklist-5",
                                           "menu-checklist-6"};
  for (int star = 0; star <= 6; ++star) shows(checklists[star], checklist, star);
  static const char* const letters[] = {"menu-new-star-1", "menu-new-star-2", "menu-new-star-3",
                                        "menu-new-star-4", "menu-new-star-5", "menu-new-star-6"};
  for (int star = 1; star <= 6; ++star) shows(letters[star - 1], checklist, star, promotion);
  return true;
}();
}  // namespace
