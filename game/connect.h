#pragma once

// Puts the game together: every folder enters what the folders below it need. Once, before the first scene.
void connectGame();
