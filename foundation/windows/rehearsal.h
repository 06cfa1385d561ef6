#pragma once

#include "engine/node.h"
#include "engine/pictures.h"

#include <string>
#include <vector>

// Draws the things of a screen that isn't shown yet, a few in each frame. So their pictures are painted when the screen
// opens, which else would stand still for a moment. Something in front of it must hide it.
class Rehearsal : public Node {
public:
    // The screen must stay as it is.
    explicit Rehearsal(Node& screen);

    void draw(Canvas&) override;

private:
    std::vector<Node*> things_;  // what will be seen at once comes first
    std::size_t drawn_ = 0;
    std::vector<Picture> later_;  // what no thing shows yet: props, and the frames of animations
};

// Keeps the pictures at hand that a screen will ask for only later, so that they are rehearsed with it.
class Props : public Node {
public:
    explicit Props(const std::vector<std::string>& names);

private:
    std::vector<Picture> pictures_;
};
