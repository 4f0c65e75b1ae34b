// The clock of the working day, and all that happens at fixed times.
#include "day/clock.h"

#include <algorithm>
#include <optional>

#include "chores/photo.h"
#include "core/buzz.h"
#include "core/music_box.h"
#include "day/backdrop.h"
#include "day/banners.h"
#include "day/theworkdayO.h"
#include "engine/sound.h"

bool is_pm() { return GDampmvar == 2; }
// Turns the twelve-hour clock into the hours of the timetable. The remainder makes 12 a 0 first,
// so 12:50 PM becomes 12:50 and 3 PM becomes 15:00.
int time_now() { return at(int(GDhourvar) % 12 + (is_pm() ? 12 : 0), int(GDminutevar)); }

namespace {
enum Weather { any, dry, rainy };
Weather weather() { return GDrainvar == 1 ? rainy : dry; }

// A booster or detractor of the active menu whose hour comes or goes
struct Taste {
  // An entry left empty in an occasion has sign 0, which change_buzz skips.
  Property property{};
  int sign = 0;
  Weather weather = any;
};
constexpr Taste begins(Property taste, Weather weather = any) { return {taste, +1, weather}; }
constexpr Taste ends(Property taste) { return {taste, -1}; }

enum class Buzz { stays, is_remembered, comes_back };
// Can't be 0, since that is light rain.
constexpr double as_it_is = -1;
}  // namespace

// What happens at one time of the day, in this order.
struct Occasion {
  int time;
  double music = 0;
  // Empty leaves the rush hour as it is, which is not the same as false, which ends it.
  std::optional<bool> rush_hour{};  // begins, or is over
  bool closing = false;
  std::optional<int> sky[2]{};  // change of the backdrop, on a dry and on a rainy day
  double rain = as_it_is;       // on a rainy day

  Buzz buzz = Buzz::stays;
  Taste tastes[2] = {};
  bool not_below_zero = false;
  bool flash = true;
};

namespace {
using enum Property;
// clang-format off
constexpr Occasion timetable[] = {
    {.time = at(9, 1), .music = 1,
     .buzz = Buzz::is_remembered, .tastes = {begins(breakfast), begins(morning_aroma)}, .not_below_zero = true},
    {.time = at(10), .sky = {0, 1}, .rain = Rain::light, .flash = false},
    {.time = at(12), .music = 2, .rush_hour = true, .rain = Rain::heavy,
     .buzz = Buzz::comes_back, .tastes = {begins(rainy_companion)}},
    {.time = at(13), .music = 3, .rush_hour = false,
     .buzz = Buzz::comes_back, .tastes = {ends(breakfast)}, .not_below_zero = true},
    {.time = at(15), .music = 3.5, .sky = {2, 3}, .rain = Rain::over,
     .tastes = {begins(afternoon_delight, dry), ends(rainy_companion)}},
    {.time = at(18), .music = 4, .rush_hour = true, .flash = false},
    {.time = at(19), .music = 5, .rush_hour = false, .sky = {4, 4}, .buzz = Buzz::comes_back},
    {.time = at(19, 1), .tastes = {ends(afternoon_delight), begins(late_night_chow)}},
    {.time = last_minute, .tastes = {ends(late_night_chow)}, .flash = false},
    {.time = at(22), .music = 6, .closing = true, .flash = false},
};
// clang-format on

void pass_minute() {
  if (++GDminutevar < 60) return;
  GDminutevar = 0;
  // After 12:59 comes 1:00. The half of the day changes on reaching 12, not on leaving it.
  if (++GDhourvar > 12) GDhourvar = 1;
  if (GDhourvar == 12) GDampmvar = 2;
}

void change_weather(const Occasion& occasion) {
  // The number found is that of the backdrop's alarm, which does the fading. Dry days need this
  // too, so it comes before the return below.
  const auto sky = occasion.sky[weather() == rainy];
  if (sky) every<backgroundchangeO>([=](auto& backdrop) { backdrop.alarm[std::size_t(*sky)] = 1; });
  if (weather() == dry || occasion.rain == as_it_is) return;
  GTrainsizevar = occasion.rain;
  // Heavy rain follows light rain, whose sound and drops are already running, so the new size is
  // enough.
  if (occasion.rain == Rain::heavy) return;

  const bool begins = occasion.rain == Rain::light;
  play(thunderstrikeSND);
  begins ? play_looped(rainloopSND) : stop(rainloopSND);
  every<backgroundchangeO>([=](auto& backdrop) {
    if (begins) backdrop.alarm[7] = 1;
    backdrop.Lrainloopsndvar = begins;
    backdrop.Lthunderalphavar = 1.1;
  });
}
}  // namespace

