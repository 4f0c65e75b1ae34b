#include "core/extra_events.h"

#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/object_numbers.h"

namespace {
constexpr Sound contest_lost[] = {iclostMUS}, contest_won[] = {icwonMUS};
constexpr Sound festival_lost[] = {hflostMUS}, festival_won[] = {hfwonMUS};
}  // namespace

const std::array<EventFamily, 3> event_families = {{
    {.mode = Mode::catering,
     .record = GSCcatering,
     .open = 0,
     .page = menu_page::catering,
     .logo = MPLMlogocaterS,
     .grey_logo = MPLMlogocatergrayS,
     .counter = countercaterB,
     .interior = interiorcaterB,
     .menu_music = mainmenuMUS,
     .music = cateringMUS,
     .lost = bad_day,
     .won = good_day,
     .events = {{
         {"Burger/Pizza Party", {food::burger, food::pizza}},
         {"Fried Foods Fun", {food::sopapillas, food::fries}},
         {"Drinks-a-Plenty", {food::beer, food::soda}},
         {"Smorgasbord", {food::corn_dog, food::pretzel, food::lasagna}},
         {"Eats and Treats", {food::nachos, food::ice_cream}},
         {"Layered Goodness", {food::burger, food::lasagna}},
         {"Smorgasbord Deluxe", {food::corn_dog, food::pretzel, food::sopapillas, food::ice_cream}},
     }}},
    {.mode = Mode::deza_vari,
     .record = GSCironcook,
     .open = 0,
     .page = menu_page::deza_vari,
     .logo = MPLMlogoironcookS,
     .grey_logo = MPLMlogoirongrayS,
     .host = customerchefS,
     .counter = counterstudioB,
     .interior = interiorstudioB,
     .outside = establishstudioB,
     .menu_music = icmenuMUS,
     .music = icgameplayMUS,
     .lost = contest_lost,
     .won = contest_won,
     .events = {{
         {"Diner Challenge"},
         {"American Challenge"},
         {"Italian Challenge"},
         {"Fried Challenge"},
         {"Carnival Challenge"},
         {"The Semi-Finals"},
         {"The Finals"},
     }}},
    {.mode = Mode::festival,
     .record = GSChungryfest,
     .open = 0.5,
     .page = menu_page::festivals,
     .price = 8,
     .logo = MPLMlogohungryS,
     .grey_logo = MPLMlogohfgrayS,
     .host = customerninjaS,
     .counter = counterfestivalB,
     .interior = interiorfestivalB,
     .outside = establishfestivalB,
     .menu_music = hfmaintitleMUS,
     .music = hfgameplayMUS,
     .lost = festival_lost,
     .won = festival_won,
     .events = {{
         {"Pasta of Chaos"},
         {"Doomed Pizza"},
         {"Nachos of Hell"},
         {"Burger of Fates"},
         {"Potato of Shame"},
         {"Foods of Madness"},
         {"Buffet of Sorrow"},
     }}},
}};

const EventFamily* event_family() {
  return is_extra_event() ? &event_families[std::size_t(Gspecialeventvar - 1)] : nullptr;
}

void leave_event() {
  for (const EventFamily& family : event_families)
    for (int event = 1; event <= events_in_a_family; ++event)
      if (family.record(event) == EventRecord::playing) family.record(event) = family.open;
}
