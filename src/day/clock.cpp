// The clock of the working day, and all that happens at fixed times.
#include "day/clock.h"

#include <algorithm>

#include "day/theworkdayO.h"
#include "engine/sound.h"

bool is_pm() { return GDampmvar == 2; }
int time_now() { return at(int(GDhourvar) % 12 + (is_pm() ? 12 : 0), int(GDminutevar)); }

namespace {
enum Weather { any, dry, rainy };
Weather weather() { return GDrainvar == 1 ? rainy : dry; }

// Buzz for each food of the active menu that has a property
struct Taste {
  double points = 0;
  const double* foods = nullptr;
  Weather weather = any;
};
constexpr const double *rainy_companion = &GTBDfoodcount10var, *late_night_chow = &GTBDfoodcount11var,
                       *morning_aroma = &GTBDfoodcount18var, *afternoon_delight = &GTBDfoodcount24var,
                       *breakfast = &GTBDfoodcount27var;

enum class Buzz { stays, is_remembered, comes_back };
enum class Rain { stays, begins, grows, ends };
}  // namespace

// What happens at one time of the day, in this order.
struct Occasion {
  int time;
  double music = 0;
  double banner = 0;
  int sky[2] = {-1, -1};  // alarms of the backdrop, on a dry and on a rainy day
  Rain rain = Rain::stays;

  Buzz buzz = Buzz::stays;
  Taste tastes[2] = {};
  bool not_below_zero = false;
  double phase = 0;
  bool flash = true;
};

namespace {
// clang-format off
constexpr Occasion timetable[] = {
    {.time = at(9, 1), .music = 1,
     .buzz = Buzz::is_remembered, .tastes = {{+5, breakfast}, {-5, morning_aroma}}, .not_below_zero = true, .phase = Phase::morning},
    {.time = at(10), .sky = {0, 1}, .rain = Rain::begins, .flash = false},
    {.time = at(12), .music = 2, .banner = Banner::rush_hour, .rain = Rain::grows,
     .buzz = Buzz::comes_back, .tastes = {{+5, rainy_companion, rainy}}, .phase = Phase::noon},
    {.time = at(13), .music = 3, .banner = Banner::rush_over,
     .buzz = Buzz::comes_back, .tastes = {{-5, breakfast}}, .not_below_zero = true},
    {.time = at(15), .music = 3.5, .sky = {2, 3}, .rain = Rain::ends,
     .tastes = {{+5, afternoon_delight, dry}, {-5, rainy_companion, rainy}}, .phase = Phase::afternoon},
    {.time = at(18), .music = 4, .banner = Banner::rush_hour, .flash = false},
    {.time = at(19), .music = 5, .banner = Banner::rush_over, .sky = {4, 4},
     .buzz = Buzz::comes_back},
    {.time = at(19, 1),
     .tastes = {{-5, afternoon_delight}, {+5, late_night_chow}}, .phase = Phase::evening},
    {.time = at(21, 59),
     .tastes = {{-5, late_night_chow}}, .flash = false},
    {.time = at(22), .music = 6, .banner = Banner::closing, .flash = false},
};
// clang-format on

void pass_minute() {
  if (++GDminutevar < 60) return;
  GDminutevar = 0;
  if (++GDhourvar > 12) GDhourvar = 1;
  if (GDhourvar == 12) GDampmvar = 2;
}

void change_rain(Rain change) {
  if (weather() == dry || change == Rain::stays) return;
  if (change == Rain::grows) {
    GTrainsizevar = 1;
    return;
  }
  play(thunderstrikeSND);
  if (change == Rain::begins) {
    play_looped(rainloopSND);
    set_alarm("backgroundchangeO", 7, 1);
  } else {
    stop(rainloopSND);
    GTrainsizevar = 2;
  }
}
}  // namespace

void theworkdayO::alarm2() {
  GTokpausevar = 1;
  pass_minute();
  const auto* occasion = std::ranges::find(timetable, time_now(), &Occasion::time);
  const bool is_special = occasion != std::end(timetable);
  if (is_special) announce(*occasion);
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
    perform("themusicboxO", 2);
  }
  if (occasion.banner > 0) raise_banner(occasion.banner);
  if (occasion.banner == Banner::rush_hour) GTisitrushhourvar = 1;
  if (occasion.banner == Banner::rush_over) GTisitrushhourvar = 0;
  if (const int sky = occasion.sky[weather() == rainy]; sky >= 0) set_alarm("backgroundchangeO", sky, 1);
  change_rain(occasion.rain);
  if (occasion.banner == Banner::closing) {
    GTdayfinishedvar = DayState::closing;
    alarm[7] = 5;
  }
}

void theworkdayO::change_buzz(const Occasion& occasion) {
  if (occasion.buzz == Buzz::is_remembered) LTrushtempvar = Gbuzzvar;
  if (occasion.buzz == Buzz::comes_back) Gbuzzvar = LTrushtempvar;
  for (const Taste& taste : occasion.tastes)
    if (taste.foods && (taste.weather == any || taste.weather == weather())) Gbuzzvar += taste.points * *taste.foods;
  if (occasion.not_below_zero) Gbuzzvar = std::max(Gbuzzvar, 0.0);
  if (occasion.phase > 0) LTactivesmalliconvar = occasion.phase;
  if (occasion.flash) flash_buzz();
  if (occasion.banner == Banner::rush_hour) begin_rush_hour();
  if (occasion.time == at(21, 59)) Lnobuzzdisplayvar = 1;
}

void theworkdayO::begin_rush_hour() {
  LTrushtempvar = Gbuzzvar;
  Gbuzzvar = 100;
  alarm[0] = 30;
  flash_buzz();
}

void theworkdayO::flash_buzz() {
  Lalphayellowvar = 1.5;
  play(buzzchangeSND);
}

void theworkdayO::raise_banner(double kind) {
  GTwordsvar = kind;
  create("GFXflashingwordsO", x, y);
}
