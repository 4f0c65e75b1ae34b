/*
 * Runs the title screen from the logo to the start of a career. The logo fades through its stages
 * and creates the menu behind a white cover; the menu then adds the backdrop and the falling food.
 * LTmenuvar names the page, which decides both what is drawn and what a touch does. Once
 * Lquittingvar is set, the menu draws nothing and takes no more taps while the game goes elsewhere
 * or ends.
 */
#include "core/title.h"

#include <string>

#include "core/labels.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/pulse.h"
#include "core/restaurant_look.h"
#include "core/saving.h"
#include "core/sound_switches.h"
#include "core/values/options.h"
#include "core/values/restaurant.h"
#include "core/ways.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/sound.h"

namespace {
// The room titlescreenR lists this object by name, so the two strings must agree.
const Known<openinghllogoO> logo{"openinghllogoO"};

// Lies behind the falling food; the menu itself lies before it.
struct TitleBackdrop : Instance {
  // Greater depths lie further back: the food is at 100 and the logo at -1000.
  void created() override { depth = 10000; }

  void draw(Canvas& canvas) override {
    // The menu may not exist yet, as it comes only after the logo; until then the restaurant is
    // shown, as on the splash page.
    if (const auto* menu = oldest<saveloadmenuO>(); menu && menu->LTmenuvar != saveloadmenuO::Page::splash) {
      canvas.draw(towerestablishB, {128, 54}, {.scale = 2.2});
    } else {
      canvas.draw(restaurant1starB, {128, 0});
      canvas.draw(restcounter0_1starB, {128, 638});
    }
  }
};

// Touch boxes are measured from the corner of the view, at 128, 54 in the room, while drawing uses
// room coordinates. The label drawn at 780, 542 thus belongs to the box around 652, 488. Move both
// together.
constexpr Box delete_switch{344, 461, 687, 518};
constexpr Box go_back_button{277, 461, 462, 518};
constexpr Box lets_cook_button{567, 461, 737, 518};
constexpr Box sound_switch{17, 561, 47, 591};
constexpr Box music_switch{67, 561, 107, 591};

constexpr Colour deleting_tint = rgb(255, 100, 100);

// The store's page of the game; this platform has none.
constexpr auto store_page = "";

constexpr auto welcome_text =
    "Long ago, this historic building was the home of 'Pelmora!', a luxurious restaurant high above the roofs of the "
    "city. Then the tower fell into disrepair, and the kitchen went cold. Today every floor is full again, and the "
    "owners want to reopen 'Pelmora!' with you at its head.##"
    "Your goal: turn a cafe without a single star into a five-star restaurant! But first comes a crash course in food "
    "preparation, held by Chef Derovado.";

// Slots count from 1. The first covers 97 to 227 and the second 237 to 367, with a gap of 10
// between them.
Box touch_area_of_slot(int slot) {
  const double left = 97 + 140 * (slot - 1);
  return {left, 96, left + 130, 436};
}

}  // namespace

// The makers' logo

void openinghllogoO::created() { depth = -1000; }

// Even stages fade and odd ones wait for alarm 0. The alpha changes only in its own stage, since
// the test before it fails otherwise. From 1 in steps of 0.25 a fade takes five frames, because 0
// isn't yet below 0.
void openinghllogoO::step() {
  if (Lstagevar == 0 && (Lblackalphavar -= 0.25) < 0) {
    Lstagevar = 1;
    alarm[0] = 50;
  } else if (Lstagevar == 2 && (Lblackalphavar += 0.25) > 1) {
    Lstagevar = 3;
    alarm[0] = 5;
    // The white cover is fully opaque at this moment, so the menu appears from behind it and not
    // at a stroke.
    create<saveloadmenuO>();
  } else if (Lstagevar == 4 && (Lblackalphavar -= 0.2) < 0) {
    destroy();
  }
}

void openinghllogoO::draw(Canvas& canvas) {
  const Box room{-5, -5, 1285, 780};
  if (Lstagevar < 3) {
    canvas.fill(room, white);
    canvas.draw(MMhllogoS, {640, 360});
  }
  // The cover turns from black to white at stage 2, when it is clear and the change can't be seen.
  canvas.fill(room, Lstagevar < 2 ? black : white, Lblackalphavar);
}

// The menu: what it does

void saveloadmenuO::created() {
  read_slots();
  create<TitleBackdrop>();
  // Twenty pieces; a number that stands twice falls twice. They index the sprites in
  // FfoodfallO::draw and must stay within 0 to 13.
  for (int picture : {0, 1, 2, 3, 3, 4, 5, 6, 7, 7, 8, 9, 10, 10, 11, 11, 12, 12, 13, 13})
    create<FfoodfallO>(200 + random(880), random(650), picture);
}

void saveloadmenuO::read_slots() {
  for (int slot = 1; slot <= slot_count; ++slot) slots[slot].summary = summary_of_slot(slot);
}

// Ignoring a second tap keeps a double tap from pressing whatever lies at the same place on the
// new page.
void saveloadmenuO::open(Page page) {
  LTmenuvar = page;
  stage.ignore_second_tap();
}

