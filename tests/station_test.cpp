// The life that all orders share.
#include <gtest/gtest.h>

#include <set>

#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/records.h"
#include "day/prep_stations.h"
#include "engine/device.h"
#include "engine/sound.h"
#include "foods/burger.h"
#include "foods/corn_dog.h"
#include "foods/kabob.h"
#include "foods/salad.h"
#include "helper.h"
#include "stations/effects.h"

using namespace corn_dog;

namespace {

constexpr int burger_without_meat = 3;

// True for a customer who was served as well as for one who gave up: the status says nothing of
// the verdict.
bool is_lost(const Station& order) { return order.Lstatusvar == Status::leaving; }

// Something that bakes on its order bar after it was made, with two pages of buttons.
enum { dough, cherries };
// There is no button number 2, and the panel must cope with the gap. The last value puts cherries
// on the second page; while the first is shown they stand 1000 further right, at 1889.
constexpr Item pie_items[] = {{.is = dough, .button = {1, IGPpizzacheeseS, 974, 100}, .key = 'D'},
                              {.is = cherries, .button = {3, IGPpizzaredS, 889, 190, 2}, .key = 'C'}};
constexpr Recipe pie_recipes[] = {{"Cherry Pie", "Cherries, please.", {dough, cherries}}};
constexpr Task pie_tasks[] = {{.hint = taptickettocookS, .ends = {}}};
constexpr Choice pie_choices[] = {{1, 1, BARpizza1_PZZA_S}};
// Baking comes after the one task, and the penalty of 10 is enough for a bad verdict. With
// counted_at_bar the order enters Gnumberservedvar when it is taken off its bar, not when another
// order opens.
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
// With after = 0 the baking comes before the first task: one tap on the bar starts it and a later
// one opens the order.
struct Roll : Order {
  Roll() : Order(rolls) {}
};

// Something that is boiled slowly with as many spices as one likes, served in one of three cups, and burns fast.
enum { spice, bone, cup };
// A most of 0 sets no limit, so spice and bone can be added again and again. The cup counts up to
// 2 and then goes back to its again value, 0.
constexpr Item broth_items[] = {
    {.is = spice,
     .button = {1, IGPseasoningsS, 974, 100},
     .key = 'S',
     .most = 0,
     .layer = FspicecloudS,
     .place = {500, 300}},
    {.is = bone, .button = {2, IGPsteakjuiceS, 974, 190}, .key = 'B', .most = 0},
    {.is = cup, .button = {3, IGPsteakcitrusS, 974, 280}, .key = 'C', .most = 2, .again = 0}};
constexpr Recipe broth_recipes[] = {{"Broth", "Two spices, please.", {spice, spice}}};
constexpr Task broth_tasks[] = {{.closing = 10, .steam = {460, 120, 360}}};
// Not const, because tests change how it is judged, what a mistake weighs and whether keys work.
// It outlives them, so a changed value stays until it is set again.
Dish broths{.number = 17,
            .choices = pie_choices,
            .tasks = broth_tasks,
            .items = broth_items,
            .recipes = broth_recipes,
            .cooking = {.after = 1, .tick = 50, .done_tick = 12, .sound = SBARpotcookSND}};
struct Broth : Order {
  Broth() : Order(broths) {}
};

// Who sends this customer home gets to know the friends.
struct Regular : CDOG_barO {
  static constexpr int friends = 100;
  void destroyed() override {
    // The order's own leave-taking runs first; the friends are then created while
    // send_everybody_home is still at work.
    CDOG_barO::destroyed();
    for (int i = 0; i < friends; ++i) create<CDOG_barO>();
  }
};

}  // namespace

