/*
 * Makes stretchable pictures by name and adjusts their size and insets. A missing picture gives a
 * blank sprite and never null, so createSC9Sprite() can place the result unchecked; the parent
 * owns it, and the caller gets a plain pointer.
 */
#include "foundation/windows/sc9_sprite.h"

#include "engine/engine.h"
#include "engine/system.h"

std::unique_ptr<SC9Sprite> SC9Sprite::create() { return std::make_unique<SC9Sprite>(); }

std::unique_ptr<SC9Sprite> SC9Sprite::create(const std::string& name) {
    if (const Picture picture = pictures().find(name)) return std::make_unique<SC9Sprite>(picture);
    logLine("Missing Image: %s", name.c_str());
    return create();
}

void SC9Sprite::setTexture(const std::string& name) {
    if (const Picture picture = pictures().find(name)) setPicture(picture);
}

void SC9Sprite::setScale9PrefSize(Size size, float top, float right, float bottom, float left) {
    setSize(size);
    // Starts from the present insets: if all are 10 and just `top` is given as 20, the others stay
    // 10.
    Insets changed = insets();
    if (top > 0) changed.top = top;
    if (right > 0) changed.right = right;
    if (bottom > 0) changed.bottom = bottom;
    if (left > 0) changed.left = left;
    setInsets(changed);
}

SC9Sprite* createSC9Sprite(Node* parent, const std::string& name, Vec2 position, int z) {
    SC9Sprite* sprite = parent->add(SC9Sprite::create(name), z);
    sprite->setPosition(position);
    return sprite;
}
