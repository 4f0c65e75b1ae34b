// The checklist: what the restaurant still needs for its next star.
#include "core/career.h"
#include "core/labels.h"
#include "engine/sound.h"
#include "menu/parts.h"
#include "menu/texts/checklist_texts.h"

namespace {
constexpr Point panel{500, 282};

void draw_goals(Canvas& canvas, const themainmenuO& menu, std::span<const Goal> goals, Point place) {
  for (const Goal& goal : goals) {
    const bool is_met = goal.is_met();
    canvas.draw(is_met ? McheckmarksmallwhS : McancelsmallS, place + Point{-18, 9},
                {.scale = 0.75,
                 .colour = is_met ? dark_gold : white,
                 .opacity = menu.Lstarrestalphavar - (is_met ? 0.3 : 0.5)});
    canvas.text(goal.text(), place,
                {.font = instructionsfontF, .scale = 0.5, .colour = is_met ? dark_gold : black, .opacity = 0.8});
    place.y += 30;
  }
}
}  // namespace

void draw_info_panel(Canvas& canvas, const themainmenuO& menu, Point middle) {
  canvas.draw(infodisplaypanellgS, middle, {.scale = 1.33, .opacity = menu.Lstarrestalphavar});
}

void draw_stars(Canvas& canvas, const themainmenuO& menu) {
  draw_info_panel(canvas, menu, panel);
  const bool works_for_next = Gwhichmenuvar == menu_page::checklist && GTfanfarevar == 0;
  for (int star = 1; star <= 5; ++star) {
    const Point place = panel + Point{120.0 * (star - 3), -155};
    const bool is_won = Grestaurantstarvar >= star, pulses = works_for_next && star == Grestaurantstarvar + 1;
    const Sprite picture = Grestaurantstarvar == 6 ? platstarbigS : is_won || pulses ? goldstarbigS : emptystarbigS;
    canvas.draw(picture, place, {.opacity = pulses ? menu.Lpulsealphavar : menu.Lstarrestalphavar});
  }
}

namespace {
bool no_promotion(const themainmenuO&) { return GTfanfarevar == 0; }
bool star_is_waiting(const themainmenuO&) { return GTfanfarevar == 1; }

void go_on(themainmenuO& menu) { back_to_hub(menu); }

void celebrate(themainmenuO& menu) {
  GTfanfarevar = 2;
  Gwhichmenuvar = menu_page::promotion;
  menu.alarm[6] = 1;
  play(audiencecheerSND);
}

void draw_checklist(Canvas& canvas, const themainmenuO& menu, const Page& page) {
  draw_stars(canvas, menu);
  const Checklist checklist = checklist_of(Grestaurantstarvar);
  if (GTfanfarevar == 0) {
    draw_goals(canvas, menu, checklist.left, {130, 262});
    draw_goals(canvas, menu, checklist.right, {Grestaurantstarvar > 4 ? 514. : 570., 262});
  } else {
    canvas.text(promotion_letter(Grestaurantstarvar), {panel.x, 250},
                {.font = instructionsfontF, .scale = 0.6, .align = Align::middle, .wrap = 1300, .opacity = 0.8});
  }
  canvas.text(GTfanfarevar == 0 ? checklist.heading : "Checklist Complete! New Star Awarded!", {panel.x, 206},
              {.font = menufontF, .scale = 0.5, .align = Align::middle, .opacity = 0.8});
  write_label(canvas, "Continue", {490, middle_of(page.controls.front().area).y});
}
}  // namespace

void open_checklist(themainmenuO& menu) {
  menu.LGSdisplayvar = 0;
  Gwhichmenuvar = menu_page::checklist;
}

const Page checklist_page{
    .number = menu_page::checklist,
    .draw = draw_checklist,
    .controls =
        {
            {.area = {372, 437, 555, 494}, .act = go_on, .is_there = no_promotion, .is_back = true},
            {.area = {372, 437, 555, 494}, .act = celebrate, .is_there = star_is_waiting},
        },
};
