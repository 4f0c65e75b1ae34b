#include "core/career.h"
#include "menu/screens/parts.h"

namespace {
void draw_mail_window(Canvas& canvas) {
  canvas.draw(MemailbackS, {342, 38}, {.scale = 1.33});
  if (GTreadingmailvar == 0)
    canvas.text("Tap and hold to select an email, then#release to open the message.", {650, 452},
                {.font = instructionsfontF,
                 .scale = 0.6,
                 .align = Align::middle,
                 .wrap = 2000,
                 .colour = gray,
                 .opacity = 0.5});
  constexpr Sprite lists[] = {MemailtitlenewS, MemailtitlereadS, MemailtitlefavoriteS};
  if (GTwhichmailvar >= 1 && GTwhichmailvar <= 3) canvas.draw(lists[int(GTwhichmailvar) - 1], {952, 82});
}
}  // namespace

void draw_hub(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  for (const Control& control : page.controls)
    if (control.tile)
      canvas.draw(control.tile, middle_of(control.area),
                  {.scale = 0.65, .opacity = control.leads_nowhere(menu) ? 0.25 : 1});
  draw_mail_window(canvas);

  if (menu.LTBBactivemenuvar == 1) {
    draw_band(canvas);
    canvas.text("You must have at least three foods on your Active Menu before opening your restaurant.", {512, 575},
                {.font = instructionsfontF,
                 .scale = 0.65,
                 .align = Align::middle,
                 .centred = true,
                 .wrap = 2000,
                 .colour = white});
  }
  draw_stars(canvas, menu);  // they fade out after the checklist
}
