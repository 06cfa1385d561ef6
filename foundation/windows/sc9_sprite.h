#pragma once

#include "engine/sprite.h"

#include <memory>
#include <string>

// A frame, button or bar that stretches to its box without bending its corners.
class SC9Sprite : public NineSlice {
public:
    using NineSlice::NineSlice;

    static std::unique_ptr<SC9Sprite> create();
    // Blank, with a line in the log, when there is no such picture.
    static std::unique_ptr<SC9Sprite> create(const std::string& name);
    // An unknown name leaves the old picture.
    void setTexture(const std::string& name);
    // Insets of 0 stay as they were.
    void setScale9PrefSize(Size, float top = 0, float right = 0, float bottom = 0, float left = 0);

    int getIdentity() const { return identity_; }
    void setIdentity(int identity) { identity_ = identity; }
    int getReceipe() const { return receipe_; }
    void setReceipe(int dish) { receipe_ = dish; }

private:
    int identity_ = 0;
    int receipe_ = 0;
};

SC9Sprite* createSC9Sprite(Node* parent, const std::string& name, Vec2 position, int z = 0);
