// A challenge on television: five waves of orders. Each wave waits until all guests of the last one have gone.
#include <vector>

#include "core/foods.h"
#include "day/hud.h"
#include "engine/canvas.h"
#include "events/thespecialeventdayO.h"

namespace {
using namespace food;

// set() writes the star into the food itself, where it stays until something sets another.
struct Level {
  int food, star;
};
struct WaveOrder {
  int food;
  // The last order of a wave needs no value here, since bring_order() returns `retry` after it.
  // The last fish of the finals writes 0 just to reach the star behind it.
  double until_next = 0;  // frames
  int star = 0;           // only of this order
};
struct Wave {
  // Copied to Gcustomerwaitvar at each call of bring_order() during the wave.
  double patience;
  std::vector<Level> levels;
  std::vector<WaveOrder> orders;  // the first to the first prep station, and so on
};
struct Challenge {
  std::vector<Level> levels;  // A wave may change them. Other foods keep theirs.
  Wave waves[5];
};
// Has to equal the size of Challenge::waves, since bring_order() uses it as the limit for its
// index.
constexpr int last_wave = 5;

// clang-format off
const Challenge challenges[] = {
    // Diner
    {{{ice_cream, 1}, {soda, 1}},
     {
         {400, {},
          {{ice_cream, 30}, {ice_cream, 30}, {ice_cream, 25}, {ice_cream, 25}, {ice_cream, 20}, {ice_cream, 20},
           {ice_cream, 15}, {ice_cream}}},
         {250, {},
          {{ice_cream, 45}, {ice_cream, 30}, {ice_cream, 30}, {soda, 220}, {ice_cream, 45}, {ice_cream, 30},
           {ice_cream, 30}, {soda}}},
         {400, {}, {{soda, 100}, {soda, 90}, {soda, 80}, {soda, 70}, {soda, 60}, {soda, 50}, {soda, 40}, {soda}}},
         {225, {},
          {{ice_cream, 30}, {soda, 100}, {ice_cream, 30}, {soda, 100}, {ice_cream, 30}, {soda, 100}, {ice_cream, 30},
           {soda}}},
         {45, {},
          {{ice_cream, 90}, {ice_cream, 85}, {ice_cream, 80}, {ice_cream, 75}, {ice_cream, 70}, {ice_cream, 60},
           {ice_cream, 50}, {ice_cream}}},
     }},
    // American
    {{},
     {
         {200, {{pizza, 1}, {burger, 1}}, {{beer, 45}, {beer, 60}, {burger, 45}, {burger, 60}, {pizza, 45}, {pizza}}},
         {350, {}, {{beer, 30}, {beer, 45}, {beer, 30}, {beer, 45}, {beer, 30}, {beer, 45}, {beer, 30}, {beer}}},
         {240, {{pizza, 3}, {burger, 3}},
          {{pizza, 70}, {pizza, 60}, {pizza, 50}, {pizza, 250}, {beer, 60}, {beer, 50}, {beer, 40}, {beer}}},
         {120, {},
          {{burger, 95}, {burger, 85}, {burger, 75}, {burger, 65}, {burger, 55}, {burger, 250}, {beer, 60}, {beer}}},
         {140, {{pizza, 5}, {burger, 4}},
          {{beer, 15}, {beer, 30}, {beer, 45}, {beer, 180}, {pizza, 65}, {pizza, 160}, {burger, 50}, {burger}}},
     }},
    // Italian
    {{{pasta, 1}, {lasagna, 1}, {wine, 3}},
     {
         {400, {},
          {{pasta, 15}, {pasta, 60}, {lasagna, 220}, {wine, 140}, {pasta, 30}, {pasta, 60}, {lasagna, 180}, {wine}}},
         {120, {{pasta, 2}},
          {{pasta, 45}, {pasta, 90}, {pasta, 45}, {pasta, 90}, {pasta, 45}, {pasta, 90}, {pasta, 45}, {pasta}}},
         {500, {{lasagna, 3}},
          {{lasagna, 120}, {lasagna, 125}, {lasagna, 130}, {lasagna, 135}, {lasagna, 140}, {lasagna}}},
         {400, {{lasagna, 4}, {pasta, 3}, {wine, 5}},
          {{wine, 45}, {pasta, 60}, {lasagna, 200}, {wine, 60}, {pasta, 200}, {wine, 90}, {pasta, 120}, {lasagna}}},
         {120, {{pasta, 4}},
          {{pasta, 60}, {pasta, 180}, {pasta, 60}, {pasta, 180}, {pasta, 60}, {pasta, 180}, {pasta, 60}, {pasta}}},
     }},
    // Fried
    {{{fries, 1}, {fried_chicken, 1}},
     {
         {120, {},
          {{sopapillas, 90}, {sopapillas, 90}, {sopapillas, 90}, {sopapillas, 160}, {fries, 120}, {fries, 130},
           {fries, 140}, {fries}}},
         {250, {},
          {{fried_chicken, 120}, {fried_chicken, 200}, {sopapillas, 30}, {sopapillas, 30}, {sopapillas, 30},
           {sopapillas}}},
         {225, {{fries, 2}},
          {{fries, 100}, {fries, 100}, {fries, 100}, {fries, 100}, {fries, 140}, {sopapillas, 45}, {sopapillas, 30},
           {sopapillas}}},
         {220, {{fries, 3}}, {{fries, 100}, {fries, 100}, {fries, 100}, {fries, 100}, {fries, 100}, {fries}}},
         {480, {{fries, 3}},
          {{sopapillas, 90}, {sopapillas, 80}, {sopapillas, 70}, {sopapillas, 60}, {fries, 50}, {fries, 40},
           {fried_chicken, 30}, {fried_chicken}}},
     }},
    // Carnival
    {{},
     {
         {40, {},
          {{corn_dog, 45}, {corn_dog, 35}, {corn_dog, 25}, {corn_dog, 15}, {corn_dog, 10}, {corn_dog, 10},
           {corn_dog, 5}, {corn_dog}}},
         {45, {},
          {{pretzel, 50}, {pretzel, 40}, {pretzel, 30}, {pretzel, 20}, {pretzel, 15}, {pretzel, 10}, {pretzel, 5},
           {pretzel}}},
         {45, {},
          {{corn_dog, 10}, {corn_dog, 10}, {corn_dog, 10}, {corn_dog, 60}, {pretzel, 10}, {pretzel, 10},
           {pretzel, 10}, {pretzel}}},
         {40, {},
          {{corn_dog, 10}, {pretzel, 30}, {corn_dog, 10}, {pretzel, 25}, {corn_dog, 10}, {pretzel, 25},
           {corn_dog, 10}, {pretzel}}},
         {45, {},
          {{pretzel, 5}, {pretzel, 5}, {pretzel, 5}, {pretzel, 5}, {pretzel, 5}, {pretzel, 5}, {pretzel, 5},
           {pretzel}}},
     }},
    // Semi-finals
    {{{soup, 1}},
     {
         {350, {}, {{soup, 120}, {soup, 120}, {soup, 120}, {soup}}},
         {420, {{soup, 2}}, {{soup, 130}, {soup, 130}, {soup, 130}, {soup, 130}, {soup}}},
         {480, {{soup, 3}}, {{soup, 140}, {soup, 140}, {soup, 140}, {soup, 140}, {soup, 140}, {soup}}},
         {500, {{soup, 4}}, {{soup, 160}, {soup, 160}, {soup, 160}, {soup, 160}, {soup, 160}, {soup, 160}, {soup}}},
         {620, {{soup, 5}},
          {{soup, 180}, {soup, 180}, {soup, 180}, {soup, 180}, {soup, 200}, {soup, 200}, {soup, 200}, {soup}}},
     }},
    // Finals
    {{{fish, 4}, {baked_potato, 4}, {steak, 5}},
     {
         {320, {}, {{beer, 5}, {beer, 5}, {beer, 5}, {beer, 5}, {beer, 5}, {beer, 5}, {beer, 5}, {beer}}},
         {450, {},
          {{baked_potato, 5}, {baked_potato, 5}, {baked_potato, 5}, {baked_potato, 240}, {baked_potato, 5},
           {baked_potato, 5}, {baked_potato, 5}, {baked_potato}}},
         {350, {},
          {{steak, 80}, {chicken_breast, 70}, {chicken_breast, 60}, {steak, 50}, {chicken_breast, 40},
           {chicken_breast, 30}, {steak, 20}, {steak}}},
         {225, {},
          {{chicken_breast, 40}, {chicken_breast, 35}, {chicken_breast, 30}, {chicken_breast, 25},
           {chicken_breast, 20}, {chicken_breast, 15}, {chicken_breast, 10}, {chicken_breast}}},
         {500, {},
          {{fish, 15, 1}, {fish, 15, 1}, {fish, 15, 2}, {fish, 10, 2}, {fish, 10, 3}, {fish, 5, 3}, {fish, 5, 4},
           {fish, 0, 4}}},
     }},
};
// clang-format on

void set(const std::vector<Level>& levels) {
  // Each food named in the table must be one that find_food() knows, as the result is used
  // unchecked.
  for (const Level& one : levels) find_food(one.food)->star_level = one.star;
}

struct Waves : EventScript {
  // The challenges stand in the order of the family's events, which are numbered from 1. A
  // reference is enough because the table lives as long as the program.
  const Challenge& challenge = challenges[day.family.number_of(day.event) - 1];
  double Lwavevar = 1;      // from 1 on, and 6 once the last one is over
  double Lwavestepvar = 1;  // the next order, 0 once all of the wave are out

