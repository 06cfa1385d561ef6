#pragma once

#include "engine/node.h"
#include "engine/pictures.h"

#include <deque>
#include <functional>
#include <string>
#include <vector>

struct Figure;

// A jointed figure that plays named animations: a customer, the chef of the tutorials. There are no skeleton files in
// this repository, so a stand-in figure keeps the same state (what plays, what is queued, skin, slots) and shows it as
// a face.
class Skeleton : public Node {
public:
    struct Slot {
        std::string name;
        float r = 1, g = 1, b = 1, alpha = 1;
    };
    struct AnimationInfo {
        std::string name;
        float seconds = 0;
    };
    struct Playing {
        std::string name;
        bool loop = false;
        float seconds = 0;  // how long it has been playing
    };

    explicit Skeleton(const std::string& file, const std::string& atlas = "");

    const std::vector<AnimationInfo>& animations() const { return animations_; }
    // Replaces what plays and all that is queued. An unknown name is logged and changes nothing.
    void setAnimation(const std::string& name, bool loop);
    // Starts when the one before it ends; after a loop, at the end of its running round.
    void addAnimation(const std::string& name, bool loop, float delay = 0);
    const Playing* current() const { return playing_.name.empty() ? nullptr : &playing_; }
    bool hasNext() const { return !queue_.empty(); }
    // Hears the name of every animation that ends, or, looped, ends a round.
    void onAnimationEnd(std::function<void(const std::string&)> heard) { ended_ = std::move(heard); }

    // A stand-in smiles while it walks, unless it frowns.
    void setFrowning(bool frowning) { frowning_ = frowning; }

    void setSkin(const std::string& skin) { skin_ = skin; }
    const std::string& skin() const { return skin_; }
    std::vector<Slot>& slots() { return slots_; }
    Slot* slot(const std::string& name);
    // Slots back to their first colours.
    void resetSlots();

    void update(float seconds) override;
    void draw(Canvas&) override;

private:
    struct Queued {
        std::string name;
        bool loop = false;
        float delay = 0;
    };

    bool knows(const std::string& name);
    void start(const std::string& name, bool loop);
    void drawFigure(Canvas&) const;

    std::string file_;
    const Figure* figure_ = nullptr;  // null for what is no person
    Picture picture_;                 // shown where there is no figure
    std::vector<AnimationInfo> animations_;
    std::vector<Slot> slots_;
    std::string skin_;
    bool frowning_ = false;
    std::deque<Queued> queue_;
    Playing playing_;
    float untilEnd_ = 0;  // of the running round
    std::function<void(const std::string&)> ended_;
};
