// How a run of the game begins.
#include "core/career.h"
#include "core/rooms.h"
#include "core/slots.h"
#include "engine/canvas.h"
#include "engine/device.h"
#include "engine/sound.h"

namespace {

// Gives the career its start values and goes on to the title.
struct initvarsO : Instance {
  void created() override {
    reset_career();
    GEMdatingdaysvar = nearest(1 + random(19));

    if (device().platform == Platform::ios) {
      GTIGCloginvar = 1;
      services().log_in();
      keep_awake();
    }
    GTresmouseXvar = device().width / 1024;
    GTresmouseYvar = device().height / 600;
    services().register_product("PLMTipTwoD", "Viz Izav 1");
    alarm[1] = 10;
  }

  void alarm1() override {
    load_options();
    smooth_pictures(GOPaavar != 0);
    set_loudness(GOPsoundvar != 0 ? 1 : 0);
    go_to(titlescreenR);
  }
};

const Known<initvarsO> known{"initvarsO"};

}  // namespace
