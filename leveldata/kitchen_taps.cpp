#include "leveldata/kitchen_taps.h"

#include "foundation/globals.h"

bool checkIsDoubleTap() { return IsDoubleTap && !isHintAvailable; }

bool checkForHintTap(int station) { return !isHintAvailable || station == HintIdentity; }
