/*
 * Reads both global flags at each call, so an available hint blocks throwing away at once.
 */
#include "leveldata/kitchen_taps.h"

#include "foundation/globals.h"

bool checkIsDoubleTap() { return IsDoubleTap && !isHintAvailable; }
