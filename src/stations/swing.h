// Small motions that the things at the counter share.
#pragma once

// A value that runs up and down between two bounds.
struct Swing {
  double value = 0, pace = 0.05, low = 0, high = 1;
  bool rising = true;

  bool step() {  // false in the one frame in which it rests at the bottom
    if (rising && value < high) return value += pace, true;
    rising = false;
    if (value > low) return value -= pace, true;
    rising = true;
    return false;
  }
  operator double() const { return value; }
};

// How food that was dropped on a dish bounces: up first, then down to its place.
struct Bounce {
  double offset = 0.2, velocity = 1;
  void step() {
    if (offset <= 0) return;
    velocity -= 0.25;
    offset += velocity;
  }
};
