/*
 * Keeps the state of each prep station and brings customers to them. A free number is looked up,
 * the customer is introduced through global values, and hand_over marks the station and creates
 * its object. Whatever is above free counts as occupied, and the closing waits for that.
 */
#include "day/prep_stations.h"

#include "core/foods.h"
#include "core/values/day.h"
#include "stations/station.h"

// With a count of 4, stations 1 to 4 become free and 5 to 9 are not installed. The tenth is left
// alone.
void install_prep_stations(double count) {
  Gprepstationvar = count;
  for (int number = 1; number <= 9; ++number)
    Gprepstation(number) = number <= count ? PrepStation::free : PrepStation::not_installed;
}

void free_prep_stations() {
  for (int number = 1; number <= 10; ++number)
    if (Gprepstation(number) != PrepStation::not_installed) Gprepstation(number) = PrepStation::free;
}

void send_everybody_home() {
  every_station([](Station& one) { one.destroy(); });
  free_prep_stations();
}

bool anybody_left() {
  for (int number = 1; number <= 10; ++number)
    if (Gprepstation(number) > PrepStation::free) return true;
  return false;
}

// The lowest free number wins, so the tenth is taken only when all others are occupied or not
// installed.
int free_prep_station() {
  for (int number = 1; number <= 10; ++number)
    if (Gprepstation(number) == PrepStation::free) return number;
  return PrepStation::none;
}

// Station 1 lies at 100 and station 9 at 580.
double row_of(int prep_station) { return 40 + 60 * prep_station; }

// Holds for 1 to 9 only; the tenth has no label.
Sprite label_of(int prep_station) {
  constexpr Sprite labels[] = {BAR1prepS, BAR2prepS, BAR3prepS, BAR4prepS, BAR5prepS,
                               BAR6prepS, BAR7prepS, BAR8prepS, BAR9prepS};
  return labels[prep_station - 1];
}

void introduce(const Customer& customer) {
  Gcustomerimagevar = customer.look;
  GTmaleorfemalevar = customer.voice;
  GTlovepointsvar = customer.is_date;
  GTstarpointsvar = customer.is_vip;
}

namespace {
// Stands in for an empty slot of the menu: nobody comes.
struct BLANK_barO : Instance {
  // Copied on creation, because the next hand_over overwrites the global value before or after the
  // alarm goes off.
  double Lwhichprepstationvar = GTapplyprepstvar;

  void created() override { alarm[0] = 1; }

  void alarm0() override {
    Gprepstation(int(Lwhichprepstationvar)) = PrepStation::free;
    destroy();
  }
};
const Known<BLANK_barO> known{"BLANK_barO", station::none};
}  // namespace

void hand_over(int prep_station, int station_object) {
  Gprepstation(prep_station) = PrepStation::taken;
  // Must be set before the object is created, which may read it while it is being built, as
  // BLANK_barO does.
  GTapplyprepstvar = prep_station % 10;
  const double y = row_of(prep_station);
  if (!create_number(station_object, -200, y)) create<BLANK_barO>(-200, y);
}
