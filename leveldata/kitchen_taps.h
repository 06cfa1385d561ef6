#pragma once

#include "foundation/windows/taps.h"

// What a tap in the kitchen may do just now.

// The second tap on the same thing throws it away. A tutorial never has anything thrown away.
bool checkIsDoubleTap();
