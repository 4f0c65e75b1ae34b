// "Daily Buzz", and the forecast that it shows: how the next day will go by the active menu, the equipment and the last
// day's results.
#include "catalog/catalog.h"
#include "core/buzz.h"
#include "core/foods.h"
#include "core/values/buzz.h"
#include "core/values/menu.h"
#include "core/values/restaurant.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "menu/parts.h"

namespace {
// Also clears LTbacktobuzzvar, so a way back to this page has to be set again after this call.
void leave(themainmenuO& menu) {
  Gwhichmenuvar = menu_page::hub;
  menu.LTbacktobuzzvar = 0;
  clear_buzz_effects();
}

// leave() comes first, as it sets the page to the hub and clears the flag. Set any earlier, the
// flag would be lost.
void go_to_active_menu(themainmenuO& menu) {
  leave(menu);
  open_active_menu(menu);
  menu.LTbacktobuzzvar = 1;
}
}  // namespace

// Sets itself again on every run, so the forecast keeps up with changes to menu and equipment.
// created() gives the first, longer wait.
void themainmenuO::alarm5() {
  forecast_buzz();
  alarm[5] = 5;
}

// Takes the old expectation, rebuilds the four sums from nothing and compares. Light and sound
// follow only if the result differs.
void themainmenuO::forecast_buzz() {
  Lnowdisplaybuzzvar = 1;
  // Has to be read before the sums are cleared, or there would be nothing to compare with.
  const double before = expected_buzz();
  // On the Daily Buzz page LTbuzzvar is left alone, since draw_total decides by it whether the
  // last digit shows.
  if (Gwhichmenuvar != menu_page::daily_buzz) LTbuzzvar = before;

  count_properties();
  // Starting from 0 keeps repeated runs from piling up.
  GTpositivebuzzvar = GTnegativebuzzvar = GTflexpositivevar = GTflexnegativevar = 0;
  for (const BuzzSource& source : buzz_sources()) {
    const double percent = source.percent();
    // The sign picks the sum: all-day sources of 5, -3 and 2 give 7 and -3. A source of 0 lands in
    // the negative sum and changes nothing, and one with another time counts in neither pair.
    if (source.when == BuzzSource::all_day) (percent > 0 ? GTpositivebuzzvar : GTnegativebuzzvar) += percent;
    if (source.when == BuzzSource::by_the_hour) (percent > 0 ? GTflexpositivevar : GTflexnegativevar) += percent;
  }

  LTbuzzdrawvar = expected_buzz();
  if (is_same(LTbuzzdrawvar, before)) return;
  Lalphayellowvar = 1.1;
  // The yellow light is set even where the sound is held back, on the checklist and the event
  // lists.
  if (Gwhichmenuvar != menu_page::checklist && !is_event_list()) play(buzzchangeSND);
}

void open_daily_buzz(themainmenuO& menu) {
  // The page is set before the forecast, so that forecast_buzz does not overwrite LTbuzzvar.
  Gwhichmenuvar = menu_page::daily_buzz;
  menu.forecast_buzz();  // the strip follows it
  deal_buzz_effects();
}

namespace {
// What it shows

constexpr Sprite digits[] = {BUZZ0numbS, BUZZ1numbS, BUZZ2numbS, BUZZ3numbS, BUZZ4numbS,
                             BUZZ5numbS, BUZZ6numbS, BUZZ7numbS, BUZZ8numbS, BUZZ9numbS};

// The last digit counts in when the page opens.
void draw_total(Canvas& canvas, const themainmenuO& menu) {
  // Centres the digits on their number. For 125 they are 68 apart and start at x 376, then 444 and
  // 512, with the percent sign at 586.
  constexpr double scale = 0.85, apart = 80 * scale;
  // The limit of 199 is what lets the hundreds be a fixed 1. Fractions are cut off.
  const int total = int(std::clamp(menu.LTbuzzdrawvar, 0.0, 199.0));
  Point place{478 - apart * (total > 99 ? 1.5 : total > 9 ? 1 : 0.5), 112};
  const auto draw = [&](Sprite picture) {
    canvas.draw(picture, place, {.scale = scale, .opacity = 0.7});
    place.x += apart;
  };
  if (total > 99) draw(BUZZ1numbS);
  // The second remainder drops the hundreds: 105 gives 10, then 0, so the zero in the middle is
  // drawn.
  if (total > 9) draw(digits[total / 10 % 10]);
  // While the last digit is held back its place is still skipped, so the percent sign does not
  // jump.
  if (menu.LTbuzzvar <= 9) draw(digits[total % 10]);
  else place.x += apart;
  place.x += 6;
  draw(BUZZpercentS);
}

void draw_share(Canvas& canvas, Sprite arrow, const std::string& text, double y) {
  canvas.draw(arrow, {664, y}, {.scale = 0.5, .opacity = 0.8});
  canvas.text(text, {694, y}, {.font = instructionsfontF, .scale = 0.75, .centred = true, .opacity = 0.8});
}

void draw(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  draw_total(canvas, menu);

  const auto [praise, blame] = talk_of_last_day();
  // The plus is written by hand here, while the negative line relies on the number's own sign.
  draw_share(canvas, BDarrowupS, "+" + text_of(GTpositivebuzzvar + praise) + "% Positive Buzz", 70);
  draw_share(canvas, BDarrowdownS, text_of(GTnegativebuzzvar + blame) + "% Negative Buzz", 114);
  draw_share(canvas, BDarrowgreyS,
             "(" + text_of(GTflexnegativevar) + "/+" + text_of(GTflexpositivevar) + "% Flex Buzz)", 158);

  canvas.text("Current Boosters & Detractors Affecting Buzz:", {656, 212},
              {.font = instructionsfontF, .scale = 0.75, .align = Align::middle, .centred = true, .opacity = 0.8});
  draw_explanation(canvas, explain_buzz(GTBDdisplayvar), {656, 462}, 0.4);
}
}  // namespace

const Page daily_buzz_page{
    .number = menu_page::daily_buzz,
    .title = "Daily Buzz",
    .draw = draw,
    .controls =
        {
            {.area = plate(1), .act = leave, .label = "< Back to Main", .is_back = true},
            {.area = plate(2), .act = go_to_active_menu, .label = "Go to: Active Menu"},
        },
};
