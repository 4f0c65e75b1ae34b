/*
 * Holds what every kind of day shares: who may place an order, where it goes and how money is
 * counted up. A caller takes the turn, which sets Ghaltvar until alarm1 clears it, and then seats
 * a customer at the first free prep station. The rows of labels are drawn by an instance of their
 * own, which reads the blinking from the day.
 */
#include "day/day.h"

#include "core/mode.h"
#include "core/values/day.h"
#include "engine/canvas.h"

namespace {
// They lie behind the orders and their customers.
struct PrepStationRows : Instance {
  const Day* day = nullptr;

  void created() override { depth = 7000; }
  void draw(Canvas& canvas) override {
    for (int number = 1; number <= 9; ++number) {
      if (!day->shows_prep_station(number)) continue;
      const bool is_taken = Gprepstation(number) == PrepStation::taken, blinks = day->Lblinkvar[number] > 0;
      canvas.draw(BARbackprepS, {0, row_of(number)});
      canvas.draw(label_of(number), {25, row_of(number)},
                  {.opacity = !is_taken ? 0.25
                              : blinks  ? day->Lalphablinkvar
                                        : 1});
    }
  }
};
}  // namespace

// The same number means different things: 1 is the closing of a working day but the running of an
// Extra Event.
bool is_serving() { return GTdayfinishedvar == (is_extra_event() ? EventState::running : DayState::open); }

void Day::created() {
  flush_pictures();
  depth = -60;
  create<PrepStationRows>().day = this;
  GTokpausevar = 0;
  GTdayfinishedvar = is_extra_event() ? EventState::briefing : DayState::open;
  LTcustomerCKvar = pick(16);
  alarm[5] = 5;
}

void Day::step() {
  for (double& frames : Lblinkvar)
    if (frames > 0) --frames;
  // Money arrives one unit a frame, so a sum of 8 takes 8 frames.
  if (GTmoneyaddvar > 0) {
    --GTmoneyaddvar;
    ++Gmoneyvar;
  }
}

void Day::alarm5() {
  alarm[5] = 3;
  Lalphablinkvar = Lalphablinkvar == 1 ? 0.1 : 1;
}

bool Day::shows_prep_station(int number) const { return Gprepstation(number) != PrepStation::not_installed; }

bool Day::take_turn(int frames) {
  if (Ghaltvar != 0 || !is_serving()) return false;
  hold_others(frames);
  return true;
}

// A second call while others are held sets the alarm anew, so the wait counts from the latest
// call.
void Day::hold_others(int frames) {
  Ghaltvar = 1;
  alarm[1] = frames;
}

void Day::alarm1() { Ghaltvar = 0; }

// Station 10 blinks in slot 0. The customer is introduced first because hand_over creates the
// station at once.
void Day::seat_at(int prep_station, const Customer& customer, int station_object) {
  Lblinkvar[prep_station % 10] = 45;
  introduce(customer);
  hand_over(prep_station, station_object);
}

bool Day::seat(const Customer& customer, int station_object) {
  const int prep_station = free_prep_station();
  if (prep_station == PrepStation::none) return false;
  seat_at(prep_station, customer, station_object);
  return true;
}

// The position is stored as well as returned: 15 gives 16, and 16 gives 1.
int Day::next_look() { return int(LTcustomerCKvar = LTcustomerCKvar >= 16 ? 1 : LTcustomerCKvar + 1); }
