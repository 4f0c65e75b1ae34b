/*
 * Lays out the numbered frames of the active menu and lets them tell a dragged food where it may
 * land. overlap lights a frame and, if its slot is empty, leaves its number and place in shared
 * variables that ICONfoodsO reads at the release; step brings the light back to rest.
 */
#include "catalog/ICONactiveslotsO.h"

#include <algorithm>

#include "catalog/ICONfoodsO.h"
#include "catalog/catalog.h"
#include "catalog/dealer.h"
#include "core/menu_pages.h"
#include "core/values/records.h"
#include "engine/canvas.h"

static const Known<ICONactiveslotsO> known{"ICONactiveslotsO", -1, ICONblankS};

void ICONactiveslotsO::step() {
  constexpr double at_rest = 0.25;
  // Not taken back here, so a frame that has begun to leave fades out even if the page is chosen
  // again.
  if (Gwhichmenuvar != menu_page::active_menu) Ldeletevar = true;
  if (Ldeletevar) Lalphavar -= 0.15;
  else if (Lalphavar < at_rest) Lalphavar = std::min(Lalphavar + 0.05, at_rest);
  else Lalphavar = std::max(Lalphavar - 0.05, at_rest);
  if (Ldeletevar && Lalphavar <= 0) destroy();
}

// A food is over the frame that holds its middle, so that it never hangs between two.
void ICONactiveslotsO::overlap() {
  every<ICONfoodsO>([this](const ICONfoodsO& icon) {
    // The return skips this food only, not the rest of the walk.
    if (Ldeletevar || !shape().holds(icon.position())) return;
    Lalphavar = 0.75;
    if (GT_AMslot(Lslotnumbervar) != 0) return;
    GTslotnumbervar = Lslotnumbervar;
    GTiconXvar = x;
    GTiconYvar = y;
  });
}

void ICONactiveslotsO::draw(Canvas& canvas) {
  if (Lslotnumbervar == 1 && !Ldeletevar && Gdailyspecialvar > 0)
    canvas.draw(MdailyspecialS, position(), {.opacity = Lalphavar + 0.75});
  canvas.draw(ICONblankS, position(), {.opacity = Lalphavar});
  canvas.text(text_of(Lslotnumbervar), {x, y - 55},
              {.font = menufontF, .align = Align::middle, .colour = white, .opacity = Lalphavar - 0.1});
}

namespace {
struct ICONactiveslotcreatorO : Dealer {
  void created() override {
    std::vector<double> slots;
    // One extra slot gives frames 1 to 5; frame 3 is card 2 and begins the second row, 130 lower.
    for (int slot = 1; slot <= 4 + std::clamp(progress::more_menu_slots, 0.0, 2.0); ++slot) slots.push_back(slot);
    deal(slots, 2);
  }
  bool is_wanted() const override { return Gwhichmenuvar == menu_page::active_menu; }
  Point place_of(int card) const override { return cell(card, 2, 130); }
  void lay(double slot, Point place) override { create<ICONactiveslotsO>(place.x, place.y, int(slot)); }
};
}  // namespace

void deal_menu_slots() { create<ICONactiveslotcreatorO>(262, 225 + GTactivemenuandYvar); }
