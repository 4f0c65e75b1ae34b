// What covers the management room for a while.
#include <gtest/gtest.h>

#include "core/menu_pages.h"
#include "core/music_box.h"
#include "core/rooms.h"
#include "core/values/equipment.h"
#include "menu/art_gallery.h"
#include "menu/themainmenuO.h"
#include "play.h"

namespace {

TEST(ArtGallery, TurnsRoundAtBothEndsAndCloses) {
  Play play;
  play.enter(mainmenuR);
  const auto& gallery = create<theartgalleryO>();
  play.frames(1);
  play.types(Key::left);
  // The gallery starts at slide 1 and has 33, so left from the first leads to the last, and right
  // from there leads back to 1.
  EXPECT_EQ(gallery.Lartslide, 33);
  play.types(Key::right);
  EXPECT_EQ(gallery.Lartslide, 1);
  play.types(Key::space);
  EXPECT_FALSE(gallery.Ldevtext);
  play.types(Key::back);
  EXPECT_EQ(count<theartgalleryO>(), 0);
}

TEST(Confetti, FallsOutOfTheRoom) {
  Play play;
  play.enter(mainmenuR);
  // They start 50 above the room. All must still fall after 60 frames and be gone after 260, so
  // they remove themselves.
  for (int i = 0; i < 50; ++i) create("GFXpartystreamersO", random(1280), -50);
  play.frames(60);
  EXPECT_EQ(count("GFXpartystreamersO"), 50);
  play.frames(200);
  EXPECT_EQ(count("GFXpartystreamersO"), 0);
}

// Through a door of the Extra Events page, and back again.
struct ViewFade : testing::Test {
  Play play;
  themainmenuO* menu = nullptr;

  // The page is chosen before the room is entered, and the menu can be looked up only afterwards,
  // because the room brings it.
  void SetUp() override {
    Grestaurantstarvar = 3;
    GEQtablesnackvar = 1;
    Gwhichmenuvar = menu_page::extra_events;
    play.enter(mainmenuR);
    create<themusicboxO>();
    menu = oldest<themainmenuO>();
    play.frames(100);
  }
  // Mode 0 is the way back. The -1 is set so that a test can see when clicks are accepted again,
  // and forget() drops earlier sounds so that only this trip is heard. The mode has to be set
  // before the fade is created.
  void goes(double mode) {
    Gspecialeventvar = mode;
    menu->LTnomoreclickvar = -1;
    play.forget();
    create("loadingspecialeventsO");
  }
};

TEST_F(ViewFade, LeadsToTheListsAndBack) {
  // An empty sound stands for no music, so for catering hears() expects none of the three tunes.
  struct {
    double mode, page, counter, interior, outside;
    Sound music, music_of_the_way_back;
  } const cases[] = {{1, menu_page::catering, 16, 13, 20, {}, {}},
                     {2, menu_page::deza_vari, 15, 20, 19, icmenuMUS, mainmenuMUS},
                     {3, menu_page::festivals, 14, 22, 21, hfmaintitleMUS, mainmenuMUS}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.page);
    const auto hears = [&](Sound music) {
      for (Sound any : {mainmenuMUS, icmenuMUS, hfmaintitleMUS}) EXPECT_EQ(play.heard(any), any == music);
    };
    goes(one.mode);
    // The fade is followed frame by frame: the page changes by frame 24, the view at 25, and the
    // fade is gone at 20 + 4 + 1 + 16 + 1 = 42. The way back takes the same 42 frames.
    play.frames(20);
    EXPECT_EQ(Gwhichmenuvar, menu_page::extra_events);
    play.frames(4);
    EXPECT_EQ(Gwhichmenuvar, one.page);
    EXPECT_EQ(stage.view(), 0);
    EXPECT_EQ(menu->LTnomoreclickvar, -1) << "nothing is heard before the view is there";
    play.frames(1);
    EXPECT_EQ(stage.view(), 1);
    EXPECT_EQ(menu->LTnomoreclickvar, 0);
    EXPECT_EQ(GScounterimage, one.counter);
    EXPECT_EQ(GSrestaurantimage, one.interior);
    EXPECT_EQ(GSestablishimage, one.outside);
    play.frames(16);
    EXPECT_EQ(count("loadingspecialeventsO"), 1);
    play.frames(1);
    EXPECT_EQ(count("loadingspecialeventsO"), 0);
    hears(one.music);

    goes(0);
    play.frames(42);
    EXPECT_EQ(Gwhichmenuvar, menu_page::extra_events);
    EXPECT_EQ(stage.view(), 0);
    EXPECT_EQ(GScounterimage, 10);
    EXPECT_EQ(GSrestaurantimage, 3);
    EXPECT_EQ(Gprepstationvar, 7);
    hears(one.music_of_the_way_back);
  }
}

TEST_F(ViewFade, LeadsToTheChecklistWhileAStarIsWaiting) {
  create("GFXpartystreamersO", 600, 100);
  // A waiting star changes where mode 0 leads: to the checklist instead of the Extra Events. The
  // confetti goes as soon as the fade is created, before a frame has run.
  GTfanfarevar = Fanfare::new_star;
  goes(0);
  EXPECT_EQ(count("GFXpartystreamersO"), 0);
  play.frames(42);
  EXPECT_EQ(Gwhichmenuvar, menu_page::checklist);
}

}  // namespace
