// The title screen: the makers' logo, the splash, and the six slots of the player's careers.
#pragma once

#include <array>

#include "core/slots.h"
#include "engine/stage.h"

// Shows the makers' logo and brings in the menu behind a white flash.
struct openinghllogoO : Instance {
  int Lstagevar = 0;  // appears, stays, turns white, stays white, reveals the menu
  double Lblackalphavar = 1.2;

  void created() override;
  void step() override;
  void alarm0() override { ++Lstagevar; }
  void draw(Canvas& canvas) override;
};

struct saveloadmenuO : Instance {
  enum class Page { splash, slots, deleting, welcome };

  struct Slot {
    SlotSummary summary;
    bool armed = false;  // the next tap deletes it

    bool is_locked() const { return summary.is_locked; }
    bool is_played() const { return summary.days > 0; }
  };

  Page LTmenuvar = Page::splash;
  bool LTpasssedsplashvar = false;
  bool Lquittingvar = false;  // a career, or the end of the game, is on its way
  bool Lholdvar = false;      // a slot was armed just now: a second tap may be a slip
  int LTuservar = 1;          // the slot to delete
  double Lpulsealphavar = -1, Lpulsewhichvar = 1;
  std::array<Slot, slot_count + 1> slots;

  void created() override;
  void step() override;
  void pressed_anywhere(const Touch& touch) override;
  void key_pressed(int key) override;
  void alarm0() override { Lholdvar = false; }
  void alarm1() override;
  void alarm2() override;
  void alarm11() override;
  void draw(Canvas& canvas) override;

 private:
  void open(Page page);
  void read_slots();
  void disarm_slots();
  bool has_played_slot() const;

  void tap_slot(int number);
  void tap_welcome(Point place);
  void switch_music();

  void draw_splash(Canvas& canvas) const;
  void draw_slots(Canvas& canvas) const;
  void draw_card(Canvas& canvas, int number) const;
  void draw_welcome(Canvas& canvas) const;
};

// Food that falls between the backdrop and the menu.
struct FfoodfallO : Instance {
  explicit FfoodfallO(int picture) : Lwhichfoodvar(picture) {}

  const int Lwhichfoodvar;
  double Lmyanglevar;
  double Lwhichwayvar;  // degrees it turns each frame

  void created() override;
  void step() override;
  void draw(Canvas& canvas) override;
};
