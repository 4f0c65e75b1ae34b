#include "menu/texts/checklist_texts.h"

#include <algorithm>
#include <array>

#include "core/career.h"
#include "engine/numbers.h"

namespace {
constexpr const char* twenty_days = "Complete 20 Days of Service (";

// clang-format off
const Goal
    none_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", GCLchecklist1var},
        {"Get a 12x perfect combo on three separate days (", &GCLchecklist2var, "/3)", GCLchecklist2var, 3},
        {"Purchase six foods/drinks for your menu (", &GEXextra19var, " bought)", GCLchecklist3var},
        {"Make over $100 in tips (Tip Jar required) ($", &GEXextra7var, "/100)", GCLchecklist4var}},
    none_right[] = {
        {"Pass a safety inspection (", &GCLchecklist5var, "/1)", GCLchecklist5var},
        {"Serve four foods in one day (", &GCLchecklist6var, "/1)", GCLchecklist6var},
        {"Have at least 10% positive buzz from #customers (", &GCLchecklist7var, "/1)", GCLchecklist7var}},
    one_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", GCLchecklist1var},
        {"Upgrade five of your foods (", &GCLchecklist8var, "/5)", GCLchecklist8var, 5},
        {"Purchase eight foods/drinks for your menu (", &GEXextra19var, " bought)", GCLchecklist3var},
        {"Purchase at least two stations (Fryer, Grill#or Stove) (", &GCLchecklist9var, "/2)", GCLchecklist9var, 2}},
    one_right[] = {
        {"Pass two safety inspections (", &GCLchecklist5var, "/2)", GCLchecklist5var, 2},
        {"Complete two Catering Services (", &GCLchecklist10var, "/2)", GCLchecklist10var, 2},
        {"Have at least 15% positive buzz from #customers (", &GCLchecklist7var, "/1)", GCLchecklist7var}},
    two_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", GCLchecklist1var},
        {"Get an 18x perfect combo on five separate days (", &GCLchecklist2var, "/5)", GCLchecklist2var, 5},
        {"Purchase ten foods/drinks for your menu (", &GEXextra19var, " bought)", GCLchecklist3var},
        {"Upgrade six more of your foods (", &GCLchecklist8var, "/12)", GCLchecklist8var, 12}},
    two_right[] = {
        {"Pass three safety inspections (", &GCLchecklist5var, "/3)", GCLchecklist5var, 3},
        {"Complete all Catering Services (", &GCLchecklist10var, "/7)", GCLchecklist10var, 7, true},
        {"Have at least 20% positive buzz from #customers (", &GCLchecklist7var, "/1)", GCLchecklist7var}},
    three_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", GCLchecklist1var},
        {"Get a 22x perfect combo on five separate days (", &GCLchecklist2var, "/5)", GCLchecklist2var, 5},
        {"Purchase twelve foods/drinks for your menu (", &GEXextra19var, "/12)", GCLchecklist3var},
        {"Upgrade seven more of your foods (", &GCLchecklist8var, "/18)", GCLchecklist8var, 18}},
    three_right[] = {
        {"Pass four safety inspections (", &GCLchecklist5var, "/4)", GCLchecklist5var, 4},
        {"Complete four Deza Vari Challenges (", &GCLchecklist11var, "/4)", GCLchecklist11var, 4},
        {"Have at least 25% positive buzz from #customers (", &GCLchecklist7var, "/1)", GCLchecklist7var}},
    four_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", GCLchecklist1var},
        {"Get a 25x perfect combo on five separate days (", &GCLchecklist2var, "/5)", GCLchecklist2var, 5},
        {"Purchase fifteen foods/drinks for your menu (", &GEXextra19var, "/15)", GCLchecklist3var},
        {"Complete a Mysterious Tournament Challenge ", nullptr, "", GCLchecklist12var}},
    four_right[] = {
        {"Pass four safety inspections (", &GCLchecklist5var, "/4)", GCLchecklist5var, 4},
        {"Upgrade eight more of your foods (", &GCLchecklist8var, "/26)", GCLchecklist8var, 26},
        {"Win the Deza Vari Finale", nullptr, "", GCLchecklist11var, 7, true}},
    five_left[] = {
        {twenty_days, &GDdaystarvar, "/20)", GCLchecklist1var},
        {"Purchase twenty foods/drinks (", &GEXextra19var, "/20)", GEXextra19var, 20}},
    five_right[] = {
        {"Complete the Voviza Vozovovivod Tournament", nullptr, "", GCLchecklist12var, 7},
        {"Buy at least forty-seven upgrades (", &GCLchecklist8var, " bought)", GCLchecklist8var, 47}};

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

Checklist checklist_of(double star) { return checklists[index_of(star)]; }
const char* promotion_letter(double star) { return letters[index_of(star)]; }
