#pragma once

#include "engine/node.h"

#include <memory>

class CarnivalCustomers;
class CarnivalScores;
class FoodBoard;

// A level of the food carnival. The player taps the foods that the customers think of, and has to serve them all before
// the clock runs out; a wrong tap costs two seconds.
class MiniGame_PlayArea : public Layer {
public:
    static std::unique_ptr<Scene> createScene();  // of the running level

    MiniGame_PlayArea();

private:
    void startPlay();
    void StartTimer();  // takes a second off the clock
    void onTouchesBegan(Vec2 onStage);
    void fly(const std::string& picture, Vec2 from, Vec2 to, float scale, float endScale, float seconds);
    void CheckGameCompleteOrFailed();

    int toServe_;
    CarnivalCustomers* customers_;
    FoodBoard* board_;
    CarnivalScores* scores_;
    NodeRef<> schedule_;  // carries the timers of the level while it is played
};
