#pragma once

class Hub;

// Starts the first tutorial of the map that is due and wasn't seen yet. False when there is none.
bool startHubTutorial(Hub&);
