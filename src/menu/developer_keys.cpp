/*
 * Overwrites career values directly, so that late stages can be tested without playing up to them.
 * press_developer_key picks a helper by key, and hold_developer_key acts on each call while its
 * key is down. Neither asks whether developer keys are allowed; that is left to the caller.
 */
#include "menu/developer_keys.h"

#include <algorithm>

#include "core/foods.h"
#include "core/values/foods.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "engine/canvas.h"

namespace {
enum class Which { standard, all };

// Foods with a single level are passed over. Levels are set to the top at once, with no payment.
void raise_levels(Which which) {
  for (const Food& food : foods)
    if (food.highest_level() > 1 && (which == Which::all || !food.is_specialty()))
      food.star_level = food.highest_level();
}

void reach_six_stars() {
  Grestaurantstarvar = 6;
  // Covers twelve numbers in each family; the first four festivals get 0.5, the rest 0.
  for (int event = 1; event <= 12; ++event) {
    GSCironcook(event) = GSCcatering(event) = 0;
    GSChungryfest(event) = event <= 4 ? 0.5 : 0;
  }
}

void fill_checklist() {
  GDdaystarvar = 21;
  checklist::combos = 12;
  checklist::foods = checklist::inspections = checklist::menu = checklist::buzz = 1;
  ever::tips = 101;
}
}  // namespace

void hold_developer_key() {
  // One unit narrower per call, stopping at 1 so the width cannot reach 0.
  if (stage.key_held(Key::right)) stage.view_width = std::max(1.0, stage.view_width - 1);
}

void press_developer_key(themainmenuO& menu, int key) {
  switch (key) {
    case Key::pad_times:
      raise_levels(Which::all);
      break;
    case 'S':
      raise_levels(Which::standard);
      break;
    case 'A':
      raise_levels(Which::standard);
      Gfishstarvar = 2;
      break;
    case 'W':
      reach_six_stars();
      break;
    case 'Z':
      GSChungryfest7var = 100;
      break;
    case 'M':
      fill_checklist();
      break;
    case 'Q':
      menu.LGSdisplayvar = 1;
      break;
    case '0':
      flush_pictures();
      break;
  }
}
