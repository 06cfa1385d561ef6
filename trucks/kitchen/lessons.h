#pragma once

#include "trucks/kitchen/plan.h"

// Short ways to write the steps of a recipe tutorial. `place` is where the customer stands at the counter.
//
//     focused(lesson(Dough, Ovens, Plates, 0, "Customer wants a Pie."), {{Ovens, {0, 20}}}) + serving(Glasses, 2)

// Teaches a dish: raw food to the fire, done food to the plate, the plate to the customer.
std::vector<Step> lesson(int source, int cooker, int plate, int place, std::string says, float circle = 1);
// The same with a machine that fills the plate by itself. `starter` is its source, or the machine once more.
std::vector<Step> machineLesson(int starter, int machine, int plate, int place, std::string says, float circle = 1);
// The same with a machine that fills a stock, from which the food is tapped onto the plate.
std::vector<Step> stockLesson(int machine, int stock, int plate, int place, std::string says, float circle = 1);

// A customer comes, the chef tells what they want, and the hand points to where that begins.
Step wish(int station, int place, std::string says, float circle = 1);
// A customer comes for something that is ready.
Step serving(int holder, int place, float circle = 1);

// One after the other.
std::vector<Step> operator+(std::vector<Step>, const std::vector<Step>&);
std::vector<Step> operator+(std::vector<Step>, Step);

// The rest give back a lesson with one thing changed.

// Before the dish is served a machine fills a stock, and one portion goes onto the plate.
std::vector<Step> withStock(std::vector<Step>, int machine, int stock);
// On artwork the circle lies so far from the place of these stations; without `away`, on their middle. Where `circle`
// is given, it is so large.
struct Focus {
    int station;
    Vec2 away;
    float circle = 0;
    bool fromMiddle = false;  // `away` counts from the station's middle
};
std::vector<Step> focused(std::vector<Step>, const std::vector<Focus>&);
// The circle has its full size between the wish and the serving.
std::vector<Step> wideAtFire(std::vector<Step>);
// The steps that wait show the ring.
std::vector<Step> ringed(std::vector<Step>);
// The order lights up whenever the player is to tap.
std::vector<Step> orderLit(std::vector<Step>);
// The order doesn't light up again when it is served.
std::vector<Step> servedUnlit(std::vector<Step>);
