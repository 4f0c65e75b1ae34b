/*
 * Controls a day by alarms and by values that fade. created() tells a working day from a lesson
 * and sets the first alarms for it. Other code starts a flash by raising one of the fading values,
 * step() lets it sink, and draw() hands the whole instance to the HUD, the lesson and the report,
 * in that order, so that the report lies on top.
 */
#include "day/theworkdayO.h"

#include <algorithm>
#include <utility>

#include "core/foods.h"
#include "core/mode.h"
#include "core/restaurant_look.h"
#include "core/values/buzz.h"
#include "core/values/menu.h"
#include "core/values/records.h"
#include "day/banners.h"
#include "day/hud.h"
#include "day/report.h"
#include "day/visitors.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "stations/order.h"
#include "tutorial/slides.h"

namespace {
const Known<theworkdayO> known{"theworkdayO"};

constexpr int most_prep_stations = 8;

void forget_yesterday() {
  for (int tally = 3; tally <= 20; ++tally) GT_GEXextra(tally) = 0;
  // The report takes this from the money at the end to get the income of the day.
  today::opening_balance = Gmoneyvar;
  today::orders_before = Gnumberservedvar;
  today::chores_missed_at_closing = 0;
  today::best_combo = 0;
  progress::mail_makes_buzz = 0;
  GTBDbadvipvar = 0;
  GTrainsizevar = 0;
  // An inspector lowers this while he is here, so each day sets it back.
  Gchoreswaitvar = patience_of_chores;
}
}  // namespace

void theworkdayO::created() {
  Day::created();
  GTchorepracticevar = 0;
  GTflashcombo1var = GTflashcombo2var = 0;
  // An unknown food number leaves Lfoodpracticevar at 0.
  if (const Food* food = find_food(GTfooddisplayvar)) Lfoodpracticevar = food->station;
  if (is_working_day()) {
    begin_working_day();
  } else {
    GTokpausevar = 1;
    alarm[6] = 30;
    create<LessonPanel>();
  }
  install_prep_stations(prep_stations_of_restaurant());
}

void theworkdayO::begin_working_day() {
  // The alarms open the day in order: the banner after 30 steps, the first minute at 90, the first
  // customer at 110 and the chores at 135.
  alarm[11] = 30;
  alarm[2] = 90;
  alarm[0] = 110;
  alarm[4] = 135;
  forget_yesterday();
  Gbuzzvar += GTpositivebuzzvar + GTnegativebuzzvar;
  progress::last_special = Gdailyspecialvar == 2 ? GT_AMslot1var : -1;
  expect_guests();
  expect_chores();
}

void theworkdayO::step() {
  // The pairs hold references, so the loop below changes the members themselves. A value may end a
  // little under 0, which counts as gone.
  const std::pair<double&, double> fading[] = {
      {Lgreenalphavar, 0.1},  {Ltipalphavar, 0.1},      {Ltipdeductalphavar, 0.1},
      {Lalphayellowvar, 0.1}, {GTflashcombo1var, 0.01}, {GTflashcombo2var, 0.2},
  };
  for (auto [value, fall] : fading)
    if (value > 0) value -= fall;
  // Comes after the fading, so the flash stays at 1 as long as money waits to be booked.
  if (GTmoneyaddvar > 0) Lgreenalphavar = 1;
  Day::step();

  if (GTperfectcombosvar <= 1) Lcomboalphavar = 0;
  else if (Lcomboalphavar < 1) Lcomboalphavar += 0.1;

  if (LTslidevar > 0 && LTwhitefadevar < 1) LTwhitefadevar += 0.05;
  Lbeaconvar.step();
}

void show_tip() {
  // A further call within the 30 steps sets the alarm anew, so both tips share one flash.
  every<theworkdayO>([](auto& day) { day.alarm[3] = 30; });
}

void theworkdayO::alarm3() {
  // At 0.1 a step, 6 stays above 1 for about 50 steps and is gone after about 60.
  Ltipalphavar = Ltipdeductalphavar = 6;
  play(tipjarSND);
  if (GTtipdisplayvar != mysterious_ticket) today::tips += GTtipdisplayvar;
}

void theworkdayO::alarm11() { raise_banner(Banner::open); }

// A lesson has one prep station, but for the crowd at its end.
bool theworkdayO::shows_prep_station(int number) const {
  // The crowd doesn't ask Day, so its 8 prep stations show whatever the restaurant has.
  if (LTslidevar == slide_of_the_crowd) return number <= most_prep_stations;
  return Day::shows_prep_station(number) && (is_working_day() || number == 1);
}

void theworkdayO::pressed_anywhere(const Touch& touch) {
  press_lesson(*this, touch);
  press_report(*this, touch);
}

void theworkdayO::draw(Canvas& canvas) {
  draw_hud(canvas, *this);
  draw_lesson(canvas, *this);
  draw_report(canvas, *this);
}
