// Achievements of the career and the board of orders served, as the platform's service knows them.
#pragma once

#include "engine/stage.h"

// Posts what the loaded career has earned, once for each time that its room is entered.
struct gamecentercheckO : Instance {
  void created() override;
  void alarm0() override;
};
