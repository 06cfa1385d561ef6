#pragma once

#include <string>
#include <vector>

// The sounds of a level are read while its target is shown, or the first playing of each would begin a little late.
// They are forgotten with the level.
void preloadSound(const std::vector<std::string>& files);
const std::vector<std::string>& getPlayAreaCommonSoundList();  // those of every level, which stay
void noteSound(const std::string& file);                       // that is heard without having been read ahead
void unloadLevelSounds();
