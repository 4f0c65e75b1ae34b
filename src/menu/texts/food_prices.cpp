/*
 * Writes the price lines of the shop and of the upgrade news from a food's level data. Each call
 * reads the level anew, so the lines follow an upgrade at once. Wine is worded differently
 * throughout, because its upgrades add bottles to the cheaper ones instead of replacing the price.
 */
#include "core/values/foods.h"
#include "engine/numbers.h"
#include "menu/texts/food_texts.h"

// Compares addresses, not values: another food that happens to have the same level as wine is not
// taken for it.
static bool sells_bottles(const Food& food) { return &food.star_level == &Gwinestarvar; }

// Every bottle stays on offer, so wine has a range of prices.
static std::string menu_price(const Food& food, int level) {
  // The level must exist, as the pointer is used unchecked.
  const std::string price = text_of(food.level(level)->menu_price);
  // With bottles at 8 and 20 on levels 1 and 2, level 2 gives "8-20". At level 1 both ends would
  // be equal, so the single price stays.
  return sells_bottles(food) && level > 1 ? text_of(food.level(1)->menu_price) + "-" + price : price;
}

std::string shop_price(const Food& food) {
  const int level = level_of(food);
  // The buying price is shown at level 1 only; a food at level 2 starts with its menu price.
  const std::string buy = level == 1 ? "$" + text_of(food.price) + " - " : "";
  // The single-level test must come first: such a food is also at its highest level and would
  // otherwise be called fully upgraded.
  const char* prospect = food.highest_level() == 1       ? " Menu Price (Not Upgradeable)"
                         : level == food.highest_level() ? " Menu Price (Fully Upgraded)"
                                                         : " Menu Price (Upgradeable Item)";
  return buy + "$" + menu_price(food, level) + prospect;
}

std::string upgrade_price(const Food& food) {
  // Both the new menu price and the cost of the step are kept with the level that the step leads
  // to.
  const Level *now = food.level(level_of(food)), *next = food.level(level_of(food) + 1);
  // No next level means the food is fully upgraded, and there is nothing to offer.
  if (!next) return "";
  return "$" + text_of(next->upgrade_price) + " Upgrade - $" + text_of(now->menu_price) + " > $" +
         text_of(next->menu_price) + (sells_bottles(food) ? " Added Menu Price*" : " Increased Menu Price");
}

// Here level is the one just reached, not the one left. The last argument picks which text member
// of Level is appended, so the same price wording can go with another text.
std::string news_of(const Food& food, int level, const char* Level::*brings) {
  const Level *before = food.level(level - 1), *now = food.level(level);
  // Wine leaves before the old price is read. Other foods need a level of 2 or more, so that there
  // is a level before it.
  if (sells_bottles(food)) return now->*brings;
  return "$" + text_of(before->menu_price) + ">" + text_of(now->menu_price) + " Menu Price, " + now->*brings;
}
