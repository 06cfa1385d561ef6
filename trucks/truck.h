#pragma once

#include <memory>

class Scene;
class TruckConfig;
struct Looks;
struct Plan;

// All that the game needs to know of a truck. Each truck's folder states its own in a file of this name.
struct Truck {
    int id;
    TruckConfig& (*config)();
    std::unique_ptr<Scene> (*kitchen)() = nullptr;  // of one that can be played
    const Plan* plan = nullptr;
    Looks (*looks)() = nullptr;  // for artwork that is missing
};
