// The gambler, who bets on how a day will go.
#include <vector>

#include "core/foods.h"
#include "core/values/buzz.h"
#include "core/values/day.h"
#include "core/values/records.h"
#include "mail/evening.h"

using namespace gambler;

namespace {
double combo() { return today::best_combo; }
// One missed chore makes the result 0, which is never more than the 29 asked for.
double combo_without_missed_chore() { return GTBDbadchoresvar == 0 ? today::best_combo : 0; }
double perfect_orders() { return today::perfect_orders; }
// True counts as 1, and so beats the 0 in the table.
double is_without_bad_order() { return today::bad_orders == 0; }
double tips() { return today::tips; }
// Counts money that is still being added, but no tips. With 1200 in hand, 100 on its way, 700 in
// the morning and 50 in tips it is 550, which wins against 500.
double income() { return Gmoneyvar + GTmoneyaddvar - today::opening_balance - today::tips; }

struct Bet {
  double (*result)();
  // The result must be above this: 19 asks for a combo of 20.
  double more_than;
  std::vector<int> foods{};  // that must be on the menu, or it is called off
  int items = 0;             // the same for their number
};
using namespace food;
// The place in this table is the number in mail::bet() and GEMcrazydaveex(), so a new bet belongs
// at the end.
const Bet bets[] = {
    {combo, 14},
    {combo, 19, {salad, ice_cream}},
    {is_without_bad_order, 0},
    {combo, 19, {soup}},
    {combo, 19, {sopapillas, fried_chicken, fries}},
    {combo, 19, {salad, soda}},
    {combo, 21},
    {income, 500},
    {combo, 19, {beer}},
    {combo, 19, {baked_potato, pizza}},
    {perfect_orders, 49},
    {combo, 19, {}, 6},
    {combo, 24, {burger, pasta}},
    {combo_without_missed_chore, 29},
    {tips, 99},
    {combo, 29, {steak, chicken_breast}},
    {combo, 39},
    {combo, 24, {pasta, lasagna}},
    {tips, 124},
    {is_without_bad_order, 0, {nachos, lasagna, soup}},
    {combo, 49},
};
constexpr int last_bet = std::size(bets) - 1;

bool is_called_off(const Bet& bet) {
  const auto is_missing = [](int number) { return find_food(number)->ownership != 1; };
  return std::ranges::any_of(bet.foods, is_missing) || GAMactivemenuitemsvar < bet.items;
}

void settle(double& state, const Bet& bet) {
  const bool called_off = is_called_off(bet), won = !called_off && bet.result() > bet.more_than;
  // A bet that is called off is closed as lost, though it pays 300.
  state = won ? is_won : is_lost;
  payout = called_off ? 300 : won ? 600 : 0;
  send_mail(called_off ? mail::bet_called_off : won ? mail::bet_won : mail::bet_lost);
}

// At five stars he starts from the beginning, but never again with his first bet.
void offer_next() {
  // 0 leads to 1, 7 to 8, and the last bet, 20, back to 1.
  last_offer = last_offer >= 1 && last_offer < last_bet ? int(last_offer) + 1 : 1;
  GEMcrazydaveex(int(last_offer)) = is_offered;
  send_mail(mail::bet(int(last_offer)));
}
}  // namespace

void settle_bets() {
  for (int number = 0; number <= last_bet; ++number) {
    double& state = GEMcrazydaveex(number);
    // An offer that nobody accepted lapses after one evening. The new offer has to come after this
    // loop, or it would lapse at once.
    if (state == is_offered) state = not_offered;
    if (state == is_accepted) settle(state, bets[number]);
  }
  const bool is_even = std::fmod(GDdaystarvar, 2) == 0;
  if (Grestaurantstarvar >= 5 && is_even) offer_next();
}
