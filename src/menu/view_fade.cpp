// The way between the two views of the management room: the menu itself and the lists of the Extra Events.
#include "core/confetti.h"
#include "core/fade.h"
#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/restaurant_look.h"
#include "engine/canvas.h"
#include "menu/events.h"
#include "menu/themainmenuO.h"

namespace {

// Without an event family the list of the Extra Events is opened.
void open_page() { Gwhichmenuvar = event_family() ? event_family()->page : menu_page::extra_events; }

void show_view() {
  stage.show_view(is_extra_event());
  if (const EventFamily* family = event_family()) {
    GScounterimage = family->counter.number;
    GSrestaurantimage = family->interior.number;
    // A family without an outside of its own keeps the present one.
    if (family->outside != Background()) GSestablishimage = family->outside.number;
  } else {
    apply_restaurant_look();
    // Replaces the page that open_page has chosen, and so relies on running after it.
    if (GTfanfarevar == Fanfare::new_star) Gwhichmenuvar = menu_page::checklist;
  }
  // Lifts the lock that change_view has set.
  every<themainmenuO>([](auto& menu) { menu.LTnomoreclickvar = 0; });
  flush_pictures();
}

constexpr Cue cues[] = {{21, open_page}, {25, show_view}, {42, [] {}}};

struct loadingspecialeventsO : Fade {
  loadingspecialeventsO() : Fade(cues, 21) {}

  void created() override {
    Fade::created();
    // Gwhichmenuvar is still the page being left here, since open_page comes later. Thus the music
    // also goes on when the way leads out of catering.
    const bool menu_music_goes_on = is_catering() || Gwhichmenuvar == menu_page::catering;
    if (!menu_music_goes_on) music(&themusicboxO::play_management);
    sweep_up_confetti();
  }
};
const Known<loadingspecialeventsO> known{"loadingspecialeventsO"};
}  // namespace

void change_view(themainmenuO& menu, double mode) {
  // Not 1, which would make move_money settle everything at once as for a departure.
  menu.LTnomoreclickvar = -1;
  Gspecialeventvar = mode;
  create<loadingspecialeventsO>();
}
