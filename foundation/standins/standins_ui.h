#pragma once

// How the pictures that all screens share look while their artwork is missing. To be called once, at the start.
void addSharedStandIns();
