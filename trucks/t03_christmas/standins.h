#pragma once

// How the Christmas kitchen looks while its artwork is missing. To be called once, at the start.
void addChristmasStandIns();
