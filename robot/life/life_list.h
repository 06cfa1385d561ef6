#pragma once

#include <optional>
#include <string>
#include <vector>

class Diary;

// What a whole life holds, as lines of the diary: the windows that come, the tutorials and the deeds.
std::vector<std::string> lifeList();

std::string tutorialStep(int identity);  // its line
inline constexpr auto lastDeed = "did: win the last truck's last key";
// Notes those that the running game shows to be done.
void noteDeeds(Diary&);

// The first that still hides a key.
std::optional<int> truckToPlay();
