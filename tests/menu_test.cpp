// The ways through the management room, and out of it.
#include <gtest/gtest.h>

#include <fstream>

#include "core/foods.h"
#include "core/slots.h"
#include "core/values/buzz.h"
#include "core/values/equipment.h"
#include "core/values/foods.h"
#include "core/values/mail.h"
#include "core/values/options.h"
#include "core/values/records.h"
#include "engine/device.h"
#include "manager.h"
#include "menu/events.h"

// Walks through the management room as a player would, by tiles, labels, points and keys, and
// checks the game's values afterwards. Each test builds a Manager, which has already entered the
// room and waited out its first two seconds, and then sets the state it needs. The helpers wait
// until the page listens, so a test that wants to act too early uses types() or enters the room
// anew. The later tests cover options, links, repairs on entry, extra events and developer keys.
TEST(Management, EveryTileOpensItsPageAndTheBackKeyLeavesIt) {
  Manager play;
  GDdaystarvar = 2;
  // Without this the tile of the extra events stays shut, as the next test shows.
  GSCcatering1var = 0;
  // The pages are written as plain numbers, so a renumbering of menu_page fails here.
  const std::pair<Sprite, double> tiles[] = {{AMdailybuzzS, 7},   {AMactivemenuS, 4}, {AMviewbuyfoodS, 2},
                                             {AMupgradefoodS, 3}, {AMequipmentS, 5},  {AMextraeventsS, 10},
                                             {AMtutorialS, 9},    {AMchecklistS, 6},  {AMoptionsS, 8}};
  for (auto [tile, page] : tiles) {
    play.taps(tile);
    EXPECT_EQ(Gwhichmenuvar, page);
    play.settles();
    play.goes_back();
    EXPECT_EQ(Gwhichmenuvar, menu_page::hub) << "back from page " << page;
  }
}

TEST(Management, TilesThatLeadNowhereYetStayClosed) {
  Manager play;
  play.taps(AMextraeventsS);
  // The food is marked as not owned while GTRK_BEER4var holds 11. The tile has to correct that
  // although it doesn't open.
  GAM4beervar = -1;
  GTRK_BEER4var = 11;
  play.taps(AMupgradefoodS);
  EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
  EXPECT_EQ(GAM4beervar, 0) << "even so the tile sees to it that what was bought is owned";
}

TEST(Management, OpensTheRestaurantWithThreeFoodsOnly) {
  Manager play;
  // Two foods are one too few. Slots 1 and 4, and later 6, also show that the gaps between them
  // don't matter.
  GT_AMslot1var = food::corn_dog;
  GT_AMslot4var = food::pretzel;
  play.taps(AMstartdayS);
  EXPECT_EQ(play.menu().LTBBactivemenuvar, 1) << "it says why not";
  play.frames(60);
  ASSERT_EQ(stage.room(), &mainmenuR);

  GT_AMslot6var = food::salad;
  play.taps(AMstartdayS);
  play.taps(AMoptionsS);
  // If the back key were heard on the hub it would save and quit, and the restaurant below would
  // never be reached.
  play.goes_back();
  EXPECT_EQ(Gwhichmenuvar, menu_page::hub) << "the day has begun: nothing else is heard";
  play.frames(75);
  EXPECT_EQ(stage.room(), &restaurantR);
  EXPECT_TRUE(exists("theworkdayO"));
  EXPECT_EQ(summary_of_slot(1).days, 1) << "the career was saved on the way";
}

