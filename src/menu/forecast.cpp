// "Daily Buzz", and the forecast that it shows: how the next day will go by the active menu, the equipment and the last
// day's results.
#include "core/career_names.h"
#include "core/foods.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "menu/pages.h"
#include "menu/screens/screens.h"

namespace {
// The negative part is stored as a number below zero, so it is added. The sum itself may fall
// below zero.
double expected_buzz() { return Gbuzzvar + GTpositivebuzzvar + GTnegativebuzzvar; }

// At most one of the two flags is 1: a new special adds 5, yesterday's special takes 5 away, and
// none leaves the buzz as it is.
void forecast_daily_special() {
  const bool is_on = Gdailyspecialvar == 2, is_yesterdays = progress::last_special == GT_AMslot1var;
  GTBDdailyspecialvar = is_on && !is_yesterdays;
  GTBDrotdailyspecialvar = is_on && is_yesterdays;
  GTpositivebuzzvar += 5 * GTBDdailyspecialvar;
  GTnegativebuzzvar -= 5 * GTBDrotdailyspecialvar;
}

void forecast_foods() {
  using enum Property;
  // Counts only what goes past the free number and never less than 0: three health_nuts with one
  // free count as 2 and bring 10.
  const auto beyond = [](Property property, double free) { return std::max(0.0, count_of(property) - free); };
  GTpositivebuzzvar += 5 * count_of(rich_dish) + 5 * beyond(health_nuts, 1);
  // Each dish is worth 2.5, so an odd count leaves a half for nearest() to round: three give 7.5.
  if (GEQcarryoutvar == 1) GTpositivebuzzvar += nearest(2.5 * count_of(to_go));
  GTnegativebuzzvar -= 5 * count_of(menu_rot) + 5 * beyond(fatty_mcfats, 2) + 5 * count_of(work_liquor);

  // These come and go with the time of day.
  GTflexpositivevar = 5 * (count_of(late_night_chow) + count_of(breakfast) + count_of(afternoon_delight));
  // The flexible values are assigned afresh above, not added up from the last run, and they stay
  // out of expected_buzz().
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
  destroy_every("BDbuzzcreatorO");
  destroy_every("ICONBDbuzzO");
}

void go_to_active_menu(themainmenuO& menu) {
  leave(menu);
  open_active_menu(menu);
  // Must follow leave(), which sets this mark back to 0.
  menu.LTbacktobuzzvar = 1;
}
}  // namespace

// Sets itself again, so the forecast keeps following changes to the menu.
void themainmenuO::alarm5() {
  forecast_buzz();
  alarm[5] = 5;
}

void themainmenuO::forecast_buzz() {
  Lnowdisplaybuzzvar = 1;
  // Taken before the sums are cleared; it is what the new forecast is compared with.
  const double before = expected_buzz();
  if (Gwhichmenuvar != menu_page::daily_buzz) LTbuzzvar = before;

  count_properties();
  // The forecast functions only add and subtract, so without this each run would pile up on the
  // last. The properties are counted first because forecast_foods() reads them.
  GTpositivebuzzvar = GTnegativebuzzvar = 0;
  forecast_daily_special();
  forecast_foods();
  forecast_events();

  LTbuzzdrawvar = expected_buzz();
  // An unchanged forecast ends here, without the yellow flash or the sound.
  if (is_same(LTbuzzdrawvar, before)) return;
  Lalphayellowvar = 1.1;
  if (Gwhichmenuvar != menu_page::checklist && Gwhichmenuvar < 20) play(buzzchangeSND);
}

void open_daily_buzz(themainmenuO& menu) {
  // Set before the forecast, which then leaves LTbuzzvar alone.
  Gwhichmenuvar = menu_page::daily_buzz;
  menu.forecast_buzz();  // the strip follows it
  create("BDbuzzcreatorO", 535, 340);
}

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
