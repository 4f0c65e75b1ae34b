// The way between the two views of the management room: the menu itself and the lists of the Extra Events.
#include "core/fade.h"
#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/restaurant_look.h"
#include "engine/canvas.h"
#include "menu/events.h"
#include "menu/themainmenuO.h"

namespace {

// Of the views, by Gspecialeventvar
struct View {
  double page;
  Background counter, interior, outside;
};
constexpr View views[] = {
    {menu_page::extra_events},
    {menu_page::catering, countercaterB, interiorcaterB},
    {menu_page::deza_vari, counterstudioB, interiorstudioB, establishstudioB},
    {menu_page::festivals, counterfestivalB, interiorfestivalB, establishfestivalB},
};
const View& view() { return views[int(Gspecialeventvar)]; }

void open_page() {
  choose_events_picture();
  Gwhichmenuvar = view().page;
}

void show_view() {
  stage.show_view(is_extra_event());
  if (is_extra_event()) {
    GScounterimage = view().counter.number;
    GSrestaurantimage = view().interior.number;
    if (view().outside != Background()) GSestablishimage = view().outside.number;
  } else {
    apply_restaurant_look();
    if (GTfanfarevar == 1) Gwhichmenuvar = menu_page::checklist;
  }
  every<themainmenuO>([](auto& menu) { menu.LTnomoreclickvar = 0; });
  flush_pictures();
}

constexpr Cue cues[] = {{21, open_page}, {25, show_view}, {42, [] {}}};

struct loadingspecialeventsO : Fade {
  loadingspecialeventsO() : Fade(cues, 21) {}

  void created() override {
    Fade::created();
    const bool menu_music_goes_on = Gspecialeventvar == 1 || Gwhichmenuvar == menu_page::catering;
    if (!menu_music_goes_on) music(&themusicboxO::play_management);
    destroy_every("GFXpartystreamersO");
  }
};
const Known<loadingspecialeventsO> known{"loadingspecialeventsO"};

}  // namespace
