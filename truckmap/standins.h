#pragma once

// How the map and its trucks look while their artwork is missing. To be called once, at the start.
void addMapStandIns();
