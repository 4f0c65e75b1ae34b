// A new star is celebrated: the curtains rise over the restaurant, and confetti falls.
#include "core/confetti.h"
#include "core/labels.h"
#include "core/mode.h"
#include "core/music_box.h"
#include "core/values/restaurant.h"
#include "engine/numbers.h"
#include "menu/events.h"
#include "menu/parts.h"

void draw_curtains(Canvas& canvas, const themainmenuO& menu) {
  canvas.draw(largecurtainsB, {0, menu.LcurtainsYvar - 78}, {.scale = 2});
}

namespace {
// Two of the stars open a family of Extra Events and lead there, wherever the curtain is pressed.
bool opens_events(const themainmenuO&) { return Grestaurantstarvar == 3 || Grestaurantstarvar == 4; }
bool opens_hub(const themainmenuO& menu) { return GTfanfarevar == Fanfare::celebration && !opens_events(menu); }

void end_celebration(themainmenuO&) {
  GTfanfarevar = Fanfare::none;
  Gwhichmenuvar = menu_page::hub;
  music(&themusicboxO::play_management);
}

void go_to_new_events(themainmenuO& menu) {
  GTfanfarevar = Fanfare::none;
  menu.LunlockHFvar = 0;
  enter_events(menu, Grestaurantstarvar == 3 ? Mode::deza_vari : Mode::festival);
}

constexpr Box whole_screen{-1, -1, 1025, 601}, continue_button{375, 284, 645, 352};

void draw_promotion(Canvas& canvas, const themainmenuO& menu, const Page&) {
  constexpr Point panel{510, 282};
  canvas.draw(MpausepanelS, panel);
  canvas.text("Welcome to your Brand New#Restaurant!", panel - Point{0, 68},
              {.font = menufontF, .scale = 0.35, .align = Align::middle, .opacity = 0.8});
  write_label(canvas, "Continue", middle_of(continue_button), 0.5, menu.continue_light);
  draw_curtains(canvas, menu);
}
}  // namespace

void themainmenuO::alarm6() {
  if (Gwhichmenuvar != menu_page::promotion || is_extra_event()) return;
  drop_confetti({random(1280), -50}, -50);
  alarm[6] = 3 + pick(6);
}

const Page promotion_page{
    .number = menu_page::promotion,
    .ground = Ground::room,
    .draw = draw_promotion,
    .controls =
        {
            {.area = continue_button,
             .act = end_celebration,
             .is_there = opens_hub,
             .light = {&themainmenuO::continue_light, 1, label_opacity::ready}},
            {.area = whole_screen, .act = go_to_new_events, .is_there = opens_events},
        },
};