  explicit Waves(thespecialeventdayO& day) : EventScript(day) { hold = 5, retry = 15; }

  // Seats the next order and returns the wait until the following one. In the third American wave
  // the first call seats a pizza at station 1 and returns 70. The eighth seats the last beer, sets
  // the step to 0 and returns `retry`; calls after that bring nobody until pass_second() starts
  // the next wave.
  double bring_order() override {
    if (Lwavevar > last_wave) return 0;
    const Wave& wave = challenge.waves[int(Lwavevar) - 1];
    // Patience and levels are set anew at each call, the challenge's before the wave's so that the
    // wave wins. A food named in the challenge falls back when a wave is silent: the fries, at 1
    // there, need their 3 in both of the last two waves. One named only by waves keeps its level:
    // the American burger stays at 3 through the fourth.
    Gcustomerwaitvar = wave.patience;
    set(challenge.levels);
    set(wave.levels);
    // All orders of the wave are out, and 0 would be no valid step for the index below.
    if (Lwavestepvar == 0) return retry;

    const WaveOrder& order = wave.orders[std::size_t(Lwavestepvar) - 1];
    // Must follow the levels above, which would overwrite it. The finals put fish at 4, yet its
    // first order lowers it to 1; the next call starts from 4 again before applying its own star.
    if (order.star > 0) set({{order.food, order.star}});
    // The step is also the station: the third order goes to the third one. The longest waves in
    // the table have eight orders.
    day.seat_at(int(Lwavestepvar), {.look = customerhiddenS.number, .voice = 0}, find_food(order.food)->station);
    // Compared by address, because a wave may hold several orders with equal contents.
    const bool is_last = &order == &wave.orders.back();
    Lwavestepvar = is_last ? 0 : Lwavestepvar + 1;
    return is_last ? retry : order.until_next;
  }

