#pragma once

// Taps anywhere in a truck's kitchen, once and twice, level after level, for so many seconds. Then a chef takes over:
// true when he can still serve two customers.
bool tapWildly(int truck, float seconds, unsigned seed);
