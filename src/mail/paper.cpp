/*
 * Chooses the picture, the letterhead and the room for words that go with a letter. A table gives
 * the usual look for a range of mails, then picture_now swaps the picture where it depends on the
 * partner, the guest or the project. The room for words begins below the letterhead and ends
 * higher if the letter has buttons; Paper::hand later fits the text into it.
 */
#include "mail/paper.h"

#include "engine/numbers.h"
#include "mail/mails.h"
#include "mail/offers.h"
#include "mail/reader.h"

namespace {
// What a row leaves out stays blank: no picture, no letterhead and no height, so the words start
// right at letter_corner.
struct Stationery {
  mail::Range mails = 0;
  Sprite picture{};
  Sprite letterhead{};
  double height = 0;  // of the letterhead
};
constexpr Sprite none;
using namespace mail;
// clang-format off
constexpr Stationery stationery[] = {
    {fortunes, ATfortuneS},
    {stock_tips, ATstocktipsS},
    {snack_reviews, ATtrufoodreviewS},
    {television, ATtvtonightS},

    {guidance, ATqueryS},
    {good_luck, ATchefrisottoS},
    {about_deza_vari, ATchefrisottoS},
    {more_menu, ATunlockS},
    {dating_soon, none, Mcook4luvlogoS, 70},
    {funding_soon, none, MclicknstartlogoS, 70},
    {more_about_prep_stations, ATqueryS},

    {inspection_tomorrow, ATinspectorS, MfoodandhealthlogoS, 40},
    {{inspection_failed, inspection_passed}, ATinspectorS, MfoodandhealthlogoS, 40},
    {perfect_day, ATchefrisottoS},
    {{security, robber_caught}, none, MsecuritylogoS, 50},
    {{rain_tomorrow, about_rain}, ATrainS},

    {upgrades, none, MmsulogoS, 70},
    {{tip_trays, mysterious_ticket}, none, MmsulogoS, 70},
    {new_equipment, none, MmsulogoS, 70},
    {new_prep_station, ATunlockS},
    {food_news, none, MplmlogorestS, 70},
    {{specialties, specialties_and_upgrades}, ATchefmarineraS},

    {about_catering, ATpartyS},
    {new_catering, ATpartyS},
    {welcome_to_deza_vari, ATchefrisottoS},
    {new_challenge, ATchefrisottoS},
    {welcome_to_festivals, ATninjaS},
    {new_festival, ATninjaS},

    {first_money, ATmoneyboostS},
    {more_money, ATmoneyboostS},
    {all_buzz, ATbuzzboostS},
    {all_good_moods, ATbuzzboostS},
    {all_tickets, ATmysteryS},
    {tickets_from_deza_vari, ATchefrisottoS},
    {bets, ATcrazydaveS},

    {vip_news, ATvipMS, MstaragentlogoS, 50},
    {vip_cancelled, ATvipMS, MstaragentlogoS, 50},
    {dates, none, Mcook4luvlogoS, 60},
    {welcome_to_funding, none, MclicknstartlogoS, 35},
    {project(1), ATclicktoiletS, MclicknstartlogoS, 40},
    {project(2), ATclickscrubberS, MclicknstartlogoS, 40},
    {project(3), ATclickstatueS, MclicknstartlogoS, 40},
    {project(4), ATclickresearchS, MclicknstartlogoS, 35},
    {project(5), ATclickgarbageS, MclicknstartlogoS, 35},
    {{project_succeeds, everything_funded}, none, MclicknstartlogoS, 40},
};
// clang-format on

// Some pictures follow the story, like the words beside them.
Sprite picture_now(double mail, Sprite usual) {
  constexpr Sprite partners[][6] = {{ATloveM1S, ATloveM2S, ATloveM3S, ATloveM4S, ATloveM5S, ATloveM6S},
                                    {ATloveF1S, ATloveF2S, ATloveF3S, ATloveF4S, ATloveF5S, ATloveF6S}};
  // Indexed by the project's number, with a blank at 0 for no project; the clamp below keeps other
  // values inside the six entries.
  constexpr Sprite funded[] = {none,           ATclicktoiletS, ATclickscrubberS, ATstatuedeliveredS, ATclickresearchS,
                               ATclickgarbageS};
  if (mail == mail::project_succeeds) return funded[within(funding::project, 0, 5)];
  // Tested by the usual picture and not by the mail, so invitation, thanks and cancellation all
  // follow the guest who is current now.
  if (usual == ATvipMS && vip::who == 1) return ATvipFS;
  // A preference below 0 means that none has been chosen, and the usual picture stays. Otherwise 1
  // picks the second row and any other value the first: mail 928 belongs to partner 3 and shows
  // ATloveM3S at 0, ATloveF3S at 1.
  if (const int partner = partner_in(mail); partner != 0 && dating::preference >= 0)
    return partners[dating::preference == 1][partner - 1];
  return usual;
}
}  // namespace

Type Paper::hand(const std::string& text) const {
  return fitted(text, {.font = instructionsfontF, .scale = 0.6}, {words.right - words.left, words.bottom - words.top});
}

Paper paper_of(double mail) {
  // Later rows win: 270 lies in `guidance` but gets the picture of `good_luck` below it. A mail
  // without a row gets blank paper.
  const Stationery* found = mail::find_row(stationery, mail);
  const Stationery paper = found ? *found : Stationery{};
  // Asks whether there is an offer at all, not whether it is open, so the words don't move or
  // change size when it is accepted. Mail 919 has a letterhead 60 high and buttons, so its words
  // get 520 across and, from 182 to 400, 218 down.
  const bool has_button = offers_in(mail)[0].state;
  return {picture_now(mail, paper.picture),
          paper.letterhead,
          {letter_corner.x, letter_corner.y + paper.height, 970, has_button ? 400.0 : 520.0}};
}
