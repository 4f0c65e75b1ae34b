// The pages of the management room, as a career of some star shows them. The pages with food icons are in the
// gallery of the catalog.
#include "core/foods.h"
#include "core/restaurant_look.h"
#include "core/values/equipment.h"
#include "core/values/records.h"
#include "engine/device.h"
#include "gallery.h"
#include "manager.h"

namespace {
// Some days after the last star.
struct Career : Manager {
  // Most values grow with the star, so that each picture shows a plausible career: star 2 has 3330
  // money, buzz 48, 6 tickets and 52 days in all, and star 0 has 850, 32, 0 and 12. The base class
  // has entered the hub already, before any of this was set.
  explicit Career(double star) {
    Grestaurantstarvar = star;
    Gmoneyvar = 850 + 1240 * star, Gbuzzvar = 32 + 8 * star, Gmysteryticketsvar = 3 * star;
    GDdaystarvar = 12, GDdaytotalvar = 12 + 20 * star;
    GEQgrillvar = GEQdeepfryervar = GEQtipjarvar = 1;
    // Extra events are open from the first star on. With -1 their tile would lead nowhere.
    GSCcatering1var = star > 0 ? 0 : -1;
    checklist::combos = checklist::inspections = star, checklist::upgrades = 4 * star, checklist::catering = 1;
    for (int food : {1, 2, 3, 4, 5, 7, 8, 11, 18}) {
      find_food(food)->ownership = 0;
      // A food stops at its own highest level: star 3 asks for level 4, and a food with fewer
      // levels gets its last one.
      find_food(food)->star_level = std::min<double>(1 + star, find_food(food)->highest_level());
    }
    // All three are among the foods prepared above, and three is the least with which a day can
    // start.
    const int menu[] = {18, 11, 4};
    for (int slot = 1; slot <= 3; ++slot) GT_AMslot(slot) = menu[slot - 1];
    apply_restaurant_look();
    // The room is entered a second time, since entering is what brings events and equipment in
    // line with the star and the day.
    arrives(menu_page::hub);
  }

