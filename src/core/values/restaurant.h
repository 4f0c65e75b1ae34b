// What a restaurant is and owns, what its next day will be, and the way between the rooms.
#pragma once

#define VALUE(name, ...) extern double name;
#include "core/values/restaurant.inc"
#undef VALUE

constexpr int menu_slots = 6;  // of the active menu, if all have come
double& GT_AMslot(int slot);   // food number in one of them, from 1 on
double& GAMslot(int slot);     // station object that serves it

double& Gprepstation(int number);  // 1 to 9; the tenth is 0 or 10
namespace PrepStation {
constexpr double not_installed = -1, free = 0, leaving = 0.5, taken = 1;
}

namespace Fanfare {  // GTfanfarevar
constexpr double none = 0, new_star = 1, celebration = 2;
}

namespace SaveOrLoad {  // GTsaveorloadvar; what happens to the career on the way to the management room
constexpr double neither = -1, save = 1, load = 2;
}
