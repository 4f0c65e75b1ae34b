// A party: guests come and order as long as the clock runs.
#include "core/foods.h"
#include "core/values/buzz.h"
#include "day/hud.h"
#include "engine/canvas.h"
#include "events/thespecialeventdayO.h"

namespace {
// Indexed by the same number that picks the guest's picture, so both must stay in the same order.
constexpr int voices[] = {0, 1, 0, 0, 0, 1, 1, 0, 0, 0, 0, 0, 0, 1, 0, 1};  // of the sixteen guests

constexpr Colour leaf_green = rgb(67, 143, 40);

struct Party : EventScript {
  // The clock is in whole seconds: 150 becomes 2 minutes and 30 seconds.
  double LTminutevar = day.event.clock / 60, LTsecondvar = day.event.clock % 60;

  explicit Party(thespecialeventdayO& day) : EventScript(day) {
    // Each food of the party is put at one star, whatever level it had before.
    for (int number : day.event.foods) find_food(number)->star_level = 1;
  }

  double bring_order() override {
    const int choices = int(GAMactivemenuitemsvar), drawn = pick(choices), guest = day.next_look() - 1;
    // A draw of 0 is taken as the last menu item, so slot 0 is not asked for.
    day.seat({.look = customercater01S.number + guest, .voice = voices[guest]}, int(GAMslot(drawn ? drawn : choices)));
    return day.event.interval;
  }

  bool is_over() const override { return LTminutevar == 0 && LTsecondvar == 0; }

  // From 1:00 the seconds become 60 and the minutes 0, then the seconds 59. At 0:00 it would go on
  // below zero, so the calls must end once is_over() is true.
  void pass_second() override {
    if (LTsecondvar == 0) {
      LTsecondvar = 60;
      --LTminutevar;
    }
    --LTsecondvar;
  }

  // Each bad order adds one, since it doesn't bring the goal nearer. The tally thus still has room
  // for all the good ones.
  int orders() const override { return day.event.goal + int(GTBDbadcustomervar); }

  std::string to_come() const override {
    return text_of(LTminutevar) + (LTsecondvar < 10 ? ":0" : ":") + text_of(LTsecondvar);
  }

  // The faces say which orders count.
  void write(Canvas& canvas, double orders, Point faces, Colour colour) const {
    canvas.text(text_of(orders), faces - Point{10, 0},
                {.font = tophudfontF, .scale = 0.5, .align = Align::right, .centred = true, .colour = colour});
    canvas.draw(day.event.only_perfect ? happyiconbarS : happyavgiconbarS, faces);
  }

  void draw(Canvas& canvas) const override {
    canvas.draw(partygoalS, {1024, 80});
    write(canvas, day.event.goal, {938, 78}, GTBDgoodcustomervar < day.event.goal ? black : leaf_green);
    write(canvas, GTBDgoodcustomervar, {480, middle_of_hud}, yellow);
    canvas.draw(clockcaterS, {1024, middle_of_hud});
    // A ruined party shows 0:00, however much time was left.
    const bool is_ruined = day.LTloseorwinvar == -1;
    draw_time(canvas, is_ruined ? 0 : LTminutevar, is_ruined ? 0 : LTsecondvar, clockdotblackS, black);
  }
};
}  // namespace

std::unique_ptr<EventScript> EventScript::party(thespecialeventdayO& day) { return std::make_unique<Party>(day); }
