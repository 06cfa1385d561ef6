/*
 * Writes formatted lines to the standard error stream, but drops them until showTraces has turned
 * them on.
 */
#include "engine/trace.h"

#include <cstdarg>
#include <cstdio>

namespace {

bool shown = false;

}  // namespace

void showTraces(bool show) { shown = show; }

void traceLine(const char* format, ...) {
    if (!shown) return;
    va_list arguments;
    va_start(arguments, format);
    std::vfprintf(stderr, format, arguments);
    va_end(arguments);
    std::fputc('\n', stderr);
}
