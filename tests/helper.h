// Somebody who does the chores and answers the surprises, by touch where the pictures ask for it, or by key.
//
//   Helper helper{kitchen};
//   helper.does(chore);            // opens it, if nobody has yet, and works until it is done
//   helper.does(chore, By::key);
#pragma once
#include "chores/dishes.h"
#include "chores/photo.h"
#include "chores/restroom.h"
#include "chores/robbery.h"
#include "chores/rodents.h"
#include "chores/texting.h"
#include "chores/trash.h"
#include "core/values/mail.h"
#include "kitchen.h"

constexpr int all_chores[] = {station::restroom, station::dishes, station::trash,  station::rodents,
                              station::robbery,  station::photo,  station::texting};

// Holds a reference and owns nothing, so the Kitchen must outlive it.
struct Helper {
  Kitchen& play;

  // The type of the chore, found by dynamic_cast, decides what is done. A chore that does not open
  // after the call is left without a word, so a test has to check the outcome itself.
  void does(Chore& chore, By by = By::touch) {
    if (!chore.is_open()) play.calls(chore, by);
    if (!chore.is_open()) return;
    if (dynamic_cast<W_DISP_barO*>(&chore)) flushes(by);
    if (auto* one = dynamic_cast<W_DISH_barO*>(&chore)) washes(*one, by);
    if (auto* one = dynamic_cast<W_TRSH_barO*>(&chore)) throws(*one, by);
    if (dynamic_cast<W_RDNT_barO*>(&chore)) traps(by);
    if (auto* one = dynamic_cast<W_ROBB_barO*>(&chore)) draws(*one, by);
    if (dynamic_cast<W_SNAP_barO*>(&chore)) by == By::key ? play.types('T') : presses(photo::thumbs_up);
    if (auto* one = dynamic_cast<W_DATE_barO*>(&chore)) chats(*one, by);
    play.until([&] { return !chore.is_open(); }, 200);
  }

  // The face that the witness describes, but for some features.
  void draws(W_ROBB_barO& sketch, By by, int wrong = 0) {
    for (auto [item, feature] : {std::pair{robbery::eyes, "eyes"},
                                 {robbery::nose, "nose"},
                                 {robbery::ears, "ears"},
                                 {robbery::hair, "hair"},
                                 {robbery::facial_hair, "facial hair"},
                                 {robbery::lips, "lips"}}) {
      const Item& one = sketch.items[std::size_t(item)];
      // Spoils the first features while wrong lasts: wrong = 2 alters eyes and nose and leaves the
      // other four. A spoiled one takes the next choice and wraps within 1 to most, so with most =
      // 5 a right 2 becomes 3 and a right 5 becomes 1.
      const int right = int(sketch.witness().number(feature)), choice = wrong-- > 0 ? right % one.most + 1 : right;
      while (sketch.on(item) != choice) by == By::key ? play.types(one.key) : presses(item);
    }
    by == By::key ? play.types(Key::enter) : play.taps({500, 540});
  }

  // Answers both questions, some of them as the date hopes.
  void chats(W_DATE_barO& phone, By by, int right = 2) {
    for (int question = 0; question < 2; ++question) {
      play.until([&] { return phone.phase == texting::asks; }, 101);
      // Days 1 to 36 pick the conversation of that number; below 1 and above 36 it is the first,
      // so 0 gives 1, 20 gives 20 and 37 gives 1.
      const double number = GEMdatingdaysvar <= 36 ? std::max(GEMdatingdaysvar, 1.0) : 1;
      // Turns the answer round once right is used up: right = 1 answers the first question well
      // and the second badly. By touch the bool itself is the item, 0 or 1.
      const bool is_second = find_table("texting-conversations")[int(number)].number("right choice") == 2,
                 sends_second = right-- > 0 ? is_second : !is_second;
      by == By::key ? play.types(sends_second ? 'X' : 'Z') : presses(sends_second);
    }
  }

  void presses(int item) {
    // is_lit comes first because it is false without a button, which keeps button(item) from being
    // null when its lockout is read.
    play.until([&] { return play.is_lit(item) && !play.button(item)->Llockoutvar; }, 100);
    play.adds(item);
  }
  void swipes(Point from, Point to) { play.swipes(room_to_grid(from), room_to_grid(to)); }
  void touches(Point room) { play.taps(room_to_grid(room)); }

 private:
  void sanitizes(int item, By by) { by == By::key ? play.types('S') : presses(item); }

  void flushes(By by) {
    by == By::key ? play.types(Key::down) : touches({625, 175});
    sanitizes(restroom::sanitize, by);
  }

  void washes(W_DISH_barO& sink, By by) {
    const auto scrubs = [&](bool right) {
      if (by == By::key) play.types(right ? Key::right : Key::left);
      else play.drags(room_to_grid({right ? 570.0 : 480.0, 262}));
    };
    while (sink.LdishcountCKvar > 0) {
      // The finger goes down at x 570, the right end of the stroke, so the scrubbing starts to the
      // left, and it stays down until the last drag upwards is done.
      if (by == By::touch) play.presses(room_to_grid({570, 262}));
      for (bool right = false; !sink.takes(dishes::rack, by); right = !right) scrubs(right);
      by == By::key ? play.types(Key::up) : play.drags(room_to_grid({520, 240}));
      if (by == By::touch) play.releases();
    }
  }

  void throws(W_TRSH_barO& trash, By by) {
    while (trash.LtrashcountCKvar > 0) {
      if (by == By::touch) play.presses(room_to_grid({340, 480}));
      by == By::key ? play.types(Key::up) : play.drags(room_to_grid({340, 390}));
      // Two strokes, up by 90 and then right by 130, with frames in between while the finger stays
      // down.
      play.frames(12);
      by == By::key ? play.types(Key::right) : play.drags(room_to_grid({470, 390}));
      play.frames(8);
      if (by == By::touch) play.releases();
    }
    sanitizes(trash::sanitize, by);
  }

  void traps(By by) {
    if (by == By::key) {
      play.types(Key::right);
      play.types(Key::down);
      play.types('C');
    } else {
      swipes({485, 306}, {615, 306});  // by the heads of the arrows
      swipes({700, 345}, {700, 435});
      touches({337, 370});
    }
    sanitizes(rodents::sanitize, by);
  }
};
