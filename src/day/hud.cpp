/*
 * Draws the foot of the screen from the counters of the day and the fading values of theworkdayO,
 * and changes none of them. draw_hud first decides how much may be seen at all, then paints the
 * band, the pause control and the figures in turn, so that later parts lie over earlier ones. The
 * pause control and the time can also be drawn on their own.
 */
#include "day/hud.h"

#include <algorithm>
#include <string>

#include "core/foods.h"
#include "core/mode.h"
#include "core/restaurant_look.h"
#include "core/values/day.h"
#include "core/values/equipment.h"
#include "core/values/records.h"
#include "day/clock.h"
#include "day/theworkdayO.h"
#include "engine/canvas.h"
#include "stations/tables.h"
#include "tutorial/slides.h"

namespace {
constexpr Colour tip_band = rgb(255, 222, 0), pale_green = rgb(215, 255, 226), grey = rgb(78, 78, 78),
                 amber = rgb(255, 150, 0);
constexpr double middle = middle_of_hud;

// Figures end at a place. One that is too long for its room is written smaller.
void write(Canvas& canvas, double figure, Point end, double room, double scale, Colour colour, double opacity) {
  const Type type{.font = tophudfontF,
                  .scale = scale,
                  .align = Align::right,
                  .centred = true,
                  .colour = colour,
                  .opacity = opacity};
  // The type is narrowed for this very text, so the end stays in place and only the scale gives
  // way.
  canvas.text(text_of(figure), end, narrowed(text_of(figure), type, room));
}
void write(Canvas& canvas, double figure, double x, Colour colour, double opacity) {
  write(canvas, figure, {x, middle}, 88, 0.5, colour, opacity);
}

void draw_buzz(Canvas& canvas, const theworkdayO& day) {
  const bool is_rush_hour = GTisitrushhourvar == 1;
  // The percentage goes at 21:59, which is minute 1319, and during a rush hour, because the other
  // two texts take the same place.
  if (time_now() < last_minute && !is_rush_hour) {
    canvas.draw(buzzpercentageS, {824, middle});
    // A yellow copy lies on the white one, and its opacity alone makes the buzz light up.
    canvas.draw(yellowbuzzpercentS, {824, middle}, {.colour = yellow, .opacity = day.Lalphayellowvar});
    write(canvas, Gbuzzvar, 820, white, 0.75);
    write(canvas, Gbuzzvar, 820, yellow, day.Lalphayellowvar);
  }
  if (GTdayfinishedvar == DayState::closing) canvas.draw(closedbuzztextS, {818, middle});
  if (is_rush_hour) canvas.draw(rushhourtexttopS, {818, middle});
}

void draw_money(Canvas& canvas, const theworkdayO& day) {
  // One value fades the whole group by subtraction. The figure starts at 0.75 and so vanishes
  // before the icon: with 0.8 hidden the icon still has 0.2, while the figure is already below 0.
  const double hidden = day.Ltipdeductalphavar;
  canvas.draw(moneyiconbarS, {732, middle}, {.opacity = 1 - hidden});
  canvas.draw(moneyiconbarS, {732, middle}, {.colour = lime, .opacity = day.Lgreenalphavar - hidden});
  write(canvas, Gmoneyvar, 708, pale_green, 0.75 - hidden);
  write(canvas, Gmoneyvar, 708, lime, day.Lgreenalphavar - hidden);
}

void draw_tip(Canvas& canvas, const theworkdayO& day) {
  const double opacity = day.Ltipalphavar;
  if (opacity <= 0) return;
  const Sprite levels[] = {tip1iconbarS, tip2iconbarS, tip3iconbarS};
  // The level is checked because it becomes an index: level 1 takes the first picture, level 3 the
  // last.
  if (GEQtipjarvar >= 1 && GEQtipjarvar <= 3)
    canvas.draw(levels[int(GEQtipjarvar) - 1], {732, middle}, {.opacity = opacity});
  if (GEQtipjarvar != 2) canvas.draw(tiptextbarS, {725, 637}, {.opacity = opacity});
  // One value of the tip stands for a ticket and must not be written as a sum.
  if (GTtipdisplayvar == mysterious_ticket) canvas.draw(tipticketbarS, {685, middle}, {.opacity = opacity});
  else write(canvas, GTtipdisplayvar, 688, yellow, opacity);
}

// From 10 on the figure is smaller and sits one to the left and four lower, to fit the same room
// of 52.
void write_combo(Canvas& canvas, double combo, Colour colour, double opacity) {
  const bool is_long = combo >= 10;
  const Point end = is_long ? Point{169, middle + 4} : Point{170, middle};
  write(canvas, combo, end, 52, is_long ? 0.75 : 0.85, colour, opacity);
}

// The best combo of the day lies below in grey, and the running one fades in over it. The flash
// has its own figure, GTtempcomboholdvar, so it does not depend on what the running combo has
// become.
void draw_combo(Canvas& canvas, const theworkdayO& day) {
  const Point place{60, middle};
  canvas.draw(perfectcombotodayS, place, {.opacity = 0.8});
  write_combo(canvas, today::best_combo, grey, 1);
  canvas.draw(perfectcomboS, place, {.opacity = day.Lcomboalphavar});
  canvas.draw(perfectcombolong1S, place, {.opacity = GTflashcombo1var});
  canvas.draw(perfectcombolong1S, place, {.colour = fuchsia, .opacity = GTflashcombo2var});
  write_combo(canvas, GTtempcomboholdvar, amber, GTflashcombo1var);
  write_combo(canvas, GTperfectcombosvar, amber, day.Lcomboalphavar);
}

bool is_served_now(Property taste) { return is_time_for(taste) && count_of(taste) > 0; }

// A later icon covers an earlier one.
void draw_buzz_icons(Canvas& canvas, const theworkdayO& day) {
  const bool is_rainy = GDrainvar == 1, is_rush_hour = GTisitrushhourvar == 1;
  constexpr double left = 460, centre = 492, right = 524;
  // There are three places for eight icons. In a rush hour on a rainy day the muncher and the
  // arrow move one place to the right, which leaves the left for the rain. On a dry day the
  // muncher stands at the left and covers the arrow that points down. The inspector comes last and
  // covers whatever is in the centre.
  const struct {
    bool shows;
    Sprite icon;
    double x;
  } icons[] = {
      {is_served_now(Property::morning_aroma), BD30aromaS, left},
      {is_served_now(Property::breakfast), BD30breakfastS, right},
      {is_served_now(Property::rainy_companion), is_rainy ? BD30rainS : BD30arrowdownS, left},
      {is_served_now(Property::afternoon_delight), BD30sunS, left},
      {is_served_now(Property::late_night_chow), BD30nightsS, left},
      {is_rush_hour, BD30arrowupS, is_rainy ? right : centre},
      {is_rush_hour, BD30muncherS, is_rainy ? centre : left},
      {GDinspectionvar == 1 && day.LTinspecttagvar == 1, BD30inspectorS, centre},
  };
  for (double x : {left, centre, right}) canvas.draw(BD30flexarrowS, {x, middle}, {.opacity = 0.25});
  for (const auto& icon : icons)
    if (icon.shows) canvas.draw(icon.icon, {icon.x, middle});
}

void draw_clock(Canvas& canvas) {
  const int now = time_now();
  const bool is_night = now >= at(20);
  // The limits are tested in rising order, so each face needs only its upper one. At 13:30, minute
  // 810, the test for 11:00 (660) fails and that for 16:00 (960) holds: the day face, or the rainy
  // one.
  const Sprite face = now < at(11)   ? clockdawn1S
                      : now < at(16) ? (GDrainvar == 1 ? clockrain5S : clockday2S)
                      : is_night     ? clocknight4S
                                     : clockdusk3S;
  canvas.draw(face, {1024, middle});
  draw_time(canvas, GDhourvar, GDminutevar, is_night ? clockdotwhiteS : clockdotblackS, is_night ? white : black);
}
}  // namespace

