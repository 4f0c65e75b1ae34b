// The pages of the management room: where each leads, what it sells, and how a day begins.
#include <gtest/gtest.h>

#include "core/foods.h"
#include "core/rooms.h"
#include "menu/pages.h"
#include "play.h"

namespace {
struct Menu : Play {
  Menu() { enter_page(menu_page::hub); }
  void enter_page(double page) {
    Gwhichmenuvar = page;
    enter(mainmenuR);
    frames(61);
  }
  themainmenuO& menu() { return *oldest<themainmenuO>(); }
  void taps_plate(int number) { taps(middle(plate(number))); }
  void taps_tile(Sprite tile) {
    for (const Control& control : hub_page.controls)
      if (control.tile == tile) return taps(middle(control.area));
  }
  static Point middle(const Box& area) {
    return {(std::max(area.left, 0.0) + area.right) / 2, (area.top + area.bottom) / 2};
  }
};
}  // namespace

TEST(Management, EveryTileOpensItsPageAndTheBackKeyLeavesIt) {
  Menu play;
  GDdaystarvar = 2;
  GSCcatering1var = 0;
  const std::pair<Sprite, double> tiles[] = {{AMdailybuzzS, 7},   {AMactivemenuS, 4}, {AMviewbuyfoodS, 2},
                                             {AMupgradefoodS, 3}, {AMequipmentS, 5},  {AMextraeventsS, 10},
                                             {AMtutorialS, 9},    {AMchecklistS, 6},  {AMoptionsS, 8}};
  for (auto [tile, page] : tiles) {
    play.taps_tile(tile);
    EXPECT_EQ(Gwhichmenuvar, page);
    play.frames(31);
    play.types(Key::back);
    EXPECT_EQ(Gwhichmenuvar, menu_page::hub) << "back from page " << page;
  }
}
