#pragma once

#include <functional>
#include <vector>

// Plays a game for each number, on all the cores that it may use. A game has its state in globals, so each gets a
// process of its own. True when all went well; one that crashes is named in the log, as "truck 7" for the `kind`
// "truck".
bool sideBySide(const char* kind, const std::vector<int>& numbers, const std::function<bool(int number)>& play);
