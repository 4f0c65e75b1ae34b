/*
 * Builds the line that describes a piece of equipment in the shop: its price, a fixed sales text
 * and, for the mystery ticket, how many the player holds. The texts carry no key; a text belongs
 * to an item only by standing at the same place as the item does in the catalog. The price and the
 * number of tickets are read at each call, so the line follows purchases.
 */
#include "menu/texts/equipment_texts.h"

#include "core/values/restaurant.h"
#include "engine/numbers.h"

namespace {
// In the order of the catalog.
// clang-format off
constexpr std::array<const char*, 17> texts = {
    "This brand new, state of the art Grill Station allows you to cook burgers and nachos. Sizzle up your foods (and "
    "profits) today! (Foods sold separately.)",
    "This all new Deep Fryer allows you to cook our line of ready fry foods (sopapillas, fries and fried chicken) "
    "quickly and easily. Yum! (Foods sold separately.)",
    "Boil up some pasta and soups with this brand new Stove Station! Includes stainless steel pot and everything you "
    "need to start cookin'. (Foods sold separately.)",
    "Adding a simple tip tray/jar will easily add to your profits for anyone who's had a perfect meal and is feeling "
    "a little extra generous. You'd be crazy not to buy this.",
    "Keep those customers patient just a little bit longer with table snacks! Your order comes with a free upgrade of "
    "bread and fancy bread once your star rating is higher.",

    "Upgrade an active menu slot to a \"Daily Special\" slot! Customers order daily specials more frequently. "
    "Changing your daily special every day gains a 5% buzz boost too!",
    "Customers love Carryout Services, and each To-Go! ready food (listed under the Boosters/Detractors list on each "
    "food page) will add +2.5% buzz for each one on the active menu.",
    "Tired of customers not wanting to flush your ugly, germ-ridden toilet? Install our new clean Commercial Toilet "
    "and cut down your toilet trips by half!",
    "Tired of cleaning dishes? Make some of those plates go away with this new Dishwasher! It will cut the amount of "
    "dishes you need to wash by half, guaranteed",
    "Throwing trash is such a tough, bothersome hassle...let our pros help you out with a garbage service that cuts "
    "all your garbage piles you need to throw by more than half!",

    "Rats are fun for nobody, so let us cut down your rat traps by half with our all new Rat Pesticide that's safe "
    "for humans and lethal for pests!",
    "Your current air conditioning solution just can't cut it with a large amount of customers. Let us install a new "
    "one to keep those customers extra patient!",
    "Add some extra security to your restaurant by having a strict no-gun policy, with extra security signs. It can "
    "cut down the chance of robberies by half!",
    "Let customers browse your selection outside the restaurant with these display menus, and they'll be just a "
    "little more patient, guaranteed!",
    "Tired of those spam emails? Get only the important emails in your inbox with the new Spam Filter, which can "
    "easily be toggled off and on for your convenience.",

    "Get your safety license certification and the safety inspector will be a little more patient in waiting for you "
    "to get to chores during inspections.",
    "These rare tickets are the key to some kind of mystic tournament that was held long ago, and sought after by "
    "many collectors. You currently have ",
};
// clang-format on
}  // namespace

// Works only for an element of the catalog itself, passed by reference. A copy of an item has an
// address outside the catalog, and the place computed from it would mean nothing.
std::string description_of(const Equipment& item) {
  // The distance from the start of the catalog is the index, so the fourth item gets texts[3], the
  // tip tray. Whoever inserts, moves or removes an item must do the same in the table: a shifted
  // order compiles and shows wrong texts, and an eighteenth item would read past the end.
  const std::string text = texts[std::size_t(&item - equipment.data())];
  // The ticket text breaks off after "You currently have ", and this finishes the sentence: with 3
  // tickets it adds "3 ticket(s)." Other items get an empty string, as their texts are already
  // complete.
  const std::string tickets = item.is_ticket() ? text_of(Gmysteryticketsvar) + " ticket(s)." : "";
  // An item with a price of 500 begins with "($500) - ". The tickets come last because they
  // continue the final words of the text.
  return "($" + text_of(item.price) + ") - " + text + tickets;
}
