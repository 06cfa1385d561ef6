/*
 * Starts, stops and holds what a node does over time, and keeps what it listens to. Motions,
 * timers and the per-frame update are Running objects of different kinds in one list; start puts
 * them there and, on stage, into the stage's list too. Ending them goes through stopRunning, with
 * a test that picks the entries. Holding sets a flag on the entries, not on the node.
 */
#include "engine/node.h"
#include "engine/running.h"

#include <algorithm>
#include <utility>

// What nodes do over time and what they hear.

Node::Doings& Node::doings() {
    if (!doings_) doings_ = std::make_unique<Doings>();
    return *doings_;
}

void Node::start(std::shared_ptr<Running> running) {
    // Off stage, the entry waits in the node's own list until enterStage passes it on. The stage
    // gets its copy first, since the next line moves the pointer away.
    if (stage_) stage_->add(running);
    doings().running.push_back(std::move(running));
}

void Node::stopRunning(const std::function<bool(const Running&)>& which) {
    if (!doings_) return;
    const auto running = doings_->running;  // the end of one may stop or start others
    for (const auto& one : running) {
        if (which(*one)) one->stop();
    }
}

void Node::stopAll() {
    stopRunning([](const Running&) { return true; });
    // Indexed, with the size read afresh each round, because stopping can change children_ and
    // would invalidate iterators.
    for (std::size_t i = 0; i < children_.size(); ++i) children_[i]->stopAll();
}

void Node::run(const Motion& motion) { start(std::make_shared<Running>(*this, Running::Kind::Motion, motion)); }

bool Node::moving() const {
    return doings_ && std::ranges::count(doings_->running, Running::Kind::Motion, &Running::kind) > 0;
}

bool Node::moving(int motionTag) const {
    return doings_ && std::ranges::any_of(doings_->running, [&](const auto& one) {
               return one->kind() == Running::Kind::Motion && one->tag() == motionTag;
           });
}

void Node::stopMotions() {
    stopRunning([](const Running& one) { return one.kind() == Running::Kind::Motion; });
}

void Node::stopMotion(int motionTag) {
    stopRunning([&](const Running& one) { return one.kind() == Running::Kind::Motion && one.tag() == motionTag; });
}

Node::Timer Node::after(float seconds, std::function<void()> then) { return every(seconds, std::move(then), 1); }

Node::Timer Node::every(float seconds, std::function<void()> then, int times) {
    // The wait comes first, so every(2, f, 3) calls f after about 2, 4 and 6 seconds.
    const Motion round = seq(wait(seconds), call(std::move(then)));
    static Timer lastTimer = 0;
    const Timer timer = ++lastTimer;
    start(std::make_shared<Running>(*this, Running::Kind::Timer, times < 0 ? forever(round) : repeat(times, round),
                                    timer));
    return timer;
}

void Node::cancel(Timer timer) {
    stopRunning([&](const Running& one) { return one.kind() == Running::Kind::Timer && one.timer() == timer; });
}

void Node::updateEveryFrame(bool on) {
    const auto updates = [](const Running& one) { return one.kind() == Running::Kind::Update; };
    // The old update ends first, so switching on twice doesn't call update() twice a frame.
    stopRunning(updates);
    if (on) start(std::make_shared<Running>(*this, Running::Kind::Update));
}

TouchListener& Node::listen(TouchListener listener) {
    auto& all = doings().listening;
    // Each entry is a heap object of its own, so references handed out earlier survive when the
    // vector grows.
    all.push_back(std::make_shared<Listening>(Listening{this, std::move(listener), nullptr}));
    return all.back()->touch;
}

void Node::stopListening() {
    if (!doings_) return;
    for (const auto& one : doings_->listening) {
        // Marked, not erased: the references that listen() returned point into these entries.
        if (!one->backKey) one->node = nullptr;
    }
}

void Node::onBackKey(std::function<bool()> pressed) {
    auto& all = doings().listening;
    std::erase_if(all, [](const auto& one) {
        if (!one->backKey) return false;
        // Whoever still shares the entry must not reach the node through it after it leaves the
        // list.
        one->node = nullptr;
        return true;
    });
    if (pressed) all.push_back(std::make_shared<Listening>(Listening{this, {}, std::move(pressed)}));
}

void Node::setHeld(bool held) {
    if (doings_) {
        for (const auto& one : doings_->running) one->held = held;
        for (const auto& one : doings_->listening) one->held = held;
    }
    for (const auto& one : children_) one->setHeld(held);
}

void Node::holdTree() { setHeld(true); }

void Node::releaseTree() { setHeld(false); }
