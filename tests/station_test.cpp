// The life that all orders share.
#include <gtest/gtest.h>

#include <set>

#include "engine/device.h"
#include "kitchen.h"
#include "stations/common/effects.h"
#include "stations/standard/burger.h"
#include "stations/standard/corn_dog.h"
#include "stations/standard/salad.h"

using namespace corn_dog;

namespace {

bool is_lost(const Station& order) { return order.Lstatusvar == Status::leaving; }

// Something that bakes on its order bar after it was made, with two pages of buttons.
enum { dough, cherries };
constexpr Item pie_items[] = {{.button = {1, IGPpizzacheeseS, 974, 100}, .key = 'D'},
                              {.button = {3, IGPpizzaredS, 889, 190, 2}, .key = 'C'}};
constexpr Recipe pie_recipes[] = {{"Cherry Pie", "Cherries, please.", {dough, cherries}}};
constexpr Task pie_tasks[] = {{.status = 1, .type = 17, .hint = taptickettocookS, .ends = {}}};
constexpr Choice pie_choices[] = {{1, 1, BARpizza1_PZZA_S}};
const Dish pies{.number = 17,
                .choices = pie_choices,
                .tasks = pie_tasks,
                .items = pie_items,
                .recipes = pie_recipes,
                .cooking = {.after = 1, .penalty = 10, .sound = SBARovencookSND},
                .counted_at_bar = true};
struct Pie : Order {
  Pie() : Order(pies) {}
};

// Something that bakes first.
const Dish rolls{.number = 17,
                 .choices = pie_choices,
                 .tasks = pie_tasks,
                 .items = pie_items,
                 .recipes = pie_recipes,
                 .cooking = {.after = 0, .sound = SBARovencookSND}};
struct Roll : Order {
  Roll() : Order(rolls) {}
};

}  // namespace

TEST(Station, SendsACustomerAwayWhoIsIgnored) {
  Kitchen play;
  GTperfectcombosvar = 3;
  auto& order = play.arrives<CDOG_barO>({}, 4);
  ASSERT_TRUE(play.until([&] { return is_lost(order); }));
  EXPECT_EQ(play.verdict(), Verdict::bad);
  EXPECT_EQ(GT_GEXextra5var, 1);
  EXPECT_EQ(GTperfectcombosvar, 0);
  EXPECT_EQ(GTmoneyaddvar, 0);
  EXPECT_EQ(GTRK_CDOG2var, 0);
  EXPECT_EQ(Gprepstation4var, 0.5) << "the customer still walks off";
  ASSERT_TRUE(play.until([] { return !exists<CDOG_barO>(); }));
  EXPECT_EQ(Gprepstation4var, 0);
}

TEST(Station, NeverLosesAnOrderThatWasOpened) {
  const auto frames_until_out = [](Kitchen& play) {
    auto& order = play.arrives<CDOG_barO>();
    int frames = 0;
    while (!order.Loutofroomvar) play.frames(), ++frames;
    return frames;
  };
  Kitchen first;
  const int last_moment = frames_until_out(first);
  for (int waited : {20, 100, last_moment - 1}) {
    Kitchen play;
    auto& order = play.arrives<CDOG_barO>();
    play.frames(waited);
    play.types_row_of(order);
    play.frames(1000);
    EXPECT_TRUE(order.is_open()) << "opened after " << waited << " frames";
    EXPECT_EQ(order.x, 50);
    EXPECT_EQ(Gfoodbeingpreppedvar, 1);
  }
}

TEST(Station, OpensOneOrderAtATime) {
  Kitchen play;
  auto& first = play.arrives<CDOG_barO>({}, 1);
  auto& second = play.arrives<SLAD_barO>({}, 2);
  play.opens(first);
  play.taps_bar(second);
  play.types_row_of(second);
  EXPECT_FALSE(second.is_open());
  EXPECT_EQ(Gnumberservedvar, 1);
  play.taps_ticket();
  play.types_row_of(second);
  EXPECT_TRUE(second.is_open());
  EXPECT_EQ(Gnumberservedvar, 2);
}

