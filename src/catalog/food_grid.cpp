// Deals the foods of the pages "Buy Foods", "Upgrades" and "Active Menu".
#include "catalog/ICONfoodsO.h"
#include "catalog/catalog.h"
#include "catalog/dealer.h"
#include "core/menu_pages.h"
#include "core/values/options.h"
#include "engine/sound.h"

namespace {
struct ICONcreatorO : Dealer {
  const double page = Gwhichmenuvar;

  bool is_active_menu() const { return page == menu_page::active_menu; }

  void created() override {
    GT_AMNUscrollvar = -1;
    if (is_active_menu()) Ghalticonsvar = 1;
    if (page == menu_page::buy_foods) deal(foods_of_shop(), 2);
    if (page == menu_page::upgrades) deal(foods_with_upgrades(), 2);
    if (is_active_menu()) deal(owned_foods());
  }
  bool is_wanted() const override { return Gwhichmenuvar == page; }

  static std::vector<double> foods_of_shop() {
    std::vector<double> cards;
    for (const Food* food : foods_for_sale(Tab(GT_Mstanorspecvar), within(option::food_order, 0, 2)))
      cards.push_back(food->number);
    return cards;
  }

  // Each takes its time, on offer or not, and so do both ends of the row: as long, the page says that it is loading.
  static std::vector<double> foods_with_upgrades() {
    const bool is_specialty = GT_Mstanorspecvar == double(Tab::specialty);
    std::vector<double> cards{no_card};
    for (const Food& food : foods)
      if (food.is_specialty() == is_specialty && food.highest_level() > 1)
        cards.push_back(is_upgrade_offered(food) ? food.number : no_card);
    cards.push_back(no_card);
    return cards;
  }

  static std::vector<double> owned_foods() {
    std::vector<double> cards{no_card};
    for (const Food& food : foods) cards.push_back(food.is_owned() ? food.number : no_card);
    cards.push_back(no_card);
    return cards;
  }

  // Twenty foods fill the page. The rest of the active menu's waits below it.
  Point place_of(int card) const override { return cell(card % 20, 5, 120) + Point{0, 1000.0 * (card / 20)}; }

  void lay(double food, Point place) override {
    create<ICONfoodsO>(place.x, place.y, *find_food(food));
    if (GTfooddisplayvar == 0) play(pick(2) == 1 ? Mcardshuf2SND : Mcardshuf1SND);
    if (place.y > y + 500) GT_AMNUscrollvar = 0;
  }

  // The page listens once the foods of the active menu lie in their slots.
  void end() override { is_active_menu() ? void(alarm[1] = 5) : destroy(); }
  void alarm1() override {
    every<ICONfoodsO>([](auto& icon) { icon.go_to_slot(); });
    destroy();
  }
  void destroyed() override {
    if (is_active_menu()) Ghalticonsvar = 0;
  }
};
}  // namespace

void deal_foods() {
  clear_foods();
  create<ICONcreatorO>(Gwhichmenuvar == menu_page::active_menu ? 620 : 590, 170);
}

void clear_foods() {
  destroy_every<ICONcreatorO>();
  destroy_every<ICONfoodsO>();
}

bool foods_are_coming() { return exists<ICONcreatorO>(); }
bool foods_lie_there() { return exists<ICONfoodsO>(); }

void turn_foods_over() {
  if (GT_AMNUscrollvar == -1) return;
  GT_AMNUscrollvar = 1 - GT_AMNUscrollvar;
  every<ICONfoodsO>([](auto& icon) { icon.go_to_page(); });
}
