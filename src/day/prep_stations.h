// Prep stations are where orders, chores and situations arrive. Whoever brings one finds a free prep station and hands
// it over to the new instance.
#pragma once
#include "core/object_numbers.h"
#include "engine/assets.h"

namespace PrepStation {
constexpr int none = -1;
}

void install_prep_stations(double count);
void free_prep_stations();  // all that are installed
void send_everybody_home();
int free_prep_station();  // 1 to 10, or none
bool anybody_left();      // somebody waits in one, or walks off
double row_of(int prep_station);
Sprite label_of(int prep_station);

// Creates a station by its object number. Where no such object is built an empty one takes its place for a frame.
void hand_over(int prep_station, int station_object);

// Who the next order is for. Its station reads this when it is created.
struct Customer {
  int look;  // number of the figure
  int voice;
  bool is_date = false, is_vip = false;
};
void introduce(const Customer&);
