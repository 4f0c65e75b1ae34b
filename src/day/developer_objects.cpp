// Aids that a developer may place in a room. Nothing in the game creates them.
#include "core/values/day.h"
#include "core/values/restaurant.h"
#include "day/prep_stations.h"
#include "engine/canvas.h"
#include "engine/sound.h"
#include "engine/stage.h"

namespace {
// Each press plays the next track.
struct musictestBETAO : Instance {
  // The index moves on before it is used, so the first press plays the second entry. The remainder
  // leads from the last entry back to the first.
  std::size_t track = 0;

  void pressed(const Touch&) override {
    constexpr Sound tracks[] = {
        cateringMUS,   mainmenuMUS,      tutorialMUS,   gameplay1MUS,   gameplay2MUS, gameplay3MUS,  gameplay4MUS,
        gameplay5MUS,  gameplay6MUS,     gameplay7MUS,  gameplay8MUS,   gameplay9MUS, gameplay10MUS, gameplay11MUS,
        gameplay12MUS, gameplay13MUS,    hfgameplayMUS, icgameplayMUS,  rh1MUS,       rh2MUS,        rh3MUS,
        rh4MUS,        ickitgameplayMUS, ickittitleMUS, hfmaintitleMUS, plmtitleMUS,  icmenuMUS,     successloopMUS};
    track = (track + 1) % std::size(tracks);
    // The tracks are looped and would otherwise sound on top of each other.
    stop_all_sounds();
    play_looped(tracks[track]);
  }
};
const Known<musictestBETAO> music_test{"musictestBETAO", -1, MmusiciconopnS};

// The prep stations as they are, without a day.
struct roomcontrolO : Instance {
  // Goes by the global states alone, so it needs no Day and no label blinks. A station that is
  // leaving keeps its strip but loses its label; a free one has its label at a quarter of the
  // opacity, and the other states show it in full.
  void draw(Canvas& canvas) override {
    if (Gfoodbeingpreppedvar == 0) canvas.draw(restcounter01starB, {0, 600});
    for (int number = 1; number <= 9; ++number) {
      const double state = Gprepstation(number);
      if (state == PrepStation::not_installed) continue;
      canvas.draw(BARbackprepS, {0, row_of(number)});
      if (state != PrepStation::leaving)
        canvas.draw(label_of(number), {25, row_of(number)}, {.opacity = state == PrepStation::free ? 0.25 : 1});
    }
  }
};
const Known<roomcontrolO> room_control{"roomcontrolO"};

// Buttons without an effect: they only stand there, half or wholly faded.
struct FadedButton : Instance {
  // The opacity is fixed when the button is created. The derived types differ in nothing else, and
  // their pictures are named where they are registered below.
  explicit FadedButton(double opacity) : opacity(opacity) {}
  const double opacity;
  void draw(Canvas& canvas) override { canvas.draw(sprite, position(), {.opacity = opacity}); }
};
struct addmoneyBETAO : FadedButton {
  addmoneyBETAO() : FadedButton(0.5) {}
};
struct enddayBETAO : FadedButton {
  enddayBETAO() : FadedButton(0.5) {}
};
struct testachievementBETAO : FadedButton {
  // With an opacity of 0 it has a place in the room but cannot be seen.
  testachievementBETAO() : FadedButton(0) {}
};
const Known<addmoneyBETAO> add_money{"addmoneyBETAO", -1, BDmoneyS};
const Known<enddayBETAO> end_day{"enddayBETAO", -1, clocknight4S};
const Known<testachievementBETAO> test_achievement{"testachievementBETAO", -1, BDcompetitionS};
}  // namespace
