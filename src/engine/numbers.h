// Chance, rounding and numbers as text, the same for every object of the game.
#pragma once
#include <algorithm>
#include <cmath>
#include <cstdint>
#include <string>

double random(double below);           // a real in [0, below)
int pick(double most);                 // random(most), rounded: 0 to most, the ends half as likely
void seed_random(std::uint64_t seed);  // the chance that play depends on; what is drawn has its own

inline double nearest(double value) { return std::nearbyint(value); }  // an exact half goes to the even neighbour
inline bool is_same(double a, double b) { return std::abs(a - b) < 0.00001; }

// A whole number in these bounds, whatever a damaged file may have held.
inline int within(double value, int least, int most) { return int(std::clamp(value, double(least), double(most))); }

std::string text_of(double value);  // 3 reads "3", 3.5 reads "3.50"
