/*
 * Leads an Extra Event from its briefing through the running day to the result. A press on a
 * button starts, repeats or leaves it; while it runs, alarm 0 lets the script bring orders and
 * alarm 2 looks once a second whether it has ended. The end goes through alarm 3, which judges and
 * pays. prepare() must come before begin(), since the alarms rely on its script and its cleared
 * counts.
 */
#include "events/thespecialeventdayO.h"

#include <algorithm>

#include "core/confetti.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/slots.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/ways.h"
#include "day/banners.h"
#include "day/visitors.h"
#include "engine/sound.h"

namespace {
constexpr int until_it_listens = 20;  // so that no tap on the last order leaves the event
constexpr int party_lasts = 180;
constexpr double before_the_paper = -70;
}  // namespace

void begin_event_day() { create<thespecialeventdayO>(); }

void thespecialeventdayO::created() {
  Day::created();
  prepare();
  GTmm30playvar = 1;
}

void thespecialeventdayO::step() {
  Day::step();
  // A new strike sets this to 1, after which it shrinks by 0.08 a frame and is gone in 13. The
  // comparison needs the old count, so strikes_ is updated afterwards.
  impact_ = GTBDbadcustomervar > strikes_ ? 1 : std::max(0.0, impact_ - 0.08);
  strikes_ = GTBDbadcustomervar;
  if (GTdayfinishedvar != EventState::result) return;
  ++result_age;
  if (LTloseorwinvar == 1) celebrate();
}

void thespecialeventdayO::celebrate() const {
  // step() has already raised the age, so 1 is the first frame of the result and the burst comes
  // once.
  if (result_age == 1)
    for (int piece = 0; piece < 30; ++piece) drop_confetti({random(1024), random(300)}, before_the_paper);
  if (result_age < party_lasts && result_age % 4 == 0) drop_confetti({random(1024), 0}, before_the_paper);
}

void thespecialeventdayO::prepare() {
  GTBDgoodcustomervar = GTBDbadcustomervar = 0;
  LTloseorwinvar = 0;
  result_age = 0;
  Gcustomerwaitvar = event.patience;
  script = is_catering()   ? EventScript::party(*this)
           : is_festival() ? EventScript::festival(*this)
                           : EventScript::challenge(*this);
}

void thespecialeventdayO::begin() {
  // Three seconds at 30 frames each; the banner comes first, after one frame.
  alarm[0] = alarm[2] = alarm[6] = 90;
  alarm[11] = 1;
  GTdayfinishedvar = EventState::running;
}

void thespecialeventdayO::alarm11() {
  raise_banner(Banner::open);
  if (family.host && !exists<TST_thetasterO>()) create<TST_thetasterO>();
}

void thespecialeventdayO::alarm6() {
  GTokpausevar = 1;
  music(&themusicboxO::play_event);
}

// Without a turn no order is brought, and the next try follows after the script's retry frames.
void thespecialeventdayO::alarm0() { alarm[0] = take_turn(script->hold) ? script->bring_order() : script->retry; }

void thespecialeventdayO::alarm2() {
  // The limit itself is still allowed: with 3, the fourth bad order loses.
  const bool is_lost = GTBDbadcustomervar > family.most_bad;
  if (is_lost || script->is_over()) {
    alarm[3] = 1;
    return;
  }
  script->pass_second();
  alarm[2] = 30;
}

void thespecialeventdayO::alarm3() {
  send_everybody_home();
  stop_all_sounds();
  GTdepthtempvar = 100;
  judge();
  GTdayfinishedvar = EventState::result;
}

// What was won is in the slot before anybody can leave. A restaurant with six stars may win it again.
void thespecialeventdayO::judge() {
  // Too many bad orders lose even if the goal was reached.
  const bool is_lost = GTBDbadcustomervar > family.most_bad, is_won = !is_lost && GTBDgoodcustomervar >= event.goal;
  LTloseorwinvar = is_won - is_lost;
  music(is_won ? &themusicboxO::win_event : &themusicboxO::lose_event);
  if (!is_won) return;
  GTprizemoneyvar += event.money + family.plate * GTBDgoodcustomervar;
  GTprizeticketsvar += event.tickets;
  ++family.wins;
  family.record(family.number_of(event)) = Grestaurantstarvar < 6 ? EventRecord::won : family.open;
  save_prizes();
}

bool thespecialeventdayO::listens() const {
  if (LTnomoreclickvar != 0) return false;
  // prepare() leaves the age at 0 and it grows only during the result, so presses are ignored
  // while the event runs.
  return GTdayfinishedvar == EventState::briefing || result_age >= until_it_listens;
}

void thespecialeventdayO::pressed_anywhere(const Touch& touch) {
  if (touch.finger != Finger::left || !listens()) return;
  const bool is_won = LTloseorwinvar == 1;
  if ((is_won ? EventPanel::continue_button : EventPanel::back_button).holds(touch.room)) return leave();
  if (is_won || !EventPanel::begin_button.holds(touch.room)) return;
  // Another try needs fresh counts and a new script; for the first, created() has seen to that.
  if (GTdayfinishedvar == EventState::result) prepare();
  else GTmm30playvar = 0;
  begin();
}

void thespecialeventdayO::leave() {
  leave_event();
  LTnomoreclickvar = 1;
  go_to_management(SaveOrLoad::load);
}
