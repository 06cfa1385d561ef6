#pragma once

#include <string>

// Files in this folder come before all others, also when it comes only while the game runs: pictures, sounds and fonts
// that were missing are found the next time they are asked for. Sheets are to be added again.
void mount(const std::string& folder);
