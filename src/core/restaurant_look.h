// The restaurant grows with its stars: counter, interior, and one more prep station for each of the first four.
#pragma once

#include "engine/assets.h"

class Canvas;

// One of the five that show a rating; the sixth turns them all to platinum.
Sprite small_star(int number, double rating);

int prep_stations_of_restaurant();  // with its current stars

// Puts up the look of the current star rating. Stations that it installs become free; none is ever taken away but the
// ninth.
void apply_restaurant_look();

void put_up_training_kitchen();  // for the lessons
void put_up_first_restaurant();  // after them

// The room with its counter. The interiors of lessons and of Extra Events are drawn larger than the others.
void draw_restaurant(Canvas& canvas, Background interior, Background counter);

// The dark band at its foot, on which the figures of the day stand. Lessons and practice have none.
void draw_foot_band(Canvas& canvas);
