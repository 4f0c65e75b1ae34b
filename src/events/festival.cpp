// A festival: its host wants every recipe of a food, one after the other, and all of them Perfect.
#include <numeric>

#include "core/foods.h"
#include "core/values/day.h"
#include "day/hud.h"
#include "engine/canvas.h"
#include "events/thespecialeventdayO.h"

namespace {
struct Festival : EventScript {
  // The base class is built before this runs, so `day` is already set when orders() adds up the
  // recipes.
  double LHFrecipecountvar = orders();  // still to come
  double LTalarmtimevar = day.event.interval;

  explicit Festival(thespecialeventdayO& day) : EventScript(day) {
    for (int number : day.event.foods) find_food(number)->star_level = find_food(number)->highest_level();
  }

  double bring_order() override {
    // Taken before demand_next() changes it, so a new interval counts from the following order on.
    const double interval = LTalarmtimevar;
    if (LHFrecipecountvar > 0) demand_next();
    return interval;
  }

  void demand_next() {
    const ExtraEvent& event = day.event;
    // Counts recipes from 1 across all foods, then takes off each food's share. With recipes {3,
    // 4} and 3 still to come, 7 - 3 + 1 = 5 becomes recipe 2 of the second food.
    int recipe = orders() - int(LHFrecipecountvar) + 1;
    std::size_t course = 0;
    while (recipe > event.recipes[course]) recipe -= event.recipes[course++];
    GHFrecipevar = recipe;
    day.seat({.look = customerhiddenS.number, .voice = 0}, find_food(event.foods[course])->station);

    --LHFrecipecountvar;
    // The count is already lowered here, so `orders_left` means those after the present order. A
    // matching change replaces the interval, hurry included.
    LTalarmtimevar -= event.hurry;
    for (const auto& change : event.changes)
      if (change.orders_left == LHFrecipecountvar) LTalarmtimevar = change.interval;
  }

  // The last recipe is out when the count reaches 0, but its guest may still be waiting.
  bool is_over() const override { return LHFrecipecountvar == 0 && !anybody_left(); }

  int orders() const override { return std::accumulate(day.event.recipes.begin(), day.event.recipes.end(), 0); }

  std::string to_come() const override { return text_of(LHFrecipecountvar) + " TO GO"; }

  void draw(Canvas& canvas) const override {
    canvas.draw(clockHFS, {1024, middle_of_hud});
    canvas.text(text_of(LHFrecipecountvar), {924, middle_of_hud},
                {.font = tophudfontF, .scale = 0.65, .align = Align::right, .centred = true, .colour = white});
    canvas.draw(clocktogoHFS, {974, middle_of_hud});
  }
};
}  // namespace

std::unique_ptr<EventScript> EventScript::festival(thespecialeventdayO& day) { return std::make_unique<Festival>(day); }
