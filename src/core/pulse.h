// A light that swells and fades without end.
#pragma once

// `direction` is 1 while it swells and -1 while it fades. On the frame it turns down it takes its first step at once.
inline void pulse(double& light, double& direction, double low, double high) {
  constexpr double step = 0.025;
  if (direction == 1) {
    light += step;
    if (light > high) direction = -1;
  }
  if (direction == -1) {
    light -= step;
    if (light < low) direction = 1;
  }
}
