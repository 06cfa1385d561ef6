#pragma once

#include <optional>

// The id of the popup that opens by itself on this entry of the map, if any. Asking uses its occasion up, but not
// that of tasks to be claimed. An urgent one opens before the player can do anything; the others give way to a tutorial
// or a tap.
std::optional<int> takeUrgentPopup();
std::optional<int> takeDuePopup();
