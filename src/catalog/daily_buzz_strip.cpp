// The two rows of boosters and detractors on the Daily Buzz page: all that moves the buzz of the coming day.
#include "catalog/buzz_effects.h"
#include "catalog/catalog.h"
#include "catalog/dealer.h"
#include "catalog/icon.h"
#include "core/career_names.h"
#include "core/foods.h"
#include "core/menu_pages.h"
#include "engine/canvas.h"

namespace {
struct Effect {
  BuzzEffect effect;
  Sprite picture, badge;
  bool (*is_felt)();
};

constexpr Sprite up = BD30arrowupS, down = BD30arrowdownS;
constexpr Sprite flex = BD30flexarrowS;  // at some hours of the day
constexpr Sprite no_badge{};

template <Property property, int more_than = 0>
bool are_served() {
  return count_of(property) > more_than;
}

// In the order of the strip.
// clang-format off
constexpr Effect effects[] = {
    {BuzzEffect::rich_dish, BDrichdishS, up, are_served<Property::rich_dish>},
    {BuzzEffect::breakfast, BDbreakfastS, flex, are_served<Property::breakfast>},
    {BuzzEffect::staple_food, BDstapleS, no_badge, are_served<Property::staple_food>},
    {BuzzEffect::rainy_companion, BDrainS, flex, [] { return are_served<Property::rainy_companion>() && GDrainvar == 1; }},
    {BuzzEffect::late_night_chow, BDnightsS, flex, are_served<Property::late_night_chow>},
    {BuzzEffect::health_nuts, BDhealthyS, up, are_served<Property::health_nuts, 1>},
    {BuzzEffect::to_go, BDcarryoutS, up, [] { return are_served<Property::to_go>() && GEQcarryoutvar == 1; }},
    {BuzzEffect::vip_success, BDvipS, up, [] { return GTBDbadvipvar == -1; }},
    {BuzzEffect::afternoon_delight, BDsunS, flex, are_served<Property::afternoon_delight>},
    {BuzzEffect::perfect_orders, BDheartS, up, [] { return today::perfect_orders > 0; }},
    {BuzzEffect::new_restaurant, BDremodelS, up, [] { return GDdaystarvar < 4; }},
    {BuzzEffect::passed_inspection, BDinspectorgoodS, up, [] { return today::inspection == 1; }},
    {BuzzEffect::daily_special, BDspecialgoodS, up, [] { return GTBDdailyspecialvar > 0 && Gdailyspecialvar > 0; }},
    {BuzzEffect::email_buzz, BDemailS, up, [] { return progress::mail_makes_buzz == 1; }},

    {BuzzEffect::menu_rot, BDmenurotS, down, are_served<Property::menu_rot>},
    {BuzzEffect::peasant_food, BDstarbreakS, no_badge, are_served<Property::peasant_food>},
    {BuzzEffect::fatty_mcfats, BDfatsS, down, are_served<Property::fatty_mcfats, 2>},
    {BuzzEffect::work_liquor, BDalcoholS, down, are_served<Property::work_liquor>},
    {BuzzEffect::morning_aroma, BDaromaS, flex, are_served<Property::morning_aroma>},
    {BuzzEffect::bad_orders, BDheartbrokeS, down, [] { return today::bad_orders > 0; }},
    {BuzzEffect::missed_chores, BDchoresS, down, [] { return today::chores_missed > 0; }},
    {BuzzEffect::stale_special, BDspecialbadS, down, [] { return GTBDrotdailyspecialvar > 0 && Gdailyspecialvar > 0; }},
    {BuzzEffect::failed_inspection, BDinspectorbadS, down, [] { return today::inspection == -1; }},
    {BuzzEffect::vip_disaster, BDvipbadS, down, [] { return GTBDbadvipvar > 0; }},
    {BuzzEffect::munchies, BDmuncherS, no_badge, are_served<Property::munchies>},
};
// clang-format on
constexpr Effect blank{BuzzEffect::none, BDgreyblankS, no_badge, nullptr};

const Effect& find_effect(double number) {
  for (const Effect& effect : effects)
    if (double(effect.effect) == number) return effect;
  return blank;
}

struct ICONBDbuzzO : GlossaryIcon {
  const Effect& effect = find_effect(Licondisplayvar);

  void created() override {
    GlossaryIcon::created();
    sprite = effect.picture;
    scale_x = scale_y = 0.5;
  }
  bool is_blank() const { return &effect == &blank; }
  bool is_shown() const override { return Gwhichmenuvar == menu_page::daily_buzz; }
  void pointer_enters() override {
    if (!is_blank()) GlossaryIcon::pointer_enters();
  }
  void pointer_leaves() override {
    if (!is_blank()) GlossaryIcon::pointer_leaves();
  }
  void draw(Canvas& canvas) override {
    canvas.draw(sprite, position(), {.scale = scale_x, .opacity = Lalphavar - (is_blank() ? 0.8 : 0.3)});
    if (effect.badge) canvas.draw(effect.badge, position() + Point{20, 20}, {.scale = 0.75, .opacity = Lalphavar});
  }
};

struct BDbuzzcreatorO : Dealer {
  void created() override {
    count_properties();
    if (count<BDbuzzcreatorO>() > 1) return destroy();
    std::vector<double> felt;
    for (const Effect& effect : effects)
      if (effect.is_felt()) felt.push_back(double(effect.effect));
    felt.resize(22, double(BuzzEffect::none));
    deal(felt);
  }
  bool is_wanted() const override { return Gwhichmenuvar == menu_page::daily_buzz; }
  Point place_of(int card) const override { return cell(card, 11, 60); }
  void lay(double effect, Point place) override {
    GTiconcreatevar = effect;
    create<ICONBDbuzzO>(place.x, place.y);
  }
};

const Known<ICONBDbuzzO> known_icon{"ICONBDbuzzO"};
const Known<BDbuzzcreatorO> known_creator{"BDbuzzcreatorO"};
}  // namespace

void deal_buzz_effects() { create<BDbuzzcreatorO>(535, 340); }

void clear_buzz_effects() {
  destroy_every<BDbuzzcreatorO>();
  destroy_every<ICONBDbuzzO>();
}
