/*
 * Tells whether something has become ready since the last call, comparing bit masks.
 */
#include "events/new_claims.h"

#include "engine/engine.h"

bool takeNewClaims(const std::string& seenKey, int things, bool (*isReady)(int thing)) {
    int ready = 0;  // a bit for each
    for (int thing = 0; thing < things; ++thing) ready |= isReady(thing) << thing;
    const int seen = settings().getInt(seenKey);
    if (ready == seen) return false;
    // Bits that went out are stored too, so a thing that becomes ready again later counts as new.
    settings().setInt(seenKey, ready);
    settings().flush();
    return (ready & ~seen) != 0;
}
