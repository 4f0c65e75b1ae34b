/*
 * Draws chance from one of two generators, the second while a DrawingChance lives, so that
 * painting never shifts the numbers play gets.
 */
#include "engine/numbers.h"

#include <cstdio>
#include <random>

#include "engine/drawing_chance.h"

namespace {
std::mt19937_64 play_source{20260101}, drawing_source;
bool drawing = false;
}  // namespace

DrawingChance::DrawingChance() { drawing = true; }
DrawingChance::~DrawingChance() { drawing = false; }

void seed_random(std::uint64_t seed) {
  play_source.seed(seed);
  drawing_source.seed(seed);
}

double random(double below) {
  auto& source = drawing ? drawing_source : play_source;
  // The top 53 bits, as many as a double holds exactly, times 2^-53: from 0 to just under 1.
  return below * (double(source() >> 11) * 0x1.0p-53);
}

int pick(double most) { return int(nearest(random(most))); }

std::string text_of(double value) {
  char text[400];
  const bool whole = value == std::floor(value);
  std::snprintf(text, sizeof text, whole ? "%.0f" : "%.2f", value == 0 ? 0 : value);
  return text;
}