TEST(Management, PractisesAFoodAndComesBackToItsCard) {
  Manager play(menu_page::buy_foods);
  GTfooddisplayvar = food::burger;
  play.frames();
  play.taps(Point{400, 440});
  // Entering the restaurant isn't enough: the back key is pressed only once GTokpausevar is 1. If
  // 300 frames don't suffice, the test stops here.
  ASSERT_TRUE(play.until([] { return stage.room() == &restaurantR && GTokpausevar == 1; }, 300));
  play.types(Key::back);
  ASSERT_TRUE(play.until([] { return stage.room() == &mainmenuR; }, 300));
  play.frames(40);
  EXPECT_EQ(Gwhichmenuvar, menu_page::buy_foods);
  EXPECT_EQ(GTfooddisplayvar, 18);
  EXPECT_EQ(Gspecialeventvar, 0);
  EXPECT_TRUE(exists("ICONBDbubblesO")) << "what is good and bad about it";
  play.frames(40);
  play.taps("< Back to Foods");
  EXPECT_TRUE(icon_of(food::burger)) << "the other foods lie behind it";
}

TEST(Management, WillNotPractiseInTheFirstTwoSeconds) {
  Manager play;
  Gwhichmenuvar = menu_page::tutorials;
  // The constructor has used up the two seconds, so the room is entered again to start them
  // afresh.
  play.enter(mainmenuR);
  play.frames(30);
  play.taps("Practice Chores");
  EXPECT_FALSE(exists("loadingfoodspritesO"));
  // With the first 30 and the frames that the taps spend, the two seconds are over.
  play.frames(30);
  play.taps("Practice Chores");
  EXPECT_TRUE(exists("loadingfoodspritesO"));
  EXPECT_EQ(GTfooddisplayvar, 30);
}

TEST(Management, ClosingTheActiveMenuMovesItsFoodsTogether) {
  Manager play;
  GAM4beervar = GAM18burgervar = GAM2corndogvar = 0;
  GAM8saladvar = 1;
  // The active menu is opened from the daily buzz, so closing it must lead back there and not to
  // the hub.
  play.taps(AMdailybuzzS);
  play.taps("Go to: Active Menu");
  GT_AMslot3var = food::beer;
  GT_AMslot5var = food::burger;
  GT_AMslot6var = food::corn_dog;
  // Typed directly, because goes_back() would wait until the page listens.
  play.types(Key::back);
  EXPECT_EQ(Gwhichmenuvar, menu_page::active_menu) << "for a second the page only opens";
  play.goes_back();
  EXPECT_EQ(Gwhichmenuvar, menu_page::daily_buzz);
  // Slots 3, 5 and 6 move to 1, 2 and 3 in their old order: beer 4, burger 18, corn dog 2.
  EXPECT_EQ((std::vector{GT_AMslot1var, GT_AMslot2var, GT_AMslot3var, GT_AMslot4var}),
            (std::vector{4.0, 18.0, 2.0, 0.0}));
  EXPECT_EQ(GAMactivemenuitemsvar, 3);
  // A food in a slot goes from 0 to 1, and the salad, which is in none, from 1 to 0. The soup
  // isn't owned and keeps its -1.
  EXPECT_EQ(GAM18burgervar, 1);
  EXPECT_EQ(GAM8saladvar, 0);
  EXPECT_EQ(GAM20soupvar, -1);
}

TEST(Management, ANewStarIsCelebratedBeforeTheHubOpens) {
  Manager play(menu_page::checklist);
  GTfanfarevar = Fanfare::new_star;
  Grestaurantstarvar = 1;
  play.goes_back();
  EXPECT_EQ(Gwhichmenuvar, menu_page::checklist);
  play.taps(Point{460, 465});
  EXPECT_EQ(Gwhichmenuvar, menu_page::promotion);
  play.frames(70);
  EXPECT_EQ(play.menu().LcurtainsYvar, -1008);
  // At this star a tap beside the button does nothing. The next test relies on the third star
  // accepting a tap anywhere.
  play.taps(Point{10, 10});
  EXPECT_EQ(Gwhichmenuvar, menu_page::promotion);
  play.taps(Point{460, 320});
  EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
  EXPECT_EQ(GTfanfarevar, 0);
  play.taps(AMequipmentS);
  play.frames(200);
  EXPECT_EQ(count("GFXpartystreamersO"), 0) << "no confetti follows a hasty manager";
}

