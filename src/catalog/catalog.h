// What the pages of the management room lay out like cards: foods, the slots of the active menu, boosters and
// detractors. Each is asked for once its page is chosen, and leaves with it by itself.
#pragma once

void deal_foods();  // of the page and its tab, in place of those that lie there
void clear_foods();
bool foods_are_coming();  // more of them
bool foods_lie_there();
void turn_foods_over();  // to the other half of more than twenty

void deal_menu_slots();

void deal_food_properties();  // beside the card of a food

void deal_buzz_effects();  // of the coming day
void clear_buzz_effects();
