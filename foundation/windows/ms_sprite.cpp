/*
 * Looks up pictures by name and makes sprites of them. An unknown name is handled in two ways:
 * creation goes through getSpriteFrame and its substitute, so a sprite comes into being
 * regardless, while setTexture asks the picture store directly and can tell that nothing was
 * found. The kitchen state on a sprite is set through setAll for a new role, or resetAll for a new
 * round in the same role.
 */
#include "foundation/windows/ms_sprite.h"

#include "engine/engine.h"
#include "foundation/globals.h"

#include <algorithm>

Picture getSpriteFrame(const std::string& name) {
    if (const Picture picture = pictures().find(name)) return picture;
    return pictures().find("EmptyDot.png");
}

std::unique_ptr<MSSprite> MSSprite::create() { return std::make_unique<MSSprite>(); }

std::unique_ptr<MSSprite> MSSprite::create(const std::string& name) {
    return std::make_unique<MSSprite>(getSpriteFrame(name));
}

void MSSprite::setTexture(const std::string& name) {
    if (const Picture picture = pictures().find(name)) setPicture(picture);
}

void MSSprite::setAll(int index, int identity, bool isBusy, bool isBurned, bool isItemReady, int actionStep,
                      int receipe) {
    index_ = index;
    identity_ = identity;
    resetAll(isBusy, isBurned, isItemReady, actionStep, receipe);
}

void MSSprite::resetAll(bool isBusy, bool isBurned, bool isItemReady, int actionStep, int receipe) {
    isBusy_ = isBusy;
    isBurned_ = isBurned;
    isItemReady_ = isItemReady;
    actionStep_ = actionStep;
    receipe_ = receipe;
}

MSSprite* createTPSprite(Node* parent, const std::string& name, Vec2 position, int z) {
    // The parent owns the sprite from here on; the returned pointer is for use while the sprite
    // stays there.
    MSSprite* sprite = parent->add(MSSprite::create(name), z);
    sprite->setPosition(position);
    return sprite;
}

MSSprite* createBackdrop(Node* parent, const std::string& name) {
    MSSprite* backdrop = createTPSprite(parent, name, {568, 320});
    const Size size = backdrop->size();
    // A picture without a size would lead to a division by zero below.
    if (size.width > 0 && size.height > 0) {
        // The larger of the two ratios covers both sides without distorting the picture, though it
        // may overhang on one. The 1 keeps a picture that is already large enough from being
        // shrunk.
        backdrop->setScale(std::max({1.0f, IPAD_WIDTH / size.width, IPAD_HEIGHT / size.height}));
    }
    return backdrop;
}