TEST(Management, TheThirdStarLeadsToItsEventsOnce) {
  Manager play(menu_page::checklist);
  GTfanfarevar = Fanfare::new_star;
  Grestaurantstarvar = 3;
  play.taps(Point{460, 465});
  play.taps(Point{10, 10});
  // The second tap comes while the events are already loading and must not start that again.
  play.taps(Point{10, 10});
  EXPECT_EQ(count("loadingspecialeventsO"), 1);
  play.frames(50);
  EXPECT_EQ(Gwhichmenuvar, menu_page::deza_vari);
  EXPECT_EQ(stage.view(), 1);
  // Despite its label the button leads to the extra events, and the view returns to 0.
  play.taps("< Back to Main");
  play.frames(50);
  EXPECT_EQ(Gwhichmenuvar, menu_page::extra_events);
  EXPECT_EQ(stage.view(), 0);
}

TEST(Management, SlidesAfterTheTutorialAreReadToTheEnd) {
  Manager play(menu_page::slides_after_tutorial);
  // Each of the first seven slides must resist the plate and the back key, and only its button
  // leads on.
  for (int slide = 1; slide < 8; ++slide) {
    play.taps(plate(1));
    play.goes_back();
    EXPECT_EQ(Gwhichmenuvar, menu_page::slides_after_tutorial);
    play.taps("Next Page");
  }
  // There is no ninth slide, so this tap leaves the page at 8.
  play.taps("Next Page");
  EXPECT_EQ(play.menu().Ltutorialpagevar, 8);
  play.taps("< Go to Main");
  EXPECT_EQ(Gwhichmenuvar, menu_page::hub);
}

TEST(Management, BackOnTheHubSavesAndQuits) {
  Manager play;
  GTreadingmailvar = 801;
  play.goes_back();
  EXPECT_EQ(Gwhichmenuvar, menu_page::hub) << "first the mail is closed";
  GTreadingmailvar = 0;
  // The amount is still being counted down when the game quits, and the save must contain all of
  // it: 7500 less 120 is 7380.
  play.menu().charge(120);
  play.goes_back();
  EXPECT_FALSE(exists<themainmenuO>());
  play.frames(90);
  EXPECT_TRUE(game_ended());
  EXPECT_EQ(summary_of_slot(1).money, 7380);
  // Takes the end back, since the tests that follow run in the same process.
  end_game(false);
}

TEST(Management, OptionsAreSetAndKept) {
  Manager play(menu_page::options);
  const Point music{407, 122}, sound{407, 162}, memory{407, 207}, dating{407, 292}, flash{407, 357};
  // Turning the sound off silences the music too, which can't be turned on alone and returns with
  // the sound.
  play.taps(sound);
  EXPECT_EQ(GOPmusicvar, 0);
  play.taps(music);
  EXPECT_EQ(GOPmusicvar, 0) << "no music without sound";
  play.taps(sound);
  EXPECT_EQ(GOPmusicvar, 1);
  // The level starts at 0 and goes round in a circle of three.
  for (double level : {1, 2, 0, 1}) {
    play.taps(memory);
    EXPECT_EQ(option::memory, level);
  }
  for (double preference : {0, 1, 0}) {
    play.taps(dating);
    EXPECT_EQ(GEMdatingprefvar, preference);
  }
  play.taps(flash);
  play.taps("< Back to Main");
  // Both are wiped in memory, so the values checked next can only come from what was saved when
  // the page was left.
  option::memory = option::no_banners = 0;
  load_options();
  EXPECT_EQ(option::memory, 1);
  EXPECT_EQ(option::no_banners, 1);
}

TEST(Options, AnswerToTheirWords) {
  Manager play;
  play.taps(AMoptionsS);
  // These points lie 93 to 113 to the right of the boxes tapped in the test before, and somewhat
  // lower.
  play.taps(Point{500, 240});
  EXPECT_EQ(option::memory, 1);
  play.taps(Point{520, 315});
  EXPECT_EQ(GEMdatingprefvar, 0);
  play.taps(Point{500, 385});
  EXPECT_EQ(option::no_banners, 1);
}

