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
    std::unique_ptr<Scene> (*kitchen)();
    const Plan* plan;
    Looks (*looks)();  // for artwork that is missing
};
