/*
 * Opens one of two store addresses, chosen by a global flag.
 */
#include "frontend/links.h"

#include "engine/system.h"
#include "foundation/globals.h"

void openStorePage() { openLink(isStoreSamsung ? links::otherStorePage : links::storePage); }
