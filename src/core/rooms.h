// The four rooms of the game, in the order of play.
#pragma once

#include "engine/stage.h"

inline const Room startupR{.name = "startupR", .objects = {"initvarsO"}};

// The music begins here, once the options are known, and outlives all rooms.
inline const Room titlescreenR{
    .name = "titlescreenR", .views = {{128, 54}}, .objects = {"themusicboxO", "openinghllogoO"}};

// The second view shows the lists of the Extra Events.
inline const Room mainmenuR{.name = "mainmenuR",
                            .views = {{180, 78}, {128, 54}},
                            .objects = {"skybackboxO", "themainmenuO", "gamecentercheckO"}};

inline const Room restaurantR{.name = "restaurantR", .views = {{0, 54}}, .objects = {"backgroundchangeO"}};
