/*
 * Books a won level and then shows what it brought. LevelValues does all the saving and returns a
 * Gain; the constructor only draws from that Gain, so LevelValues has to run first and exactly
 * once for each win. Both read the level being played from the globals RunningTruck, WhichLevel
 * and WhichSubLevel, which therefore must not change until the window closes. Closing leads back
 * to the same level, while next also moves WhichLevel on.
 */
#include "results/level_complete.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/daily_tasks/task_progress.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/confetti.h"
#include "leveldata/keys.h"
#include "leveldata/ptglv.h"
#include "leveldata/trucks.h"
#include "results/after_level.h"
#include "results/double_coins.h"
#include "teams/friends/friend_strip.h"

#include <algorithm>

namespace {

constexpr int starsOfExtraShift = 4;

// Advertisements, offers and the mystery box come after so many won levels.
void countLevel() {
    ++FullAdCount;
    LoadingTextStep = 2;
    for (const auto* counter : {"FullAdCTR", "PlayedLevelForOffer", "PlayedLevelForMystery"}) {
        settings().setInt(counter, sumOf(settings().getInt(counter), 1));
    }
}

// How far the player has come, for friends to see.
void tellFriends() {
    const int levels = shownLevel(getReachLevel(RunningTruck));
    // The stored level never goes down, even when an earlier truck is played again.
    settings().setInt("UDTopLevelNew", std::max(levels, settings().getInt("UDTopLevelNew")));
    int farthest = settings().getInt("UDReachTruckNew");
    // Trucks are compared by their index, not by their identity. The reach level saved below
    // belongs to the farthest truck, which needn't be the running one.
    if (getTruckIndex(RunningTruck) > getTruckIndex(farthest)) farthest = RunningTruck;
    settings().setInt("UDReachTruckNew", farthest);
    settings().setInt("UDReachTruckLevelNew", getReachLevel(farthest));
}

// What comes next on the same level.
std::string partToPlay(int stars) {
    // Stars count the parts already won: with 1 star the button names part 2. From 3 stars on,
    // only the extra shift can be left.
    if (stars < 3) return getLevelTitle(WhichLevel, stars + 1);
    return isExtraShiftDue(RunningTruck, WhichLevel) ? "Extra Shift" : "Try Again";
}

}  // namespace

LevelComplete::Gain LevelComplete::LevelValues(int coins) {
    const OneFlush together;
    // The key and the best score are read before anything is written; afterwards they would
    // already include this win, and neither a new key nor an improvement could be told.
    const bool hadKey = hasKeyOfLevel(RunningTruck, WhichLevel);
    const int best = getTruckLevelScore(RunningTruck, WhichLevel, WhichSubLevel);
    // With a best of 120, earning 150 pays 30 and stores 150; earning 100 pays nothing and keeps
    // 120. In an extra shift, 150 would be paid in full.
    const int more = std::max(coins - best, 0);
    Gain gain{.coins = coins, .best = best, .paid = IsExtraShiftEnable ? coins : more};
    if (gain.paid > 0) INCCoin(gain.paid);
    if (more > 0) {
        setTruckLevelScore(RunningTruck, WhichLevel, WhichSubLevel, coins);
        setTruckLevelScoreNew(RunningTruck, WhichLevel, WhichSubLevel, coins);
    }
    // The number of the part that was won serves as the number of stars, so part 2 stores 2; the
    // extra shift stores 4.
    setNumberOfStar(RunningTruck, WhichLevel, IsExtraShiftEnable ? starsOfExtraShift : WhichSubLevel);
    setReachLevel(RunningTruck, WhichLevel + 1);
    // The daily task counts all coins earned in the level, even those that weren't paid out.
    incDailyChallangeValue(task::coinsEarned, coins);
    gain.eventItems = feedEvents();
    countLevel();
    if (isAnyLogin()) tellFriends();
    settings().flush();

    // Read back after saving, so the window shows what is stored for the level rather than just
    // the part played now.
    gain.stars = getNumberOfStar(RunningTruck, WhichLevel);
    gain.key = !hadKey && hasKeyOfLevel(RunningTruck, WhichLevel);
    return gain;
}

