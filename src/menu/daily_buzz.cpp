// "Daily Buzz", and the forecast that it shows: how the next day will go by the active menu, the equipment and the last
// day's results.
#include "catalog/catalog.h"
#include "core/career_names.h"
#include "core/foods.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "menu/pages.h"
#include "menu/parts.h"

namespace {
double expected_buzz() { return Gbuzzvar + GTpositivebuzzvar + GTnegativebuzzvar; }

void forecast_daily_special() {
  const bool is_on = Gdailyspecialvar == 2, is_yesterdays = progress::last_special == GT_AMslot1var;
  GTBDdailyspecialvar = is_on && !is_yesterdays;
  GTBDrotdailyspecialvar = is_on && is_yesterdays;
  GTpositivebuzzvar += 5 * GTBDdailyspecialvar;
  GTnegativebuzzvar -= 5 * GTBDrotdailyspecialvar;
}

void forecast_foods() {
  using enum Property;
  const auto beyond = [](Property property, double free) { return std::max(0.0, count_of(property) - free); };
  GTpositivebuzzvar += 5 * count_of(rich_dish) + 5 * beyond(health_nuts, 1);
  if (GEQcarryoutvar == 1) GTpositivebuzzvar += nearest(2.5 * count_of(to_go));
  GTnegativebuzzvar -= 5 * count_of(menu_rot) + 5 * beyond(fatty_mcfats, 2) + 5 * count_of(work_liquor);

  // These come and go with the time of day.
  GTflexpositivevar = 5 * (count_of(late_night_chow) + count_of(breakfast) + count_of(afternoon_delight));
  if (GDrainvar == 1) GTflexpositivevar += 5 * count_of(rainy_companion);
  GTflexnegativevar = -5 * count_of(morning_aroma);
}

void forecast_events() {
  if (progress::mail_makes_buzz == 1) GTpositivebuzzvar += 10;  // an email that makes a buzz
  if (GDdaystarvar < 4) GTpositivebuzzvar += 30;                // everybody wants to see the new restaurant
  if (today::inspection == 1) GTpositivebuzzvar += 10;          // inspection
  if (today::inspection == -1) GTnegativebuzzvar -= 10;
  if (GTBDbadvipvar == -1) GTpositivebuzzvar += 15;
  if (GTBDbadvipvar == 1) GTnegativebuzzvar -= 15;
}

void leave(themainmenuO& menu) {
  Gwhichmenuvar = menu_page::hub;
  menu.LTbacktobuzzvar = 0;
  clear_buzz_effects();
}

void go_to_active_menu(themainmenuO& menu) {
  leave(menu);
  open_active_menu(menu);
  menu.LTbacktobuzzvar = 1;
}
}  // namespace

void themainmenuO::alarm5() {
  forecast_buzz();
  alarm[5] = 5;
}

void themainmenuO::forecast_buzz() {
  Lnowdisplaybuzzvar = 1;
  const double before = expected_buzz();
  if (Gwhichmenuvar != menu_page::daily_buzz) LTbuzzvar = before;

  count_properties();
  GTpositivebuzzvar = GTnegativebuzzvar = 0;
  forecast_daily_special();
  forecast_foods();
  forecast_events();

  LTbuzzdrawvar = expected_buzz();
  if (is_same(LTbuzzdrawvar, before)) return;
  Lalphayellowvar = 1.1;
  if (Gwhichmenuvar != menu_page::checklist && Gwhichmenuvar < 20) play(buzzchangeSND);
}

void open_daily_buzz(themainmenuO& menu) {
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
}  // namespace

const Page daily_buzz_page{
    .number = menu_page::daily_buzz,
    .title = "Daily Buzz",
    .draw = draw_daily_buzz,
    .controls =
        {
            {.area = plate(1), .act = leave, .label = "< Back to Main", .is_back = true},
            {.area = plate(2), .act = go_to_active_menu, .label = "Go to: Active Menu"},
        },
};
