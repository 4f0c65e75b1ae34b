#include "core/career.h"
#include "menu/screens/screens.h"

namespace {
constexpr Point normal_view{180, 78};
}

void draw_frame(Canvas& canvas, const themainmenuO& menu, const Page* page) {
  canvas.draw(Background(menu.GBthebackB), {100, 0}, {.scale = 1.33});
  canvas.draw(Background(GSrestaurantimage), {180, 0});
  if (GTfanfarevar != 0 || !page || page->number > 24 || page->number == menu_page::checklist) return;
  canvas.draw(MmenupanelS, {640, 360}, {.scale = 1.33});
  canvas.draw(MtitlebannerS, {330, 110}, {.scale = 0.75});
  canvas.text(page->title, {330, 110},
              {.font = menufontF, .scale = 0.4, .align = Align::middle, .centred = true, .angle = 5, .opacity = 0.8});
}

void draw_plates(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  for (const Control& control : page.controls) {
    if (!*control.label || !control.is_there(menu)) continue;
    const Point middle = normal_view + Point{150, middle_of(control.area).y};
    canvas.draw(AMlongboxS, middle - Point{54, 0}, {.scale = 0.65});
    canvas.text(control.label, middle,
                {.font = menufontF,
                 .scale = 0.4,
                 .align = Align::middle,
                 .centred = true,
                 .colour = white,
                 .opacity = control.leads_nowhere(menu) ? 0.05 : 0.4});
  }
}

void draw_hub(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  for (const Control& control : page.controls)
    if (control.tile)
      canvas.draw(control.tile, normal_view + middle_of(control.area),
                  {.scale = 0.65, .opacity = control.leads_nowhere(menu) ? 0.25 : 1});
}

void draw_buy_foods(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_upgrades(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_active_menu(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_equipment(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_checklist(Canvas&, const themainmenuO&, const Page&) {}
void draw_daily_buzz(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_options(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_tutorials(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_slides(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_extra_events(Canvas& canvas, const themainmenuO& menu, const Page& page) { draw_plates(canvas, menu, page); }
void draw_event_list(Canvas&, const themainmenuO&, const Page&) {}
void draw_promotion(Canvas&, const themainmenuO&, const Page&) {}
