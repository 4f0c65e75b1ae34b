// After each working day the mail for the next one is written, while the report is on the screen.
#include "core/equipment.h"
#include "core/music_box.h"
#include "core/ways.h"
#include "engine/stage.h"
#include "menu/themainmenuO.h"

namespace {
struct makeemailandCHKlistO : Instance {
  void created() override {
    music(&themusicboxO::end_day);
    put_equipment_on_sale();
    alarm[0] = 40;
  }
  void alarm0() override { destroy(); }
};
const Known<makeemailandCHKlistO> known{"makeemailandCHKlistO", 49};
}  // namespace

void begin_evening() { create<makeemailandCHKlistO>(); }
bool evening_has_ended() { return !exists<makeemailandCHKlistO>(); }

void themainmenuO::judge_events() {}
