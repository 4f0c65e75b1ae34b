// Chores and surprises at the counter, each at the moments in which the player wonders what to do next.
#include "chores/dishes.h"
#include "chores/photo.h"
#include "chores/restroom.h"
#include "chores/robbery.h"
#include "chores/rodents.h"
#include "chores/texting.h"
#include "chores/trash.h"
#include "core/values/equipment.h"
#include "core/values/mail.h"
#include "core/values/menu.h"
#include "day/backdrop.h"
#include "day/quick_day.h"
#include "day/theworkdayO.h"
#include "foods/burger.h"
#include "foods/corn_dog.h"
#include "foods/fries.h"
#include "foods/pretzel.h"
#include "gallery.h"
#include "kitchen.h"

namespace {
// The chore lies open, and four orders wait beside it.
template <class T>
ScreenOf<Kitchen> open(
    const char* name, std::function<void(Kitchen&, T&)> works = [](Kitchen&, T&) {}, int level = 1) {
  // The lambda copies the works and the level, because it runs after open() has returned and its
  // parameters are gone.
  return {name, [=](Kitchen& play) {
            start(QuickDay{.menu = {food::corn_dog}, .star = 1});
            // The slots are emptied before the first frame runs, so the corn dog of the menu is
            // not in them during the 250 frames. The orders in the picture are those placed by
            // hand below.
            for (int slot = 1; slot <= 6; ++slot) GAMslot(slot) = station::none;
            play.frames(250);
            Gcustomerwaitvar = 5000;
            // The image is a global that belongs to whoever arrives next, so it is set before each
            // arrival that should look different.
            Gcustomerimagevar = customer08bS.number;
            play.arrives<BUGR_barO>({}, 1);
            Gcustomerimagevar = customer02bS.number;
            play.arrives<CDOG_barO>({}, 3);
            play.arrives<FRYS_barO>({}, 4);
            play.arrives<PRZL_barO>({}, 5);
            // The level goes to the three chores that have one and must be set before the chore
            // arrives. For the other chores it changes nothing that they are given here.
            Gdisposalstarvar = Gdishesstarvar = Gtrashstarvar = level;
            // Place 2 was left free between the orders at 1 and 3, so the chore stands among them.
            T& chore = play.arrives<T>({}, 2);
            play.opens(chore);
            works(play, chore);
          }};
}

// All seven chores wait in places 1 to 7 and none is opened, so the picture shows them as the
// player first meets them.
const ScreenOf<Kitchen> waiting{"chores-waiting", [](Kitchen& play) {
                                  start(QuickDay{.menu = {food::corn_dog}, .star = 4});
                                  for (int slot = 1; slot <= 6; ++slot) GAMslot(slot) = station::none;
                                  play.frames(250);
                                  play.arrives<W_DISP_barO>({}, 1);
                                  play.arrives<W_DISH_barO>({}, 2);
                                  play.arrives<W_TRSH_barO>({}, 3);
                                  play.arrives<W_RDNT_barO>({}, 4);
                                  play.arrives<W_SNAP_barO>({}, 5);
                                  play.arrives<W_DATE_barO>({}, 6);
                                  play.arrives<W_ROBB_barO>({}, 7);
                                }};
const ScreenOf<Kitchen> practice{"chores-practice", [](Kitchen& play) {
                                   // Practice does not go through QuickDay: the globals that
                                   // describe it are set by hand before the workday is created.
                                   Gspecialeventvar = -1;
                                   Gtryoutorpracticevar = 0;
                                   GTfooddisplayvar = food::the_chores;
                                   create<backgroundchangeO>();
                                   create<theworkdayO>();
                                   GTchorepracticevar = 3;
                                   play.frames(100);
                                   // The workday has to bring this chore by itself within the 100
                                   // frames. If it did not, there would be no instance to
                                   // dereference here.
                                   play.opens(*oldest<W_RDNT_barO>());
                                 }};
const auto restroom_screen = open<W_DISP_barO>("chore-restroom");
const auto better_restroom = open<W_DISP_barO>(
    "chore-restroom-2", [](Kitchen&, auto&) {}, 2);
const auto best_restroom = open<W_DISP_barO>(
    "chore-restroom-3", [](Kitchen&, auto&) {}, 3);
// Four frames after the tap the flush is still under way. The picture of the sanitizer waits 20
// frames after the same tap before it adds anything.
const auto flushed = open<W_DISP_barO>("chore-restroom-flush", [](Kitchen& play, auto&) {
  play.taps(room_to_grid({625, 175}));
  play.frames(4);
});
const auto sanitizer = open<W_DISP_barO>("chore-restroom-sanitize", [](Kitchen& play, auto&) {
  play.taps(room_to_grid({625, 175}));
  play.frames(20);
  play.adds(restroom::sanitize);
  play.frames(6);
});
const auto dishes_screen = open<W_DISH_barO>("chore-dishes");
// The strokes change direction each time, and no frames run afterwards, so the picture catches the
// last stroke itself.
const auto washed = open<W_DISH_barO>("chore-dishes-wipe", [](Kitchen& play, auto&) {
  play.types(Key::left);
  play.types(Key::right);
  play.types(Key::left);
});
// The 10 frames let the wiping come to rest before the dish is sent up, and 3 more catch it on its
// way. The 3 at the end is the level.
const auto racked = open<W_DISH_barO>(
    "chore-dishes-rack",
    [](Kitchen& play, auto&) {
      play.types(Key::left);
      play.types(Key::right);
      play.frames(10);
      play.types(Key::up);
      play.frames(3);
    },
    3);
const auto trash_screen = open<W_TRSH_barO>("chore-trash");
// The bag needs 15 frames after the first key before it can be thrown. Two frames after the throw
// it is in the air; "chore-trash-swallowed" plays the same keys and looks 3 frames later.
const auto tossed = open<W_TRSH_barO>("chore-trash-toss", [](Kitchen& play, auto&) {
  play.types(Key::up);
  play.frames(15);
  play.types(Key::right);
  play.frames(2);
});
const auto pressed = open<W_TRSH_barO>(
    "chore-trash-cubes", [](Kitchen& play, auto&) { play.types(Key::up), play.frames(20); }, 3);
const auto swallowed = open<W_TRSH_barO>("chore-trash-swallowed", [](Kitchen& play, auto&) {
  play.types(Key::up);
  play.frames(15);
  play.types(Key::right);
  play.frames(5);
});
const auto trap = open<W_RDNT_barO>("chore-rodents");
const auto open_trap = open<W_RDNT_barO>("chore-rodents-open", [](Kitchen& play, auto&) {
  play.types(Key::right);
  play.frames(12);
});
// The three keys follow each other without a pause, and the 12 frames come only at the end, so the
// picture shows the result and not the steps.
const auto shut_trap = open<W_RDNT_barO>("chore-rodents-baited", [](Kitchen& play, auto&) {
  play.types(Key::right);
  play.types(Key::down);
  play.types('C');
  play.frames(12);
});

const auto blank_face = open<W_ROBB_barO>("chore-robbery");
// The witness is fixed before the first key, so the picture does not depend on which one the chore
// picked. The keys stop at H, Y, E and N, which leaves the face without its L and F parts.
const auto half_face = open<W_ROBB_barO>("chore-robbery-half", [](Kitchen& play, auto& robbery) {
  robbery.witness_number = 6;
  play.types("HHHHYYEN");
  play.frames(5);
});
// Sets the witness before typing. A letter that is repeated steps its part of the face on:
// "HHHYYYYEENNLFFF" presses H three times, Y four times and L once.
void draws(Kitchen& play, W_ROBB_barO& robbery, int witness, const char* keys) {
  robbery.witness_number = witness;
  play.types(keys);
  play.frames(5);
}
const auto whole_face = open<W_ROBB_barO>(
    "chore-robbery-whole", [](Kitchen& play, auto& robbery) { draws(play, robbery, 7, "HHHYYYYEENNLFFF"); });
// Enter hands the finished face in. The next screen does the same with another witness and other
// keys, and the two show the two outcomes.
const auto caught = open<W_ROBB_barO>("chore-robbery-caught", [](Kitchen& play, auto& robbery) {
  draws(play, robbery, 5, "HHYEENNNLLFFFF");
  play.types_enter();
});
const auto escaped = open<W_ROBB_barO>("chore-robbery-escaped", [](Kitchen& play, auto& robbery) {
  draws(play, robbery, 2, "HYYENLLLF");
  play.types_enter();
});

// Written after the chore has opened, so that these values replace the ones it started with.
const auto photo_screen = open<W_SNAP_barO>("chore-photo", [](Kitchen&, auto& photo) {
  photo.LSNAPwhichonevar = 9;
  photo.Lquotevar = 28;
});

const auto greeting = open<W_DATE_barO>("chore-texting");
// The day is changed after the chat has opened, and the 90 frames give it time to get from the
// greeting to the question.
const auto question = open<W_DATE_barO>("chore-texting-question", [](Kitchen& play, auto&) {
  GEMdatingdaysvar = 17;
  play.frames(90);
});
// All three values are set before the question appears. The answer is typed after 90 frames, when
// there is something to answer, and 20 more show the reply.
const auto reply = open<W_DATE_barO>("chore-texting-reply", [](Kitchen& play, auto&) {
  GEMdatingdaysvar = 7;
  GEMwhoamidatingvar = 3;
  GEMdatingprefvar = 1;
  play.frames(90);
  play.types('X');
  play.frames(20);
});
// Two rounds of 200 frames, each with one answer in the middle, take the chat to its end. The
// points are set first, since the farewell comes after them.
const auto farewell = open<W_DATE_barO>("chore-texting-farewell", [](Kitchen& play, auto&) {
  GEMdatingpointsvar = 6;
  for (int i = 0; i < 2; ++i) {
    play.frames(100);
    play.types('Z');
    play.frames(100);
  }
});
}  // namespace
