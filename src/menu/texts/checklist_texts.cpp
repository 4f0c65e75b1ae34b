/*
 * Supplies the two pieces the checklist page can show instead of the goals: a fixed list of career
 * achievements and the letter that announces a promotion. Both are tables built into the program,
 * handed out through one function each. The list sets the same star variable against the targets 1
 * to 6 and adds goals that rest on progress functions or on a family of events. The letters are
 * picked by star level alone. Neither function changes anything, so they can be called as often as
 * a page is drawn.
 */
#include "menu/texts/checklist_texts.h"

#include <array>

#include "core/extra_events.h"
#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "engine/numbers.h"

namespace {
// clang-format off
const Checklist achievements = {"Achievements", {
    {"1 Star Restaurant", Grestaurantstarvar, 1},
    {"2 Star Restaurant", Grestaurantstarvar, 2},
    {"3 Star Restaurant", Grestaurantstarvar, 3},
    {"4 Star Restaurant", Grestaurantstarvar, 4},
    {"5 Star Restaurant", Grestaurantstarvar, 5},
    {"Platinum Status", Grestaurantstarvar, 6},
    {"Sizzling Investor", progress::funded_everything},
    {"The Love Chef", progress::dated_everybody},
    {"Deza Vari", checklist::challenges, events_in_a_family},
    {"The Voviza Vozovovivod", checklist::festivals, events_in_a_family}}};

// The index is the star level just reached, so letters[2] is the one that begins with two stars,
// and no subtraction is needed. Slot 0 is empty because nothing is announced before the first
// star. The strings go out with their ## still inside; whoever draws them has to turn it into line
// breaks.
constexpr std::array<const char*, 7> letters = {
    "",
    "Dear cook! Somebody on the ground floor has counted, and then counted again: you have reached every single goal "
    "on our list. When we gave you this restaurant, there was a bet on how many days it would last. We have lost a "
    "good sum of money and could not be happier. Your first star is on the door. Do wipe it now and then. New goals "
    "for the second one are waiting on your checklist."
    "##With an empty wallet and a full stomach, your Tower Management",
    "Dear cook! Two stars! The elevator now stops at your floor even when nobody has pressed the button. All goals "
    "are done, and new ones are waiting on your checklist. Because we are so proud of you, we have also enrolled you "
    "in a few new programs, without asking. You will hear about them by mail. Please act surprised."
    "##Your Tower Management, second table from the left",
    "Dear cook! While you were asleep, forty workmen with very soft shoes have remodeled your restaurant. The third "
    "star is the shiny thing above the door. There is more: the Deza Vari Studio has called. They would like you to "
    "appear on their television show and cook against the best. We said yes before they had finished the sentence."
    "##Your biggest fans, the Tower Management",
    "Dear cook! Four stars, and once more a remodeled restaurant: please don't lean on the paint. One thing is odd. "
    "Last night some visitors in dark cloaks stood in the lobby. They left no name, they tipped the porter in very "
    "old coins, and they ask you to come to a secret tournament. We would not go. But then, we can't cook."
    "##Your slightly worried Tower Management",
    "Dear cook! Five stars. There is no better restaurant in this city, and the other ones have sent flowers and a "
    "spy. People now visit the tower only to stand in your line. You might think that this is the end of the road. We "
    "thought so too, until we found one last set of plans in a drawer. Let's just say: we have ordered a lot of "
    "marble."
    "##Your speechless Tower Management",
    "Dear cook! You have beaten every challenge that we, the television and some gentlemen with torches could think "
    "of. The last renovation is done, everything glitters, and there is nothing left on our list. We have turned it "
    "over to make sure. This tower once had a restaurant. Now a restaurant has a tower."
    "##Forever your guests, the Tower Management",
};
// clang-format on
}  // namespace

// Hands out a reference to the one table of this file, so nothing is copied and the caller must
// not try to own it.
const Checklist& list_of_achievements() { return achievements; }
// The star level is a double and is brought into 0 to 6 before the cast, because turning a
// negative double into std::size_t is undefined and a larger one would read past the seven
// letters. The cast drops a fraction: 2.5 gives the letter for two stars. A new star level needs
// both a new letter and a higher limit here.
const char* promotion_letter(double star) { return letters[std::size_t(within(star, 0, 6))]; }
