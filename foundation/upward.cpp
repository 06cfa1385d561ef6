/*
 * Holds the one shared table of entries, built with its defaults on the first call.
 */
#include "foundation/upward.h"

Upward& upward() {
    static Upward table;
    return table;
}
