/*
 * Runs the game frame by frame: takes in the input, moves the instances, calls their handlers,
 * passes on presses and keys, then removes the dead and changes the room if asked. The stage owns
 * the instances in order of creation, and each Kind keeps plain pointers to its own. Handlers may
 * create, destroy or pause others at any moment, so the dead are only marked until the frame ends,
 * and every walk checks anew who may still act.
 */
#include "engine/stage.h"

#include <algorithm>
#include <numbers>
#include <utility>

#include "engine/canvas.h"
#include "engine/drawing_chance.h"

namespace {
// A static inside the function, because Known objects in other files register before main, perhaps
// before a vector at file level would exist.
std::vector<Kind*>& known_kinds() {
  static std::vector<Kind*> kinds;
  return kinds;
}

constexpr double radians(double degrees) { return degrees * std::numbers::pi / 180; }

bool contains(const std::vector<int>& keys, int key) { return std::find(keys.begin(), keys.end(), key) != keys.end(); }
}  // namespace

// Kinds

void kinds::know(Kind& kind, const char* name, int number, Sprite sprite) {
  kind.name = name;
  kind.number = number;
  // Without a picture given, "CDOG_barO" looks for "CDOG_barS".
  if (!sprite && kind.name.ends_with('O')) sprite = sprite_named(kind.name.substr(0, kind.name.size() - 1) + "S");
  kind.sprite = sprite;
  known_kinds().push_back(&kind);
}

// Kinds without a number all carry -1, so a negative number must find none of them.
Kind* find_kind(int number) {
  for (auto* kind : known_kinds())
    if (number >= 0 && kind->number == number) return kind;
  return nullptr;
}

Kind* find_kind(std::string_view name) {
  for (auto* kind : known_kinds())
    if (kind->name == name) return kind;
  return nullptr;
}

// Null also for a kind whose constructor has to be told something, as its create is empty.
Instance* create_number(int number, double x, double y) {
  auto* kind = find_kind(number);
  return kind && kind->create ? &kind->create(x, y) : nullptr;
}

// Instances

void Stage::add(std::unique_ptr<Instance> newcomer) {
  // Before the move, which leaves newcomer empty.
  newcomer->kind_->instances.push_back(newcomer.get());
  instances_.push_back(std::move(newcomer));
}

void Stage::remove_dead() {
  const auto dead = [](const auto& one) { return !one->alive(); };
  if (std::ranges::none_of(instances_, dead)) return;
  // The kinds must let go of their pointers before the instances are freed below.
  for (const auto& one : instances_)
    if (dead(one)) std::erase(one->kind_->instances, one.get());
  std::erase_if(instances_, dead);
}

// The one safe way along a list of instances, since an action may bring in others and send away whom it likes.
template <class List, class Action>
static void walk(const List& instances, Action action) {
  const auto size = instances.size();  // newcomers are not meant; none leaves the list before the frame ends
  // By index, since a newcomer may make the vector move its storage; the instances themselves stay
  // where they are.
  for (std::size_t i = 0; i < size; ++i) {
    Instance& one = *instances[i];
    if (one.alive()) action(one);
  }
}

void Stage::for_each(const std::function<void(Instance&)>& action) { walk(instances_, action); }

void Stage::for_each(const Kind& kind, const std::function<void(Instance&)>& action) {
  walk(kind.instances, [&](Instance& one) {
    if (one.active()) action(one);
  });
}

void Stage::pause_all_but(const Instance& one) {
  for (auto& other : instances_)
    if (other.get() != &one) other->active_ = false;
}

void Stage::resume_all() {
  for (auto& one : instances_) one->active_ = true;
}

void Stage::resume(Kind& kind) {
  for (auto* one : kind.instances) one->active_ = true;
}

// The frame

template <class Action>
void Stage::everyone(Action action) {
  walk(instances_, [&](Instance& one) {
    if (one.active_ && one.age_ > 0) action(one);  // a newcomer's first frame is the next one
  });
}

