#pragma once

#include "trucks/standins/looks.h"

// What the stand-ins of kitchens are drawn with: the measures of pans and bowls, and food in them.

using Marks = std::vector<StandIn::Mark>;

constexpr Colour clearGlass{226, 238, 250, 40};

bool hasArtwork(const std::string& picture);  // otherwise a stand-in shows it
Rect centred(Vec2 middle, Size);
Rect partOf(Rect whole, Rect parts);
StandIn::Mark characterIn(Rect, std::string character);
Marks moved(Marks, Vec2 way, float scale = 1);  // scaled first
void append(Marks&, const Marks& more);
StandIn drawing(std::string picture, Size, Marks);
// It stands in a pot: its bowl is at this point of the picture, its handle to the upper right.
StandIn spoon(std::string picture, Size, Vec2 bowl);

struct Ware {
    enum class Holds { Flat, Heap, Liquid, Inside };  // on it, in its opening, seen through it, behind its window

    Shape shape;
    Size size;
    Colour colour;
    Holds holds;
    Rect bed;  // where food lies, in parts of the size
};

const Ware& wareOf(Shape);

enum class Done { Raw, Cooked, Burnt };

// One portion, filling the box.
Marks serving(const FoodLook&, Rect box, Done = Done::Cooked);
// So many portions side by side, from back to front.
std::vector<Marks> servings(const FoodLook&, Shape ware, Rect body, int count, Done);
// Food that cooks in the ware, or fills it.
Marks contents(const FoodLook&, Shape ware, Rect body, Done);
// What a tray, a bowl or a jug keeps of it, piece by piece.
std::vector<Marks> supply(const FoodLook&, Shape ware, Rect body, Done);
