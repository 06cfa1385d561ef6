#pragma once

#include <string>
#include <vector>

// What the loading overlay may tell the player, who is at this level of all trucks, counted in play order.
std::vector<std::string> loadingTips(int level);
