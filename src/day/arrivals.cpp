// Regular customers: who comes, what they order, and when the next one is due.
#include <algorithm>

#include "core/foods.h"
#include "core/values/day.h"
#include "day/theworkdayO.h"

namespace {
constexpr int retry = 10;

// The twelve people have four outfits each, and one of two voices.
constexpr int outfits = 4;
constexpr int voices[] = {0, 0, 1, 0, 0, 1, 0, 1, 0, 1, 0, 1};

// More stars, richer people. They take turns, four at a time, and change between the rounds.
constexpr int people_by_star[][8] = {
    {0, 1, 2, 3, 0, 1, 2, 3}, {0, 1, 2, 3, 0, 1, 2, 3},   {1, 5, 2, 7, 3, 4, 0, 6},
    {4, 5, 6, 7, 4, 5, 6, 7}, {8, 5, 10, 7, 9, 4, 11, 6}, {8, 9, 10, 11, 8, 9, 10, 11},
};

Customer customer_of(int look) {
  const int index = look - 1, star = within(Grestaurantstarvar, 0, 5);
  const int person = people_by_star[star][index % 8];
  return {.look = customer01aS.number + person * outfits + index / outfits, .voice = voices[person]};
}

double frames_to_next_customer() {
  constexpr int waits[] = {51, 47, 42, 36, 32, 38, 44, 51, 59, 65};  // for each ten percent of buzz
  const int band = within(Gbuzzvar / 10, 0, 9);
  return std::max(90.0, std::trunc(Gtimetofoodvar / 3 - 4 * Gbuzzvar) + waits[band]);
}

int order() {
  const int slots = within(GAMactivemenuitemsvar, 0, menu_slots);
  const bool has_special = Gdailyspecialvar == 2;
  int slot = pick(has_special ? slots + 2 : slots);
  if (slot == 0) slot = slots;
  if (slot > slots) slot = 1;
  return int(GAMslot(slot));
}

// Nobody has a snack in a rush hour, and a good restaurant's customers don't order everything.
bool nobody_wants(int station) {
  const auto food = std::ranges::find(foods, station, &Food::station);
  if (food == foods.end()) return false;
  return food->is_refused() || (GTisitrushhourvar == 1 && food->has(Property::munchies));
}
}  // namespace

void theworkdayO::alarm0() {
  alarm[0] = retry;
  if (!take_turn()) return;
  const int station = order();
  const Customer customer = customer_of(next_look());
  if (nobody_wants(station)) return;
  alarm[0] = frames_to_next_customer();
  seat(customer, station);
}
