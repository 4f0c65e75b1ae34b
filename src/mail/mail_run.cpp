// After each working day the mail for the next one is written, while the report is on the screen.
#include "core/equipment.h"
#include "engine/stage.h"

namespace {
struct makeemailandCHKlistO : Instance {
  void created() override {
    perform("themusicboxO", 3);
    put_equipment_on_sale();
    alarm[0] = 40;
  }
  void alarm0() override { destroy(); }
};
const Known<makeemailandCHKlistO> known{"makeemailandCHKlistO", 49};
}  // namespace
