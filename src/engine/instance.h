// The base of everything that lives on the stage: an object of the game derives from Instance and answers the events it
// cares about.
#pragma once
#include <array>
#include <cmath>

#include "engine/assets.h"
#include "engine/geometry.h"
#include "engine/numbers.h"

class Canvas;
struct Kind;

namespace Direction {
constexpr double right = 0, up = 90, left = 180, down = 270;
}

enum class Finger { left, right };  // a touch is a left press; a mouse has both

struct Touch {
  Finger finger = Finger::left;
  Point room;  // where it is in the room
  Point grid;  // where it is on the 1024 x 600 screen
};

// Counts the frames of its instance down. `alarm[2] = 30;` lets alarm2() run 30 frames later, in the alarm phase; 0 or
// less switches it off.
class Alarm {
 public:
  Alarm& operator=(double frames) {
    left_ = frames > 0 ? std::ceil(frames - 1e-9) : off;
    return *this;
  }
  operator double() const { return left_ > 0 ? left_ : 0; }  // frames left, 0 when off
  Alarm() = default;
  Alarm(const Alarm&) = delete;
  Alarm& operator=(const Alarm& other) { return *this = double(other); }

 private:
  friend class Stage;
  static constexpr double off = -1;
  void tick() {
    if (left_ > 0) --left_;
  }
  bool ring_if_due() {
    if (left_ != 0) return false;
    left_ = off;
    return true;
  }
  double left_ = off;
};

class Instance {
 public:
  Instance();
  virtual ~Instance() = default;
  Instance(const Instance&) = delete;

  // Where it is and how it moves: degrees counterclockwise from the right, pixels a frame; y grows downward.
  double x, y;
  double speed = 0, direction = 0, friction = 0, gravity = 0, gravity_direction = Direction::down;
  void move(double towards, double at_speed) { direction = towards, speed = at_speed; }
  Point position() const { return {x, y}; }

  // What it looks like and where it can be touched: the picture of its own kind unless another is chosen.
  Sprite sprite;
  double scale_x = 1, scale_y = 1;
  double depth = 0;  // larger ones lie behind
  bool visible = true;
  bool persistent = false;  // outlives the room
  Box shape() const;

  std::array<Alarm, 12> alarm;

  void destroy();  // gone at once for everybody else; the running handler finishes
  bool alive() const { return alive_; }
  bool active() const { return active_; }
  const Kind& kind() const { return *kind_; }

  // The events of a frame, in their order. Those that an object doesn't answer do nothing.
  virtual void created() {}
  virtual void destroyed() {}     // not when the room changes: then it is just gone
  virtual void outside_room() {}  // every frame in which its whole shape is outside
  virtual void step() {}
  virtual void overlap() {}  // the moment to ask who lies over whom
  virtual void alarm0() {}
  virtual void alarm1() {}
  virtual void alarm2() {}
  virtual void alarm3() {}
  virtual void alarm4() {}
  virtual void alarm5() {}
  virtual void alarm6() {}
  virtual void alarm7() {}
  virtual void alarm8() {}
  virtual void alarm9() {}
  virtual void alarm10() {}
  virtual void alarm11() {}
  virtual void pressed(const Touch&) {}  // a press on its shape ...
  virtual void held(const Touch&) {}     // ... every frame while a finger is down there
  virtual void released(const Touch&) {}
  virtual void pressed_anywhere(const Touch&) {}  // any press, after those on shapes
  virtual void held_anywhere(const Touch&) {}
  virtual void released_anywhere(const Touch&) {}
  virtual void pointer_enters() {}
  virtual void pointer_leaves() {}
  virtual void key_pressed(int) {}
  virtual void key_released(int) {}
  virtual void draw(Canvas&);  // by itself: its sprite at its place

 private:
  friend class Stage;
  Kind* kind_;
  double age_ = 0;  // its own active frames
  bool alive_ = true, active_ = true, under_pointer_ = false;
};
