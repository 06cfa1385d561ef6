/*
 * Leads the player through a list of steps, each pointing at a node known by its identity or
 * waiting for a tap anywhere. Ten times a second lookForTarget() searches the frontmost window, or
 * else the scene, and shows the hint through PTWalkthrough once the target rests. ManageTouch()
 * filters touches meanwhile; a tap on the target comes back through HintCallback(), which moves on
 * to the next step. `isHintAvailable` and `HintIdentity` tell the rest of the game what is being
 * pointed at.
 */
#include "foundation/windows/walk_through_hint.h"

#include "engine/engine.h"
#include "engine/widgets.h"
#include "foundation/globals.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/pt_walkthrough.h"
#include "foundation/windows/taps.h"
#include "foundation/windows/window.h"

#include <algorithm>

namespace {

constexpr int aboveAllPopups = 1'000'000;
constexpr float looking = 0.1f;
constexpr float settling = 0.7f;  // what the last tap has set off is under way by then
constexpr float reading = 1;      // no tap skips a message before that
constexpr float blocking = 2;     // a longer wait may need the player's help
constexpr float patience = 15;

NodeRef<WalkThroughHint> current;

Node* findIdentity(const Node& below, int identity) {
    for (const auto& part : below.children()) {
        // A hidden node, or one scaled to no width, is skipped with everything on it.
        if (!part->visible() || part->scaleX() == 0) continue;
        if (identityOf(*part) == identity) return part.get();
        if (Node* const found = findIdentity(*part, identity)) return found;
    }
    return nullptr;
}

Rect placeOf(const Node& node) { return node.toWorld().box(node.size()); }

// The player may have scrolled it away, and can't scroll while the hand points.
void scrollIntoSight(const Node& target) {
    for (Node* above = target.parent(); above; above = above->parent()) {
        auto* const list = dynamic_cast<ScrollView*>(above);
        if (!list) continue;
        const Rect window{{}, list->size()};
        const Vec2 at = list->ownPoint(placeOf(target).centre());
        // Brings the target to the window's middle: in a window 300 high, scrolled to 100, a
        // target at 400 leads to 100 + 400 - 150 = 350.
        if (!window.contains(at)) list->scrollTo(list->offset() + at - window.centre());
    }
}

}  // namespace

void WalkThroughHint::CreateHintFor(std::vector<HintStep> steps, std::function<void()> done) {
    // A request made while another tutorial runs is dropped, and its `done` is never called.
    if (running() || steps.empty()) return;
    current =
        stage().scene()->add(std::make_unique<WalkThroughHint>(std::move(steps)), aboveAllPopups, popup::tutorial);
    current->done_ = std::move(done);
}

bool WalkThroughHint::running() { return current && current->onStage(); }

bool WalkThroughHint::lets(const Node& tapped) {
    return !running() || !current->pointing_ || checkForHintTap(identityOf(tapped));
}

void WalkThroughHint::HintCallback(int identity) {
    if (running() && identity == current->step().identity) current->nextHintStep();
}

WalkThroughHint::WalkThroughHint(std::vector<HintStep> steps)
    : steps_(std::move(steps)), mark_(add(std::make_unique<PTWalkthrough>())) {
    isHintAvailable = true;
    HintIdentity = step().identity;
    // Touches are judged here by ManageTouch(); the mark's own listener would get in the way.
    mark_->stopListening();
    stage().cancelTouches();
    listen({.began = [this](const Touch& touch) { return ManageTouch(touch.at); }, .swallows = true});
    onBackKey([this] { return pointing_ || seconds_ < blocking; });
    every(looking, [this] { lookForTarget(); });
}

WalkThroughHint::~WalkThroughHint() {
    // end() empties the steps first, so after a regular end the flag, which may belong to a new
    // tutorial by then, is left alone.
    if (!steps_.empty()) isHintAvailable = false;  // its screen has gone
}

void WalkThroughHint::nextHintStep() {
    if (steps_.size() == 1) {
        // Timed by the parent, since end() removes this node.
        if (done_) parent()->after(settling, done_);
        return end();
    }
    steps_.erase(steps_.begin());
    HintIdentity = step().identity;
    HideHint();
}

void WalkThroughHint::end() {
    steps_.clear();
    isHintAvailable = false;
    HintIdentity = -1;
    remove();
}

void WalkThroughHint::HideHint() {
    mark_->HideHint();
    pointing_ = false;
    seconds_ = 0;
}

void WalkThroughHint::lookForTarget() {
    seconds_ += looking;
    if (seconds_ < settling && !pointing_) return;
    const Window* const front = Window::frontmost();
    const bool calm = !front || !front->busy();
    if (step().identity == HintStep::anyTap) {
        if (!pointing_ && calm) ShowSingleHint(nullptr);
        return;
    }
    Node* const target = findIdentity(front ? static_cast<const Node&>(*front) : *parent(), step().identity);
    if (!target) {
        if (pointing_) HideHint();
        // The tutorial gives up without calling `done_`. HideHint() restarts the clock, so a
        // target that was lost gets the full 15 seconds to return.
        if (seconds_ > patience) end();
        return;
    }
    scrollIntoSight(*target);
    // It may still be on its way in.
    const Vec2 before = std::exchange(targetAt_, placeOf(*target).centre());
    constexpr float swaying = 12;
    // Compared with the place seen 0.1 seconds ago: a target that slid 30 is waited for, or loses
    // its hand if it had one; one that sways by 5 is kept.
    if ((before - targetAt_).length() > swaying) return pointing_ ? HideHint() : void();
    if (!pointing_ && calm) ShowSingleHint(target);
}

void WalkThroughHint::ShowSingleHint(Node* target) {
    pointing_ = true;
    seconds_ = 0;
    target_ = target;
    if (!target) {
        return mark_->ShowHint({.focus = {IPAD_WIDTH / 2 + 60, 210},
                                .showPanel = true,
                                .panelAtFocus = true,
                                .showTapLabel = true,
                                .message = step().text});
    }
    constexpr float circle = 200;  // across, unscaled
    const Rect place = placeOf(*target);
    // A target 100 across gives 100 / 200 + 0.15 = 0.65. One of 60 would give 0.45 and is raised
    // to 0.6; one of 300 would give 1.65 and is held at 1.5.
    const float scale = std::clamp(std::max(place.size.width, place.size.height) / circle + 0.15f, 0.6f, 1.5f);
    mark_->ShowHint({.focus = place.centre(),
                     .circleScale = {scale, scale},
                     .showHand = true,
                     .showPanel = !step().text.empty(),
                     .message = step().text});
}

// True for a touch that nobody else shall hear of.
bool WalkThroughHint::ManageTouch(Vec2 at) {
    // Before the hand points, touches are held back for 2 seconds and then let through, in case
    // the player must act to bring the target up.
    if (!pointing_) return seconds_ < blocking;
    if (step().identity != HintStep::anyTap) return !target_ || !placeOf(*target_.get()).contains(at);
    if (seconds_ < reading) return true;
    // Read before nextHintStep(), which drops this step.
    const bool goesOn = step().tapGoesOn;
    nextHintStep();
    return !goesOn;
}
