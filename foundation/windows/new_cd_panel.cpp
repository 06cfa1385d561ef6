/*
 * Shows the balances of coins and diamonds, less the money still to be seen arriving, and lets one
 * panel stand in for others on the stage. replaceOthers searches the running scene, raises a count
 * on the panels it finds and hides them. The destructor lowers those counts again, and a panel
 * reappears when nobody replaces it any longer.
 */
#include "foundation/windows/new_cd_panel.h"
#include "engine/engine.h"

#include "foundation/progress/currencies.h"
#include "foundation/windows/awaited_money.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>
#include <utility>

namespace {

// What is spent meanwhile may be more than what the player has seen.
std::string shown(int balance, const AwaitedMoney& awaited) {
    // With a balance of 500 and 100 awaited it shows 400; if 450 is then spent, 50 - 100 is held
    // at 0.
    return std::to_string(std::max(0, balance - awaited.amount()));
}

}  // namespace

MSSprite* createCounter(Node* parent, const std::string& icon, Vec2 place, std::function<std::string()> amount) {
    MSSprite* box = createTPSprite(parent, "UITopPanelBG.png", place);
    box->setScale(1.1f);
    createTPSprite(box, icon, {13, 23});
    const TextLook look{.font = fonts::title, .size = 25, .box = {70, 25}, .colour = {220, 113, 17}};
    writeLiveText(box, {81, 21}, look, std::move(amount));
    return box;
}

NEW_CDPanel::NEW_CDPanel()
    : coinBox_(createCounter(this, "UITopPanelCoin.png", {301, 636}, [] { return shown(getCoin(), awaitedCoins); })),
      diamondBox_(
          createCounter(this, "NWUTPDiamond.png", {481, 636}, [] { return shown(getDiamond(), awaitedDiamonds); })) {
    setName("CommonCDPanel");
}

NEW_CDPanel::~NEW_CDPanel() {
    for (const auto& other : replaced_) {
        // A panel that has gone first leaves an empty reference and is skipped. The count matters
        // when popups are stacked: a panel replaced by two others is at 2, stays hidden at 1 when
        // the first of them goes, and shows again at 0.
        if (other) other->setVisible(--other->replacedBy_ == 0);
    }
}

// Needs a running scene. A second call raises the counts again and lists the panels twice, so the
// destructor still brings them back to where they were.
void NEW_CDPanel::replaceOthers() { replaceThoseBelow(*stage().scene()); }

void NEW_CDPanel::replaceThoseBelow(const Node& node) {
    for (const auto& part : node.children()) {
        auto* const other = dynamic_cast<NEW_CDPanel*>(part.get());
        // The search goes down through other nodes but stops at a panel, whose own children can't
        // matter here.
        if (!other) replaceThoseBelow(*part);
        if (!other || other == this) continue;
        ++other->replacedBy_;
        other->setVisible(false);
        replaced_.emplace_back(other);
    }
}

void NEW_CDPanel::setCoinPos(Vec2 place) { coinBox_->setPosition(place); }
void NEW_CDPanel::setDiamondPos(Vec2 place) { diamondBox_->setPosition(place); }
