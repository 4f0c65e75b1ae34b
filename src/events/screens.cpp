// What an Extra Event shows: how the player stands, at the foot of the screen, and the paper before and after.
#include <algorithm>
#include <string>

#include "core/labels.h"
#include "core/restaurant_look.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/restaurant.h"
#include "day/hud.h"
#include "engine/canvas.h"
#include "engine/texts.h"
#include "events/thespecialeventdayO.h"

namespace {
const TextRow& briefing_of(const EventFamily& family, int event) {
  // The key is the family's name, a space and the event's number from 1.
  return find_table("event-briefings")[family.name + (' ' + std::to_string(event))];
}

// Some events have a result of their own.
const TextRow& result_of(const EventFamily& family, int event, const std::string& outcome) {
  const TextTable& results = find_table("event-results");
  const TextRow& own = results[family.name + (' ' + std::to_string(event)) + outcome];
  // An empty title means that the event has no row of its own, and the family's common row for
  // this outcome is used.
  return own["title"].empty() ? results[family.name + outcome] : own;
}
}  // namespace

void thespecialeventdayO::draw(Canvas& canvas) {
  // With no food being prepared the whole foot is free; otherwise the corner beside the ticket has
  // to do.
  if (Gfoodbeingpreppedvar == 0) {
    draw_foot_band(canvas);
    draw_strikes(canvas, 106);
    script->draw(canvas);
  } else {
    draw_corner(canvas);
  }
  draw_pause_control(canvas);
  if (GTdayfinishedvar == EventState::running) return;
  // Anything but a win darkens the screen by 0.02 for each step of result_age, up to half after
  // 25.
  if (LTloseorwinvar < 1) canvas.fill({0, 54, 1024, 601}, black, std::min(0.5, 0.02 * result_age));
  draw_paper(canvas);
}

void thespecialeventdayO::draw_strikes(Canvas& canvas, double x, double scale) const {
  // Strikes not yet received are pale, and the latest one is enlarged by impact_.
  for (int strike = 1; strike <= family.most_bad; ++strike)
    canvas.draw(strikeS, {x + 48 * scale * (strike - 1), middle_of_hud},
                {.scale = strike == GTBDbadcustomervar ? scale * (1 + impact_) : scale,
                 .opacity = GTBDbadcustomervar >= strike ? 1 : 0.2});
}

// Guests leave and time runs while an order is open, too. Its ticket leaves a corner free to say so.
void thespecialeventdayO::draw_corner(Canvas& canvas) const {
  constexpr double ticket = 224;
  canvas.draw(blacklongfaceS, {ticket - 1280, 602});
  draw_strikes(canvas, 78, 0.55);
  canvas.text(script->to_come(), {ticket - 10, middle_of_hud},
              {.font = tophudfontF, .scale = 0.4, .align = Align::right, .centred = true, .colour = white});
}

void thespecialeventdayO::draw_paper(Canvas& canvas) const {
  const bool is_briefing = GTdayfinishedvar == EventState::briefing, is_won = LTloseorwinvar == 1;
  // 1 is a win and 0 a miss; other values count as ruined. The leading space belongs to the key in
  // the table of results.
  const std::string outcome = is_won ? " won" : LTloseorwinvar == 0 ? " missed" : " ruined";
  const int number = family.number_of(event);
  const TextRow& words = is_briefing ? briefing_of(family, number) : result_of(family, number, outcome);
  std::string text = fill_in(words["text"], "good", text_of(GTBDgoodcustomervar));
  text = fill_in(text, "pay", text_of(GTBDgoodcustomervar * family.plate));

  canvas.draw(infodisplaypanellgS, {512, 360}, {.scale = 1.33});
  canvas.draw(family.logo, {512, 212});
  canvas.text(words["title"], {512, 302}, {.font = menufontF, .scale = 0.5, .align = Align::middle, .opacity = 0.8});
  // A result gets less height than a briefing, since the faces of the tally stand below it.
  const Box room{95, 346, 929, is_briefing ? 496. : 440.};
  const Type type{.font = instructionsfontF, .scale = 0.85, .align = Align::middle, .centred = true, .opacity = 0.8};
  canvas.text(text, middle_of(room), fitted(text, type, {room.right - room.left, room.bottom - room.top}));
  if (!is_briefing) draw_tally(canvas);
  if (!listens()) return;
  // A win leaves just one way on. Otherwise there are two buttons, and the one that begins an
  // event also serves to retry it.
  if (is_won) return write_label(canvas, "Continue", middle_of(EventPanel::continue_button));
  write_label(canvas, "< Go Back", middle_of(EventPanel::back_button));
  write_label(canvas, is_briefing ? "Begin" : "Retry", middle_of(EventPanel::begin_button));
}

// A face for every order, and a pale one for each that was still needed. They come one by one.
void thespecialeventdayO::draw_tally(Canvas& canvas) const {
  const int good = int(GTBDgoodcustomervar), served = good + int(GTBDbadcustomervar);
  // More orders may have been served than were asked for, so the larger number counts. Thirty make
  // two lines of 15, at 28 apart; the sixteenth face, order 15, starts the second line at x = 512
  // - 7 * 28 = 316 and y = 474 + 14 = 488.
  const int all = std::max(script->orders(), served), lines = all > 26 ? 2 : 1, in_line = (all + lines - 1) / lines;
  // A single line keeps 40 between faces up to 19 orders, then closes up to stay within 780: 26
  // stand 30 apart.
  const double apart = lines == 2 ? 28 : std::min(40.0, 780.0 / all);
  // result_age limits how many are drawn, so each step of it adds one face until all are there.
  for (int order = 0; order < std::min(all, result_age); ++order) {
    const Point step{order % in_line - (in_line - 1) / 2.0, order / in_line - (lines - 1) / 2.0};
    // Good orders come first, then the bad ones, then pale good faces for those that were not
    // served.
    canvas.draw(order >= good && order < served ? CblastBADface1S : CblastPERface1S,
                {512 + apart * step.x, 474 + apart * step.y},
                {.scale = apart / 36, .opacity = order < served ? 1 : 0.2});
  }
}
