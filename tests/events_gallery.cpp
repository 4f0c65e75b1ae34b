// The Extra Events, from their briefing to both of their ends.
#include "contestant.h"
#include "gallery.h"

namespace {
using Event = ScreenOf<Contestant>;

// The frames are counted from the start of the event, after the briefing.
void plays(Contestant& play, double mode, int event, int frames) {
  play.chooses(mode, event);
  play.begins();
  play.frames(frames);
}
// The frames must be long enough for a first order to be there when the key is typed. The last
// forty let it open.
void opens(Contestant& play, double mode, int event, int frames) {
  plays(play, mode, event, frames);
  play.types('1');
  play.frames(40);
}
// No frames pass before the cook takes over, so no order is missed at the start. That keeps the
// event going for the thousands of frames the late pictures need.
void cooks(Contestant& play, double mode, int event, int frames) {
  plays(play, mode, event, 0);
  play.cooks(Cook::good, frames);
}
// The result is written into a running event and alarm 3 is set to its last step, so the event
// closes with these numbers. Setting them before the start could lose them.
void ends(Contestant& play, double mode, int event, double good, double bad) {
  plays(play, mode, event, 200);
  GTBDgoodcustomervar = good;
  GTBDbadcustomervar = bad;
  play.day().alarm[3] = 1;
  play.frames(60);
}

// Each constant pairs the name of a picture with the steps that lead to it.
const Event party{"event-catering-briefing", [](Contestant& play) { play.chooses(Mode::catering, 7); }};
const Event guests{"event-catering-play", [](Contestant& play) { plays(play, Mode::catering, 2, 500); }};
const Event plate{"event-catering-order", [](Contestant& play) { opens(play, Mode::catering, 1, 1000); }};
const Event last_guests{"event-catering-last-seconds", [](Contestant& play) { cooks(play, Mode::catering, 2, 3000); }};
// Thirty frames are few enough to catch the banner of the start, which the pictures of the play
// leave behind.
const Event invitation{"event-catering-banner", [](Contestant& play) { plays(play, Mode::catering, 2, 30); }};
const Event party_won{"event-catering-won", [](Contestant& play) { ends(play, Mode::catering, 3, 22, 1); }};
const Event party_lost{"event-catering-lost", [](Contestant& play) { ends(play, Mode::catering, 4, 12, 4); }};
// The same event and the same twelve good orders as in the picture before, but two bad ones
// instead of four, which leads to another ending.
const Event party_missed{"event-catering-missed", [](Contestant& play) { ends(play, Mode::catering, 4, 12, 2); }};

const Event challenge{"event-deza-vari-briefing", [](Contestant& play) { play.chooses(Mode::deza_vari, 4); }};
const Event wave{"event-deza-vari-play", [](Contestant& play) { plays(play, Mode::deza_vari, 5, 130); }};
const Event close_up{"event-deza-vari-order", [](Contestant& play) { opens(play, Mode::deza_vari, 4, 200); }};
const Event last_wave{"event-deza-vari-last-wave", [](Contestant& play) { cooks(play, Mode::deza_vari, 4, 4000); }};
const Event on_air{"event-deza-vari-banner", [](Contestant& play) { plays(play, Mode::deza_vari, 2, 30); }};
const Event contest_won{"event-deza-vari-won", [](Contestant& play) { ends(play, Mode::deza_vari, 7, 40, 1); }};
const Event contest_lost{"event-deza-vari-lost", [](Contestant& play) { ends(play, Mode::deza_vari, 1, 3, 3); }};

const Event festival{"event-festival-briefing", [](Contestant& play) { play.chooses(Mode::festival, 7); }};
const Event recipes{"event-festival-play", [](Contestant& play) { plays(play, Mode::festival, 7, 500); }};
const Event recipe{"event-festival-order", [](Contestant& play) { opens(play, Mode::festival, 1, 200); }};
const Event last_recipes{"event-festival-last-recipes", [](Contestant& play) { cooks(play, Mode::festival, 4, 7700); }};
const Event threat{"event-festival-banner", [](Contestant& play) { plays(play, Mode::festival, 2, 30); }};
const Event festival_won{"event-festival-won", [](Contestant& play) { ends(play, Mode::festival, 7, 42, 0); }};
// A single bad order goes with this defeat, so the festival that is won has none.
const Event festival_lost{"event-festival-lost", [](Contestant& play) { ends(play, Mode::festival, 1, 3, 1); }};
}  // namespace
