// Pictures from the making of the game, over the whole screen. No page opens it yet; while it is open, the menu behind
// it hears no press.
#pragma once
#include "engine/stage.h"

struct theartgalleryO : Instance {
  int Lartslide = 1;
  bool Ldevtext = true;  // the caption shows
  bool Lshowloadvar = false;

  void created() override;
  void pressed_anywhere(const Touch& touch) override;
  void key_pressed(int key) override;
  void draw(Canvas& canvas) override;

 private:
  void turn(int slides);
};
