// "Equipment": seventeen things on four pages.
#include "core/career.h"
#include "core/equipment.h"
#include "engine/sound.h"
#include "menu/pages.h"
#include "menu/screens/screens.h"

namespace {
constexpr int last_page = 4;

bool is_first_page(const themainmenuO&) { return Gequippagevar == 1; }
bool is_last_page(const themainmenuO&) { return Gequippagevar == last_page; }

template <int step>
void turn_page(themainmenuO& menu) {
  // Worked out first and stored only if it lies from 1 to 4, so Gequippagevar stays a valid page.
  const double page = Gequippagevar + step;
  if (page < 1 || page > last_page) return;
  Gequippagevar = page;
  // The pending tap names a row, and the same row on another page is another item.
  menu.forget_confirmations();
}

void leave(themainmenuO& menu) {
  // Dropped here too, so that a first tap does not outlive the visit.
  menu.forget_confirmations();
  Gequippagevar = 1;
  back_to_hub(menu);
}

// Only notes the row and sets alarm 3; what the tap means is settled in alarm3().
void press_item(themainmenuO& menu, int row) {
  menu.Lequipselectvar = row;
  menu.alarm[3] = 1;
}

// A ticket is paid straight from Gmoneyvar and ends the confirmation here, while other items go
// through charge().
void buy(themainmenuO& menu, const Equipment& item) {
  if (!menu.can_pay(item.price)) return menu.refuse();
  install(item);
  play(boughtitemSND);
  if (item.is_ticket()) {
    Gmoneyvar -= item.price;
    menu.Lreclickconfirmeqvar = 0;
  } else {
    menu.charge(item.price);
  }
}
}  // namespace

// Looks the item up again by page and noted row; an empty row ends here.
void themainmenuO::alarm3() {
  const Equipment* item = find_equipment(Gequippagevar, int(Lequipselectvar));
  if (!item) return;
  // A switch at any value but -1 stays in this branch: it turns over if bought, otherwise nothing
  // happens, and it cannot be bought from here.
  if (item->is_switch() && item->value != -1) {
    if (item->is_bought()) item->value = item->value == 0 ? item->more.switched_on : 0;
  } else if (Lreclickconfirmeqvar != item->row) {
    // The first tap on a row, or a tap on another row, only starts the wait. Buying takes a second
    // tap on the same row.
    Lreclickconfirmeqvar = item->row;
    wait_for_second_tap();
  } else if (item->value == -1 && !item->is_bought()) {
    // The value is tested after the second tap, so an item not yet on sale takes both taps and
    // stays unbought.
    buy(*this, *item);
  }
}

const Page equipment_page{
    .number = menu_page::equipment,
    .title = "Equipment",
    .draw = draw_equipment,
    .rows = {.count = 5, .first = {320, 27, 392, 82}, .apart = 110, .act = press_item},
    .controls =
        {
            {.area = plate(1), .act = leave, .label = "< Back to Main", .is_back = true},
            {.area = plate(2), .act = turn_page<1>, .label = "Next Page", .leads_nowhere = is_last_page},
            {.area = plate(3), .act = turn_page<-1>, .label = "Previous Page", .leads_nowhere = is_first_page},
        },
};
