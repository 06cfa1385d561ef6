/*
 * Builds the chest in the middle of the board with its key counter. The count is read from the
 * saved squares whenever showKeys is called, so the owner must call it after a key is collected or
 * the board is dealt anew.
 */
#include "events/dice_board/key_box.h"

#include "engine/particles.h"
#include "engine/system.h"
#include "events/dice_board/dice_board.h"
#include "events/widgets/count_bar.h"
#include "foundation/windows/ms_sprite.h"

KeyBox::KeyBox() {
    for (int number = 0; const Vec2 at : {Vec2{478, 330}, {485, 263}, {684, 329}, {644, 251}}) {
        // Decorations 0 and 2 go behind the chest, 1 and 3 in front of it.
        const bool behind = number % 2 == 0;
        createTPSprite(this, formatted("RDE_MiddleKeyBox_Decor%d.png", number++), at, behind ? -1 : 1);
    }
    createTPSprite(this, "RDE_MiddleKeyBox1_Close.png", {566, 349});
    Node* const panel = createTPSprite(this, "RDE_MiddleKeyBoxPanel.png", {589, 237}, 1);
    keyIcon_ = createTPSprite(panel, "RDEReward_Key.png", {39, 39}, 1);
    sparks_ = panel->add(std::make_unique<Particles>("RDE_PrtclKeyMerge.plist"), 5);
    sparks_->setPosition(keyIcon_->position());
    // The sparks stay off until merging starts them.
    sparks_->stop();

    constexpr Vec2 barAt{138, 40};
    createTPSprite(panel, "RDE_MiddleKeyBoxPanelPrgBack.png", barAt);
    bar_ = createCountBar(panel, "RDE_MiddleKeyBoxPanelPrg.png", barAt);
    bar_->writeCount(panel, barAt, {fonts::text, 30, {50, 30}, {}, {13, 94, 16}, 2});
    showKeys();
}

Node* KeyBox::keyIcon() const { return keyIcon_; }

void KeyBox::showKeys() {
    // Puts the single key back after merging has swapped its picture.
    keyIcon_->setTexture("RDEReward_Key.png");
    bar_->showCount(GetMiddleKeyCollected(), chestKeys);
}

Motion KeyBox::merging() {
    // The picture changes half a second after the sparks start, and the last second leaves the
    // merged key in view.
    return seq(wait(0.5f), call([this] { sparks_->start(); }), wait(0.5f),
               call([this] { keyIcon_->setTexture("RDEReward_KeyAfterMerge.png"); }), wait(1));
}