  // Foods numbered above 1000 are on a page of their own. The icons must be there before one is
  // tapped: icon() throws if the page doesn't show the food, so a wrong tile fails instead of
  // giving a wrong picture.
  void opens_card(int food, Sprite tile = AMviewbuyfoodS) {
    taps(tile);
    if (food > 1000) taps("Specialty Foods");
    frames(60);
    taps_on(icon(food));
    frames(30);
  }
  // Sets the page without a tile, for those pages that the pictures can't reach by one or that
  // need a state set just before.
  void goes_to(double page) {
    Gwhichmenuvar = page;
    frames(10);
  }
  // Mode 1 is catering, 2 Deza Vari and 3 the festivals, whose plates are the second to the fourth
  // on the page. The states are set after the room was entered, which might have changed them.
  void enters_events(int mode) {
    for (int event = 1; event <= 7; ++event) {
      // Events 1 and 2 are won, and the rest are still to be won.
      GSCcatering(event) = GSCironcook(event) = event < 3;
      // Festivals have a step in between: the first is won, 2 and 3 can be started at 0.5, and 4
      // to 7 are locked at 0.
      GSChungryfest(event) = event == 1 ? 1 : event < 4 ? 0.5 : 0;
    }
    taps(AMextraeventsS);
    taps(plate(1 + mode));
    frames(50);
  }
};

// Returns true only so that it can initialise a constant, which makes the registration run before
// main. The Career is built inside the closure, when the picture is taken, so nothing done in one
// visit happens at registration.
template <class Visit>
bool shows(const char* name, double star, Visit visit) {
  gallery().push_back({name, [=] {
                         Career play(star);
                         visit(play);
                         play.looks(name);
                       }});
  return true;
}

// Tapped on an open card for the pictures of its levels.
constexpr Point star_view{992, 17};

// The arrays hold nothing but true. Their initialisers do the work, and within an array they run
// from top to bottom, which is the order in the gallery.
const bool hub_is_shown[] = {
    shows("menu-hub", 2, [](Career&) {}),
    shows("menu-hub-first-day", 0,
          [](Career& play) {
            // Set after the constructor, which has put 12 here. The frame lets the page take
            // notice.
            GDdaystarvar = 1;
            play.frames();
          }),
    shows("menu-hub-too-few-foods", 0,
          [](Career& play) {
            // Foods 18 and 11 remain, one too few to open.
            GT_AMslot3var = 0;
            play.drags({77, 96});  // the start tile
          }),
};

// Foods 15 and 19 aren't among those that a Career prepares, so their cards are those of foods
// still to be bought. Food 2, in the refused picture, is one of them, and so are 7 and 11, which
// are upgraded.
const bool foods_are_shown[] = {
    shows("menu-food-card", 1, [](Career& play) { play.opens_card(15); }),
    shows("menu-food-card-levels", 1,
          [](Career& play) {
            play.opens_card(19);
            play.taps(star_view);
            play.frames();
          }),
    shows("menu-food-card-confirm", 2,
          [](Career& play) {
            play.opens_card(1007);
            play.taps(Point{410, 497});
            play.frames(3);
          }),
    shows("menu-food-card-refused", 3, [](Career& play) { play.opens_card(2); }),
    shows("menu-upgrade-card", 1, [](Career& play) { play.opens_card(7, AMupgradefoodS); }),
    shows("menu-upgrade-card-levels", 1,
          [](Career& play) {
            play.opens_card(11, AMupgradefoodS);
            play.taps(star_view);
            play.frames(30);
          }),
};

const bool equipment_is_shown[] = {
    shows("menu-equipment-1", 0, [](Career& play) { play.taps(AMequipmentS); }),
    shows("menu-equipment-2", 1,
          [](Career& play) {
            Gdailyspecialvar = 2;
            play.taps(AMequipmentS);
            play.taps("Next Page");
          }),
    shows("menu-equipment-3", 3,
          [](Career& play) {
            play.taps(AMequipmentS);
            play.taps("Next Page");
            play.taps("Next Page");
            play.taps_row(2);
            play.frames(2);
          }),
    shows("menu-equipment-4", 4,
          [](Career& play) {
            play.taps(AMequipmentS);
            // Three taps lead from page 1 to page 4. A label that isn't on the page is passed over
            // in silence, so the number of taps has to fit the pages.
            for (int page = 2; page <= 4; ++page) play.taps("Next Page");
          }),
};

const bool other_pages_are_shown[] = {
    shows("menu-daily-buzz-above-100", 2,
          [](Career& play) {
            // A buzz of 98 stays below 100 by itself. Only the early day lifts it above, hence 2
            // in place of the constructor's 12.
            Gbuzzvar = 98, GDdaystarvar = 2;  // the new restaurant is the talk of the tower
            play.frames(10);
            play.taps(AMdailybuzzS);
            play.frames(60);
          }),
    shows("menu-options", 1, [](Career& play) { play.taps(AMoptionsS); }),
    shows("menu-tutorials", 0, [](Career& play) { play.taps(AMtutorialS); }),
    shows("menu-slides", 0, [](Career& play) { play.goes_to(menu_page::slides); }),
    shows("menu-slides-last", 0,
          [](Career& play) {
            play.goes_to(menu_page::slides_after_tutorial);
            // Seven taps, from slide 1 to slide 8.
            for (int slide = 2; slide <= 8; ++slide) play.taps("Next Page");
          }),
    shows("menu-extra-events", 2, [](Career& play) { play.taps(AMextraeventsS); }),
    shows("menu-catering", 2, [](Career& play) { play.enters_events(1); }),
    shows("menu-deza-vari", 3, [](Career& play) { play.enters_events(2); }),
    shows("menu-festivals", 4, [](Career& play) { play.enters_events(3); }),
    shows("menu-festivals-tickets", 4,
          [](Career& play) {
            play.enters_events(3);
            play.taps("Unlock Event");
          }),
};

bool shows_checklist(const char* name, double star) {
  return shows(name, star, [](Career& play) {
    play.taps(AMchecklistS);
    play.frames(20);
  });
}
const bool checklists_are_shown[] = {
    shows_checklist("menu-checklist-0", 0), shows_checklist("menu-checklist-1", 1),
    shows_checklist("menu-checklist-2", 2), shows_checklist("menu-checklist-3", 3),
    shows_checklist("menu-checklist-4", 4), shows_checklist("menu-checklist-5", 5),
    shows_checklist("menu-checklist-6", 6),
};

// The page opens with a developer key, which does nothing until set_developer(true). The key isn't
// preceded by a wait of its own as taps are, so settles() comes first.
const bool achievements_are_shown = shows("menu-achievements", 5, [](Career& play) {
  progress::dated_everybody = 1;
  set_developer(true);
  play.taps(AMchecklistS);
  play.settles();
  play.types('Q');
  play.frames(20);
});

bool shows_letter(const char* name, double star) {
  return shows(name, star, [](Career& play) {
    // Set before the checklist runs its first frame, so that the page opens with the letter of the
    // new star.
    GTfanfarevar = Fanfare::new_star;
    play.goes_to(menu_page::checklist);
  });
}
const bool letters_are_shown[] = {
    shows_letter("menu-new-star-1", 1),
    shows_letter("menu-new-star-2", 2),
    shows_letter("menu-new-star-3", 3),
    shows_letter("menu-new-star-4", 4),
    shows_letter("menu-new-star-5", 5),
    shows_letter("menu-new-star-6", 6),
    shows("menu-welcome", 1,
          [](Career& play) {
            GTfanfarevar = Fanfare::new_star;
            play.goes_to(menu_page::checklist);
            // This tap leaves the letter for the promotion, and 70 frames give its curtains time
            // to finish.
            play.taps(Point{463, 465});
            play.frames(70);
          }),
};
}  // namespace
