// The options, which all careers share.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/options.inc"
#undef VALUE

namespace option {
inline constexpr double& still_sky = GOPex1var;
inline constexpr double& asked_for_rating = GOPex4var;
inline constexpr double& memory = GOPex5var;
inline constexpr double& food_order = GOPex7var;
inline constexpr double& no_banners = GOPexTFvar;
}  // namespace option
