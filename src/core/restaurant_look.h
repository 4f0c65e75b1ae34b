// The restaurant grows with its stars: counter, interior, and one more prep station for each of the first four.
#pragma once

// Puts up the look of the current star rating. Stations that it installs become free; none is ever taken away but the ninth.
void apply_restaurant_look();
