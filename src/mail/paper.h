// What a letter is written on: the letterhead of whoever sent it, the picture beside its foot, the hand.
#pragma once
#include "engine/canvas.h"

struct Paper {
  Sprite picture, letterhead;
  Point text;  // where it begins
  Type hand;
};
constexpr Point letter_corner{450, 122};  // of the paper, on the screen
Paper paper_of(double mail);
