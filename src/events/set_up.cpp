/*
 * Replaces the restaurant's owned foods, menu slots and prep stations with those of the event
 * being played; foods that count as specialties keep their ownership, and without an event nothing
 * changes.
 */
#include "events/set_up.h"

#include "core/extra_events.h"
#include "core/foods.h"
#include "day/prep_stations.h"

void set_up_event() {
  const ExtraEvent* event = event_being_played();
  if (!event) return;
  for (const Food& food : foods)
    if (!food.is_specialty()) food.ownership = -1;
  for (int slot = 1; slot <= menu_slots; ++slot) GAMslot(slot) = station::none;

  // Raised before each use, so the first food lands in slot 1.
  int slot = 0;
  for (int number : event->foods) {
    const Food& food = *find_food(number);
    food.ownership = 1;
    if (!event_family()->lends_foods) GAMslot(++slot) = food.station;  // the guests choose among them
  }
  GAMactivemenuitemsvar = double(event->foods.size());
  install_prep_stations(event_family()->prep_stations);
}
