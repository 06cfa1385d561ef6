#pragma once

#include "engine/motion.h"
#include "engine/node.h"
#include "engine/touch.h"

#include <functional>
#include <memory>
#include <optional>
#include <vector>

// How motions are kept and how they run. Only the engine looks in here.

// A motion is one step, or it combines others.
struct Motion::Recipe {
    enum class Kind { Step, Sequence, Together, Repeat };

    Kind kind = Kind::Step;
    float seconds = 0;
    int tag = Node::noTag;
    std::function<std::shared_ptr<MotionStep>()> makeStep;  // one for every running
    Ease ease = Ease::Linear;
    float rate = 0;
    std::vector<Motion> parts;
    int times = -1;  // of a Repeat; below 0 for ever
};

float easedPart(Ease, float rate, float part);

class Running;

// A motion, or a part of one, being played.
class Play {
public:
    static constexpr double unfinished = -1;

    explicit Play(Motion);

    // Plays on. Answers how many of the seconds are left over once the end is reached, before that `unfinished`.
    double advance(const Running&, double seconds);
    void stop(Node&);

private:
    double advanceStep(const Running&, double seconds);
    double advanceSequence(const Running&, double seconds);
    double advanceTogether(const Running&, double seconds);
    double advanceRepeat(const Running&, double seconds);

    Motion motion_;
    std::shared_ptr<MotionStep> step_;
    std::vector<Play> parts_;
    double passed_ = 0;
    std::size_t part_ = 0;
    int rounds_ = 0;
    bool begun_ = false;
    bool done_ = false;
};

// What a node does over time: a motion, a timer or its update(). Whoever steps it keeps it alive, so a callback may
// stop it or destroy its node.
class Running {
public:
    enum class Kind { Motion, Timer, Update };

    Running(Node& node, Kind kind, std::optional<Motion> motion = {}, unsigned timer = 0);

    Kind kind() const { return kind_; }
    int tag() const { return tag_; }
    unsigned timer() const { return timer_; }
    Node* node() const { return node_; }  // null once it has ended or was stopped
    bool goesOn() const { return node_ && !held && node_->onStage(); }
    void step(double seconds);
    void stop();

    bool held = false;
    bool listed = false;  // in the stage's list

private:
    Node* leaveNode();

    Node* node_;
    Kind kind_;
    int tag_;
    unsigned timer_;
    std::optional<Play> play_;
};

// Everything that runs on the stage, in the order in which it was started there.
class RunningList {
public:
    void add(const std::shared_ptr<Running>&);
    void step(double seconds);

private:
    std::vector<std::shared_ptr<Running>> all_;
};

// Somebody who hears of touches or of the back key.
struct Listening {
    Node* node;  // null once it has stopped
    TouchListener touch;
    std::function<bool()> backKey;
    bool held = false;
};

struct Node::Doings {
    std::vector<std::shared_ptr<Running>> running;
    std::vector<std::shared_ptr<Listening>> listening;
};

// While one lives, removed nodes stay in memory: whoever is being called may remove itself.
class NodesStay {
public:
    NodesStay() { ++depth; }
    ~NodesStay();
    NodesStay(const NodesStay&) = delete;
    NodesStay& operator=(const NodesStay&) = delete;

    // Destroys the node as soon as nobody needs it any more.
    static void letGo(std::unique_ptr<Node>);

private:
    static inline int depth = 0;
    static inline std::vector<std::unique_ptr<Node>> removed;
};
