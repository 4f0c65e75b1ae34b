// The lessons of the host: the guided first day of a career, and a hint on each food and on the chores in practice.
#pragma once
#include "engine/canvas.h"
#include "engine/stage.h"

struct theworkdayO;

constexpr double slide_of_the_crowd = 16.2;  // no words: the player needs every prep station

void draw_lesson(Canvas&, const theworkdayO&);
void press_lesson(theworkdayO&, const Touch&);

double slide_on_show();
std::string words_of_slide();  // empty if nobody has written any
void show_slide(double number, bool fades_in = true);
void bring_order(int station, Sprite customer);  // to the first prep station

constexpr Type print_of_lessons{.font = instructionsfontF, .scale = 0.64, .align = Align::middle, .wrap = 266};

// The text at the left. The host stands before it, and behind the counter.
struct LessonPanel : Instance {
  void created() override;
  void draw(Canvas&) override;
};
