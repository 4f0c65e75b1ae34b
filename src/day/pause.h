// The pause menu. It belongs to the backdrop of the restaurant, the only one who goes on while everything else there
// stands still and is hidden, and who therefore draws the paused scene.
#pragma once
#include "engine/stage.h"

struct PauseMenu : Instance {
  bool Lpausenowvar = false;
  bool Lpauseyousurevar = false;  // the second page asks whether to leave
  bool Lwaitasecvar = false;      // a page has just opened, or the game is on its way out: the buttons are locked
  bool Lrainloopsndvar = false;   // rain is to be heard
  Background Lrestaurantvar, Lrestcountervar;

  void created() override;
  void step() override;  // a day that is left alone waits
  void pressed_anywhere(const Touch& touch) override;
  void key_pressed(int key) override;
  void alarm11() override { Lwaitasecvar = false; }

 protected:
  void draw_pause(Canvas& canvas) const;

 private:
  void pause();
  void resume();
  void turn_page();
  void quit();
  void leave(double save_or_load);

  std::vector<Sound> hushed_;  // what sizzles, bubbles or runs at the counter
};
