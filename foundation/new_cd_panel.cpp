/*
 * Shows the coin and diamond balances as two boxes, each with an icon and a number that keeps
 * itself up to date. Whoever changes a balance needn't tell the panel.
 */
#include "foundation/new_cd_panel.h"

#include "foundation/currencies.h"
#include "foundation/labels.h"
#include "foundation/ms_sprite.h"

namespace {

MSSprite* counter(Node* panel, const std::string& icon, Vec2 place, int (*balance)()) {
    MSSprite* box = createTPSprite(panel, "UITopPanelBG.png", place);
    box->setScale(1.1f);
    createTPSprite(box, icon, {13, 23});
    const TextLook look{.font = fonts::title, .size = 25, .box = {70, 25}, .colour = {220, 113, 17}};
    Text* amount = writeText(box, std::to_string(balance()), {81, 21}, look);
    // Asks for the balance every 0.2 seconds. The lambda is mutable because it keeps the number
    // last shown, and the text is set again only when that differs.
    amount->every(0.2f, [amount, balance, shown = balance()]() mutable {
        if (balance() == shown) return;
        shown = balance();
        amount->setText(std::to_string(shown));
    });
    return box;
}

}  // namespace

NEW_CDPanel::NEW_CDPanel()
    : coinBox_(counter(this, "UITopPanelCoin.png", {301, 636}, getCoin)),
      diamondBox_(counter(this, "NWUTPDiamond.png", {481, 636}, getDiamond)) {
    setName("CommonCDPanel");
}

void NEW_CDPanel::setCoinPos(Vec2 place) { coinBox_->setPosition(place); }
void NEW_CDPanel::setDiamondPos(Vec2 place) { diamondBox_->setPosition(place); }
