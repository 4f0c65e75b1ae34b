// "Tutorials": the eight slides, and practice of the chores.
#include "core/mode.h"
#include "core/music_box.h"
#include "core/object_numbers.h"
#include "core/values/menu.h"
#include "core/values/restaurant.h"
#include "core/ways.h"
#include "engine/canvas.h"
#include "menu/pages.h"
#include "menu/parts.h"

namespace {
// Must match the number of entries in the array in draw_slides.
constexpr int last_slide = 8;

bool is_first_slide(const themainmenuO& menu) { return menu.Ltutorialpagevar == 1; }
bool is_last_slide(const themainmenuO& menu) { return menu.Ltutorialpagevar == last_slide; }

// The step is a template argument so that both directions fit the plain act pointer of a Control.
template <int step>
void turn_page(themainmenuO& menu) {
  // Tested before it is stored, so a step beyond either end changes nothing: 8 + 1 leaves slide 8
  // in place.
  const double slide = menu.Ltutorialpagevar + step;
  if (slide >= 1 && slide <= last_slide) menu.Ltutorialpagevar = slide;
}

void show_slides(themainmenuO&) { Gwhichmenuvar = menu_page::slides; }

void practice_chores(themainmenuO& menu) { practice(menu, food::the_chores); }

// Ltutorialpagevar is left alone, so after leaving at slide 5 the Tutorial button leads to slide 5
// again. open_tutorials is what returns to slide 1.
void back_to_selection(themainmenuO&) {
  Gwhichmenuvar = menu_page::tutorials;
  flush_pictures();
}

void end_slides(themainmenuO& menu) {
  flush_pictures();
  back_to_hub(menu);
}

constexpr Point picture{663, 290};

void draw_tutorials(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_plates(canvas, menu, page);
  canvas.draw(BBartpanelS, picture, {.scale = 1.33});
}

void draw_slides(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  // Indexed by Ltutorialpagevar - 1. The picture names run behind the count from the sixth on:
  // slide 7 is 6b and slide 8 is 7. The index stays within 0 to 7 because the variable starts at 1
  // and turn_page keeps it between 1 and last_slide.
  constexpr Sprite slides[] = {BBintropanel1S, BBintropanel2S,  BBintropanel3S,  BBintropanel4S,
                               BBintropanel5S, BBintropanel6aS, BBintropanel6bS, BBintropanel7S};
  draw_plates(canvas, menu, page);
  canvas.draw(slides[int(menu.Ltutorialpagevar) - 1], picture);
  write_count(canvas, menu.Ltutorialpagevar, last_slide);
}

// Shared by both slide pages. leads_nowhere follows the same limits as turn_page, which refuses
// the step by itself as well.
const Control next_page{.area = plate(2), .act = turn_page<1>, .label = "Next Page", .leads_nowhere = is_last_slide},
    previous_page{.area = plate(3), .act = turn_page<-1>, .label = "Previous Page", .leads_nowhere = is_first_slide};
}  // namespace

void practice(themainmenuO& menu, double food) {
  // Nothing starts during the hold after the entry; alarm7 of the menu ends it.
  if (menu.Lholdonasecvar == 1) return;
  // Besides silencing taps, the value 1 makes move_money book the whole remaining amount at once.
  // The lesson's food, mode and music are set before the room is left.
  menu.LTnomoreclickvar = 1;
  GTfooddisplayvar = food;
  Gtryoutorpracticevar = 0;
  Gspecialeventvar = Mode::lesson;
  music(&themusicboxO::play_lessons);
  go_to_restaurant();
}

void open_tutorials(themainmenuO& menu) {
  menu.Ltutorialpagevar = 1;
  Gwhichmenuvar = menu_page::tutorials;
}

const Page tutorials_page{
    .number = menu_page::tutorials,
    .title = "Tutorials",
    .draw = draw_tutorials,
    .controls =
        {
            {.area = plate(1), .act = back_to_hub, .label = "< Back to Main", .is_back = true},
            {.area = plate(2), .act = show_slides, .label = "Tutorial"},
            {.area = plate(3), .act = practice_chores, .label = "Practice Chores"},
        },
};

const Page slides_page{
    .number = menu_page::slides,
    .title = "Tutorials",
    .draw = draw_slides,
    .controls =
        {
            {.area = plate(1), .act = back_to_selection, .label = "< Back to Selection", .is_back = true},
            next_page,
            previous_page,
        },
};

// After the tutorial day there is no way out before the last slide.
const Page slides_after_tutorial_page{
    .number = menu_page::slides_after_tutorial,
    .title = "Tutorials",
    .draw = draw_slides,
    .controls =
        {
            {.area = plate(1), .act = end_slides, .is_there = is_last_slide, .label = "< Go to Main"},
            next_page,
            previous_page,
        },
};
