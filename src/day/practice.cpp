// Practice: one order of the same food after another, or one chore after the other, always at the first prep station.
#include "core/mode.h"
#include "core/values/day.h"
#include "core/values/menu.h"
#include "day/theworkdayO.h"
#include "day/visitors.h"

void theworkdayO::alarm6() {
  const bool is_chores = GTfooddisplayvar == food::the_chores;
  if (LTslidevar == 0) {
    LTslidevar = is_tutorial() ? 1 : 100 + GTfooddisplayvar;
    create<TST_thetasterO>();
  }
  if (is_tutorial()) return;
  alarm[6] = is_chores ? 30 : 20;
  if (Gprepstation1var != PrepStation::free) return;
  const double object = is_chores ? station::restroom + GTchorepracticevar : Lfoodpracticevar;
  seat_at(1, {.look = customerhiddenS.number, .voice = 0}, int(object));  // the taste tester stands by
}
