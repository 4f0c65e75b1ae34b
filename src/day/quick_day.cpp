/*
 * Starts a working day directly. The career and options are reset first, then the star and the
 * menu slots are filled, and the day's controller is created last, when all of that stands.
 */
#include "day/quick_day.h"

#include <algorithm>

#include "core/career.h"
#include "core/foods.h"
#include "core/music_box.h"
#include "core/restaurant_look.h"
#include "core/rooms.h"
#include "core/slots.h"
#include "core/values/options.h"
#include "day/theworkdayO.h"
#include "engine/sound.h"

void start(const QuickDay& day) {
  reset_career();
  load_options();
  option::still_sky = 0;  // as every day begins
  set_loudness(GOPsoundvar);
  Gwhichuservar = 0;  // the careers of the player stay as they are
  Grestaurantstarvar = day.star;
  for (int number : day.menu) {
    const Food* food = find_food(number);
    if (!food || GAMactivemenuitemsvar == menu_slots) continue;
    // The count goes up before it is used: with 0 active items the first food lands in slot 1.
    const int slot = int(++GAMactivemenuitemsvar);
    GT_AMslot(slot) = food->number;
    GAMslot(slot) = food->station;
    food->ownership = 1;
    // Star 0 still gives level 1, and a star above the food's highest level is cut to it.
    food->star_level = std::clamp(day.star, 1, food->highest_level());
  }
  count_properties();
  apply_restaurant_look();
  stage.start(restaurantR);
  create<themusicboxO>();
  music(&themusicboxO::draw_the_days_tracks);
  create<theworkdayO>();
}
