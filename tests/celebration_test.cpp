// What covers the management room for a while.
#include <gtest/gtest.h>

#include "core/rooms.h"
#include "menu/art_gallery.h"
#include "play.h"

namespace {

TEST(ArtGallery, TurnsRoundAtBothEndsAndCloses) {
  Play play;
  play.enter(mainmenuR);
  const auto& gallery = create<theartgalleryO>();
  play.frames(1);
  play.types(Key::left);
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
  for (int i = 0; i < 50; ++i) create("GFXpartystreamersO", random(1280), -50);
  play.frames(60);
  EXPECT_EQ(count("GFXpartystreamersO"), 50);
  play.frames(200);
  EXPECT_EQ(count("GFXpartystreamersO"), 0);
}

}  // namespace
