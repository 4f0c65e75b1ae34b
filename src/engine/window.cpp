/*
 * Puts the stage into an SDL window and turns SDL's events into the stage's input. The constructor
 * makes the window and a renderer that lives in the shared `screen`; a null renderer there means
 * nothing can be drawn, and the drawing methods then do nothing. read() takes in the waiting
 * events and keeps in Parts whether the window is hidden, in the background or touched. show()
 * relies on that state and sets scale and orientation in `screen`, which save_picture() leaves as
 * they are. wait() paces the loop.
 */
#include "engine/window.h"

#include <SDL_image.h>

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <optional>
#include <thread>

#include "engine/canvas.h"
#include "engine/screen.h"

// Only builds that look for leaks have these.
extern "C" [[gnu::weak]] void __lsan_disable();
extern "C" [[gnu::weak]] void __lsan_enable();

// The leak check misreads how threads of the graphics driver keep their data, and sometimes crashes over it. And long
// tests take half as long again while every freed byte is kept out of use for 256 MB.
extern "C" const char* __asan_default_options() { return "intercept_tls_get_addr=0:quarantine_size_mb=16"; }

namespace {
using Clock = std::chrono::steady_clock;
constexpr auto frame_time = std::chrono::microseconds(33'333);

// Without a display SDL may draw into memory instead, which is only for those who ask for it.
bool is_blind() { return !SDL_getenv("SDL_VIDEODRIVER") && std::strcmp(SDL_GetCurrentVideoDriver(), "offscreen") == 0; }

// The graphics driver keeps a little memory of its own when it starts, draws and ends.
struct DriverAtWork {
  DriverAtWork() {
    // A weak function that nothing defines has a null address, so builds without the leak checker
    // skip the call.
    if (__lsan_disable) __lsan_disable();
  }
  // The calls have to come in pairs. Ending the exemption in a destructor covers early returns
  // too, such as those in the constructor of Window.
  ~DriverAtWork() {
    if (__lsan_enable) __lsan_enable();
  }
};

void present() {
  const DriverAtWork quiet;
  SDL_RenderPresent(screen.renderer);
}

constexpr std::pair<SDL_Keycode, int> named_keys[] = {
    {SDLK_KP_0, Key::pad_0},          {SDLK_KP_MULTIPLY, Key::pad_times},
    {SDLK_KP_PLUS, Key::pad_plus},    {SDLK_KP_MINUS, Key::pad_minus},
    {SDLK_KP_PERIOD, Key::pad_point}, {SDLK_RETURN, Key::enter},
    {SDLK_KP_ENTER, Key::enter},      {SDLK_SPACE, Key::space},
    {SDLK_LEFT, Key::left},           {SDLK_UP, Key::up},
    {SDLK_RIGHT, Key::right},         {SDLK_DOWN, Key::down},
    {SDLK_PAGEUP, Key::page_up},      {SDLK_F12, Key::f12},
    {SDLK_ESCAPE, Key::back},         {SDLK_BACKSPACE, Key::back},
    {SDLK_AC_BACK, Key::back},
};

// Digits go by their place, since some keyboards have other signs there; so do letters where the alphabet is another.
int key_code(const SDL_Keysym& keysym) {
  const SDL_Keycode key = keysym.sym;
  const SDL_Scancode place = keysym.scancode;
  // SDL numbers these places 1 to 9 and then 0, so index 9 of the string is '0'.
  if (place >= SDL_SCANCODE_1 && place <= SDL_SCANCODE_0) return "1234567890"[place - SDL_SCANCODE_1];
  // This test comes before the one by place, so on a Latin layout the letter typed counts: 'c'
  // gives 'A' + 2, which is 'C'.
  if (key >= SDLK_a && key <= SDLK_z) return 'A' + int(key - SDLK_a);
  // On a Russian layout the A key yields a Cyrillic letter above 127, and its place gives 'A'.
  // Arrow keys are above 127 as well, but their places lie outside A to Z.
  if (key > 127 && place >= SDL_SCANCODE_A && place <= SDL_SCANCODE_Z) return 'A' + int(place - SDL_SCANCODE_A);
  // SDL puts the keypad's 0 after its 9, so it can't join this range and stands in the table
  // instead.
  if (key >= SDLK_KP_1 && key <= SDLK_KP_9) return Key::pad_0 + 1 + int(key - SDLK_KP_1);
  const auto* named = std::ranges::find(named_keys, key, &std::pair<SDL_Keycode, int>::first);
  // 0 stands for a key without a code, and read() drops it.
  return named == std::end(named_keys) ? 0 : named->second;
}

// Both arguments run from 0 to 1 across the window, which SDL's touch events already do and read()
// arranges for the mouse. A place of {0.5, 0.5} on the view becomes {512, 300}.
Point grid_at(double across, double down) {  // parts of the window
  const Point on_view = screen.on_view({across, down});
  return {on_view.x * grid_width, on_view.y * grid_height};
}
}  // namespace

struct Window::Parts {
  SDL_Window* window = nullptr;
  Clock::time_point next_frame = Clock::now();
  bool hidden = false, in_background = false, left = false;
  bool covers_display = false;
  std::optional<SDL_TouchFingerEvent> finger;  // of several that are down, the last one holds and drags

