// Lays pictures out over a page of the management room, one after the other like cards, and leaves after the last.
#pragma once

#include <vector>

#include "engine/stage.h"

class Dealer : public Instance {
 public:
  void step() override;
  void alarm0() override;

 protected:
  static constexpr double no_card = -1;  // takes its time all the same

  void deal(std::vector<double> cards, int every_frames = 1);

  virtual bool is_wanted() const = 0;          // its page or food card is still open
  virtual Point place_of(int card) const = 0;  // relative to the dealer; the first is 0
  virtual void lay(double card, Point place) = 0;
  virtual void end() { destroy(); }  // the last card lies

 private:
  std::vector<double> cards_;
  std::size_t next_ = 0;
  int laid_ = 0;
  int every_frames_ = 1;
};

// Rows of equal cells.
constexpr Point cell(int number, int in_a_row, double apart) {
  return {apart * (number % in_a_row), apart * (number / in_a_row)};
}
