/*
 * Stores a portrait's address, kind and mask name, and resets the display size to 60 by 60
 * whenever the address is set.
 */
#include "foundation/windows/sprite_ex.h"

std::unique_ptr<SpriteEx> SpriteEx::createWithUrl(const std::string& url, int kind, const std::string& maskName) {
    auto sprite = std::make_unique<SpriteEx>();
    sprite->kind = kind;
    sprite->maskName = maskName;
    sprite->updateWithUrl(url);
    return sprite;
}

void SpriteEx::updateWithUrl(const std::string& url) {
    pictureUrl = url;
    displayWidth = 60;
    displayHeight = 60;
}
