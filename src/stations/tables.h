// What the tables of a station are made of. A food is a page of them: what can be done at the counter, the recipes that
// ask for it, and what it costs and earns. corn_dog.cpp is a short one. What else a new food needs stands in
// README.md.
#pragma once
#include <algorithm>
#include <array>
#include <initializer_list>
#include <span>

#include "core/object_numbers.h"
#include "engine/assets.h"
#include "engine/geometry.h"

struct Place {
  double x = 0, y = 0, scale = 1;
  int height = 0;  // higher ones lie over lower ones
  constexpr bool operator==(const Place&) const = default;
};
// For the layers of a stack, or the pieces on a skewer.
template <std::size_t count>
constexpr std::array<Place, count> places_in_a_row(const Place& first, Point apart, int higher = 0) {
  std::array<Place, count> places;
  for (int i = 0; i < int(count); ++i)
    places[i] = {first.x + i * apart.x, first.y + i * apart.y, first.scale, first.height + i * higher};
  return places;
}

struct Picture {
  Sprite sprite{};
  Place place{};
};

// A button of the ingredients panel.
struct Button {
  int number = 0;
  Sprite face{};  // its size is also the area that takes the press
  double x = 0, y = 0;
  int page = 1;
};

struct Amount {  // so many items of these groups
  int count = 0;
  unsigned groups = 0;
};

// Where drops and crumbs fly up: anywhere from x on, in turn at y and a little higher.
struct Area {
  double x = 0, width = 0, y = 0, rise = 0;
  bool at_layer = false;  // x and y count from where the layer has landed
};
// Of two takes of a sound one is heard, by chance.
struct Takes {
  Sound one{}, other{};
  constexpr Takes() = default;
  constexpr Takes(Sound one, Sound other = {}) : one(one), other(other) {}
};
constexpr Takes shaken{Ssaltshake1SND, Ssaltshake2SND}, poured{Sliquidspread1SND, Sliquidspread2SND},
    splashed{Swaterslosh1SND, Swaterslosh2SND};

// What may fly off a dish.
struct Crumb {
  Sprite sprite{};
  double scale = 1;
};
namespace crumb {
constexpr Crumb bacon{GFX1baconbitS}, tomato{GFX2tomatobitS}, olive{GFX3olivebitS}, mushroom{GFX4mushroombitS},
    cheese{GFX5cheesebitS}, broccoli{GFX6broccolibitS}, sprinkle{GFX7sprinklebitS}, nut{GFX8nutbitS},
    white_onion{GFX9whiteonionbitS}, salt{GFX10saltspeckS}, sausage{GFX11sausagebitS}, red_onion{GFX12redonionbitS},
    chive{GFX13chivebitS}, ham{GFX14hambitS}, bean{GFX15beanS}, jalapeno{GFX16jalapenoS}, pea{GFX17peaS},
    carrot{GFX18carrotS}, fried_rice{GFX19friedriceS, 0.8}, brown_rice{GFX20brownriceS, 0.8},
    white_rice{GFX9whiteonionbitS, 0.8}, batter{F_PCKE_dripS, 0.8};
}

struct Effect {
  Takes sound{};
  int drops = 0;
  Colour colour = white;
  int bits = 0;
  Crumb kind{};
  Area area{};
};

// Anything that the player can do at the counter, by button, key, touch or swipe.
struct Item {
  int is = -1;  // its name, which is also its place in the table
  Button button{};
  int key = 0;
  Box touch{};          // in the room
  Point swipe{};        // the touch must be drawn further than this: {0, 80} is 80 down
  int task = 0;         // the visit to the counter that it belongs to
  int star = 1;         // unlocked from this star level of the food
  int most = 1;         // how often it can go on; 0: without end
  int again = -1;       // once there are the most, the next press begins again with so many; -1: it does nothing
  bool held = false;    // works as long as the finger or the key stays down, and never lies on the dish
  bool tool = false;    // no ingredient: no recipe asks for it, and it can't be wrong
  bool clicks = true;   // like a button; else only its effect is heard
  unsigned groups = 0;  // what the amounts of other items count it as
  Amount below{};       // only while fewer than these are on
  Amount after{};       // only once these are on
  int uses = -1;        // uses up one of this item, which was made before
  Sprite layer{};       // its picture on the dish ...
  Sprite key_layer{};   // ... which the key may lay differently
  Place place{};        // where that lies; without one it takes the next slot of the task
  Effect effect{};
};