void saveloadmenuO::disarm_slots() {
  for (auto& slot : slots) slot.armed = false;
}

void saveloadmenuO::pressed_anywhere(const Touch& touch) {
  if (touch.finger != Finger::left) return;
  // The flag is set only further down, so the touch that ends the splash page can't also choose a
  // slot.
  if (LTpasssedsplashvar && !Lquittingvar) {
    // The slots end at 436 and the buttons begin at 461, so a touch that opens the welcome page
    // here can't press a button of that page below.
    for (int slot = 1; slot <= slot_count; ++slot)
      if (touch_area_of_slot(slot).holds(touch.grid)) tap_slot(slot);
    // This box overlaps both buttons of the welcome page, hence the test of the page.
    if (delete_switch.holds(touch.grid) && (LTmenuvar == Page::slots || LTmenuvar == Page::deleting)) {
      open(LTmenuvar == Page::slots ? Page::deleting : Page::slots);
      disarm_slots();
      return;
    }
    if (LTmenuvar == Page::welcome) tap_welcome(touch.grid);
    if (sound_switch.holds(touch.grid)) switch_sound_and_music();
    // Music can't be switched while the sound is off.
    if (music_switch.holds(touch.grid) && GOPsoundvar == 1) switch_music();
  }
  if (LTmenuvar == Page::splash) open(Page::slots);
  LTpasssedsplashvar = true;
  stage.clear_presses();
  // Every touch that gets this far puts the question about a rating off again, until 15 frames
  // have passed.
  alarm[2] = 15;
}

// A locked slot can be neither played nor deleted. Deleting takes two taps: the first arms the
// slot, and the second counts only once Lholdvar is clear, so a single touch can't do both. Each
// slot is armed by itself.
void saveloadmenuO::tap_slot(int number) {
  auto& slot = slots[number];
  if (slot.is_locked()) {
    if (LTmenuvar != Page::welcome) play(nosaleSND);
  } else if (LTmenuvar == Page::deleting) {
    if (slot.armed && !Lholdvar) {
      LTuservar = number;
      // The deletion itself happens in alarm 11, which finds the slot in LTuservar.
      alarm[11] = 1;
      return;
    }
    slot.armed = true;
    stage.ignore_second_tap();
    if (!Lholdvar) {
      alarm[0] = 10;
      play(nosaleSND);
    }
    Lholdvar = true;
  } else if (LTmenuvar == Page::slots) {
    Gwhichuservar = number;
    // Makes the coming load a first one, which also reads the values kept for it and puts up the
    // look of the restaurant.
    Gloadoncevar = 1;
    if (!slot.is_played()) {
      open(Page::welcome);
    } else {
      go_to_management(SaveOrLoad::load);
      Lquittingvar = true;
    }
  }
}

void saveloadmenuO::tap_welcome(Point place) {
  if (go_back_button.holds(place)) open(Page::slots);
  if (lets_cook_button.holds(place)) {
    Gloadoncevar = 1;
    // Relies on tap_slot having set Gwhichuservar, since the achievements come from that slot's
    // file.
    begin_career();
    music(&themusicboxO::play_lessons);
    go_to_restaurant();
    Gspecialeventvar = Mode::lesson;
    Lquittingvar = true;
  }
}

// Only the options page writes this switch, and that of the sound, to the file.
void saveloadmenuO::switch_music() {
  // The option must flip before the request: play_title does nothing while music is off, and
  // fall_silent works regardless.
  GOPmusicvar = GOPmusicvar == 0 ? 1 : 0;
  music(GOPmusicvar == 0 ? &themusicboxO::fall_silent : &themusicboxO::play_title);
}

void saveloadmenuO::alarm1() { end_game(); }

// Asks once, and only a player with a career. The answer doesn't matter: the mark is stored before
// the question appears, and alone, so that the switches touched on this screen aren't written with
// it.
void saveloadmenuO::alarm2() {
  if (option::asked_for_rating >= 5 || !has_played_slot()) return;
  option::asked_for_rating = 5;
  save_option(option::asked_for_rating);
  services().ask_for_rating("If you're enjoying the game please take a moment to rate Pelmora!", "Rate App",
                            "Not right now", store_page);
}

// The cards draw from summaries in memory, so the slots are read again after the deletion.
void saveloadmenuO::alarm11() {
  play(CbadchimeSND);
  tell_player(delete_slot(LTuservar));
  disarm_slots();
  read_slots();
}

// The menu vanishes at once, and the game ends 15 frames later in alarm 1.
void saveloadmenuO::key_pressed(int key) {
  if (key != Key::back || Lquittingvar || LTmenuvar == Page::splash) return;
  alarm[1] = 15;
  Lquittingvar = true;
}

bool saveloadmenuO::has_played_slot() const {
  for (int slot = 1; slot <= slot_count; ++slot)
    if (slots[slot].is_played()) return true;
  return false;
}

void saveloadmenuO::step() {
  // At 0.025 a frame, one swell from 0.5 to 1.2 takes about 28 frames.
  if (LTmenuvar != Page::welcome) pulse(Lpulsealphavar, Lpulsewhichvar, 0.5, 1.2);
}

