// The ten specialty dishes, and what their customers complain of.
#include <gtest/gtest.h>

#include "core/foods.h"
#include "foods/bananas_foster.h"
#include "foods/breakfast_sandwich.h"
#include "foods/coffee.h"
#include "foods/enchiladas.h"
#include "foods/fried_rice.h"
#include "foods/hash_browns.h"
#include "foods/kabob.h"
#include "foods/lobster.h"
#include "foods/pancakes.h"
#include "foods/sushi.h"
#include "steps.h"

namespace {
using enum Verdict;

// One row of a table. The mistakes are the value of Lstrikecountvar, not a number of wrong steps:
// a single cup of butter costs a lobster 5.
struct Case {
  int recipe;
  Steps steps;
  int mistakes;
  Verdict verdict;
};
// Each row is played in a new Kitchen, with the order set up at the highest level of its food
// whatever the recipe. EXPECT lets the rows after a failing one still run.
void are_judged(int food, const std::vector<Case>& cases) {
  for (const auto& [recipe, steps, mistakes, verdict] : cases) {
    SCOPED_TRACE(find_food(food)->name + (" " + std::to_string(recipe)) + ": " + testing::PrintToString(steps));
    Kitchen play;
    Order& order = orders(play, food, find_food(food)->highest_level(), recipe);
    makes(play, order, steps);
    EXPECT_EQ(order.Lstrikecountvar, mistakes);
    EXPECT_EQ(play.verdict(), verdict);
  }
}
}  // namespace

TEST(Sushi, MustHaveTheRightPiecesInAnyOrder) {
  using namespace sushi;
  // Recipe 1 asks for ebi, roe, toro and tuna twice over, eight pieces. Unagi as the ninth is not
  // taken and costs nothing; in the last row it is the eighth, in place of a tuna, and the count
  // is 6.
  are_judged(food::sushi, {{1, {roe, ebi, tuna, toro, toro, tuna, ebi, roe, ticket}, 0, perfect},
                           {1, {ebi, ebi, roe, roe, toro, toro, tuna, tuna, unagi, ticket}, 0, perfect},  // no room
                           {1, {ebi, ebi, roe, roe, toro, toro, tuna, unagi, ticket}, 6, bad}});
}

TEST(FriedRice, MustHaveAllThatIsNamedAndNothingElse) {
  using namespace fried_rice;
  // Peas before the rice and steamed rice after the golden are passed over without a mistake, so
  // the second row needs its peas again at the end.
  are_judged(food::fried_rice, {{2, {golden, peas, carrots, ticket}, 0, perfect},
                                {2, {peas, golden, steamed, carrots, peas, ticket}, 0, perfect},  // rice first, and one
                                {2, {golden, peas, carrots, eggs, ticket}, 1, average},
                                {1, {steamed, peas, carrots, eggs, onions, ticket}, 2, average},
                                {18, {golden, ticket}, 9, bad}});
}

TEST(Coffee, ComesWithAsManySugarsAsTheTicketSays) {
  using namespace coffee;
  are_judged(food::coffee, {{1, {creamer, sugar, pour, ticket}, 0, perfect},  // nothing goes into the empty cup
                            {1, {pour, creamer, ticket}, 1, average},
                            {1, {pour, creamer, sugar, ticket}, 2, bad},
                            {4, {pour, ticket}, 2, bad}});
  // Each number of sugars is tried exact, one short and with six taps. The cup holds five cubes,
  // so six taps are perfect for five sugars and average for fewer.
  for (int wanted = 1; wanted <= 5; ++wanted)
    for (int cubes : {wanted, wanted - 1, 6}) {
      Kitchen play;
      auto& order = play.arrives<COFE_barO>(3);
      order.Lrecipesugarvar = wanted;
      Steps steps{pour};
      steps.insert(steps.end(), std::size_t(cubes), sugar);
      steps.push_back(ticket);
      makes(play, order, steps);
      EXPECT_EQ(order.texts().line, "Coffee with " + std::to_string(wanted) + (wanted == 1 ? " sugar." : " sugars."));
      EXPECT_EQ(play.verdict(), std::min(cubes, 5) == wanted ? perfect : average) << cubes << " of " << wanted;
    }
}

TEST(HashBrowns, AreSaltedOnlyForThoseWhoWantIt) {
  using fryer::basket, fryer::bowl, hash_browns::salt;
  // Salt tapped before the basket is lost, and recipe 3 then lacks it. After wait(15) the 2
  // mistakes are the missing salt and one for short frying; after wait(60) recipe 4, which wants
  // no salt, gets 10 for the long frying alone.
  are_judged(food::hash_browns, {{3, {basket, wait(32), bowl, salt, ticket}, 0, perfect},
                                 {3, {salt, basket, wait(32), bowl, ticket}, 1, average},
                                 {3, {ticket, basket, wait(32), ticket, bowl, salt, ticket}, 0, perfect},
                                 {4, {basket, wait(32), bowl, salt, ticket}, 1, average},
                                 {3, {basket, wait(15), bowl, ticket}, 2, average},
                                 {4, {basket, wait(60), bowl, ticket}, 10, bad},
                                 {3, {bowl, ticket}, 6, bad}});
}

TEST(BreakfastSandwich, HasNoFillingMoreOrLess) {
  using namespace breakfast_sandwich;
  // Fillings may go on in any order, and a ticket tapped before the first is ignored. Cheese too
  // many gives 1, cheese and ham 2.
  are_judged(food::breakfast_sandwich, {{3, {ticket, bacon, egg, sausage, ticket}, 0, perfect},
                                        {3, {egg, sausage, bacon, cheese, ticket}, 1, average},
                                        {3, {egg, sausage, bacon, cheese, ham, ticket}, 2, bad},
                                        {15, {ham, ticket}, 4, bad}});
}

