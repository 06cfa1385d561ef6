/*
 * Sells a single kind of booster for diamonds. The constructor hands the booster's number to
 * setwhichBooster, which finds its offer and builds the picture, the count, the text and the buy
 * button from it. A purchase leaves the window open, so the player can buy again, and showHeld
 * then renews the count.
 */
#include "results/booster_purchase_single.h"

#include "engine/engine.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "levelplay/pt_boost_top_panel.h"

#include <algorithm>
#include <array>

struct BoosterForSale {
    int id;
    const char* picture;
    const char* text;
    int price;
};

namespace {

constexpr std::array<BoosterForSale, 3> offers{{
    {booster::instaServe, "NWBoosPur_InstaServe.png", "Serve all the waiting customers at once", 50},
    {booster::lollipop, "NWBoosPur_Candy.png", "Refill one customer's patience", 15},
    {booster::magicServe, "NWBoosPur_Magic.png", "Serve any one waiting customers at once", 25},
}};

const BoosterForSale& offerOf(int booster) {
    // A number that is not on sale gets the first offer, so offer_ is never null.
    const auto found = std::ranges::find(offers, booster, &BoosterForSale::id);
    return found == offers.end() ? offers.front() : *found;
}

}  // namespace

BoosterPurchaseSingle::BoosterPurchaseSingle(int booster) {
    frame("Sc9Pop_BG.png", {531, 400});
    title("Boosters");
    setwhichBooster(booster);
    closeButton({815, 490});
    counters({478, 585}, {658, 585});
}

void BoosterPurchaseSingle::setwhichBooster(int booster) {
    // Points into the constant table, so it stays valid. It must be set first, since showHeld and
    // buy read it.
    offer_ = &offerOf(booster);
    picture(offer_->picture, {568, 405});
    const MSSprite* const plate = picture("PT_NSSLSBoostCountBG.png", {620, 360}, 1);
    held_ = text("", plate->position(),
                 {.size = 30, .box = {32, 32}, .colour = {}, .outline = {0, 0, 0}, .outlineWidth = 2, .bold = true});
    held_->setZ(2);
    showHeld();
    text(offer_->text, {568, 300}, {.box = {440, 80}});
    buyButton_ = button("Sc9Pop_GreenBTN.png", {568, 200}, std::to_string(offer_->price), [this] { buy(); });
    addIcon(captionOf(buyButton_), "NWUTPDiamond.png", 46);
}

void BoosterPurchaseSingle::enter() {
    // The parent is not known in the constructor, so the resuming is arranged here, and only when
    // the strip of boosters is the parent.
    if (auto* const strip = dynamic_cast<PTBoostTopPanel*>(parent())) onClosed([strip] { strip->ResumeAll(); });
    Window::enter();
}

void BoosterPurchaseSingle::buy() {
    // Lives until the function returns and so spans both the payment and the new booster.
    const OneFlush together;
    if (!payDiamonds(offer_->price, buyButton_, {"You do not have enough diamond to purchase"})) return;
    addPaidBooster(offer_->id, 1);
    showHeld();
}

void BoosterPurchaseSingle::showHeld() { held_->setText(std::to_string(getBooster(offer_->id))); }
