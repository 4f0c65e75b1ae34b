// The boosters and detractors of a food, as bubbles beside its open card.
#include "catalog/catalog.h"
#include "catalog/dealer.h"
#include "catalog/icon.h"
#include "catalog/properties.h"
#include "engine/canvas.h"

namespace {
struct ICONBDbubblesO : GlossaryIcon {
  using GlossaryIcon::GlossaryIcon;

  void created() override {
    GlossaryIcon::created();
    sprite = look_of(Property(Licondisplayvar)).bubble;
  }
  bool is_shown() const override { return GTfooddisplayvar != 0; }
  // Half strength at rest; under the pointer 1.5 - 0.5 gives full strength.
  void draw(Canvas& canvas) override { canvas.draw(sprite, position(), {.opacity = Lalphavar - 0.5}); }
};

// The buttons of the card wait until it is done.
struct BDcreatorO : Dealer {
  void created() override {
    const Food* food = find_food(GTfooddisplayvar);
    // Without a food there is nothing to deal, and a second dealer would lay the bubbles twice.
    if (!food || count<BDcreatorO>() > 1) return destroy();
    std::vector<double> properties;
    for (Property property : food->properties) properties.push_back(int(property));
    // False sorts before true, so boosters come first and each group goes by number: 1, 3, 4
    // becomes 3, 4, 1, as 1 is a detractor.
    std::ranges::sort(properties, {},
                      [](double property) { return std::pair(!is_booster(Property(property)), property); });
    deal(properties);
  }
  bool is_wanted() const override { return GTfooddisplayvar != 0; }

  Point place_of(int card) const override {
    constexpr Point places[] = {{0, 0},     {102, 0},   {204, 0},  {52, 100}, {154, 100},
                                {102, 200}, {204, 200}, {52, 300}, {154, 300}};
    // The table sets a limit of nine properties for a food. Card 4 lies at 220 + 10 + 154 = 384
    // across and 242 + 2 + 100 = 344 down.
    return Point{10, 2} + places[card];
  }
  void lay(double property, Point place) override { create<ICONBDbubblesO>(place.x, place.y, property); }
};

const Known<ICONBDbubblesO> known_bubble{"ICONBDbubblesO"};
const Known<BDcreatorO> known_creator{"BDcreatorO"};
}  // namespace

void deal_food_properties() { create<BDcreatorO>(220, 242); }
