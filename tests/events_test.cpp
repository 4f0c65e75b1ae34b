// The Extra Events, played from the management room and back to it.
#include <gtest/gtest.h>

#include <map>

#include "contestant.h"
#include "core/career_names.h"

namespace {
using Values = std::map<std::string, double>;

// Everything that the slot keeps, as it would be found after a restart.
Values saved_career() {
  Values values;
  for (int i = 0; i < career_size; ++i)
    if (career_values[i].kept & (kept::slot_save | kept::full_save)) values[career_values[i].name] = career[i];
  return values;
}
Values changes(const Values& before, const Values& after) {
  Values changed;
  for (const auto& [name, value] : after)
    if (before.at(name) != value) changed[name] = value;
  return changed;
}

TEST(ExtraEvents, GiveTheCareerBackWithNothingButThePrize) {
  Contestant play;
  play.opens_list(Mode::deza_vari);
  const Values before = saved_career();
  play.starts(3);
  play.begins();
  play.frames(300);
  GTBDbadcustomervar = 0;
  play.day().alarm[3] = 1;
  play.frames(30);
  play.goes_home(EventPanel::continue_button);
  EXPECT_EQ(changes(before, saved_career()),
            (Values{{"GSCironcook3var", 1}, {"GCLchecklist11var", 1}, {"Gmoneyvar", 2200}, {"Gmysteryticketsvar", 2}}));
}
}  // namespace
