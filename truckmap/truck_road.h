#pragma once

#include "engine/widgets.h"

#include <functional>
#include <span>
#include <vector>

class TruckStand;

// The road of one page of the map, to be pulled along with a finger: its trucks side by side, flowers between them,
// and at one end the signpost to the other page.
class TruckRoad : public ScrollView {
public:
    enum class Goes { Left, Right };

    TruckRoad(Size screen, std::span<const int> trucks, Goes goesOn, const std::function<void(int truck)>& tapped,
              std::function<void()> turn);

    TruckStand* standOf(int truck) const;  // null for one of the other page
    // It comes to the middle, as the one to tap next.
    void select(int truck, float seconds = 0.4f);
    // Its lock falls off, and the one behind it is next.
    void celebrate(int truck);

private:
    void addLane(float length, float height);
    void addFlowers(float from, float to, float highest);
    void addSignpost(float x, Goes, std::function<void()> turn);

    std::vector<TruckStand*> stands_;
};
