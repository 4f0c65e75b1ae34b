// A player without a screen: a seeded game on a clean stage, touched and typed at like the real one, as fast as the
// machine can. Its saves go to an empty folder of its own, the working directory as long as it plays.
//
//   Play play;
//   play.enter(restaurantR);
//   auto& bar = create<CDOG_barO>(-200, 105);
//   play.frames(40);
//   play.taps(room_to_grid({60, 105}));     play.types('K');     play.looks("corn-dog");
#pragma once
#include <filesystem>
#include <functional>
#include <ostream>
#include <string>
#include <vector>

#include "engine/numbers.h"
#include "engine/stage.h"

class Play {
 public:
  explicit Play(std::uint64_t seed = 1);
  ~Play();

  void enter(const Room& room);  // with an empty stage behind
  void frames(int count = 1);
  template <class Condition>
  bool until(Condition condition, int at_most = 10000) {  // false if it never came true
    for (int i = 0; i < at_most && !condition(); ++i) frames();
    return condition();
  }

  // On the 1024 x 600 grid, the places that a finger would touch. Each is part of the next frame, which it plays.
  Finger finger = Finger::left;  // or the other mouse button
  int pace = 0;                  // frames that a hand takes from one place to another; the quickest need none
  void presses(Point grid);
  void drags(Point grid);  // the finger stays down
  void releases();
  void taps(Point grid);  // down and up again in one frame
  void taps(Point grid, Finger other);
  void swipes(Point from, Point to, int steps = 6);  // down, along and up
  void taps_on(const Instance& one);                 // the middle of what is seen of it

  void types(int key);                  // down in this frame, up in the next
  void types(const std::string& keys);  // one after the other
  void holds(int key);
  void lets_go(int key);

  int heard(Sound sound) const;  // how often it started since the last forget()
  void forget() { sounds_.clear(); }

  std::function<void()> after_frame;  // what else happens; may throw to break off what is being done

  void looks(const std::string& name);  // saves the screen as build/gallery/NAME.png

 private:
  void plays(const Stage::Input& input);
  void reaches(Point grid);
  std::filesystem::path home_, folder_;
  std::vector<Sound> sounds_;
  Point pointer_{};
};

std::string music_playing();  // the only music that goes on; none if there is silence

// Pictures and sounds have names in the report of a test.
template <class One>
requires requires(One one) { find(one)->name; }
void PrintTo(const One& one, std::ostream* out) {
  const Asset* asset = find(one);
  *out << (asset ? asset->name : "none");
}

// Objects that the game keeps to a file of its own, by their names.
Kind& kind_named(std::string_view name);  // fails if there is none
Instance& create(std::string_view name, double x = 0, double y = 0);
int count(std::string_view name);
inline bool exists(std::string_view name) { return count(name) > 0; }
void destroy_every(std::string_view name);

inline Point room_to_grid(Point room) { return room - stage.view_origin(); }
