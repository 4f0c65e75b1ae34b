// The window: what the player sees, touches and types. It may have any size; the 1024 x 600 view is stretched over it.
// On a small display that is held upright the view lies on its side: the player turns the device.
#pragma once
#include <string>

#include "engine/stage.h"

class Window {
 public:
  explicit Window(const std::string& title, int width = int(grid_width),
                  int height = int(grid_height));  // a size with no display gives a picture in memory
  ~Window();
  Window(const Window&) = delete;

  void fit_display();    // covers a small display whole, and is as large as fits on a big one
  bool is_open() const;  // false, after a line of error output, where there is no display
  bool is_left() const;  // the player has closed it; it is no longer seen
  Stage::Input read();   // what the devices did since the last time
  void show();           // draws the stage
  void finish();         // until the picture is really there, which the graphics chip does on its own time
  void wait();           // until the next of 30 frames a second is due
  bool save_picture(const std::string& path);  // of what was shown last, as PNG

 private:
  struct Parts;
  std::unique_ptr<Parts> parts_;
};
