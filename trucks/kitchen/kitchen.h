#pragma once

#include "levelplay/play_scene.h"
#include "trucks/kitchen/plan.h"
#include "trucks/kitchen/recipe_tutorial.h"
#include "trucks/kitchen/tap_watch.h"

#include <map>
#include <string>
#include <vector>

class Station;

// The kitchen of every truck: the player taps food onto the fire, takes it off before it burns, puts dishes together
// and serves them. A truck derives its scene from this class, states its plan and its lines, and adds its scenery.
class Kitchen : public PlayScene {
public:
    ~Kitchen() override;

    void checkForHint() override;
    void spareFood(float seconds) override;

    // The station with this identity; null while the player doesn't own its line.
    Station* station(int id) const;
    std::vector<Station*> row(int firstId) const;
    const std::vector<std::vector<Station*>>& rows() const { return rows_; }
    // What a tap on this point of the kitchen reaches.
    Station* stationAt(Vec2) const;
    const Plan& plan() const { return plan_; }

    // Machines start, and what is new in the kitchen shines once. Called by the tutorial when the level begins.
    void startAutoActions();
    void resetItem(Station&);

protected:
    explicit Kitchen(const Plan&);

    static bool owns(const Line&);
    // Builds the stations of a line, and its scenery, if its dish is owned. False when it isn't.
    bool setupLine(const Line&);
    // Everything of the kitchen hangs here: scenery below 4, stations up to 20.
    Node& play() const { return *play_; }
    // Starts the machines that fill this row by themselves.
    void refill(const Row& emptied);

    // Moments for a truck's own shows, where the acts of its parts aren't enough. `seconds` is how long the cooking
    // takes. A holder that is filled on its own clock counts as cooking.
    virtual void cookingStarted(Station&, float /*seconds*/) {}
    virtual void cookingEnded(Station&) {}
    virtual void foodLanded(Station& /*target*/, const Station& /*from*/) {}
    virtual void stationCleared(Station&) {}
    virtual void stationTapped(Station&) {}

private:
    void tapped(Vec2 at);
    Station* underFinger(const Taps&, Vec2 at) const;
    bool startAction(Station&);

    bool serve(Station& holder);
    void dustbinAction(Node& food, Station& from);

    // How food is made and moved: food_flow.cpp.
    bool startCookers(Station& source);
    void startItemProgress(Station&, bool byTap, const Row* source = nullptr);
    void startClock(Station&, const Row& maker, std::function<void()> done);
    void startSounds(const Station& maker);
    void cooked(Station&, bool byTap, bool mayBurn);
    void startBurning(Station&, float seconds);
    void burnt(Station&);
    bool takeOff(Station& cooker);

    bool startMachines(const Row&, bool byTap, const Row* source = nullptr);
    bool fillOnOwnClocks(const Row&, bool byTap);
    Station& machineOver(const Station& holder, const Row& machines) const;
    void filled(Station& holder, Station& machine, bool byTap);

    bool useTopping(Station&);
    // The one way for food to get onto a holder or into a stock. Returns how many it reached.
    int ShiftItemToPlate(Station& from);
    void land(Station& target, const Station& from, float delay);

    // The level is lost after these seconds if it forbids what has happened to this food. More of it until then is the
    // same slip.
    void checkRestriction(int kind, const Node& food, float seconds);

    const Plan& plan_;
    Node* play_;
    std::vector<std::vector<Station*>> rows_;
    std::map<int, Station*> stations_;
    TapWatch taps_;
    const Station* lastTapped_ = nullptr;
    RecipeTutorial tutorial_;
    bool autoStarted_ = false;
    bool ruleBroken_ = false;  // and the level about to be held for it
};
