// Crowdfunding: five projects, one after the other. Two days after each offer the pledge is settled.
#include "core/values/equipment.h"
#include "core/values/records.h"
#include "mail/evening.h"
#include "mail/offers.h"

using namespace funding;

namespace {
struct Project {
  double &reward, won;  // the value that says so
  int chances;          // a small pledge has one of them
  double patience = 0;  // more frames that a customer waits
};
// clang-format off
const Project projects[] = {
    {Gdisposalstarvar, 3, 7},
    {Gdishesstarvar, 3, 6},
    {GEQstatuevar, 1, 8, 120},
    {progress::inspector_is_lenient, 1, 3},
    {Gtrashstarvar, 3, 7},
};

constexpr int none = 0, whatever_is_left = 0;
struct Step {
  int star, day, project;
};
constexpr Step offers[] = {
    {2, 16, 1},
    {3,  6, 2},
    {3, 10, 3},
    {3, 15, 4},
    {4,  3, 5},
    {4,  8, whatever_is_left},
    {4, 16, whatever_is_left},
    {5,  3, whatever_is_left},
    {5,  8, whatever_is_left},
};
// clang-format on

int first_left() {
  const auto* left = std::ranges::find_if(projects, [](const Project& one) { return one.reward != one.won; });
  return left == std::end(projects) ? none : int(left - projects) + 1;
}

int offer(int number) {
  if (pledge == small || pledge == large) return 0;  // that one will be settled first
  if (number == whatever_is_left) number = first_left();
  if (number == none) return std::exchange(progress::funded_everything, 1) == 0 ? mail::everything_funded : 0;
  project = number;
  pledge = is_offered;
  return mail::project(number);
}

int settle() {
  const double made = std::exchange(pledge, no_offer);
  if (made != small && made != large) return 0;
  const int number = within(project, 1, 5);
  const Project& one = projects[number - 1];
  if (made == small && !one_in(one.chances)) {
    attached::refund += offers_in(mail::project(number))[0].price;
    return mail::project_fails;
  }
  one.reward = one.won;
  Gcustomerwaitvar += one.patience;
  return mail::project_succeeds;
}
}  // namespace

void settle_pledges() {
  int news = 0;
  for (const Step& step : offers) {
    if (is_day(step.star, step.day)) news = offer(step.project);
    if (is_day(step.star, step.day + 2)) news = settle();
  }
  if (news != 0) send_mail(news);
}
