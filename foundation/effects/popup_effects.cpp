/*
 * Moves popups and their parts in and out by queuing motions on nodes; nothing here waits. The
 * enter and exit functions hand their caller a time where it needs one, and the exits remove the
 * popup from within a motion. The item functions put a part into its hidden state at once and
 * bring it back after its delay, so a row of parts can be staggered by growing delays.
 */
#include "foundation/effects/popup_effects.h"

#include "engine/node.h"
#include "engine/random.h"
#include "foundation/effects/sound.h"

#include <algorithm>

namespace {

void ActionAllChild(Node& node, float seconds) {
    // The opacity is read before it is cleared, as it is the goal of the fade. The node must
    // therefore have its final opacity when this is called. Each child is faded by itself with its
    // own goal.
    const int opacity = node.opacity();
    node.setOpacity(0);
    node.run(fadeTo(opacity, seconds));
    for (Node* child : node.childList()) ActionAllChild(*child, seconds);
}

void ExitPopup(Node& node, float seconds) {
    node.run(fadeOut(seconds));
    for (Node* child : node.childList()) ExitPopup(*child, seconds);
}

}  // namespace

float NEW_popupEnter(Node* root, Node* background) {
    constexpr float entry = 0.3f;
    PopupIn_SFX();
    background->setOpacity(0);
    // The background starts a little later than the root and is fully there after 0.25 seconds,
    // before the root has settled.
    background->run(seq(wait(0.05f), fadeTo(255, 0.2f)));
    root->setScale(0);
    root->run(scaleTo(1, entry).eased(Ease::BackOut));
    ActionAllChild(*root, 0.21f);
    return entry;
}

float NEW_popupExit(Node* root, Node* background, Node* owner) {
    constexpr float fade = 0.3f;
    background->run(fadeOut(fade));
    ExitPopup(*root, fade);
    // The owner goes after 0.4 seconds, though the returned time is 0.3: by then everything has
    // faded, and only the shrinking is left to finish unseen.
    root->run(seq(scaleTo(0, 0.4f), call([owner] { owner->remove(); })));
    return fade;
}

void PopupEntry(Node* background, Node* popup) {
    PopupOpenSound();
    // Full width but no height, so only the height grows.
    popup->setScale(1, 0);
    popup->run(scaleTo(1, 0.3f).eased(Ease::BackOut));
    background->setOpacity(0);
    background->run(fadeTo(255, 0.3f));
}

float PopupExit(Node* background, Node* owner) {
    constexpr float fade = 0.2f;
    // An entry fade that is still running would otherwise work against this one.
    background->stopMotions();
    background->run(seq(fadeOut(fade), call([owner] { owner->remove(); })));
    return fade;
}

float PopupExitEffectCommon(Node* popup, Node* background) {
    constexpr float pause = 0.1f;
    constexpr float flight = 0.7f;
    popup->stopMotions();
    // The negative height turns the jump's arc downwards first, while the whole move still ends
    // 1000 higher.
    const Motion dip = jumpBy({0, 1000}, -500, flight).eased(Ease::In, 0.42f);
    popup->run(seq(wait(pause), both(scaleTo(0.5f, 0.8f, 0.14f), dip), remove()));
    if (background) background->run(seq(fadeOut(0.1f), hide()));
    return pause + flight;
}

void PopupJellyEffect(Node* node, float delay, float finalScale) {
    // Grows to 1, wobbles flat and then slim, and settles at finalScale 0.2 seconds after it began
    // to grow.
    node->setScale(0);
    node->run(seq(wait(delay), scaleTo(1, 0.1f), scaleTo(1, 0.95f, 0.05f), scaleTo(0.95f, 1.05f, 0.05f),
                  scaleTo(finalScale, 0.05f)));
}

void PopupItemEntryScale(Node* node, float delay, float scale) {
    node->setScale(0);
    node->run(seq(wait(delay), scaleTo(scale, 0.2f).eased(Ease::BackOut)));
}

void PopupItemEntryShow(Node* node, float delay) {
    node->setVisible(false);
    node->run(seq(wait(delay), show()));
}

void PopupItemEffect(Node* node, float delay) {
    if (!node) return;
    // The scale to return to has to be read before the next line sets it to 0.
    const Motion grow = scaleTo(node->scaleX(), node->scaleY(), 0.2f).eased(Ease::BounceInOut);
    node->setScale(0);
    node->run(seq(wait(delay), call([] { playSound("ui popup blink.mp3", false); }), grow));
}

void addVideoButtonEffect(Node* node) {
    // A node that is already moving is left alone, so a second call doesn't start a second wiggle
    // or take a half-turned pose for its rest.
    if (!node || node->moving()) return;
    const float sx = node->scaleX();
    const float sy = node->scaleY();
    const float r = node->rotation();
    const Motion wiggle = seq(rotateTo(r - 5, 0.1f), rotateTo(r + 5, 0.1f));
    // The pause is drawn once, when the motion is built: each button repeats with its own rhythm,
    // and several of them drift apart.
    node->run(forever(seq(scaleTo(sx + 0.15f, sy + 0.15f, 0.1f), repeat(2, wiggle), rotateTo(r, 0.1f),
                          scaleTo(sx, sy, 0.1f), wait(randomBetween(1, 1.5f)))));
}

// 12 pictures in 0.6 seconds get 0.05 each; a count of 0 or less is treated as 1.
float getAdjustedFrameDuration(int frameCount, float totalTime) {
    return totalTime / static_cast<float>(std::max(frameCount, 1));
}
