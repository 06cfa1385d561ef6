#pragma once

#include "foundation/windows/window.h"

// Where the ingredients of the signature dish come from: a row of events to scroll through, each with those it gives.
class SignatureDish_InfoPopup : public Window {
public:
    SignatureDish_InfoPopup();
};