// The menu: what it shows

void saveloadmenuO::draw(Canvas& canvas) {
  if (Lquittingvar) return;
  switch (LTmenuvar) {
    case Page::splash:
      return draw_splash(canvas);
    case Page::slots:
    case Page::deleting:
      return draw_slots(canvas);
    case Page::welcome:
      return draw_welcome(canvas);
  }
}

void saveloadmenuO::draw_splash(Canvas& canvas) const {
  canvas.draw(MPLMlogomainS, {640, 290});
  if (Lpulsealphavar > 0) canvas.fill({0, 528, 1280, 595}, black, 0.5);
  canvas.draw(MMpressentertxtS, {640, 562}, {.opacity = Lpulsealphavar});
}

void saveloadmenuO::draw_slots(Canvas& canvas) const {
  const bool deleting = LTmenuvar == Page::deleting;
  canvas.draw(infodisplaypanellgS, {640, 360}, {.scale = 1.33});
  for (int slot = 1; slot <= slot_count; ++slot) draw_card(canvas, slot);

  canvas.draw(MtitlebannerS, {330, 92});
  canvas.text(deleting ? "Delete Slot" : "Select Slot", {330, 92},
              {.font = menufontF,
               .scale = 0.5,
               .align = Align::middle,
               .centred = true,
               .angle = 5,
               .colour = deleting ? maroon : black,
               .opacity = 0.8});
  write_label(canvas, deleting ? "<< Back to Main" : "Delete Save Slots", {643, 542}, 0.6);

  draw_sound_switches(canvas, {160, 630});
}

void saveloadmenuO::draw_card(Canvas& canvas, int number) const {
  const Slot& slot = slots[number];
  // The middle of the touch area plus the view's corner: slot 1 has 162, 266 there and 290, 320
  // here. A change to one needs the same change to the other.
  const Point middle{290.0 + 140 * (number - 1), 320};
  const auto write = [&](const std::string& text, double height, double scale, double opacity = 0.55) {
    constexpr double room = 106;
    const Type type{.font = menufontF, .scale = scale, .align = Align::middle, .centred = true, .opacity = opacity};
    canvas.text(text, middle + Point{0, height}, narrowed(text, type, room));
  };

  write(std::to_string(number), -158, 0.75);
  // This comes before the test for an empty slot, because a career that can't be read may show no
  // days and would pass for a new one.
  if (slot.is_locked()) {
    canvas.draw(MlockedsplashS, middle, {.opacity = 0.8});
    return;
  }
  if (!slot.is_played()) {
    canvas.draw(MnewsplashS, middle, {.opacity = 0.8});
    return;
  }
  canvas.draw(MsavesplashS, middle, {.colour = LTmenuvar == Page::deleting ? deleting_tint : white, .opacity = 0.8});
  write("Day " + text_of(slot.summary.days), 4, 0.3);
  write(text_of(nearest(slot.summary.money)), 60, 0.5);
  // The stars stand 22 apart around the third, from -44 to 44.
  for (int star = 1; star <= 5; ++star)
    canvas.draw(small_star(star, slot.summary.star), middle + Point{22.0 * (star - 3), 120}, {.scale = 0.57});
  if (slot.armed) write("Delete File?#Re-Tap to#Confirm...", -100, 0.3, 1);
}

void saveloadmenuO::draw_welcome(Canvas& canvas) const {
  canvas.draw(infodisplaypanellgS, {640, 360}, {.scale = 1.33});
  canvas.text("Welcome to MarroWick Tower!", {640, 150}, {.font = menufontF, .scale = 0.6, .align = Align::middle});
  // The wrap width is divided by the scale, so that the scaled lines come out 780 wide.
  canvas.text(welcome_text, {250, 215}, {.font = instructionsfontF, .scale = 0.9, .wrap = 780 / 0.9});
  write_label(canvas, "<< Go Back", {500, 542}, 0.6);
  write_label(canvas, "Let's Cook!", {780, 542}, 0.6);
}

// Falling food

void FfoodfallO::created() {
  // Between the backdrop and the logo, so the food falls in front of the one and behind the other.
  depth = 100;
  Lmyanglevar = pick(300);
  Lwhichwayvar = pick(2) == 1 ? 0.5 : -0.5;
  move(Direction::down, 1 + random(2));
}

void FfoodfallO::step() {
  Lmyanglevar += Lwhichwayvar;
  // A piece that has left the screen comes back above it in a new column, with the same picture,
  // speed and spin, so their number stays the same.
  if (y > 800) {
    x = nearest(200 + random(880));
    y = -100;
  }
}

void FfoodfallO::draw(Canvas& canvas) {
  static constexpr Sprite foods[] = {MMsteakS, MMpretzelS, MMcheeseS, MMcherryS, MMcorndogS, MMicecream1S, MMchocolateS,
                                     MMlemonS, MMlettuceS, MMmeatS,   MMbaconS,  MMonionS,   MMpickleS,    MMtomatoS};
  canvas.draw(foods[Lwhichfoodvar], position(), {.scale = 1.25, .angle = Lmyanglevar});
}
