/*
 * Shows the summary of a finished day and leads out of the restaurant. The label, the press and
 * leave_finished_day all ask can_continue, so "Continue" is written only while a press on it
 * works. go_on then books the last money, moves the day from report to leaving and starts the way
 * to management with a save.
 */
#include "day/report.h"

#include "core/buzz.h"
#include "core/labels.h"
#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/restaurant_look.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/records.h"
#include "core/ways.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"

namespace {
constexpr Box continue_button{424, 515, 607, 572};

bool can_continue(const theworkdayO& day) {
  return GTdayfinishedvar == DayState::report && day.LTnomoreclickvar == 0 && evening_has_ended();
}

// The page must be chosen before go_to_management: the new fade looks at Gwhichmenuvar when it is
// created, and leads_to_hub lets checklist stand where other pages become on_the_way.
void go_on(theworkdayO& day) {
  flush_pictures();
  Gmoneyvar += GTmoneyaddvar;  // the last orders belong to this day's save
  GTmoneyaddvar = 0;
  Gwhichmenuvar = menu_page::checklist;
  GTdayfinishedvar = DayState::leaving;
  go_to_management(SaveOrLoad::save);
  // From here on can_continue is false, so a second press can't book or save again.
  day.LTnomoreclickvar = 1;
}
}  // namespace

void draw_report(Canvas& canvas, const theworkdayO& day) {
  if (GTdayfinishedvar != DayState::report) return;
  draw_foot_band(canvas);
  canvas.draw(infodisplaypanellgS, {512, 360}, {.scale = 1.33});
  canvas.draw(MbuildingbubbleS, {152, 212}, {.scale = 1.33});
  canvas.text("Day Complete", {564, 147}, {.font = menufontF, .scale = 0.8, .align = Align::middle});

  const double perfect = today::perfect_orders, average = today::average_orders, bad = today::bad_orders,
               chores = today::chores_done;
  const auto text = text_of;
  // Each # starts a new line in Canvas::text. With 7 chores done and 2 missed the third block
  // shows (7/9).
  const struct {
    Point place;
    double scale;
    std::string lines;
  } blocks[] = {
      {{286, 226}, 0.6, "Customers Served: " + text(perfect + average + bad) + "#Orders of the Day:"},
      {{312, 272}, 0.55, "Perfect: " + text(perfect) + "#Average: " + text(average) + "#Bad: " + text(bad)},
      {{286, 363},
       0.6,
       "Chores Completed: (" + text(chores) + "/" + text(chores + GTBDbadchoresvar) + ")" + "#Tips Earned: $" +
           text(today::tips) + "#Crumbs Made: " + text(today::crumbs) + "#Highest Combo: " + text(today::best_combo) +
           "x"},
      {{628, 226}, 0.6, "Income of the Day: $" + text(Gmoneyvar - today::opening_balance) + "#Buzz Earned:"},
      {{654, 272},
       0.55,
       "Positive Buzz: " + text(perfect * buzz_of_perfect_order) + "%#Negative Buzz: " +
           text(bad * -buzz_of_bad_order) + "%"},
      {{628, 363},
       0.6,
       "Toilets Flushed: " + text(today::toilets_flushed) + "#Rats Trapped: " + text(today::rats_trapped) +
           "#Dishes Washed: " + text(today::dishes_washed) + "#Garbage Thrown: " + text(today::bags_thrown) +
           "#Justice Dispensed: " + text(today::robbers_caught)},
  };
  for (const auto& block : blocks)
    canvas.text(block.lines, block.place, {.font = instructionsfontF, .scale = block.scale, .line = 36});

  if (can_continue(day)) write_label(canvas, "Continue", {512, 538});
}

void press_report(theworkdayO& day, const Touch& touch) {
  if (touch.finger == Finger::left && continue_button.holds(touch.room) && can_continue(day)) go_on(day);
}

// True once the day is no longer open, whether it is closing, reporting or leaving, and false for
// lessons or without a day. While the day is closing a call also sends the guests home, and once
// the report can be left it does so, so it may be called again and again.
bool leave_finished_day() {
  auto* day = oldest<theworkdayO>();
  if (!day || !is_working_day()) return false;
  if (GTdayfinishedvar == DayState::closing) send_everybody_home();
  if (can_continue(*day)) go_on(*day);
  return GTdayfinishedvar != DayState::open;
}
