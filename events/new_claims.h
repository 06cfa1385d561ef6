#pragma once

#include <string>

// The map opens a list of things to claim by itself when one more of them is ready. What the player has left there once
// doesn't open it again. `seenKey` remembers that; 0 forgets it.
bool takeNewClaims(const std::string& seenKey, int things, bool (*isReady)(int thing));