void Stage::frame(const Input& input) {
  ++frames_;
  presses_cleared_ = false;
  const auto presses = read_presses(input);
  const auto strokes = read_keys(input);
  // A press counts before the steps, but a lift only in tell_presses(). So a tap that begins and
  // ends within one frame is still seen by step() as a finger that is down.
  for (const auto& press : presses) {
    pointer_ = press.grid;
    if (press.phase == Press::down) down_[int(press.finger)] = true;
  }
  // Ages rise before any handler runs: whoever is active now has at least 1, while one created
  // during this frame stays at 0 and is passed over by everyone().
  for (auto& one : instances_)
    if (one->alive_ && one->active_) {
      ++one->age_;
      for (auto& alarm : one->alarm) alarm.tick();
    }

  everyone([this](Instance& one) { move(one); });
  everyone([this](Instance& one) {
    // Only a shape wholly beyond an edge is outside, touching it is not enough. It is told again
    // in each frame that it stays there.
    const Box all{0, 0, room_ ? room_->width : 0, room_ ? room_->height : 0}, shape = one.shape();
    if (shape.right < all.left || shape.left > all.right || shape.bottom < all.top || shape.top > all.bottom)
      one.outside_room();
  });
  everyone([](Instance& one) { one.step(); });
  everyone([](Instance& one) { one.overlap(); });
  everyone([this](Instance& one) { ring_alarms(one); });

  // After the moves and steps, so that shapes are where they will be drawn, and before the
  // presses, so that entering is heard before being pressed.
  point();
  tell_presses(presses);
  tell_keys(strokes);

  remove_dead();
  if (next_room_) change_room();
}

void Stage::tell_presses(const std::vector<Press>& presses) {
  // Each finger is told as held once a frame at most: at its lift, or at the end if it is still
  // down. Down and up in one frame give pressed, held, released.
  bool hold_heard[2] = {};
  const auto hold = [&](Finger finger, Point grid) {
    if (!down_[int(finger)] || hold_heard[int(finger)]) return;
    hold_heard[int(finger)] = true;
    tell(finger, grid, &Instance::held, &Instance::held_anywhere);
  };
  for (const auto& press : presses) {
    // A handler has called clear_presses(): the rest of the list is dropped, and as down_ is false
    // by then, hold() stays quiet too.
    if (presses_cleared_) break;
    if (press.phase == Press::down) {
      // Set again, because with down, up, down in one frame the lift has cleared what frame() had
      // set.
      down_[int(press.finger)] = true;
      last_tap_ = {press.grid};
      tell(press.finger, press.grid, &Instance::pressed, &Instance::pressed_anywhere);
    }
    if (press.phase == Press::up && down_[int(press.finger)]) {
      hold(press.finger, press.grid);  // where it was lifted: the next one may be down already
      down_[int(press.finger)] = false;
      last_tap_ = {press.grid};
      tell(press.finger, press.grid, &Instance::released, &Instance::released_anywhere);
    }
  }
  hold(Finger::left, pointer_);
  hold(Finger::right, pointer_);
}

void Stage::tell_keys(const std::vector<Stroke>& strokes) {
  for (const auto& stroke : strokes) {
    // Takes out every copy, as down, up, down in one frame made read_keys() add the key twice.
    // This goes on after presses are cleared, so that key_held() stays true to the keyboard.
    std::erase(held_keys_, stroke.key);
    if (stroke.down) held_keys_.push_back(stroke.key);
    if (!stroke.down) {
      hear(&Instance::key_released, stroke.key);
    } else if (const Tap tap{.key = stroke.key}; !presses_cleared_ && !comes_too_soon(tap)) {
      last_tap_ = tap;
      hear(&Instance::key_pressed, stroke.key);
    }
  }
}

// After ignore_second_tap(5) in frame 100, no tap is heard up to frame 104, and from 105 to 119
// only one with another key or more than 40 away. From 120 on all are heard.
bool Stage::comes_too_soon(const Tap& tap) const {
  constexpr double same_place = 40;
  if (frames_ < haste_until_) return true;
  if (frames_ >= second_tap_until_) return false;
  return tap.key ? tap.key == first_tap_.key
                 : std::hypot(tap.place.x - first_tap_.place.x, tap.place.y - first_tap_.place.y) <= same_place;
}

