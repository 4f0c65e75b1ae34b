/*
 * Plays one piece of music at a time, chosen by request. Requests reach the box as member
 * functions handed to music(). Most end in loop or play_once, which clear other sounds first and
 * start nothing while GOPmusicvar isn't 1; those for the title and the management room pass
 * through an alarm. The tracks of a day are drawn once and then picked by cue.
 */
#include "core/music_box.h"

#include <span>

#include "core/extra_events.h"
#include "core/mode.h"
#include "core/values/day.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "engine/sound.h"

namespace {
const Known<themusicboxO> known{"themusicboxO"};

constexpr Sound morning[] = {gameplay1MUS, gameplay2MUS, gameplay3MUS, gameplay4MUS};
constexpr Sound afternoon[] = {gameplay5MUS, gameplay6MUS, gameplay7MUS, gameplay8MUS};
constexpr Sound evening[] = {gameplay9MUS, gameplay10MUS, gameplay11MUS, gameplay12MUS, gameplay13MUS};
constexpr Sound rush_hour[] = {rh1MUS, rh2MUS, rh3MUS, rh4MUS};

// The remainder keeps the index inside the pool even if pick gives the size itself: 4 of 4 becomes
// 0. A pool must not be empty.
Sound one_of(std::span<const Sound> pool) { return pool[std::size_t(pick(double(pool.size()))) % pool.size()]; }

bool is_on() { return GOPmusicvar == 1; }

// While music is off this stops nothing, so that other sounds play on.
void silence() {
  if (is_on()) stop_all_sounds();
}

// An empty track leaves silence, as for the cues that have none.
void loop(Sound track) {
  silence();
  if (is_on() && track) play_looped(track);
}

void play_once(Sound jingle) {
  silence();
  if (is_on()) play(jingle);
}
}  // namespace

void themusicboxO::created() {
  persistent = true;
  loop(plmtitleMUS);
}

void themusicboxO::play_lessons() { loop(tutorialMUS); }

void themusicboxO::play_management() { start_soon(0); }
void themusicboxO::play_title() { start_soon(2); }

// A fanfare that is due replaces either track by that of alarm 1.
void themusicboxO::start_soon(int track) {
  if (!is_on()) return;
  stop_all_sounds();
  alarm[GTfanfarevar == Fanfare::none ? track : 1] = 10;
}

void themusicboxO::alarm0() { loop(event_family() ? event_family()->menu_music : mainmenuMUS); }
void themusicboxO::alarm1() { loop(successloopMUS); }
void themusicboxO::alarm2() {
  if (is_on()) play_looped(plmtitleMUS);
}

// The cue is kept even while music is off, so that resume finds the right track later.
void themusicboxO::follow_the_day() {
  Lpausesongvar = GTmusiccuevar;
  if (is_on()) loop(track_of(GTmusiccuevar));
}

void themusicboxO::draw_the_days_tracks() {
  Lpausesongvar = 0;
  MUSCplaying1M = one_of(morning);
  MUSCplaying2M = one_of(afternoon);
  MUSCplaying3M = one_of(evening);
  MUSCplayingRH1M = one_of(rush_hour);
  MUSCplayingRH2M = one_of(rush_hour);
}

// Cue 6, like 0, has no track, and loop then only silences.
Sound themusicboxO::track_of(double cue) const {
  if (cue == 1) return MUSCplaying1M;
  if (cue == 2) return MUSCplayingRH1M;
  if (cue == 3) return MUSCplaying2M;
  if (cue == 4) return MUSCplayingRH2M;
  if (cue == 3.5 || cue == 5) return MUSCplaying3M;
  return {};  // before the opening and after closing
}

// With 10 perfect orders, 9 bad ones and 2 missed chores the day is good; a tie, or a third missed
// chore, makes it bad.
void themusicboxO::end_day() {
  const bool good = today::perfect_orders > today::bad_orders && today::chores_missed < 3;
  play_once(GTfanfarevar == Fanfare::new_star ? promotionMUS : one_of(good ? good_day : bad_day));
}

void themusicboxO::pause() { silence(); }

void themusicboxO::resume() {
  if (is_on()) set_loudness(1);
  if (is_extra_event()) play_event();
  else loop(is_working_day() ? track_of(Lpausesongvar) : tutorialMUS);
}

// This and the next two need an event to be on, as they use event_family() without asking whether
// there is one.
void themusicboxO::play_event() { loop(event_family()->music); }
void themusicboxO::win_event() { play_once(one_of(event_family()->won_music)); }
void themusicboxO::lose_event() { play_once(one_of(event_family()->lost_music)); }

void themusicboxO::fall_silent() { stop_all_sounds(); }
