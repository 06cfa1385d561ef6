/*
 * Adds the drawn pictures of the aquarium, for connectEvents to call.
 */
#pragma once

void addAquariumStandIns();
