/*
 * Draws one kitchen item in a single pass, with the bottom row telling what can be done with it.
 * An item not owned shows the level that unlocks it; one at its highest level shows MAX; otherwise
 * the gains of the next level stand above a price button or the level that opens the upgrade.
 * Nothing is updated later, so a change of level or money needs a new card. The buy callback is
 * handed down until it ends in the button.
 */
#include "levelscreen/upgrade_card.h"

#include "engine/system.h"
#include "engine/widgets.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/translation.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/item.h"
#include "leveldata/progress.h"
#include "leveldata/trucks.h"
#include "levelscreen/upgrade_price.h"

#include <vector>

namespace {

constexpr float middle = UpgradeCard::cardSize.width / 2;
constexpr float bottomRow = 35;
constexpr Colour brown{127, 62, 50};
constexpr Colour green{30, 128, 44};

// What the next level gives, line by line.
std::string benefits(const Item& item) {
    std::string text;
    const auto add = [&](const char* format, const char* what, const std::vector<int>& values) {
        // A value of 0 for the next level means that the item has no such property, and its line
        // is left out. These are the values after the upgrade, not the differences: a next
        // cookTime of 4 gives "Cooking Speed 4 s".
        const int value = Item::entry(values, item.level + 1);
        if (value == 0) return;
        // The break goes before a line and not after it, so skipped values leave no empty lines.
        if (!text.empty()) text += '\n';
        text += formatted(format, MultiLanguage(what).c_str(), value);
    };
    add("%s %d s", "Cooking Speed", item.cookTime);
    add("%s %d", "Coins", item.coins);
    add("%s %d", "Places", item.count);
    add("%s %d s", "Burning Speed", item.burnTime);
    return text;
}

// Icons with numbers, side by side in the middle of the button.
void writeAmounts(Node* button, const std::vector<std::pair<const char*, int>>& amounts) {
    // Splits the width, less a margin of 8 on both sides, into equal parts. A button of 176 puts
    // two amounts at 48 and 128, and a single one at 88.
    const float part = (button->size().width - 16) / static_cast<float>(amounts.size());
    float at = 8 + part / 2;
    for (const auto& [picture, amount] : amounts) {
        Text* const text = writeText(button, std::to_string(amount), {at, button->size().height / 2 + 1},
                                     {.font = fonts::button,
                                      .size = 32,
                                      .box = {part - 2, 36},
                                      .colour = {},
                                      .outline = {60, 60, 60},
                                      .outlineWidth = 2});
        addIcon(text, picture, 32);
        at += part;
    }
}

}  // namespace

UpgradeCard::UpgradeCard(const Item& item, std::function<void()> buy) {
    setSize(cardSize);
    setAnchor({0.5f, 0.5f});
    createSC9Sprite(this, "Sc9Pop_Common_BackIMG2.png", {middle, cardSize.height / 2})->setScale9PrefSize(cardSize);
    writeText(this, item.name, {middle, 201}, {.size = 27, .box = {cardSize.width - 24, 36}, .colour = brown});
    MSSprite* const picture = createTPSprite(this, item.picture, {middle, 154}, 1);
    AdjustScale1(picture, 62);
    if (item.owned()) {
        addLevel(item);
        addNext(item, std::move(buy));
    } else {
        // Faded, to tell an item that isn't owned from the others at a glance.
        picture->setOpacity(100);
        addOpening(item.unlockLevel);
    }
}

void UpgradeCard::addNext(const Item& item, std::function<void()> buy) {
    // Must be asked first: the lines below look up level + 1, which an item at its highest level
    // doesn't have.
    if (!item.canBeUpgraded()) {
        Text* const end = writeText(this, "MAX", {middle, bottomRow}, {.size = 30, .box = {176, 34}, .colour = brown});
        return void(addIcon(end, "LS_BoosterTik.png", 34));
    }
    writeText(this, benefits(item), {middle, 93}, {.size = 23, .box = {cardSize.width - 20, 55}, .colour = green});
    // The gains are shown in both cases; a player who must wait sees the level that opens the
    // upgrade in place of the price.
    if (isItemUpgradeAvailable(item.id)) return addPrice(item, std::move(buy));
    addOpening(getUpgradeLevel(item.id, item.level + 1));
}

void UpgradeCard::addLevel(const Item& item) {
    // One dot per level, climbing from the bottom: level 1 at y = 128, level 3 at 176. Those up to
    // the present level are drawn as done.
    for (int level = 1; level <= item.highestLevel(); ++level) {
        const float y = 104 + 24 * static_cast<float>(level);
        createTPSprite(this, level <= item.level ? "UpgradeDone.png" : "UpgradeToDo.png", {22, y}, 2);
    }
}

void UpgradeCard::addPrice(const Item& item, std::function<void()> buy) {
    const UpgradePrice price = upgradePrice(item);
    // Lack of money decides first, so a price in diamonds that can't be paid looks short too. The
    // button still answers taps, and PTStartScreen then offers money instead of upgrading.
    const char* const picture = !price.payable       ? "UpgradeButtonShort.png"
                                : price.diamonds > 0 ? "UpgradeButtonDiamond.png"
                                                     : "UpgradeButton.png";
    Button* const button = add(std::make_unique<Button>(getSpriteFrame(picture), std::move(buy)), 1);
    button->setPosition(middle, bottomRow);
    std::vector<std::pair<const char*, int>> amounts;
    // A part of the price that is 0 gets no icon, which leaves the whole button to the other.
    if (price.coins > 0) amounts.emplace_back("UITopPanelCoin.png", price.coins);
    if (price.diamonds > 0) amounts.emplace_back("NWUTPDiamond.png", price.diamonds);
    writeAmounts(button, amounts);
}

// The lock stands beside the picture, so that the words have the whole row.
void UpgradeCard::addOpening(int level) {
    const std::string words = MultiLanguage("Upgrade will be available at level");
    writeText(this, formatted("%s %d", words.c_str(), shownLevel(level)), {middle, bottomRow},
              {.size = 23, .box = {cardSize.width - 16, 50}, .colour = brown});
    AdjustScale1(createTPSprite(this, "LevelLock.png", {172, 145}, 2), 34);
}
