#pragma once

#include "engine/sprite.h"

#include <memory>
#include <string>

// The picture of that name, as a sheet, a file or a stand-in has it; of one that is nowhere, the empty dot.
Picture getSpriteFrame(const std::string& name);

// Every station, plate, food, button and icon the player sees. In a kitchen it also remembers what it is and how far
// its food has come, so that a truck keeps its state on the things themselves.
class MSSprite : public Sprite {
public:
    using Sprite::Sprite;

    static std::unique_ptr<MSSprite> create();  // without a picture: a place to hang things on
    static std::unique_ptr<MSSprite> create(const std::string& name);
    // An unknown name leaves the old picture.
    void setTexture(const std::string& name);

    int getIdentity() const { return identity_; }
    void setIdentity(int identity) { identity_ = identity; }
    int getIndex() const { return index_; }
    void setIndex(int index) { index_ = index; }
    bool getIsBusy() const { return isBusy_; }
    void setIsBusy(bool busy) { isBusy_ = busy; }
    bool getIsBurned() const { return isBurned_; }
    void setIsBurned(bool burned) { isBurned_ = burned; }
    bool getIsItemReady() const { return isItemReady_; }
    void setIsItemReady(bool ready) { isItemReady_ = ready; }
    int getActionStep() const { return actionStep_; }
    void setActionStep(int step) { actionStep_ = step; }
    int getReceipe() const { return receipe_; }
    void setReceipe(int dish) { receipe_ = dish; }

    void setAll(int index, int identity, bool isBusy, bool isBurned, bool isItemReady, int actionStep, int receipe);
    // Keeps what the sprite is, and where.
    void resetAll(bool isBusy, bool isBurned, bool isItemReady, int actionStep, int receipe);

private:
    int identity_ = 0;  // an item, a dish (501 and up), or a code of the screen it stands on
    int index_ = 0;     // its place in a row
    bool isBusy_ = false;
    bool isBurned_ = false;
    bool isItemReady_ = false;
    int actionStep_ = 0;  // the kitchen leaves it at 0
    int receipe_ = 0;     // the dish it holds
};

MSSprite* createTPSprite(Node* parent, const std::string& name, Vec2 position, int z = 0);
// In the middle of a 1136 x 640 layout, and large enough to fill any screen.
MSSprite* createBackdrop(Node* parent, const std::string& name);
