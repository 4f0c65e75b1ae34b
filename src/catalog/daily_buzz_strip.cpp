// The two rows of boosters and detractors on the Daily Buzz page: all that moves the buzz of the coming day.
#include "catalog/catalog.h"
#include "catalog/dealer.h"
#include "catalog/icon.h"
#include "core/buzz.h"
#include "core/foods.h"
#include "core/menu_pages.h"
#include "engine/canvas.h"

namespace {
Sprite badge_of(const BuzzSource& source) {
  // Zero is tested first, so a source that adds nothing gets an empty sprite and no badge even
  // when it goes by the hour.
  if (source.each == 0) return {};
  if (source.when == BuzzSource::by_the_hour) return BD30flexarrowS;
  return source.each > 0 ? BD30arrowupS : BD30arrowdownS;
}

struct ICONBDbuzzO : GlossaryIcon {
  using GlossaryIcon::GlossaryIcon;

  // Initialised after the base class, so Licondisplayvar already holds the effect to look up.
  const BuzzSource* source = find_buzz_source(Licondisplayvar);  // null: a grey blank

  void created() override {
    GlossaryIcon::created();
    sprite = source ? source->picture : BDgreyblankS;
    scale_x = scale_y = 0.5;
  }
  bool is_shown() const override { return Gwhichmenuvar == menu_page::daily_buzz; }
  void pointer_enters() override {
    if (source) GlossaryIcon::pointer_enters();
  }
  void pointer_leaves() override {
    if (source) GlossaryIcon::pointer_leaves();
  }
  void draw(Canvas& canvas) override {
    // An icon at rest shows at about 0.7 and a blank at 0.2; the pointer's 1.5 brings an icon to
    // full strength.
    canvas.draw(sprite, position(), {.scale = scale_x, .opacity = Lalphavar - (source ? 0.3 : 0.8)});
    if (const Sprite badge = source ? badge_of(*source) : Sprite())
      canvas.draw(badge, position() + Point{20, 20}, {.scale = 0.75, .opacity = Lalphavar});
  }
};

struct BDbuzzcreatorO : Dealer {
  void created() override {
    count_properties();
    // The count includes this dealer, so the newcomer withdraws while another is at work.
    if (count<BDbuzzcreatorO>() > 1) return destroy();
    std::vector<double> felt;
    for (const BuzzSource& source : buzz_sources())
      if (source.is_felt()) felt.push_back(double(source.effect));
    // Two rows of eleven: five felt sources get 17 blanks, and what goes beyond 22 is cut off. The
    // filler is 0, not no_card, so blanks take a place too.
    felt.resize(22, double(BuzzEffect::none));
    deal(felt);
  }
  bool is_wanted() const override { return Gwhichmenuvar == menu_page::daily_buzz; }
  Point place_of(int card) const override { return cell(card, 11, 60); }
  void lay(double effect, Point place) override { create<ICONBDbuzzO>(place.x, place.y, effect); }
};

const Known<ICONBDbuzzO> known_icon{"ICONBDbuzzO"};
}  // namespace

void deal_buzz_effects() { create<BDbuzzcreatorO>(535, 340); }

void clear_buzz_effects() {
  destroy_every<BDbuzzcreatorO>();
  destroy_every<ICONBDbuzzO>();
}
