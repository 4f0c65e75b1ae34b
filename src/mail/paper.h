// What a letter is written on: the letterhead of whoever sent it, the picture beside its foot, the room for words.
#pragma once
#include "engine/canvas.h"
#include "engine/geometry.h"

struct Paper {
  Sprite picture, letterhead;
  Box words;
  Type hand(const std::string& text) const;  // as large as fits
};
constexpr Point letter_corner{450, 122};  // of the paper, on the screen
Paper paper_of(double mail);
