/*
 * Runs a full sync as a card that polls global flags in every frame. It waits until the app has
 * stopped writing an old account, reads everything, writes everything back, and then shows the
 * outcome before it removes itself. DataSave starts the reads and writes, and their reports arrive
 * as flags, which must be cleared before each start. The wait is timed for each stage, and a stage
 * that takes too long ends the sync as failed.
 */
#include "cloud/sync_progress.h"

#include "cloud/data_save.h"
#include "cloud/pull_callbacks.h"
#include "engine/engine.h"
#include "engine/trace.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>
#include <utility>

namespace {

constexpr int cardZ = 100000;

void forgetReadReports() {
    isDataRecoverFail = isDataRecoverFailNoDoc = isDataRecover = isDataReadAllDone = isDataOutdated = false;
}
void forgetWriteReports() { isWriteDataDone = isWriteDataFail = false; }

long unlockedTrucks() {
    // Only status 1 counts as unlocked.
    return std::ranges::count_if(TruckSequence, [](int truck) { return getTruckStatus(truck) == 1; });
}

}  // namespace

void SyncProgress::open(Node& screen, Refresh refresh) {
    if (!screen.child(popup::syncCard))
        screen.add(std::make_unique<SyncProgress>(std::move(refresh)), cardZ, popup::syncCard);
}

void SyncProgress::watchFor(Node& screen, Refresh refresh, std::function<bool()> mustWait) {
    screen.every(2, DataSave::saveOnceOnline);
    screen.every(0.05f, [&screen, refresh = std::move(refresh), mustWait = std::move(mustWait)] {
        // Both are needed: a player who is signed in, and a first sync that is still due.
        if (!isSignIn || !isDataSyncFirstTime) return;
        if (stage().scene()->child(popup::loading)) return;  // left to the next screen
        const Window* const front = Window::frontmost();
        if ((front && (front->busy() || front->awaitsVideo())) || (mustWait && mustWait())) return;
        // Lowered before the card opens, or the next tick would find the sync still due.
        isDataSyncFirstTime = false;
        open(screen, refresh);
    });
}

SyncProgress::SyncProgress(Refresh refresh) : refresh_(std::move(refresh)) {
    MSSprite* const card = picture("STP_SignInBTN.png", {568, 350});
    createTPSprite(card, "STP_SignInBTNLogo.png", {54, 31});
    status_ = writeText(
        card, "Sync In Progress...", {124, 30},
        {.font = fonts::light, .size = 40, .box = {280, 50}, .colour = {3, 106, 223}, .across = Across::Left});
    status_->setAnchor({0, 0.5f});

    updateEveryFrame();
    // With no old account being written, reading starts right here, without waiting for a frame.
    awaitTurn();
}

void SyncProgress::read() {
    stage_ = Stage::Reading;
    // Reports left from an earlier read would end this one at once, so they go before the new
    // request.
    forgetReadReports();
    waited_ = 0;
    // Counted before the request, so that a truck unlocked while it runs shows up as a difference.
    trucksRead_ = unlockedTrucks();
    DataSave::readAllData();
}

// A sync that went with its screen is made up for on the next one.
SyncProgress::~SyncProgress() {
    if (stage_ != Stage::Over) isDataSyncFirstTime = true;
}

void SyncProgress::enter() { enterAtOnce(); }

void SyncProgress::update(float seconds) {
    waited_ += seconds;
    if (stage_ == Stage::Waiting) return awaitTurn();
    if (stage_ == Stage::Reading) return awaitRead();
    if (stage_ == Stage::Writing) return awaitWrite();
}

bool SyncProgress::givesUp() const {
    constexpr float withoutConnection = 6;
    constexpr float withoutAnswer = 30;
    // The time runs from the start of the stage, not from the loss of the connection: one lost
    // after 10 seconds ends the wait at once.
    return waited_ >= withoutAnswer || (waited_ >= withoutConnection && !demoClass::CheckInternetConnection());
}

void SyncProgress::awaitTurn() {
    // Reading now could mix the new account's progress with what the app still fetches for the old
    // one.
    if (!appWritesOldAccount()) return read();
    if (givesUp()) finish(false, 1, {});
}

void SyncProgress::awaitRead() {
    // An outdated answer starts the read over, with its full time again.
    if (isDataOutdated) return read();
    // A read that is complete counts even if the time has run out by now.
    if (!isDataReadAllDone && givesUp()) {
        traceLine("sync : No INternet : isDataRecoverFail = %d", isDataRecoverFail);
        isDataRecoverFail = true;
    }
    if (isDataRecoverFail || isDataRecoverFailNoDoc) {
        traceLine("sync :  : isDataRecoverFail = %d", isDataRecoverFail);
        traceLine("sync :  : isDataRecoverFailNoDoc = %d", isDataRecoverFailNoDoc);
        forgetReadReports();
        return finish(false, 1, {});
    }
    if (!isDataReadAllDone) return;
    // An app reads and writes the trucks that are unlocked, and these may be more now. None is written unread.
    if (unlockedTrucks() > trucksRead_) return read();
    traceLine("Sync Read Done");
    isDataSyncFirstTime = false;  // if this read has raised it, this is that sync
    forgetReadReports();
    // Before writeAllData, which may be answered at any time after the call.
    forgetWriteReports();
    stage_ = Stage::Writing;
    waited_ = 0;
    DataSave::writeAllData();
}

void SyncProgress::awaitWrite() {
    if (!isWriteDataDone && !isWriteDataFail && !givesUp()) return;
    traceLine("Sync Done");
    // Success needs the done report without a failure; running out of time counts as failed. The
    // new screen is shown in both cases.
    finish(isWriteDataDone && !isWriteDataFail, 2, refresh_);  // what was read is merged either way
    forgetWriteReports();
}

void SyncProgress::finish(bool succeeded, float shownFor, Refresh refresh) {
    // Stops the polling in update, and tells the destructor that nothing has to be made up for.
    stage_ = Stage::Over;
    status_->setText(MultiLanguage(succeeded ? "Data Sync Success!" : "Data Sync Failed. Try Again!"));
    after(shownFor, [this, refresh = std::move(refresh)] {
        // Without a refresh, as after a failed read, only the card goes.
        if (refresh) stage().show(refresh());
        remove();
    });
}
