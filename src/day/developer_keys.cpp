// Keys that bring about what otherwise takes a lucky day. They need --developer.
#include "core/values/day.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/mail.h"
#include "day/theworkdayO.h"
#include "engine/device.h"
#include "stations/tables.h"

namespace {
// Only the third station is used, and nothing happens unless it is free. No customer is
// introduced, so the look and voice set last remain.
void place(int station_object) {
  if (Gprepstation3var == PrepStation::free) hand_over(3, station_object);
}
}  // namespace

void theworkdayO::key_pressed(int key) {
  if (!developer()) return;
  switch (key) {
    case Key::f12:
      if (!stage.key_held(Key::pad_plus) || !stage.key_held(Key::page_up)) break;
      // The day is not booked at once: alarm 7 first waits until the last guest has gone.
      GTdayfinishedvar = DayState::closing;
      alarm[7] = 10;
      break;
    case 'Z':
      place(station::restroom);
      break;
    case 'Y':
      GEQtipjarvar = 1;
      // The sum shown and the sum paid are set separately and must agree; step() of the day then
      // pays it out.
      GTtipdisplayvar = 8;
      GTmoneyaddvar += 8;
      alarm[3] = 30;
      break;
    case 'X':
      ++GTperfectcombosvar;
      break;
    case 'V':
      ++Gkabobstarvar;
      break;
    case 'T':
      GTtipdisplayvar = mysterious_ticket;
      ++Gmysteryticketsvar;
      alarm[3] = 30;
      break;
    case 'C':
      dating::partner = 1;
      place(station::texting);
      break;
    case 'B':
      ++GSNAPwhichonevar;
      place(station::photo);
      break;
  }
}
