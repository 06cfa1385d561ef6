/*
 * Follows a download by looking once a second at the global isDownloadStart, which press() sets
 * too. Idle turns to Downloading when the flag is up and back when it falls; Unavailable is final,
 * and neither a press nor an update leaves it.
 */
#include "frontend/download_all_button.h"

#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/window.h"

DownloadAllButton::DownloadAllButton() {
    setTexture("NWSTP_DowndBTN.png");
    const Vec2 centre{size().width / 2, size().height / 2};
    bar_ = createBar(this, "NWSTP_DowndProgress.png", centre);
    title_ = writeText(this, "", centre + Vec2{0, 10},
                       {.font = fonts::title,
                        .size = 40,
                        .box = {size().width - 40, 50},
                        .colour = {255, 255, 255},
                        .outline = {0, 60, 128},
                        .outlineWidth = 1});
    megabytes_ = writeText(this, "", centre - Vec2{0, 15},
                           {.font = fonts::light, .size = 25, .box = {60, 25}, .colour = {0, 50, 124}});
    // Picks up a download that is already running without waiting a second for the timer.
    run(call([this] { updateDownloadProgress(); }));
    every(1, [this] { updateDownloadProgress(); });
}

// False from downloadAllTruck(true) means there is nothing to offer: the size disappears and the
// title moves to the middle of the bar.
void DownloadAllButton::showOffer() {
    bar_->setPercent(0);
    title_->setText(MultiLanguage("Download All"));
    if (demoClass::downloadAllTruck(true)) return megabytes_->setText(formatted("%.1f MB", getTruckDownloadSize()));
    state_ = State::Unavailable;
    Window::around(*this)->enable(this, false);
    megabytes_->setVisible(false);
    title_->setPosition(bar_->position());
}

void DownloadAllButton::press() {
    if (state_ != State::Idle) return;
    if (!demoClass::CheckInternetConnection()) return demoClass::ShowInternetMsg();
    if (demoClass::isDownloadRunning() || !demoClass::downloadAllTruck(false)) return;
    // Must be set before the next update, which would otherwise take the download for finished.
    isDownloadStart = true;
    DW_Percentage = 0;
    showDownloading();
}

void DownloadAllButton::showDownloading() {
    state_ = State::Downloading;
    bar_->setPercent(5);
    title_->setText(MultiLanguage("Downloading") + " ...");
}

void DownloadAllButton::updateDownloadProgress() {
    constexpr float creepsTo = 20;  // while the app reports nothing
    if (state_ == State::Idle && isDownloadStart) return showDownloading();
    if (state_ != State::Downloading) return;
    if (!isDownloadStart) {
        state_ = State::Idle;
        // The full text stays for 3 seconds. A new download may begin meanwhile, and its display
        // must not be overwritten by the offer.
        after(3, [this] {
            if (state_ == State::Idle) showOffer();
        });
    } else if (const float reported = demoClass::getDownloadingPercentage(); reported > bar_->percent()) {
        // The bar never goes back: at 15, a report of 12 is passed over and the bar creeps to 16.
        // From 5 it needs 15 updates to reach 20, where it waits for a higher report.
        bar_->setPercent(reported);
    } else if (bar_->percent() < creepsTo) {
        bar_->setPercent(bar_->percent() + 1);
    }
}
