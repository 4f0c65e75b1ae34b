// The life of everything that waits in a prep station, be it food, a chore or a surprise: it slides in, waits, is
// opened at the counter while nothing else is, worked on, and leaves. A derived station adds its own work through the
// hooks.
#pragma once
#include <optional>
#include <ranges>
#include <span>
#include <string>
#include <vector>

#include "core/values/day.h"
#include "core/values/restaurant.h"
#include "engine/stage.h"
#include "stations/swing.h"
#include "stations/tables.h"
#include "stations/walk.h"

enum class By { touch, key };

// Lstatusvar. Who comes to the counter twice is preparing first, and finishing then; who comes once is finishing.
namespace Status {
constexpr double waiting = 0, preparing = 1, cooking = 2, finishing = 3, leaving = 4;
}

struct Station : Instance, Walk {
  static constexpr double furthest_x = 50;                        // no bar slides beyond
  static constexpr double settled_depth = -50, open_depth = -51;  // newcomers lie behind these

  Station(std::span<const Task> tasks, ItemTable items) : tasks(tasks), items(items) {}

  double Lstatusvar = Status::waiting;
  double Lwhichprepstationvar = GTapplyprepstvar;
  double Lalphaupvar = 1;  // opacity of the bar
  bool Loutofroomvar = false;

  bool is_open() const { return Lstatusvar == Status::preparing || Lstatusvar == Status::finishing; }
  const Task& task() const { return tasks[task_]; }
  bool has_more_tasks() const { return task_ + 1 < int(tasks.size()); }
  bool offers(const Item& item) const { return item.task == task_; }
  int on(int item) const { return on_[item]; }  // how many are on the dish
  int on(const Amount& some) const;
  bool locked(int item) const { return star_level() < items[item].star; }
  bool has_pages() const;                                 // whether its buttons need two
  const std::vector<int>& laid() const { return laid_; }  // all that has gone on in this task, in order

  // The one way in: buttons, letters, touches, swipes, the ticket and Enter all end here.
  void act(int item, By by);
  bool accepts(int item, By by) const { return is_open() && !done_ && takes(item, by); }
  using Instance::held;
  bool held(int item, By by) const;  // whether a finger or its key keeps it going

  const std::span<const Task> tasks;
  const ItemTable items;
  auto item_numbers() const { return std::views::iota(0, int(items.size())); }

  // Hooks.
  virtual int star_level() const { return 1; }
  virtual bool takes(int item, By by) const;  // whether an item may go on; asked by every button in every frame
  virtual void refused(int, By) {}            // it may not
  virtual void put(int item, By by);          // it goes on; the ticket ends the task
  virtual void answer(int item, By by);       // what is heard of it
  virtual Box area(int item) const { return items[item].touch; }
  virtual bool wants(const Touch&) const;              // whether something that can be done at the counter lies there
  virtual bool may_grab(int item) const;               // whether a finger may begin to draw it
  virtual void grabbed(int) {}                         // a finger has begun to draw it
  virtual void task_done() = 0;                        // judge it, and serve or cook
  virtual void lost() = 0;                             // it went away without having been opened
  virtual void entered() {}                            // after each change of status
  virtual const char* label(int) const { return ""; }  // written on an item's button
  virtual void draw_bar(Canvas&);
  virtual void draw_base(Canvas&);  // what the work stands on, and may lie under the orders that wait
  virtual void draw_work(Canvas&);
  virtual void draw_ticket(Canvas&) {}

  void created() override;
  void destroyed() override;
  void step() override;
  void alarm0() override;   // the patience has run out
  void alarm8() override;   // no newcomer any more
  void alarm9() override;   // the ticket was tapped
  void alarm10() override;  // the bar has drifted out of the room
  void outside_room() override;
  void pressed(const Touch&) override;
  void pressed_anywhere(const Touch&) override;
  void held_anywhere(const Touch&) override;
  void key_pressed(int key) override;
  void draw(Canvas&) override;

 protected:
  double patience = Gcustomerwaitvar;  // frames; 0: without end
  double slide_in = 23, rest_x = furthest_x, stride = 12;

  virtual void tapped();  // on the bar, or by the digit of its prep station
  virtual void open(int task);
  void take_place();
  void enter(double status);
  void walk_off();
  void end_task();
  struct Layer {
    int item;
    Sprite picture;
    Place place{};         // without one it takes the next slot of the task
    bool stacked = false;  // in such a slot
    Colour colour = white;
    double opacity = 1, turn = 0;
    Bounce bounce{};
    int wobble = 10;                   // steps until it lies still
    std::optional<Landing> landing{};  // where it comes to rest unlike the others of the task
    double angle() const { return wobble * (wobble % 2 ? -0.2 : 0.2); }
  };
  std::vector<Layer> layers;  // on the dish, from the bottom
  virtual void lay(Layer);    // a food may first change how it looks and where it lands

  void show(const Effect&, Point landed = {}) const;
  void draw_paper(Canvas&, Sprite paper, const std::string& title, const std::string& line) const;
  void draw_tap_hint(Canvas&, Point, double scale = 1) const;
  void draw_swipe_hint(Canvas&, Point, double angle = 0, double scale = 1) const;
  void draw_cloud(Canvas&) const;
  Swing Lbeacon2var{.value = 0.4, .pace = 0.05, .low = 0.1, .high = 1.4, .rising = false};
  bool just_opened() const { return opened_in_ == stage.frames(); }
  int task_ = -1;  // none yet

 private:
  bool covers(const Touch&) const;  // whether what lies there hides the bars of other orders
  bool wants_counter() const;
  void call();
  static void forget_calls();
  void follow_call();
  void use_up(int item);
  void sizzle() const;
  void smoke();
  void clear_counter() const;
  void draw_layer(Canvas&, const Layer&) const;

  std::vector<int> on_ = std::vector<int>(items.size());
  std::vector<int> laid_;
  Place landed_{};     // where the last layer did
  bool done_ = false;  // the task has been ended
  long opened_in_ = -1, clicked_in_ = -1;
  struct Call {  // to the counter, which is about to be free
    int frames_left = 0;
    std::vector<int> keys{};  // typed since
  } call_;
  struct Grip {  // a touch that is being drawn
    int item;
    Finger finger;
    Point from;
    bool drawn = false;  // far enough
  };
  std::vector<Grip> grips_;
  int smoke_cycle_ = 0;
  double cloud_ = 0;  // opacity
};

template <class Action>
void every_station(Action action) {
  stage.for_each([&](Instance& one) {
    if (auto* station = dynamic_cast<Station*>(&one)) action(*station);
  });
}

Station* open_station();            // null if the counter is free
const Station* bar_at(Point room);  // whose bar lies there; null if none does
