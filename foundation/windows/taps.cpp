/*
 * Decides which node a finger means and whether it may react. The hit tests compare places across
 * coordinate systems, buttonTouches() builds a listener from a search and a reaction, and the rest
 * keeps input from what lies behind or acknowledges a tap.
 */
#include "foundation/windows/taps.h"

#include "engine/engine.h"
#include "engine/typing.h"
#include "foundation/effects/motions.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"

#include <map>
#include <memory>
#include <utility>

bool isTapped(const Node* space, const Node* target, Vec2 point) {
    if (!space || !target || !target->parent()) return false;
    // box() is in the coordinates of the target's parent, so the point goes there by way of the
    // world's. A target without a parent is never hit.
    return target->box().contains(target->parent()->ownPoint(space->worldPoint(point)));
}

bool isInSight(const Node* node) {
    if (!node) return false;
    while (node && node->visible()) node = node->parent();
    // Null means that the climb passed the root without meeting a hidden node.
    return node == nullptr;
}

int identityOf(const Node& node) {
    if (const auto* const picture = dynamic_cast<const MSSprite*>(&node)) return picture->getIdentity();
    if (const auto* const button = dynamic_cast<const SC9Sprite*>(&node)) return button->getIdentity();
    return 0;
}

bool checkForHintTap(int identity) { return !isHintAvailable || identity == HintIdentity; }

TouchListener buttonTouches(std::function<Node*(Vec2 onStage)> buttonAt, std::function<void(Node&)> press) {
    // Shared, because the two callbacks are separate copies that must see the same fingers.
    const auto held = std::make_shared<std::map<int, NodeRef<>>>();  // by finger
    const auto began = [held, buttonAt](const Touch& touch) {
        Node* const button = buttonAt(touch.at);
        (*held)[touch.finger] = button;
        return button != nullptr;
    };
    const auto ended = [held, buttonAt, press = std::move(press)](const Touch& touch) {
        // Taking the entry out forgets the finger before press() runs. The place is looked up
        // again, so a button that has moved away or can't be pressed now stays quiet.
        Node* const button = std::exchange((*held)[touch.finger], {}).get();
        if (button && button == buttonAt(touch.at)) press(*button);
    };
    return {.began = began, .ended = ended, .cancelled = [](const Touch&) {}, .swallows = true};
}

void keepTaps(Node& panel, bool letsDrag) {
    const auto hits = [&panel](const Touch& touch) { return isTapped(&panel, &panel, panel.ownPoint(touch.at)); };
    panel.listen({.began = hits, .swallows = !letsDrag, .takesTap = true});
}

void takeAllInput(Node& overlay) {
    stage().cancelTouches();
    overlay.listen({.began = [](const Touch&) { return true; }, .swallows = true});
    overlay.onBackKey([] { return true; });
    overlay.run(call(stopTyping));
}

void TapEffect(Node* node, float delay) {
    // A second squash on top of a running one would start from a squeezed size.
    if (!node->moving()) node->run(seq(wait(delay), squash()));
}
