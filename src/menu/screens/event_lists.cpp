#include "core/career.h"
#include "core/labels.h"
#include "engine/numbers.h"
#include "menu/events.h"
#include "menu/screens/parts.h"
#include "menu/texts/event_texts.h"

namespace {
Sprite mark_of(const EventFamily& family, int event, bool sells) {
  if (sells) return family.record(event) == family.open ? McheckmarksmallS : MshopcartsmallS;
  if (is_ready(family, event)) return MchefhatsmallS;
  return family.price > 0 ? MlocktinyblackS : McancelsmallS;
}

void draw_rows(Canvas& canvas, const themainmenuO& menu, const EventFamily& family, const Rows& rows) {
  const bool sells = menu.LunlockHFvar == 1 && family.price > 0;
  for (int event = 1; event <= rows.count; ++event) {
    const double record = family.record(event);
    if (record == EventRecord::hidden && event > 1) continue;
    const bool is_won = record == EventRecord::won || (sells && record == EventRecord::playing);
    const Box area = rows.area(event);
    const Point place{area.left + 18, middle_of(area).y};
    canvas.draw(is_won ? McheckmarksmallwhS : mark_of(family, event, sells), place,
                {.scale = 0.75,
                 .colour = is_won ? dark_gold : white,
                 .opacity = menu.Lstarrestalphavar - (is_won ? 0.3 : 0.5)});
    canvas.text(family.events[std::size_t(event - 1)].title, place + Point{22, 0},
                {.font = menufontF,
                 .scale = 0.4,
                 .centred = true,
                 .colour = is_won ? dark_gold : black,
                 .opacity = is_won ? 0.6 : 0.3 + menu.*event_light(event)});
  }
}

const char* description_of(const EventFamily& family, const themainmenuO& menu) {
  const bool sells = menu.LunlockHFvar == 1;
  if (family.price > 0 && sells) return about_festivals(sells);
  for (int event = 1; event <= events_in_a_family; ++event)
    if (family.record(event) == EventRecord::playing) return "";  // it is being started
  if (family.price > 0) return about_festivals(sells);
  return family.page == menu_page::catering ? about_catering(menu.Lalphaselect11var) : about_deza_vari;
}

void draw_tickets(Canvas& canvas, const themainmenuO& menu, Point icon) {
  const Point end = icon - Point{36, 0};
  write_figure(canvas, Gmysteryticketsvar, end, orange, 0.75);
  write_figure(canvas, Gmysteryticketsvar, end, red, menu.Lcantaffordvar);
  canvas.draw(tipticketbarS, icon);
  canvas.draw(tipticketbarS, icon, {.colour = red, .opacity = menu.Lcantaffordvar});
}
}  // namespace

void draw_event_list(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  const EventFamily& family = family_on_show();
  constexpr Point panel{512, 306};
  if (family.outside != Background()) canvas.draw(Background(GSestablishimage), {0, 0}, {.scale = 2});
  if (family.price > 0) {
    draw_band(canvas);
    draw_tickets(canvas, menu, {752, 575});
    canvas.draw(blacklongfaceS, {Gmysteryticketsvar > 9 ? 890. : 910., -18});
    draw_tickets(canvas, menu, {986, 26});
  }
  draw_info_panel(canvas, menu, panel);
  canvas.draw(MPLMbarsepS, {590, 260}, {.opacity = menu.Lstarrestalphavar});
  draw_rows(canvas, menu, family, page.rows);
  canvas.draw(family.logo, {330, 180}, {.opacity = menu.Lstarrestalphavar});
  canvas.text(description_of(family, menu), {118, 290},
              {.font = instructionsfontF, .scale = 0.6, .wrap = 720, .opacity = 0.8});
  for (const Control& control : page.controls)
    if (control.is_there(menu)) write_label(canvas, control.label, middle_of(control.area));
}
