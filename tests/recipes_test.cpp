// The recipe books of all foods, cooked from the first page to the last by somebody who only knows the tickets.
#include <gtest/gtest.h>

#include "cook.h"
#include "core/foods.h"
#include "engine/canvas.h"

namespace {
struct RecipeBook : testing::TestWithParam<int> {
  // Has to stay before dish, whose initializer already needs it.
  const Food& food = *find_food(GetParam());
  // The order vanishes with this short-lived Kitchen, so the dish must outlive the order that it
  // is read from.
  const Dish* dish = [this] {
    Kitchen play;
    return &orders(play, 1).dish;
  }();

  // The star level is set before the order arrives, so that the order is made for that level. A
  // station whose instance is no Order ends in std::bad_cast.
  Order& orders(Kitchen& play, int stars, std::optional<int> recipe = {}) {
    food.star_level = stars;
    return dynamic_cast<Order&>(play.arrives(*find_kind(food.station), recipe));
  }
};

TEST_P(RecipeBook, IsCookedToPerfectByTouchAndByKey) {
  // There is one range of recipes for each star level: level 1 is choices[0], and both first and
  // last belong to it.
  ASSERT_EQ(int(dish->choices.size()), food.highest_level());
  for (int stars = 1; stars <= food.highest_level(); ++stars)
    for (int recipe = dish->choices[stars - 1].first; recipe <= dish->choices[stars - 1].last; ++recipe)
      for (const auto& [way, finger] :
           {std::pair{By::touch, Finger::left}, {By::touch, Finger::right}, {By::key, Finger::left}}) {
        Kitchen play;
        play.finger = finger;
        Order& order = orders(play, stars, recipe);
        Cook{.kitchen = play, .way = way}.works_until([&] { return order.Lstatusvar == Status::leaving; });
        EXPECT_EQ(play.verdict(), Verdict::perfect) << order.recipe()->title << " (" << order.recipe()->line << ") by "
                                                    << (way == By::key           ? "key"
                                                        : finger == Finger::left ? "touch"
                                                                                 : "the right mouse button")
                                                    << " at " << stars << " stars: " << order.Lstrikecountvar;
      }
}

// The numbers in wants.order are places in dish->items counted from 0, so with five items the
// highest allowed is 4.
TEST_P(RecipeBook, WantsOnlyWhatTheTableHas) {
  for (const Recipe& recipe : dish->recipes)
    EXPECT_LT(std::ranges::max(recipe.wants.order), int(dish->items.size())) << recipe.title;
}

TEST_P(RecipeBook, FitsOnTheTicket) {
  // Holds for text at the scale of 0.5 used below, so the two have to change together.
  constexpr double ticket_width = 570;
  for (const Recipe& recipe : dish->recipes)
    for (const char* line : {recipe.line, recipe.first_line})
      EXPECT_LE(text_size(line, {.font = recipiefontF, .scale = 0.5}).x, ticket_width) << line;
}

INSTANTIATE_TEST_SUITE_P(Of, RecipeBook, testing::ValuesIn(all_foods()),
                         [](const auto& number) { return test_name_of(number.param); });
}  // namespace
