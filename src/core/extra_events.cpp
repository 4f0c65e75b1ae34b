#include "core/extra_events.h"

#include <algorithm>

#include "core/career_names.h"
#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/object_numbers.h"

namespace {
using namespace food;

// clang-format off
const std::array<ExtraEvent, events_in_a_family> parties = {{
    {.title = "Burger/Pizza Party", .foods = {pizza, burger},
     .patience = 300, .interval = 120, .clock = 120, .goal = 15,
     .briefing = "While our softball team was out losing, nobody bothered the customers, and the sixth floor sold "
                 "more than ever before. Both must be celebrated! Serve at least fifteen people, with no more than "
                 "three bad orders. We pay $25 a plate."},
    {.title = "Fried Foods Fun", .foods = {sopapillas, fries},
     .patience = 300, .interval = 140, .clock = 120, .goal = 18,
     .briefing = "The salad bar has surrendered, down to the last radish, and now the whole firm wants fried food, "
                 "and wants to hear it crackle! Serve at least eighteen people, with no more than three bad orders. "
                 "We pay $25 a plate. We have read the small print. We wrote it."},
    {.title = "Drinks-a-Plenty", .foods = {soda, beer, beer, beer},
     .patience = 200, .interval = 100, .clock = 90, .goal = 20,
     .briefing = "It is so hot up here that the charts are hanging from the wall like wet socks, and so are we. "
                 "Please cheer us up with something cold! Serve at least twenty people, with no more than three bad "
                 "orders. We pay $25 per person."},
    {.title = "Smorgasbord", .foods = {corn_dog, corn_dog, pretzel, lasagna},
     .patience = 150, .interval = 100, .clock = 120, .goal = 16, .only_perfect = true,
     .briefing = "This party is our thank-you to three departments. There is something for each of them, and each of "
                 "them will look very closely at what the others get. So serve at least sixteen people PERFECTLY, "
                 "with no more than three bad orders. We pay $25 per person. Please smile at all three for the same "
                 "length of time."},
    {.title = "Eats and Treats", .foods = {nachos, ice_cream, ice_cream},
     .patience = 150, .interval = 100, .clock = 120, .goal = 22,
     .briefing = "The children have been running the company since nine o'clock. They have held eleven meetings and "
                 "hired a hamster, and now they are completely overworked. This party is for them! Serve at least "
                 "twenty-two people, with no more than three bad orders. We pay $25 per person. The hamster has "
                 "signed."},
    {.title = "Layered Goodness", .foods = {burger, lasagna},
     .patience = 220, .interval = 120, .clock = 120, .goal = 18,
     .briefing = "First we built the whole party as a model. It was beautiful, and now there is no money left for "
                 "balloons, for music or for chairs. But there is food! Serve at least eighteen people, with no more "
                 "than three bad orders. We pay $25 per person."},
    {.title = "Smorgasbord Deluxe", .foods = {sopapillas, corn_dog, pretzel, ice_cream},
     .patience = 200, .interval = 80, .clock = 120, .goal = 26, .only_perfect = true,
     .briefing = "The last party of the year is a buffet of sweets! From tomorrow on, nobody in this tower will "
                 "touch sugar anymore, so tonight they have all brought a bigger plate. Serve at least twenty-six "
                 "people, all of them with PERFECT ORDERS, and with no more than three bad ones. We pay $25 per "
                 "person."},
}};

const std::array<ExtraEvent, events_in_a_family> challenges = {{
    {.title = "Diner Challenge", .sign = "The Diner Challenge", .foods = {ice_cream, soda},
     .money = 1200, .tickets = 2,
     .briefing = "Welcome to our diner! You get five waves of diner foods, ice cream and soda, and a jukebox that "
                 "knows one song. So will you. Get all orders done perfectly with no more than two average/bad "
                 "orders to win this challenge."},
    {.title = "American Challenge", .sign = "The American Challenge", .foods = {beer, pizza, burger},
     .money = 1200, .tickets = 2,
     .briefing = "Five waves of the most popular American foods and drinks! In the middle of it all, your burgers "
                 "and pizzas will be upgraded, because our director found it too quiet. Get all orders done "
                 "perfectly with no more than two average/bad orders to win this challenge."},
    {.title = "Italian Challenge", .sign = "The Italian Challenge", .foods = {lasagna, pasta, wine},
     .money = 1200, .tickets = 2,
     .briefing = "Five waves with an Italian twist! While you cook, your pasta, wine and lasagna will be upgraded, "
                 "and a man with a violin will stand very close to you. He isn't allowed to stop either. Get all "
                 "orders done perfectly with no more than two average/bad orders to win this challenge."},
    {.title = "Fried Challenge", .sign = "The Fried Challenge", .foods = {fries, fried_chicken, sopapillas},
     .money = 1200, .tickets = 2,
     .briefing = "Five waves of fried foods, and your fries will be upgraded on the way! The first three rows have "
                 "been given raincoats. The fourth row has just asked for some. Get all orders done perfectly with "
                 "no more than two average/bad orders to win this challenge."},
    {.title = "Carnival Challenge", .sign = "The Carnival Challenge", .foods = {pretzel, corn_dog},
     .money = 1200, .tickets = 2,
     .briefing = "Five waves of carnival foods. It looks easy! It looked easy to the last eleven cooks, too. One of "
                 "them is still on the merry-go-round, and he waves every time. Get all orders done perfectly with "
                 "no more than two average/bad orders to win this challenge."},
    {.title = "The Semi-Finals", .sign = "The Semi Finals", .foods = {soup}, .after = {1, 2, 3, 4, 5},
     .money = 2000, .tickets = 3,
     .briefing = "Five waves, nothing but soup, and every wave brings a better one! Before we announce the winner, "
                 "there will be a very long pause. We have been practicing it since May. Get all orders done "
                 "perfectly with no more than two average/bad orders to win this challenge.",
     .praise = "Amazing work! You passed this challenge and earned $2000, as well as three mysterious golden tickets "
               "given by Chef Risotto himself! Good luck in the finals!"},
    {.title = "The Finals", .foods = {steak, beer, fish, baked_potato, chicken_breast}, .after = {6},
     .money = 2500, .tickets = 5,
     .briefing = "Five waves, and five mysterious foods and drinks! Not even the man who carried them in knows what "
                 "they are. He had his eyes closed, and we heard him fall twice. All orders must be perfect, and no "
                 "more than two may be average or bad. Good luck!",
     .praise = "Amazing work! You have proven yourself to be an Deza Vari. You passed this challenge and earned "
               "$2500, as well as five mysterious golden tickets given by Chef Risotto himself!"},
}};

const std::array<ExtraEvent, events_in_a_family> festivals = {{
    {.title = "Pasta of Chaos", .foods = {pasta},
     .patience = 485, .interval = 280, .recipes = {26}, .hurry = 6,
     .briefing = "I am the host. Do not ask of what. You will cook me every pasta recipe that you know, and all of "
                 "them perfectly. Each noodle must lie where chaos wants it. Chaos is very particular."},
    {.title = "Doomed Pizza", .foods = {pizza},
     .patience = 560, .interval = 260, .recipes = {36}, .hurry = 5,
     .briefing = "A pizza has eight slices. We are nine. So begins the doom. You will cook me every pizza recipe "
                 "that you know, and all of them perfectly. Do not offer to cut it into nine. It has been tried."},
    {.title = "Nachos of Hell", .foods = {nachos},
     .patience = 700, .interval = 160, .recipes = {32}, .changes = {{14, 380}},
     .briefing = "You will cook me every nachos recipe that you know, and all of them perfectly. Do not look into "
                 "the guacamole for too long. It looks back."},
    {.title = "Burger of Fates", .foods = {burger},
     .patience = 480, .interval = 160, .recipes = {40}, .changes = {{25, 200}, {8, 340}},
     .briefing = "Three sisters hold the threads of your life. They share one pair of scissors. They do not share "
                 "burgers. You will cook me every burger recipe that you know, and all of them perfectly."},
    {.title = "Potato of Shame", .foods = {baked_potato},
     .patience = 550, .interval = 120, .recipes = {24}, .changes = {{10, 200}},
     .briefing = "You know what you have done. The potato knows it, too. You will cook me every baked potato recipe "
                 "that you know, and all of them perfectly. Do not look it in the eye. It has nine."},
    {.title = "Foods of Madness", .foods = {soup, steak},
     .patience = 600, .interval = 220, .recipes = {11, 10}, .changes = {{9, 180}},
     .briefing = "You will cook me every soup and every steak that you know, perfectly and quickly. Then I shall be "
                 "handed a spoon and a knife. The spoon is for the steak."},
    {.title = "Buffet of Sorrow", .foods = {salad, ice_cream},
     .patience = 400, .interval = 90, .recipes = {24, 18}, .changes = {{17, 100}},
     .briefing = "First the salad, then the ice cream. Nobody has ever told the story of life in fewer words. You "
                 "will make me every recipe of both, perfectly, quickly and deliciously. I shall not weep. If I do, "
                 "it is the onions.",
     .praise = "You are truly the best cook in the world. Well done. Surely our paths will cross again sometime in "
               "the future..."},
}};
// clang-format on

constexpr Sound contest_lost[] = {iclostMUS}, contest_won[] = {icwonMUS};
constexpr Sound festival_lost[] = {hflostMUS}, festival_won[] = {hfwonMUS};
}  // namespace

