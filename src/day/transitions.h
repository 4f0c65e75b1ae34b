// The ways into the restaurant and back to the management room.
#pragma once

#include "core/fade.h"

// Into the restaurant, for every kind of day. Only the first of several goes on.
struct loadingfoodspritesO : Fade {
  loadingfoodspritesO();
  void created() override;
};

// To the management room, from any day or from the title with a saved career.
struct unloadingbacktomainO : Fade {
  unloadingbacktomainO();
  void created() override;
};
