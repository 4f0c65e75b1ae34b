// "Buy Foods" and "Upgrades": a grid of foods, and the card of the one that was chosen.
#include "catalog/ICONfoodsO.h"
#include "catalog/catalog.h"
#include "core/career_names.h"
#include "core/foods.h"
#include "engine/sound.h"
#include "menu/pages.h"
#include "menu/parts.h"
#include "menu/views.h"

namespace {
bool no_card(const themainmenuO&) { return GTfooddisplayvar == 0; }
bool card_is_open(const themainmenuO&) { return GTfooddisplayvar != 0; }
bool card_is_ready(const themainmenuO& menu) { return card_is_open(menu) && !food_properties_are_coming(); }
bool can_sort(const themainmenuO& menu) { return no_card(menu) && GT_Mstanorspecvar == 1; }
bool is_on_sale(const themainmenuO&) {
  const Food* food = find_food(GTfooddisplayvar);
  return food && sale_of(*food) == Sale::open;
}

// The grid

template <int order>
void sort_foods(themainmenuO&) {
  if (option::food_order == order) return;
  option::food_order = order;
  deal_foods();
}

template <Tab tab>
bool is_shown(const themainmenuO&) {
  return GT_Mstanorspecvar == int(tab);
}

template <Tab tab>
void show(themainmenuO& menu) {
  if (tab == Tab::specialty) option::food_order = 0;
  GT_Mstanorspecvar = int(tab);
  menu.find_owned_foods();
  GTBDdisplayvar = 0;
  menu.Lalphaselect4var = 0.2;
  deal_foods();
}

void leave(themainmenuO& menu) {
  if (Gwhichmenuvar == menu_page::upgrades) hide_prices(menu);
  GTtextorstarviewvar = 0;
  menu.Lreclickconfirmvar = 0;
  clear_foods();
  back_to_hub(menu);
}

void look_at_food(themainmenuO& menu, const Page&) {
  menu.Lupgradetextvar = 0;
  if (GTfooddisplayvar != 0) return;
  every<ICONfoodsO>([&menu](const ICONfoodsO& icon) {
    if (icon.shape().holds(stage.pointer().room)) menu.Lupgradetextvar = icon.food.is_owned() ? 1 : 2;
  });
}

// The card

void show_text(themainmenuO&) { GTtextorstarviewvar = 0; }
void show_levels(themainmenuO&) { GTtextorstarviewvar = 1; }

void close_card(themainmenuO& menu) {
  GTfooddisplayvar = GTtextorstarviewvar = 0;
  menu.Lreclickconfirmvar = 0;
  show_plain_icons(menu);
  GTshowmoneyvar = Gwhichmenuvar == menu_page::upgrades;
}

void try_out(themainmenuO& menu) {
  if (menu.Lreclickconfirmvar == 0) practice(menu, GTfooddisplayvar);
}

void purchase(themainmenuO& menu) {
  menu.Lalphapurchasevar = 0.5;
  menu.alarm[1] = 1;
}

void buy(themainmenuO& menu, const Food& food) {
  if (sale_of(food) != Sale::open) return;
  if (!menu.can_pay(food.price)) return menu.refuse();
  menu.charge(food.price);
  food.ownership = 0;
  food.track_record = 11;
  progress::foods_owned += 1;
  play(boughtitemSND);
}

void upgrade(themainmenuO& menu, const Food& food) {
  const Level* next = food.level(food.star_level + 1);
  if (!next) return;
  if (!menu.can_pay(next->upgrade_price)) return menu.refuse();
  menu.charge(next->upgrade_price);
  food.star_level += 1;
  checklist::upgrades += 1;
  play(boughtitemSND);
  play(upgradesoundSND);
  GTfooddisplayvar = 0;
  menu.Lreclickconfirmvar = 0;
  GTshowmoneyvar = 1;
  deal_foods();
}
}  // namespace

void themainmenuO::alarm1() {
  const Food* food = find_food(GTfooddisplayvar);
  if (!food || Gspecialeventvar == -1) return;
  if (Lreclickconfirmvar == 0) {
    Lreclickconfirmvar = 1;
    wait_for_second_tap();
  } else if (Gwhichmenuvar == menu_page::buy_foods) {
    buy(*this, *food);
  } else if (Gwhichmenuvar == menu_page::upgrades) {
    upgrade(*this, *food);
  }
}

// Every food that was ever bought is owned, and two come with the stars.
void themainmenuO::find_owned_foods() {
  progress::foods_owned = 0;
  for (const Food& food : foods) {
    if (!food.is_owned() && (food.track_record > 10 || food.star_level > 1 || food.is_refused())) food.ownership = 0;
    progress::foods_owned += food.is_owned();
  }
}

namespace {
// Both pages have these.
const Control back{.area = plate(1), .act = leave, .is_there = no_card, .label = "< Back to Main", .is_back = true};
const Control standard_foods{.area = plate(2),
                             .act = show<Tab::standard>,
                             .is_there = no_card,
                             .label = "Standard Foods",
                             .leads_nowhere = is_shown<Tab::standard>};
const Control specialty_foods{.area = plate(3),
                              .act = show<Tab::specialty>,
                              .is_there = no_card,
                              .label = "Specialty Foods",
                              .leads_nowhere = is_shown<Tab::specialty>};
const Control back_to_foods{.area = {-110, 57, 302, 102},
                            .act = close_card,
                            .is_there = card_is_open,
                            .label = "< Back to Foods",
                            .is_back = true};
const Control text_of_card{.area = booster_view, .act = show_text, .is_there = card_is_open};
const Control levels_of_card{.area = price_view, .act = show_levels, .is_there = card_is_open};
}  // namespace

const Page buy_foods_page{
    .number = menu_page::buy_foods,
    .title = "Buy Foods",
    .draw = draw_buy_foods,
    .controls =
        {
            back,
            standard_foods,
            specialty_foods,
            back_to_foods,
            text_of_card,
            levels_of_card,
            {.area = detractor_view, .act = toggle_detractors, .is_there = no_card},
            {.area = booster_view, .act = toggle_boosters, .is_there = no_card},
            {.area = price_view, .act = toggle_prices, .is_there = no_card},
            {.area = sort_buttons[0], .act = sort_foods<0>, .is_there = can_sort},
            {.area = sort_buttons[1], .act = sort_foods<1>, .is_there = can_sort},
            {.area = sort_buttons[2], .act = sort_foods<2>, .is_there = can_sort},
            {.area = try_out_button,
             .act = try_out,
             .is_there = card_is_ready,
             .light = {&themainmenuO::Lalphaselect10var, 0.5, 0.1}},
            {.area = purchase_button,
             .act = purchase,
             .is_there = card_is_ready,
             .light = {&themainmenuO::Lalphapurchasevar, 0.5, 0.1, is_on_sale}},
        },
};

const Page upgrades_page{
    .number = menu_page::upgrades,
    .title = "Upgrades",
    .draw = draw_upgrades,
    .each_frame = look_at_food,
    .controls =
        {
            back,
            standard_foods,
            specialty_foods,
            back_to_foods,
            text_of_card,
            levels_of_card,
            {.area = upgrade_button,
             .act = purchase,
             .is_there = card_is_ready,
             .light = {&themainmenuO::Lalphapurchasevar, 0.5, 0.1}},
        },
};
