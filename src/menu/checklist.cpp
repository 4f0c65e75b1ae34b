// The checklist: what the restaurant still needs for its next star.
#include "core/labels.h"
#include "core/values/restaurant.h"
#include "engine/sound.h"
#include "menu/parts.h"
#include "menu/texts/checklist_texts.h"

namespace {
// Stars, heading and letter are placed from this point, so moving it moves them too; the two
// columns of goals have places of their own.
constexpr Point panel{500, 282};
constexpr Box continue_button{372, 437, 628, 494};

// Writes one column downwards. Each goal moves the place by the height of its wrapped text plus 8,
// so a text 40 high puts the next one 48 lower.
void draw_goals(Canvas& canvas, const themainmenuO& menu, std::span<const Goal> goals, Point place) {
  constexpr double scale = 0.64, width = 390, apart = 8;
  for (const Goal& goal : goals) {
    const bool is_met = goal.is_marked();
    const Type type{.font = instructionsfontF,
                    .scale = scale,
                    .wrap = width / scale,
                    .colour = is_met ? dark_gold : black,
                    .opacity = 0.8};
    canvas.draw(is_met ? McheckmarksmallwhS : McancelsmallS, place + Point{-20, 11},
                {.colour = is_met ? dark_gold : white, .opacity = menu.Lstarrestalphavar - (is_met ? 0.3 : 0.5)});
    const std::string text = goal.shown();
    canvas.text(text, place, type);
    // Measured with the same type that drew the text; another scale or wrap here would make goals
    // overlap or drift apart.
    place.y += text_size(text, type).y + apart;
  }
}
}  // namespace

// Outside the unnamed namespace because the event lists draw their panel with it too.
// Lstarrestalphavar fades panel, resting stars and marks together.
void draw_info_panel(Canvas& canvas, const themainmenuO& menu, Point middle) {
  canvas.draw(infodisplaypanellgS, middle, {.scale = 1.33, .opacity = menu.Lstarrestalphavar});
}

void draw_stars(Canvas& canvas, const themainmenuO& menu) {
  draw_info_panel(canvas, menu, panel);
  // A star pulses only on the checklist itself and not during a promotion; other callers get still
  // stars.
  const bool works_for_next = Gwhichmenuvar == menu_page::checklist && GTfanfarevar == Fanfare::none;
  for (int star = 1; star <= 5; ++star) {
    // Five stars, 120 apart around the middle: x is 260, 380, 500, 620 and 740, y is 127.
    const Point place = panel + Point{120.0 * (star - 3), -155};
    // With two stars won, the third pulses. With five or six there is no next star in the row, so
    // none does.
    const bool is_won = Grestaurantstarvar >= star, pulses = works_for_next && star == Grestaurantstarvar + 1;
    // A sixth star has no place of its own: at 6 the whole row turns to platinum.
    const Sprite picture = Grestaurantstarvar == 6 ? platstarbigS : is_won || pulses ? goldstarbigS : emptystarbigS;
    canvas.draw(picture, place, {.opacity = pulses ? menu.Lpulsealphavar : menu.Lstarrestalphavar});
  }
}

namespace {
// These two tests share one button. They exclude each other, and during the celebration itself
// neither holds, so the button is then dead.
bool no_promotion(const themainmenuO&) { return GTfanfarevar == Fanfare::none; }
bool star_is_waiting(const themainmenuO&) { return GTfanfarevar == Fanfare::new_star; }

void go_on(themainmenuO& menu) { back_to_hub(menu); }

void celebrate(themainmenuO& menu) {
  // Leaving Fanfare::new_star makes star_is_waiting false, so a second press cannot start the
  // celebration again.
  GTfanfarevar = Fanfare::celebration;
  Gwhichmenuvar = menu_page::promotion;
  menu.alarm[6] = 1;
  play(audiencecheerSND);
}

void draw_checklist(Canvas& canvas, const themainmenuO& menu, const Page&) {
  if (stage.view() == 1) return;  // after an event the curtain falls first
  draw_stars(canvas, menu);
  // LGSdisplayvar at 1 puts the achievements in place of the goals for the present star;
  // open_checklist sets it back to 0.
  const Checklist& checklist = menu.LGSdisplayvar == 1 ? list_of_achievements() : checklist_of(Grestaurantstarvar);
  if (GTfanfarevar == Fanfare::none) {
    draw_goals(canvas, menu, checklist.left(), {106, 244});
    draw_goals(canvas, menu, checklist.right(), {546, 244});
  } else {
    // During a promotion the letter takes the room of both columns, and the heading below changes
    // with it.
    canvas.text(promotion_letter(Grestaurantstarvar), {panel.x, 250},
                {.font = instructionsfontF, .scale = 0.68, .align = Align::middle, .wrap = 1200, .opacity = 0.8});
  }
  canvas.text(GTfanfarevar == Fanfare::none ? checklist.heading : "Checklist Complete! New Star Awarded!",
              {panel.x, 194}, {.font = menufontF, .scale = 0.5, .align = Align::middle, .opacity = 0.8});
  write_label(canvas, "Continue", middle_of(continue_button));
}
}  // namespace

void open_checklist(themainmenuO& menu) {
  menu.LGSdisplayvar = 0;
  Gwhichmenuvar = menu_page::checklist;
}

// Both controls lie on the same area; their is_there tests decide whether a press goes back to the
// hub or starts the celebration.
const Page checklist_page{
    .number = menu_page::checklist,
    .ground = Ground::line,
    .draw = draw_checklist,
    .controls =
        {
            {.area = continue_button, .act = go_on, .is_there = no_promotion, .is_back = true},
            {.area = continue_button, .act = celebrate, .is_there = star_is_waiting},
        },
};
