/*
 * Finds the register's rows for pictures, sounds and fonts by number or by name. Each find builds
 * a table for its kind at the first call and keeps it. The tables point at the rows themselves, so
 * a result stays valid as long as the program runs.
 */
#include "engine/assets.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <fstream>
#include <vector>

extern const Asset sprites[], backgrounds[], sounds[], fonts[];
extern const int sprites_count, backgrounds_count, sounds_count, fonts_count;

namespace {
using ByNumber = std::vector<const Asset*>;
// Rows may come in any order, but their numbers must be 0 or more. Numbers 0, 1 and 5 give a table
// of six, with null at 2 to 4.
ByNumber by_number(std::span<const Asset> rows) {
  ByNumber table;
  for (const auto& row : rows) {
    table.resize(std::max(table.size(), std::size_t(row.number) + 1));
    table[std::size_t(row.number)] = &row;
  }
  return table;
}
const Asset* look_up(const ByNumber& table, int number) {
  // As size_t, -1 is larger than any table, so the one comparison also catches "none".
  return std::size_t(number) < table.size() ? table[std::size_t(number)] : nullptr;
}
}  // namespace

std::span<const Asset> all_sprites() { return {sprites, std::size_t(sprites_count)}; }
std::span<const Asset> all_backgrounds() { return {backgrounds, std::size_t(backgrounds_count)}; }
std::span<const Asset> all_sounds() { return {sounds, std::size_t(sounds_count)}; }

const Asset* find(Sprite sprite) {
  static const ByNumber table = by_number(all_sprites());
  return look_up(table, sprite.number);
}
const Asset* find(Background background) {
  static const ByNumber table = by_number(all_backgrounds());
  return look_up(table, background.number);
}
const Asset* find(Sound sound) {
  static const ByNumber table = by_number(all_sounds());
  return look_up(table, sound.number);
}
const Asset* find(Font font) {
  static const ByNumber table = by_number({fonts, std::size_t(fonts_count)});
  return look_up(table, font.number);
}

Box shape_of(Sprite sprite, Point at, double scale_x, double scale_y) {
  const Asset* picture = find(sprite);
  // An unknown sprite takes up no room: an empty box at its place.
  if (!picture) return {at.x, at.y, at.x, at.y};
  const double left = at.x - picture->origin_x * scale_x, right = left + picture->width * scale_x;
  const double top = at.y - picture->origin_y * scale_y, bottom = top + picture->height * scale_y;
  // A negative scale mirrors the picture and swaps its sides. With origin 10, width 50 and scale
  // -1 at x 100, left is 110 and right 60, and the box runs from 60 to 110.
  return {std::min(left, right), std::min(top, bottom), std::max(left, right), std::max(top, bottom)};
}

Sprite sprite_named(const std::string& name) {
  for (const auto& row : all_sprites())
    if (name == row.name) return row.number;
  return {};
}

std::string asset_folder() {
  const char* other = std::getenv("PELMORA_ASSETS");
  return other ? other : PELMORA_ASSETS;
}

bool has_texts_and_fonts() {
  std::vector<std::string> files{"texts.txt"};
  for (int i = 0; i < fonts_count; ++i) files.push_back(fonts[i].name + std::string(".ttf"));
  const auto missing = [](const std::string& file) {
    const std::string path = asset_folder() + "/" + file;
    // peek gives EOF both for a file that can't be opened and for an empty one.
    const bool is_missing = std::ifstream(path).peek() == EOF;
    if (is_missing) std::fprintf(stderr, "pelmora: %s is missing\n", path.c_str());
    return is_missing;
  };
  // Counts instead of stopping at the first, so that each missing file gets its line.
  return std::ranges::count_if(files, missing) == 0;
}
