/*
 * Plays the game for a test by handing the global stage presses and keys one frame at a time, and
 * notes the sounds it makes. Taps, swipes and keys all end in plays, which runs one frame and then
 * after_frame. Stage, sounds and working folder are shared by the whole process, so the
 * constructor resets them, the destructor clears up, and two Plays can't be alive together.
 */
#include "play.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <stdexcept>
#include <utility>

#include "core/career.h"
#include "engine/device.h"
#include "engine/ini.h"
#include "engine/sound.h"
#include "engine/window.h"

namespace fs = std::filesystem;

Play::Play(std::uint64_t seed) {
  stage.clear();
  reset_career();
  forget_files();
  set_developer(false);
  end_game(false);
  seed_random(seed);
  listen([this](Sound sound) { sounds_.push_back(sound); });
  home_ = fs::current_path();
  // mkdtemp writes the final name over the six X's, so it needs a string of its own to change.
  // Files with relative paths then land in this folder.
  std::string folder = fs::temp_directory_path() / "pelmora-XXXXXX";
  folder_ = mkdtemp(folder.data());
  fs::current_path(folder_);
}

Play::~Play() {
  stage.clear();
  stop_all_sounds();
  // The listener holds this object, so it has to go before the object does. The folder is left
  // before it is removed.
  listen({});
  fs::current_path(home_);
  fs::remove_all(folder_);
}

void Play::enter(const Room& room) { stage.start(room); }

void Play::plays(const Stage::Input& input) {
  stage.frame(input);
  if (after_frame) after_frame();
}

void Play::frames(int count) {
  for (int i = 0; i < count; ++i) plays({});
}

void Play::reaches(Point grid) {
  const Point way = grid - pointer_;
  // A finger needs time for a long way: 18 across and 24 down is exactly 30 and costs nothing, 30
  // and 40 is 50 and takes pace frames.
  if (std::hypot(way.x, way.y) > 30) frames(pace);
  pointer_ = grid;
}

void Play::presses(Point grid) {
  reaches(grid);
  plays({.presses = {{Stage::Press::down, finger, grid}}});
}

void Play::drags(Point grid) {
  pointer_ = grid;
  plays({.presses = {{Stage::Press::moved, finger, grid}}});
}

void Play::releases() { plays({.presses = {{Stage::Press::up, finger, pointer_}}}); }

void Play::taps(Point grid) {
  reaches(grid);
  // Down and up arrive in the same frame.
  plays({.presses = {{Stage::Press::down, finger, grid}, {Stage::Press::up, finger, grid}}});
}

void Play::taps(Point grid, Finger other) {
  const Finger usual = std::exchange(finger, other);
  taps(grid);
  finger = usual;
}

void Play::swipes(Point from, Point to, int steps) {
  presses(from);
  // From 100 to 200 in four steps the finger passes 125, 150 and 175 and ends exactly on the
  // target.
  for (int i = 1; i <= steps; ++i) drags({from.x + (to.x - from.x) * i / steps, from.y + (to.y - from.y) * i / steps});
  releases();
}

void Play::taps_on(const Instance& one) {
  const Box box = one.shape();
  const Point seen = stage.view_origin();
  // Aims at the middle of the visible part: in a view from 0 to 1024, a box from 900 to 1100 is
  // tapped at 962.
  const double left = std::max(box.left, seen.x), right = std::min(box.right, seen.x + 1024);
  const double top = std::max(box.top, seen.y), bottom = std::min(box.bottom, seen.y + 600);
  taps(room_to_grid({(left + right) / 2, (top + bottom) / 2}));
}

void Play::types(int key) {
  holds(key);
  lets_go(key);
}

void Play::types(const std::string& keys) {
  for (char key : keys) types(int(key));
}

void Play::holds(int key) { plays({.keys = {{key}}}); }
void Play::lets_go(int key) { plays({.keys = {{key, false}}}); }

int Play::heard(Sound sound) const { return int(std::ranges::count(sounds_, sound)); }

void Play::looks(const std::string& name) {
  // Must come before the window is created; a driver already set in the environment is kept.
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  static Window window("Pelmora");
  const auto path = fs::path(asset_folder()).parent_path() / "gallery";
  fs::create_directories(path);
  window.show();
  window.save_picture(path / (name + ".png"));
}

std::string music_playing() {
  std::string playing;
  for (const Asset& sound : all_sounds())
    if (std::string_view(sound.name).ends_with("MUS") && is_playing(sound.number)) playing += sound.name;
  return playing;
}

Kind& kind_named(std::string_view name) {
  if (Kind* kind = find_kind(name)) return *kind;
  // A misspelt name stops the test here instead of passing on a null pointer.
  throw std::invalid_argument("no object is called " + std::string(name));
}

Instance& create(std::string_view name, double x, double y) { return kind_named(name).create(x, y); }

int count(std::string_view name) {
  int n = 0;
  stage.for_each(kind_named(name), [&n](Instance&) { ++n; });
  return n;
}

void destroy_every(std::string_view name) {
  stage.for_each(kind_named(name), [](Instance& one) { one.destroy(); });
}