// What the hand does, without touches that began too soon.
std::vector<Stage::Press> Stage::read_presses(const Input& input) {
  std::vector<Press> presses;
  for (const auto& press : input.presses) {
    // Decided when the finger goes down and kept until it is lifted, so the moves and the lift of
    // a refused touch vanish with it.
    bool& ignored = ignored_[int(press.finger)];
    if (press.phase == Press::down) ignored = comes_too_soon({press.grid});
    if (!ignored) presses.push_back(press);
    if (press.phase == Press::up) ignored = false;
  }
  return presses;
}

// What happened to the keys, without the repetitions of a held one. A key counts as held from the first phase on.
std::vector<Stage::Stroke> Stage::read_keys(const Input& input) {
  std::vector<Stroke> strokes;
  // This copy follows each stroke, while held_keys_ only gains here: a key tapped within one frame
  // is still held in step(), and tell_keys() takes it out.
  auto down = held_keys_;
  for (const auto& stroke : input.keys) {
    if (contains(down, stroke.key) == stroke.down) continue;
    strokes.push_back(stroke);
    if (stroke.down) down.push_back(stroke.key), held_keys_.push_back(stroke.key);
    else std::erase(down, stroke.key);
  }
  return strokes;
}

void Stage::move(Instance& one) {
  if (one.friction != 0 && one.speed != 0) {
    // Friction stops at zero and keeps the sign: with friction 1, a speed of -3 becomes -2 and one
    // of 0.5 becomes 0.
    const double slower = std::max(0.0, std::abs(one.speed) - one.friction);
    one.speed = std::copysign(slower, one.speed);
  }
  // Both are added as arrows, with dy pointing up. Speed 3 to the right and gravity 4 upwards give
  // speed 5 at about 53 degrees.
  if (one.gravity != 0) {
    const double dx =
        one.speed * std::cos(radians(one.direction)) + one.gravity * std::cos(radians(one.gravity_direction));
    const double dy =
        one.speed * std::sin(radians(one.direction)) + one.gravity * std::sin(radians(one.gravity_direction));
    one.speed = std::hypot(dx, dy);
    one.direction = std::atan2(dy, dx) * 180 / std::numbers::pi;
  }
  if (one.speed == 0) return;
  // straight ways stay exact
  const double turns = one.direction / 90;
  if (turns == std::floor(turns)) {
    constexpr int right[] = {1, 0, -1, 0}, up[] = {0, 1, 0, -1};
    // The remainder of a negative number is negative in C++, hence the + 4: -90 degrees is -1
    // turn, quarter 3, straight down. Cosines would leave a tiny sideways drift.
    const int quarter = (int(turns) % 4 + 4) % 4;
    one.x += one.speed * right[quarter];
    one.y -= one.speed * up[quarter];
  } else {
    one.x += one.speed * std::cos(radians(one.direction));
    one.y -= one.speed * std::sin(radians(one.direction));
  }
}

void Stage::ring_alarms(Instance& one) {
  using Handler = void (Instance::*)();
  static constexpr Handler handlers[12] = {&Instance::alarm0, &Instance::alarm1,  &Instance::alarm2,
                                           &Instance::alarm3, &Instance::alarm4,  &Instance::alarm5,
                                           &Instance::alarm6, &Instance::alarm7,  &Instance::alarm8,
                                           &Instance::alarm9, &Instance::alarm10, &Instance::alarm11};
  for (int i = 0; i < 12; ++i)
    if (one.alive_ && one.active_ && one.alarm[i].ring_if_due()) (one.*handlers[i])();
}

// A list of its own, so handlers can't disturb it. Unlike everyone(), it includes those created
// earlier in this frame.
std::vector<Instance*> Stage::audience() const {
  std::vector<Instance*> all;
  all.reserve(instances_.size());
  for (const auto& one : instances_)
    if (one->alive_ && one->active_) all.push_back(one.get());
  return all;
}

