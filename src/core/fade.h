// A fade to black and back, under which the game changes rooms, views and pages.
#pragma once

#include <span>

#include "engine/stage.h"

// Something that happens so many frames after the fade began.
struct Cue {
  int frame;
  void (*act)();
};

class Fade : public Instance {
 public:
  void created() override;
  void step() override { ++frame_; }
  void alarm0() override;
  void draw(Canvas& canvas) override;

 protected:
  // The fade ends with the last cue. It turns at the given frame, after a tenth of the darkness each frame.
  explicit Fade(std::span<const Cue> cues, int turns_at = 25) : cues_(cues), turns_at_(turns_at) {}

 private:
  double darkness() const;

  std::span<const Cue> cues_;
  int turns_at_;
  int frame_ = 0;
};

// The grey logo of the mode that the game is in, on the middle of the screen.
void draw_loading_logo(Canvas& canvas, double opacity);
