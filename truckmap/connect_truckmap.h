#pragma once

// Enters what the foundation needs from here.
void connectTruckMap();
