/*
 * Passes the call on to addCarnivalStandIns and keeps no state.
 */
#include "minigame/connect_minigame.h"

#include "minigame/standins.h"

void connectMiniGame() { addCarnivalStandIns(); }
