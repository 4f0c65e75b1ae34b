// A player in the management room.
//
//   Manager play;
//   play.taps(AMequipmentS);
//   play.taps_row(1);  play.taps_row(1);
//   EXPECT_EQ(GEQgrillvar, 1);
#pragma once
#include <algorithm>
#include <stdexcept>

#include "catalog/ICONfoodsO.h"
#include "core/rooms.h"
#include "core/title.h"
#include "core/values/restaurant.h"
#include "menu/pages.h"
#include "play.h"

inline Point middle_of_what_is_seen(const Box& area) {
  return {(std::max(area.left, 0.0) + area.right) / 2, (area.top + area.bottom) / 2};
}

inline ICONfoodsO* icon_of(int food) {  // null if the page doesn't show it
  ICONfoodsO* found = nullptr;
  every<ICONfoodsO>([&](auto& icon) {
    if (icon.food.number == food) found = &icon;
  });
  return found;
}

template <class Player>
struct ManagementOf : Player {
  using Player::frames;

  // The start of the game, to the slots of its careers
  void opens_title() {
    this->enter(startupR);
    this->until([] { return exists<saveloadmenuO>(); });
    frames(20);
    taps(Point{512, 300});
    frames();
  }
  void chooses_slot() {  // the first
    taps(Point{160, 260});
    frames();
  }
  void opens_slot() {
    opens_title();
    chooses_slot();
  }
  // The room is entered, and the two seconds are over in which it refuses some things.
  void arrives(double page) {
    Gwhichmenuvar = page;
    this->enter(mainmenuR);
    frames(61);
  }
  themainmenuO& menu() { return *oldest<themainmenuO>(); }
  const Page& page() { return *find_page(Gwhichmenuvar); }
  static ICONfoodsO& icon(int food) {
    if (ICONfoodsO* found = icon_of(food)) return *found;
    throw std::runtime_error("the page doesn't show food " + std::to_string(food));
  }
  // What has just been opened is looked at before it is touched.
  void settles() {
    if (!exists<themainmenuO>()) return;
    frames();
    const Page* page = find_page(Gwhichmenuvar);
    this->until([&] { return !stage.awaits_second_tap() && (!page || page->listens(menu())); }, 60);
  }

  void taps(Point place, Finger finger = Finger::left) {
    settles();
    Player::taps(place, finger);
  }
  void taps(const Box& area) {
    taps(middle_of_what_is_seen(area));
    frames();
  }
  void taps_in_haste(const Box& area, int times) {  // as slowly as a double tap may be
    for (int tap = 0; tap < times; ++tap) Player::taps(middle_of_what_is_seen(area)), frames(14);
  }
  void taps(Sprite tile) {
    for (const Control& control : hub_page.controls) {
      if (control.tile != tile) continue;
      this->until([&] { return control.is_there(menu()); }, 20);
      return taps(control.area);
    }
  }
  void taps(const std::string& label) {
    for (const Control& control : page().controls)
      if (control.label == label && control.is_there(menu())) return taps(control.area);
  }
  void taps_row(int row) { taps(page().rows.area(row)); }
  void goes_back() {
    settles();
    this->types(Key::back);
    frames();
  }
};

struct Manager : ManagementOf<Play> {
  explicit Manager(double page = menu_page::hub) { arrives(page); }
};
