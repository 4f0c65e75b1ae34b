// How the orders of an Extra Event come, and when they end. Each family has its own way, in a file of its own.
#pragma once
#include <memory>
#include <string>

class Canvas;
struct thespecialeventdayO;

struct EventScript {
  static std::unique_ptr<EventScript> party(thespecialeventdayO&);
  static std::unique_ptr<EventScript> challenge(thespecialeventdayO&);
  static std::unique_ptr<EventScript> festival(thespecialeventdayO&);

  explicit EventScript(thespecialeventdayO& day) : day(day) {}
  virtual ~EventScript() = default;

  virtual double bring_order() = 0;         // returns the frames until the next one
  virtual bool is_over() const = 0;         // asked every second
  virtual void pass_second() {}             // as long as it isn't
  virtual int orders() const = 0;           // that it takes to win
  virtual void draw(Canvas&) const = 0;     // how the player stands
  virtual std::string to_come() const = 0;  // the same in a word, while an order is open

  thespecialeventdayO& day;
  int hold = 30, retry = 10;  // frames: after an order, and while another is held
};
