#include "core/career_names.h"
#include "menu/screens/parts.h"

void draw_active_menu(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  write_hint(canvas,
             progress::foods_owned == 0 ? "-please purchase a food via the View/Buy Foods menu-"
                                        : "-tap and drag a food to add to the active menu-",
             {985, 530}, Align::right);
  draw_icon_views(canvas, menu);

  // The lit dot tells which page of the foods is shown, the lit arrow leads to the other.
  const double first = GT_AMNUscrollvar == -1 ? 0.1 : GT_AMNUscrollvar == 0 ? 0.8 : 0.2;
  const double second = GT_AMNUscrollvar == -1 ? 0.1 : 1 - first;
  canvas.draw(arrowscrollinS, {345, 202}, {.angle = 180, .opacity = second});
  canvas.draw(dotscrollinS, {345, 257}, {.opacity = first});
  canvas.draw(dotscrollinS, {345, 287}, {.opacity = second});
  canvas.draw(arrowscrollinS, {345, 342}, {.opacity = first});
}
