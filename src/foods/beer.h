#pragma once
#include "stations/order.h"

namespace beer {
enum { tap };
}

// Held at the tap the mug fills up, and runs over if nobody lets go.
struct BEER_barO : Order {
  BEER_barO();

  double LfillbeerCKvar = 0;  // 2 a frame; full from 80 on, over the rim from 90
  bool is_heard = false;      // the stream

  void step() override;
  void entered() override;
  int judge() const override;
  void key_pressed(int key) override;
  void draw_work(Canvas&) override;
  void draw_ticket(Canvas&) override;

 private:
  struct Drop {
    double y, scale, fall, again;  // where it starts, how fast it falls and where it starts again
    double opacity;
    double offset = 0, angle = random(360);
    int picture = 0;
  };
  struct Bubble {
    double opacity, x = random(40), rise = 0;
  };
  void pour(By by);
  void sound(bool pouring);

  double stream_hidden_ = 1.25;  // how far
  double pictures_[8] = {};      // opacity of the mug's pictures by how full it is; 0 is empty
  // each fades within three frames: in turn, so that the stream never breaks off
  Drop stream_[7] = {{252, 0.75, 30, 0, 1},  {260, 0.8, 35, 10, 0.6},  {272, 0.82, 32, 20, 0.2},
                     {280, 0.84, 40, 30, 1}, {292, 0.86, 38, 40, 0.6}, {300, 0.9, 36, 50, 0.2},
                     {312, 1, 37, 60, 1}};
  Bubble bubbles_[3] = {{1}, {0.5}, {0.2}};
};
