/*
 * Builds an instance from what the stage holds at that moment: kind_of_newcomer_ must point to a
 * kind before the constructor runs, since its sprite is read there.
 */
#include "engine/instance.h"

#include "engine/canvas.h"
#include "engine/stage.h"

Instance::Instance()
    : x(stage.place_of_newcomer_.x),
      y(stage.place_of_newcomer_.y),
      sprite(stage.kind_of_newcomer_->sprite),
      kind_(stage.kind_of_newcomer_) {}

Box Instance::shape() const { return shape_of(sprite, position(), scale_x, scale_y); }

void Instance::destroy() {
  if (!alive_) return;
  // Cleared before destroyed() runs, so a destroy() called from there returns at once.
  alive_ = false;
  destroyed();
}

void Instance::draw(Canvas& canvas) {
  if (sprite) canvas.draw(sprite, position(), {.scale_x = scale_x, .scale_y = scale_y});
}
