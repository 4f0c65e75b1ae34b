/*
 * Pours beer by finger and by key for a given number of frames, hands it over with the ticket and
 * checks the verdict at both edges of each range, then checks what a finger does that slides off
 * the tap.
 */
#include "foods/beer.h"

#include <gtest/gtest.h>

#include "engine/sound.h"
#include "kitchen.h"

namespace {
const Point tap{520, 60};

// The press and the release count as one frame each: 40 frames are the press, 38 frames of holding
// and the release.
void pours(Kitchen& play, int frames, bool by_key) {
  by_key ? play.holds(Key::down) : play.presses(tap);
  play.frames(frames - 2);
  by_key ? play.lets_go(Key::down) : play.releases();
}
}  // namespace

TEST(Beer, IsBestWhenFullButNotOver) {
  struct Case {
    int frames;
    Verdict verdict;
  };
  for (const auto& [frames, verdict] : {Case{19, Verdict::bad},
                                        {20, Verdict::average},
                                        {39, Verdict::average},
                                        {40, Verdict::perfect},
                                        {44, Verdict::perfect},
                                        {45, Verdict::average},
                                        {100, Verdict::average}}) {
    for (bool by_key : {false, true}) {
      Kitchen play;
      play.opens(play.arrives<BEER_barO>());
      pours(play, frames, by_key);
      play.taps_ticket();
      EXPECT_EQ(play.verdict(), verdict) << frames << " frames";
    }
  }
}

TEST(Beer, PoursOnlyWhileTheFingerIsOnTheTap) {
  Kitchen play;
  auto& order = play.arrives<BEER_barO>();
  play.types_row_of(order);  // the tap and the ticket work without a panel
  play.presses(tap);
  play.frames(9);
  play.drags({700, 60});
  play.frames(10);
  // The press and nine frames make ten frames of pouring at 2 each. The ten frames beside the tap
  // add nothing.
  EXPECT_EQ(order.LfillbeerCKvar, 20);
  play.drags(tap);
  play.frames(200);
  EXPECT_EQ(order.LfillbeerCKvar, 120) << "more than running over doesn't fit";
  play.releases();
  play.taps_ticket();
  EXPECT_EQ(play.verdict(), Verdict::average);
}