TEST(Pancakes, AreStackedBeforeAnythingGoesOnThem) {
  using namespace pancakes;
  // The ticket first ends the baking and later serves. Maple before the first pancake is ignored,
  // as is pecan after two toppings. Once butter lies on top a further pancake is refused, so
  // recipe 3 ends one short. Strawberry for maple counts as one missing and one too many.
  are_judged(food::pancakes,
             {{1, {batter, batter, batter, ticket, pancake, maple, butter, ticket}, 0, perfect},  // two stay behind
              {1, {batter, ticket, maple, ticket, pancake, butter, maple, pecan, ticket}, 0, perfect},
              {3, {batter, batter, ticket, pancake, butter, pancake, maple, ticket}, 1, average},
              {2, {batter, batter, ticket, pancake, pancake, pancake, maple, butter, ticket}, 1, average},
              {1, {batter, ticket, pancake, strawberry, butter, ticket}, 2, bad}});
}

TEST(Lobster, IsParticularAboutItsSauces) {
  using namespace lobsters;
  // Mistakes come in fives here, so a single one already makes the order bad. In the second row
  // spicy is the third sauce and is not counted.
  are_judged(food::lobster, {{1, {ticket, lobster, ticket, ticket}, 0, perfect},
                             {9, {lobster, ticket, garlic, butter, spicy, ticket}, 0, perfect},  // two cups at most
                             {3, {lobster, ticket, butter, ticket}, 5, bad},
                             {11, {lobster, ticket, butter, butter, ticket}, 15, bad}});
}

TEST(BananasFoster, WantAHotPan) {
  using namespace bananas_foster;
  // Heat is judged when the bananas go in: wait(40) before them costs 5 even though wait(60)
  // follows. Recipe 2 wants rum and flambe, so rum alone costs 5; for recipe 1 the two cost 5
  // apiece.
  are_judged(food::bananas_foster,
             {{1, {brown_sugar, butter, wait(60), bananas, ticket}, 0, perfect},
              {1, {brown_sugar, butter, wait(40), bananas, wait(60), ticket}, 5, bad},
              {1, {butter, wait(100), bananas, ticket}, 5, bad},
              {1, {butter, brown_sugar, wait(60), bananas, rum, flambe, ticket}, 10, bad},
              {2, {flambe, rum, butter, flambe, brown_sugar, wait(60), bananas, ticket}, 0, perfect},
              {2, {butter, brown_sugar, wait(60), bananas, rum, ticket}, 5, bad}});
}

TEST(Kabob, HasNoTwoEqualNeighbours) {
  using namespace kabob;
  // The first two rows hold the same eight pieces, and the tomatoes side by side cost 1. An onion
  // for a tomato costs 2, one too many and one missing.
  are_judged(
      food::kabob,
      {{1, {tomato, green_pepper, tomato, red_pepper, beef, green_pepper, chicken, red_pepper, ticket}, 0, perfect},
       {1, {tomato, tomato, green_pepper, red_pepper, beef, green_pepper, chicken, red_pepper, ticket}, 1, average},
       {1, {onion, green_pepper, tomato, red_pepper, beef, green_pepper, chicken, red_pepper, ticket}, 2, bad},
       {1, {beef, beef, beef, beef, beef, beef, beef, beef, beef, ticket}, 12, bad}});
}

TEST(Enchiladas, HaveToppingsOnEachWarmTortilla) {
  using namespace enchiladas;
  // One less than wait(15) is not warm enough and costs 1. More toppings on the same tortilla
  // change nothing, but in the fifth row the second tortilla has none, which is its 1 mistake.
  are_judged(food::enchiladas,
             {{1, {warming, wait(15), tortilla, toppings, chives, ticket}, 0, perfect},
              {1, {warming, wait(14), tortilla, toppings, chives, ticket}, 1, average},
              {1, {warming, wait(15), tortilla, toppings, toppings, chives, toppings, ticket}, 0, perfect},
              {1, {warming, wait(15), tortilla, warming, toppings, wait(15), chives, tortilla, ticket}, 0, perfect},
              {2, {warming, wait(15), tortilla, warming, toppings, wait(15), tortilla, chives, ticket}, 1, average},
              {2, {warming, tortilla, warming, tortilla, chives, egg, ticket}, 4, bad}});
}

TEST(Specialty, IsDoneForAWhile) {
  struct Fire {
    int food, raw;
    // The frames of cooking that cost nothing, both ends included. Fried rice is taken off after
    // 183, 184, 391 and 392 frames, and just the first and last of these give 10 mistakes.
    int first, last;  // frames
    int mistakes;     // too early or too late
  };
  for (const auto& [food, raw, first, last, mistakes] :
       {Fire{food::fried_rice, fried_rice::golden, 184, 391, 10},
        {food::bananas_foster, bananas_foster::bananas, 200, 459, 10},
        {food::breakfast_sandwich, breakfast_sandwich::egg, 200, 459, 1},
        {food::pancakes, pancakes::batter, 200, 459, 1},
        {food::lobster, lobsters::lobster, 344, 1071, 10}})
    for (int frames : {first - 1, first, last, last + 1}) {
      Kitchen play;
      Order& order = orders(play, food, 1, 1);
      makes(play, order, {raw});
      play.taps({500, 540});
      ASSERT_TRUE(play.until([&] { return order.Lstatusvar == Status::cooking; }, 20));
      // Strikes given while the food was made are taken off below, so that the fire alone is
      // measured.
      const double before = order.Lstrikecountvar;
      play.frames(frames - 1);
      play.taps_bar(order);
      EXPECT_EQ(order.Lstrikecountvar - before, frames < first || frames > last ? mistakes : 0)
          << find_food(food)->name << " after " << frames << " frames";
    }
}
