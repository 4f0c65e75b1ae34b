#include "menu/pages.h"

#include "core/values/restaurant.h"

const Page* find_page(double number) {
  static const Page* const pages[] = {&hub_page,          &buy_foods_page, &upgrades_page,  &active_menu_page,
                                      &equipment_page,    &checklist_page, &promotion_page, &daily_buzz_page,
                                      &options_page,      &tutorials_page, &slides_page,    &slides_after_tutorial_page,
                                      &extra_events_page, &catering_page,  &deza_vari_page, &festivals_page};
  for (const Page* page : pages)
    if (page->number == number) return page;
  return nullptr;
}

const Control* way_back(const Page& page, const themainmenuO& menu) {
  for (const Control& control : page.controls)
    if (control.is_back && control.is_there(menu)) return &control;
  return nullptr;
}

void back_to_hub(themainmenuO& menu) {
  Gwhichmenuvar = menu_page::hub;
  menu.forget_first_tap();
  menu.save();
}
