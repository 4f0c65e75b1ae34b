// Pictures, sounds and fonts by name. The names themselves are made from assets/register.tsv by the build.
#pragma once
#include <span>
#include <string>

#include "engine/geometry.h"

// Each kind counts for itself, from 0; -1 is none. Some values of the game hold such a number, so numbers convert.
struct Sprite {
  int number = -1;
  constexpr Sprite() = default;
  constexpr Sprite(double number) : number(int(number)) {}
  constexpr explicit operator bool() const { return number >= 0; }
  constexpr bool operator==(const Sprite&) const = default;
};
struct Background {
  int number = -1;
  constexpr Background() = default;
  constexpr Background(double number) : number(int(number)) {}
  constexpr bool operator==(const Background&) const = default;
};
struct Sound {
  int number = -1;
  constexpr Sound() = default;
  constexpr Sound(double number) : number(int(number)) {}
  constexpr explicit operator bool() const { return number >= 0; }
  constexpr bool operator==(const Sound&) const = default;
};
struct Font {
  int number = -1;
  constexpr bool operator==(const Font&) const = default;
};

// A row of the register.
struct Asset {
  int number;
  const char* name;
  int pictures, width, height, origin_x, origin_y;  // of a font: width is its size and height the height of a line
};
const Asset* find(Sprite);  // null for a number that the register doesn't know
const Asset* find(Background);
const Asset* find(Sound);
const Asset* find(Font);
Box shape_of(Sprite, Point at, double scale_x = 1, double scale_y = 1);  // what its picture takes up, without turns
std::span<const Asset> all_sprites();
std::span<const Asset> all_backgrounds();
std::span<const Asset> all_sounds();
Sprite sprite_named(const std::string& name);  // no sprite if there is none

std::string asset_folder();  // where the build has put the finished files

// Without a picture or a sound the game goes on, without its texts and fonts it can't. False, and a line of error
// output for each one, if any is missing.
bool has_texts_and_fonts();

#include "asset_names.h"
