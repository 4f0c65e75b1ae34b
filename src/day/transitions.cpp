/*
 * Carries the game between the restaurant and the management room by two fades. Each has a table
 * of cues, functions that run at set moments of the fade, and the change of room is one of them.
 * What the cues or the new room depend on, such as the menu page, is settled before, in created()
 * or by the caller.
 */
#include "day/transitions.h"

#include "core/foods.h"
#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "core/saving.h"
#include "core/values/day.h"
#include "core/values/menu.h"
#include "core/ways.h"
#include "day/backdrop.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"

namespace {

const Known<loadingfoodspritesO> into_restaurant{"loadingfoodspritesO"};
const Known<unloadingbacktomainO> back_to_management{"unloadingbacktomainO"};

bool leads_to_hub() {
  using namespace menu_page;
  for (double other : {buy_foods, menu_page::checklist, tutorials, slides_after_tutorial})
    if (Gwhichmenuvar == other) return false;
  return !is_event_list();
}

void choose_stations() {
  if (!is_extra_event()) find_stations_of_active_menu();
}

void enter_restaurant() { go_to(restaurantR); }

void set_up_day() {
  flush_pictures();
  if (is_tutorial()) put_up_training_kitchen();
  if (is_festival()) light_torches();
}

void draw_the_days_music() {
  if (!is_working_day()) return;
  music(&themusicboxO::draw_the_days_tracks);
}

void begin_day() { is_extra_event() ? begin_event_day() : void(create<theworkdayO>()); }

// The stations are found before the room changes, set_up_day needs the new room, and the
// controller comes last, when everything it works with is there.
constexpr Cue into_restaurant_cues[] = {
    {25, choose_stations}, {30, enter_restaurant}, {40, set_up_day}, {55, draw_the_days_music}, {70, begin_day},
};

void save_or_load() {
  // With neither, this way reads and writes nothing, and the value only moves on to load.
  if (GTsaveorloadvar == SaveOrLoad::neither) GTsaveorloadvar = SaveOrLoad::load;
  else create<savingthegameO>();
}

void choose_look() {
  find_stations_of_active_menu();
  if (GTfanfarevar == Fanfare::new_star) apply_restaurant_look();
}

void enter_management() {
  go_to(mainmenuR);
  if (Gwhichmenuvar == menu_page::slides_after_tutorial) put_up_first_restaurant();
}

void show_view() {
  stage.show_view(is_extra_event() ? 1 : 0);
  flush_pictures();
}

void end_day() {
  GTdayfinishedvar = DayState::open;
  Gfoodbeingpreppedvar = 0;
  free_prep_stations();
  // Back to 9:00 AM: GDampmvar is 1 in the morning and 2 in the evening.
  GDhourvar = 9;
  GDminutevar = 0;
  GDampmvar = 1;
}

void reach_management() {
  end_day();
  show_management();
}

// The save at 10 must stay ahead of reach_management at 70, where end_day puts the clock and the
// state of the day back.
constexpr Cue back_to_management_cues[] = {
    {10, save_or_load}, {20, choose_look}, {35, enter_management}, {37, show_view}, {70, reach_management},
};

}  // namespace

void go_to_restaurant() { create<loadingfoodspritesO>(); }
void go_to_management(double save_or_load) {
  // Stored before the fade exists, because its first cue reads it.
  GTsaveorloadvar = save_or_load;
  create<unloadingbacktomainO>();
}

loadingfoodspritesO::loadingfoodspritesO() : Fade(into_restaurant_cues) {}

void loadingfoodspritesO::created() {
  // The count includes the new instance, so a second one finds 2 and goes before its fade has
  // begun.
  if (count<loadingfoodspritesO>() > 1) return destroy();
  Fade::created();
  if (Gloadoncevar == 1) apply_restaurant_look();
  Gloadoncevar = 0;
}

unloadingbacktomainO::unloadingbacktomainO() : Fade(back_to_management_cues) {}

void unloadingbacktomainO::created() {
  Fade::created();
  // A value other than 0 keeps the music as it is for this one way, and is then cleared.
  if (GTmm30playvar == 0) music(&themusicboxO::play_management);
  GTmm30playvar = 0;
  if (leads_to_hub()) Gwhichmenuvar = menu_page::on_the_way;
  // Comes after the line above because it must win: the practice of chores returns to the
  // tutorials even where on_the_way was just set.
  if (GTfooddisplayvar == food::the_chores && !is_event_list()) Gwhichmenuvar = menu_page::tutorials;
}
