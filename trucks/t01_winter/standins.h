#pragma once

// How the Winter kitchen looks while its artwork is missing. To be called once, at the start.
void addWinterStandIns();
