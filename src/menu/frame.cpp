// What every page of the management room has around it.
#include "core/buzz.h"
#include "core/labels.h"
#include "core/mode.h"
#include "core/restaurant_look.h"
#include "core/values/restaurant.h"
#include "menu/parts.h"

namespace {
constexpr double hud = 575;  // middle of its figures
constexpr Colour pale_green = rgb(215, 255, 226);

void draw_hud_stars(Canvas& canvas) {
  // The stars stand 50 apart, from x 34 to x 234. Those not yet won are drawn too, but fainter.
  for (int star = 1; star <= 5; ++star) {
    const double opacity = Grestaurantstarvar >= star ? 0.9 : 0.5;
    canvas.draw(small_star(star, Grestaurantstarvar), {50.0 * star - 16, hud}, {.opacity = opacity});
  }
}

void draw_money(Canvas& canvas, const themainmenuO& menu) {
  constexpr Point end{398, hud}, icon{426, hud};
  write_figure(canvas, Gmoneyvar, end, pale_green, 0.75);
  // The same figure in red on top of the green one: at opacity 0 only the green shows, and a
  // higher Lcantaffordvar turns it red.
  write_figure(canvas, Gmoneyvar, end, red, menu.Lcantaffordvar);
  canvas.draw(moneyiconbarS, icon);
  canvas.draw(moneyiconbarS, icon, {.colour = red, .opacity = menu.Lcantaffordvar});
}

void draw_buzz(Canvas& canvas, const themainmenuO& menu) {
  if (menu.Lnowdisplaybuzzvar != 1) return;
  constexpr Point end{552, hud}, icon{557, hud};
  // A forecast below zero is shown as 0.
  const double buzz = std::max(0.0, expected_buzz());
  write_figure(canvas, buzz, end, white, 0.75);
  // At 0 the figure doesn't flash, though the sign beside it still does.
  if (buzz > 0) write_figure(canvas, buzz, end, yellow, menu.Lalphayellowvar);
  canvas.draw(buzzpercentageS, icon);
  canvas.draw(yellowbuzzpercentS, icon, {.colour = yellow, .opacity = menu.Lalphayellowvar});
}

void draw_hud(Canvas& canvas, const themainmenuO& menu) {
  draw_band(canvas);
  draw_hud_stars(canvas);
  draw_money(canvas, menu);
  draw_buzz(canvas, menu);
  // Only the display stops at 99; the number of tickets itself isn't changed.
  write_figure(canvas, std::min(Gmysteryticketsvar, 99.0), {716, hud}, orange, 0.75);
  canvas.draw(tipticketbarS, {752, hud});
  write_figure(canvas, GDdaytotalvar, {916, hud}, white, 0.75);
  canvas.draw(daynumbertextS, {923, hud});
}
}  // namespace

// Painted from back to front: sky, restaurant, counter. On an event list the day sky covers the
// one chosen by stars. The restaurant and the counter start at the left edge of the current view,
// so they move with it.
void draw_backdrop(Canvas& room) {
  const bool is_events_view = stage.view() == 1;
  const double left = stage.view_origin().x;
  room.draw(Grestaurantstarvar > 2 ? skymenu3B : skymenu0B, {100, 0}, {.scale = 1.33});
  if (is_event_list()) room.draw(skydayB, {is_events_view || is_catering() ? 128. : 100., 0}, {.scale = 1.33});
  room.draw(Background(GSrestaurantimage), {left, 0}, {.scale = is_events_view ? 1.35 : 1});
  // Relies on the order of page numbers: pages from deza_vari upwards have no counter.
  if (Gwhichmenuvar < menu_page::deza_vari) room.draw(Background(GScounterimage), {left, 639 - GYandroidvar});
}

void draw_frame(Canvas& canvas, const themainmenuO& menu, const Page* page) {
  // Comes before the return below, since a fanfare hides the rest of the frame but still needs its
  // curtains.
  if (GTfanfarevar == Fanfare::new_star) draw_curtains(canvas, menu);
  // The test for a missing page must stand before page->ground is read. Pages on the room's own
  // ground get neither panel, title nor figures.
  if (GTfanfarevar != Fanfare::none || !page || page->ground == Ground::room) return;
  if (page->ground == Ground::board) canvas.draw(MmenupanelS, {460, 282}, {.scale = 1.33});
  // An empty title leaves the sign out. The title must not be null, as its first character is read
  // here.
  if (*page->title) {
    constexpr Point sign{150, 29};
    canvas.draw(MtitlebannerS, sign, {.scale = 0.75});
    canvas.text(page->title, sign,
                {.font = menufontF, .scale = 0.4, .align = Align::middle, .centred = true, .angle = 5, .opacity = 0.8});
  }
  draw_hud(canvas, menu);
}
