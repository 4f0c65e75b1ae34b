// Who walks into the restaurant without an order.
#include <gtest/gtest.h>

#include "core/rooms.h"
#include "core/values/day.h"
#include "core/values/equipment.h"
#include "day/theworkdayO.h"
#include "day/visitors.h"
#include "play.h"

namespace {

TEST(Visitors, TheInspectorMakesChoresUrgentWhileHeIsThere) {
  for (bool certificate : {false, true}) {
    Play play;
    play.enter(restaurantR);
    GEQedcertifyvar = certificate;
    Gchoreswaitvar = 240;
    auto& day = create<theworkdayO>();
    // Three in the afternoon; 2 stands for pm.
    GDhourvar = 3, GDampmvar = 2;
    const auto& inspector = create<INS_theinspectorO>();
    // A second inspector gives way to the first, so the wait for chores is shortened only once.
    create<INS_theinspectorO>();
    EXPECT_EQ(count<INS_theinspectorO>(), 1);
    // From 240 the wait falls to 60, or just to 200 with the certificate.
    EXPECT_EQ(Gchoreswaitvar, certificate ? 200 : 60);
    EXPECT_EQ(day.LTinspecttagvar, 1);
    // He has stopped walking by the 13th frame, and the 800 frames after that don't move him.
    play.frames(13);
    EXPECT_EQ(inspector.Lwalkinginvar, 126);
    play.frames(800);
    EXPECT_EQ(inspector.Lwalkinginvar, 126);
    if (certificate) GDhourvar = 10;  // closing time sends him off earlier
    // Once he has gone, both the wait and the tag must be back at their old values.
    play.until([&] { return count<INS_theinspectorO>() == 0; }, certificate ? 103 : 190);
    EXPECT_EQ(Gchoreswaitvar, 240);
    EXPECT_EQ(day.LTinspecttagvar, 0);
  }
}

TEST(Visitors, TheRobberRunsThrough) {
  Play play;
  play.enter(restaurantR);
  create("ROB_therobberO");
  // He is still there after 67 frames and gone after the 68th.
  play.frames(67);
  EXPECT_EQ(count("ROB_therobberO"), 1);
  play.frames(1);
  EXPECT_EQ(count("ROB_therobberO"), 0);
}

}  // namespace
