// "Management": ten tiles, and the mail beside them.
#include "core/mode.h"
#include "core/saving.h"
#include "core/values/menu.h"
#include "core/values/restaurant.h"
#include "core/ways.h"
#include "engine/sound.h"
#include "menu/mail.h"
#include "menu/parts.h"

namespace {
// Slots are numbered from 1, and 0 marks an empty one. The same food in two slots would count
// twice.
int foods_on_menu() {
  int foods = 0;
  for (int slot = 1; slot <= menu_slots; ++slot) foods += GT_AMslot(slot) != 0;
  return foods;
}
bool can_open_restaurant() { return foods_on_menu() >= 3; }

// With fewer than three foods nothing happens here; look_around() shows the reason. Otherwise the
// forecast is brought up to date and the mode is set before the save is asked for, and going to
// the restaurant comes after that.
void start_day(themainmenuO& menu) {
  if (!can_open_restaurant()) return;
  menu.forecast_buzz();  // the day lives by it
  // Also keeps quit_from_dead_end() from quitting while the day is starting.
  menu.LTnomoreclickvar = 1;
  Gspecialeventvar = Mode::working_day;
  menu.save_soon();
  go_to_restaurant();
  if (GDdaystarvar == 1) stop(audiencecheerSND);
}

bool has_open_mail(const themainmenuO&) { return is_mail_open(); }
void go_back_to_mails(themainmenuO&) { close_mail(); }

void save_and_quit(themainmenuO& menu) {
  Gwhichmenuvar = menu_page::quitting;
  create<tempbackforquitO>();
  menu.save_soon();
  // Comes last, so nothing here uses the menu after it is destroyed. The caller below doesn't
  // touch it afterwards either.
  menu.destroy();
}

}  // namespace

// Quits only if the page offers no way back, and returns true only then. A missing page or menu,
// or clicks that are switched off, give false. The two pointers are tested first because
// way_back() takes references.
bool quit_from_dead_end() {
  const Page* page = find_page(Gwhichmenuvar);
  auto* menu = oldest<themainmenuO>();
  if (!page || !menu || menu->LTnomoreclickvar != 0 || way_back(*page, *menu)) return false;
  save_and_quit(*menu);
  return true;
}

namespace {
constexpr Box start_tile{20, 61, 140, 131};

// Runs each frame. Also makes sure that no food card stays chosen while the hub is shown.
void look_around(themainmenuO& menu, const Page& page) {
  const Point pointer = stage.pointer().grid;
  GTfooddisplayvar = 0;
  // The warning appears while the pointer is on the start tile with fewer than three foods, and
  // goes as soon as the pointer leaves the tile.
  if (!start_tile.holds(pointer)) menu.LTBBactivemenuvar = 0;
  else if (!can_open_restaurant()) menu.LTBBactivemenuvar = 1;
  // The mail button under the pointer gets 1, the other 0.5; with the pointer on neither, both get
  // 0.5.
  menu.Lalphaselectem1var = page.rows.at(pointer) == 1 ? 1 : 0.5;
  menu.Lalphaselectem2var = page.rows.at(pointer) == 2 ? 1 : 0.5;
}

// What it shows

void draw_hub(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  // The last two controls have no tile and are passed over. A tile that leads nowhere stays
  // visible at 0.25.
  for (const Control& control : page.controls)
    if (control.tile)
      canvas.draw(control.tile, middle_of(control.area),
                  {.scale = 0.65, .opacity = control.leads_nowhere(menu) ? 0.25 : 1});
  draw_mail(canvas, menu);

  // Drawn after the tiles and the mail, so the band with the warning lies over them.
  if (menu.LTBBactivemenuvar == 1) {
    draw_band(canvas);
    canvas.text("You must have at least three foods on your Active Menu before opening your restaurant.", {512, 575},
                {.font = instructionsfontF,
                 .scale = 0.65,
                 .align = Align::middle,
                 .centred = true,
                 .wrap = 2000,
                 .colour = white});
  }
  draw_stars(canvas, menu);  // they fade out after the checklist
}
}  // namespace

// The start tile's area is shared with look_around(), so the warning and the button react to the
// same place. Both controls without an area are ways back: one closes an open letter, the other
// saves and quits.
const Page hub_page{
    .number = menu_page::hub,
    .title = "Management",
    .draw = draw_hub,
    .each_frame = look_around,
    .rows = {.count = 2, .first = {445, 417, 868, 454}, .apart = 50, .act = press_mail_button},
    .controls =
        {
            {.area = start_tile, .act = start_day, .tile = AMstartdayS},
            {.area = {160, 61, 280, 131}, .act = open_daily_buzz, .tile = AMdailybuzzS},
            {.area = {20, 159, 140, 229}, .act = open_active_menu, .tile = AMactivemenuS},
            {.area = {160, 159, 280, 229}, .act = open_buy_foods, .tile = AMviewbuyfoodS},
            {.area = {20, 257, 140, 327},
             .act = open_upgrades,
             .tile = AMupgradefoodS,
             .leads_nowhere = no_upgrades_yet},
            {.area = {160, 257, 280, 327}, .act = open_equipment, .tile = AMequipmentS},
            {.area = {20, 355, 140, 425},
             .act = open_extra_events,
             .tile = AMextraeventsS,
             .leads_nowhere = no_events_yet},
            {.area = {160, 355, 280, 425}, .act = open_tutorials, .tile = AMtutorialS},
            {.area = {20, 457, 140, 527}, .act = open_checklist, .tile = AMchecklistS},
            {.area = {160, 457, 280, 527}, .act = open_options, .tile = AMoptionsS},
            {.act = go_back_to_mails, .is_there = has_open_mail, .is_back = true},
            {.act = save_and_quit, .is_back = true},
        },
};
