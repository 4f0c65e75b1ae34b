/*
 * Runs saving, loading and quitting on alarms, and reports the outcome with plates. A
 * savingthegameO does its work at alarm 0 or 5, then decides at alarm 11 whether the game ends,
 * goes on or was never to end. Each result passes through tell_player, whose broken plate also
 * remembers that a quit has been refused.
 */
#include "core/saving.h"

#include "core/career.h"
#include "core/fade.h"
#include "core/menu_pages.h"
#include "core/slots.h"
#include "core/ways.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/ini.h"
#include "engine/sound.h"

namespace {
Point gap_between_figures() { return stage.view_origin() + Point{636, 570}; }

// Lies where the other plate spins, long enough to be read, and before whatever fades there.
struct BrokenPlate : Instance {
  bool refuses_to_quit = false;

  // It outlives a change of room, and its depth is one less than that of the black screen, so it
  // shows in front of it.
  void created() override {
    persistent = true;
    depth = -1001;
    alarm[0] = 150;
  }
  void alarm0() override { destroy(); }
  void draw(Canvas& canvas) override { canvas.draw(notsavedS, gap_between_figures(), {.scale = 0.5}); }
};
const Known<BrokenPlate> broken_plate{"BrokenPlate"};
}  // namespace

// Clearing the old plates first leaves at most one, and lets a success take back an earlier
// failure.
bool tell_player(bool is_saved) {
  destroy_every<BrokenPlate>();
  if (!is_saved) create<BrokenPlate>();
  return is_saved;
}

void savingthegameO::created() {
  persistent = true;
  // Both answers must be taken now: alarm 0 removes the plate long before alarm 11 needs them.
  quits_ = Gwhichmenuvar == menu_page::quitting;
  const auto* plate = oldest<BrokenPlate>();
  quits_anyway_ = plate && plate->refuses_to_quit;
  if (GTsaveorloadvar == SaveOrLoad::save) alarm[0] = 10;
  if (GTsaveorloadvar == SaveOrLoad::load) alarm[5] = 10;
  alarm[11] = 70;
}

void savingthegameO::alarm0() { is_saved_ = tell_player(save_career(kept::slot_save)); }

void savingthegameO::alarm5() { tell_player(load_career()); }

// A quit goes through if the save succeeded, or if the player had already been refused once.
void savingthegameO::alarm11() {
  if (quits_ && (is_saved_ || quits_anyway_)) {
    alarm[10] = 15;
    return;
  }
  if (quits_) go_on_playing();
  destroy();
}

// The career would be lost. The player may make room on the disk, or quit again while the plate tells of it.
void savingthegameO::go_on_playing() {
  tell_player(false);
  // There is one to find, because tell_player(false) has just created it.
  auto& plate = *oldest<BrokenPlate>();
  plate.refuses_to_quit = true;
  plate.alarm[0] = 270;  // it takes three seconds to reach the menu
  // Left at quitting, the next savingthegameO would take itself for another quit.
  Gwhichmenuvar = menu_page::hub;
  go_to_management(SaveOrLoad::neither);
}

void savingthegameO::alarm10() {
  stop_all_sounds();
  end_game();
}

void DUMYsaveplateO::created() {
  depth = -300;
  alarm[0] = 60;
}

void DUMYsaveplateO::step() {
  Lmyanglevar -= 20;
  if (exists<savingthegameO>()) destroy();
}

void DUMYsaveplateO::draw(Canvas& canvas) {
  canvas.draw(saveintoplateS, gap_between_figures(), {.scale = 0.5, .angle = Lmyanglevar});
  canvas.draw(savingintoroomS, gap_between_figures(), {.scale = 0.5});
}

void tempbackforquitO::draw(Canvas& canvas) {
  canvas.fill({-5, -5, 1285, 800}, black);
  canvas.draw(MPLMlogograyS, stage.view_origin() + Point{512, 300}, {.opacity = Lmyalphavar});
}

// Here an older file that is still unsaved only holds back the spinning plate; for the options
// below it brings the broken one.
void save_from_menu() {
  if (tell_player(save_career(kept::full_save)) && all_files_saved()) create<DUMYsaveplateO>();
}

void save_options_from_menu() {
  if (tell_player(save_options() && all_files_saved())) create<DUMYsaveplateO>();
}

void save_unlocked_festival() { tell_player(save_career(kept::partial_save)); }
