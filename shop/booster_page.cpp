/*
 * Lays out the booster packs in a grid and lets the player buy them or read about them. Each panel
 * gets two taps through the store: the panel itself opens a description, its button goes to buy
 * and then shows the outcome. The handlers keep references to the packs, which works because these
 * live in a static table. Messages, cards and effects are put on the store rather than on this
 * page.
 */
#include "shop/booster_page.h"

#include "engine/system.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/progress/boosters.h"
#include "foundation/translation.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/outlined_amount.h"
#include "leveldata/progress.h"
#include "shop/booster_packs.h"
#include "shop/looks.h"
#include "shop/shop_screen.h"

namespace {

std::string stockOf(int booster) {
    if (isBoosterLocked(booster)) return MultiLanguage("Unlock At") + formatted(" %d", getBoostUnlockLevel(booster));
    return MultiLanguage("You have") + formatted(" %d", getBooster(booster));
}

// A lock holds back just the present. Once a pack has a price, its button is enabled even while
// the booster is locked.
bool isWaiting(const BoosterPack& pack) { return isFree(pack) && isBoosterLocked(pack.booster); }

void showPrice(Node* button, const BoosterPack& pack) {
    // The button is emptied first because this runs again when a present is taken and "Free" gives
    // way to the price.
    button->removeChildren();
    const Vec2 middle = middleOf(button) + Vec2{0, 2};
    TextLook look = buttonLetters(33, {button->size().width - 70, 38});
    if (isWaiting(pack)) look.outline = {61, 61, 61};
    if (isFree(pack)) {
        writeText(button, "Free", middle, look);
        return;
    }
    createTPSprite(button, "PT2_BoosterShopDiamond.png", middle - Vec2{44, 0});
    writeText(button, std::to_string(pack.price), middle + Vec2{10, 0}, look);
}

}  // namespace

BoosterPage::BoosterPage(ShopScreen& store) : store_(store) {
    constexpr int columns = 4;
    setSize(ShopScreen::pageSize);
    for (int place = 0; const BoosterPack& pack : boosterPacks()) {
        // Four to a row: place 5 is column 1 of the second row, at x = 190 + 255 = 445 and y =
        // 135.
        addPack(pack, {190 + 255 * static_cast<float>(place % columns), place < columns ? 410.0f : 135.0f});
        ++place;
    }
}

void BoosterPage::addPack(const BoosterPack& pack, Vec2 at) {
    Node* const panel = createTPSprite(this, "PT2_Shop_Booster_Penal.png", at);
    const auto [width, height] = panel->size();
    writeText(panel, pack.title, {width / 2, height - 25}, {.size = 33, .box = {width - 70, 36}, .colour = {}});
    Node* const icon = createTPSprite(panel, getBoostIMG(pack.booster), {width / 2, height / 2 + 21});
    writeOutlinedAmount(icon, std::to_string(BoosterPack::size), {icon->size().width + 12, 24});
    createTPSprite(panel, "PT2_Shop_Booster_Infoicon.png", {width - 14, height - 14});
    // Given as a function rather than a finished text, so that the number can follow a purchase
    // without this page redrawing it.
    writeLiveText(panel, {width / 2, 75}, {.size = 25, .box = {width - 40, 28}},
                  [&pack] { return stockOf(pack.booster); });
    store_.onTap(
        panel, [this, &pack] { describe(pack); }, ShopScreen::pace);

    const char* const picture =
        isWaiting(pack) ? "PT2_ShopScreenPurchaseDisableBTN.png" : "PT2_ShopScreenPurchaseBTN.png";
    MSSprite* const button = createTPSprite(panel, picture, {width / 2, 33});
    button->setIdentity(pack.identity);
    store_.onTap(
        button, [this, &pack, button] { InAppBoosterBTNPressed(pack, button); }, ShopScreen::pace);
    store_.enable(button, !isWaiting(pack));
    button->setOpacity(255);  // its picture tells that it is dead
    showPrice(button, pack);
}

void BoosterPage::InAppBoosterBTNPressed(const BoosterPack& pack, Node* button) {
    // Must be asked before buy, which marks the present as collected; afterwards isFree would say
    // no and the diamond effect would play for a gift.
    const bool present = isFree(pack);
    if (!buy(pack)) {
        store_.add(std::make_unique<AleartMsgCommon>("You do not have enough diamond to purchase"), 100);
    } else if (present) {
        showPrice(button, pack);
    } else {
        DiamondDeductEffect(button, &store_, store_.diamondCounter());
    }
}

// A card that goes by itself, or at any tap.
void BoosterPage::describe(const BoosterPack& pack) {
    constexpr float turning = 0.15f;
    Node* const card = createTPSprite(&store_, "PT2_ShopScreenDescriptiveText.png", {568, 320}, 50);
    const auto [width, height] = card->size();
    Node* const dimmer = createBackdrop(card, "Complete_PopupBg.png");
    dimmer->setPosition(middleOf(card));
    // The dimmer is a child of the card, so it is removed along with it; the negative z puts it
    // behind the card's own picture.
    dimmer->setZ(-1);
    dimmer->setOpacity(0);
    dimmer->run(fadeTo(200, turning));
    createTPSprite(card, getBoostIMG(pack.booster), {100, height - 68});
    writeText(card, pack.title, {100, height - 138},
              {.size = 33, .box = {160, 33}, .colour = {201, 74, 5}, .bold = true});
    writeText(card, pack.description, {width / 2, 62}, {.size = 30, .box = {160, 80}, .colour = {194, 97, 29}});

    const Motion go = seq(scaleTo(0, turning), ::remove());
    card->setScale(0);
    // Left alone, the card is gone after 0.15 + 2 + 0.15 = 2.3 seconds.
    card->run(seq(scaleTo(1, turning), wait(2), go));
    const auto dismiss = [card, go](const Touch&) {
        // Ends the running sequence first; otherwise its own growing, waiting and removal would go
        // on beside the new one.
        card->stopMotions();
        card->run(go);
        return true;
    };
    // The handler doesn't look at where the touch is, and the touch is swallowed so that it
    // doesn't also press something underneath.
    card->listen({.began = dismiss, .swallows = true});
}
