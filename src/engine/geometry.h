// Places, areas and colours.
#pragma once
#include <cstdint>

struct Point {
  double x = 0, y = 0;
  constexpr Point operator+(Point other) const { return {x + other.x, y + other.y}; }
  constexpr Point operator-(Point other) const { return {x - other.x, y - other.y}; }
  constexpr bool operator==(const Point&) const = default;
};

struct Box {
  double left = 0, top = 0, right = 0, bottom = 0;
  // With left 0 and right 10 neither 0 nor 10 is held, so a point on the border of two adjoining
  // boxes is in neither, and a box of no width holds nothing.
  constexpr bool holds(Point p) const {
    return p.x > left && p.x < right && p.y > top && p.y < bottom;
  }  // edges excluded
};

// The screen that all is measured on, whatever size the window has.
constexpr double grid_width = 1024, grid_height = 600;

constexpr Point middle_of(const Box& area) { return {(area.left + area.right) / 2, (area.top + area.bottom) / 2}; }

using Colour = std::uint32_t;  // red in the low byte

// Each part must lie in 0 to 255, as a larger one runs into the next byte: rgb(255, 160, 64) is
// 255 + 160 * 256 + 64 * 65536, or 0x40A0FF.
constexpr Colour rgb(int red, int green, int blue) { return Colour(red | green << 8 | blue << 16); }

constexpr Colour white = rgb(255, 255, 255), black = 0, red = rgb(255, 0, 0), green = rgb(0, 128, 0),
                 blue = rgb(0, 0, 255), yellow = rgb(255, 255, 0), lime = rgb(0, 255, 0), orange = rgb(255, 160, 64),
                 grey = rgb(128, 128, 128), dark_grey = rgb(64, 64, 64), maroon = rgb(128, 0, 0),
                 fuchsia = rgb(255, 0, 255), olive = rgb(128, 128, 0);
