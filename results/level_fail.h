#pragma once

#include "foundation/windows/window.h"

// The level is lost, and a heart with it. Tells how near the goal was and what would help next time.
class LevelFail : public Window {
public:
    LevelFail();
};
