#pragma once

// How the Birthday party kitchen looks while its artwork is missing. To be called once, at the start.
void addBirthdayStandIns();
