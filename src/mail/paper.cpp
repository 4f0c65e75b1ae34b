#include "mail/paper.h"

#include "engine/numbers.h"
#include "mail/mails.h"
#include "mail/offers.h"
#include "mail/reader.h"

namespace {
struct Stationery {
  int first, last;  // mails
  Sprite picture;
  Sprite letterhead{};
  double height = 0;  // of the letterhead
};
constexpr Sprite none;
// clang-format off
constexpr Stationery stationery[] = {
    {  15,   34, ATfortuneS},
    {  35,   40, ATstocktipsS},
    {  94,  100, ATtrufoodreviewS},
    { 107,  121, ATtvtonightS},
    { 270,  270, ATchefrisottoS},
    { 274,  276, ATqueryS},
    { 277,  277, ATchefrisottoS},
    { 278,  279, ATqueryS},
    { 280,  280, ATunlockS},
    { 281,  283, ATqueryS},
    { 284,  284, none, Mcook4luvlogoS, 70},
    { 285,  285, ATqueryS},
    { 286,  286, none, MclicknstartlogoS, 70},
    { 803,  803, ATinspectorS, MfoodandhealthlogoS, 40},
    { 804,  804, ATqueryS},
    { 900,  916, none, MmsulogoS, 70},
    { 918,  918, none, MclicknstartlogoS, 35},
    { 919,  939, none, Mcook4luvlogoS, 60},
    { 940,  940, ATclicktoiletS, MclicknstartlogoS, 40},
    { 941,  941, ATclickscrubberS, MclicknstartlogoS, 40},
    { 942,  942, ATclickstatueS, MclicknstartlogoS, 40},
    { 944,  944, ATclickresearchS, MclicknstartlogoS, 35},
    { 945,  945, ATclickgarbageS, MclicknstartlogoS, 35},
    { 946,  948, none, MclicknstartlogoS, 40},
    { 949,  951, ATvipMS, MstaragentlogoS, 50},
    { 952,  954, none, MsecuritylogoS, 50},
    { 955,  955, none, MmsulogoS, 70},
    { 956,  956, ATunlockS},
    { 957,  957, ATpartyS},
    { 958,  958, ATchefrisottoS},
    { 959,  959, ATninjaS},
    { 960,  960, ATvipMS, MstaragentlogoS, 50},
    {1001, 1067, none, MplmlogorestS, 70},
    {1510, 1515, ATmoneyboostS},
    {1550, 1573, ATcrazydaveS},
    {1574, 1586, ATmoneyboostS},
    {1587, 1599, ATbuzzboostS},
    {1600, 1607, ATmysteryS},
    {1608, 1611, ATbuzzboostS},
    {1612, 1612, ATpartyS},
    {1616, 1617, ATrainS},
    {1618, 1618, ATchefrisottoS},
    {1619, 1619, ATninjaS},
    {1620, 1620, ATchefrisottoS},
    {1621, 1623, ATchefmarineraS},
    {1800, 1801, ATinspectorS, MfoodandhealthlogoS, 40},
    {1802, 1815, none, MmsulogoS, 70},
    {1816, 1816, ATchefrisottoS},
};
// clang-format on

// Some pictures follow the story, like the words beside them.
Sprite picture_now(double mail, Sprite usual) {
  constexpr Sprite partners[][6] = {{ATloveM1S, ATloveM2S, ATloveM3S, ATloveM4S, ATloveM5S, ATloveM6S},
                                    {ATloveF1S, ATloveF2S, ATloveF3S, ATloveF4S, ATloveF5S, ATloveF6S}};
  constexpr Sprite funded[] = {none,           ATclicktoiletS, ATclickscrubberS, ATstatuedeliveredS, ATclickresearchS,
                               ATclickgarbageS};
  if (mail == mail::project_succeeds) return funded[within(funding::project, 0, 5)];
  if (usual == ATvipMS && vip::who == 1) return ATvipFS;
  if (const int partner = partner_in(mail); partner != 0 && dating::preference >= 0)
    return partners[dating::preference == 1][partner - 1];
  return usual;
}
}  // namespace

Type Paper::hand(const std::string& text) const {
  return fitted(text, {.font = instructionsfontF, .scale = 0.6}, {words.right - words.left, words.bottom - words.top});
}

Paper paper_of(double mail) {
  Stationery paper{};
  for (const Stationery& one : stationery)
    if (mail >= one.first && mail <= one.last) paper = one;
  const bool has_button = offers_in(mail)[0].state;
  return {picture_now(mail, paper.picture),
          paper.letterhead,
          {letter_corner.x, letter_corner.y + paper.height, 970, has_button ? 400.0 : 520.0}};
}
