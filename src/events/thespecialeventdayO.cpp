#include "events/thespecialeventdayO.h"

#include <numeric>

#include "core/foods.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/ways.h"
#include "day/banners.h"
#include "day/visitors.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "events/panel.h"
#include "stations/station.h"

namespace {
const Known<thespecialeventdayO> known{"thespecialeventdayO"};
}

void begin_event_day() { create<thespecialeventdayO>(); }

const thespecialeventdayO::Script thespecialeventdayO::scripts[] = {
    {30, 10, &thespecialeventdayO::invite_guest, &thespecialeventdayO::party_is_over, &thespecialeventdayO::draw_party},
    {5, 15, &thespecialeventdayO::serve_wave, &thespecialeventdayO::waves_are_over, &thespecialeventdayO::draw_waves},
    {30, 10, &thespecialeventdayO::demand_recipe, &thespecialeventdayO::recipes_are_over,
     &thespecialeventdayO::draw_recipes},
};

void thespecialeventdayO::created() {
  Day::created();
  prepare();
  GTmm30playvar = 1;
}

void thespecialeventdayO::prepare() {
  GTBDgoodcustomervar = GTBDbadcustomervar = 0;
  LTloseorwinvar = 0;
  LTminutevar = event.clock / 60;
  LTsecondvar = event.clock % 60;
  Lwavevar = Lwavestepvar = 1;
  LHFrecipecountvar = std::accumulate(event.recipes.begin(), event.recipes.end(), 0);
  LTalarmtimevar = event.interval;
  Gcustomerwaitvar = event.patience;
  for (int number : event.foods) {
    const Food& food = *find_food(number);
    if (is_catering()) food.star_level = 1;
    if (is_festival()) food.star_level = food.highest_level();
  }
}

void thespecialeventdayO::begin() {
  alarm[0] = alarm[2] = alarm[6] = 90;
  alarm[11] = 1;
  GTdayfinishedvar = EventState::running;
}

void thespecialeventdayO::alarm11() {
  GTwordsvar = Banner::open;
  create<GFXflashingwordsO>();
  if (family.host && !exists<TST_thetasterO>()) create<TST_thetasterO>();
}

void thespecialeventdayO::alarm6() {
  GTokpausevar = 1;
  music(&themusicboxO::play_event);
}

void thespecialeventdayO::alarm0() {
  alarm[0] = script().retry;
  if (takes_turn(script().hold)) (this->*script().bring_order)();
}

void thespecialeventdayO::alarm2() {
  const bool is_lost = GTBDbadcustomervar > family.most_bad;
  if (is_lost) LTminutevar = LTsecondvar = 0;
  if (is_lost || (this->*script().is_over)()) alarm[3] = 1;
  else alarm[2] = 30;
}

void thespecialeventdayO::alarm3() {
  every_station([](Station& one) { one.destroy(); });
  free_prep_stations();
  stop_all_sounds();
  GTdepthtempvar = 100;
  judge();
  GTdayfinishedvar = EventState::result;
}

void thespecialeventdayO::judge() {
  const bool is_lost = GTBDbadcustomervar > family.most_bad, is_won = !is_lost && GTBDgoodcustomervar >= event.goal;
  LTloseorwinvar = is_won - is_lost;
  music(is_won ? &themusicboxO::win_event : &themusicboxO::lose_event);
  if (!is_won) return;
  GTprizemoneyvar += event.money + family.plate * GTBDgoodcustomervar;
  GTprizeticketsvar += event.tickets;
  ++family.wins;
}

void thespecialeventdayO::pressed_anywhere(const Touch& touch) {
  if (touch.finger != Finger::left || GTdayfinishedvar == EventState::running || LTnomoreclickvar != 0) return;
  const bool is_won = LTloseorwinvar == 1;
  if (is_won && EventPanel::continue_button.holds(touch.room)) return leave(true);
  if (is_won) return;
  if (EventPanel::back_button.holds(touch.room)) return leave(false);
  if (!EventPanel::begin_button.holds(touch.room)) return;
  if (GTdayfinishedvar == EventState::result) prepare();
  else GTmm30playvar = 0;
  begin();
}

// A restaurant with six stars may play them all again.
void thespecialeventdayO::leave(bool won) {
  if (won && Grestaurantstarvar < 6) family.record(family.number_of(event)) = EventRecord::won;
  leave_event();
  LTnomoreclickvar = 1;
  GTsaveorloadvar = 2;
  go_to_management();
}
