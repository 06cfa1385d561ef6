/*
 * Checks how popups come and go and how their buttons move. The fixture builds a popup from a
 * background and a root layer that holds one part. Entering and leaving return the seconds they
 * take, and the tests look shortly before and shortly after that moment.
 */
#include "foundation/effects/popup_effects.h"

#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "tests/support/game.h"

namespace {

class PopupEffects : public GameTest {
protected:
    PopupEffects() : scene(&emptyScene()) { open(); }
    // Called again after every exit, because the exit destroys the popup and all the pointers into
    // it.
    void open() {
        popup = scene->add(std::make_unique<Layer>(), 0, 5);
        background = popup->add(MSSprite::create());
        root = popup->add(std::make_unique<Layer>());
        part = root->add(MSSprite::create());
        // Half transparent, so that a fade to full opacity would be noticed.
        part->setOpacity(128);
    }
    Scene* scene;
    Node* popup;
    Node* background;
    Node* root;
    Node* part;
};

TEST_F(PopupEffects, EveryPartFadesInToTheOpacityItWasBuiltWith) {
    const float ready = NEW_popupEnter(root, background);
    EXPECT_FLOAT_EQ(ready, 0.3f);
    EXPECT_EQ(root->scale(), 0);
    EXPECT_EQ(part->opacity(), 0);
    // Just before the 0.3 are over the root still moves, but the fades have already reached their
    // goals.
    pass(0.27f);
    EXPECT_TRUE(root->moving());
    EXPECT_EQ(part->opacity(), 128);
    EXPECT_EQ(background->opacity(), 255);
    pass(0.05f);
    EXPECT_FALSE(root->moving());
    EXPECT_EQ(root->scale(), 1);
}

TEST_F(PopupEffects, EveryExitRemovesThePopup) {
    const std::function<float()> exits[] = {
        [this] { return NEW_popupExit(root, background, popup); },
        [this] { return PopupExit(background, popup); },
        [this] { return PopupExitEffectCommon(popup, background); },
        [this] { return PopupExitEffectCommon(popup, nullptr); },
    };
    for (const auto& exit : exits) {
        const float seconds = exit();
        // The popup, found by its tag 5, is still there 0.1 before the returned time and gone 0.15
        // after it.
        pass(seconds - 0.1f);
        EXPECT_TRUE(scene->child(5));
        pass(0.25f);
        EXPECT_FALSE(scene->child(5));
        open();
    }
}

TEST_F(PopupEffects, AVideoButtonWigglesOnlyOnceHoweverOftenItIsAsked) {
    part->setScale(0.8f);
    TapEffect(part);
    // The button is still busy with the tap, so this call is ignored, and the button comes to rest
    // when the tap is over.
    addVideoButtonEffect(part);
    pass(0.35f);
    EXPECT_FALSE(part->moving()) << "a pulsing button doesn't start to wiggle";
    addVideoButtonEffect(part);
    // A second wiggle on top would push the scale past 0.8 + 0.15 = 0.95.
    addVideoButtonEffect(part);
    pass(0.1f);
    EXPECT_NEAR(part->scale(), 0.95f, 0.001f);
    pass(0.6f);
    EXPECT_NEAR(part->scale(), 0.8f, 0.001f);
    EXPECT_NEAR(part->rotation(), 0, 0.001f);
    // The button is back at its own scale but the motion goes on, since the wiggle repeats.
    EXPECT_TRUE(part->moving());
}

TEST_F(PopupEffects, AMissingNodeIsLeftAlone) {
    PopupItemEffect(nullptr, 0);
    addVideoButtonEffect(nullptr);
    StringConvertToUpperCase(nullptr);
    pass(1);
    // A missing item makes no sound either, even after its time would have come.
    EXPECT_TRUE(audio().playing().empty());
}

}  // namespace
