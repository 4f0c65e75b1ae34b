// The dishes that are built up from the buttons of the panel, and what their customers complain of.
#include <gtest/gtest.h>

#include <cstring>

#include "core/foods.h"
#include "core/values/foods.h"
#include "engine/sound.h"
#include "foods/ice_cream.h"
#include "foods/lasagna.h"
#include "foods/nachos.h"
#include "kitchen.h"
#include "stations/effects.h"

namespace {
// Works on an order letter by letter, with the keys or with the buttons that they stand for.
struct Hand {
  Kitchen& play;
  By way;
  Order& order;

  void opens() {
    play.frames(3);
    way == By::key ? play.types_row_of(order) : play.opens(order);
  }
  // A letter can stand for different items before and after the cooking, so the item must also be
  // one that the order offers at that moment. A letter that finds none is dropped without a word,
  // by touch as by key.
  void adds(const std::string& letters) {
    for (char letter : letters)
      for (int item : order.item_numbers())
        if (const Item& one = order.items[std::size_t(item)]; one.key == letter && order.offers(one))
          way == By::key ? play.types(letter) : play.adds(item);
  }
  // The tap at this fixed place does by touch what Enter does by key.
  void ends() {
    play.frames(3);
    way == By::key ? play.types(Key::enter) : play.taps({500, 540});
    play.frames(3);
  }
  void waits() {
    // Also ends for an order that isn't cooking, which would otherwise never be done.
    play.until([this] { return order.Lstatusvar != Status::cooking || order.is_done(); });
  }
  // Letters before the bar are for the pan or the pot.
  void makes(const std::string& letters) {
    // Takes a dish through all its steps, whether it cooks first or last. "G|QG" fills the pan
    // with G, waits, opens again and adds Q and G. "TCP" for a pizza adds all three, ends, waits
    // for the oven and opens it once more.
    const auto bar = letters.find('|');
    // With cooking.after at 0 the cooking comes before the other tasks, so the order is opened and
    // waited for even if no letters are meant for the pan.
    if (order.dish.cooking.after == 0 || bar != letters.npos) {
      opens();
      if (bar != letters.npos) adds(letters.substr(0, bar)), ends();
      waits();
    }
    opens();
    // Without a bar, npos + 1 wraps round to 0 and all the letters are used.
    adds(letters.substr(bar + 1));
    ends();
    // Still cooking here means that the cooking was the last task, and opening the order again is
    // what finishes it.
    if (order.Lstatusvar == Status::cooking) waits(), opens();
  }
};
}  // namespace

// Each row is cooked by touch and by key, and both ways must come to the same count of mistakes
// and the same verdict.
TEST(Dish, IsJudgedByItsTicket) {
  struct Case {
    int food, recipe;
    const char* letters;
    // In lasagna a missing layer costs 1, a wrong or extra one 2. PPPPSCRSCRSCR loses its fourth P
    // and lies as PPPSCRSCRSCR; against PSCRPSCRPSCR the places 2 to 9 differ, which makes 8 * 2 =
    // 16.
    int mistakes;
  };
  // clang-format off
  const Case cases[] = {
      {food::pizza, 1, "TCP", 0},
      {food::pizza, 1, "PCT", 0},
      {food::pizza, 1, "GTCP", 2},       // the wrong sauce, and no room for the right one
      {food::pizza, 5, "TC", 1},
      {food::pizza, 29, "", 12},
      {food::baked_potato, 7, "", 0},
      {food::baked_potato, 7, "CQPOVHBMRYS", 11},
      {food::baked_potato, 23, "CQPOVHBMRYS", 1},
      {food::baked_potato, 24, "CQPOVHBMRYS", 1},
      {food::steak, 1, "SSSJ", 0},
      {food::steak, 1, "SSSSSJ", 2},
      {food::steak, 1, "", 2},
      {food::steak, 3, "SJJPP", 1},
      {food::steak, 10, "SSJJPPBBDDHHC", 1},
      {food::nachos, 1, "G|QG", 0},
      {food::nachos, 1, "GS|QG", 0},     // the shrimp stay in the pan
      {food::nachos, 1, "S|QG", 1},
      {food::nachos, 1, "S|QSG", 2},
      {food::nachos, 10, "", 0},
      {food::nachos, 10, "GQC", 2},
      {food::pasta, 2, "R|RM", 0},
      {food::pasta, 2, "R|CRM", 2},
      {food::pasta, 19, "R|MTC", 1},
      {food::ice_cream, 1, "", 21},
      {food::ice_cream, 1, "VV", 1},
      {food::ice_cream, 1, "CCV", 3},
      {food::ice_cream, 3, "VVC", 0},
      {food::ice_cream, 5, "HVVV", 1},   // no cherry without two scoops
      {food::ice_cream, 14, "MMMHPWNOS", 1},
      {food::ice_cream, 17, "VCBHWOPNS", 2},
      {food::lasagna, 1, "PSCRPSCRPSCR", 0},
      {food::lasagna, 1, "PSCRPSCRPSCRMV", 4},
      {food::lasagna, 1, "PSCRPSCRPS", 2},
      {food::lasagna, 1, "PPPPSCRSCRSCR", 16},  // there are only three sheets, and eight layers lie where others belong
      {food::lasagna, 2, "PSMCRPSMCRPS", 2},
      {food::lasagna, 2, "PSVCRPSMCRPSCR", 2},
  };
  // clang-format on
  for (const auto& [number, recipe, letters, mistakes] : cases)
    for (By way : {By::touch, By::key}) {
      Kitchen play;
      const Food& food = *find_food(number);
      // The rows use recipes and ingredients of higher levels too, so the food is raised as far as
      // it goes.
      food.star_level = food.highest_level();
      auto& order = dynamic_cast<Order&>(play.arrives(*find_kind(food.station), recipe));
      Hand{play, way, order}.makes(letters);
      EXPECT_EQ(order.Lstrikecountvar, mistakes) << food.name << " " << recipe << ": " << letters;
      // The limit belongs to the dish: a count equal to bad_from is already bad, one less is
      // average.
      EXPECT_EQ(play.verdict(), mistakes == 0                    ? Verdict::perfect
                                : mistakes < order.dish.bad_from ? Verdict::average
                                                                 : Verdict::bad);
    }
}

