/*
 * Deals one card at each alarm and calls end after the last; a no_card uses up a turn but no
 * place.
 */
#include "catalog/dealer.h"

#include <utility>

void Dealer::deal(std::vector<double> cards, int every_frames) {
  cards_ = std::move(cards);
  every_frames_ = every_frames;
  alarm[0] = every_frames;
}

void Dealer::step() {
  if (!is_wanted()) destroy();
}

void Dealer::alarm0() {
  const double card = cards_[next_++];
  if (card != no_card) lay(card, position() + place_of(laid_++));
  if (next_ == cards_.size()) end();
  else alarm[0] = every_frames_;
}
