#pragma once

#include "engine/node.h"

#include <functional>
#include <string>
#include <vector>

class PTWalkthrough;

// One step of a tutorial on the map: the chef says something and waits for a tap on the thing of this identity
// (`MSSprite::setIdentity`, `SC9Sprite::setIdentity`).
struct HintStep {
    static constexpr int anyTap = 2011;

    int identity = anyTap;
    std::string text;
    bool tapGoesOn = false;  // of any tap: it also reaches what lies below, like a page of rules that it closes
};

// The map's coach mark. It leads through its steps, over the map and its popups; while it points at something, only
// that answers. A popup needs to do no more than give its buttons their identities. The tutorial waits while its thing
// is covered or hidden, and ends if that never comes.
class WalkThroughHint : public Layer {
public:
    // Starts a tutorial over the running screen, unless one is running. `done` follows its last tap.
    static void CreateHintFor(std::vector<HintStep>, std::function<void()> done = {});
    static bool running();
    // Whether a tap on this counts now.
    static bool lets(const Node& tapped);
    // Tells of a tap that counted. Windows and their lists do so by themselves.
    static void HintCallback(int identity);

    explicit WalkThroughHint(std::vector<HintStep>);
    ~WalkThroughHint() override;

private:
    void nextHintStep();
    void lookForTarget();
    void ShowSingleHint(Node* target);
    void HideHint();
    void end();
    bool ManageTouch(Vec2 onStage);
    const HintStep& step() const { return steps_.front(); }

    std::vector<HintStep> steps_;  // those still to come
    std::function<void()> done_;
    PTWalkthrough* mark_;
    NodeRef<> target_;
    Vec2 targetAt_;
    bool pointing_ = false;
    float seconds_ = 0;  // since it began to point, or to wait
};
