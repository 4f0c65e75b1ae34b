/*
 * Explains the icons for food properties and for the influences on buzz. Both kinds live in tables
 * of the same shape and are found by a numeric code through one shared search. A property's text
 * is returned as it stands. A buzz text is a pattern: after the row is found, the matching buzz
 * source is asked for its current count and percentage, and these are put into the text. A code
 * without a row gives a default Explanation, so callers need not check a code first.
 */
#include "menu/texts/glossary.h"

#include <algorithm>

#include "core/buzz.h"
#include "core/foods.h"
#include "engine/numbers.h"
#include "engine/texts.h"

namespace {
using enum Explanation::Kind;

// One row of a glossary table. It is a template because properties and buzz effects have separate
// code types that may share the same numbers; keeping them apart stops a row of one table from
// being put into the other by mistake.
template <class Code>
struct Entry {
  // The key of the search. It should occur once per table, since the first match wins. The
  // value-initialized Property() and BuzzEffect::none hold the invitation to pick an icon, for
  // when none is chosen.
  Code code;
  // Whether the effect helps, harms or is mere information. It is set by hand in each row and not
  // worked out from the percentage, so Munchies counts as a detractor though its text names no
  // loss of buzz.
  Explanation::Kind kind;
  const char* title;
  // In the buzz table this may hold {count} and {buzz}, which are filled in at each call. The sign
  // belongs to the text, as in -{buzz}%, because the number is put in without one. The property
  // table uses no placeholders, and its percentages are plain words that have to be kept in step
  // with the rules by hand.
  const char* text;
};

// clang-format off
constexpr Entry<Property> properties[] = {
    {Property(), neither, "Boosters & Detractors", "Tap an icon on the left to learn more information..."},
    {Property::munchies, detractor, "Munchies", "Generally considered a snack food, and is not ordered during Rush Hours."},
    {Property::menu_rot, detractor, "Menu Rot",
     "Will decline in popularity each day it is on the active menu, eventually adding negative buzz. Replace it on "
     "the active menu every two days for maximum effectiveness, or your buzz will suffer! Requires one day of "
     "\"rest\" to gain back neutral buzz."},
    {Property::staple_food, booster, "Staple Food",
     "Will always remain \"fresh\" on the active menu, and never decline in popularity!"},
    {Property::big_tipper, booster, "The Big Tipper",
     "Customers have a higher chance of leaving a big tip for this food with any perfect order (Tip Jar required)."},
    {Property::unappreciated, detractor, "Unappreciated", "Customers never tip with this food."},
    {Property::peasant_food, detractor, "Peasant Food", "This food is never ordered in restaurants classified as two star or higher."},
    {Property::catering, booster, "Catering",
     "This is a perfect food for opening up catering opportunities when they become available!"},
    {Property::slow_cooker, detractor, "Slow Cooker",
     "This food generally takes a long time to cook before you can serve or continue preparations."},
    {Property::complex_bits, detractor, "Complex Bits",
     "Prep work and creating the order is generally much more time consuming with this food compared with others."},
    {Property::rainy_companion, booster, "Rainy Companion",
     "Makes for a great rainy-day dish! Have this food on your active menu during a rainy day for an immediate +5% "
     "buzz boost (per \"Rainy Companion\" food)!"},
    {Property::late_night_chow, booster, "Late Night Chow",
     "Makes for a great late night meal. Have this food on your active menu for an immediate +5% buzz boost (per "
     "\"Late Night Chow\" food) in the evenings!"},
    {Property::fatty_mcfats, detractor, "Fatty McFats",
     "A fatty food frowned upon by weirdos. Having three of these \"Fatty McFats\" foods on the active menu at once "
     "results in -5% buzz, with -5% buzz for each additional \"Fatty McFats\" food on the active menu."},
    {Property::health_nuts, booster, "Health Nuts",
     "A healthy food that is somehow not gross. Having two of these \"Health Nuts\" foods on the active menu at once "
     "results in +5% buzz, with +5% buzz for each additional \"Health Nuts\" food on the active menu!"},
    {Property::work_liquor, detractor, "Work Liquor",
     "Liquor served in an office tower like this one is generally frowned upon for some reason, and results in -5% "
     "buzz when on the active menu."},
    {Property::simply_food, booster, "Simply Food",
     "A generally easy food to make, with only one to five recipes and little prep work to do!"},
    {Property::competition, booster, "The Competition",
     "This food is classified as a competition-level food item by the famous Deza Vari Cooks. Get good at making "
     "this, and who knows where that will take you once the time is right..."},
    {Property::to_go, booster, "To Go!",
     "A food that is well suited for ordering-to-go. Have this on your active menu for a +2.5% buzz boost for each "
     "\"To Go!\" food (Carry Out service required)."},
    {Property::morning_aroma, detractor, "Morning Aroma",
     "There are some foods that are considered unpleasant to smell in the mornings by some strange people. Results in "
     "-5% buzz per \"Morning Aroma\" food on the active menu, but for the morning hours only."},
    {Property::trashy_food, detractor, "Trashy Food",
     "This food has a lot of waste byproducts when preparing/serving, which leads to an increase in trash chores."},
    {Property::plate_spinner, detractor, "Plate Spinner",
     "Served on a plate, which increases the amount of times necessary to do the dishes during the day."},
    {Property::ah_rats, detractor, "Ah Rats",
     "Attracts rodents, which increases the amount of traps needed to be set during the day."},
    {Property::green_tech, booster, "Green Tech", "This food has little to no increased impact on dishes, trash or rodents!"},
    {Property::vip_allure, booster, "VIP Allure",
     "This food is known to attract certain VIPs (once at the four star restaurant level or above)."},
    {Property::afternoon_delight, booster, "Afternoon Delight",
     "A great mid-day pick me up, which adds +2.5% buzz per \"Afternoon Delight\" food on the active menu during the "
     "afternoon hours."},
    {Property::breakfast, booster, "Breakfast",
     "This food is a delicious breakfast treat, and adds 5% buzz to your early morning hours!"},
    {Property::rich_dish, booster, "Rich Dish",
     "This food, when paired with restaurants that are four stars or higher, is a hit with customers, adding 5% total "
     "buzz! (It has no buzz effect for three star restaurants and below.)"},
    {Property::fast_cooker, detractor, "Fast Cooker",
     "This food cooks extremely quickly, and can easily be burned without some lightning fast reflexes."},
    {Property::perfection, detractor, "Perfection",
     "Customers demand perfection for this food...one mistake will automatically make it a bad order. Be careful!"},
};

// Stands outside the table because it shares its code with the Remodeling row, and a search by
// code can find only one of the two. It is the wording for a restaurant without a star, where the
// buzz comes from the opening and not from a remodeling.
constexpr Entry<BuzzEffect> new_restaurant{BuzzEffect::new_restaurant, booster, "New Restaurant",
    "Your brand new restaurant has been the talk of the tower, resulting in {buzz}% positive buzz over the next few days!"};

// {count} foods, orders or chores make {buzz} percent.
constexpr Entry<BuzzEffect> buzz[] = {
    {BuzzEffect::none, neither, "Information", "Tap any icon above to view more information."},

    {BuzzEffect::staple_food, booster, "Staple Food",
      "You currently have {count} food(s) on your Active Menu that will remain \"fresh\" and never decline in popularity!"},
    {BuzzEffect::rainy_companion, booster, "Rainy Companion",
      "You currently have {count} food(s) on your Active Menu which will create a +{buzz}% total flex buzz boost "
      "during rainy hours."},
    {BuzzEffect::late_night_chow, booster, "Late Night Chow",
      "You currently have {count} food(s) on your Active Menu which will create a +{buzz}% total flex buzz boost "
      "during evening hours."},
    {BuzzEffect::health_nuts, booster, "Health Nuts",
      "You currently have {count} food(s) on your Active Menu that compliment each other in a healthy way for a "
      "+{buzz}% total buzz boost."},
    {BuzzEffect::to_go, booster, "To Go!",
      "You currently have {count} food(s) on your Active Menu that can be ordered to go, which creates a +{buzz}% "
      "buzz boost."},
    {BuzzEffect::vip_success, booster, "VIP Success",
      "You had a great VIP visit, and as a result will have {buzz}% extra buzz for today!"},
    {BuzzEffect::afternoon_delight, booster, "Afternoon Delight",
      "You currently have {count} food(s) on your Active Menu that are a great mid-day snack which will create a "
      "+{buzz}% total flex buzz boost during afternoon hours."},
    {BuzzEffect::email_buzz, booster, "Email Buzz", "You got a +{buzz}% buzz boost for today via email!"},
    {BuzzEffect::rich_dish, booster, "Rich Dish",
      "You currently have {count} rich dish(es) on your Active Menu that will create a +{buzz}% total buzz boost for "
      "the day."},
    {BuzzEffect::breakfast, booster, "Breakfast",
      "You currently have {count} breakfast food(s) on your Active Menu that will create a +{buzz}% total flex buzz "
      "boost during morning hours."},
    {BuzzEffect::perfect_orders, booster, "Perfect Orders",
      "Your {count} perfect orders yesterday has caused +{buzz}% positive buzz for today!"},
    {BuzzEffect::new_restaurant, booster, "Remodeling",
      "Your remodeling has been the talk of the tower, resulting in {buzz}% positive buzz over the next few days!"},
    {BuzzEffect::passed_inspection, booster, "Passed Safety Inspection",
      "You passed your safety inspection yesterday, creating {buzz}% positive buzz today! Nice work!"},
    {BuzzEffect::daily_special, booster, "The Daily Special", "Your new Daily Special for today has created +{buzz}% buzz!"},

    {BuzzEffect::munchies, detractor, "Munchies",
      "You currently have {count} food(s) on your Active Menu that are considered snack foods, and will not be "
      "ordered during the rush hour."},
    {BuzzEffect::menu_rot, detractor, "Menu Rot",
      "You currently have {count} food(s) on your Active Menu that are suffering from Menu Rot, causing -{buzz}% "
      "buzz, and should be removed from your Active Menu for today."},
    {BuzzEffect::peasant_food, detractor, "Peasant Food",
      "Pretzels and Corndogs are never ordered in restaurants classified as two star or higher. Remove them from your "
      "Active Menu."},
    {BuzzEffect::fatty_mcfats, detractor, "Fatty McFats",
      "You currently have {count} food(s) on your Active Menu that are too fattening when placed together, which are "
      "creating -{buzz}% total buzz."},
    {BuzzEffect::work_liquor, detractor, "Work Liquor",
      "Liquor (Wine or Beer) served in an office tower like this one is generally frowned upon for some reason, and "
      "is resulting in -{buzz}% buzz."},
    {BuzzEffect::morning_aroma, detractor, "Morning Aroma",
      "You currently have {count} food(s) on your Active Menu that have a bad aroma for morning hours, which will "
      "create -{buzz}% flex buzz during that time."},
    {BuzzEffect::bad_orders, detractor, "Bad Orders",
      "Your {count} bad order(s) yesterday has caused -{buzz}% buzz for today."},
    {BuzzEffect::missed_chores, detractor, "Poor Upkeeep",
      "You failed to complete some chores yesterday, creating unsightly trash, dishes or rats to pile up in your "
      "restaurant and causing -{buzz}% bad buzz today."},
    {BuzzEffect::failed_inspection, detractor, "Failed Safety Inspection",
      "You failed to complete the safety inspection, resulting in -{buzz}% buzz today."},
    {BuzzEffect::vip_disaster, detractor, "VIP Disaster",
      "You failed to cater to the VIP perfectly yesterday, resulting in -{buzz}% bad buzz today."},
    {BuzzEffect::stale_special, detractor, "The Daily... Special?",
      "You have the same Daily Special as yesterday, resulting in -{buzz}% negative buzz. Replace the food or deactivate "
      "your Daily Special."},
};
// clang-format on

template <class Code, std::size_t size>
const Entry<Code>* find_entry(const Entry<Code> (&entries)[size], double code) {
  // The codes of the rows are turned into doubles, and not the double into a code, so that an odd
  // value does no harm: 2.5 or a number beyond the last code equals no row and is simply not
  // found, whereas a cast would have cut 2.5 down to the code 2. The length of the table is
  // deduced from the array, so rows can be added without changing a count.
  const auto* found = std::ranges::find(entries, code, [](const auto& entry) { return double(entry.code); });
  // The end pointer is turned into null, which lets the callers test the result without knowing
  // the table. A pointer that is not null leads into a constant table and stays valid.
  return found == std::end(entries) ? nullptr : found;
}
}  // namespace

