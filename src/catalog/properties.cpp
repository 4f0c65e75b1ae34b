/*
 * Holds one row of looks per property number, which look_of and is_booster read; the order of the
 * rows is the only link between a number and its pictures.
 */
#include "catalog/properties.h"

constexpr bool booster = true, detractor = false;

// In the order of their numbers.
constexpr PropertyLook looks[] = {
    {detractor, BDmuncherS, BD30muncherS},
    {detractor, BDmenurotS, BD30menurotS},
    {booster, BDstapleS, BD30stapleS},
    {booster, BDmoneyS, BD30moneyS},
    {detractor, BDunappreciatedS, BD30unappreciatedS},
    {detractor, BDstarbreakS, BD30starbreakS},
    {booster, BDcateringS, BD30cateringS},
    {detractor, BDlongcookingS, BD30longcookingS},
    {detractor, BDcomplexbitsS, BD30complexbitsS},
    {booster, BDrainS, BD30rainS},
    {booster, BDnightsS, BD30nightsS},
    {detractor, BDfatsS, BD30fatsS},
    {booster, BDhealthyS, BD30healthyS},
    {detractor, BDalcoholS, BD30alcoholS},
    {booster, BDthumbsupS, BD30thumbsupS},
    {booster, BDcompetitionS, BD30competitionS},
    {booster, BDcarryoutS, BD30carryoutS},
    {detractor, BDaromaS, BD30aromaS},
    {detractor, BDgarbageS, BD30garbageS},
    {detractor, BDdishesS, BD30dishesS},
    {detractor, BDrodentsS, BD30rodentsS},
    {booster, BDgreentechS, BD30greentechS},
    {booster, BDvipS, BD30vipS},
    {booster, BDsunS, BD30sunS},
    {booster, BDbreakfastS, BD30breakfastS},
    {booster, BDrichdishS, BD30richdishS},
    {detractor, BDtoofastcookS, BD30toofastcookS},
    {detractor, BDbadangryS, BD30badangryS},
};
// Ties the length to the last number, 28. It catches a missing row, but not two that have changed
// places.
static_assert(std::size(looks) == std::size_t(Property::perfection));

// Numbers begin at 1: 3 reads looks[2], the staple food. There is no row for 0, and the index
// isn't checked.
const PropertyLook& look_of(Property property) { return looks[std::size_t(property) - 1]; }
