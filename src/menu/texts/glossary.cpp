#include "menu/texts/glossary.h"

#include <algorithm>

#include "core/career_names.h"
#include "engine/numbers.h"
#include "engine/texts.h"

namespace {
using enum Effect;

struct Entry {
  int code;
  Effect effect;
  const char* title;
  const char* text;
};

// {count} stands for the number of foods, orders or chores that make the buzz, {buzz} for what they make.
struct BuzzEntry : Entry {
  double* count = nullptr;
  double each = 0;
  int free = 0;  // so many have no effect
};

// clang-format off
constexpr Entry properties[] = {
    {0, none, "Boosters & Detractors", "Tap an icon on the left to learn more information..."},
    {1, detractor, "Munchies", "Generally considered a snack food, and is not ordered during Rush Hours."},
    {2, detractor, "Menu Rot",
     "Will decline in popularity each day it is on the active menu, eventually adding negative buzz. Replace it on "
     "the active menu every two days for maximum effectiveness, or your buzz will suffer! Requires one day of "
     "\"rest\" to gain back neutral buzz."},
    {3, booster, "Staple Food",
     "Will always remain \"fresh\" on the active menu, and never decline in popularity!"},
    {4, booster, "The Big Tipper",
     "Customers have a higher chance of leaving a big tip for this food with any perfect order (Tip Jar required)."},
    {5, detractor, "Unappreciated", "Customers never tip with this food."},
    {6, detractor, "Peasant Food", "This food is never ordered in restaurants classified as two star or higher."},
    {7, booster, "Catering",
     "This is a perfect food for opening up catering opportunities when they become available!"},
    {8, detractor, "Slow Cooker",
     "This food generally takes a long time to cook before you can serve or continue preparations."},
    {9, detractor, "Complex Bits",
     "Prep work and creating the order is generally much more time consuming with this food compared with others."},
    {10, booster, "Rainy Companion",
     "Makes for a great rainy-day dish! Have this food on your active menu during a rainy day for an immediate +5% "
     "buzz boost (per \"Rainy Companion\" food)!"},
    {11, booster, "Late Night Chow",
     "Makes for a great late night meal. Have this food on your active menu for an immediate +5% buzz boost (per "
     "\"Late Night Chow\" food) in the evenings!"},
    {12, detractor, "Fatty McFats",
     "A fatty food frowned upon by weirdos. Having three of these \"Fatty McFats\" foods on the active menu at once "
     "results in -5% buzz, with -5% buzz for each additional \"Fatty McFats\" food on the active menu."},
    {13, booster, "Health Nuts",
     "A healthy food that is somehow not gross. Having two of these \"Health Nuts\" foods on the active menu at once "
     "results in +5% buzz, with +5% buzz for each additional \"Health Nuts\" food on the active menu!"},
    {14, detractor, "Work Liquor",
     "Liquor served in an office tower like this one is generally frowned upon for some reason, and results in -5% "
     "buzz when on the active menu."},
    {15, booster, "Simply Food",
     "A generally easy food to make, with only one to five recipes and little prep work to do!"},
    {16, booster, "The Competition",
     "This food is classified as a competition-level food item by the famous Deza Vari Cooks. Get good at making "
     "this, and who knows where that will take you once the time is right..."},
    {17, booster, "To Go!",
     "A food that is well suited for ordering-to-go. Have this on your active menu for a +2.5% buzz boost for each "
     "\"To Go!\" food (Carry Out service required)."},
    {18, detractor, "Morning Aroma",
     "There are some foods that are considered unpleasant to smell in the mornings by some strange people. Results in "
     "-5% buzz per \"Morning Aroma\" food on the active menu, but for the morning hours only."},
    {19, detractor, "Trashy Food",
     "This food has a lot of waste byproducts when preparing/serving, which leads to an increase in trash chores."},
    {20, detractor, "Plate Spinner",
     "Served on a plate, which increases the amount of times necessary to do the dishes during the day."},
    {21, detractor, "Ah Rats",
     "Attracts rodents, which increases the amount of traps needed to be set during the day."},
    {22, booster, "Green Tech", "This food has little to no increased impact on dishes, trash or rodents!"},
    {23, booster, "VIP Allure",
     "This food is known to attract certain VIPs (once at the four star restaurant level or above)."},
    {24, booster, "Afternoon Delight",
     "A great mid-day pick me up, which adds +2.5% buzz per \"Afternoon Delight\" food on the active menu during the "
     "afternoon hours."},
    {25, booster, "Breakfast",
     "This food is a delicious breakfast treat, and adds 5% buzz to your early morning hours!"},
    {26, booster, "Rich Dish",
     "This food, when paired with restaurants that are four stars or higher, is a hit with customers, adding 5% total "
     "buzz! (It has no buzz effect for three star restaurants and below.)"},
    {27, detractor, "Fast Cooker",
     "This food cooks extremely quickly, and can easily be burned without some lightning fast reflexes."},
    {28, detractor, "Perfection",
     "Customers demand perfection for this food...one mistake will automatically make it a bad order. Be careful!"},
};

constexpr int remodeling = 102;
constexpr Entry new_restaurant{remodeling, booster, "New Restaurant",
    "Your brand new restaurant has been the talk of the tower, resulting in 30% positive buzz over the next few days!"};

const BuzzEntry buzz[] = {
    {{0, none, "Information", "Tap any icon above to view more information."}},

    {{3, booster, "Staple Food",
      "You currently have {count} food(s) on your Active Menu that will remain \"fresh\" and never decline in popularity!"},
     &GTBDfoodcount3var},
    {{10, booster, "Rainy Companion",
      "You currently have {count} food(s) on your Active Menu which will create a +{buzz}% total flex buzz boost "
      "during rainy hours."},
     &GTBDfoodcount10var, 5},
    {{11, booster, "Late Night Chow",
      "You currently have {count} food(s) on your Active Menu which will create a +{buzz}% total flex buzz boost "
      "during evening hours."},
     &GTBDfoodcount11var, 5},
    {{13, booster, "Health Nuts",
      "You currently have {count} food(s) on your Active Menu that compliment each other in a healthy way for a "
      "+{buzz}% total buzz boost."},
     &GTBDfoodcount13var, 5, 1},
    {{17, booster, "To Go!",
      "You currently have {count} food(s) on your Active Menu that can be ordered to go, which creates a +{buzz}% "
      "buzz boost."},
     &GTBDfoodcount17var, 2.5},
    {{23, booster, "VIP Success",
      "You had a great VIP visit, and as a result will have 15% extra buzz for today!"}},
    {{24, booster, "Afternoon Delight",
      "You currently have {count} food(s) on your Active Menu that are a great mid-day snack which will create a "
      "+{buzz}% total flex buzz boost during afternoon hours."},
     &GTBDfoodcount24var, 5},
    {{25, booster, "Email Buzz", "You got a +10% buzz boost for today via email!"}},
    {{26, booster, "Rich Dish",
      "You currently have {count} rich dish(es) on your Active Menu that will create a +{buzz}% total buzz boost for "
      "the day."},
     &GTBDfoodcount26var, 5},
    {{27, booster, "Breakfast",
      "You currently have {count} breakfast food(s) on your Active Menu that will create a +{buzz}% total flex buzz "
      "boost during morning hours."},
     &GTBDfoodcount27var, 5},
    {{101, booster, "Perfect Orders",
      "Your {count} perfect orders yesterday has caused +{buzz}% positive buzz for today!"},
     &today::perfect_orders, 0.5},
    {{remodeling, booster, "Remodeling",
      "Your remodeling has been the talk of the tower, resulting in 30% positive buzz over the next few days!"}},
    {{103, booster, "Passed Safety Inspection",
      "You passed your safety inspection yesterday, creating 10% positive buzz today! Nice work!"}},
    {{105, booster, "The Daily Special", "Your new Daily Special for today has created +5% buzz!"}},

    {{1, detractor, "Munchies",
      "You currently have {count} food(s) on your Active Menu that are considered snack foods, and will not be "
      "ordered during the rush hour."},
     &GTBDfoodcount1var},
    {{2, detractor, "Menu Rot",
      "You currently have {count} food(s) on your Active Menu that are suffering from Menu Rot, causing -{buzz}% "
      "buzz, and should be removed from your Active Menu for today."},
     &GTBDfoodcount2var, 5},
    {{6, detractor, "Peasant Food",
      "Pretzels and Corndogs are never ordered in restaurants classified as two star or higher. Remove them from your "
      "Active Menu."}},
    {{12, detractor, "Fatty McFats",
      "You currently have {count} food(s) on your Active Menu that are too fattening when placed together, which are "
      "creating -{buzz}% total buzz."},
     &GTBDfoodcount12var, 5, 2},
    {{14, detractor, "Work Liquor",
      "Liquor (Wine or Beer) served in an office tower like this one is generally frowned upon for some reason, and "
      "is resulting in -{buzz}% buzz."},
     &GTBDfoodcount14var, 5},
    {{18, detractor, "Morning Aroma",
      "You currently have {count} food(s) on your Active Menu that have a bad aroma for morning hours, which will "
      "create -{buzz}% flex buzz during that time."},
     &GTBDfoodcount18var, 5},
    {{201, detractor, "Bad Orders",
      "Your {count} bad order(s) yesterday has caused -{buzz}% buzz for today."},
     &today::bad_orders, 0.5},
    {{202, detractor, "Poor Upkeeep",
      "You failed to complete some chores yesterday, creating unsightly trash, dishes or rats to pile up in your "
      "restaurant and causing -{buzz}% bad buzz today."},
     &today::chores_missed, 2.5},
    {{203, detractor, "Failed Safety Inspection",
      "You failed to complete the safety inspection, resulting in -10% buzz today."}},
    {{206, detractor, "VIP Disaster",
      "You failed to cater to the VIP perfectly yesterday, resulting in -15% bad buzz today."}},
    {{207, detractor, "The Daily... Special?",
      "You have the same Daily Special as yesterday, resulting in -5% negative buzz. Replace the food or deactivate "
      "your Daily Special."}},
};
// clang-format on

template <class Entries>
auto* find_entry(const Entries& entries, double code) {
  const auto found = std::ranges::find(entries, code, &Entry::code);
  return found == std::end(entries) ? nullptr : &*found;
}
}  // namespace

Explanation explain_property(double code) {
  const Entry* entry = find_entry(properties, code);
  return entry ? Explanation{entry->effect, entry->title, entry->text} : Explanation{none, "", ""};
}

Explanation explain_buzz(double code) {
  if (code == remodeling && Grestaurantstarvar == 0)
    return {new_restaurant.effect, new_restaurant.title, new_restaurant.text};
  const BuzzEntry* entry = find_entry(buzz, code);
  if (!entry) return {none, "", ""};
  if (!entry->count) return {entry->effect, entry->title, entry->text};
  const std::string text = fill_in(entry->text, "count", text_of(nearest(*entry->count)));
  const double makes = (*entry->count - entry->free) * entry->each;
  return {entry->effect, entry->title, fill_in(text, "buzz", text_of(nearest(makes)))};
}
