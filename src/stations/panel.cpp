/*
 * Builds the menu panel of a station and keeps its buttons in step with what the station accepts.
 * The panel slides in first; then alarm0() deals the buttons, tying each to the station and an
 * item number. From then on each button asks the station every frame whether a touch would be
 * accepted, and passes presses on through act(). Turning the page creates and destroys nothing:
 * buttons of the other page are only moved out of sight.
 */
#include "stations/panel.h"

#include <algorithm>
#include <cstring>

#include "engine/canvas.h"
#include "stations/effects.h"

namespace {
constexpr double off_page = 1000;  // buttons of the other page wait that far to the right
}  // namespace

void remove_panel() {
  destroy_every<MENUBUTTON_creatorO>();
  destroy_every<IBUTTON_allfoodsO>();
}

void flash_button(int item) {
  every<IBUTTON_allfoodsO>([item](const auto& button) {
    if (button.item == item) create<GFXlitupbuttonO>(button.x, button.y);
  });
}

// The panel

void MENUBUTTON_creatorO::created() { depth = -70; }

void MENUBUTTON_creatorO::step() {
  // LmenugoLEFTvar has to start at a multiple of 30, because both the dealing and the fading in of
  // the card wait for exactly 0.
  if (LmenugoLEFTvar > 0) {
    LmenugoLEFTvar -= 30;
    if (LmenugoLEFTvar == 0) alarm[0] = 2;
  }
  if (LmenugoLEFTvar == 0 && Linstalphavar < 1) Linstalphavar += 0.1;
  Lbeaconvar.step();
}

int MENUBUTTON_creatorO::last_button() const {
  int last = 0;
  for (const Item& item : station->items)
    if (station->offers(item)) last = std::max(last, item.button.number);
  return last;
}

// One button a frame; a number that the task leaves out passes without one.
void MENUBUTTON_creatorO::alarm0() {
  const int last = last_button();
  if (last == 0) return;
  // Numbers start at 1, so an item whose button number is 0 gets no button. With buttons 1, 2 and
  // 4, number 3 just costs a frame.
  ++dealt_;
  for (int i : station->item_numbers()) {
    const Item& item = station->items[i];
    if (item.button.number != dealt_ || !station->offers(item)) continue;
    auto& button = create<IBUTTON_allfoodsO>(item.button.x, item.button.y);
    // This must come before turn_to(), which looks up the button's place through station and item.
    button.stand_for(*station, i);
    button.turn_to(page);
  }
  if (dealt_ <= last) alarm[0] = 1;
}

// The sign that hangs over the ticket belongs to it, but for what lies there and wants the touch itself.
bool MENUBUTTON_creatorO::is_on_ticket(const Touch& touch) const {
  constexpr double paper = 555;
  const Box sign_and_ticket{224, station->task().hint_y - 50, 821, 691};
  if (!sign_and_ticket.holds(touch.room)) return false;
  if (touch.room.y > paper) return true;
  // Above the paper the touch goes to the ticket only if the station accepts it now and neither an
  // item nor an order bar lies under the finger.
  return station->accepts(ticket, By::touch) && !station->wants(touch) && !bar_at(touch.room);
}

void MENUBUTTON_creatorO::pressed_anywhere(const Touch& touch) {
  constexpr Box next_page{873, 600, 1014, 655};
  if (is_on_ticket(touch)) station->act(ticket, By::touch);
  if (next_page.holds(touch.room)) turn_page();
}

void MENUBUTTON_creatorO::turn_page() {
  if (!station->has_pages()) return;
  page = 3 - page;
  every<IBUTTON_allfoodsO>([this](auto& button) { button.turn_to(page); });
}

void MENUBUTTON_creatorO::draw(Canvas& canvas) {
  const Task& task = station->task();
  if (task.frame == Frame::tall) canvas.draw(silverymenuS, {805 + LmenugoLEFTvar, 30});
  else canvas.draw(silverymenusmallS, {(task.frame == Frame::small ? 805 : 890) + LmenugoLEFTvar, 90});
  // A card_page of 0 shows the card on both pages.
  if (task.card_page == 0 || task.card_page == page)
    canvas.draw(task.card.sprite, {task.card.place.x, task.card.place.y}, {.opacity = Linstalphavar});
  if (station->has_pages()) canvas.draw(nextpagebuttonS, {974 + LmenugoLEFTvar, 625}, {.opacity = Lbeaconvar + 0.25});
  if (station->accepts(ticket, By::touch)) canvas.draw(task.hint, {522, task.hint_y}, {.opacity = Lbeaconvar});
}

// A button

void IBUTTON_allfoodsO::created() {
  depth = -71;
  // A new button ignores presses until this alarm lifts the lock.
  alarm[0] = 5;
}

void IBUTTON_allfoodsO::stand_for(Station& owner, int its_item) {
  station = &owner;
  item = its_item;
  sprite = owner.items[item].button.face;
}

void IBUTTON_allfoodsO::turn_to(int page) {
  const Button& place = station->items[item].button;
  x = place.x + (place.page == page ? 0 : off_page);
}

void IBUTTON_allfoodsO::alarm0() {
  Llockoutvar = false;
  follow();
}

void IBUTTON_allfoodsO::step() {
  follow();
  if (!Lusedbuttonvar && Lalphavar <= 1) {
    Lalphavar += 0.25;
    Lalphalockvar += 0.25;
  }
  if (Lflashalphavar > 0) Lflashalphavar -= 0.1;
}

// It is lit exactly while a press would do something. A locked one keeps its dark box.
void IBUTTON_allfoodsO::follow() {
  if (Llockoutvar || station->locked(item)) return;
  const bool usable = station->accepts(item, By::touch);
  // Only a change counts. Setting the opacity to 0 again on each frame would keep a usable button
  // from ever fading in.
  if (usable && Lusedbuttonvar) {
    Lusedbuttonvar = false;
    Lalphavar = Lflashalphavar = 0;
  } else if (!usable && !Lusedbuttonvar) {
    dim();
  }
}

void IBUTTON_allfoodsO::dim() {
  Lusedbuttonvar = true;
  Lalphavar = 0.2;
  // The glow loses 0.1 a frame and is gone after about 11 frames.
  Lflashalphavar = 1.1;
}

void IBUTTON_allfoodsO::pressed(const Touch&) {
  if (Llockoutvar || Lusedbuttonvar) return;
  // Dimmed before the station acts, so that follow() sees a used button and lights it again at
  // once if the item is still accepted. Otherwise it stays dim and its glow runs out.
  dim();
  station->act(item, By::touch);
  follow();
}

void IBUTTON_allfoodsO::draw(Canvas& canvas) {
  // A face that can't be found gets the small glow.
  const bool is_large = find(sprite) && find(sprite)->width > 80;
  canvas.draw(is_large ? IGPLGemptyforalphaS : IGPemptyforalphaS, position(),
              {.opacity = Lflashalphavar, .blend = Blend::added});
  if (station->locked(item)) canvas.draw(theitemboxdarkS, position(), {.opacity = Lalphalockvar});
  else canvas.draw(sprite, position(), {.opacity = Lalphavar});
  canvas.text(station->label(item), {x + 42, y - 35},
              {.font = instructionsfontF, .scale = 0.6, .align = Align::middle});
}