// The right part starts at its place and the left part ends at its own, so the dots stay put
// however wide the numbers are. A right part below 10 gets a zero: 5 becomes 05.
void draw_time(Canvas& canvas, double left, double right, Sprite dots, Colour colour) {
  Type type{.font = tophudfontF, .scale = 0.65, .centred = true, .colour = colour, .opacity = 0.75};
  canvas.draw(dots, {953, middle});
  canvas.text((right < 10 ? "0" : "") + text_of(right), {963, middle}, type);
  type.align = Align::right;
  canvas.text(text_of(left), {944, middle}, type);
}

void draw_pause_control(Canvas& canvas) {
  if (!is_serving() || GTokpausevar != 1) return;
  canvas.draw(is_practice() ? stopbuttonS : pausebuttonS, {0, 654});
  if (is_practice())
    canvas.text("End#Practice", {72, 623}, {.font = menufontF, .scale = 0.35, .centred = true, .colour = white});
}

// The kind of day is asked first, because GTdayfinishedvar has other meanings in an Extra Event.
// While an order is open only the pause control remains, without the band.
void draw_hud(Canvas& canvas, const theworkdayO& day) {
  if (!is_working_day()) return draw_pause_control(canvas);
  if (GTdayfinishedvar > DayState::closing) return;
  const bool order_is_open = Gfoodbeingpreppedvar == 1;
  if (!order_is_open) draw_foot_band(canvas);
  draw_pause_control(canvas);
  if (order_is_open) return;
  // The band shows only while Ltipalphavar is above 5: at 5.5 it is half visible. The tip itself
  // stays in full down to 1, so it outlasts the band.
  canvas.fill({0, 601, 1024, 672}, tip_band, day.Ltipalphavar - 5);
  draw_buzz(canvas, day);
  draw_money(canvas, day);
  draw_tip(canvas, day);
  canvas.draw(activetextS, {556, middle});
  draw_combo(canvas, day);
  draw_buzz_icons(canvas, day);
  draw_clock(canvas);
}
