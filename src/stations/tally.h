// What counts of an order or a chore that is over, whatever is shown and heard of it: the tallies of the day, the row
// of perfect orders, and the good and bad orders of an event.
#pragma once

enum class Verdict { perfect, average, bad };

void count_order(Verdict);
void count_missed_chore();
void end_combo();  // the row of perfect orders is over; the best one is kept