  bool is_over() const override { return Lwavevar > last_wave; }

  void pass_second() override {
    // Both conditions are needed. The guests may all be gone during a long gap such as the 250
    // frames in the third American wave, while orders are still to come; and after the last order
    // its guest has yet to be served.
    if (Lwavestepvar != 0 || anybody_left()) return;
    // After the fifth wave this gives 6, which makes is_over() true and keeps bring_order() from
    // reading past the table.
    ++Lwavevar;
    Lwavestepvar = 1;
  }

  int orders() const override {
    // Counts the orders of all five waves, whether out yet or not: the semi-finals have 4 + 5 + 6
    // + 7 + 8 = 30. The tally on the paper uses this total.
    std::size_t sum = 0;
    for (const Wave& wave : challenge.waves) sum += wave.orders.size();
    return int(sum);
  }

  std::string to_come() const override { return "WAVE " + text_of(Lwavevar); }

  void draw(Canvas& canvas) const override {
    canvas.draw(clockICS, {1024, middle_of_hud});
    // Once the last wave is over the count is 6, and no number is drawn.
    if (Lwavevar <= last_wave) {
      canvas.draw(clockwaveICS, {904, middle_of_hud});
      canvas.text(text_of(Lwavevar), {954, middle_of_hud},
                  {.font = tophudfontF, .scale = 0.65, .centred = true, .colour = white});
    }
    if (!is_serving()) return;
    canvas.draw(TVlogoliveS, {960, 82}, {.blend = Blend::added});
    for (int wave = 1; wave <= last_wave; ++wave)
      canvas.draw(wave < Lwavevar ? goldstarsmallS : emptystarsmallS, {890. + 23 * wave, 122}, {.scale = 0.6});
    canvas.draw(TVlogoironcookS, {960, 544}, {.blend = Blend::added});
  }
};
}  // namespace

std::unique_ptr<EventScript> EventScript::challenge(thespecialeventdayO& day) { return std::make_unique<Waves>(day); }
