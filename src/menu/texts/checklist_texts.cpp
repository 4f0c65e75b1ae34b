#include "menu/texts/checklist_texts.h"

#include <algorithm>
#include <array>

#include "core/values/records.h"
#include "core/values/restaurant.h"
#include "engine/numbers.h"

namespace {
constexpr const char* twenty_days = "Complete 20 Days of Service (";

// clang-format off
const Goal
    none_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", checklist::days},
        {"Get a 12x perfect combo on three separate days (", &checklist::combos, "/3)", checklist::combos, 3},
        {"Purchase six foods/drinks for your menu (", &progress::foods_owned, "\u00a0bought)", checklist::foods},
        {"Make over $100 in tips (Tip Jar required) ($", &ever::tips, "/100)", checklist::tips}},
    none_right[] = {
        {"Pass a safety inspection (", &checklist::inspections, "/1)", checklist::inspections},
        {"Serve four foods in one day (", &checklist::menu, "/1)", checklist::menu},
        {"Have at least 10% positive buzz from #customers (", &checklist::buzz, "/1)", checklist::buzz}},
    one_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", checklist::days},
        {"Upgrade five of your foods (", &checklist::upgrades, "/5)", checklist::upgrades, 5},
        {"Purchase eight foods/drinks for your menu (", &progress::foods_owned, "\u00a0bought)", checklist::foods},
        {"Purchase at least two stations (Fryer, Grill#or Stove) (", &checklist::cookers, "/2)", checklist::cookers, 2}},
    one_right[] = {
        {"Pass two safety inspections (", &checklist::inspections, "/2)", checklist::inspections, 2},
        {"Complete two Catering Services (", &checklist::catering, "/2)", checklist::catering, 2},
        {"Have at least 15% positive buzz from #customers (", &checklist::buzz, "/1)", checklist::buzz}},
    two_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", checklist::days},
        {"Get an 18x perfect combo on five separate days (", &checklist::combos, "/5)", checklist::combos, 5},
        {"Purchase ten foods/drinks for your menu (", &progress::foods_owned, "\u00a0bought)", checklist::foods},
        {"Upgrade six more of your foods (", &checklist::upgrades, "/12)", checklist::upgrades, 12}},
    two_right[] = {
        {"Pass three safety inspections (", &checklist::inspections, "/3)", checklist::inspections, 3},
        {"Complete all Catering Services (", &checklist::catering, "/7)", checklist::catering, 7, true},
        {"Have at least 20% positive buzz from #customers (", &checklist::buzz, "/1)", checklist::buzz}},
    three_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", checklist::days},
        {"Get a 22x perfect combo on five separate days (", &checklist::combos, "/5)", checklist::combos, 5},
        {"Purchase twelve foods/drinks for your menu (", &progress::foods_owned, "/12)", checklist::foods},
        {"Upgrade seven more of your foods (", &checklist::upgrades, "/18)", checklist::upgrades, 18}},
    three_right[] = {
        {"Pass four safety inspections (", &checklist::inspections, "/4)", checklist::inspections, 4},
        {"Complete four Deza Vari Challenges (", &checklist::challenges, "/4)", checklist::challenges, 4},
        {"Have at least 25% positive buzz from #customers (", &checklist::buzz, "/1)", checklist::buzz}},
    four_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", checklist::days},
        {"Get a 25x perfect combo on five separate days (", &checklist::combos, "/5)", checklist::combos, 5},
        {"Purchase fifteen foods/drinks for your menu (", &progress::foods_owned, "/15)", checklist::foods},
        {"Complete a Mysterious Tournament Challenge ", nullptr, "", checklist::festivals}},
    four_right[] = {
        {"Pass four safety inspections (", &checklist::inspections, "/4)", checklist::inspections, 4},
        {"Upgrade eight more of your foods (", &checklist::upgrades, "/26)", checklist::upgrades, 26},
        {"Win the Deza Vari Finale", nullptr, "", checklist::challenges, 7, true}},
    five_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", checklist::days},
        {"Purchase twenty foods/drinks (", &progress::foods_owned, "/20)", progress::foods_owned, 20}},
    five_right[] = {
        {"Complete the Voviza Vozovovivod Tournament", nullptr, "", checklist::festivals, 7},
        {"Buy at least forty-seven upgrades (", &checklist::upgrades, "\u00a0bought)", checklist::upgrades, 47}};

const Goal
    achievements_left[] = {
        {"1 Star Restaurant", nullptr, "", posted::one_star},
        {"2 Star Restaurant", nullptr, "", posted::two_stars},
        {"3 Star Restaurant", nullptr, "", posted::three_stars},
        {"4 Star Restaurant", nullptr, "", posted::four_stars},
        {"5 Star Restaurant", nullptr, "", posted::five_stars}},
    achievements_right[] = {
        {"Platinum Status", nullptr, "", posted::six_stars},
        {"Sizzling Investor", nullptr, "", posted::sizzling_investor},
        {"The Love Chef", nullptr, "", posted::love_chef},
        {"Deza Vari", nullptr, "", posted::all_challenges},
        {"The Voviza Vozovovivod", nullptr, "", posted::all_festivals}};

const std::array<Checklist, 7> checklists = {{
    {"One Star Restaurant Checklist", none_left, none_right},
    {"Two Star Restaurant Checklist", one_left, one_right},
    {"Three Star Restaurant Checklist", two_left, two_right},
    {"Four Star Restaurant Checklist", three_left, three_right},
    {"Five Star Restaurant Checklist", four_left, four_right},
    {"World Famous Restaurant Checklist", five_left, five_right},
    {"Checklist Completed!", five_left, five_right},
}};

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

std::size_t index_of(double star) { return std::size_t(std::clamp(star, 0.0, 6.0)); }
}  // namespace

bool Goal::is_met() const {
  if (exactly) return counter == least;
  return least == 0 ? counter != 0 : counter >= least;
}

std::string Goal::text() const {
  if (!shown) return before;
  const bool days_start_again = shown == &GDdaystarvar && Grestaurantstarvar > 4 && is_met();
  return before + text_of(days_start_again ? 20 : nearest(*shown)) + after;
}

Checklist list_of_achievements() { return {"Achievements", achievements_left, achievements_right}; }
Checklist checklist_of(double star) { return checklists[index_of(star)]; }
const char* promotion_letter(double star) { return letters[index_of(star)]; }
