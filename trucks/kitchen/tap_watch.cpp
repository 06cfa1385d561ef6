/*
 * Compares each touch with a waiting first one and puts the result in the global IsDoubleTap.
 */
#include "trucks/kitchen/tap_watch.h"

#include "foundation/globals.h"

void TapWatch::began(Vec2 at) {
    if (waiting_) {
        waiting_ = false;
        // A distant second tap ends the wait too, so the third starts afresh.
        if ((at - first_).length() >= 50) return;
        timekeeper_.cancel(pending_);
        IsDoubleTap = true;
        return;
    }
    IsDoubleTap = false;
    waiting_ = true;
    first_ = at;
    timekeeper_.cancel(pending_);
    pending_ = timekeeper_.after(0.4f, [this] { resetDoubleTap(); });
}

void TapWatch::resetDoubleTap() {
    timekeeper_.cancel(pending_);
    IsDoubleTap = false;
    waiting_ = false;
}
