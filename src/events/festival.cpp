// A festival: its host wants every recipe of a food, one after the other, and all of them Perfect.
#include "core/foods.h"
#include "day/hud.h"
#include "engine/canvas.h"
#include "events/thespecialeventdayO.h"

void thespecialeventdayO::demand_recipe() {
  alarm[0] = LTalarmtimevar;
  if (LHFrecipecountvar == 0) return;

  // From the end of the list: whatever is beyond the last food's recipes belongs to the one before.
  std::size_t course = event.recipes.size() - 1;
  int left = int(LHFrecipecountvar);
  while (left > event.recipes[course]) left -= event.recipes[course--];
  GHFrecipevar = event.recipes[course] - left + 1;

  --LHFrecipecountvar;
  LTalarmtimevar -= event.hurry;
  for (const auto& change : event.changes)
    if (change.orders_left == LHFrecipecountvar) LTalarmtimevar = change.interval;
  seats({.look = customerhiddenS.number, .voice = 0}, find_food(event.foods[course])->station);
}

bool thespecialeventdayO::recipes_are_over() { return LHFrecipecountvar == 0 && !anybody_left(); }

void thespecialeventdayO::draw_recipes(Canvas& canvas) const {
  canvas.draw(clockHFS, {1024, middle_of_hud});
  canvas.text(text_of(LHFrecipecountvar), {924, middle_of_hud},
              {.font = tophudfontF, .scale = 0.65, .align = Align::right, .centred = true, .colour = white});
  canvas.draw(clocktogoHFS, {974, middle_of_hud});
}
