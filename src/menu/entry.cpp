// How the management room is found after a day, a try-out or an event.
#include <algorithm>

#include "catalog/catalog.h"
#include "core/equipment.h"
#include "core/mode.h"
#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/menu.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "core/ways.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "menu/events.h"
#include "menu/mail.h"

namespace {
// Clears what the last forecast left; alarm 5 fills the buzz sums again.
void clear_forecast() {
  GTpositivebuzzvar = GTnegativebuzzvar = GTBDgoodcustomervar = GTBDbadcustomervar = 0;
  GTBDbadchoresvar = GTBDrobberyvar = 0;
}

void check_equipment() {
  for (const Equipment& item : equipment) {
    // Not every item has a chore, so the pointer is tested before it is followed.
    if (item.more.chore && item.value == 1 && *item.more.chore == 1) *item.more.chore = 2;
    // From three stars on, what was not yet available (-2) can be bought (-1). Tickets are left
    // out and handled in check_events.
    if (Grestaurantstarvar > 2 && item.value == -2 && !item.is_ticket()) item.value = -1;
  }
}

// Events become known star by star; what else a record holds stays.
struct Discovery {
  // The star must match exactly, and GDdaystarvar must be greater than after_day.
  int star, after_day;
  EventRecords family;
  int up_to;
};
// Below 0, so that the comparison already holds on day 0.
constexpr int from_the_first_day = -1;
// Rows for one star add up: with four stars and GDdaystarvar at 5 five challenges are listed, at
// 21 all seven and the festivals as well.
constexpr Discovery discoveries[] = {
    {0, 20, GSCcatering, 1},
    {1, 20, GSCcatering, 5},
    {2, 20, GSCcatering, 7},
    {3, 20, GSCironcook, 5},
    {4, from_the_first_day, GSCironcook, 5},
    {4, 20, GSCironcook, 7},
    {4, 20, GSChungryfest, 7},
    {5, from_the_first_day, GSCironcook, 7},
    {5, from_the_first_day, GSChungryfest, 7},
};

void check_events() {
  for (const Discovery& found : discoveries)
    if (found.star == Grestaurantstarvar && GDdaystarvar > found.after_day) list_events(found.family, found.up_to);
  if (Grestaurantstarvar == 4 && GDdaystarvar > 20 && GEQmysteryticketvar == -2) GEQmysteryticketvar = -1;

  if (Grestaurantstarvar == 6) reopen_events();
  // Festivals are not in this loop, so one left at playing keeps its record here.
  for (EventRecords family : {GSCcatering, GSCironcook})
    for (int event = 1; event <= events_in_a_family; ++event)
      if (family(event) == EventRecord::playing) family(event) = EventRecord::locked;  // it was never finished
  // With six stars the whole family counts as won, whatever the records say after reopening.
  checklist::festivals = Grestaurantstarvar == 6 ? events_in_a_family : count_won(GSChungryfest);
  checklist::catering = std::min(checklist::catering, 7.0);
  checklist::challenges = std::min(checklist::challenges, 7.0);
}
}  // namespace

// The player may already have gone on from a page that was there from the start.
void show_management() {
  // An extra event keeps its mode; anything else, such as a try-out, goes back to the working day.
  if (!is_extra_event()) Gspecialeventvar = Mode::working_day;
  if (Gwhichmenuvar == menu_page::on_the_way) {
    Gwhichmenuvar = menu_page::hub;
    // created() leaves the mail out for this one page, so it is put up here instead and not twice.
    put_up_mail();
  }
  // Deals only when no foods are on their way or in place, or they would be dealt twice.
  if (Gwhichmenuvar == menu_page::buy_foods && !foods_are_coming() && !foods_lie_there()) {
    deal_foods();
    deal_food_properties();
  }
}

void themainmenuO::created() {
  flush_pictures();
  stage.clear_presses();
  option::still_sky = 0;
  // Coming back to Buy Foods, the card that was open stays open.
  if (Gwhichmenuvar != menu_page::buy_foods) GTfooddisplayvar = 0;
  GT_AMNUscrollvar = -1;
  GTshowmoneyvar = 0;
  // The first forecast waits 40; after that alarm5 repeats at 5.
  alarm[5] = 40;
  alarm[7] = 60;

  if (Gwhichmenuvar != menu_page::on_the_way) put_up_mail();
  clear_forecast();
  LTbuzzvar = Gbuzzvar;
  stop(rainloopSND);
  check_equipment();
  check_events();
}
