// A player of the Extra Events, from the row in the management room to the verdict.
//
//   Contestant play;
//   play.chooses(Mode::catering, 3);
//   play.begins();
#pragma once
#include "cook.h"
#include "core/career.h"
#include "core/extra_events.h"
#include "core/foods.h"
#include "core/mode.h"
#include "core/restaurant_look.h"
#include "core/slots.h"
#include "events/thespecialeventdayO.h"
#include "manager.h"

// From a door of the Extra Events to the verdict, and back
struct Competitor : ManagementOf<Kitchen> {
  void opens_door(double mode) {
    const char* doors[] = {"Catering Events", "Deza Vari Studio", "Voviza Vozovovivod"};
    taps(doors[int(mode) - 1]);
    frames(80);  // and the career has been saved
  }
  void starts(int event) {
    taps_row(event);
    until([] { return exists<thespecialeventdayO>(); }, 100);
  }
  thespecialeventdayO& day() { return *oldest<thespecialeventdayO>(); }

  void taps_paper(const Box& button) { taps(room_to_grid({(button.left + button.right) / 2, button.top + 20})); }
  using ManagementOf<Kitchen>::taps;
  void begins() { taps_paper(EventPanel::begin_button); }

  // Cooks until the event ends, whatever the cook is doing then; or that many frames, and until the counter is free.
  void cooks(Cook::Skill skill, long at_most = 100000) {
    struct Over {};
    const auto usual = after_frame;
    after_frame = [usual, last = stage.frames() + at_most] {
      if (usual) usual();
      if (GTdayfinishedvar == EventState::result || (stage.frames() >= last && Gfoodbeingpreppedvar == 0)) throw Over();
    };
    try {
      Cook{*this, skill}.works();
    } catch (Over) {
    }
    after_frame = usual;
    if (GTdayfinishedvar == EventState::result) frames(30);
  }
  void goes_home(const Box& button) {
    taps_paper(button);
    comes_to_list();
  }
  void comes_to_list() {
    until([] { return stage.room() == &mainmenuR && exists<themainmenuO>(); }, 200);
    frames(130);
  }
};

struct Contestant : Competitor {
  // A restaurant that has everything, and knows all events.
  explicit Contestant(double star = 5, std::uint64_t seed = 1) {
    seed_random(seed);
    Grestaurantstarvar = star;
    Gmoneyvar = 1000;
    apply_restaurant_look();
    for (const Food& food : foods) food.ownership = 0, food.track_record = 11;
    for (int slot = 1; slot <= 4; ++slot) GT_AMslot(slot) = slot, find_food(slot)->ownership = 1;
    GAMactivemenuitemsvar = 4;
    for (const EventFamily& family : event_families)
      for (int event = 1; event <= events_in_a_family; ++event) family.record(event) = family.open;
    save_career(kept::full_save);
    arrives(menu_page::extra_events);
  }

  // The way to an event is free: what must be won before it has been won.
  void opens_list(double mode, int event = 1) {
    const EventFamily& family = event_families[std::size_t(mode) - 1];
    if (Grestaurantstarvar < 6)
      for (int earlier : family.events[std::size_t(event) - 1].after) family.record(earlier) = EventRecord::won;
    opens_door(mode);
  }
  void chooses(double mode, int event) {
    opens_list(mode, event);
    starts(event);
  }
  void leaves_list() {
    goes_back();
    frames(80);
  }
};
