#include "engine/instance.h"

#include <algorithm>

#include "engine/canvas.h"
#include "engine/stage.h"

Instance::Instance()
    : x(stage.place_of_newcomer_.x),
      y(stage.place_of_newcomer_.y),
      sprite(stage.kind_of_newcomer_->sprite),
      kind_(stage.kind_of_newcomer_) {}

Box Instance::shape() const {
  const Asset* picture = find(sprite);
  if (!picture) return {x, y, x, y};
  const double left = x - picture->origin_x * scale_x, right = left + picture->width * scale_x;
  const double top = y - picture->origin_y * scale_y, bottom = top + picture->height * scale_y;
  return {std::min(left, right), std::min(top, bottom), std::max(left, right), std::max(top, bottom)};
}

void Instance::destroy() {
  if (!alive_) return;
  alive_ = false;
  destroyed();
}

void Instance::draw(Canvas& canvas) {
  if (sprite) canvas.draw(sprite, position(), {.scale_x = scale_x, .scale_y = scale_y});
}
