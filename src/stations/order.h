// A customer who has ordered food. The tables of the dish say what the order wants, earns and leaves behind.
#pragma once
#include <string>

#include "stations/station.h"
#include "stations/tally.h"

struct Food;

void show_tip();  // GTtipdisplayvar, at the foot of the screen

struct Order : Station {
  explicit Order(const Dish& dish);

  double Lrecipevar = 1;
  double Lmypricevar = 0;
  double Lstrikecountvar = 0;  // mistakes
  double Lcookingvar = 0;      // ticks on the order bar
  double Lhandrotatevar = 0;   // the hand that turns with them
  double LTnumberservedvar = Gnumberservedvar;
  double Lmaleorfemalevar = GTmaleorfemalevar;  // voices
  Sprite LcustomerimageS = Gcustomerimagevar;
  bool Llovepointsvar = false;  // the order of a date
  bool Lstarpointsvar = false;  // the order of a very important person

  const Dish& dish;
  const Food& food;
  const Recipe* recipe() const { return dish.recipe(Lrecipevar); }  // null: nothing is wanted
  bool is_done() const { return Lcookingvar >= 9 && Lcookingvar < 35; }
  int star_level() const override;

  // Hooks.
  struct Ticket {
    std::string title, line;
  };
  virtual Ticket texts() const;
  virtual Colour smoke_colour() const;
  virtual int wanted(int item) const { return recipe() ? recipe()->wants.count(item) : 0; }
  virtual int judge() const;   // mistakes of the finished dish
  virtual void book(Verdict);  // money, tips and all that remembers an order

  // Alarms 2 and 4 to 7 are free for what a food does by itself; the others belong to all orders and stations.
  void created() override;
  void step() override;
  void alarm1() override;   // a tick of the cooking
  void alarm3() override;   // another heart
  void alarm11() override;  // served
  void key_pressed(int key) override;
  void draw(Canvas&) override;
  void draw_bar(Canvas&) override;
  void draw_ticket(Canvas&) override;

 protected:
  void task_done() override;
  void lost() override;
  void tapped() override;
  void open(int task) override;
  Swing Lbeaconvar{.pace = 0.05, .low = 0.1, .high = 1.4};

 private:
  struct Puff {
    double x, opacity, drift, fade;
  };
  bool needs_first_task() const;
  void cook();
  void conclude(Verdict, Point badge);
  int cooking_mistakes() const { return is_done() ? 0 : dish.cooking.penalty; }
  void tip();
  void turn_page(int key);
  void draw_cooking(Canvas&, Point bar) const;

  Swing LTbarbobvariablevar{.value = 0.55, .pace = 0.05, .low = -0.5, .high = 0.5, .rising = false};
  double LTbarbobaddvar = 0;
  int page_by_key_ = 1;
  Puff puffs_[3] = {{0, 1, 2, 0.04}, {80, 0.6, 3, 0.025}, {160, 0.3, 4, 0.05}};
};
