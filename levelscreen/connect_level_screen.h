#pragma once

// Enters what the map needs from here, and how this screen's pictures look while their artwork is missing.
void connectLevelScreen();
