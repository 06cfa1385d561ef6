#pragma once

#include "foundation/windows/ms_sprite.h"

class Text;

// One of the boosters that last for a whole level, where the player can take it along: how many there are, and a tick
// once it is chosen. A locked one tells when it opens.
class BoosterTile : public MSSprite {
public:
    explicit BoosterTile(int booster);

    int booster() const { return booster_; }
    bool ticked() const { return tick_->visible(); }
    void setTicked(bool);
    // The answer to a tap. False when there is none left to tick.
    bool toggle();
    void refresh();  // after a purchase

    // Leads to the shop, over this window.
    static void offerMore(Node& window, int z, int tag, int tab);

private:
    void tellUnlockLevel();

    int booster_;
    bool locked_;
    MSSprite* tick_;
    MSSprite* count_ = nullptr;
    Text* number_ = nullptr;
};