TEST(Station, IsJudgedOnce) {
  Kitchen play;
  auto& order = play.arrives<CDOG_barO>(the_red_dog);
  play.opens(order);
  play.adds(mustard);
  play.presses({500, 540});
  play.types(Key::enter);
  play.types(Key::enter);
  play.frames(5);
  EXPECT_EQ(order.Lstrikecountvar, 2) << "a wrong sauce and a missing one";
  EXPECT_EQ(play.verdict(), Verdict::average);
  EXPECT_EQ(GTmoneyaddvar, 4);
}

TEST(Station, BooksByTheKindOfDay) {
  struct Case {
    double mode, earned, on_record;
  };
  for (const auto& [mode, earned, on_record] : {Case{-1, 0, 0}, {0, 4, 1}, {1, 4, 0}, {2, 4, 0}}) {
    Kitchen play;
    Gspecialeventvar = mode;
    play.opens(play.arrives<CDOG_barO>(the_classic));
    play.taps_ticket();
    EXPECT_EQ(GTmoneyaddvar, earned) << "mode " << mode;
    EXPECT_EQ(GTRK_CDOG2var, on_record) << "mode " << mode;
    EXPECT_EQ(GTtrashnumbvar, 1);
    EXPECT_EQ(GTratsnumbvar, 0.5);
  }
}

TEST(Station, IsTippedForPerfectOrders) {
  // [whether it was perfect][level of the tip trays]
  std::set<double> tips[2][4];
  for (int perfect : {0, 1})
    for (int level : {0, 1, 2, 3})
      for (std::uint64_t seed = 0; seed < 40; ++seed) {
        Kitchen play(seed);
        GEQtipjarvar = level;
        play.types_row_of(play.arrives<SLAD_barO>(4));
        if (perfect) play.types('G');
        play.types_enter();
        ASSERT_EQ(play.verdict(), perfect ? Verdict::perfect : Verdict::average);
        tips[perfect][level].insert(GTmoneyaddvar - 8);
      }
  for (const auto& none : tips[0]) EXPECT_EQ(none, std::set<double>{0});
  EXPECT_EQ(tips[1][0], std::set<double>{0});
  EXPECT_EQ(tips[1][1], (std::set<double>{0, 2}));
  EXPECT_EQ(tips[1][2], (std::set<double>{0, 5}));
  EXPECT_EQ(tips[1][3], (std::set<double>{0, 10}));
}

TEST(Station, IsPlayedFromTheKeyboardAsByTouch) {
  Kitchen play;
  auto& order = play.arrives<CDOG_barO>(the_classic, 7);
  play.types("KM");
  play.types("7KMK");
  EXPECT_EQ(count<IBUTTON_allfoodsO>(), 0) << "no panel for keys";
  EXPECT_EQ(play.heard(ingredientbuttonSND), 2);
  play.types_enter();
  EXPECT_EQ(play.verdict(), Verdict::perfect);
  EXPECT_TRUE(is_lost(order));
}

TEST(Station, ChangesRecipesAndStarsOnlyForDevelopers) {
  for (bool is_developer : {false, true}) {
    Kitchen play;
    set_developer(is_developer);
    auto& order = play.arrives<SLAD_barO>(24);
    play.types(Key::pad_times);
    EXPECT_EQ(Gsaladstarvar, is_developer ? 2 : 1);
    play.types(Key::pad_plus);
    EXPECT_EQ(order.Lrecipevar, 24) << "there is no recipe after the last";
    play.types(Key::pad_minus);
    EXPECT_EQ(order.Lrecipevar, is_developer ? 1 : 24);
  }
}

