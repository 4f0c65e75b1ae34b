// The recipe books of all foods.
#include <gtest/gtest.h>

#include "core/foods.h"
#include "engine/canvas.h"
#include "kitchen.h"

TEST(Recipes, CanBeCookedWithWhatTheStarsUnlock) {
  int books = 0;
  for (const Food& food : foods) {
    Kitchen play;
    auto* order = dynamic_cast<Order*>(create_number(food.station, -200, 100));
    if (!order) continue;
    ++books;
    ASSERT_EQ(int(order->dish.choices.size()), food.highest_level()) << food.name;
    for (const Choice& choice : order->dish.choices) {
      food.star_level = 1 + double(&choice - order->dish.choices.data());
      for (int number = choice.first; number <= choice.last; ++number) {
        order->Lrecipevar = number;
        ASSERT_TRUE(order->recipe()) << food.name << " " << number;
        for (int item : order->item_numbers()) {
          const int wanted = order->wanted(item), most = order->items[item].most;
          if (wanted == 0) continue;
          EXPECT_FALSE(order->locked(item)) << food.name << ": " << order->recipe()->title;
          EXPECT_TRUE(most == 0 || wanted <= most) << food.name << ": " << order->recipe()->title;
        }
      }
    }
  }
  EXPECT_GE(books, 8);
}

TEST(Recipes, FitOnTheTicket) {
  constexpr double ticket_width = 570;
  for (const Food& food : foods) {
    Kitchen play;
    auto* order = dynamic_cast<Order*>(create_number(food.station, -200, 100));
    if (!order) continue;
    for (const Recipe& recipe : order->dish.recipes)
      for (const char* line : {recipe.line, recipe.first_line})
        EXPECT_LE(text_size(line, {.font = recipiefontF, .scale = 0.5}).x, ticket_width) << line;
  }
}