TEST(Options, LeadOutOfTheGameOnceTheSettingsSayWhere) {
  struct Browser : Services {
    // A reference, because the Browser itself is handed over and the test still has to read the
    // addresses.
    std::vector<std::string>& visited;
    explicit Browser(std::vector<std::string>& all) : visited(all) {}
    void open_address(const std::string& address) override { visited.push_back(address); }
  };
  std::vector<std::string> visited;
  use_services(std::make_unique<Browser>(visited));
  const auto is_dim = [](Manager& play, const std::string& label) {
    // The label must be on the page that is open, as the result is used without a check.
    const auto link = std::ranges::find(play.page().controls, label, &Control::label);
    return link->leads_nowhere(play.menu());
  };
  Manager play;
  play.taps(AMoptionsS);
  EXPECT_TRUE(is_dim(play, "More Games"));
  play.taps("More Games");
  play.goes_back();

  // A web address keeps its scheme, in small letters. One without a scheme gets https, even if
  // another address follows within it, and any other scheme opens nothing.
  const struct {
    const char* written;
    std::vector<std::string> opened;
  } links[] = {
      {"https://games.example", {"https://games.example"}},
      {"HTTP://games.example/All", {"http://games.example/All"}},
      {"games.example/?from=http://a.example", {"https://games.example/?from=http://a.example"}},
      {"file:///games.example", {}},
  };
  for (const auto& link : links) {
    // The stream is a temporary, so the file is closed at the end of this statement, before the
    // page opens and reads it.
    std::ofstream("settings.ini") << "[links]\nmore_games = " << link.written << "\n";
    play.taps(AMoptionsS);
    EXPECT_EQ(is_dim(play, "More Games"), link.opened.empty()) << link.written;
    EXPECT_TRUE(is_dim(play, "Twitter"));
    visited.clear();
    for (const char* label : {"More Games", "Twitter"}) play.taps(label);
    EXPECT_EQ(visited, link.opened);
    play.goes_back();
  }
  // The Browser refers to a vector that ends with this test, so it has to be replaced before that.
  use_services(std::make_unique<Services>());
}

TEST(Management, FindsTheRoomInOrderAtEveryEntry) {
  Manager play;
  // The values contradict each other on purpose. Entering the room must mend what doesn't fit and
  // leave what does, such as the 1 of GSCironcook2var, while the 100 next to it becomes 0.
  Grestaurantstarvar = 4;
  GDdaystarvar = 20;
  GSCironcook2var = 1;
  GSCironcook3var = 100;
  GSChungryfest1var = -1;
  checklist::catering = 9;
  GEQtoiletvar = GEQdishwashervar = 1;
  Gdisposalstarvar = 3;
  GTBDbadchoresvar = 2;
  play.arrives(menu_page::hub);
  EXPECT_EQ((std::vector{GSCironcook1var, GSCironcook2var, GSCironcook3var, GSCironcook6var}),
            (std::vector{0.0, 1.0, 0.0, -1.0}));
  // There are seven events of a kind, so 9 is cut to 7.
  EXPECT_EQ(checklist::catering, 7);
  EXPECT_EQ(Gdisposalstarvar, 3);
  EXPECT_EQ(Gdishesstarvar, 2);
  EXPECT_EQ(GEQcarryoutvar, -1);
  EXPECT_EQ(GEQmysteryticketvar, -2);
  EXPECT_EQ(GTBDbadchoresvar, 0) << "yesterday's would count again tomorrow";

  // One day more at the same star is enough to raise the sixth event from -1 to 0 and the mystery
  // ticket from -2 to -1.
  GDdaystarvar = 21;
  play.arrives(menu_page::hub);
  EXPECT_EQ(GSCironcook6var, 0);
  EXPECT_EQ(GSChungryfest7var, 0);
  EXPECT_EQ(GEQmysteryticketvar, -1);

  // With the sixth star even the second event, which was won, is set back to 0.
  Grestaurantstarvar = 6;
  play.arrives(menu_page::hub);
  EXPECT_EQ(GSCironcook2var, 0);
  EXPECT_EQ(GSChungryfest7var, 0.5);
  EXPECT_EQ(checklist::festivals, 7);
}