// Looks for the latest occasion so far at which a taste begins, and asks whether this taste is
// among those. At 2 PM that is noon, so only rainy_companion fits, whatever the weather. Before
// 9:01 the first row answers. The loop needs the timetable in order of time.
bool is_time_for(Property taste) {
  const auto is_new = [](const Taste& one) { return one.sign > 0; };
  const Occasion* last = timetable;
  for (const Occasion& occasion : timetable)
    if (occasion.time <= time_now() && std::ranges::any_of(occasion.tastes, is_new)) last = &occasion;
  return std::ranges::any_of(last->tastes, [&](const Taste& one) { return is_new(one) && one.property == taste; });
}

// One minute of the clock. The occasion is found by its exact time, so no two rows may share one.
void theworkdayO::alarm2() {
  GTokpausevar = 1;
  pass_minute();
  const auto* occasion = std::ranges::find(timetable, time_now(), &Occasion::time);
  const bool is_special = occasion != std::end(timetable);
  if (is_special) announce(*occasion);
  // Must follow announce, which may have changed both values. A rush hour runs at its slower pace
  // from its first minute, 60 times 30 frames instead of 60 times 12, and at closing time the
  // clock stops.
  if (GTdayfinishedvar == DayState::open) alarm[2] = GTisitrushhourvar == 1 ? 30 : 12;

  look_for_inspector();
  look_for_date();
  look_for_vip();
  look_for_robber();

  if (is_special) change_buzz(*occasion);
}

void theworkdayO::announce(const Occasion& occasion) {
  if (occasion.music > 0) {
    GTmusiccuevar = occasion.music;
    music(&themusicboxO::follow_the_day);
  }
  if (occasion.rush_hour) {
    GTisitrushhourvar = *occasion.rush_hour;
    raise_banner(*occasion.rush_hour ? Banner::rush_hour : Banner::rush_over);
  }
  change_weather(occasion);
  if (occasion.closing) {
    raise_banner(Banner::closed);
    GTdayfinishedvar = DayState::closing;
    alarm[7] = 5;
  }
}

// The order matters. The buzz is remembered or brought back before the tastes are added, so the
// morning's boosters stay out of what is remembered at 9:01. The rush hour begins last, so the
// value it puts aside includes the tastes of that minute.
void theworkdayO::change_buzz(const Occasion& occasion) {
  if (occasion.buzz == Buzz::is_remembered) LTrushtempvar = Gbuzzvar;
  if (occasion.buzz == Buzz::comes_back) Gbuzzvar = LTrushtempvar;
  for (const Taste& taste : occasion.tastes)
    if (taste.sign != 0 && (taste.weather == any || taste.weather == weather()))
      Gbuzzvar += taste.sign * percent_of(effect_of(taste.property));
  if (occasion.not_below_zero) Gbuzzvar = std::max(Gbuzzvar, 0.0);
  if (occasion.flash) flash_buzz();
  // An empty rush_hour doesn't equal true, so this passes only when one begins.
  if (occasion.rush_hour == true) begin_rush_hour();
}

void theworkdayO::begin_rush_hour() {
  // The real buzz waits here while 100 is shown. If it is 60 at 6 PM and 5 is earned during the
  // rush, 65 comes back at 7 PM.
  LTrushtempvar = Gbuzzvar;
  Gbuzzvar = 100;
  // Brings the next customer soon, where the usual wait after one is at least 90 frames.
  alarm[0] = 30;
  flash_buzz();
}

// In a rush hour the buzz is full: what is earned then shows afterwards.
void earn_buzz(double percent) {
  // Without a working day on the stage there is nobody to visit, and nothing is earned.
  every<theworkdayO>([=](auto& day) {
    (GTisitrushhourvar == 1 ? day.LTrushtempvar : Gbuzzvar) += percent;
    day.flash_buzz();
  });
}

void theworkdayO::flash_buzz() {
  Lalphayellowvar = 1.5;
  play(buzzchangeSND);
}
