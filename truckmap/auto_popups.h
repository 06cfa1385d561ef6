#pragma once

#include <optional>

// The id of the popup that opens by itself on this entry of the map, if any. Asking uses its occasion up.
std::optional<int> takeDuePopup();
