/*
 * Carries purchases from notes in the settings to flags that can be counted and taken.
 * keepPurchase leaves the note at once, from any thread, and queues setFlags to turn the waiting
 * notes into flags on the game's thread. Until acceptPurchases has run, keepPurchase answers
 * false.
 */
#include "foundation/app/host_purchases.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/host_inbox.h"
#include "foundation/progress/sums.h"

#include <atomic>

namespace {

std::atomic<bool> isAccepting = false;

// How many purchases found their flag set already.
std::string repeatsKey(const std::string& flag) { return "Repeats_" + flag; }

void setFlags() {
    for (const std::string& flag : settings().takeNotes()) {
        logLine("%s ==> Purchased", flag.c_str());
        // Counted before the flag is set again. The first purchase finds 0 and stores no repeats;
        // the second finds 1 and stores 1; the third finds 2 and stores 2, so that purchasesOf
        // then gives 2 + 1 = 3.
        if (const int earlier = purchasesOf(flag)) settings().setInt(repeatsKey(flag), earlier);
        settings().setBool(flag, true);
    }
    settings().flush();
}

}  // namespace

void acceptPurchases() {
    isAccepting = true;
    fromHost(setFlags);
}

bool keepPurchase(const std::string& flag) {
    if (!isAccepting || !settings().leaveNote(flag)) return false;
    fromHost(setFlags);
    return true;
}

int purchasesOf(const std::string& flag) {
    return settings().getBool(flag) ? sumOf(settings().getInt(repeatsKey(flag)), 1) : 0;
}

int takePurchases(const std::string& flag) {
    // Must be read first, since purchasesOf answers 0 once the flag is cleared.
    const int purchases = purchasesOf(flag);
    settings().setBool(flag, false);
    settings().forget(repeatsKey(flag));
    settings().flush();
    return purchases;
}
