/*
 * Checks the rules by which the stage runs its instances: when alarms ring, who hears a press or a
 * key and in which order, and what becomes of the destroyed, the paused and the persistent.
 * Stagecraft enters a bare room, and its Actors log their events and run what a test has put under
 * the event's name. Play moves time on by whole frames, while stage.frame plays one frame with
 * exactly the presses and keys it is given. The last tests try rounding, random picks and the
 * breaking and fitting of text.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <map>

#include "engine/canvas.h"
#include "play.h"

namespace {

const Room hall{.name = "hall", .views = {{0, 54}}};

// Does whatever a test wants in any of its events, and notes what happened to it.
struct Actor : Instance {
  // Keyed by the names that the events below pass to does(). An event without an entry is only
  // logged.
  std::map<std::string, std::function<void(Actor&)>> acts;
  std::vector<std::string> log;
  void does(const std::string& what) {
    // Noted before the handler runs, so what the handler sets off stands after it in the log.
    log.push_back(what);
    if (const auto found = acts.find(what); found != acts.end()) {
      const auto act = found->second;  // it may forget itself
      act(*this);
    }
  }
  void destroyed() override { does("destroyed"); }
  void outside_room() override { does("outside"); }
  void step() override { does("step"); }
  void overlap() override { does("overlap"); }
  void alarm0() override { does("alarm0"); }
  void alarm1() override { does("alarm1"); }
  void alarm7() override { does("alarm7"); }
  void pressed(const Touch&) override { does("pressed"); }
  void held(const Touch&) override { does("held"); }
  void released(const Touch&) override { does("released"); }
  void pressed_anywhere(const Touch&) override { does("pressed anywhere"); }
  void released_anywhere(const Touch&) override { does("released anywhere"); }
  void key_pressed(int) override { does("key"); }
  void told() { does("told"); }
  int times(const std::string& what) const { return int(std::ranges::count(log, what)); }
};
// Adds nothing but a type of its own, to tell a kind from the kinds derived from it.
struct Understudy : Actor {};

struct Stagecraft : testing::Test {
  Play play;
  Stagecraft() { play.enter(hall); }
  Actor& actor(Point place = {300, 300}) {
    auto& one = create<Actor>(place.x, place.y);
    // The sprite gives it a shape that a finger can hit. An Actor without one gets no "pressed",
    // only what is heard anywhere.
    one.sprite = F_BUGR_meatS;
    return one;
  }
};

TEST_F(Stagecraft, AnAlarmFiresAfterExactlyItsFramesWhereverItWasSet) {
  for (const std::string phase : {"step", "overlap", "alarm1", "pressed", "key"})
    for (const double frames : {1.0, 2.0, 2.5, 30.0}) {
      auto& one = actor();
      long set = 0, rang = 0;
      one.acts[phase] = [&](Actor& self) {
        // Only the first call sets the alarm, as steps and overlaps come in every frame and would
        // keep putting it off.
        if (!set) self.alarm[0] = frames, set = stage.frames();
      };
      one.acts["alarm0"] = [&](Actor&) { rang = stage.frames(); };
      // Makes "alarm1" happen once; the tap and the key below do the same for their phases. The 40
      // frames outlast the longest alarm of 30.
      one.alarm[1] = 1;
      play.taps(room_to_grid(one.position()));
      play.types('K');
      play.frames(40);
      // A part of a frame counts as a whole one: 2.5 rings after 3.
      EXPECT_EQ(rang - set, std::ceil(frames)) << phase << " " << frames;
      EXPECT_EQ(one.times("alarm0"), 1);
      // Its handlers hold references to set and rang, which end with this turn of the loop, so it
      // mustn't act any longer.
      one.destroy();
    }
}

TEST_F(Stagecraft, AlarmsOfOneFrameRunInTheOrderOfTheirNumbersAndCanSwitchEachOtherOff) {
  auto& one = actor();
  one.alarm[7] = one.alarm[0] = one.alarm[1] = 3;
  // All three are due in the same frame, and alarm 7 is switched off after that frame has begun
  // but before its turn comes.
  one.acts["alarm0"] = [](Actor& self) { self.alarm[7] = 0; };
  play.frames(5);
  std::erase_if(one.log, [](auto& what) { return !what.starts_with("alarm"); });
  EXPECT_EQ(one.log, (std::vector<std::string>{"alarm0", "alarm1"}));
}

TEST_F(Stagecraft, NewcomersAppearAtOnceAndActFromTheNextFrameOn) {
  auto& parent = actor();
  Actor* child = nullptr;
  parent.acts["step"] = [&](Actor& self) {
    if (child) return;
    child = &create<Actor>();
    EXPECT_EQ(count<Actor>(), 2);
    self.acts.clear();
  };
  play.frames();
  // Not even a step is logged in the frame of its creation, though it was counted at once.
  EXPECT_TRUE(child->log.empty());
  play.frames();
  EXPECT_EQ(child->times("step"), 1);
}

TEST_F(Stagecraft, TheDestroyedIsGoneForAllWhileLoopsAndItsOwnHandlerGoOn) {
  auto &first = actor(), &second = actor(), &third = actor();
  first.acts["told"] = [&](Actor& self) {
    // The second is destroyed before the loop gets to it, so it is never told, while the third
    // still is.
    second.destroy();
    self.destroy();
    // Destroying twice is allowed, and "destroyed" is logged once.
    self.destroy();
    EXPECT_EQ(count<Actor>(), 1);
    create<Actor>();
    self.does("went on");
  };
  every<Actor>(&Actor::told);
  EXPECT_EQ(first.log, (std::vector<std::string>{"told", "destroyed", "went on"}));
  EXPECT_EQ(second.times("told"), 0);
  EXPECT_EQ(third.times("told"), 1);
  play.frames();
  // The third and the newcomer are left.
  EXPECT_EQ(stage.instances().size(), 2u);
}

TEST_F(Stagecraft, WordsReachExactlyTheNamedKind) {
  auto& one = actor();
  auto& other = create<Understudy>();
  // An Understudy is an Actor for C++, but every<Actor> passes over derived types.
  every<Actor>(&Actor::told);
  EXPECT_EQ(one.times("told"), 1);
  EXPECT_EQ(other.times("told"), 0);
}

TEST_F(Stagecraft, NobodyHearsThePressThatMadeOrWokeHim) {
  auto& one = actor();
  Actor *made = nullptr, *woken = &actor();
  // Puts the second actor to sleep until the press wakes it.
  stage.pause_all_but(one);
  one.acts["pressed"] = [&](Actor& self) {
    self.acts.clear();
    // Lies right under the finger, so nothing but its late arrival keeps the press from it.
    made = &create<Actor>(300, 300);
    made->sprite = F_BUGR_meatS;
    stage.resume_all();
  };
  play.taps(room_to_grid({300, 300}));
  for (auto* late : {made, woken}) {
    EXPECT_EQ(late->times("pressed") + late->times("pressed anywhere"), 0);
  }
  play.taps(room_to_grid({300, 300}));
  EXPECT_EQ(made->times("pressed"), 1);
  EXPECT_EQ(woken->times("pressed anywhere"), 1);
}

TEST_F(Stagecraft, EveryPressCountsOnceAndThoseOnShapesComeFirst) {
  auto &listener = actor({900, 300}), &touched = actor();
  std::string order;
  listener.acts["pressed anywhere"] = [&](Actor&) { order += "anywhere "; };
  touched.acts["pressed"] = [&](Actor&) { order += "shape "; };
  const Point here = room_to_grid(touched.position());
  // A finger that goes down, up and down again within one frame. Both presses must reach the shape
  // and the listener, each press in full before the next.
  stage.frame({.presses = {{Stage::Press::down, Finger::left, here},
                           {Stage::Press::up, Finger::left, here},
                           {Stage::Press::down, Finger::left, here}}});
  EXPECT_EQ(order, "shape anywhere shape anywhere ");
  EXPECT_EQ(touched.times("released"), 1);
  play.frames(3);
  EXPECT_EQ(touched.times("pressed"), 2);
  EXPECT_EQ(touched.times("held"), 4);  // once a frame, from that of the press on
  stage.frame({.presses = {{Stage::Press::up, Finger::left, here}}});
  EXPECT_EQ(touched.times("released"), 2);
  EXPECT_FALSE(stage.finger_down());
}

TEST_F(Stagecraft, AFingerStaysWhereItWasWhileTheNextComesDownElsewhere) {
  auto &first = actor({300, 300}), &second = actor({800, 300});
  const Point here = room_to_grid(first.position()), there = room_to_grid(second.position());
  play.presses(here);
  stage.frame({.presses = {{Stage::Press::up, Finger::left, here}, {Stage::Press::down, Finger::left, there}}});
  // In the frame of the change the finger still counts where it was: the first is held in the
  // frame of its press and in this one, the second only from the next frame on.
  EXPECT_EQ(first.times("held"), 2);
  EXPECT_EQ(second.times("held"), 0);
  play.frames();
  EXPECT_EQ(second.times("held"), 1);
}

TEST_F(Stagecraft, TheSecondHalfOfADoubleTapIsNotHeardAfterAChange) {
  auto& one = actor();
  // The second point is about 36 away from the tap and is still taken for its second half; the
  // third is 60 away and is heard.
  const Point here = room_to_grid(one.position()), beside = here + Point{30, 20}, elsewhere = here + Point{60, 0};
  play.presses(here);
  stage.ignore_second_tap();
  play.releases();
  play.frames(3);
  play.taps(beside);
  play.types('K');
  EXPECT_EQ(one.times("released"), 0) << "nor is the finger that made the change";
  EXPECT_EQ(one.times("pressed anywhere"), 1);
  EXPECT_EQ(one.times("key"), 1) << "it isn't the key that made the change";
  play.taps(elsewhere);
  EXPECT_EQ(one.times("pressed anywhere"), 2);
  play.taps(here);
  EXPECT_EQ(one.times("pressed anywhere"), 2) << "too early, whatever was tapped in between";
  play.frames(11);
  play.taps(here);
  EXPECT_EQ(one.times("pressed anywhere"), 3);

  // After a change made by a key, only that key is ignored for a while. L and a tap are heard at
  // once, and K again after the 17 frames.
  play.types('K');
  stage.ignore_second_tap();
  play.types('K');
  play.types('L');
  play.taps(here);
  EXPECT_EQ(one.times("key"), 3);
  EXPECT_EQ(one.times("pressed anywhere"), 4);
  play.frames(17);
  play.types('K');
  EXPECT_EQ(one.times("key"), 4);

  // With a number of frames given, taps at any place and all keys are ignored. Both counts stay at
  // 4, which makes the 8 below.
  stage.ignore_second_tap(5);
  play.taps(elsewhere);
  play.types('L');
  EXPECT_EQ(one.times("pressed anywhere") + one.times("key"), 8) << "in haste nothing is heard";
  play.frames();
  play.taps(elsewhere);
  EXPECT_EQ(one.times("pressed anywhere"), 5);
}

TEST_F(Stagecraft, KeysOfOneFrameAllCountAndHeldOnesDoNotRepeat) {
  auto& one = actor();
  stage.frame({.keys = {{'K'}, {'M'}}});
  // The key was never let go, so this is a repeat and the count stays at 2.
  stage.frame({.keys = {{'K'}}});
  EXPECT_EQ(one.times("key"), 2);
  EXPECT_TRUE(stage.key_held('K'));
  // Up and down within one frame is a new press, though the key is down before and after it.
  stage.frame({.keys = {{'K', false}, {'K'}}});  // a fast finger, or a slow frame
  EXPECT_EQ(one.times("key"), 3);
  EXPECT_TRUE(stage.key_held('K'));
}

TEST_F(Stagecraft, PauseLosesNoFrame) {
  auto &sleeper = actor(), &waker = actor({900, 300});
  sleeper.alarm[0] = 10;
  play.frames(4);
  stage.pause_all_but(waker);
  play.frames(100);
  // The paused aren't counted among the instances.
  EXPECT_EQ(count<Actor>(), 1);
  stage.resume_all();
  // 4 frames before the pause and 5 after it make 9, so the alarm of 10 is still one frame away.
  play.frames(5);
  EXPECT_EQ(sleeper.times("alarm0"), 0);
  play.frames();
  EXPECT_EQ(sleeper.times("alarm0"), 1);
}

TEST_F(Stagecraft, BarsSlideIntoTheirPlaces) {
  // Friction comes off before each move. From 23 that gives 22 + 21 + ... + 1 = 253, and -200 +
  // 253 = 53. From 19.5 it gives 18.5 + ... + 0.5 = 180.5, so the bar rests at -19.5, which
  // nearest() rounds to the even -20.
  struct {
    double speed, from, rest;
  } cases[] = {{23, -200, 53}, {19.5, -200, -20}};  // stations stop an order's bar at 50
  for (auto [speed, from, rest] : cases) {
    auto& bar = actor({from, 300});
    bar.move(Direction::right, speed);
    bar.friction = 1;
    play.frames(60);
    EXPECT_EQ(nearest(bar.x), rest);
    EXPECT_EQ(bar.speed, 0);
    EXPECT_EQ(bar.y, 300);
  }
}

TEST_F(Stagecraft, ADriftFallsFasterAndFasterUntilTheWholeShapeIsOutside) {
  auto& bar = actor({50, 300});
  bar.sprite = BARcorndog_CDOG_S;
  bar.gravity = 0.005;
  bar.gravity_direction = Direction::left;
  play.frames(100);
  // The speed grows before each move, so the way is 0.005 * (1 + 2 + ... + 100) = 25.25 and the
  // bar is at 24.75.
  EXPECT_NEAR(bar.x, 50 - 0.005 * 100 * 101 / 2, 0.001);
  EXPECT_EQ(bar.times("outside"), 0);
  ASSERT_TRUE(play.until([&] { return bar.times("outside") > 0; }));
  // The event waits until the right edge has left the room too, not just the bar's position.
  EXPECT_LT(bar.shape().right, 0);
}

TEST_F(Stagecraft, RoomsChangeAtTheEndOfAFrameAndOnlyThePersistentStay) {
  auto &leaver = actor(), &stayer = actor();
  stayer.persistent = true;
  // The stage hands out the address of the room that it is in, so the room has to outlive this
  // test.
  static const Room next{.name = "next", .views = {{180, 78}, {128, 54}}};
  leaver.acts["step"] = [&](Actor&) {
    go_to(next);
    // go_to only notes the wish; the handler that calls it still runs in the old room.
    EXPECT_EQ(stage.room(), &hall);
  };
  play.frames();
  EXPECT_EQ(stage.room(), &next);
  EXPECT_EQ(oldest<Actor>(), &stayer);
  EXPECT_EQ(count<Actor>(), 1);
  stage.show_view(1);
  EXPECT_EQ(stage.view_origin(), (Point{128, 54}));
}

TEST(Numbers, RoundToTheEvenNeighbourAndReadAsText) {
  for (auto [value, whole] : {std::pair{0.5, 0.0}, {1.5, 2}, {2.5, 2}, {7.5, 8}, {-0.5, 0}, {2.51, 3}})
    EXPECT_EQ(nearest(value), whole) << value;
  // Whole numbers are written without decimals, others with two, and a negative zero loses its
  // sign.
  for (auto [value, text] :
       {std::pair{3.0, "3"}, {3.5, "3.50"}, {-150, "-150"}, {0.005, "0.01"}, {-0.0, "0"}, {1e6, "1000000"}})
    EXPECT_EQ(text_of(value), text);
}

TEST(Numbers, APickHasItsEndsHalfAsLikelyAsTheRest) {
  seed_random(5);
  std::array<int, 4> drawn{};
  for (int i = 0; i < 60000; ++i) ++drawn[std::size_t(pick(3))];
  // An even draw from 0 to 3 is rounded, so 1 and 2 each take a third of it, 20000 of 60000, and
  // the ends 0 and 3 half as much.
  for (int i = 0; i < 4; ++i) EXPECT_NEAR(drawn[std::size_t(i)], i % 3 ? 20000 : 10000, 500) << i;
}

TEST(Text, BreaksAtSignsAndAtTheWidthButNotInsideWords) {
  // Every character is 1 wide, so the widths in the table count characters: "ham and" fits into 7
  // exactly.
  const auto wide = [](const std::string& line) { return double(line.size()); };
  const struct {
    const char* text;
    // 0 means that lines break only at # and at newlines. A word wider than this stays whole on a
    // line of its own.
    double wrap;
    std::vector<std::string> lines;
  } cases[] = {
      {"one#two", 0, {"one", "two"}},          {"ham and eggs", 7, {"ham and", "eggs"}},
      {"ham and eggs", 100, {"ham and eggs"}}, {"unbreakable word", 4, {"unbreakable", "word"}},
      {"a##b\n", 0, {"a", "", "b", ""}},       {"", 10, {""}},
  };
  for (const auto& [text, wrap, lines] : cases) EXPECT_EQ(break_lines(text, wrap, wide), lines) << text;
}

TEST(Text, IsWrittenSmallerWhereItWouldNotFit) {
  constexpr Point room{300, 100};
  const Type usual{.font = instructionsfontF, .scale = 0.9};
  // Type that fits keeps its scale and is never made larger to fill the room.
  EXPECT_EQ(fitted("Bon appetit!", usual, room).scale, 0.9);
  std::string long_one;
  for (int i = 0; i < 12; ++i) long_one += "Bon appetit! ";
  const Type type = fitted(long_one, usual, room);
  const Point size = text_size(long_one, type);
  EXPECT_LT(type.scale, 0.9);
  EXPECT_LE(size.x, room.x);
  EXPECT_LE(size.y, room.y);
}

}  // namespace
