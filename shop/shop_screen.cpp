/*
 * Puts together the store window: three tabs with their pages, a close button and the money
 * counters. A tab's reaction redraws it whenever its page opens or closes, and ShowShop chooses
 * the page. Whether a tutorial is running is noted once, in the constructor, and changes the first
 * page, the entrance and the way out.
 */
#include "shop/shop_screen.h"

#include "foundation/effects/fly_effects.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "foundation/windows/walk_through_hint.h"
#include "shop/booster_page.h"
#include "shop/diamond_page.h"
#include "shop/free_page.h"
#include "shop/looks.h"
#include "shop/till.h"

#include <algorithm>

ShopScreen::ShopScreen(int tab) : tutorial_(WalkThroughHint::running()) {
    // These calls must follow the order of the Tab enum, since ShowShop opens a page by its number
    // and enter looks it up in pages_ by that number.
    addTab<DiamondPage>("Shop", 295);
    addTab<BoosterPage>("Boosters", 478);
    addTab<FreePage>("Free", 659);
    MSSprite* const cross = picture("NWDCClose.png", {1094, 598 + HeightAdjust / 2}, 2);
    cross->setIdentity(hint::storeClose);
    onTap(cross, [this] { leaveStore(); }, {0.3f, 1});
    backKeyPresses(close_ = cross);
    money_ = counters({85 - WidthAdjust, 615}, {85 - WidthAdjust, 560});
    ShowShop(tutorial_ ? boostersTab : tab);
}

template <class Page>
void ShopScreen::addTab(const char* caption, float x) {
    const Vec2 place{x, 616 + HeightAdjust / 2};
    MSSprite* const tab = picture("PT2_ShopScreenBackBTN.png", place);
    Text* const label = writeText(tab, caption, {}, {.size = 40, .box = {165, 40}});
    Node* const holder = page(tab, [this, tab, label, place](bool open) {
        setDeaf(tab, open);
        tab->setTexture(open ? "PT2_ShopScreenFrontBTN.png" : "PT2_ShopScreenBackBTN.png");
        tab->setPosition(open ? place - Vec2{0, 7} : place);
        // Placed after the texture was changed, because the two pictures differ in size and
        // middleOf depends on it.
        label->setPosition(middleOf(tab) + (open ? Vec2{8, 7} : Vec2{}));
        label->setColour(open ? Colour{} : Colour{199, 89, 0});
    });
    Node* const content = holder->add(std::make_unique<Page>(*this));
    content->setAnchor({0.5f, 0.5f});
    content->setPosition(568, 300);
    pages_.push_back(content);
}

// A number out of range opens the nearest page: -1 the first, 7 the last.
void ShopScreen::ShowShop(int tab) { openPage(std::clamp<int>(tab, shopTab, freeTab)); }

Vec2 ShopScreen::diamondCounter() const { return ownPoint(money_->diamondBox()->worldPosition()); }

void ShopScreen::letFly(int item, Node* from) {
    if (item == coinsItem) return CoinAddEffectNEW(from, this);
    if (item == diamondsItem) return DiamondAddEffectNEW(from, this);
    ItemAddEffect(from, this, getBoostIMG(item), diamondCounter());
}

void ShopScreen::enter() {
    dimmer()->run(seq(wait(0.1f), fadeIn(tutorial_ ? 0.1f : 0.3f)));
    if (tutorial_) return PopupIn_SFX();
    PopupJellyEffect(pages_.at(static_cast<std::size_t>(openedPage())), 0.3f);
    PopupJellyEffect(close_, 0.5f);
    ignoreTaps(0.5f);
}

// On the map the offer of a few free diamonds takes its place.
void ShopScreen::leaveStore() {
    savePurchases();
    auto* const map = dynamic_cast<Hub*>(parent());
    if (!map || tutorial_) return close();
    // The map was looked up before this, while the window still had its parent; afterwards only
    // the local pointer is used.
    remove();
    map->OpenPopup(popup::shortOfDiamonds);
}

float ShopScreen::leave() { return tutorial_ ? vanish() : PopupExit(dimmer(), this); }