// Needs nothing but the code: the answer does not depend on the career, so the same code always
// gives the same explanation.
Explanation explain_property(double code) {
  const auto* entry = find_entry(properties, code);
  // Code 0 is not a failure here: it finds the Property() row with its hint to tap an icon. Only a
  // code without a row ends in the empty Explanation.
  return entry ? Explanation{entry->kind, entry->title, entry->text} : Explanation();
}

// Works in three steps that build on one another: find the row, swap it for the opening text if
// the restaurant has no star yet, then fill in today's numbers. The figures are those at the
// moment of the call, so an explanation that is kept while the active menu changes goes out of
// date.
Explanation explain_buzz(double code) {
  const auto* entry = find_entry(buzz, code);
  // Must come before the next line, which already reads the code through the pointer.
  if (!entry) return {};
  // Only the pointer moves; the table stays as it is. The swap happens before the numbers are
  // filled in, so {buzz} is replaced in this text as well. From the first star on, the same code
  // gives the Remodeling row.
  if (entry->code == BuzzEffect::new_restaurant && Grestaurantstarvar == 0) entry = &new_restaurant;
  const BuzzSource* source = find_buzz_source(code);
  // An entry without a source has no numbers to show, so its text goes out untouched. A row whose
  // text has placeholders therefore needs a source with the same code, or the player would read
  // the braces.
  if (!source) return {entry->kind, entry->title, entry->text};
  // The count is a number of foods, orders or chores and is rounded to a whole one, so that no
  // sentence speaks of a fraction of a food. A row may do without {count}, as VIP Success does.
  const std::string text = fill_in(entry->text, "count", text_of(nearest(source->count())));
  // The sign is dropped because the texts write their own: a source of -5 percent turns "-{buzz}%"
  // into "-5%", where the bare number would give "--5%". The percentage is not rounded like the
  // count, since some effects come in steps of 2.5. This second replacement works on the result of
  // the first, so both numbers end up in one text.
  return {entry->kind, entry->title, fill_in(text, "buzz", text_of(std::abs(source->percent())))};
}
