#include "core/career.h"
#include "menu/mail.h"
#include "menu/screens/parts.h"

void draw_hub(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  for (const Control& control : page.controls)
    if (control.tile)
      canvas.draw(control.tile, middle_of(control.area),
                  {.scale = 0.65, .opacity = control.leads_nowhere(menu) ? 0.25 : 1});
  draw_mail(canvas, menu);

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
