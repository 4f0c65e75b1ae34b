// What the devices tell the window.
#include "engine/window.h"

#include <SDL_image.h>
#include <gtest/gtest.h>

#include "engine/canvas.h"
#include "engine/screen.h"
#include "play.h"

namespace {

// Carries both the sign on the key and its place on the board, as the two differ between
// keyboards. SDL copies the event into its queue, so the local one may go.
void stroke(SDL_Keycode key, SDL_Scancode place, Uint32 type = SDL_KEYDOWN, bool repeated = false) {
  SDL_Event event{.key = {.type = type, .repeat = repeated, .keysym = {.scancode = place, .sym = key}}};
  SDL_PushEvent(&event);
}

// Places are fractions of the window from 0 to 1; y stays in the middle.
void touch(SDL_FingerID finger, float x, Uint32 type) {
  SDL_Event event{.tfinger = {.type = type, .fingerId = finger, .x = x, .y = 0.5}};
  SDL_PushEvent(&event);
}

struct Devices : testing::Test {
  // The last 0 keeps a driver that is already set. It has to happen before a test makes its
  // Window.
  Devices() { setenv("SDL_VIDEODRIVER", "offscreen", 0); }
};

TEST_F(Devices, KeysHaveTheSameNamesOnEveryKeyboard) {
  Window window("Keys");
  // Empties the queue of what came with the opening of the window.
  window.read();
  stroke('a', SDL_SCANCODE_Q);                 // French
  stroke('&', SDL_SCANCODE_1);                 // French
  stroke(0x439, SDL_SCANCODE_Q);               // Russian
  stroke(SDLK_KP_7, SDL_SCANCODE_KP_7);        // with or without Num Lock
  stroke(SDLK_AC_BACK, SDL_SCANCODE_AC_BACK);  // a phone's back key
  stroke(SDLK_ESCAPE, SDL_SCANCODE_ESCAPE);
  stroke(SDLK_F5, SDL_SCANCODE_F5);  // none of the game's
  std::string heard;
  for (const auto& one : window.read().keys) heard += std::to_string(one.key) + " ";
  // The letter a goes by its sign and gives 65, though it lies in the place of Q. The signs & and
  // 0x439 are no names of keys, so their places decide and give 49 and 81. Back and Escape both
  // give 8, and F5 gives nothing.
  EXPECT_EQ(heard, "65 49 81 103 8 8 ");
}

TEST_F(Devices, TheLastOfSeveralFingersHoldsAndDrags) {
  Window window("Fingers");
  window.read();
  touch(1, 0.25, SDL_FINGERDOWN);
  touch(2, 0.5, SDL_FINGERDOWN);
  touch(1, 0.25f, SDL_FINGERMOTION);
  touch(1, 0.25f, SDL_FINGERUP);
  touch(2, 0.75, SDL_FINGERMOTION);
  touch(2, 0.75, SDL_FINGERUP);
  std::string seen;
  // The phase picks a sign: 0 is v for down, 1 is - for a drag, 2 is ^ for up.
  for (const auto& press : window.read().presses)
    seen += std::string{"v-^"[press.phase]} + std::to_string(int(press.grid.x)) + " ";
  // With a grid 1024 wide, 0.25 becomes 256. The second finger going down first lifts the press at
  // 256 and then starts its own at 512. What finger 1 does after that is not reported.
  EXPECT_EQ(seen, "v256 ^256 v512 -768 ^768 ");
}

// Whoever turns the device to see the picture upright finds each place where it is seen.
TEST_F(Devices, APictureOnItsSideIsTouchedWhereItIsSeen) {
  screen.on_its_side = true;
  Window window("Phone", 480, 800);
  window.read();
  // On its side, the picture's x is the touch's y and its y is 1 minus the touch's x. So {0.25,
  // 0.5} is half across and three quarters down, 512 and 450; on_window goes the opposite way.
  touch(1, 0.25, SDL_FINGERDOWN);
  const auto presses = window.read().presses;
  const Point drawn = screen.on_window({0.5, 0.75});
  // Put back before the assertion, which would leave the test on failure with the global still set
  // for those that follow.
  screen.on_its_side = false;
  ASSERT_EQ(presses.size(), 1);
  EXPECT_EQ(presses[0].grid, (Point{512, 450})) << "three quarters down";
  EXPECT_EQ(drawn, (Point{0.25, 0.5}));
}

// Lays opaque, half transparent, scaled, tinted and added layers and some text over each other, so
// that each way of blending adds to the picture.
struct Lights : Instance {
  void draw(Canvas& canvas) override {
    canvas.fill({0, 0, grid_width, grid_height}, rgb(60, 120, 180));
    canvas.fill({0, 0, 600, 400}, orange, 0.5);
    canvas.draw(largesmokepuffS, {300, 200}, {.scale = 3, .opacity = 0.7});
    canvas.draw(firepuff1S, {400, 300}, {.scale = 3, .colour = yellow, .opacity = 0.5, .blend = Blend::added});
    canvas.text("Pelmora", {20, 20}, {.font = menufontF, .colour = white, .opacity = 0.8});
  }
};

// Remote desktops and broken drivers know only the plain ways to lay one picture over another.
TEST_F(Devices, PicturesLookTheSameWithoutAGraphicsDriver) {
  const Play play;
  create<Lights>();
  const auto drawn_by = [](const char* renderer) {
    // Read when the window makes its renderer, so it is set before and removed right after; later
    // windows choose for themselves.
    setenv("SDL_RENDER_DRIVER", renderer, 1);
    Window window("Lights");
    unsetenv("SDL_RENDER_DRIVER");
    EXPECT_TRUE(window.save_picture("lights.png"));
    SDL_Surface* picture = IMG_Load("lights.png");
    const auto* first = static_cast<const Uint8*>(picture->pixels);
    // Copied before the surface is freed, which owns the pixels. The pitch is the full length of a
    // row in bytes, with any padding.
    const std::vector<Uint8> pixels(first, first + picture->h * picture->pitch);
    SDL_FreeSurface(picture);
    return pixels;
  };
  const auto usual = drawn_by("opengles2"), plain = drawn_by("software");
  // Must hold before the loop, which uses one index for both.
  ASSERT_EQ(usual.size(), plain.size());
  double difference = 0;
  for (std::size_t i = 0; i < usual.size(); ++i) difference += std::abs(usual[i] - plain[i]);
  // The mean difference per byte has to stay below one step out of 255, so slight rounding passes.
  EXPECT_LT(difference / double(usual.size()), 1);
}

}  // namespace
