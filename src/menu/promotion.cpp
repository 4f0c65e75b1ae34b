// The checklist, and the celebration of a new star.
#include "core/career.h"
#include "core/music_box.h"
#include "engine/numbers.h"
#include "engine/sound.h"
#include "menu/events.h"
#include "menu/mail.h"
#include "menu/screens/screens.h"

namespace {
bool no_promotion(const themainmenuO&) { return GTfanfarevar == 0; }
bool star_is_waiting(const themainmenuO&) { return GTfanfarevar == 1; }

void go_on(themainmenuO& menu) {
  back_to_hub(menu);
  hold_mail();
}

void celebrate(themainmenuO& menu) {
  GTfanfarevar = 2;
  Gwhichmenuvar = menu_page::promotion;
  menu.alarm[6] = 1;
  play(audiencecheerSND);
}

// Two of the stars open a family of Extra Events and lead there, wherever the curtain is pressed.
bool opens_events(const themainmenuO&) { return Grestaurantstarvar == 3 || Grestaurantstarvar == 4; }
bool opens_hub(const themainmenuO& menu) { return GTfanfarevar == 2 && !opens_events(menu); }

void end_celebration(themainmenuO&) {
  GTfanfarevar = 0;
  Gwhichmenuvar = menu_page::hub;
  music(&themusicboxO::play_management);
  hold_mail();
}

void go_to_new_events(themainmenuO& menu) {
  GTfanfarevar = 0;
  menu.LunlockHFvar = 0;
  enter_events(menu, int(Grestaurantstarvar) - 1);
}

constexpr Box whole_screen{-1, -1, 1025, 601};
}  // namespace

void themainmenuO::alarm6() {
  if (Gwhichmenuvar != menu_page::promotion || Gspecialeventvar >= 1) return;
  create("GFXpartystreamersO", random(1280), -50);
  alarm[6] = 3 + pick(6);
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

const Page promotion_page{
    .number = menu_page::promotion,
    .draw = draw_promotion,
    .controls =
        {
            {.area = {375, 292, 550, 342},
             .act = end_celebration,
             .is_there = opens_hub,
             .light = {&themainmenuO::Lalphaselect1var, 0.9, 0.2}},
            {.area = whole_screen, .act = go_to_new_events, .is_there = opens_events},
        },
};
