#pragma once

#include "engine/running.h"
#include "engine/stage.h"

#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <vector>

// What the stage keeps to itself; its work is spread over stage.cpp, stage_draw.cpp and stage_touches.cpp.
struct Stage::State {
    struct Fade {
        std::unique_ptr<Scene> next;  // none once it is shown
        Colour through;
        double seconds;
        double passed = 0;

        float cover() const;  // how much of the stage it hides, 0 to 1
    };
    struct Finger {
        Touch touch;
        std::vector<std::shared_ptr<Listening>> claimedBy;
    };

    void step(float more);
    void take(std::unique_ptr<Scene>);
    void moveFade(double seconds);
    std::vector<std::shared_ptr<Listening>> listenersFromTop() const;
    bool hears(const Listening&) const;  // of touches, now
    void lift(int finger, bool cancelled);

    Size size{1136, 640};
    RunningList running;
    std::unique_ptr<Scene> scene;
    std::unique_ptr<Scene> next;
    std::optional<Fade> fade;
    std::deque<std::function<void()>> everyStep;
    std::map<int, Finger> fingers;
    double seconds = 0;
    bool sceneChanged = false;  // since the last step ended
    bool stepping = false;
    bool paused = false;
};
