#pragma once

// Enters the stand-ins of the food carnival, and what lower folders need from here.
void connectMiniGame();
