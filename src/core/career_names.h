#pragma once
#include "core/career.h"
