// What the pages "Buy Foods" and "Upgrades" share: two tabs of foods, and the card of the food that was chosen.
#pragma once

#include "core/foods.h"
#include "menu/views.h"

void find_owned_foods();  // every food that was ever bought is owned

bool card_is_open(const themainmenuO&);

bool standard_is_shown(const themainmenuO&);
bool specialty_is_shown(const themainmenuO&);
void show_standard(themainmenuO&);
void show_specialty(themainmenuO&);
void leave_shop(themainmenuO&);

void put_card_away(themainmenuO&);  // the next one opens in the same view, ...
void close_card(themainmenuO&);     // ... or with its text
void show_text(themainmenuO&);
void show_levels(themainmenuO&);

namespace shop {
// clang-format off
inline constexpr Control
    back{.area = plate(1), .act = leave_shop, .is_there = no_card, .label = "< Back to Main", .is_back = true},
    standard_foods{.area = plate(2), .act = show_standard, .is_there = no_card, .label = "Standard Foods", .leads_nowhere = standard_is_shown},
    specialty_foods{.area = plate(3), .act = show_specialty, .is_there = no_card, .label = "Specialty Foods", .leads_nowhere = specialty_is_shown},
    back_to_foods{.area = {-110, 57, 302, 102}, .act = close_card, .is_there = card_is_open, .label = "< Back to Foods", .is_back = true},
    text_of_card{.area = {937, 2, 967, 32}, .act = show_text, .is_there = card_is_open},
    levels_of_card{.area = {977, 2, 1007, 32}, .act = show_levels, .is_there = card_is_open};
// clang-format on
}  // namespace shop

struct Card {
  const Food& food;
  Sprite badge{};        // over the picture
  double next_star = 0;  // opacity of the one that can be bought
  std::string price;
  const char* text;
  const char* Level::*brings;
};
void draw_card(Canvas&, const Card&);
