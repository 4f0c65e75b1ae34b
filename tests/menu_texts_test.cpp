// What the pages of the management room say, and whether it has room there.
#include <gtest/gtest.h>

#include "core/values/buzz.h"
#include "core/values/records.h"
#include "engine/canvas.h"
#include "menu/texts/checklist_texts.h"
#include "menu/texts/equipment_texts.h"
#include "menu/texts/event_texts.h"
#include "menu/texts/food_texts.h"
#include "menu/texts/glossary.h"
#include "play.h"

namespace {
double height(const std::string& text, double scale, double wrap) {
  return text_size(text, {.font = instructionsfontF, .scale = scale, .wrap = wrap}).y;
}
// The food is looked up without a check, so the number must exist. The level is written through a
// const reference into the shared food record and stays there until something else sets it.
const Food& level(int number, int star_level) {
  const Food& food = *find_food(number);
  food.star_level = star_level;
  return food;
}
}  // namespace

TEST(MenuTexts, StayWithinTheirPlaces) {
  Play play;
  constexpr double card = 188, explanation = 98, item = 52, letter = 178, goals = 182, event = 155;
  // Descriptions are measured at two values of Grestaurantstarvar, so a text that differs between
  // 0 and 3 has to fit in both forms.
  for (double star : {0, 3})
    for (const Food& food : foods) {
      Grestaurantstarvar = star;
      EXPECT_STRNE(description_of(food), "") << food.name;
      EXPECT_LE(height(description_of(food), 0.65, 985), card) << food.name;
    }
  for (const Food& food : foods)
    for (int now = 1; now < food.highest_level(); ++now) {
      // The loop stops below the highest level, since there is nothing to offer from there: a food
      // with three levels is tried at 1 and 2, a food with one level not at all.
      EXPECT_STRNE(upgrade_offer(food, now), "") << food.name << " from level " << now;
      EXPECT_LE(height(upgrade_offer(food, now), 0.65, 985), card) << food.name << " from level " << now;
      // upgrade_offer takes the level as an argument, but upgrade_price reads it from the food, so
      // it must be set first. The price is measured by width and without a wrap, as it has to stay
      // on one line.
      const std::string price = upgrade_price(level(food.number, now));
      EXPECT_LE(text_size(price, {.font = instructionsfontF, .scale = 0.75}).x, 522) << price;
    }
  for (int code = 0; code < 300; ++code)
    for (const Explanation& text : {explain_property(code), explain_buzz(code)})
      EXPECT_LE(height(text.text, 0.5, 820), explanation) << text.title;
  for (const Equipment& one : equipment) EXPECT_LE(height(description_of(one), 0.54, 907), item) << one.title;
  for (int star = 1; star <= 6; ++star) EXPECT_LE(height(promotion_letter(star), 0.68, 1200), letter) << star;
  // Large counters make the goals wide: 30 goes to both GDdaystarvar and foods_owned.
  GDdaystarvar = progress::foods_owned = 30, ever::tips = 100;
  for (int star = 0; star <= 6; ++star)
    for (const auto& column : {checklist_of(star).left(), checklist_of(star).right()}) {
      double all = 0;
      // The gap of 8 is added after the last goal too, so three goals of 40 count as 144 of the
      // 182.
      for (const Goal& goal : column) all += height(goal.shown(), 0.64, 390 / 0.64) + 8;
      EXPECT_LE(all, goals) << star;
    }
  for (int job = 0; job <= 7; ++job) EXPECT_LE(height(about_catering(job), 0.6, 720), event) << job;
  EXPECT_LE(height(about_deza_vari, 0.6, 720), event);
}

TEST(MenuTexts, TellWhatAFoodCostsAndBrings) {
  Play play;
  // In these four lines the purchase price comes first only for a food at level 1.
  EXPECT_EQ(shop_price(level(1002, 1)), "$1200 - $6 Menu Price (Upgradeable Item)");
  EXPECT_EQ(shop_price(level(16, 3)), "$8-25 Menu Price (Upgradeable Item)");
  EXPECT_EQ(shop_price(level(4, 2)), "$8 Menu Price (Fully Upgraded)");
  EXPECT_EQ(shop_price(level(2, 1)), "$350 - $4 Menu Price (Not Upgradeable)");
  EXPECT_EQ(upgrade_price(level(1001, 1)), "$1000 Upgrade - $5 > $8 Increased Menu Price");
  EXPECT_EQ(upgrade_price(level(16, 1)), "$1800 Upgrade - $8 > $15 Added Menu Price*");
  EXPECT_EQ(news_of(*find_food(food::sushi), 2), "$5>8 Menu Price, Salmon Sushi & seven new recipes.");
  EXPECT_EQ(news_of(*find_food(food::wine), 2), "+$15 Bottle: Cazu Marzu Wine");
}

TEST(MenuTexts, ExplainTheBuzzByWhatIsOnTheMenuAndWhatWasYesterday) {
  Play play;
  GTBDfoodcount12var = 4, GTBDfoodcount13var = 3, today::perfect_orders = 7;
  EXPECT_NE(explain_buzz(12).text.find("have 4 food(s)"), std::string::npos);
  EXPECT_NE(explain_buzz(12).text.find("-10% total buzz"), std::string::npos);
  EXPECT_NE(explain_buzz(13).text.find("+10% total buzz"), std::string::npos);
  // Half of 7 is 3.5, which is rounded to 4 percent.
  EXPECT_EQ(explain_buzz(101).text, "Your 7 perfect orders yesterday has caused +4% positive buzz for today!");
  EXPECT_STREQ(explain_buzz(102).title, "New Restaurant");
  Grestaurantstarvar = 1;
  EXPECT_STREQ(explain_buzz(102).title, "Remodeling");
  // Code 27 has one title as a buzz and another as a property, so the two functions can't share
  // their titles.
  EXPECT_STREQ(explain_buzz(27).title, "Breakfast");
  EXPECT_STREQ(explain_property(27).title, "Fast Cooker");
}

TEST(Checklist, MarksAGoalOnlyWhenItsItemSaysSo) {
  Play play;
  const auto& goals = checklist_of(2).goals;
  checklist::catering = 6;
  EXPECT_FALSE(goals[5].is_marked());
  checklist::catering = 7;
  EXPECT_TRUE(goals[5].is_marked());
  // Owning 20 foods leaves this goal open, while the goal on list 5 is marked with the same count
  // straight away.
  progress::foods_owned = 20;
  EXPECT_FALSE(goals[2].is_marked()) << "not before the evening";
  EXPECT_TRUE(checklist_of(5).goals[1].is_marked()) << "at once";

  // The count isn't cut at the target. In the next step checklist::days is still 1, so a day count
  // of 3 shows as 20/20 and not as 3/20.
  GDdaystarvar = 27, checklist::days = 1, Grestaurantstarvar = 4;
  EXPECT_EQ(checklist_of(4).goals[0].shown(), "Complete 20 Days of Service (27/20)");
  Grestaurantstarvar = 5, GDdaystarvar = 3;  // they have started again
  EXPECT_EQ(checklist_of(5).goals[0].shown(), "Complete 20 Days of Service (20/20)");
}
