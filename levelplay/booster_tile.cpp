/*
 * Shows one booster as a tile that can be ticked, with the number the player holds. Whether it is
 * locked is settled once, at construction: a locked tile gets no show and no counter, and a tap on
 * it only tells the unlock level. On an open tile each change of the tick ends in refresh(), which
 * reads the number held anew and sets counter and brightness to match.
 */
#include "levelplay/booster_tile.h"

#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/translation.h"
#include "foundation/upward.h"
#include "foundation/windows/labels.h"
#include "leveldata/progress.h"
#include "levelplay/booster_shows.h"

namespace {
constexpr int unlockTag = 12121;

std::string tilePicture(int booster, bool locked) {
    if (locked) return "PT_NSSLSBoostLock.png";
    return formatted("PT_NSSLSBoost%d_1.png", booster == booster::noBurn ? 1 : booster == booster::instaCook ? 2 : 3);
}
}  // namespace

BoosterTile::BoosterTile(int booster) : booster_(booster), locked_(isBoosterLocked(booster)) {
    setTexture(tilePicture(booster, locked_));
    tick_ = createTPSprite(this, "PT_NSSLSBoostTick.png", {41, 14}, 3);
    tick_->setVisible(false);
    // count_ and number_ are made only below this line, which is why refresh() has to leave early
    // for a locked tile.
    if (locked_) return;
    addBoosterShow(this, booster);
    count_ = createTPSprite(this, "PT_NSSLSBoostCountBG.png", {booster == booster::noBurn ? 20.0f : 14.0f, 15}, 2);
    const Size size = count_->size();
    number_ = writeText(count_, "", {size.width / 2, size.height / 2},
                        {.size = 35,
                         .box = {size.width - 5, size.height - 5},
                         .colour = {},
                         .outline = {0, 0, 0},
                         .outlineWidth = 2,
                         .bold = true});
    refresh();
}

void BoosterTile::setTicked(bool ticked) {
    tick_->setVisible(ticked);
    refresh();
}

void BoosterTile::refresh() {
    if (locked_) return;
    const int held = getBooster(booster_);
    // With none held, an open shop shows the plus at full brightness. Without a shop the tile
    // shows 0 and fades to 110, unless it is ticked.
    const bool canBeBought = held < 1 && upward().openShop;
    count_->setTexture(canBeBought ? "PT_NSSLSBoostCountBGPlus.png" : "PT_NSSLSBoostCountBG.png");
    number_->setText(formatted("%d", held));
    number_->setVisible(!canBeBought);
    const int opacity = held > 0 || canBeBought || ticked() ? 255 : 110;
    setOpacity(opacity);
    for (Node* const part : childList()) part->setOpacity(opacity);
}

bool BoosterTile::toggle() {
    if (locked_) {
        tellUnlockLevel();
        return true;
    }
    // False means that there is none to tick. A ticked tile can still be unticked after the number
    // held has dropped to 0.
    if (!ticked() && getBooster(booster_) < 1) return false;
    setTicked(!ticked());
    return true;
}

void BoosterTile::offerMore(Node& window, int z, int tag, int tab) {
    if (upward().openShop) upward().openShop(&window, z, tag, tab);
}

void BoosterTile::tellUnlockLevel() {
    constexpr float fullSize = 1.5f;
    // Tiles under the same parent share this tag, so a new bubble replaces the one another tile
    // raised.
    if (Node* const old = parent()->child(unlockTag)) old->remove();
    MSSprite* const bubble = createTPSprite(parent(), "CommonUpgradeHintPopup.png", position() - Vec2{0, 10}, 100);
    bubble->setTag(unlockTag);
    const Size size = bubble->size();
    // Measured at full size, as the bubble is yet to grow: 300 wide needs 450 to the right.
    // Without that room the anchor moves to the right edge and it grows leftwards.
    const bool fits = worldPosition().x + fullSize * size.width < IPAD_WIDTH;
    bubble->setAnchor({fits ? 0.0f : 1.0f, 0});
    const std::string level =
        formatted("%s %d", MultiLanguage("Boosters Will Be Unlocked At Level").c_str(), getBoostUnlockLevel(booster_));
    writeText(bubble, level, {size.width / 2, size.height / 2 + 3},
              {.font = fonts::light, .size = 25, .box = {size.width - 10, size.height - 10}, .colour = {51, 95, 165}});
    bubble->setScale(0);
    // The leading :: picks the motion, since a plain remove() would find the node's own method.
    bubble->run(seq(scaleTo(fullSize, 0.2f).eased(Ease::BounceOut), wait(2), scaleTo(0, 0.1f), ::remove()));
}
