// The four rooms of the game.
#pragma once
#include "engine/stage.h"

inline const Room startupR{.name = "startupR", .objects = {"themusicboxO", "initvarsO"}};
inline const Room titlescreenR{.name = "titlescreenR", .views = {{128, 54}}, .objects = {"openinghllogoO"}};
inline const Room mainmenuR{
    .name = "mainmenuR", .views = {{180, 78}, {128, 54}}, .objects = {"themainmenuO"}};  // the second for Extra Events
inline const Room restaurantR{.name = "restaurantR", .views = {{0, 54}}};
