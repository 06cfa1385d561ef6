#pragma once

// What a tap in the kitchen may do just now.

// The second tap on the same thing throws it away. A tutorial never has anything thrown away.
bool checkIsDoubleTap();
// While a tutorial runs only the station that its hand points at reacts.
bool checkForHintTap(int station);
