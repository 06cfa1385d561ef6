/*
 * Sends a change and covers the window until the change shows, fails or runs out of time. start()
 * resets the counter and the failure flag before it sends, so nothing left by an earlier write can
 * end this one. update() then looks every frame.
 */
#include "teams/membership/awaited_write.h"

#include "cloud/records.h"
#include "engine/engine.h"
#include "engine/trace.h"
#include "foundation/app/host_bridge.h"

namespace {

void clearCounter(const std::string& step) {
    settings().setInt(step, 0);
    settings().flush();
}

}  // namespace

void AwaitedWrite::start(Node& window, Write write, Outcome ended) {
    clearCounter(write.step);
    isMAPUpdateFail = false;
    demoClass::setMapUpdateCount(write.step);
    write.send();
    window.add(std::make_unique<AwaitedWrite>(std::move(write), std::move(ended)), layer, fetching);
}

AwaitedWrite::AwaitedWrite(Write write, Outcome ended) : write_(std::move(write)), ended_(std::move(ended)) {
    updateEveryFrame();
    after(patience, [this] { end(); });
}

void AwaitedWrite::update(float) {
    // With reports at 0 the counter holds nothing up, and the updating flags and the snapshots
    // decide.
    const bool reported = demoClass::isMapUpdateCount(write_.step) >= write_.reports;
    if (isMAPUpdateFail || (reported && !isUserMAPUpdating && !isTeamMAPUpdating && write_.shows())) end();
}

// What the snapshots show has happened, even if its report got lost.
void AwaitedWrite::end() {
    traceLine("readLeaderboard %s", write_.step.c_str());
    clearCounter(write_.step);
    remove();
    ended_(write_.shows());
}
