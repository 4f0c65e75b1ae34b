#pragma once
#include <string>

#include "chores/chore.h"

namespace texting {
enum { first_answer, second_answer };
constexpr double asks = 0, replies = 1, greets = 2, says_goodbye = 3;  // phase
}  // namespace texting

// The date greets, asks two questions and says good-bye. Each right answer counts for the evening.
struct W_DATE_barO : Surprise {
  W_DATE_barO();

  double Lquestioncountvar = -1;
  double phase = texting::greets;
  double Ltheanswervar = 0;
  const std::string& message() const;  // of the date

  void alarm2() override;  // the date writes again
  void key_pressed(int key) override;
  bool takes(int item, By by) const override;
  void put(int item, By by) override;
  const char* label(int item) const override;
  void draw_base(Canvas&) override;

 protected:
  void open(int task) override;

 private:
  void count_answer();
  const std::string* remark_ = nullptr;  // about the meal, as the date has written it
};

bool misses_favourite_food();  // the date does, on the menu of today: day/guests.cpp
