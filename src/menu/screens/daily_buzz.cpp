#include <algorithm>

#include "core/career_names.h"
#include "engine/numbers.h"
#include "menu/screens/parts.h"

namespace {
constexpr Sprite digits[] = {BUZZ0numbS, BUZZ1numbS, BUZZ2numbS, BUZZ3numbS, BUZZ4numbS,
                             BUZZ5numbS, BUZZ6numbS, BUZZ7numbS, BUZZ8numbS, BUZZ9numbS};

// The last digit counts in when the page opens.
void draw_total(Canvas& canvas, const themainmenuO& menu) {
  constexpr double scale = 0.85, apart = 80 * scale;
  const int total = int(std::clamp(menu.LTbuzzdrawvar, 0.0, 199.0));
  Point place{478 - apart * (total > 99 ? 1.5 : total > 9 ? 1 : 0.5), 112};
  const auto draw = [&](Sprite picture) {
    canvas.draw(picture, place, {.scale = scale, .opacity = 0.7});
    place.x += apart;
  };
  if (total > 99) draw(BUZZ1numbS);
  if (total > 9) draw(digits[total / 10 % 10]);
  if (menu.LTbuzzvar <= 9) draw(digits[total % 10]);
  else place.x += apart;
  place.x += 6;
  draw(BUZZpercentS);
}

void draw_share(Canvas& canvas, Sprite arrow, const std::string& text, double y) {
  canvas.draw(arrow, {664, y}, {.scale = 0.5, .opacity = 0.8});
  canvas.text(text, {694, y}, {.font = instructionsfontF, .scale = 0.75, .centred = true, .opacity = 0.8});
}
}  // namespace

void draw_daily_buzz(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  draw_total(canvas, menu);

  const double perfect_orders = nearest(0.5 * today::perfect_orders), bad_orders = nearest(0.5 * today::bad_orders),
               missed_chores = nearest(2.5 * today::chores_missed);
  draw_share(canvas, BDarrowupS, "+" + text_of(GTpositivebuzzvar + perfect_orders) + "% Positive Buzz", 70);
  draw_share(canvas, BDarrowdownS, text_of(GTnegativebuzzvar - bad_orders - missed_chores) + "% Negative Buzz", 114);
  draw_share(canvas, BDarrowgreyS,
             "(" + text_of(GTflexnegativevar) + "/+" + text_of(GTflexpositivevar) + "% Flex Buzz)", 158);

  canvas.text("Current Boosters & Detractors Affecting Buzz:", {656, 212},
              {.font = instructionsfontF, .scale = 0.75, .align = Align::middle, .centred = true, .opacity = 0.8});
  draw_explanation(canvas, explain_buzz(GTBDdisplayvar), {656, 462}, 0.4);
}
