// Every slide of the first day, as the player meets it, and the panels that follow.
#include "foods/burger.h"
#include "gallery.h"
#include "pupil.h"

namespace {
using Lesson = ScreenOf<Pupil>;

// Returns the steps instead of taking them, so that the table below can hold them. The number is
// copied into the function, which runs later.
std::function<void(Pupil&)> slide(double number) {
  return [number](Pupil& play) {
    play.learns_until(number);
    play.frames(45);
  };
}
std::function<void(Pupil&)> after_a_mistake(double number) {
  return [number](Pupil& play) {
    play.learns_until(number);
    play.taps_ticket();
    play.frames(45);
  };
}

// The first panel needs no tap and the eighth needs seven, hence the count from 1.
std::function<void(Pupil&)> panel(int number) {  // in the management room
  return [number](Pupil& play) {
    play.arrives(menu_page::slides_after_tutorial);
    for (int i = 1; i < number; ++i) play.taps("Next Page");
    play.frames(45);
  };
}

// The numbers jump from 5 to 9 because the lesson does.
const Lesson lessons[] = {
    {"tutorial-01", slide(1)},
    {"tutorial-02", slide(2)},
    {"tutorial-03", slide(3)},
    {"tutorial-04", slide(4)},
    {"tutorial-04-1", after_a_mistake(4)},
    {"tutorial-05", slide(5)},
    {"tutorial-09", slide(9)},
    {"tutorial-10", slide(10)},
    {"tutorial-11", slide(11)},
    {"tutorial-12", slide(12)},
    {"tutorial-13", slide(13)},
    {"tutorial-13-1", after_a_mistake(13)},
    {"tutorial-14", slide(14)},
    {"tutorial-15", slide(15)},
    {"tutorial-16", slide(16)},
    {"tutorial-16-1", slide(16.1)},
    {"tutorial-16-2",
     [](Pupil& play) {
       play.learns_until(16.2);
       play.frames(150);
     }},
    {"tutorial-16-2-open",
     [](Pupil& play) {
       play.learns_until(16.2);
       // Gives a burger time to arrive, for the next step needs one to tap.
       play.frames(60);
       play.taps_bar(*oldest<BUGR_barO>());
       play.frames(90);
     }},
    {"tutorial-16-3", slide(16.3)},
    {"tutorial-16-4", slide(16.4)},
    {"tutorial-panel-1", panel(1)},
    {"tutorial-panel-2", panel(2)},
    {"tutorial-panel-3", panel(3)},
    {"tutorial-panel-4", panel(4)},
    {"tutorial-panel-5", panel(5)},
    {"tutorial-panel-6", panel(6)},
    {"tutorial-panel-7", panel(7)},
    {"tutorial-panel-8", panel(8)},
};
}  // namespace