TEST(Station, SendsACustomerAwayWhoIsIgnored) {
  Kitchen play;
  GTperfectcombosvar = 3;
  auto& order = play.arrives<CDOG_barO>({}, 4);
  ASSERT_TRUE(play.until([&] { return is_lost(order); }));
  EXPECT_EQ(play.verdict(), Verdict::bad);
  EXPECT_EQ(today::bad_orders, 1);
  EXPECT_EQ(GTperfectcombosvar, 0);
  EXPECT_EQ(GTmoneyaddvar, 0);
  EXPECT_EQ(GTRK_CDOG2var, 0);
  // The place is marked 0.5 while the customer walks off and 0 once the bar is gone, so leaving is
  // not yet the same as free.
  EXPECT_EQ(Gprepstation4var, 0.5) << "the customer still walks off";
  ASSERT_TRUE(play.until([] { return !exists<CDOG_barO>(); }));
  EXPECT_EQ(Gprepstation4var, 0);
}

TEST(Station, MayCallInOthersWhenItIsSentHome) {
  Kitchen play;
  for (int prep_station : {1, 2, 3}) play.arrives<Regular>({}, prep_station);
  // The three bring 100 friends apiece while they are being sent home. The newcomers must outlast
  // the call: 300 corn dogs are left and no Regular.
  send_everybody_home();
  EXPECT_EQ(count<Regular>(), 0);
  EXPECT_EQ(count<CDOG_barO>(), 3 * Regular::friends) << "they have only just come";
}

TEST(Station, SpeaksWithTheVoiceOfItsCustomer) {
  constexpr Sound men[] = {voicemanbad1SND, voicemanbad2SND, voicemanbad3SND, voicemanbad4SND};
  constexpr Sound women[] = {voicewomanbad1SND, voicewomanbad2SND, voicewomanbad3SND, voicewomanbad4SND};
  for (bool is_woman : {false, true}) {
    Kitchen play;
    GTmaleorfemalevar = is_woman;
    auto& order = play.arrives<CDOG_barO>();
    // Turned round after the arrival, so the test fails if the voice is looked up on leaving
    // instead of being kept from the time the customer came.
    GTmaleorfemalevar = !is_woman;  // the next one
    ASSERT_TRUE(play.until([&] { return is_lost(order); }));
    const auto heard = [&](Sound clip) { return play.heard(clip) > 0; };
    EXPECT_EQ(std::ranges::any_of(men, heard), !is_woman);
    EXPECT_EQ(std::ranges::any_of(women, heard), is_woman);
  }
}

TEST(Station, CountsTheCrumbsThatFly) {
  Kitchen play;
  play.opens(play.arrives<SLAD_barO>());
  play.adds(salad::bacon, salad::cheese);
  EXPECT_GT(today::crumbs, 0);
  // Crumbs on screen equal crumbs counted only as long as none has vanished, so the two are
  // compared straight after the toppings.
  EXPECT_EQ(today::crumbs, count<GFXfoodbitsO>());
}

TEST(Station, NeverLosesAnOrderThatWasOpened) {
  const auto frames_until_out = [](Kitchen& play) {
    auto& order = play.arrives<CDOG_barO>();
    int frames = 0;
    while (!order.Loutofroomvar) play.frames(), ++frames;
    return frames;
  };
  Kitchen first;
  // Measured rather than written down, so the test follows a change of speed. One frame less is
  // the last moment at which the order can be opened, and even then it must come to x 50 and stay.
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
  // The corn dog was counted when it opened. The salad, refused by touch and by key, has not added
  // to it.
  EXPECT_EQ(Gnumberservedvar, 1);
  play.taps_ticket();
  play.types_row_of(second);
  EXPECT_TRUE(second.is_open());
  EXPECT_EQ(Gnumberservedvar, 2);
}

