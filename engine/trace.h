#pragma once

// What the game does step by step, for whoever looks for a fault: in the log like logLine, but only on request.
[[gnu::format(printf, 1, 2)]] void traceLine(const char* format, ...);
void showTraces(bool);