TEST(Panel, HearsTheTicketWithinItsEdges) {
  struct Case {
    Point room;
    Finger finger;
    bool serves;
  };
  for (const auto& [room, finger, serves] : {Case{{500, 557}, Finger::left, true},
                                             {{500, 557}, Finger::right, false},
                                             {{500, 561}, Finger::right, true},
                                             {{500, 555}, Finger::left, false},
                                             {{224, 600}, Finger::left, false},
                                             {{821, 600}, Finger::left, false}}) {
    Kitchen play;
    play.taps_bar(play.arrives<CDOG_barO>());
    play.taps(room_to_grid(room), finger);  // while the panel still slides in
    play.frames(3);
    EXPECT_EQ(play.verdict().has_value(), serves) << room.x << ", " << room.y;
  }
}

TEST(Panel, LightsWhatCanBeUsed) {
  Kitchen play;
  Gsaladstarvar = 2;
  play.opens(play.arrives<SLAD_barO>());
  EXPECT_TRUE(play.is_lit(salad::ranch));
  play.adds(salad::vinaigrette);
  play.adds(salad::ranch);
  play.frames();
  EXPECT_EQ(GTIbuttonpressedvar, 1);
  for (int used : {salad::ranch, salad::thousand_island}) EXPECT_FALSE(play.is_lit(used));
  EXPECT_TRUE(play.is_lit(salad::cheese));
  play.types('C');
  EXPECT_FALSE(play.is_lit(salad::cheese)) << "also when a key took it";
}

TEST(Panel, TurnsItsPage) {
  Kitchen play;
  const Point next_page = room_to_grid({940, 627});
  auto& pie = play.arrives<Pie>();
  play.taps_bar(pie);
  play.frames(10);
  play.taps(next_page);
  play.frames(30);
  ASSERT_EQ(count<IBUTTON_allfoodsO>(), 2) << "button 2 is left out";
  EXPECT_EQ(play.heard(ingredientbuttonSND), 0);
  play.opens(pie);
  EXPECT_EQ(play.button(cherries)->x, 1889) << "a press before the buttons are complete does nothing";
  play.adds(dough);
  play.taps(next_page);
  EXPECT_EQ(play.button(cherries)->x, 889);
  EXPECT_EQ(play.button(dough)->x, 1974);
  play.adds(cherries);
  play.taps(next_page);
  EXPECT_EQ(play.button(dough)->x, 974);
  EXPECT_FALSE(play.is_lit(dough));
}

TEST(Cooking, EndsWhenTheOrderIsTakenOffItsBar) {
  struct Case {
    int frames;
    Verdict verdict;
  };
  for (const auto& [frames, verdict] :
       {Case{230, Verdict::bad}, {245, Verdict::perfect}, {620, Verdict::perfect}, {640, Verdict::bad}}) {
    Kitchen play;
    auto& pie = play.arrives<Pie>({}, 2);
    play.types("2DC");
    play.types(Key::enter);
    EXPECT_EQ(pie.Lstatusvar, Status::cooking);
    auto& other = play.arrives<CDOG_barO>({}, 1);
    play.types_row_of(other);
    play.frames(frames - 34);
    EXPECT_EQ(play.heard(bellnotdoneSND), frames > 240);
    EXPECT_EQ(Gnumberservedvar, 1);
    play.taps_bar(pie);
    play.taps_bar(pie);
    play.frames(5);
    EXPECT_EQ(play.verdict(), verdict) << "after " << frames << " frames";
    EXPECT_EQ(Gnumberservedvar, 2);
    EXPECT_TRUE(other.is_open()) << "and the counter stays taken";
    EXPECT_EQ(Gfoodbeingpreppedvar, 1);
  }
}

TEST(Cooking, MayComeFirst) {
  Kitchen play;
  auto& roll = play.arrives<Roll>();
  play.taps_bar(roll);
  EXPECT_EQ(Gfoodbeingpreppedvar, 0);
  play.frames(300);
  play.types("1DC");
  EXPECT_EQ(Gfoodbeingpreppedvar, 1);
  play.types_enter();
  EXPECT_EQ(play.verdict(), Verdict::perfect);
}
