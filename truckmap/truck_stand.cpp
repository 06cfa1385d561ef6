/*
 * Draws one truck's stand from its state and from whether it is selected. Whenever one of the two
 * changes, build() throws all children away and draws them anew, so pointers to parts must not be
 * kept across a change. An open stand shows keys and stars won, any other one shows the keys still
 * needed and a lock. celebrateOpening() therefore has to start on a stand that isn't open, and
 * switches it to open halfway through.
 */
#include "truckmap/truck_stand.h"

#include "engine/system.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/truck_table.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/keys.h"

#include <algorithm>
#include <string>
#include <utility>

namespace {

constexpr float middle = TruckStand::area.width / 2;
constexpr Vec2 truckAt{middle, 318};
// The stand is 300 wide, so the middle is 150 and the lock hangs at 172.
constexpr Vec2 lockAt{middle + 22, 282};
constexpr Vec2 signAt{middle, 146};
constexpr Vec2 buttonAt{middle, 48};
constexpr Colour asleep{150, 150, 182, 255};

const TextLook onSign{.size = 26, .box = {114, 30}, .colour = {120, 56, 10}};
const TextLook onButton{.font = fonts::button,
                        .size = 36,
                        .box = {110, 44},
                        .colour = {255, 255, 255},
                        .outline = {3, 96, 14},
                        .outlineWidth = 2};

// A surplus isn't shown: 12 of 10 reads "10/10".
std::string outOf(int won, int all) { return formatted("%d/%d", std::min(won, all), all); }

}  // namespace

TruckStand::TruckStand(int truck, TruckState state, std::function<void()> tapped)
    : Button({}, std::move(tapped)), truck_(truck), state_(state) {
    setSize(area);
    build();
}

void TruckStand::build() {
    // Running motions go with their nodes, so the ones still wanted are started again below.
    removeChildren();
    picture_ = createTPSprite(this, formatted("MapTruck%d.png", truck_), truckAt);

    SC9Sprite* const sign = createSC9Sprite(this, "Sc9Pop_Common_BackIMG.png", signAt);
    sign->setScale9PrefSize({250, 96});
    writeText(sign, getTruckName(truck_), {125, 68}, {.size = 30, .box = {226, 36}, .bold = true});
    if (state_ == TruckState::Open) {
        addProgress(sign);
    } else {
        addKeysToOpen(sign);
    }
    if (state_ != TruckState::Open) picture_->setColour(asleep);
    addButton();
    if (selected_ && state_ == TruckState::Open) {
        // 8 up and 8 down cancel out, so the picture doesn't drift however often this repeats.
        const Motion up = moveBy({0, 8}, 0.5f).eased(Ease::SineOut);
        const Motion down = moveBy({0, -8}, 0.5f).eased(Ease::SineIn);
        picture_->run(forever(seq(up, down)));
    }
}

void TruckStand::addProgress(Node* sign) {
    const int levels = getTruckLevels(truck_);
    addIcon(writeText(sign, outOf(getAchiveKeysOfTruck(truck_), levels), {66, 27}, onSign), "LevelKey.png", 30);
    // Each level gives up to three stars: a truck with 10 levels shows its stars out of 30.
    addIcon(writeText(sign, outOf(getStarsOfTruck(truck_), 3 * levels), {184, 27}, onSign), "LevelStar.png", 30);
}

void TruckStand::addKeysToOpen(Node* sign) {
    const int needed = getRequiredKeysToUnlock(truck_);
    const int keys = std::min(getAchiveKeysOfAllTruck(), needed);
    createTPSprite(sign, "PAProgressBack.png", {142, 27})->setScale(0.7f);
    Progress* const bar = createBar(sign, "PAProgressFill.png", {142, 27});
    bar->setScale(0.7f);
    // 12 of 48 keys fill a quarter of the bar. A truck that needs no keys would divide by zero
    // without the max; it shows 0 percent.
    bar->setPercent(100.0f * static_cast<float>(keys) / static_cast<float>(std::max(needed, 1)));
    createTPSprite(sign, "LevelKey.png", {42, 27})->setScale(0.5f);
    writeText(sign, outOf(keys, needed), {146, 27},
              {.size = 24, .box = {140, 28}, .colour = {}, .outline = {70, 40, 90}, .outlineWidth = 2});
    lock_ = createTPSprite(this, "MapLock.png", lockAt, 1);
}

void TruckStand::addButton() {
    // Locked trucks get no button, as neither keys nor diamonds open them yet.
    if (state_ == TruckState::Locked) return;
    const bool open = state_ == TruckState::Open;
    SC9Sprite* const button = createSC9Sprite(this, open ? "Sc9Pop_GreenBTN.png" : "Sc9Pop_BlueBTN.png", buttonAt);
    button->setScale9PrefSize({170, 68});
    if (selected_) button->run(forever(seq(scaleTo(1.1f, 0.35f), scaleTo(1, 0.35f))));
    // The hand points at the button until the first key of this truck is won.
    if (selected_ && open && getAchiveKeysOfTruck(truck_) == 0) {
        MSSprite* const hand = createTPSprite(this, "HintHand1.png", buttonAt + Vec2{98, -26}, 1);
        hand->run(forever(seq(moveBy({-12, 12}, 0.35f), moveBy({12, -12}, 0.35f))));
    }
    if (open) {
        writeText(button, "Play", {85, 36}, onButton);
        return;
    }
    TextLook price = onButton;
    price.outline = {0, 74, 122};
    price.size = 32;
    price.box = {140, 40};
    addIcon(writeText(button, std::to_string(getEarlyUnlockDaimond(truck_)), {85, 36}, price), "NWUTPDiamond.png", 37);
}

void TruckStand::show(TruckState state) {
    // The same state again draws nothing, so motions that are under way aren't cut off.
    if (std::exchange(state_, state) != state) build();
}

void TruckStand::setSelected(bool selected) {
    if (std::exchange(selected_, selected) != selected) build();
}

void TruckStand::celebrateOpening() {
    constexpr float shaking = 0.5f;
    // Five swings of twice 0.05 s last exactly as long as the wait before the truck opens.
    lock_->run(repeat(5, seq(rotateTo(-14, shaking / 10), rotateTo(14, shaking / 10))));
    after(shaking, [this] {
        // This rebuilds the stand and takes the shaken lock away, so a second lock is put in its
        // place to fly off.
        show(TruckState::Open);
        MSSprite* const lock = createTPSprite(this, "MapLock.png", lockAt, 1);
        // The jump and the turn last 0.8 s. The lock fades during the second half and then removes
        // itself.
        lock->run(
            seq(both(jumpBy({70, -300}, 90, 0.8f), rotateBy(200, 0.8f), seq(wait(0.4f), fadeOut(0.4f))), ::remove()));
        // picture_ is the new picture here, made by show() above; glitter on the old one would
        // have vanished with it.
        addGliter(picture_, {{40, 60}, {90, 170}, {150, 110}, {210, 180}, {230, 70}}, 1.2f);
        playSound("LOCK ITEM OPEN IN UPGRADE POPUP.mp3", false);
    });
}
