/*
 * Gives the Extra Events lists their introductions: one text for each catering job plus a general
 * one, a fixed greeting for the television contest, and a festival text that depends on whether
 * events are being sold and on one saved variable. The functions return pointers to string
 * literals, which stay valid for the whole run and need no freeing.
 */
#include "menu/texts/event_texts.h"

#include <array>

#include "core/values/records.h"

namespace {
// clang-format off
constexpr std::array<const char*, 8> catering = {
    "Your stove is too good for one floor! The offices of the tower would like you to cook for them, at their place, "
    "at their party, and on their carpet. Choose one of their offers and pack your spoons.",
    "The softball team of the sixth floor has finally lost by less than twenty, and that has to be celebrated. They "
    "want it round and they want it flat. Needs Burger and Pizza.",
    "A law firm has won a case against a salad bar. At the victory party nothing green may be served, and everything "
    "has to crackle. Needs Sopapillas and French Fries.",
    "The air conditioning on the roof floor is broken, the meeting is not. Forty thirsty people are looking at the "
    "door. Needs Cold Beer and Soda Fountain.",
    "Three departments share one party and have never agreed on anything, least of all on lunch. Give each of them "
    "what it wants. Needs Corn Dog, Pretzel and Lasagna.",
    "It is bring-your-child-to-work day, and the children have taken over the board room. These are their demands. "
    "Needs Nachos and Ice Cream.",
    "The architects on the twelfth floor only respect food that is built properly, floor by floor. They will bring "
    "rulers. Needs Burger and Lasagna.",
    "The whole tower comes down to the lobby, and everybody brings a cousin. It is the biggest party of the year, and "
    "the sweetest. Needs Corn Dog, Pretzel, Sopapillas and Ice Cream.",
};
// clang-format on
}  // namespace

// Events 1 to 7 use their own number as the index, so 3 gives the meeting with cold beer and soda.
// Everything else, including 0, negative numbers and 7.5, falls back to the general text in slot
// 0. The range is tested on the double, before the cast.
const char* about_catering(double event) { return catering[event >= 1 && event <= 7 ? std::size_t(event) : 0]; }

// A const at namespace scope is normally private to its file. The extern declaration in the
// included header is what lets other files link to it, so that include must stay.
const char* const about_deza_vari =
    "Welcome to the Deza Vari Studios, home of the hardest cooking competition and of the best-rated series on "
    "television! The judges are hungry, and millions are watching your hands. The Semi-Finals are for those who "
    "win the first five challenges. So sharpen your knives, and let the battle begin!";

// The selling text wins over the other two, whatever the saved variable says.
const char* about_festivals(bool sells) {
  // The price of eight is written out in the words and not read from anywhere; a change of the
  // price has to be made here too.
  if (sells) return "Tap a challenge to unlock it for eight tickets.";
  // The hint about the unlock button is added only while this variable is 0; with any other value
  // the same introduction appears without it.
  if (GSChungryfest1var == 0)
    return "Prepare for your greatest cooking challenge yet. You will not survive. Tap 'Unlock Event' to get started.";
  return "Prepare for your greatest cooking challenge yet. You will not survive.";
}
