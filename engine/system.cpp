/*
 * Formats text, writes the log, tells the time and passes message boxes and links on. The clock
 * and the handlers are replaceable functions kept for the whole program; while they are empty, the
 * real clock is used and messages and links are only logged.
 */
#include "engine/system.h"

#include <cstdarg>
#include <cstdio>
#include <utility>

namespace {

std::function<std::time_t()> clockOfTest;
SystemHandlers handlers;

std::string formattedList(const char* format, va_list arguments) {
    va_list again;
    // Measuring uses up an argument list, so it works on a copy and leaves the original for the
    // writing below.
    va_copy(again, arguments);
    const int length = std::vsnprintf(nullptr, 0, format, again);
    va_end(again);
    // A negative length means that formatting failed; that too gives an empty text.
    if (length <= 0) return {};
    std::string text(static_cast<std::size_t>(length), '\0');
    // The extra one is for the closing zero, which lands on the string's own: "hello" has length 5
    // and a limit of 6.
    std::vsnprintf(text.data(), text.size() + 1, format, arguments);
    return text;
}

}  // namespace

void logLine(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    const std::string line = formattedList(format, arguments);
    va_end(arguments);
    // The finished line is an argument here, so percent signs in it aren't read as a format again.
    std::fprintf(stderr, "%s\n", line.c_str());
}

std::string formatted(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    std::string text = formattedList(format, arguments);
    va_end(arguments);
    return text;
}

// Setting an empty function brings back the real time.
std::time_t wallClock() { return clockOfTest ? clockOfTest() : std::time(nullptr); }

void setWallClock(std::function<std::time_t()> clock) { clockOfTest = std::move(clock); }

std::tm localTime(std::time_t time) {
    std::tm parts{};
    localtime_r(&time, &parts);
    return parts;
}

void showMessageBox(const std::string& title, const std::string& text) {
    logLine("Message: %s: %s", title.c_str(), text.c_str());
    if (handlers.messageBox) handlers.messageBox(title, text);
}

void openLink(const std::string& address) {
    logLine("Link: %s", address.c_str());
    if (handlers.link) handlers.link(address);
}

void setSystemHandlers(SystemHandlers those) { handlers = std::move(those); }
