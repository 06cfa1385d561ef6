#pragma once

// Enters the stand-ins of the food carnival.
void connectMiniGame();
