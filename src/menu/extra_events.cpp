// "Extra Events": three doors, and behind each a list of seven events.
#include "core/ways.h"
#include "menu/events.h"

#include <algorithm>

#include "core/career.h"
#include "core/foods.h"
#include "core/mode.h"
#include "core/object_numbers.h"
#include "engine/sound.h"
#include "menu/screens/screens.h"

const EventFamily& family_on_show() {
  const auto* family = std::ranges::find(event_families, Gwhichmenuvar, &EventFamily::page);
  return family == event_families.end() ? event_families.front() : *family;
}

bool is_ready(const EventFamily& family, int event) {
  if (family.price > 0) return family.record(event) == family.open;
  const ExtraEvent& row = family.events[std::size_t(event - 1)];
  const auto is_won = [&](int earlier) { return family.record(earlier) == EventRecord::won; };
  const auto is_at_hand = [&](int number) { return family.lends_foods || find_food(number)->is_owned(); };
  return (Grestaurantstarvar == 6 || std::ranges::all_of(row.after, is_won)) &&
         std::ranges::all_of(row.foods, is_at_hand);
}

bool can_start(const EventFamily& family, int event) {
  return is_ready(family, event) && family.record(event) == family.open;
}

double themainmenuO::*event_light(int event) {
  constexpr double themainmenuO::*lights[] = {&themainmenuO::Lalphaselect2var, &themainmenuO::Lalphaselect3var,
                                              &themainmenuO::Lalphaselect4var, &themainmenuO::Lalphaselect5var,
                                              &themainmenuO::Lalphaselect6var, &themainmenuO::Lalphaselect7var,
                                              &themainmenuO::Lalphaselect8var};
  return lights[event - 1];
}

void choose_events_picture() {
  GTblankeepanelvar = (GSChungryfest1var == -1 ? eventspanelhiddenS : eventspanelS).number;
}

void enter_events(themainmenuO& menu, double mode) {
  menu.LTnomoreclickvar = -1;
  Gspecialeventvar = mode;
  menu.save_soon();
  create("loadingspecialeventsO");
}

void themainmenuO::close_festivals() {
  for (int festival = 1; festival <= 12; ++festival)
    if (GSChungryfest(festival) == 100) GSChungryfest(festival) = 0.5;
}

namespace {
// The doors

bool no_deza_vari(const themainmenuO&) { return GSCironcook1var == -1; }
bool no_festivals(const themainmenuO&) { return GSChungryfest1var == -1; }

void enter_catering(themainmenuO& menu) { enter_events(menu, Mode::catering); }

void enter_deza_vari(themainmenuO& menu) {
  if (!no_deza_vari(menu)) enter_events(menu, Mode::deza_vari);
}

void enter_festivals(themainmenuO& menu) {
  if (no_festivals(menu)) return;
  menu.close_festivals();
  menu.LunlockHFvar = 0;
  enter_events(menu, Mode::festival);
}

// The lists

void start(themainmenuO& menu, const EventFamily& family, int event) {
  leave_event();  // an earlier one that was cut off
  family.record(event) = EventRecord::playing;
  menu.set_up_event();
  go_to_restaurant();
  menu.LTnomoreclickvar = 1;
}

void unlock(themainmenuO& menu, const EventFamily& family, int event) {
  if (Gmysteryticketsvar < family.price) return menu.refuse();
  Gmysteryticketsvar -= family.price;
  family.record(event) = family.open;
  play(CunsureSND);
  menu.save_festivals();
}

void press_event(themainmenuO& menu, int event) {
  const EventFamily& family = family_on_show();
  const bool sells = family.price > 0 && menu.LunlockHFvar == 1;
  if (!sells && can_start(family, event)) start(menu, family, event);
  if (sells && family.record(event) == EventRecord::locked) unlock(menu, family, event);
}

void light_rows(themainmenuO& menu, const Page& page) {
  const int touched = page.rows.at(stage.pointer().grid);
  const EventFamily& family = family_on_show();
  for (int row = 1; row <= page.rows.count; ++row) {
    const double record = family.record(row);
    const bool can_be_chosen = record == 0 || record == family.open;
    if (row == touched && !can_be_chosen && family.price > 0) continue;  // keeps its light while it is being started
    const bool is_lit = row == touched && can_be_chosen;
    menu.*event_light(row) = is_lit ? 0.9 : 0.2;
    if (is_lit) menu.Lalphaselect11var = row;
    else if (menu.Lalphaselect11var == row) menu.Lalphaselect11var = 0;
  }
}

bool has_settled(const themainmenuO& menu) { return menu.LTnomoreclickvar == 0 && menu.Lholdonasecvar == 0; }
bool is_selling(const themainmenuO& menu) { return menu.LunlockHFvar == 1; }
bool is_playing(const themainmenuO& menu) { return !is_selling(menu); }

void leave(themainmenuO& menu) {
  if (!has_settled(menu)) return;
  menu.LTnomoreclickvar = -1;
  menu.judge_events();
  Gspecialeventvar = 0;
  create("loadingspecialeventsO");
}

void sell_festivals(themainmenuO& menu) { menu.LunlockHFvar = 1; }
void play_festivals(themainmenuO& menu) { menu.LunlockHFvar = 0; }

constexpr Rows event_rows{.count = events_in_a_family, .first = {622, 121, 897, 151}, .apart = 45, .act = press_event};

const Control back_to_events{
    .area = {392, 461, 632, 518}, .act = leave, .is_there = has_settled, .label = "< Back to Main", .is_back = true};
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

const Page catering_page{
    .number = menu_page::catering,
    .draw = draw_event_list,
    .each_frame = light_rows,
    .rows = event_rows,
    .controls = {back_to_events},
};

const Page deza_vari_page{
    .number = menu_page::deza_vari,
    .draw = draw_event_list,
    .each_frame = light_rows,
    .rows = event_rows,
    .controls = {back_to_events},
};

const Page festivals_page{
    .number = menu_page::festivals,
    .draw = draw_event_list,
    .each_frame = light_rows,
    .rows = event_rows,
    .controls =
        {
            {.area = {282, 461, 462, 518}, .act = leave, .is_there = is_playing, .label = "< Go Back", .is_back = true},
            {.area = {532, 461, 767, 518}, .act = sell_festivals, .is_there = is_playing, .label = "Unlock Event"},
            {.area = {372, 461, 652, 518},
             .act = play_festivals,
             .is_there = is_selling,
             .label = "< Back to Events",
             .is_back = true},
        },
};
