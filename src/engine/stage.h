// The stage: rooms, the instances in them, and the frame that they live by. There is one, and the objects speak to it
// in plain words:
//
//   auto& bar = create<CDOG_barO>(-200, 105);         count<CDOG_barO>()
//   create<GFXmulticolordropsO>(x, y, red);           what follows the place is told to its constructor
//   every<ICONfoodsO>([](auto& icon) { icon.alarm[4] = 2; });
//   if (auto* day = oldest<theworkdayO>()) day->alarm[3] = 30;
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/instance.h"

// What all instances of one class share. Exactly that class: derived ones are kinds of their own.
struct Kind {
  std::string name;
  int number = -1;                                      // by which values of the game name it; -1 if none does
  Sprite sprite;                                        // picture and touch shape of its instances
  std::function<Instance&(double x, double y)> create;  // empty if a newcomer has to be told something
  std::vector<Instance*> instances;                     // in order of creation
};

struct Room {
  std::string_view name;
  std::vector<Point> views{{0, 0}};         // upper left corners of the 1024 x 600 cut-outs
  std::vector<std::string_view> objects{};  // stand in it from the beginning
  double width = 1280, height = 800;
};

namespace Key {
constexpr int backspace = 8, enter = 13, space = 32, page_up = 33, left = 37, up = 38, right = 39, down = 40,
              pad_0 = 96, pad_9 = 105, pad_times = 106, pad_plus = 107, pad_minus = 109, pad_point = 110, f12 = 123,
              back = backspace;
}

class Stage {
 public:
  // What the devices did since the last frame.
  struct Press {
    enum Phase { down, moved, up } phase;
    Finger finger;
    Point grid;
  };
  struct Stroke {
    int key;
    bool down = true;  // or up
  };
  struct Input {
    std::vector<Press> presses;
    std::vector<Stroke> keys;
  };

  void frame(const Input& input = {});  // everything but the drawing
  void draw(Canvas& canvas);
  void start(const Room& room);  // the beginning of the game: a clean stage in this room
  void clear();                  // no instance, room, press or key is left

  void go_to(const Room& room) { next_room_ = &room; }  // at the end of the frame
  const Room* room() const { return room_; }
  void show_view(int number) { view_ = number; }
  int view() const { return view_; }
  Point view_origin() const;
  double view_width = grid_width;   // of the room on the screen, until the room is left
  Point seen_at(Point grid) const;  // the place in the room
  long frames() const { return frames_; }
  bool left_alone = false;  // the window is hidden, or the player has turned to another one

  bool key_held(int key) const;
  bool finger_down(Finger finger = Finger::left) const { return down_[int(finger)]; }
  Touch pointer() const { return {Finger::left, seen_at(pointer_), pointer_}; }
  void clear_presses();  // nobody hears what is still pending
  // Something new lies under the hand: a page, a menu, a question. The second tap of a double one, on the same place or
  // key, was meant for what was there before and isn't heard. In the frames `in_haste` no tap is: nobody has seen yet
  // what is there. The hand points at nothing until it moves.
  void ignore_second_tap(int in_haste = 0);
  bool awaits_second_tap() const { return frames_ + 1 < second_tap_until_; }  // in the next frame

  void pause_all_but(const Instance& one);
  void resume_all();
  void resume(Kind& kind);

  template <class T, class... Told>
  T& create(double x, double y, Told&&... told);
  void for_each(const std::function<void(Instance&)>& action);  // of whatever kind, paused or not
  void for_each(const Kind& kind, const std::function<void(Instance&)>& action);
  const std::vector<std::unique_ptr<Instance>>& instances() const { return instances_; }

 private:
  friend class Instance;
  static constexpr Point nowhere{-1000, -1000};
  struct Tap {
    Point place = nowhere;
    int key = 0;
  };
  void add(std::unique_ptr<Instance> newcomer);
  void remove_dead();
  void change_room();
  bool comes_too_soon(const Tap& tap) const;
  std::vector<Press> read_presses(const Input& input);
  std::vector<Stroke> read_keys(const Input& input);
  void tell_presses(const std::vector<Press>& presses);
  void tell_keys(const std::vector<Stroke>& strokes);
  void move(Instance& one);
  template <class Action>
  void everyone(Action action);             // who has lived since the last frame
  std::vector<Instance*> audience() const;  // those who may hear a press or key
  void tell(Finger finger, Point grid, void (Instance::*on_shape)(const Touch&),
            void (Instance::*anywhere)(const Touch&));
  void hear(void (Instance::*handler)(int), int key);
  void point();
  void ring_alarms(Instance& one);

  std::vector<std::unique_ptr<Instance>> instances_;
  const Room* room_ = nullptr;
  const Room* next_room_ = nullptr;
  int view_ = 0;
  long frames_ = 0;
  Point pointer_ = nowhere;
  bool down_[2] = {};
  bool ignored_[2] = {};      // until it is lifted
  Tap last_tap_, first_tap_;  // first_tap_ made the last change, and a second one may follow
  long haste_until_ = 0, second_tap_until_ = 0;
  bool presses_cleared_ = false;
  std::vector<int> held_keys_;
  Kind* kind_of_newcomer_ = nullptr;
  Point place_of_newcomer_;
};

inline Stage stage;

template <class T>
Kind& kind_of();
Kind* find_kind(int number);  // null if no such object is built
Kind* find_kind(std::string_view name);

// Makes an object known by name and number: `static const Known<CDOG_barO> known{"CDOG_barO", 79};` beside its class.
// Without a picture given, it has the one of its own name, if there is one. What has no picture of its kind, and is
// never looked up, needs no such line.
// Nothing else refers to that line, so a static library would silently lose it: the game is linked from object files.
template <class T>
struct Known {
  explicit Known(const char* name, int number = -1, Sprite sprite = {});
};

// The plain words.

template <class T, class... Told>
T& create(double x = 0, double y = 0, Told&&... told) {
  return stage.create<T>(x, y, std::forward<Told>(told)...);
}
Instance* create_number(int number, double x, double y);  // null if no such object is built

template <class T>
int count() {
  int n = 0;
  for (auto* one : kind_of<T>().instances) n += one->alive() && one->active();
  return n;
}
template <class T>
bool exists() {
  return count<T>() > 0;
}

template <class T>
T* oldest() {
  for (auto* one : kind_of<T>().instances)
    if (one->alive() && one->active()) return static_cast<T*>(one);
  return nullptr;
}

template <class T, class Action>
void every(Action action) {
  stage.for_each(kind_of<T>(), [&](Instance& one) { std::invoke(action, static_cast<T&>(one)); });
}
template <class T>
void destroy_every() {
  every<T>([](T& one) { one.destroy(); });
}

inline void go_to(const Room& room) { stage.go_to(room); }

// How it is done.

namespace kinds {
void know(Kind& kind, const char* name, int number, Sprite sprite);
}

template <class T>
Kind& kind_of() {
  static Kind kind = [] {
    Kind made;
    if constexpr (std::is_default_constructible_v<T>)
      made.create = [](double x, double y) -> Instance& { return stage.create<T>(x, y); };
    return made;
  }();
  return kind;
}

template <class T>
Known<T>::Known(const char* name, int number, Sprite sprite) {
  kinds::know(kind_of<T>(), name, number, sprite);
}

template <class T, class... Told>
T& Stage::create(double x, double y, Told&&... told) {
  kind_of_newcomer_ = &kind_of<T>();
  place_of_newcomer_ = {x, y};
  auto newcomer = std::make_unique<T>(std::forward<Told>(told)...);
  T& one = *newcomer;
  add(std::move(newcomer));
  one.created();
  return one;
}
