// What the checklist page can show in place of the goals.
#pragma once
#include "core/checklist.h"

const Checklist& list_of_achievements();    // of the career, posted or not
const char* promotion_letter(double star);  // that announces it
