#pragma once

#include "foundation/windows/window.h"

class PickPlate_PAPopup;

// Asks whether to leave with the gifts so far.
class PickPlate_ExitPopup : public Window {
public:
    explicit PickPlate_ExitPopup(PickPlate_PAPopup& plates);
};