TEST(Station, OpensAsSoonAsTheLastOneHasTakenItsLeave) {
  constexpr char left = Key::left, right = Key::right, up = Key::up, down = Key::down;
  struct Case {
    const Kind& last;
    std::string keys;  // all the work up to a tap on the ticket
  };
  for (const auto& [last, keys] : {Case{kind_of<BUGR_barO>(), ""},
                                   {kind_of<Broth>(), "S"},
                                   {kind_of<W_DISP_barO>(), {down, 'S'}},
                                   {kind_of<W_DISH_barO>(), {left, right, up, left, right, up, left, right, up}},
                                   {kind_of<W_ROBB_barO>(), "HYENLF"},
                                   {kind_of<W_SNAP_barO>(), "T"}})
    for (By by : {By::touch, By::key}) {
      Kitchen play;
      Gdishesstarvar = 3;
      play.opens(static_cast<Station&>(play.arrives(last, burger_without_meat)));
      auto& next = play.arrives<CDOG_barO>({}, 2);
      play.types(keys);
      play.taps({500, 540});
      // Three frames after the ticket the old order still holds the counter, so the call cannot be
      // met at once. It has to be remembered and met within the next 30 frames, without a second
      // tap.
      play.frames(3);  // no hand is quicker
      by == By::touch ? play.taps_bar(next) : play.types_row_of(next);
      EXPECT_FALSE(next.is_open()) << last.name;
      play.frames(30);
      EXPECT_TRUE(next.is_open()) << last.name;
    }
}

TEST(Station, IsMadeByKeysTypedBeforeItOpens) {
  Kitchen play;
  play.opens(play.arrives<BUGR_barO>(burger_without_meat));
  auto& next = play.arrives<CDOG_barO>(the_classic, 2);
  // Enter serves the burger, 2 calls the next order, K and M dress it and Enter serves it, before
  // it has even opened. The keys are kept and take effect in this order later; int('2') gives the
  // list one type.
  for (int key : {Key::enter, int('2'), int('K'), int('M'), Key::enter}) play.types(key);
  EXPECT_EQ(next.Lstatusvar, Status::waiting);
  play.frames(10);
  EXPECT_TRUE(is_lost(next));
  EXPECT_EQ(play.verdict(), Verdict::perfect);
}

TEST(Station, OpensForTheLastOfTwoCalls) {
  for (int between = 0; between < 20; ++between) {
    Kitchen play;
    play.opens(play.arrives<BUGR_barO>(burger_without_meat));
    auto& second = play.arrives<CDOG_barO>({}, 2);
    auto& third = play.arrives<CDOG_barO>({}, 3);
    play.types(Key::enter);
    play.types("2");
    // After a short wait the call for row 3 replaces the one for row 2; after a longer one the
    // second order is open already and 3 comes too late. Whichever opens gets K, M and Enter.
    play.frames(between);
    play.types("3");
    const bool is_too_late = second.is_open();
    // The 1 names the burger's own row. It must not wipe out the call that is waiting, or neither
    // order would be made.
    play.types("1KM");  // the burger itself has been served already
    play.types(Key::enter);
    play.frames(40);
    EXPECT_EQ(is_lost(second), is_too_late) << between << " frames later";
    EXPECT_EQ(is_lost(third), !is_too_late) << between << " frames later";
  }
}

TEST(Station, OpensForNoCallThatWasMeantOtherwise) {
  Kitchen play;
  auto& next = play.arrives<CDOG_barO>({}, 2);
  play.opens(play.arrives<BUGR_barO>(burger_without_meat));
  // A call is kept only once the order on the counter has been served. This one comes too early
  // and must not take effect after Enter.
  play.types("2");  // the burger is still being made
  play.types(Key::enter);
  play.types("1");  // the burger itself
  play.frames(200);
  EXPECT_FALSE(next.is_open());
  EXPECT_FALSE(play.arrives<CDOG_barO>().is_open()) << "in the row of the burger";
}

TEST(Station, ForgetsACallAfterASecond) {
  Kitchen play;
  auto& phone = play.arrives<W_DATE_barO>();
  play.opens(phone);
  Helper{play}.chats(phone, By::key);
  ASSERT_TRUE(play.until([&] { return phone.phase == texting::says_goodbye; }));
  auto& next = play.arrives<CDOG_barO>({}, 2);
  // Typed at the start of the goodbye, which keeps the phone open for longer than a call is kept.
  // By the time the counter is free, the 2 has lapsed.
  play.types("2");
  ASSERT_TRUE(play.until([&] { return !phone.is_open(); }));
  play.frames(10);
  EXPECT_EQ(next.Lstatusvar, Status::waiting);
}

