#pragma once

#include "trucks/kitchen/plan.h"

#include <optional>
#include <string>
#include <vector>

class Node;
class Particles;

// What the pictures of a part are hung on.
struct Mount {
    Node& station;
    Node& kitchen;
    Vec2 place = {};        // of the station
    std::string look = {};  // replaces the #
};

// One picture of a part, on the stage: it appears, does what its part says, and is put back as it was drawn.
class Piece {
public:
    // `number` is the one in its name. It is hidden until it appears.
    Piece(const Part&, int number, const Mount&, Node* carrier);

    const Part& part() const { return *part_; }
    const std::string& name() const { return name_; }
    int number() const { return number_; }
    Node& node() const { return *node_; }
    bool shown() const { return shown_; }

    // `seconds` is how long the cooking takes.
    void appear(float seconds = 0, float delay = 0);
    void work(float seconds);
    void vanish();
    // At its place as it was drawn, doing nothing.
    void settle();
    void setSpot(Vec2);  // another place, from now on
    // From one opacity to the other, within a span of these seconds.
    void fade(int from, int to, Fades::Span, float seconds);
    void hop(const Hop&, float delay);

private:
    void perform(const std::vector<Act>&, float seconds, float delay);

    const Part* part_;
    int number_;
    std::string name_;
    Node* node_ = nullptr;
    Particles* particles_ = nullptr;
    Vec2 spot_;
    std::optional<Motion> frames_;
    bool shown_ = false;
};

// Hangs up all pictures of a part.
void addPieces(std::vector<Piece>&, const Part&, const Mount&);
// All these acts side by side.
Motion together(const std::vector<Act>&, const Cue&);
