// "Extra Events": three doors.
#include "core/labels.h"
#include "core/mode.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "menu/events.h"
#include "menu/parts.h"

// Each of the three event doors ends here: the save is asked for first, then the view changes to
// the list of the given mode.
void enter_events(themainmenuO& menu, double mode) {
  menu.save_soon();
  change_view(menu, mode);
}

// A first catering record of -1 locks the whole page. The hub fades its tile by this same test, so
// the tile and open_extra_events() agree.
bool no_events_yet(const themainmenuO&) { return GSCcatering1var == -1; }

void open_extra_events(themainmenuO& menu) {
  if (!no_events_yet(menu)) Gwhichmenuvar = menu_page::extra_events;
}

namespace {
bool no_deza_vari(const themainmenuO&) { return GSCironcook1var == -1; }
bool no_festivals(const themainmenuO&) { return GSChungryfest1var == -1; }

void enter_catering(themainmenuO& menu) { enter_events(menu, Mode::catering); }

void enter_deza_vari(themainmenuO& menu) {
  // Tested here as well as in the page's table, so a tap on the locked door changes neither save
  // nor view.
  if (!no_deza_vari(menu)) enter_events(menu, Mode::deza_vari);
}

void enter_festivals(themainmenuO& menu) {
  if (no_festivals(menu)) return;
  leave_event();  // a festival that was cut off can be played again
  menu.LunlockHFvar = 0;
  enter_events(menu, Mode::festival);
}

void draw_extra_events(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  for (const Control& door : page.controls) {
    // Asked of every door, also of those that name no test in the table below, so the default in
    // Control must be callable.
    const bool is_locked = door.leads_nowhere(menu);
    draw_plate(canvas, door, is_locked ? "???" : door.label, is_locked ? label_opacity::idle : label_opacity::ready);
    if (is_locked) canvas.draw(PlockedS, {28, middle_of(door.area).y}, {.scale = 0.5});
  }
  // Two records choose the panel: the festivals pick the sprite, Deza Vari its picture, 1 while
  // locked and 0 once open.
  canvas.draw(no_festivals(menu) ? eventspanelhiddenS : eventspanelS, {663, 290},
              {.scale = 1.33, .picture = no_deza_vari(menu)});
}
}  // namespace

const Page extra_events_page{
    .number = menu_page::extra_events,
    .title = "Extra Events",
    .draw = draw_extra_events,
    .controls =
        {
            {.area = plate(1), .act = back_to_hub, .label = "< Back to Main", .is_back = true},
            {.area = plate(2), .act = enter_catering, .label = "Catering Events"},
            {.area = plate(3), .act = enter_deza_vari, .label = "Deza Vari Studio", .leads_nowhere = no_deza_vari},
            {.area = plate(4), .act = enter_festivals, .label = "Voviza Vozovovivod", .leads_nowhere = no_festivals},
        },
};
