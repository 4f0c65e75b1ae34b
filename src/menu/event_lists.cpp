// Behind each door of the "Extra Events" lies a list of seven: catering jobs, challenges, festivals.
#include <algorithm>
#include <utility>

#include "core/foods.h"
#include "core/labels.h"
#include "core/mode.h"
#include "core/saving.h"
#include "core/values/restaurant.h"
#include "core/ways.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "events/set_up.h"
#include "menu/events.h"
#include "menu/mail.h"
#include "menu/parts.h"
#include "menu/texts/event_texts.h"

namespace {
// Finds the family by the current page. If no family has that page, the first one stands in, so
// callers need no null test.
const EventFamily& family_on_show() {
  const auto* family = std::ranges::find(event_families, Gwhichmenuvar, &EventFamily::page);
  return family == event_families.end() ? event_families.front() : *family;
}

// As far as it depends on foods, earlier wins and tickets.
bool is_ready(const EventFamily& family, int event) {
  // A family with a price asks for nothing but an opened record; the conditions below are for the
  // free ones.
  if (family.price > 0) return family.record(event) == family.open;
  // Events count from 1, the table from 0.
  const ExtraEvent& row = family.events[std::size_t(event - 1)];
  const auto is_won = [&](int earlier) { return family.record(earlier) == EventRecord::won; };
  // find_food is followed without a test, so the table may name only foods that exist. Families
  // that lend their foods skip the look-up.
  const auto is_at_hand = [&](int number) { return family.lends_foods || find_food(number)->is_owned(); };
  // Six stars lift the need for earlier wins, but not the need for foods.
  return (Grestaurantstarvar == 6 || std::ranges::all_of(row.after, is_won)) &&
         std::ranges::all_of(row.foods, is_at_hand);
}
}  // namespace

// Being ready is not enough: an event whose foods and wins are in order still needs its record at
// family.open.
bool can_start(const EventFamily& family, int event) {
  return is_ready(family, event) && family.record(event) == family.open;
}

