/*
 * Keeps the carnival's progress in the settings: the running level, the gifts won, the free play
 * and two timed periods. Winning a level checks it against the next milestone, grants a gift if it
 * matches, and moves the level on. Leaving a level saves a flag that the next map takes back to
 * open the popup. The map also starts the button's period, and ends it once the last gift is won.
 */
#include "minigame/carnival_progress.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/event_registry.h"
#include "events/substitution.h"
#include "foundation/progress/timers.h"
#include "foundation/upward.h"
#include "leveldata/progress.h"

#include <algorithm>

namespace {

constexpr auto levelKey = "MiniGame_RunningLevels";
constexpr auto giftsKey = "MiniGame_CompleteRewardLevels";
constexpr auto playedKey = "MiniGamePlayedOnceFree";
constexpr auto reopenKey = "AutoOpenMiniGame";

constexpr int hour = 3600;

// A stretch of real time. The start under its own key knows no month, so a timer slot does the counting.
struct Period {
    const char* startKey;
    const char* lengthKey;  // 0 once it is over
    int length;
    int slot;
    // On the 3rd at 05:10:20 the start is saved as 277820 seconds with the day counted, and as
    // 18620 without it.
    bool startHasDay;

    void begin() const {
        const std::tm now = localTime(wallClock());
        const int hours = (startHasDay ? 24 * now.tm_mday : 0) + now.tm_hour;
        settings().setInt(startKey, hours * hour + now.tm_min * 60 + now.tm_sec);
        settings().setInt(lengthKey, length);
        SaveTimeCommon(slot);  // flushes
    }
    void end() const {
        settings().setInt(lengthKey, 0);
        settings().flush();
    }
    double left() const {
        if (settings().getInt(lengthKey) < 1) return 0;
        const double seconds = timeLeft(slot, length);
        // Writes the end down once; later calls stop at the zero length above without asking the
        // timer.
        if (seconds <= 0) end();
        return seconds;
    }
};

constexpr Period videoLock{"MiniGame_Video_StartTimeSeconds", "MiniGame_Video_TotalSeconds", 2 * hour,
                           carnivalVideoSlot, false};
constexpr Period button{"MiniGame_Button_StartTimeSeconds", "MiniGame_Button_TotalSeconds", 12 * hour,
                        carnivalButtonSlot, true};

std::vector<Gift> drawGift(int number) {
    using namespace gift;
    if (number == 1) return {{candy, 3}};
    if (number == 2) return {{coins, 500}};
    if (number == 3) return {{extraChance, 1}, {unlimitedHearts, 30}};
    if (number == 4) return {{diamonds, 100}};
    // The fifth and last gift is seven items at once. Two of them may be replaced by drawn ones,
    // and stay as listed when the draw gives nothing.
    std::vector<Gift> last{{instaServe, 3},  {instaCook, 5},      {doubleCoins, 4},     {noBurn, 1},
                           {extraChance, 1}, {extraCustomers, 1}, {unlimitedHearts, 30}};
    last[2] = drawIngredient({1, 2}).value_or(last[2]);
    if (oneInFour()) last[1] = drawTickets().value_or(last[1]);
    return last;
}

// Stops at the last level, so winning level 15 leaves the player there.
void INCMiniGameLevel() { settings().setInt(levelKey, std::min(getMiniGameRunningLevel() + 1, MiniGameTotalLevels)); }
void INCCompleteRewardLevel() { settings().setInt(giftsKey, getCompleteRewardLevel() + 1); }

void store(const char* key, bool value) {
    settings().setBool(key, value);
    settings().flush();
}

}  // namespace

void resetCarnivalOnce() {
    constexpr auto done = "MiniGame_Reset";
    // The mark is saved together with the reset values, so later calls leave the player's progress
    // alone.
    if (settings().getBool(done)) return;
    settings().setInt(levelKey, 1);
    settings().setInt(giftsKey, 0);
    settings().setBool(playedKey, false);
    store(done, true);
}

// Clamped so that a missing or odd saved value still names a playable level.
int getMiniGameRunningLevel() { return std::clamp(settings().getInt(levelKey), 1, MiniGameTotalLevels); }
int getCompleteRewardLevel() { return std::clamp(settings().getInt(giftsKey), 0, carnivalGifts); }

bool isCarnivalFree() { return !settings().getBool(playedKey); }
void useFreePlay() { store(playedKey, true); }
void startVideoLock() { videoLock.begin(); }
double videoLockLeft() { return videoLock.left(); }

CarnivalWin winCarnivalLevel() {
    const OneFlush together;
    CarnivalWin win{.level = getMiniGameRunningLevel()};
    const int won = getCompleteRewardLevel();
    // Gifts come strictly in order. With two won, only level 6 matches and brings gift 3; after
    // five the first test keeps the index inside the array.
    if (won < carnivalGifts && MiniGameWinRatio[static_cast<std::size_t>(won)] == win.level) {
        INCCompleteRewardLevel();
        win.gifts = drawGift(won + 1);
        grantAll(win.gifts);
    }
    // Comes after the milestone test, which needs the level just won.
    INCMiniGameLevel();
    settings().flush();
    return win;
}

void leaveCarnival() {
    // Saved before leaving, because putCarnivalOnMap reads it when the map is built.
    store(reopenKey, true);
    if (upward().leaveLevel) upward().leaveLevel();
}

CarnivalOnMap putCarnivalOnMap() {
    const bool reopens = settings().getBool(reopenKey);
    // Cleared even if the carnival turns out to be absent, so one return opens the popup at most
    // once.
    if (reopens) store(reopenKey, false);
    isMiniGameHintRunning = false;
    if (getReachTruckGlobal() < GetEventUnlockTruckNum(event::miniGame)) return CarnivalOnMap::Absent;
    if (getCompleteRewardLevel() == carnivalGifts) {
        button.end();
        return CarnivalOnMap::Absent;
    }
    // A period that has run out begins anew here, at the next map, and not while the button is on
    // show.
    if (button.left() <= 0) button.begin();
    isMiniGameHintRunning = !reopens;
    return reopens ? CarnivalOnMap::ButtonAndPopup : CarnivalOnMap::Button;
}

double carnivalButtonTimeLeft() { return button.left(); }
