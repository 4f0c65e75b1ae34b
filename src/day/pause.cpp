/*
 * Stops and continues the game around one instance that goes on running. A touch, the back key or
 * a stage left alone leads to pause(), which freezes all the rest but the music box. From there
 * the menu either resumes or turns to a second page that asks before quitting. Practice knows no
 * menu: for it, a pause is the way out. Lwaitasecvar locks the buttons between pages and for good
 * once the game is being left.
 */
#include "day/pause.h"

#include "core/extra_events.h"
#include "core/labels.h"
#include "core/menu_pages.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/restaurant_look.h"
#include "core/sound_switches.h"
#include "core/values/foods.h"
#include "core/values/options.h"
#include "core/ways.h"
#include "day/theworkdayO.h"
#include "day/transitions.h"
#include "engine/canvas.h"
#include "engine/sound.h"

namespace {
// The area that ends practice is wider, for it also covers the words beside the button.
constexpr Box pause_control{0, 600, 62, 708}, end_of_practice{0, 600, 180, 708};
constexpr Box sound_switch{15, 615, 45, 645}, music_switch{65, 615, 95, 645};
constexpr Box left_button{307, 370, 482, 420}, right_button{547, 370, 722, 420};

struct Heading {
  const char* text;
  double y, scale;
};
struct Page {
  Heading heading;
  const char *left, *right;
};
struct Menu {
  Page pause, sure;
};
constexpr Heading paused{"Game Paused", 288, 0.75};
constexpr Heading progress_lost{"Are You Sure? Your Current#Progress will be Lost.", 292, 0.35};
constexpr Menu of_the_day{{paused, "Resume", "Quit"}, {progress_lost, "Quit Day", "Cancel"}};
constexpr Menu of_an_event{{paused, "Resume", "Quit"}, {progress_lost, "Quit", "Cancel"}};
constexpr Menu of_the_tutorial{{paused, "Resume", "Skip"}, {{"Skip Tutorial?", 288, 0.75}, "Yes, Skip", "Cancel"}};

const Menu& menu() { return is_working_day() ? of_the_day : is_extra_event() ? of_an_event : of_the_tutorial; }

bool may_pause() {
  // While one room gives way to another a pause is refused, even if the day itself would allow it.
  return GTokpausevar == 1 && is_serving() && !exists<loadingfoodspritesO>() && !exists<unloadingbacktomainO>();
}

// Nobody can ask for a pause after closing, but the last guests wait all the same. A practice would be over.
bool can_be_interrupted() {
  const bool serves_the_last = is_working_day() && GTdayfinishedvar == DayState::closing && anybody_left();
  return !is_practice() && (may_pause() || serves_the_last);
}

// Sound takes the music with it when it goes, not when it comes back.
void switch_sound() {
  GOPsoundvar = GOPsoundvar == 1 ? 0 : 1;
  if (GOPsoundvar == 0) GOPmusicvar = 0;
  set_loudness(GOPsoundvar);
}
}  // namespace

void PauseMenu::created() {
  // The pictures are chosen once, and draw_pause needs them because the scene itself is hidden
  // then.
  Lrestaurantvar = is_tutorial() ? interiortutorialB : Background(GSrestaurantimage);
  Lrestcountervar = is_tutorial() ? countertutorialB : Background(GScounterimage);
}

void PauseMenu::step() {
  if (stage.left_alone && !Lpausenowvar && can_be_interrupted()) pause();
}

void PauseMenu::pressed_anywhere(const Touch& touch) {
  if (touch.finger != Finger::left) return;
  const auto hits = [&](const Box& area) { return area.holds(touch.room); };
  if (!Lpausenowvar) {
    if (!hits(is_practice() ? end_of_practice : pause_control) || !may_pause()) return;
    flush_pictures();
    return pause();
  }
  // The switches come before the lock is tested and so work even while the buttons wait. The
  // tutorial draws none and therefore reacts to none. Music can be switched only while sound is
  // on.
  if (is_working_day() || is_extra_event()) {
    if (hits(sound_switch)) switch_sound();
    if (hits(music_switch) && GOPsoundvar == 1) GOPmusicvar = GOPmusicvar == 1 ? 0 : 1;
  }
  if (Lwaitasecvar) return;
  // On the first page the right button asks to quit, on the second it cancels: either way the page
  // turns. The left one resumes on the first page and quits on the second.
  if (hits(right_button)) return turn_page();
  if (!hits(left_button)) return;
  if (Lpauseyousurevar) return quit();
  resume();
  flush_pictures();
}

// On the second page the back key does nothing, so it neither confirms nor cancels leaving.
void PauseMenu::key_pressed(int key) {
  if (key != Key::back) return;
  if (!Lpausenowvar && may_pause()) pause();
  else if (Lpausenowvar && !Lpauseyousurevar && !Lwaitasecvar) resume();
}

void PauseMenu::pause() {
  Lpausenowvar = true;
  // The sounds must be noted before they are stopped, for resume() starts exactly these again.
  hushed_ = steady_sounds();
  stop_all_sounds();
  stage.pause_all_but(*this);
  // The music box was stopped with the others but has to be awake to carry out its own pause
  // event.
  stage.resume(kind_of<themusicboxO>());
  music(&themusicboxO::pause);
  stage.ignore_second_tap();
  if (!is_practice()) return;
  Gwhichmenuvar = menu_page::buy_foods;
  leave(SaveOrLoad::neither);
}

void PauseMenu::resume() {
  Lpausenowvar = false;
  stage.resume_all();
  stage.clear_presses();  // the finger on the button holds nothing of what went on before
  music(&themusicboxO::resume);
  if (Lrainloopsndvar) play_looped(rainloopSND);
  for (Sound one : hushed_) play_looped(one);
}

void PauseMenu::turn_page() {
  Lpauseyousurevar = !Lpauseyousurevar;
  stage.ignore_second_tap();
  // Both pages have their buttons in the same places. Without these 10 frames a quick second tap
  // could answer the question that has only just appeared.
  Lwaitasecvar = true;
  alarm[11] = 10;
}

// Each kind of day sets its destination before leave() starts the way there. Only the tutorial
// loads nothing.
void PauseMenu::quit() {
  if (is_working_day()) {
    Gwhichmenuvar = menu_page::on_the_way;
  } else if (is_extra_event()) {
    leave_event();
    GTmm30playvar = 0;
  } else {
    Gwhichmenuvar = menu_page::slides_after_tutorial;
    GAM2corndogvar = GAM18burgervar = -1;
  }
  leave(is_tutorial() ? SaveOrLoad::neither : SaveOrLoad::load);
}

void PauseMenu::leave(double save_or_load) {
  Lwaitasecvar = true;  // for good
  go_to_management(save_or_load);
}

void PauseMenu::draw_pause(Canvas& canvas) const {
  draw_restaurant(canvas, Lrestaurantvar, Lrestcountervar);
  draw_foot_band(canvas);
  if (!is_practice()) canvas.draw(MpausepanelS, {512, 360});
  if (!is_tutorial()) draw_sound_switches(canvas, {30, 630});
  if (is_practice()) return;

  const Page& page = Lpauseyousurevar ? menu().sure : menu().pause;
  canvas.text(page.heading.text, {512, page.heading.y},
              {.font = menufontF, .scale = page.heading.scale, .align = Align::middle, .opacity = 0.8});
  write_label(canvas, page.left, {392, 396});
  write_label(canvas, page.right, {632, 396});
}