// A table of items. It doesn't compile unless each row stands at the place of its name.
struct ItemTable : std::span<const Item> {
  template <std::size_t count>
  consteval ItemTable(const Item (&rows)[count]) : std::span<const Item>(rows) {
    for (int place = 0; place < int(count); ++place)
      if (rows[place].is != place) a_row_is_not_at_the_place_of_its_name();
  }

 private:
  static void a_row_is_not_at_the_place_of_its_name();  // only there to be read in the compiler's complaint
};

constexpr int ticket = 100;  // what the tap on the recipe ticket, or Enter, counts as

enum class Frame { tall, small, small_right };

// How a layer comes to rest.
enum class Landing { bounce, slide, rock, shake, still };

// One visit to the counter. A food has one, or two with the cooking between them.
struct Task {
  Frame frame = Frame::tall;
  Picture card{};                               // instructions on the panel ...
  int card_page = 0;                            // ... only beside the buttons of this page; 0: always
  Sprite hint = taptickettoserveS;              // over the ticket; without one the panel takes no ticket tap
  double hint_y = 560;                          // where it ends
  Amount ends{};                                // the ticket works once so much is on
  int closing = 1;                              // frames from the ticket tap to the end of the work
  int linger = 1;                               // frames from there to the serve
  bool quiet = false;                           // items only click
  bool grill = false;                           // the layers sizzle and smoke
  Area steam{};                                 // over a pot, which boils once something is in it
  bool boils_on = true;                         // and is heard as long as it stands there; else only for a moment
  Landing landing = Landing::bounce;            // of the layers
  Picture cloud{};                              // of spices, which falls on the dish with every button
  std::span<const Picture> behind{}, before{};  // under and over the layers
  std::span<const Place> slots{};               // of a stack or a grill, filled in order
  Sprite lid{};                                 // the ticket lays it on top
};

struct Wants {
  std::array<signed char, 32> order{};  // the items as the recipe names them; -1: no more
  constexpr Wants(std::initializer_list<int> items = {}) {
    order.fill(-1);
    for (int item : items) add(item);
  }
  constexpr void add(int item) { *std::ranges::find(order, -1) = static_cast<signed char>(item); }
  constexpr int count(int item) const { return int(std::ranges::count(order, item)); }
};
struct Recipe {
  const char* title;
  const char* line;
  Wants wants{};                // {meat, meat, cheese}: two patties and one cheese
  const char* first_line = "";  // of the first of two tasks
  int number = 0;               // where it doesn't follow the row before
};

struct Choice {     // at a star level of the food
  int first, last;  // recipes that customers ask for
  Sprite bar;       // picture of the order bar
};

struct Cooking {
  int after = -1;   // so many tasks: 0 before the first; -1: never
  int tick = 15;    // frames
  int done_tick{};  // frames once it is done, if that is another pace
  int penalty = 1;  // mistakes when taken off too early or too late
  Sound sound{};
};

// What counts as a mistake, besides everything that falls short.
enum class Judged {
  counted,  // each piece beyond the wanted ones
  listed,   // each piece that the recipe doesn't name; of the others there may be more
  exact,    // each item of which there are too many
};
enum class Tip { none, small, big };
constexpr double mysterious_ticket = 10000;  // GTtipdisplayvar, in place of dollars
enum class Mark { none, shown, booked };     // of a date's or a very important person's order

struct Dish {
  int number;                       // of the food
  std::span<const Choice> choices;  // by star level
  std::span<const Task> tasks;
  ItemTable items;
  std::span<const Recipe> recipes;
  Cooking cooking{};
  Judged judged = Judged::counted;
  int weight = 1;           // of each mistake
  int bad_from = 3;         // mistakes
  bool touch_only = false;  // no key opens it or works on it
  Tip tip = Tip::none;
  double trash = 0, dishes = 0, rats = 0;  // pressure for chores
  Mark date = Mark::none, vip = Mark::none;
  double* photos = nullptr;     // counts the perfect ones that someone may want a picture of
  bool counted_at_bar = false;  // the order number rises when it is taken off the bar
  bool empty_page = false;      // turning to a second page of buttons is heard, though there is none
  bool arrival_number = false;  // the ticket shows the order number as it stood at the arrival

  const Recipe* recipe(double number) const;  // null for a number that no recipe has
  double after_recipe(double number) const;   // the number of the next row, or the same at the end
};
