// Saving and loading as the player sees it.
#pragma once

#include "engine/stage.h"

// Saves or loads the career a moment after it was made, as GTsaveorloadvar says. When the game is being quit it ends
// it, unless the disk doesn't take the career.
struct savingthegameO : Instance {
  void created() override;
  void alarm0() override;
  void alarm5() override;
  void alarm10() override;
  void alarm11() override;

 private:
  void go_on_playing();
  bool quits_ = false;
  bool is_saved_ = false;
  bool quits_anyway_ = false;  // the player has just been told why the game didn't end
};

// A plate that spins on the display line after a save.
struct DUMYsaveplateO : Instance {
  double Lmyanglevar = 0;

  void created() override;
  void step() override;
  void alarm0() override { destroy(); }
  void draw(Canvas& canvas) override;
};

// The black screen behind which the game saves and quits.
struct tempbackforquitO : Instance {
  double Lmyalphavar = 0;

  void created() override { depth = -1000; }
  void step() override { Lmyalphavar += 0.1; }
  void draw(Canvas& canvas) override;
};

// Gives back whether it is saved. If it isn't, a broken plate tells the player, in any room.
bool tell_player(bool is_saved);

// What the management menu saves by itself, at once. The first two show the plate.
void save_from_menu();
void save_options_from_menu();
void save_unlocked_festival();
