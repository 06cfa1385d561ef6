#include "minigame/connect_minigame.h"

void connectMiniGame() {}