const std::array<EventFamily, 3> event_families = {{
    {.mode = Mode::catering,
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
     .lost = "Catering Failed",
     .won = "Catering Successful",
     .blame = "Some of our guests said that this was the worst food they've ever tasted. You've totally ruined the "
              "party! Bah.",
     .praise = "Man, that was delicious! Great work, and we will pay ${pay} for the {good} people you served today. I "
               "will definitely recommend your restaurant to everyone I know!",
     .missed = "You didn't serve all of the guests. This was one of the worst parties ever. Thanks a lot.",
     .events = parties},
    {.mode = Mode::deza_vari,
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
     .lost = "Challenge Failed",
     .won = "Challenge Successful",
     .blame = "You made more than two average or bad orders.",
     .praise = "Amazing work! You passed this challenge and earned $1200, as well as two mysterious golden tickets "
               "given by Chef Risotto himself!",
     .events = challenges},
    {.mode = Mode::festival,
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
     .lost = "Challenge Failed",
     .won = "Challenge Successful",
     .blame = "You have failed me.",
     .praise = "You are truly a force to contend with. But I want to see more of your cooking skills.",
     .events = festivals},
}};

const EventFamily* event_family() {
  return is_extra_event() ? &event_families[std::size_t(Gspecialeventvar - 1)] : nullptr;
}

const ExtraEvent* event_being_played() {
  if (const EventFamily* family = event_family())
    for (const ExtraEvent& event : family->events)
      if (family->record(family->number_of(event)) == EventRecord::playing) return &event;
  return nullptr;
}

void leave_event() {
  for (const EventFamily& family : event_families)
    for (int event = 1; event <= events_in_a_family; ++event)
      if (family.record(event) == EventRecord::playing) family.record(event) = family.open;
}

void list_events(EventRecords record, int up_to) {
  for (int event = 1; event <= up_to; ++event)
    if (record(event) == EventRecord::hidden) record(event) = EventRecord::locked;
}

int count_won(EventRecords record) {
  int won = 0;
  for (int event = 1; event <= events_in_a_family; ++event) won += record(event) == EventRecord::won;
  return won;
}

void reopen_events() {
  for (const EventFamily& family : event_families)
    for (int event = 1; event <= events_in_a_family; ++event) family.record(event) = family.open;
}
