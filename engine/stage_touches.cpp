/*
 * Hands touches and the back key to the listeners of the visible scene. touchBegan() asks them in
 * order of priority and then from the top, and remembers in `fingers` who claimed the finger; its
 * later moves and its end go to those alone. Whether a listener still hears is asked again at each
 * delivery of these, because the callbacks may change the scene, the fade or the listeners
 * themselves.
 */
#include "engine/stage_state.h"

#include <algorithm>
#include <utility>

namespace {

using Listeners = std::vector<std::shared_ptr<Listening>>;

// True only if the walk up the parents runs off the root, so one hidden ancestor is enough to hide
// the node.
bool inView(const Node* node) {
    if (!node || !node->onStage()) return false;
    while (node && node->visible()) node = node->parent();
    return !node;
}

}  // namespace

bool Stage::State::hears(const Listening& one) const {
    return !fade && one.touch.enabled && !one.held && inView(one.node);
}

// Those of the visible tree, the topmost drawn first.
Listeners Stage::State::listenersFromTop() const {
    Listeners found;
    const auto collect = [&](const auto& self, const Node& node) -> void {
        if (!node.visible()) return;
        auto child = node.children().begin();
        const auto end = node.children().end();
        // The same order as in drawing: children with a negative z, the node itself, then the
        // other children. The early stop relies on the children being sorted by z.
        for (; child != end && (*child)->z() < 0; ++child) self(self, **child);
        if (node.doings_) {
            for (const auto& one : node.doings_->listening) {
                if (one->node) found.push_back(one);
            }
        }
        for (; child != end; ++child) self(self, **child);
    };
    if (scene) collect(collect, *scene);
    // Being stable, the sort keeps the drawing order among equal global z, and reversing then puts
    // the last drawn first.
    std::ranges::stable_sort(found, {}, [](const auto& one) { return one->node->globalZ(); });
    std::ranges::reverse(found);
    return found;
}

void Stage::touchBegan(int finger, Vec2 at) {
    // If this finger still counts as down, its earlier claims end before new ones are made.
    touchCancelled(finger);
    const NodesStay stay;
    Touch touch{finger, at, at, at};
    Listeners claimedBy;
    Listeners listeners = state_->listenersFromTop();
    // Smaller numbers come first, so -1 is asked before 0. Among equals the topmost stays first.
    std::ranges::stable_sort(listeners, {}, [](const auto& one) { return one->touch.priority; });
    for (const auto& one : listeners) {
        if (!one->touch.began || !state_->hears(*one) || !one->touch.began(touch)) continue;
        claimedBy.push_back(one);
        if (one->touch.swallows) break;
        // Set after the listener was asked, so it concerns only those asked later. The stored
        // touch carries it too.
        touch.isTapTaken |= one->touch.takesTap;
    }
    // Stored even if nobody claimed the finger.
    state_->fingers[finger] = {touch, std::move(claimedBy)};
}

void Stage::touchMoved(int finger, Vec2 at) {
    const auto found = state_->fingers.find(finger);
    if (found == state_->fingers.end()) return;
    const NodesStay stay;
    found->second.touch.previous = std::exchange(found->second.touch.at, at);
    // A copy, since a callback may cancel touches and thereby remove this entry from the map.
    const auto [touch, claimedBy] = found->second;
    for (const auto& one : claimedBy) {
        if (one->touch.moved && state_->hears(*one)) one->touch.moved(touch);
    }
}

void Stage::touchEnded(int finger, Vec2 at) {
    const auto found = state_->fingers.find(finger);
    if (found == state_->fingers.end()) return;
    // The last position is recorded without a call to `moved`.
    found->second.touch.previous = std::exchange(found->second.touch.at, at);
    state_->lift(finger, false);
}

void Stage::touchCancelled(int finger) { state_->lift(finger, true); }

void Stage::cancelTouches() {
    // The map is emptied before the first callback, so a callback that looks there finds no finger
    // down.
    for (const auto& [finger, down] : std::exchange(state_->fingers, {})) {
        for (const auto& one : down.claimedBy) {
            if (one->node && one->touch.cancelled) one->touch.cancelled(down.touch);
        }
    }
}

void Stage::State::lift(int finger, bool cancelled) {
    const auto lifted = fingers.extract(finger);
    if (!lifted) return;
    const NodesStay stay;
    const auto& [touch, claimedBy] = lifted.mapped();
    for (const auto& one : claimedBy) {
        const bool heard = hears(*one);
        // Someone who has stopped hearing, say because the node was hidden or a fade began, is
        // told of a cancelled touch even when the finger was lifted normally. A pressed button can
        // so return to rest without acting.
        const bool putsItselfBack = one->touch.cancelled && one->node && (cancelled || !heard);
        if (putsItselfBack)
            one->touch.cancelled(touch);
        else if (heard && one->touch.ended)
            one->touch.ended(touch);
    }
}

void Stage::backKey() {
    if (state_->fade) return;
    const NodesStay stay;
    for (const auto& one : state_->listenersFromTop()) {
        // Unlike hears(), this doesn't look at touch.enabled. The first listener that returns true
        // ends the search.
        if (one->backKey && !one->held && inView(one->node) && one->backKey()) return;
    }
}
