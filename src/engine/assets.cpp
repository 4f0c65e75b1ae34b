#include "engine/assets.h"

#include <cstdlib>
#include <unordered_map>

extern const Asset sprites[], backgrounds[], sounds[], fonts[];
extern const int sprites_count, backgrounds_count, sounds_count, fonts_count;

namespace {
const Asset* look_up(std::span<const Asset> rows, int number) {
  static std::unordered_map<const Asset*, std::unordered_map<int, const Asset*>> tables;
  auto& table = tables[rows.data()];
  if (table.empty())
    for (const auto& row : rows) table[row.number] = &row;
  auto found = table.find(number);
  return found == table.end() ? nullptr : found->second;
}
}  // namespace

std::span<const Asset> all_sprites() { return {sprites, std::size_t(sprites_count)}; }
std::span<const Asset> all_backgrounds() { return {backgrounds, std::size_t(backgrounds_count)}; }
std::span<const Asset> all_sounds() { return {sounds, std::size_t(sounds_count)}; }

const Asset* find(Sprite sprite) { return look_up(all_sprites(), sprite.number); }
const Asset* find(Background background) { return look_up(all_backgrounds(), background.number); }
const Asset* find(Sound sound) { return look_up(all_sounds(), sound.number); }
const Asset* find(Font font) { return look_up({fonts, std::size_t(fonts_count)}, font.number); }

Sprite sprite_named(const std::string& name) {
  for (const auto& row : all_sprites())
    if (name == row.name) return row.number;
  return {};
}

std::string asset_folder() {
  const char* other = std::getenv("PELMORA_ASSETS");
  return other ? other : PELMORA_ASSETS;
}
