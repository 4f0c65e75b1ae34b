/*
 * Runs the management room frame by frame: step updates lights, fades, pulses and money, and draw
 * paints the page that Gwhichmenuvar names. Taps and the back key reach that page through
 * listening_page, which gives nothing while LTnomoreclickvar is set or the art gallery exists. A
 * purchase goes through confirm and then pay, which books the price in Lmoneydeductvar; move_money
 * carries it over to Gmoneyvar bit by bit. Both ways of saving settle the rest first.
 */
#include "menu/themainmenuO.h"

#include <algorithm>

#include "core/buzz.h"
#include "core/pulse.h"
#include "core/saving.h"
#include "engine/device.h"
#include "engine/sound.h"
#include "menu/art_gallery.h"
#include "menu/developer_keys.h"
#include "menu/pages.h"
#include "menu/parts.h"

static const Known<themainmenuO> known{"themainmenuO"};

constexpr int in_haste = 10;  // frames in which nobody has seen a new page yet

// What the player presses

const Page* themainmenuO::listening_page() const {
  if (LTnomoreclickvar != 0 || exists<theartgalleryO>()) return nullptr;
  const Page* page = find_page(Gwhichmenuvar);
  return page && page->listens(*this) ? page : nullptr;
}

void themainmenuO::pressed_anywhere(const Touch& touch) {
  const Page* page = listening_page();
  if (!page || touch.finger != Finger::left) return;
  // shown_ is renewed in step, so a difference means that the page, card, letter or festival list
  // changed since then, and the tap was not meant for it.
  if (under_the_hand() != shown_) return;  // this press has just brought it up
  if (const int row = page->rows.at(touch.grid)) page->rows.act(*this, row);

  std::vector<const Control*> pressed;  // found before any acts, since they change what is there
  for (const Control& control : page->controls)
    if (control.area.holds(touch.grid) && control.is_there(*this)) pressed.push_back(&control);
  for (const Control* control : pressed) control->act(*this);
}

void themainmenuO::key_pressed(int key) {
  if (developer()) press_developer_key(*this, key);
  const Page* page = listening_page();
  if (!page || key != Key::back) return;
  if (const Control* back = way_back(*page, *this)) back->act(*this);
}

// Every frame

void themainmenuO::settle() {
  const auto now = under_the_hand();
  // Read before shown_ is overwritten below: it is the page the player is coming from.
  const bool had_a_page = shown_[0] != menu_page::on_the_way;  // or there was nothing to tap
  if (now != shown_) stage.ignore_second_tap(had_a_page ? in_haste : 0);
  shown_ = now;
}

void themainmenuO::step() {
  if (developer()) hold_developer_key();
  settle();
  light_what_is_touched();
  if (Lcantaffordvar > 0) Lcantaffordvar -= 0.1;
  if (Lalphayellowvar > 0) Lalphayellowvar -= 0.1;

  if (Gwhichmenuvar != menu_page::buy_foods && Gwhichmenuvar != menu_page::active_menu)
    GTshowboostervar = GTshowdetractvar = 0;
  if (GTfooddisplayvar != 0) GTshowboostervar = GTshowdetractvar = GTshowmoneyvar = 0;

  pulse(Lpulsealphavar, Lpulsewhichvar, 0.2, 1.05);
  move_money();

  const bool has_panel = Gwhichmenuvar == menu_page::checklist || is_event_list();
  if (has_panel && Lstarrestalphavar < 1) Lstarrestalphavar += 0.2;
  if (!has_panel && Lstarrestalphavar > 0) Lstarrestalphavar -= 0.2;

  // On the Daily Buzz page 47 runs 37, 27, 17, 7 and stops. On other pages the forecast is put
  // back before the subtraction, so a high one makes no headway there.
  if (LTbuzzvar > 9) {
    if (Gwhichmenuvar != menu_page::daily_buzz) LTbuzzvar = expected_buzz();
    LTbuzzvar -= 10;
  }
  if (GTfanfarevar == Fanfare::celebration && LcurtainsYvar > -1000) {
    // The speed grows by 0.5 a frame: from rest the curtains stand at -0.5, -1.5, -3, and pass
    // -1000 in the 63rd frame.
    LcurtainsYmotionvar += 0.5;
    LcurtainsYvar -= LcurtainsYmotionvar;
  }
}

void themainmenuO::light_what_is_touched() {
  const Page* page = find_page(Gwhichmenuvar);
  if (!page) return;
  const Point pointer = stage.pointer().grid;
  for (const Control& control : page->controls)
    if (const Light& light = control.light; light.value)
      this->*light.value = control.area.holds(pointer) && light.when(*this) ? light.on : light.off;
  if (page->each_frame) page->each_frame(*this, *page);
}

void themainmenuO::draw(Canvas& canvas) {
  const Page* page = find_page(Gwhichmenuvar);
  draw_backdrop(canvas);
  Canvas screen({0, 0});
  draw_frame(screen, *this, page);
  if (page) page->draw(screen, *this, *page);
}

// Money

bool themainmenuO::can_pay(double price) const { return Gmoneyvar - Lmoneydeductvar > price - 1; }

void themainmenuO::refuse() {
  Lcantaffordvar = 1;
  play(nosaleSND);
}

void themainmenuO::move_money() {
  if (LTnomoreclickvar == 1) return settle_money();  // the room is about to be left
  // A debt of 120 is paid as 50, 50 and 20. Each step moves equal amounts between the three
  // variables, so settle_money gives the same total whenever it is called.
  const double paid = std::min(50.0, Lmoneydeductvar), earned = std::min(10.0, Lmoneyaddvar);
  Gmoneyvar += earned - paid;
  Lmoneydeductvar -= paid;
  Lmoneyaddvar -= earned;
}

void themainmenuO::settle_money() {
  Gmoneyvar += Lmoneyaddvar - Lmoneydeductvar;
  Lmoneyaddvar = Lmoneydeductvar = 0;
}

bool themainmenuO::confirm(double purchase) {
  // Another row replaces the one remembered, so tapping row 3 and then row 4 asks again. alarm2
  // forgets the first tap after 90 frames.
  if (Lreclickconfirmvar == purchase) return true;
  Lreclickconfirmvar = purchase;
  alarm[2] = 90;
  play(clicktoconfirmSND);
  return false;
}

bool themainmenuO::pay(double price) {
  // Money already promised counts as spent, money on its way in does not count: with 100 and 30
  // still to be deducted, 70 passes (70 > 69) and 71 fails.
  if (!can_pay(price)) return refuse(), false;
  charge(price);
  forget_first_tap();
  stage.ignore_second_tap(in_haste);
  play(boughtitemSND);
  return true;
}

// Saving

void themainmenuO::save() {
  settle_money();
  save_from_menu();
}

void themainmenuO::save_soon() {
  settle_money();
  GTsaveorloadvar = SaveOrLoad::save;
  create<savingthegameO>();
}