TEST(Station, OpensByTheNumberBesideItsBar) {
  for (double x : {1, 50}) {
    Kitchen play;
    auto& first = play.arrives<CDOG_barO>({}, 1);
    auto& second = play.arrives<CDOG_barO>({}, 2);
    play.taps(room_to_grid({x, second.y}));
    EXPECT_TRUE(second.is_open()) << "at x " << x;
    EXPECT_FALSE(first.is_open());
  }
}

TEST(Station, ServesNobodyThroughWhatLiesOnTheCounter) {
  for (const auto& [x, is_served] : {std::pair{295, false}, {270, true}}) {
    Kitchen play;
    auto& pie = play.arrives<Pie>({}, 4);
    play.opens(pie);
    // Puts the pie in its oven, so that a tap which reaches its bar serves it.
    play.taps_ticket();
    play.opens(play.arrives<KBOB_barO>({}, 1));
    play.adds(kabob::tomato);
    // At x 295 what the kabob order has laid out covers the bar of the pie and takes the tap; at
    // 270 the bar lies free.
    play.taps(room_to_grid({double(x), pie.y}));
    play.frames(2);
    EXPECT_EQ(is_lost(pie), is_served) << "at x " << x;
  }
}

TEST(Station, IsJudgedOnce) {
  Kitchen play;
  auto& order = play.arrives<CDOG_barO>(the_red_dog);
  play.opens(order);
  play.adds(mustard);
  // The finger stays on the ticket while Enter comes twice, three ways of serving within a few
  // frames. Judged twice, the order would show more than 2 mistakes or be paid more than once.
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
  // Mode -1 pays nothing, 0 pays and keeps a record, 1 and 2 pay without one. The two values
  // checked last, 1 and 0.5, come out the same in all four.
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
  constexpr double levels[] = {0, 1, 2, 3, 1e20};  // the last from a damaged file
  // A set keeps each tip once, so {0, 2} means that among the 40 seeds some perfect orders got
  // nothing, some got 2 and none another sum. The sale itself brings 8, which is taken off.
  std::set<double> tips[2][std::size(levels)];
  for (int perfect : {0, 1})
    for (std::size_t level = 0; level < std::size(levels); ++level)
      for (std::uint64_t seed = 0; seed < 40; ++seed) {
        Kitchen play(seed);
        GEQtipjarvar = levels[level];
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
  // The level of 1e20 is held to the highest tray and pays the same 0 or 10.
  EXPECT_EQ(tips[1][4], tips[1][3]);
}

TEST(Station, IsPlayedFromTheKeyboardAsByTouch) {
  Kitchen play;
  auto& order = play.arrives<CDOG_barO>(the_classic, 7);
  // No order is open yet, so K and M fall on nothing. After 7 opens the row they count once each,
  // and the second K is refused: two sounds in all.
  play.types("KM");
  play.types("7KMK");
  EXPECT_TRUE(exists<MENUBUTTON_creatorO>()) << "who opens by key may go on by touch";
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
    // For a developer this goes from 24 to 1, not to 23, whereas plus at 24 changes nothing.
    play.types(Key::pad_minus);
    EXPECT_EQ(order.Lrecipevar, is_developer ? 1 : 24);
  }
}

TEST(Station, CountsMistakesAsItsFoodAsks) {
  struct Case {
    const char* keys;  // the recipe wants two spices
    // With counted, each piece too many is a mistake, and too few of a kind is one, however many
    // are missing: BBB gives 3 for the bones and 1 for the spice. With listed, extra spice is free
    // but bones still count. With exact, each kind in the wrong number is one mistake, so SSBB
    // gives 1.
    int counted, listed, exact;
  };
  for (const auto& [keys, counted, listed, exact] :
       {Case{"SS", 0, 0, 0}, {"S", 1, 1, 1}, {"", 1, 1, 1}, {"SSSS", 2, 0, 1}, {"SSBB", 2, 2, 1}, {"BBB", 4, 4, 2}})
    for (const auto& [judged, mistakes] :
         {std::pair{Judged::counted, counted}, {Judged::listed, listed}, {Judged::exact, exact}})
      for (int weight : {1, 5}) {
        Kitchen play;
        broths.judged = judged;
        broths.weight = weight;
        auto& broth = play.arrives<Broth>();
        play.types_row_of(broth);
        play.types(keys);
        play.types_enter();
        EXPECT_EQ(broth.Lstrikecountvar, weight * mistakes) << keys;
      }
}

