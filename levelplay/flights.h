#pragma once

#include "engine/geometry.h"

#include <string>
#include <vector>

class Node;

// What flies over the counter while a level is played. Each flies by itself over `layer` and is gone when it has
// landed; the counting behind it keeps its own time. Points are on the stage.

// The second control point of a flight: a bow to the left, each time a little different.
Vec2 bow(Vec2 from, Vec2 goal);

// Of all that may fly.
std::vector<std::string> flightPictures();

void flyLike(Node& layer, Vec2 from, Vec2 goal);
void flyCoin(Node& layer, Vec2 from, Vec2 goal);
// Returns how long the flight takes.
float flyDishIcon(Node& layer, Vec2 from, Vec2 goal);
// The served dish itself, into the customer's bubble.
void flyServedDish(Node& layer, int dish, Vec2 from, Vec2 bubble);
void hideServedDishes(Node& layer);
// So that popups cover what is in the air.
void lowerFlights(Node& layer);
void flyCandy(Node& layer, Vec2 from, Vec2 bubble);
// The sparks of a booster that serves a customer.
void AddServeParticle(Node& layer, Vec2 from, Vec2 bubble);
// The sparks of the booster that calms everybody.
void flyPatience(Node& layer, Vec2 from, Vec2 bubble, float delay);
void showCombo(Node& layer, int dishes, Vec2 at);
