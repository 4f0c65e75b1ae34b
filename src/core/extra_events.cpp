/*
 * Describes the catering parties, challenges and festivals that can be played beside the normal
 * days, and keeps their records. Three tables list the events, and a family ties each table to its
 * mode, looks, music and the accessor of its records. The records are career values, so the
 * progress of an event lives there while the tables stay constant. At most one event is meant to
 * be marked as playing; the lookup finds it by that mark, and leaving takes the mark away.
 */
#include "core/extra_events.h"

#include <algorithm>

#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/object_numbers.h"
#include "core/values/records.h"

namespace {
using namespace food;

// clang-format off
const std::array<ExtraEvent, events_in_a_family> parties = {{
    {.title = "Burger/Pizza Party", .foods = {pizza, burger},                            .patience = 300, .interval = 120, .clock = 120, .goal = 15},
    {.title = "Fried Foods Fun",    .foods = {sopapillas, fries},                        .patience = 300, .interval = 140, .clock = 120, .goal = 18},
    {.title = "Drinks-a-Plenty",    .foods = {soda, beer, beer, beer},                   .patience = 200, .interval = 100, .clock = 90,  .goal = 20},
    {.title = "Smorgasbord",        .foods = {corn_dog, corn_dog, pretzel, lasagna},     .patience = 150, .interval = 100, .clock = 120, .goal = 16, .only_perfect = true},
    {.title = "Eats and Treats",    .foods = {nachos, ice_cream, ice_cream},             .patience = 150, .interval = 100, .clock = 120, .goal = 22},
    {.title = "Layered Goodness",   .foods = {burger, lasagna},                          .patience = 220, .interval = 120, .clock = 120, .goal = 18},
    {.title = "Smorgasbord Deluxe", .foods = {sopapillas, corn_dog, pretzel, ice_cream}, .patience = 200, .interval = 80,  .clock = 120, .goal = 26, .only_perfect = true},
}};

// Events are known by their place counted from 1, and the lists under after use those numbers: the
// sixth names the five before it, the seventh names the sixth. Moving a row therefore changes both
// its record and what these lists refer to.
const std::array<ExtraEvent, events_in_a_family> challenges = {{
    {.title = "Diner Challenge",    .foods = {ice_cream, soda},                                 .money = 1200, .tickets = 2},
    {.title = "American Challenge", .foods = {beer, pizza, burger},                             .money = 1200, .tickets = 2},
    {.title = "Italian Challenge",  .foods = {lasagna, pasta, wine},                            .money = 1200, .tickets = 2},
    {.title = "Fried Challenge",    .foods = {fries, fried_chicken, sopapillas},                .money = 1200, .tickets = 2},
    {.title = "Carnival Challenge", .foods = {pretzel, corn_dog},                               .money = 1200, .tickets = 2},
    {.title = "The Semi-Finals",    .foods = {soup},                                            .after = {1, 2, 3, 4, 5}, .money = 2000, .tickets = 3},
    {.title = "The Finals",         .foods = {steak, beer, fish, baked_potato, chicken_breast}, .after = {6}, .money = 2500, .tickets = 5},
}};

// Recipes stand in the order of the foods, so in the sixth row 11 goes with soup and 10 with
// steak. A row sets either hurry or changes, not both.
const std::array<ExtraEvent, events_in_a_family> festivals = {{
    {.title = "Pasta of Chaos",   .foods = {pasta},            .patience = 485, .interval = 280, .recipes = {26},     .hurry = 6},
    {.title = "Doomed Pizza",     .foods = {pizza},            .patience = 560, .interval = 260, .recipes = {36},     .hurry = 5},
    {.title = "Nachos of Hell",   .foods = {nachos},           .patience = 700, .interval = 160, .recipes = {32},     .changes = {{14, 380}}},
    {.title = "Burger of Fates",  .foods = {burger},           .patience = 480, .interval = 160, .recipes = {40},     .changes = {{25, 200}, {8, 340}}},
    {.title = "Potato of Shame",  .foods = {baked_potato},     .patience = 550, .interval = 120, .recipes = {24},     .changes = {{10, 200}}},
    {.title = "Foods of Madness", .foods = {soup, steak},      .patience = 600, .interval = 220, .recipes = {11, 10}, .changes = {{9, 180}}},
    {.title = "Buffet of Sorrow", .foods = {salad, ice_cream}, .patience = 400, .interval = 90,  .recipes = {24, 18}, .changes = {{17, 100}}},
}};
// clang-format on

constexpr Sound contest_lost[] = {iclostMUS}, contest_won[] = {icwonMUS};
// Arrays of one sound, in the form that lost_music and won_music take.
constexpr Sound festival_lost[] = {hflostMUS}, festival_won[] = {hfwonMUS};
}  // namespace

