/*
 * Turns the verdict on an order, or a missed chore, into the tallies of the day and of an event,
 * where only a perfect order lengthens the row and everything else ends it through end_combo.
 */
#include "stations/tally.h"

#include <algorithm>

#include "core/extra_events.h"
#include "core/mode.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/records.h"
#include "engine/sound.h"

namespace {
void count_perfect() {
  if (!is_for_real()) return;
  ++today::perfect_orders;
  ++GTBDgoodcustomervar;
  ++GTperfectcombosvar;
}

// In lessons and practice too: it does no harm there, since the next working day counts from 0 again.
void count_average() {
  end_combo();
  ++today::average_orders;
  const EventFamily* family = event_family();
  const ExtraEvent* event = event_being_played();
  // Without an event family an average order is neither good nor bad for the event, and the same
  // goes for an event that takes only perfect ones.
  if (family && family->average_is_bad) ++GTBDbadcustomervar;
  else if (family && !(event && event->only_perfect)) ++GTBDgoodcustomervar;
}

void count_bad() {
  end_combo();
  if (!is_for_real()) return;
  ++today::bad_orders;
  ++GTBDbadcustomervar;
}
}  // namespace

void count_order(Verdict verdict) {
  if (verdict == Verdict::perfect) count_perfect();
  if (verdict == Verdict::average) count_average();
  if (verdict == Verdict::bad) count_bad();
}

void count_missed_chore() {
  end_combo();
  if (is_for_real()) ++GTBDbadchoresvar;
}

void end_combo() {
  today::best_combo = std::max(today::best_combo, GTperfectcombosvar);
  if (GTperfectcombosvar > 1) {
    if (!is_extra_event()) play(combolockedSND);
    GTflashcombo1var = 1.5;
    GTflashcombo2var = 1;
    // Copied before the reset below, or the flash would have only 0 to show. A row of 0 or 1 ends
    // in silence.
    GTtempcomboholdvar = GTperfectcombosvar;
  }
  GTperfectcombosvar = 0;
}
