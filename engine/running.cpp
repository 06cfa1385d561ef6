/*
 * Plays motions and steps whatever runs on the stage, frame by frame. The list steps its entries,
 * and each either updates its node or hands the time to a tree of plays. A play answers with the
 * seconds it didn't need, which the next one uses, so a chain keeps its time whatever the frame
 * rate. Callbacks may stop a motion or remove a node, so the node is checked again after them, and
 * removed nodes are destroyed only when the outermost guard ends.
 */
#include "engine/running.h"

#include <algorithm>
#include <utility>

namespace {

// Frames add up to a second only nearly.
constexpr double tolerance = 1e-6;
// A round that is shorter than this, repeated for ever, runs once a frame.
constexpr double shortestRound = 1e-4;

}  // namespace

Play::Play(Motion motion) : motion_(std::move(motion)) {
    const Motion::Recipe& recipe = motion_.recipe();
    if (recipe.makeStep) step_ = recipe.makeStep();
    parts_.reserve(recipe.parts.size());
    for (const Motion& part : recipe.parts) parts_.emplace_back(part);
}

double Play::advance(const Running& running, double seconds) {
    switch (motion_.recipe().kind) {
        case Motion::Recipe::Kind::Step:
            return advanceStep(running, seconds);
        case Motion::Recipe::Kind::Sequence:
            return advanceSequence(running, seconds);
        case Motion::Recipe::Kind::Together:
            return advanceTogether(running, seconds);
        case Motion::Recipe::Kind::Repeat:
            return advanceRepeat(running, seconds);
    }
    return seconds;
}

double Play::advanceStep(const Running& running, double seconds) {
    if (!begun_) {
        begun_ = true;
        passed_ = 0;
        step_->begin(*running.node());
        // begin() may have stopped this motion, and then there is no node left to progress.
        if (!running.node()) return unfinished;
    }
    passed_ += seconds;
    const Motion::Recipe& recipe = motion_.recipe();
    // A step of 0 seconds is done at once, which also spares it the division by 0 below.
    const bool done = passed_ > recipe.seconds - tolerance;
    const float part = done ? 1 : easedPart(recipe.ease, recipe.rate, static_cast<float>(passed_ / recipe.seconds));
    step_->progress(*running.node(), part);
    // If progress() stopped the motion, stop() has already called end().
    if (!running.node() || !done) return unfinished;
    // Before end(), so that a stop() from inside it doesn't end the step twice.
    begun_ = false;
    step_->end(*running.node());
    // Half a second played for 0.52 leaves 0.02. The tolerance could make this slightly negative,
    // hence the limit.
    return std::max(0.0, passed_ - recipe.seconds);
}

double Play::advanceSequence(const Running& running, double seconds) {
    while (part_ < parts_.size()) {
        seconds = parts_[part_].advance(running, seconds);
        if (seconds == unfinished) return unfinished;
        ++part_;
        // part_ has already moved on, so a motion that is held or off the stage resumes with the
        // next part.
        if (part_ < parts_.size() && !running.goesOn()) return unfinished;
    }
    part_ = 0;
    return seconds;
}

double Play::advanceTogether(const Running& running, double seconds) {
    double left = seconds;
    bool allDone = true;
    for (Play& part : parts_) {
        if (part.done_) continue;
        if (!running.goesOn()) return unfinished;
        const double leftByPart = part.advance(running, seconds);
        part.done_ = leftByPart != unfinished;
        if (part.done_) {
            // The part that ends last decides: 0.2 and 0.3 seconds in a frame of 0.5 leave 0.3 and
            // 0.2, and the answer is 0.2.
            left = std::min(left, leftByPart);
        } else {
            allDone = false;
        }
    }
    if (!allDone) return unfinished;
    // Cleared only when the last has ended, so that a Repeat can play them again.
    for (Play& part : parts_) part.done_ = false;
    return left;
}

double Play::advanceRepeat(const Running& running, double seconds) {
    const Motion::Recipe& recipe = motion_.recipe();
    // Rounds that use up no time would otherwise keep the loop below going without end.
    const bool oncePerFrame = recipe.times < 0 && recipe.parts.front().seconds() < shortestRound;
    // Below 0, rounds_ stays at 0 and never equals times. With times = 0 the seconds are handed
    // back untouched.
    while (rounds_ != recipe.times) {
        seconds = parts_.front().advance(running, seconds);
        if (seconds == unfinished) return unfinished;
        if (recipe.times >= 0) ++rounds_;
        if (rounds_ != recipe.times && (oncePerFrame || !running.goesOn())) return unfinished;
    }
    rounds_ = 0;
    return seconds;
}

void Play::stop(Node& node) {
    // Only steps that have begun and not ended get their end().
    if (std::exchange(begun_, false)) step_->end(node);
    for (Play& part : parts_) part.stop(node);
}

Running::Running(Node& node, Kind kind, std::optional<Motion> motion, unsigned timer)
    : node_(&node), kind_(kind), tag_(motion ? motion->recipe().tag : Node::noTag), timer_(timer) {
    if (motion) play_.emplace(*std::move(motion));
}

void Running::step(double seconds) {
    if (!goesOn()) return;
    if (!play_) {
        node_->update(static_cast<float>(seconds));
    } else if (play_->advance(*this, seconds) != Play::unfinished) {
        leaveNode();
    }
}

void Running::stop() {
    // Leaves the node first, so that a stop() called from within end() finds no node and does
    // nothing.
    Node* node = leaveNode();
    if (node && play_) play_->stop(*node);
}

Node* Running::leaveNode() {
    Node* node = std::exchange(node_, nullptr);
    // This drops the node's reference to the object itself; the one that the stepping list holds
    // keeps it alive.
    if (node) std::erase_if(node->doings_->running, [this](const auto& other) { return other.get() == this; });
    return node;
}

void RunningList::add(const std::shared_ptr<Running>& running) {
    if (std::exchange(running->listed, true)) return;
    all_.push_back(running);
}

void RunningList::step(double seconds) {
    // What starts meanwhile has its first step in the next frame.
    const std::size_t count = all_.size();
    // By index, because callbacks may add to the list and move its storage. Nothing is erased
    // until the loop is over, which keeps stopped ones alive.
    for (std::size_t i = 0; i < count; ++i) {
        Running& running = *all_[i];
        running.step(seconds);
    }
    std::erase_if(all_, [](const std::shared_ptr<Running>& running) {
        if (running->node() && running->node()->onStage()) return false;
        // One whose node only left the stage can so be added again.
        running->listed = false;
        return true;
    });
}

NodesStay::~NodesStay() {
    // Whoever is destroyed may remove others.
    while (depth == 1 && !removed.empty()) {
        // Emptied first, since stopAll() and the destructors may add further nodes. depth is still
        // 1 meanwhile, so guards made inside leave those to this loop.
        const auto leaving = std::exchange(removed, {});
        for (const auto& node : leaving) node->stopAll();
    }
    --depth;
}

void NodesStay::letGo(std::unique_ptr<Node> node) {
    // Without a guard further out, this one destroys the node on return.
    const NodesStay stay;
    node->setGone(true);
    removed.push_back(std::move(node));
}