TEST(Station, BeginsItsChoicesAgainAfterTheLast) {
  Kitchen play;
  auto& broth = play.arrives<Broth>();
  play.opens(broth);
  for (int chosen : {1, 2, 0, 1}) {
    play.adds(cup);
    EXPECT_EQ(broth.on(cup), chosen);
    EXPECT_TRUE(play.is_lit(cup));
  }
}

TEST(Station, MayBeForFingersOnly) {
  Kitchen play;
  broths.touch_only = true;
  auto& broth = play.arrives<Broth>();
  play.types("1S");
  EXPECT_FALSE(broth.is_open());
  play.opens(broth);
  play.types("S");
  play.types_enter();
  EXPECT_TRUE(broth.is_open());
  EXPECT_EQ(broth.on(spice), 0);
  // The tests share one broths, and a Broth made later would be deaf to keys without this.
  broths.touch_only = false;
}

TEST(Panel, HearsTheTicketAndTheSignOverIt) {
  struct Case {
    Point room;
    bool serves;
  };
  for (const auto& [room, serves] : {Case{{500, 561}, true},
                                     {{500, 511}, true},
                                     {{500, 509}, false},
                                     {{224, 600}, false},
                                     {{821, 600}, false},
                                     {{260, 520}, false}})  // the bar of another order
    for (Finger finger : {Finger::left, Finger::right}) {
      Kitchen play;
      play.arrives<CDOG_barO>({}, 8);
      play.taps_bar(play.arrives<CDOG_barO>());
      // Sent without a pause, so a tap in the middle of the slide must already be heard. The upper
      // edge lies between y 509, which does nothing, and 511, which serves.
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
  // Thousand island goes dark without having been used: vinaigrette and ranch have filled a limit
  // that the dressings share.
  for (int used : {salad::ranch, salad::thousand_island}) EXPECT_FALSE(play.is_lit(used));
  EXPECT_TRUE(play.is_lit(salad::cheese));
  play.types('C');
  EXPECT_FALSE(play.is_lit(salad::cheese)) << "also when a key took it";
}

TEST(Panel, TurnsItsPage) {
  Kitchen play;
  const Point next_page = room_to_grid({940, 627});
  play.taps_bar(play.arrives<Pie>());
  play.frames(10);
  // Turned while buttons are still coming in. Cherries then arrive at 889 on the page shown, and
  // dough at 1974, its own 974 moved off by 1000.
  play.taps(next_page);
  play.frames(30);
  ASSERT_EQ(count<IBUTTON_allfoodsO>(), 2) << "button 2 is left out";
  EXPECT_EQ(play.button(cherries)->x, 889) << "buttons that come later go to the page shown";
  EXPECT_EQ(play.button(dough)->x, 1974);
  EXPECT_EQ(play.heard(ingredientbuttonSND), 0);
  play.taps(next_page);
  play.adds(dough);
  play.taps(next_page);
  EXPECT_EQ(play.button(cherries)->x, 889);
  EXPECT_EQ(play.button(dough)->x, 1974);
  play.adds(cherries);
  play.taps(next_page);
  EXPECT_EQ(play.button(dough)->x, 974);
  EXPECT_FALSE(play.is_lit(dough));
  EXPECT_EQ(play.heard(ingredientpageturnSND), 0);
}

TEST(Panel, TurnsItsPageByKeyAndFlashesOnTheButton) {
  Kitchen play;
  play.opens(play.arrives<Pie>());
  for (int key : {Key::right, Key::left, Key::space}) {
    play.types(key);
    EXPECT_EQ(play.button(cherries)->x, key == Key::left ? 1889 : 889);
    EXPECT_EQ(play.heard(ingredientpageturnSND), key == Key::space) << "back past the first page";
  }
  play.types('C');
  ASSERT_TRUE(exists<GFXlitupbuttonO>());
  EXPECT_EQ(oldest<GFXlitupbuttonO>()->position(), play.button(cherries)->position());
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
    // Just the corn dog so far. The pie is added when it leaves its bar, and the second tap on it
    // below must not add it again.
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

TEST(Cooking, BoilsAPotUntilTheTicketIsTapped) {
  Kitchen play;
  auto& broth = play.arrives<Broth>();
  play.taps_bar(broth);
  play.frames(4);
  EXPECT_EQ(count<GFXboilsmokewhiteO>(), 0);
  play.frames(10);
  EXPECT_EQ(count<GFXboilsmokewhiteO>(), 2) << "a puff every nine frames";
  EXPECT_FALSE(is_playing(SboilloopSND)) << "there is only water in it";
  play.types('S');
  EXPECT_TRUE(is_playing(SboilloopSND));
  play.taps({500, 540});
  // The closing of 10 keeps the pot on the counter after the ticket: nine frames pass and it is
  // open, one more and it cooks.
  play.frames(9);
  EXPECT_TRUE(broth.is_open()) << "it is shown for a moment";
  play.frames();
  EXPECT_EQ(broth.Lstatusvar, Status::cooking);
  EXPECT_FALSE(is_playing(SboilloopSND));
}

TEST(Cooking, MayGoOnFasterOnceItIsDone) {
  Kitchen play;
  auto& broth = play.arrives<Broth>();
  play.types("1SS");
  play.types(Key::enter);
  const long start = stage.frames();
  ASSERT_TRUE(play.until([&] { return broth.is_done(); }));
  // The 120 frames and eight steps at the tick of 50 make 520. The 26 steps that follow run at the
  // done_tick of 12 and take 312, so the broth is past its best at 832.
  EXPECT_NEAR(double(stage.frames() - start), 120 + 8 * 50, 2);
  ASSERT_TRUE(play.until([&] { return !broth.is_done(); }));
  EXPECT_NEAR(double(stage.frames() - start), 120 + 8 * 50 + 26 * 12, 2);
}

TEST(Cooking, IsNotEndedByTheHandThatBeginsIt) {
  const std::function<void(Kitchen&, Roll&)> hands[] = {
      [](Kitchen& play, Roll& roll) {  // on the end of the bar, which drifts away
        play.until([&] { return roll.x < 20; });
        play.taps(room_to_grid({30, roll.y}));
      },
      [](Kitchen& play, Roll& roll) {
        play.taps_bar(roll);
        // Eight frames are too few for a second tap to count as a new wish; ten frames after that
        // the tap below does open the roll, baked or not.
        play.frames(8);
        play.taps_bar(roll);
      },
      [](Kitchen& play, Roll&) { play.types("11"); }};
  for (const auto& touches : hands) {
    Kitchen play;
    auto& roll = play.arrives<Roll>();
    touches(play, roll);
    EXPECT_EQ(roll.Lstatusvar, Status::cooking);
    play.frames(10);
    play.taps_bar(roll);
    EXPECT_TRUE(roll.is_open()) << "who wants it raw gets it raw";
  }
}

TEST(Cooking, MayComeFirst) {
  Kitchen play;
  auto& roll = play.arrives<Roll>();
  play.taps_bar(roll);
  // While it bakes first, the roll leaves the counter free. The 1 typed after 300 frames takes it
  // from the oven and opens it in one go.
  EXPECT_EQ(Gfoodbeingpreppedvar, 0);
  play.frames(300);
  play.types("1DC");
  EXPECT_EQ(Gfoodbeingpreppedvar, 1);
  play.types_enter();
  EXPECT_EQ(play.verdict(), Verdict::perfect);
}