TEST(Dish, IsDoneForAWhile) {
  struct Case {
    int food;
    const char* letters;  // before it cooks
    // Both ends still count as done. A pizza opened at 240 or 629 costs nothing, at 239 or 630 it
    // costs the 10 mistakes.
    int first, last;      // frames
    int mistakes;         // too early or too late
  };
  for (const auto& [number, letters, first, last, mistakes] : {Case{food::pizza, "TCP", 240, 629, 10},
                                                               {food::baked_potato, "", 240, 629, 1},
                                                               {food::nachos, "G", 240, 629, 1},
                                                               {food::lasagna, "PSCRPSCRPSCR", 240, 629, 1},
                                                               {food::steak, "SSSJ", 520, 831, 1},
                                                               {food::pasta, "R", 320, 969, 1},
                                                               {food::soup, "K", 320, 1229, 1},
                                                               {food::fish, "S", 240, 629, 10},
                                                               {food::chicken_breast, "S", 440, 751, 10}})
    for (int frames : {first - 1, first, last, last + 1}) {
      Kitchen play;
      const Food& food = *find_food(number);
      auto& order = dynamic_cast<Order&>(play.arrives(*find_kind(food.station), 1));
      play.types_row_of(order);
      play.types(letters);
      // Without letters the opening alone has started the cooking, and there is nothing to end.
      if (*letters) play.types(Key::enter);
      ASSERT_EQ(order.Lstatusvar, Status::cooking);
      // Mistakes made before the cooking are taken off, so only those for the time are compared.
      const double before = order.Lstrikecountvar;
      // For 240 this plays 238 frames; one is already gone and one is left for the key that opens
      // the order.
      play.frames(frames - 2);  // it has begun a frame ago
      play.types_row_of(order);
      EXPECT_EQ(order.Lstrikecountvar - before, frames < first || frames > last ? mistakes : 0)
          << food.name << " after " << frames << " frames";
    }
}

TEST(Nachos, TellWhoCooksByKeyWhatTheTicketNames) {
  for (By way : {By::touch, By::key}) {
    Kitchen play;
    // Hand::adds drops what isn't offered, so the level has to be high enough for the S below.
    Gnachosstarvar = 4;
    auto& order = play.arrives<NCHO_barO>(1);  // with ground meat
    Hand cook{play, way, order};
    cook.opens();
    // The sounds of the opening would otherwise be counted with those of the ingredients.
    play.forget();
    const auto placed = [&] {
      return play.heard(ingredientplacegood1SND) + play.heard(ingredientplacegood2SND) +
             play.heard(ingredientplacegood3SND) + play.heard(ingredientplacegood4SND);
    };
    cook.adds("S");
    // The S isn't on the ticket. By touch it sounds as placed all the same, by key it stays
    // silent.
    EXPECT_EQ(placed(), way == By::touch);
    EXPECT_LE(order.LTgoodburstvar, 0);
    cook.adds("G");
    // The sounds add up over both letters: 1 + 1 by touch, 0 + 1 by key.
    EXPECT_EQ(placed(), way == By::touch ? 2 : 1);
    EXPECT_EQ(order.LTgoodburstvar > 0, way == By::key);
    // The click of the button comes for right and wrong letters, in both ways.
    EXPECT_EQ(play.heard(ingredientbuttonSND), 2);
  }
}

TEST(IceCream, DripsNoSauceThroughTheCream) {
  for (const char* keys : {"VVS", "VVWS"}) {
    Kitchen play;
    Gicecreamstarvar = 3;
    play.types_row_of(play.arrives<ICRM_barO>());
    play.types(keys);
    // "VVS" has three keys and lets three drops fall; in "VVWS" the cream lies between ice and
    // sauce and there are none.
    EXPECT_EQ(count<GFXmulticolordropsO>(), std::strlen(keys) == 3 ? 3 : 0);
  }
}

TEST(Lasagna, GetsDarkerTowardsTheBottom) {
  // The using line makes the layers public for the test and changes nothing else about the order.
  struct Tray : LSGA_barO {
    using LSGA_barO::layers;
  };
  Kitchen play;
  auto& tray = play.arrives<Tray>();
  play.types_row_of(tray);
  play.types("PSCRPSCRPSCR");
  // Must stop the test if it fails, since front and back of an empty list are undefined. The front
  // is the layer laid first, so the bottom one.
  ASSERT_EQ(tray.layers.size(), 12);
  EXPECT_EQ(tray.layers.front().colour, rgb(181, 126, 77));
  EXPECT_EQ(tray.layers.back().colour, rgb(248, 238, 240));
}
