#pragma once

#include <ctime>
#include <functional>
#include <string>

// What the game asks of the machine around it.

// A plain line in the game's log, printf style. Text from outside is an argument, never the format.
[[gnu::format(printf, 1, 2)]] void logLine(const char* format, ...);
std::string formatted(const char* format, ...) __attribute__((format(printf, 1, 2)));

// Wall-clock time, for countdowns that go on while the game is closed. A test sets its own.
std::time_t wallClock();
void setWallClock(std::function<std::time_t()>);
std::tm localTime(std::time_t);

void showMessageBox(const std::string& title, const std::string& text);
void openLink(const std::string& address);
// Where message boxes and links go; the desktop window sets these. Without one they only reach the log.
struct SystemHandlers {
    std::function<void(const std::string& title, const std::string& text)> messageBox;
    std::function<void(const std::string& address)> link;
};
void setSystemHandlers(SystemHandlers);
