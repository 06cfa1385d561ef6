#pragma once

// What this truck looks like where its artwork is missing.
void addHalloweenStandIns();
