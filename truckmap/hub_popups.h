#pragma once

#include "foundation/windows/window.h"

#include <memory>

// Everything that opens over the map, by popup id (foundation/windows/hub.h). Each popup knows what its argument means.
std::unique_ptr<Window> createHubPopup(int id, int argument);
