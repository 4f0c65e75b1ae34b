// careers [SEED...]: a skilled, an ordinary and a careless owner play whole careers, and tell what each star took.
#include <algorithm>
#include <cstdio>
#include <cstring>
#include <map>
#include <string>

#include "core/checklist.h"
#include "owner.h"

namespace {
constexpr int too_many_days = 120;  // at one star

// The goals that were still open once the days at this star were done, and for how many days
using Waits = std::map<std::string, int>;

void add_open_goals(Waits& waits) {
  const Checklist& list = checklist_of(Grestaurantstarvar);
  if (!list.goals.front().is_met()) return;
  for (const Goal& goal : list.goals)
    if (!goal.is_met()) ++waits[std::string(goal.text, std::strcspn(goal.text, "("))];  // without the figures
}

void tell(double star, const Tally& tally, int dull_days, const Waits& waits) {
  std::printf(
      "  star %.0f: %3d days, $%.0f earned, $%.0f spent, %.0f%% buzz, %d of %d guests lost, %d of %d events won, "
      "%d mails, %d days without news\n",
      star, tally.days, tally.earned, tally.spent, tally.buzz / tally.days, tally.lost_guests, tally.guests,
      tally.won_events, tally.events, tally.mails, dull_days);
  for (const auto& [goal, days] : waits) std::printf("    waited %d days: %s\n", days, goal.c_str());
  std::fflush(stdout);
}

void plays_career(Owner& owner) {
  owner.begins_career();
  while (Grestaurantstarvar < 6) {
    const double star = Grestaurantstarvar;
    int dull_days = 0, longest = 0;
    Waits waits;
    for (owner.tally = {}; Grestaurantstarvar == star && owner.tally.days < too_many_days;) {
      const int news = owner.tally.news;
      owner.lives_a_day();
      dull_days = owner.tally.news == news ? dull_days + 1 : 0;
      longest = std::max(longest, dull_days);
      if (Grestaurantstarvar == star) add_open_goals(waits);
    }
    tell(star + 1, owner.tally, longest, waits);
    if (Grestaurantstarvar == star) return void(std::puts("  gives up"));
  }
}
}  // namespace

int main(int count, char** words) {
  testing::InitGoogleTest(&count, words);
  std::vector<std::string> seeds(words + 1, words + count);
  if (seeds.empty()) seeds = {"1"};
  constexpr std::pair<const char*, Cook::Skill> owners[] = {
      {"skilled", Cook::good}, {"ordinary", Cook::ordinary}, {"careless", Cook::careless}};
  for (const auto& [name, skill] : owners)
    for (const std::string& seed : seeds) {
      std::printf("The %s owner, seed %s\n", name, seed.c_str());
      Owner owner(skill, std::stoull(seed));
      plays_career(owner);
    }
}
