#pragma once

#include "engine/node.h"

class Skeleton;

// One customer's figure. Its dress follows the truck's party, its face the mood.
class PTCharacter : public Layer {
public:
    enum Mood { Calm = 1, Impatient = 2, Angry = 3 };

    static std::unique_ptr<PTCharacter> createWithScene(int figure);

    // Comes to the counter in a good mood.
    void ActivateChar(int place);
    void WalkAnimation();
    // Has arrived, and looks around.
    void RandomAnimation();
    void ChangeMood(int mood) { mood_ = mood; }

    int getCharacterPlace() const { return place_; }
    bool active() const { return active_; }  // on the way in, or at the counter
    void leaveCounter() { active_ = false; }
    bool walking() const { return walking_; }
    void stopWalking() { walking_ = false; }

    void update(float /*seconds*/) override { IdleAnimation(); }

private:
    explicit PTCharacter(int figure);
    void IdleAnimation();  // queues what the figure does next
    void dress();
    void floatAbout();
    const char* calmAnimation() const;

    int figure_;
    Skeleton* skeleton_;
    int place_ = 0;
    int mood_ = 0;
    bool active_ = false;
    bool walking_ = false;
};
