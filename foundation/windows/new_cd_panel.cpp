#include "foundation/windows/new_cd_panel.h"

#include "foundation/progress/currencies.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"

#include <utility>

MSSprite* createCounter(Node* parent, const std::string& icon, Vec2 place, std::function<std::string()> amount) {
    MSSprite* box = createTPSprite(parent, "UITopPanelBG.png", place);
    box->setScale(1.1f);
    createTPSprite(box, icon, {13, 23});
    const TextLook look{.font = fonts::title, .size = 25, .box = {70, 25}, .colour = {220, 113, 17}};
    Text* label = writeText(box, amount(), {81, 21}, look);
    label->every(0.2f, [label, amount = std::move(amount)] { label->setText(amount()); });
    return box;
}

NEW_CDPanel::NEW_CDPanel()
    : coinBox_(createCounter(this, "UITopPanelCoin.png", {301, 636}, [] { return std::to_string(getCoin()); })),
      diamondBox_(createCounter(this, "NWUTPDiamond.png", {481, 636}, [] { return std::to_string(getDiamond()); })) {
    setName("CommonCDPanel");
}

void NEW_CDPanel::setCoinPos(Vec2 place) { coinBox_->setPosition(place); }
void NEW_CDPanel::setDiamondPos(Vec2 place) { diamondBox_->setPosition(place); }
