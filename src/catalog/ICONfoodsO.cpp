/*
 * Moves a food's picture between its grid cell and the slots of the active menu, and opens its
 * card on the other pages. A drag runs through pick_up, held_anywhere and released_anywhere, tied
 * together by Lmouseholdvar. The frames report an empty slot in GTslotnumbervar, GTiconXvar and
 * GTiconYvar; the release reads them and writes GT_AMslot. Ghalticonsvar bars a new drag while the
 * page settles.
 */
#include "catalog/ICONfoodsO.h"

#include "catalog/ICONactiveslotsO.h"
#include "catalog/catalog.h"
#include "core/menu_pages.h"
#include "core/pulse.h"
#include "engine/sound.h"

static const Known<ICONfoodsO> known{"ICONfoodsO"};

void ICONfoodsO::created() {
  sprite = food.picture;
  depth = -200;
}

void ICONfoodsO::step() {
  const bool is_sold = Gwhichmenuvar == menu_page::buy_foods && food.is_owned();
  fade(GTfooddisplayvar == 0, is_sold ? 0.5 : 1);
  pulse(Lpulsealphavar, Lpulsewhichvar, 0.5, 1.2);
}

// The card

void ICONfoodsO::pressed(const Touch& touch) {
  if (touch.finger != Finger::left) return;
  if (Gwhichmenuvar == menu_page::active_menu) pick_up();
  else if (Gwhichmenuvar == menu_page::buy_foods || food.is_owned()) open_card();
}

void ICONfoodsO::open_card() {
  if (GTfooddisplayvar != 0) return;
  // Set before the bubbles are dealt, since their dealer looks the food up by this number.
  GTfooddisplayvar = food.number;
  Lhighlightvar = 0;
  deal_food_properties();
  play(McardintroSND);
}

void ICONfoodsO::pointer_enters() {
  if (Gwhichmenuvar == menu_page::active_menu || GTfooddisplayvar != 0) return;
  if (Gwhichmenuvar == menu_page::buy_foods || food.is_owned()) Lhighlightvar = 0.2;
}

// The active menu

void ICONfoodsO::go_to_slot() {
  every<ICONactiveslotsO>([this](const ICONactiveslotsO& frame) {
    if (frame.Lslotnumbervar != menu_slot_of(food)) return;
    move_to(frame.position());
    Lalphavar = 0.1;
  });
}

// What a good restaurant doesn't serve can only be taken off the menu.
void ICONfoodsO::pick_up() {
  if (Ghalticonsvar != 0 || (food.is_refused() && !is_on_active_menu(food))) return;
  Lmouseholdvar = true;
  depth = -220;
  GTslotnumbervar = GTiconXvar = GTiconYvar = 0;  // until it is over an empty slot
}

void ICONfoodsO::take_off_menu() {
  for (int slot = 1; slot <= menu_slots; ++slot)
    if (GT_AMslot(slot) == food.number) GT_AMslot(slot) = 0;
}

void ICONfoodsO::held_anywhere(const Touch& touch) {
  if (Lmouseholdvar && touch.finger == Finger::left) move_to(touch.room);
}

void ICONfoodsO::released_anywhere(const Touch& touch) {
  if (!Lmouseholdvar || touch.finger != Finger::left) return;
  // It must also come before take_off_menu: the food's own slot still counts as taken, so a food
  // let go there goes home instead of back in.
  every<ICONactiveslotsO>(&ICONactiveslotsO::overlap);  // it may have come far in this frame
  Lmouseholdvar = false;
  depth = -200;
  Ghalticonsvar = 1;
  alarm[1] = 5;
  take_off_menu();

  const Point empty_slot{GTiconXvar, GTiconYvar};
  // The report outlives the passage over a frame, so the distance decides: 59 off on both axes
  // still drops, 60 goes home.
  const bool is_near = std::abs(x - empty_slot.x) < 60 && std::abs(y - empty_slot.y) < 60;
  if (GTslotnumbervar != 0 && is_near && !food.is_refused()) {
    move_to(empty_slot);
    GT_AMslot(int(GTslotnumbervar)) = food.number;
    play(McarddropSND);
  } else {
    move_to(home());
    play(Mcardshuf1SND);
  }
}

void ICONfoodsO::alarm1() { Ghalticonsvar = 0; }

void ICONfoodsO::go_to_page() {
  // At 1 the specialties move up by 1000 and the rest down; at 0 both move back.
  const double down = (GT_AMNUscrollvar == 1) == food.is_specialty() ? -1000 : 1000;
  LoriginYvar += down;
  if (x > 525) y += down;  // not in a slot
}