namespace {
// The record is set to playing before set_up_event() runs, and an earlier event is left before
// either. The order keeps two events from being under way at once.
void start(themainmenuO& menu, const EventFamily& family, int event) {
  leave_event();  // an earlier one that was cut off
  family.record(event) = EventRecord::playing;
  set_up_event();
  go_to_restaurant();
  // Makes has_settled() false, so the player cannot leave the list while the event is starting.
  menu.LTnomoreclickvar = 1;
}

// Tickets are checked before they are taken, so the number does not fall below 0 here. The save
// comes last, when both tickets and record have their new values.
void unlock(themainmenuO& menu, const EventFamily& family, int event) {
  if (Gmysteryticketsvar < family.price) return menu.refuse();
  Gmysteryticketsvar -= family.price;
  family.record(event) = family.open;
  play(CunsureSND);
  save_unlocked_festival();
}

// The list of the festivals either sells or starts them.
bool is_selling(const themainmenuO& menu) { return menu.LunlockHFvar == 1; }
bool is_playing(const themainmenuO& menu) { return !is_selling(menu); }

// At most one of the two acts happens, because the first needs sells to be false and the second
// needs it to be true.
void press_event(themainmenuO& menu, int event) {
  const EventFamily& family = family_on_show();
  const bool sells = family.price > 0 && is_selling(menu);
  if (!sells && can_start(family, event)) start(menu, family, event);
  if (sells && family.record(event) == EventRecord::locked) unlock(menu, family, event);
}

// Runs each frame and sets the lights that draw_rows reads, as well as lit_event, which chooses
// the text about a catering job.
void light_rows(themainmenuO& menu, const Page& page) {
  const int touched = page.rows.at(stage.pointer().grid);
  const EventFamily& family = family_on_show();
  for (int row = 1; row <= page.rows.count; ++row) {
    const double record = family.record(row);
    // A locked festival and an open event light up under the finger; won ones stay dim.
    const bool can_be_chosen = record == 0 || record == family.open;
    if (row == touched && !can_be_chosen && family.price > 0) continue;  // keeps its light while it is being started
    const bool is_lit = row == touched && can_be_chosen;
    menu.event_lights[std::size_t(row - 1)] = is_lit ? 0.9 : 0.2;
    // lit_event is cleared only by the row that holds it. Otherwise the rows after the touched one
    // would wipe it out in the same pass.
    if (is_lit) menu.lit_event = row;
    else if (menu.lit_event == row) menu.lit_event = 0;
  }
}

bool has_settled(const themainmenuO& menu) { return menu.LTnomoreclickvar == 0 && menu.Lholdonasecvar == 0; }

void leave(themainmenuO& menu) {
  // Asked here again because the festivals' "Go Back" is shown by is_playing alone and does not
  // look at has_settled.
  if (!has_settled(menu)) return;
  // Before the change of view, so the events are judged while the list is still the current page.
  judge_events();
  change_view(menu, Mode::working_day);
}

void sell_festivals(themainmenuO& menu) { menu.LunlockHFvar = 1; }
void play_festivals(themainmenuO& menu) { menu.LunlockHFvar = 0; }

// Row 1 begins at y 121 and row 7 ends at 421, which leaves the buttons at 461 clear.
constexpr Rows event_rows{.count = events_in_a_family, .first = {622, 121, 897, 151}, .apart = 45, .act = press_event};

const Control back_to_events{
    .area = {392, 461, 632, 518}, .act = leave, .is_there = has_settled, .label = "< Back to Main", .is_back = true};

// What they show

Sprite mark_of(const EventFamily& family, bool sells, bool is_offered) {
  if (sells) return is_offered ? MshopcartsmallS : McheckmarksmallS;
  if (is_offered) return MchefhatsmallS;
  return family.price > 0 ? MlocktinyblackS : McancelsmallS;
}

void draw_rows(Canvas& canvas, const themainmenuO& menu, const EventFamily& family, const Rows& rows) {
  const bool sells = family.price > 0 && is_selling(menu);
  for (int event = 1; event <= rows.count; ++event) {
    const double record = family.record(event);
    // The first event is shown even when hidden, so the list is not empty.
    if (record == EventRecord::hidden && event > 1) continue;
    // While selling, an event being played counts as done, and offered means still locked.
    // Otherwise offered means ready, even if the record is not open.
    const bool is_won = record == EventRecord::won || (sells && record == EventRecord::playing),
               is_offered = sells ? record == EventRecord::locked : is_ready(family, event);
    const Box area = rows.area(event);
    const Point place{area.left + 18, middle_of(area).y};
    canvas.draw(is_won ? McheckmarksmallwhS : mark_of(family, sells, is_offered), place,
                {.scale = 0.75,
                 .colour = is_won ? dark_gold : white,
                 .opacity = menu.Lstarrestalphavar - (is_won ? 0.3 : 0.5)});
    const double light = menu.event_lights[std::size_t(event - 1)];
    // A resting row has light 0.2 and so 0.5 in all, a touched one 0.9 and so 1.2. An offered row
    // does not fall below label_opacity::ready, and a won one stays at 0.6.
    canvas.text(family.events[std::size_t(event - 1)].title, place + Point{22, 0},
                {.font = menufontF,
                 .scale = 0.4,
                 .centred = true,
                 .colour = is_won ? dark_gold : black,
                 .opacity = is_won ? 0.6 : std::max(0.3 + light, is_offered ? label_opacity::ready : 0)});
  }
}

// The text is empty while an event is starting, except on the selling list. Catering goes by the
// lit row, which is 0 when none is lit.
const char* description_of(const EventFamily& family, const themainmenuO& menu) {
  const bool sells = family.price > 0 && is_selling(menu), is_starting = event_being_played();
  if (is_starting && !sells) return "";
  if (family.price > 0) return about_festivals(sells);
  return family.page == menu_page::catering ? about_catering(menu.lit_event) : about_deza_vari;
}

// Draws figure and ticket twice, the red over the plain one. Lcantaffordvar is the red one's
// opacity, so at 0 only the plain one is seen.
void draw_tickets(Canvas& canvas, const themainmenuO& menu, Point icon) {
  const Point end = icon - Point{36, 0};
  write_figure(canvas, Gmysteryticketsvar, end, orange, 0.75);
  write_figure(canvas, Gmysteryticketsvar, end, red, menu.Lcantaffordvar);
  canvas.draw(tipticketbarS, icon);
  canvas.draw(tipticketbarS, icon, {.colour = red, .opacity = menu.Lcantaffordvar});
}

void draw_event_list(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  const EventFamily& family = family_on_show();
  constexpr Point panel{512, 306};
  // Only a family with an outside picture covers the room; the picture itself comes from
  // GSestablishimage.
  if (family.outside != Background()) canvas.draw(Background(GSestablishimage), {0, 0}, {.scale = 2});
  if (family.price > 0) {
    draw_band(canvas);
    draw_tickets(canvas, menu, {752, 575});
    // Moves 20 to the left from 10 tickets on, to make room for the second digit.
    canvas.draw(blacklongfaceS, {Gmysteryticketsvar > 9 ? 890. : 910., -18});
    draw_tickets(canvas, menu, {986, 26});
  }
  draw_info_panel(canvas, menu, panel);
  canvas.draw(MPLMbarsepS, {590, 260}, {.opacity = menu.Lstarrestalphavar});
  draw_rows(canvas, menu, family, page.rows);
  canvas.draw(family.logo, {330, 180}, {.opacity = menu.Lstarrestalphavar});
  const char* description = description_of(family, menu);
  // The type is fitted to a box of 450 by 160, so a longer text does not run into the buttons.
  canvas.text(description, {118, 280},
              fitted(description, {.font = instructionsfontF, .scale = 0.8, .opacity = 0.8}, {450, 160}));
  // Labels go by the same is_there as the presses, so a button that is not in force is not
  // written.
  for (const Control& control : page.controls)
    if (control.is_there(menu)) write_label(canvas, control.label, middle_of(control.area));
}

// The three lists differ only in number and controls. Family, texts and prices are looked up from
// the current page while drawing.
Page event_list(double number, std::vector<Control> controls) {
  return {.number = number,
          .ground = Ground::room,
          .draw = draw_event_list,
          .each_frame = light_rows,
          .rows = event_rows,
          .controls = std::move(controls)};
}
}  // namespace

// back_to_events is copied here at start-up, so it has to be defined further up in the same file.
const Page catering_page = event_list(menu_page::catering, {back_to_events}),
           deza_vari_page = event_list(menu_page::deza_vari, {back_to_events});

// "Back to Events" overlaps both other buttons. That works because is_selling and is_playing are
// opposites, so just one set is in force at a time.
const Page festivals_page = event_list(
    menu_page::festivals,
    {
        {.area = {282, 461, 462, 518}, .act = leave, .is_there = is_playing, .label = "< Go Back", .is_back = true},
        {.area = {532, 461, 767, 518}, .act = sell_festivals, .is_there = is_playing, .label = "Unlock Event"},
        {.area = {372, 461, 652, 518},
         .act = play_festivals,
         .is_there = is_selling,
         .label = "< Back to Events",
         .is_back = true},
    });