LevelComplete::LevelComplete(const Gain& gain) {
    playSound("level completed_final.mp3", false);
    frame("Sc9Pop_BG.png", {600, 490}, {568, 305});
    title(getLevelTitle(WhichLevel, WhichSubLevel));
    addStars(gain.stars);
    if (gain.key) picture("LevelKey.png", {800, 435}, 1);

    picture("CommonBigCoin.png", {500, 347})->setScale(0.6f);
    Text* const sum = text(formatted("+%d", gain.paid), {600, 347}, {fonts::title, 44, {130, 55}});
    // The amount is copied into the callback because the Gain is only borrowed and may be gone
    // when the player takes the offer.
    offerDoubleCoins(*this, root(), {745, 349}, gain.paid,
                     [sum, paid = gain.paid] { sum->setText(formatted("+%d", sumOf(paid, paid))); });
    panel("Sc9Pop_Common_BackIMG2.png", {568, 247}, {440, 122});
    addRow(281, "Coins", gain.coins);
    addRow(247, "Combo", PTGLV::instance().getComboCoin());
    addRow(213, "Best before", gain.best);
    for (int place = 0; const EventItem& item : gain.eventItems) addEventCollectCounter(item, place++);
    DailyTaskCreate(root(), {1000, 350});
    root()->add(std::make_unique<FriendStrip>(*this, 600))->setPosition(268, 2);

    button("Sc9Pop_BlueBTN.png", {448, 130}, partToPlay(gain.stars), [this] { close(); });
    button("Sc9Pop_GreenBTN.png", {688, 130}, "Continue", [this] { next(); });
    closeButton({850, 525});
    onClosed([] { goToLevel(WhichLevel); });
    ignoreTaps(stillTapping);
    LevelCompleteParticle(this, 100);
}

void LevelComplete::addStars(int earned) {
    constexpr float distance = 115;
    // There are at least three places, so missing stars show as empty backs; a fourth place
    // appears only when four are earned.
    const int places = std::max(earned, 3);
    for (int i = 0; i < places; ++i) {
        // Centres the row: three places lie at -115, 0 and 115 from the middle, four at -172.5,
        // -57.5, 57.5 and 172.5.
        const float fromMiddle = static_cast<float>(i) - static_cast<float>(places - 1) / 2;
        const Vec2 place{middle.x + distance * fromMiddle, 435};
        picture("LevelStarBack.png", place);
        if (i >= earned) continue;
        MSSprite* const star = picture("LevelStar.png", place, 1);
        star->setScale(0);
        // The stars pop in one after another, at 0.4, 0.65 and 0.9 seconds, each with its own
        // sound.
        star->run(seq(wait(0.4f + 0.25f * static_cast<float>(i)),
                      call([] { playSound("level complete star add.mp3", false); }),
                      scaleTo(1, 0.25f).eased(Ease::BackOut)));
    }
}

void LevelComplete::addRow(float y, const char* caption, int coins) {
    text(caption, {510, y}, {.size = 30, .box = {270, 34}, .across = Across::Left});
    text(std::to_string(coins), {705, y}, {.size = 30, .box = {100, 34}, .across = Across::Right});
}

// One below the other, left of the frame.
void LevelComplete::addEventCollectCounter(const EventItem& item, int place) {
    const float row = static_cast<float>(place);
    // Plates go down in steps of 84, to 480, 396 and so on, and each enters 0.2 seconds after the
    // one above it.
    Node* const plate = panel("Sc9Pop_Common_BackIMG2.png", {175, 480 - 84 * row}, {160, 74});
    AdjustScale1(createTPSprite(plate, item.picture, {44, 37}), 60);
    writeText(plate, formatted("+%d", item.amount), {114, 37}, {.font = fonts::title, .size = 38, .box = {70, 44}});
    PopupItemEntryScale(plate, 0.6f + 0.2f * row, 1);
}

void LevelComplete::next() {
    // The overlay on the way to the map still has a tip about the won level.
    onClosed([next = getLevelToPlay(RunningTruck)] { WhichLevel = next; });
    close();
}
