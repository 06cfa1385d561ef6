#pragma once

#include "engine/skeleton.h"

#include <span>
#include <string>
#include <vector>

// What stands in for a skeleton file: how the person looks, and what it can play. The game adds a table of them.
struct Figure {
    enum class Hair { Short, Long, Bun, Pigtails, Curly, Bald };
    // A skeleton's part that can be shown and hidden. With a character, it is something to wear.
    struct Slot {
        std::string name;
        std::string emoji;
        Vec2 at;  // from the middle of the head, whose radius is 1
        float size = 1;
    };

    std::string file;
    Colour skin;
    Colour hair;
    Colour clothes;
    Hair cut = Hair::Short;
    bool glasses = false;
    bool moustache = false;
    bool beard = false;
    bool chefsHat = false;
    float scale = 1;
    float feet = 0;  // how far below the skeleton's origin the figure ends
    std::vector<Skeleton::AnimationInfo> animations;
    std::vector<Slot> slots;
};

void addFigures(std::span<const Figure>);
// Null for a skeleton that is no person; the stand-in picture with the file's name then plays its part.
const Figure* figureFor(const std::string& skeletonFile);
