#pragma once
#include <string>

#include "core/equipment.h"

// Its price and what it does.
std::string description_of(const Equipment&);
