// What comes into a prep station although nobody has ordered it: chores, which must be done, and surprises, which may
// be. Like a food each is a page of tables, and only its work area has code of its own.
#pragma once
#include "stations/station.h"

struct Duty {
  const char* title;  // of the ticket
  const char* line;
  std::span<const Task> tasks;
  ItemTable items;
  Sprite bars[3];           // by level
  double* level = nullptr;  // 1 to 3
  double patience = 0;      // frames; 0: as long as chores wait today
  Sound arrives = choretoneSND, opens{};
  double* count = nullptr;  // of today, one more each time it is done
};

struct Chore : Station {
  explicit Chore(const Duty&);

  const Duty& duty;
  const int level;  // as it was at the arrival

  void created() override;
  void alarm11() override { end_task(); }
  void key_pressed(int key) override;
  bool takes(int item, By by) const override { return item != ticket && Station::takes(item, by); }
  void draw_ticket(Canvas&) override;

 protected:
  virtual const char* line() const { return duty.line; }
  virtual Sprite paper() const = 0;
  virtual void book() {}  // it is done
  void open(int task) override;
  void task_done() override;
  void finish() { alarm[11] = task().linger; }
};

// A chore leaves bad buzz behind when nobody does it. Some end with the sanitizer.
struct Cleaning : Chore {
  using Chore::Chore;

  double LTpumpYvar = 0, LTpumpalphavar = 0;

  void step() override;
  void put(int item, By by) override;
  void draw_work(Canvas&) override;

 protected:
  Sprite paper() const override { return workcheckbackS; }
  void book() override;
  void lost() override;
};
constexpr Picture cleaning_card{INSTchoreboxS, {1015, 258}};
constexpr Item sanitize_after(int item, Amount step) {
  return {.is = item,
          .button = {1, IGPsanitizehandsS, 974, 488},
          .key = 'S',
          .clicks = false,
          .after = step,
          .effect = {.sound = SsanitizeSND}};
}

// A surprise has large pictures, and shows them on fresh memory where the options say so.
struct Surprise : Chore {
  using Chore::Chore;

  void created() override;
  void destroyed() override;

 protected:
  Sprite paper() const override { return robbercheckbackS; }
  void lost() override {}
};