void Stage::tell(Finger finger, Point grid, void (Instance::*on_shape)(const Touch&),
                 void (Instance::*anywhere)(const Touch&)) {
  const Touch touch{finger, seen_at(grid), grid};
  const auto all = audience();
  // Who is touched is settled before the first handler runs, so one that moves things can't change
  // it. Those touched hear the general handler afterwards as well.
  std::vector<Instance*> touched;
  std::ranges::copy_if(all, std::back_inserter(touched), [&](auto* one) { return one->shape().holds(touch.room); });
  for (auto* one : touched)
    if (one->alive_ && one->active_) (one->*on_shape)(touch);
  for (auto* one : all)
    if (one->alive_ && one->active_) (one->*anywhere)(touch);
}

void Stage::hear(void (Instance::*handler)(int), int key) {
  for (auto* one : audience())
    if (one->alive_ && one->active_) (one->*handler)(key);
}

void Stage::point() {
  everyone([this](Instance& one) {
    const bool under = one.shape().holds(seen_at(pointer_));
    // Only a change is told. As this runs each frame, a thing that slides under a resting pointer
    // is noticed too.
    if (under == one.under_pointer_) return;
    one.under_pointer_ = under;
    under ? one.pointer_enters() : one.pointer_leaves();
  });
}

Point Stage::view_origin() const {
  if (!room_ || room_->views.empty()) return {};
  // A number past the end shows the last view, and so does a negative one, which becomes huge as
  // size_t.
  return room_->views[std::min<std::size_t>(std::size_t(view_), room_->views.size() - 1)];
}

Point Stage::seen_at(Point grid) const { return view_origin() + Point{grid.x * view_width / grid_width, grid.y}; }

bool Stage::key_held(int key) const { return contains(held_keys_, key); }

void Stage::clear_presses() {
  presses_cleared_ = true;
  // The lift of a finger that is down now will not be heard as a release.
  down_[0] = down_[1] = false;
}

void Stage::ignore_second_tap(int in_haste) {
  constexpr int double_tap = 20;  // frames: slow ones take half a second
  clear_presses();
  pointer_ = nowhere;
  // The tap that led here, since last_tap_ is noted before the handlers are called.
  first_tap_ = last_tap_;
  haste_until_ = frames_ + in_haste;
  second_tap_until_ = frames_ + double_tap;
}

// Rooms

void Stage::change_room() {
  // Emptied before the objects are created, so that one of them may already ask for yet another
  // room, which then follows at the end of the next frame.
  room_ = std::exchange(next_room_, nullptr);
  for (auto& one : instances_)
    if (!one->persistent) one->alive_ = false;
  remove_dead();
  ignore_second_tap();
  view_ = 0;
  view_width = grid_width;
  // Each name must belong to a known kind that can be created without being told anything.
  for (auto name : room_->objects) find_kind(name)->create(0, 0);
}

void Stage::start(const Room& room) {
  // First, because clear() also forgets the next room.
  clear();
  go_to(room);
  change_room();
}

void Stage::clear() {
  for (auto& one : instances_) one->alive_ = false;
  remove_dead();
  clear_presses();
  held_keys_.clear();
  room_ = next_room_ = nullptr;
  frames_ = haste_until_ = second_tap_until_ = 0;
  left_alone = false;
  pointer_ = nowhere;
  last_tap_ = {};
}

void Stage::draw(Canvas& canvas) {
  const DrawingChance chance;
  std::vector<Instance*> shown;
  for (auto& one : instances_)
    if (one->alive_ && one->active_ && one->visible) shown.push_back(one.get());
  // Greater depths are painted first and get covered by smaller ones. At equal depth the order of
  // creation holds, so the newer one lies on top.
  std::ranges::stable_sort(shown, [](auto* a, auto* b) { return a->depth > b->depth; });
  for (auto* one : shown) one->draw(canvas);
}