// The order is fixed by Gspecialeventvar: 1 is catering, 2 Deza Vari and 3 the festival. The
// record of a family is a function that returns a reference, so the same call reads a record and
// writes it. The value under open is what a record falls back to; festivals use 0.5 where the
// others use 0, so code that resets a record must take it from its family and not assume 0.
const std::array<EventFamily, 3> event_families = {{
    {.name = "catering",
     .mode = Mode::catering,
     .record = GSCcatering,
     .open = 0,
     .wins = checklist::catering,
     .page = menu_page::catering,
     .lends_foods = false,
     .logo = MPLMlogocaterS,
     .grey_logo = MPLMlogocatergrayS,
     .banner = bannerpartyS,
     .counter = countercaterB,
     .interior = interiorcaterB,
     .menu_music = mainmenuMUS,
     .music = cateringMUS,
     .lost_music = bad_day,
     .won_music = good_day,
     .prep_stations = 6,
     .most_bad = 3,
     .average_is_bad = false,
     .plate = 25,
     .events = parties},
    {.name = "Deza Vari",
     .mode = Mode::deza_vari,
     .record = GSCironcook,
     .open = 0,
     .wins = checklist::challenges,
     .page = menu_page::deza_vari,
     .logo = MPLMlogoironcookS,
     .grey_logo = MPLMlogoirongrayS,
     .banner = bannercontestS,
     .host = customerchefS,
     .counter = counterstudioB,
     .interior = interiorstudioB,
     .outside = establishstudioB,
     .menu_music = icmenuMUS,
     .music = icgameplayMUS,
     .lost_music = contest_lost,
     .won_music = contest_won,
     .prep_stations = 8,
     .most_bad = 2,
     .events = challenges},
    {.name = "festival",
     .mode = Mode::festival,
     .record = GSChungryfest,
     .open = 0.5,
     .wins = checklist::festivals,
     .page = menu_page::festivals,
     .price = 8,
     .logo = MPLMlogohungryS,
     .grey_logo = MPLMlogohfgrayS,
     .banner = bannerfestivalS,
     .host = customerninjaS,
     .counter = counterfestivalB,
     .interior = interiorfestivalB,
     .outside = establishfestivalB,
     .menu_music = hfmaintitleMUS,
     .music = hfgameplayMUS,
     .lost_music = festival_lost,
     .won_music = festival_won,
     .prep_stations = 8,
     .most_bad = 0,
     .events = festivals},
}};

// Null on ordinary days and in practice of any kind that is_extra_event doesn't count. The index
// is Gspecialeventvar - 1, so whenever is_extra_event is true that value must lie from 1 to 3.
const EventFamily* event_family() {
  return is_extra_event() ? &event_families[std::size_t(Gspecialeventvar - 1)] : nullptr;
}

// Searches only the family of the current mode, so an event marked as playing in another family
// isn't found. If two were marked, the first in the table would win. The result points into the
// family's own list and needs no release; it is null when no event is marked.
const ExtraEvent* event_being_played() {
  if (const EventFamily* family = event_family())
    for (const ExtraEvent& event : family->events)
      if (family->record(family->number_of(event)) == EventRecord::playing) return &event;
  return nullptr;
}

// Goes through all families instead of asking for the current one, so it works even after the mode
// has changed. Won, locked and hidden records stay as they are. A festival left halfway goes back
// to 0.5, a party to 0, and from then on event_being_played finds nothing.
void leave_event() {
  for (const EventFamily& family : event_families)
    for (int event = 1; event <= events_in_a_family; ++event)
      if (family.record(event) == EventRecord::playing) family.record(event) = family.open;
}

// Includes up_to itself: with 5, events 1 to 5 are looked at. Only hidden ones change, so calling
// it again can't lock an event that is already open or won.
void list_events(EventRecords record, int up_to) {
  for (int event = 1; event <= up_to; ++event)
    if (record(event) == EventRecord::hidden) record(event) = EventRecord::locked;
}

// Counts afresh from the records on each call, as each comparison adds 1 or 0: two won events
// among five locked ones give 2.
int count_won(EventRecords record) {
  int won = 0;
  for (int event = 1; event <= events_in_a_family; ++event) won += record(event) == EventRecord::won;
  return won;
}

// Overwrites each record whatever it holds, so wins are lost as well as locks. Only the records
// change; the checklist items that count wins aren't touched here. To drop just the running event,
// use leave_event.
void reopen_events() {
  for (const EventFamily& family : event_families)
    for (int event = 1; event <= events_in_a_family; ++event) family.record(event) = family.open;
}