  // The two states are kept apart because show() stops drawing only for a hidden window, while
  // read() reports either one to the stage.
  void notice(Uint8 change) {  // of the window
    if (change == SDL_WINDOWEVENT_HIDDEN || change == SDL_WINDOWEVENT_MINIMIZED) hidden = true;
    if (change == SDL_WINDOWEVENT_SHOWN || change == SDL_WINDOWEVENT_RESTORED) hidden = false;
    if (change == SDL_WINDOWEVENT_FOCUS_LOST) in_background = true;
    if (change == SDL_WINDOWEVENT_FOCUS_GAINED) in_background = false;
  }

  // Makes left presses out of touches, one finger at a time. If A is down and B comes down, A gets
  // an up where it was last seen and B a down; later events of A have another id and are ignored.
  void follow(const SDL_TouchFingerEvent& event, std::vector<Stage::Press>& presses) {
    const auto press = [&](Stage::Press::Phase phase, const SDL_TouchFingerEvent& at) {
      presses.push_back({phase, Finger::left, grid_at(at.x, at.y)});
    };
    const bool is_down = event.type == SDL_FINGERDOWN, is_up = event.type == SDL_FINGERUP;
    if (is_down && finger) press(Stage::Press::up, *finger);
    if (!is_down && (!finger || finger->fingerId != event.fingerId)) return;
    press(is_down ? Stage::Press::down : is_up ? Stage::Press::up : Stage::Press::moved, event);
    // The whole event is kept, since a later finger may need its place for the up. After an up it
    // is dropped, or the next touch would release it a second time.
    finger = event;
    if (is_up) finger.reset();
  }
};

Window::Window(const std::string& title, int width, int height) : parts_(std::make_unique<Parts>()) {
  const DriverAtWork quiet;
  // The hints come before the renderer is made, because SDL picks its driver at that moment.
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
  SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2,opengl,software");
  // By default SDL also reports a touch as a mouse event, and one tap would then arrive twice,
  // through follow() and through the mouse.
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  // Android's back button now arrives as the key SDLK_AC_BACK, which the table turns into
  // Key::back.
  SDL_SetHint(SDL_HINT_ANDROID_TRAP_BACK_BUTTON, "1");
  SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
  // is_blind() has to come second: SDL has no current video driver to name until the video system
  // has started.
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0 || is_blind()) {
    std::fprintf(stderr, "pelmora: no display was found\n");
    return;
  }
  parts_->window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                                    SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  if (parts_->window) screen.renderer = SDL_CreateRenderer(parts_->window, -1, 0);
  if (!screen.renderer) {
    std::fprintf(stderr, "pelmora: the display can't be drawn on (%s)\n", SDL_GetError());
    return;
  }
  // For colours already multiplied by their opacity: half-opaque white is 0.5, and over white it
  // gives 0.5 + 1 * (1 - 0.5) = 1.
  const auto over =
      SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
                                 SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
  // Adds the colours and leaves the opacity of the target as it was.
  const auto added = SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE, SDL_BLENDOPERATION_ADD,
                                                SDL_BLENDFACTOR_ZERO, SDL_BLENDFACTOR_ONE, SDL_BLENDOPERATION_ADD);
  // This call is also the test: a renderer that can't use custom blend modes returns an error, and
  // SDL's own modes take over. `multiplied` records which kind of colours the modes expect.
  screen.multiplied = SDL_SetRenderDrawBlendMode(screen.renderer, over) == 0;
  screen.normal = screen.multiplied ? over : SDL_BLENDMODE_BLEND;
  screen.added = screen.multiplied ? added : SDL_BLENDMODE_ADD;
}

