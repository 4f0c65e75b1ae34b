// The screens before the first day: logo, title, slots.
#include <filesystem>

#include "core/career.h"
#include "core/rooms.h"
#include "core/saving.h"
#include "core/slots.h"
#include "core/title.h"
#include "disk.h"
#include "gallery.h"

namespace {

// What is saved comes out of these globals, so each call overwrites the career before it. After
// the last call they still hold that last career, not an empty one.
void keep_career(int slot, double days, double money, double star) {
  Gwhichuservar = slot;
  GDdaytotalvar = days;
  Gmoneyvar = money;
  Grestaurantstarvar = star;
  save_career(kept::slot_save);
}

// Shows slots in three conditions: 1, 2 and 4 hold careers from small to large numbers, 3 has no
// file, and 5 is a link to itself that can't be opened. create_symlink throws if the name exists,
// so the working directory has to be without that file.
void open_slots(Play& play) {
  keep_career(1, 12, 1840, 1);
  keep_career(2, 47, 23615, 3);
  keep_career(4, 212, 2148920, 6);
  std::filesystem::create_symlink("Ndata5file.ini", "Ndata5file.ini");  // leads nowhere
  play.enter(titlescreenR);
  play.frames(180);
  play.taps({512, 300});
}

const Screen makers{"title-makers", [](Play& play) {
                      play.enter(titlescreenR);
                      play.frames(30);
                    }};
const Screen splash{"title-splash", [](Play& play) {
                      play.enter(titlescreenR);
                      play.frames(180);
                    }};
const Screen slots{"title-slots", open_slots};
// The taps at x 160, 300 and 440 in these screens lie one slot apart, so here the second slot is
// chosen, which holds a career.
const Screen deleting{"title-deleting", [](Play& play) {
                        open_slots(play);
                        play.taps({515, 490});
                        play.taps({300, 250});
                      }};
// The third slot, the one that open_slots leaves without a career.
const Screen welcome{"title-welcome", [](Play& play) {
                       open_slots(play);
                       play.taps({440, 250});
                     }};
const Screen loading{"title-loading", [](Play& play) {
                       open_slots(play);
                       play.taps({160, 250});
                       play.frames(20);
                     }};
const Screen plate{"saving-plate", [](Play& play) {
                     play.enter(mainmenuR);
                     save_from_menu();
                     play.frames(3);
                   }};
const Screen broken_plate{"saving-failed", [](Play& play) {
                            // Has to be made before the save and lives until the lambda returns,
                            // so the frames after the save run under the limit too.
                            const FullDisk disk;
                            play.enter(mainmenuR);
                            save_from_menu();
                            play.frames(3);
                          }};
const Screen quit{"quitting", [](Play& play) {
                    play.enter(mainmenuR);
                    create<tempbackforquitO>();
                    play.frames(12);
                  }};

}  // namespace