TEST(ExtraEvents, TellWhichCanBeStarted) {
  Manager play;
  const auto& [catering, deza_vari, festivals] = event_families;
  for (int event = 1; event <= 7; ++event) GSCcatering(event) = GSCironcook(event) = 0;
  GAM2corndogvar = GAM3pretzelvar = 0;
  EXPECT_FALSE(can_start(catering, 4));
  GAM12lasagnavar = 1;
  EXPECT_TRUE(can_start(catering, 4));

  // The sixth event needs the five before it, so four wins don't open it and the fifth does.
  for (int event = 1; event <= 4; ++event) GSCironcook(event) = 1;
  EXPECT_FALSE(can_start(deza_vari, 6));
  GSCironcook5var = 1;
  EXPECT_TRUE(can_start(deza_vari, 6));
  EXPECT_FALSE(can_start(deza_vari, 7));
  // The seventh goes by the star: the sixth event is still at 0 when it opens.
  Grestaurantstarvar = 6;
  EXPECT_TRUE(can_start(deza_vari, 7));

  GSChungryfest1var = 0;
  EXPECT_FALSE(can_start(festivals, 1));
  GSChungryfest1var = 0.5;
  EXPECT_TRUE(can_start(festivals, 1));
}

TEST(ExtraEvents, TheBackKeyClosesThePromptBeforeTheList) {
  Manager play(menu_page::festivals);
  play.taps("Unlock Event");
  play.goes_back();
  // The first press closes only the prompt. LTnomoreclickvar stays 0, so the page goes on
  // listening until the second press sets it to -1 on leaving.
  EXPECT_EQ(play.menu().LunlockHFvar, 0);
  EXPECT_FALSE(play.menu().LTnomoreclickvar);
  play.goes_back();
  EXPECT_EQ(play.menu().LTnomoreclickvar, -1);
}

TEST(ExtraEvents, LightUpTheRowUnderTheFinger) {
  Manager play(menu_page::catering);
  GSCcatering2var = 0;
  GSCcatering3var = 1;
  play.taps_row(2);
  // The lights count from 0 and the events from 1, so the light of event 2 has index 1.
  EXPECT_EQ(play.menu().event_lights[1], 0.9);
  EXPECT_EQ(play.menu().lit_event, 2);
  play.taps_row(3);
  EXPECT_EQ(play.menu().event_lights[1], 0.2);
  EXPECT_EQ(play.menu().lit_event, 0) << "won events can't be chosen";
}

TEST(DeveloperKeys, ChangeNothingInAnOrdinaryGame) {
  Manager play;
  play.types("WSZM");
  play.types(Key::pad_times);
  EXPECT_EQ(Grestaurantstarvar, 0);
  EXPECT_EQ(Gburgerstarvar, 1);
  EXPECT_EQ(GSChungryfest7var, -1);
  EXPECT_EQ(GDdaystarvar, 1);

  // The S had no effect above, so it is this switch that held it back. Burger, fish and sushi end
  // at different levels.
  set_developer(true);
  play.types("SA");
  EXPECT_EQ(Gburgerstarvar, 5);
  EXPECT_EQ(Gfishstarvar, 2);
  EXPECT_EQ(Gsushistarvar, 1);
}

TEST(DeveloperKeys, NarrowTheViewUntilTheRoomIsLeft) {
  Manager play;
  set_developer(true);
  play.holds(Key::right);
  // Long enough to reach the end, where the width must stop at 1 and not fall to 0.
  play.frames(2000);
  EXPECT_EQ(stage.view_width, 1);
  // The key is released first, because arrives() runs 61 frames in which it would narrow the view
  // again.
  play.lets_go(Key::right);
  play.arrives(menu_page::hub);
  EXPECT_EQ(stage.view_width, 1024);
}
