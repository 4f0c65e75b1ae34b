// Keys that take a career ahead for testing. They act only in a game started with --developer.
#pragma once

#include "menu/themainmenuO.h"

void press_developer_key(themainmenuO&, int key);
void hold_developer_key();  // narrows the view
