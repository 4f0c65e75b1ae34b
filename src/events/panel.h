// The paper on which an Extra Event tells what it asks for, and how that went.
#pragma once
#include "engine/geometry.h"

namespace EventPanel {
constexpr Box back_button{277, 515, 462, 572}, begin_button{597, 515, 707, 572}, continue_button{424, 515, 607, 572};
}