Window::~Window() {
  const DriverAtWork quiet;
  // Destroying a renderer also frees its textures, so the pictures go first, then the renderer,
  // the window and the video system.
  forget_pictures();
  if (screen.renderer) SDL_DestroyRenderer(screen.renderer);
  screen.renderer = nullptr;
  if (parts_->window) SDL_DestroyWindow(parts_->window);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

bool Window::is_open() const { return screen.renderer; }
bool Window::is_left() const { return parts_->left; }

void Window::fit_display() {
  SDL_Window* const window = parts_->window;
  SDL_Rect display;
  if (!window || SDL_GetDisplayUsableBounds(SDL_GetWindowDisplayIndex(window), &display) != 0) return;
  SDL_PumpEvents();  // only now the frame of the window is known
  int top = 0, left = 0, bottom = 0, right = 0;
  SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
  const int width = display.w - left - right, height = display.h - top - bottom;
  // With 1920 x 930 usable and a title bar of 30, the scales are 1.875 and 1.5. The smaller one
  // gives 1536 x 900, moved 192 to the right to be centred.
  const double scale = std::min(width / grid_width, height / grid_height);
  SDL_Rect place = display;
  if (scale >= 1) {
    place.w = int(grid_width * scale), place.h = int(grid_height * scale);
    // SDL places the inside of the window, so the frame's left and top widths are added.
    place.x += left + (width - place.w) / 2;
    place.y += top + (height - place.h) / 2;
  }
  SDL_SetWindowSize(window, place.w, place.h);
  SDL_SetWindowPosition(window, place.x, place.y);
  // Remembered for show(), which lays the view on its side only on a display covered like this.
  parts_->covers_display = scale < 1;
  if (scale < 1) SDL_SetWindowFullscreen(window, SDL_WINDOW_FULLSCREEN_DESKTOP);
}

Stage::Input Window::read() {
  Stage::Input input;
  if (!parts_->window) return input;
  int width = int(grid_width), height = int(grid_height);
  SDL_GetWindowSize(parts_->window, &width, &height);
  // Mouse places are in window units, which on a high-density display differ from pixels, so they
  // are divided by the window's size and not the renderer's.
  const auto mouse = [&](Stage::Press::Phase phase, int button, int x, int y) {
    if (button == SDL_BUTTON_LEFT || button == SDL_BUTTON_RIGHT)
      input.presses.push_back({phase, button == SDL_BUTTON_LEFT ? Finger::left : Finger::right,
                               grid_at(double(x) / width, double(y) / height)});
  };
  SDL_Event event;
  while (SDL_PollEvent(&event)) {
    switch (event.type) {
      case SDL_QUIT:
        parts_->left = true;
        SDL_HideWindow(parts_->window);
        break;
      case SDL_WINDOWEVENT:
        parts_->notice(event.window.event);
        break;
      case SDL_MOUSEBUTTONDOWN:
        mouse(Stage::Press::down, event.button.button, event.button.x, event.button.y);
        break;
      case SDL_MOUSEBUTTONUP:
        mouse(Stage::Press::up, event.button.button, event.button.x, event.button.y);
        break;
      case SDL_MOUSEMOTION:
        // A motion is reported as the left finger whether or not a button is held.
        mouse(Stage::Press::moved, SDL_BUTTON_LEFT, event.motion.x, event.motion.y);
        break;
      case SDL_FINGERDOWN:
      case SDL_FINGERUP:
      case SDL_FINGERMOTION:
        parts_->follow(event.tfinger, input.presses);
        break;
      case SDL_KEYDOWN:
      case SDL_KEYUP:
        if (const int key = key_code(event.key.keysym)) input.keys.push_back({key, event.type == SDL_KEYDOWN});
        break;
      default:
        break;
    }
  }
  const auto is_touch = [](const Stage::Press& press) { return press.phase == Stage::Press::down; };
  // A press shows that the player is there, even if no event has told of the focus coming back.
  if (std::ranges::any_of(input.presses, is_touch)) parts_->in_background = false;
  stage.left_alone = parts_->hidden || parts_->in_background;
  return input;
}

void Window::show() {
  if (!screen.renderer || parts_->hidden) return;
  ++screen.frame;
  int width = int(grid_width), height = int(grid_height);
  SDL_GetRendererOutputSize(screen.renderer, &width, &height);
  screen.on_its_side = parts_->covers_display && height > width;
  if (screen.on_its_side) std::swap(width, height);
  // Pixels for one unit of the grid, by the direction stretched more. An upright 1080 x 1920 is
  // swapped first, and the larger of 1.875 and 1.8 is taken.
  screen.pixels = float(std::max(width / grid_width, height / grid_height));
  SDL_SetRenderDrawColor(screen.renderer, 0, 0, 0, 255);
  SDL_RenderClear(screen.renderer);
  Canvas canvas(stage.view_origin());
  stage.draw(canvas);
  present();
  if (screen.frame % 100 == 0) forget_idle_pictures();
}

void Window::finish() {
  const SDL_Rect corner{0, 0, 1, 1};
  Uint32 pixel;
  // Reading a pixel back makes the driver complete the drawing before it. The value itself is not
  // used.
  if (screen.renderer) SDL_RenderReadPixels(screen.renderer, &corner, SDL_PIXELFORMAT_RGBA32, &pixel, sizeof pixel);
}

void Window::wait() {
  // Counting from the last due time, not from now, evens out small delays. After a long pause the
  // due time is at most 100 ms past, so a few frames come without sleep and then the pace returns.
  parts_->next_frame = std::max(parts_->next_frame + frame_time,
                                Clock::now() - 3 * frame_time);  // after a pause, frames are not caught up with
  std::this_thread::sleep_until(parts_->next_frame);
}

bool Window::save_picture(const std::string& path) {
  if (!screen.renderer) return false;
  const DriverAtWork quiet;
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(screen.renderer, &width, &height);
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
  Canvas canvas(stage.view_origin());
  SDL_SetRenderDrawColor(screen.renderer, 0, 0, 0, 255);
  SDL_RenderClear(screen.renderer);
  // The stage is drawn anew because SDL doesn't keep the buffer's contents after presenting. The
  // pixels are read before any present.
  stage.draw(canvas);
  const bool saved =
      SDL_RenderReadPixels(screen.renderer, nullptr, SDL_PIXELFORMAT_RGBA32, surface->pixels, surface->pitch) == 0 &&
      IMG_SavePNG(surface, path.c_str()) == 0;
  SDL_FreeSurface(surface);
  return saved;
}
